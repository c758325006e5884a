import {expect, knowTutorial, type Page, type Server, test} from './application';
import {answerUntil, describe, type Person, people, register} from './questionnaire';
import {button} from './steps';

const becomeMember = async (page: Page, person: Person) => {
  await register(page, person);
  await answerUntil(page, person, async () => (await button(page, person.later).count()) > 0);
  await button(page, person.next).click();
  await button(page, person.later).click();
  await describe(page, person);
  await button(page, person.next).click();
  await expect(page.getByRole('tab', {name: person.home})).toBeVisible();
};

const findMember = async (server: Server, {name}: Person) => {
  const members = (await server.read('members')) as {username: string; userID: number; uuid: string}[];
  return members.find(({username}) => username === name) ?? {userID: 0, uuid: ''};
};

/** As from a message of a friend, while the application is open. */
const followProfileLink = async (page: Page, server: Server, person: Person) => {
  const {userID, uuid} = await findMember(server, person);
  await page.evaluate(link => window.postMessage({link}, window.location.origin), `halvira://app/profile/${userID}/${uuid}`);
};

const verifyByEmail = async (page: Page, server: Server) => {
  await button(page, 'Continue with email').click();
  await page.getByRole('textbox', {name: 'E-mail'}).fill('bilal77@example.com');
  await page.getByRole('textbox', {name: 'Password', exact: true}).fill('salaam321');
  await page.getByRole('textbox', {name: 'Retype password'}).fill('salaam321');
  await button(page, 'Next').click();
  const code = page.getByRole('textbox', {name: 'Code'});
  await expect(code).toBeVisible();
  const mail = (await server.read('mail')) as {to: string; code: string}[];
  await code.fill(mail.at(-1)?.code ?? '');
  await button(page, 'Send').click();
  await expect(page.getByRole('tab').first()).toBeVisible();
};

test('two visitors become members and talk with each other, she in Arabic and he in English', async ({browser, server, address}) => {
  test.setTimeout(400_000);
  const open = async ({locale}: Person) => {
    const page = await (await browser.newContext({locale, baseURL: address, viewport: {width: 390, height: 844}})).newPage();
    await knowTutorial(page);
    return page;
  };
  const [him, her] = [await open(people.man), await open(people.woman)];
  await becomeMember(him, people.man);
  await becomeMember(her, people.woman);

  const write = async () => {
    await followProfileLink(him, server, people.woman);
    await button(him, 'Chat').click();
    await him.getByRole('textbox', {name: 'Write your message'}).fill('Assalamu alaykum');
    await button(him, 'Send').click();
  };
  await write();
  await verifyByEmail(him, server);
  await write();

  await her.getByRole('tab', {name: /^الرسائل/}).click();
  await her.getByRole('tab', {name: /^الطلبات/}).click();
  await expect(her.getByText('Assalamu alaykum')).toBeVisible();
  await button(her, 'محادثة').last().click();
  await her.getByRole('textbox').last().fill('وعليكم السلام');
  await button(her, 'إرسال').click();
  await expect(him.getByText('وعليكم السلام')).toBeVisible();
});
