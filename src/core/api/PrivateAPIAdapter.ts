import {accountEndpoints, type RegistrationAnswers} from './accountEndpoints';
import {callEndpoint} from './callEndpoint';
import {conversationEndpoints} from './conversationEndpoints';
import {buildOperations} from './endpoints';
import {matchmakerEndpoints} from './matchmakerEndpoints';

export const privateEndpoints = {...accountEndpoints, ...conversationEndpoints, ...matchmakerEndpoints};

const operations = buildOperations(privateEndpoints, (...call) => callEndpoint('PRIVATE', ...call));

/** Calls on behalf of the signed-in member, repeated up to three times when the exchange fails, but for those that add something. */
export const PrivateAPIAdapter = {
  ...operations,
  /** What the new member gets; null when the server refuses or nothing could be sent. */
  saveUserQuizData: async (answers: RegistrationAnswers) => {
    const reply = await operations.saveUserQuizData(answers);
    return !reply || reply.status === 'ERROR' ? null : reply.data;
  },
};
