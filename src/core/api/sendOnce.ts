import {delay} from '../delay';
import {session} from '../session';

const TRIES = 3;
const PAUSE = 500;
/** What broke later may still be on its way. */
const SOON = 10_000;

type Look<Message> = {isAnswered: boolean; arrived?: Message};

/**
 * The connection may break between the arrival of a message or picture and the answer. So the server is asked first for
 * what it has, and gets this one again only if it lacks it. Without a clear answer `send` gives undefined. What the member
 * sends again after a failure may have arrived late.
 */
export const sendOnce = async <Answer, Message>(
  send: () => Promise<Answer | undefined>,
  look: () => Promise<Look<Message>>,
  isSentAgain = false,
): Promise<{answer?: Answer; arrived?: Message}> => {
  const {number} = session;
  const {arrived} = isSentAgain ? await look() : {};
  if (arrived || session.number !== number) return {arrived};
  for (let tries = 1; ; tries++) {
    const start = Date.now();
    const answer = await send();
    if (answer !== undefined || session.number !== number) return {answer};
    const isSoon = Date.now() - start < SOON;
    const {isAnswered, arrived} = await look();
    if (arrived || !isAnswered || !isSoon || tries === TRIES) return {arrived};
    await delay(PAUSE, 'SEND_AGAIN');
    if (session.number !== number) return {};
  }
};
