import {expect, test} from './application';
import {button, openPage, startAs, waitForText} from './steps';

const RATE = 'vt7NewPersonalCall/vt7InsertRateUs';

test('after a conversation a member says what is wrong; it reaches the service, or stays in its field', async ({page, server}) => {
  await startAs(page, server, 1001);
  await openPage(page, 'conversation', {userID: 1004, userUUID: '5a1aa300-0000-4000-8000-000000001004', conversationID: 501});
  await expect(page.getByText('So, Saturday?', {exact: true}).last()).toBeVisible();
  await button(page, 'Back').last().click();

  await expect(button(page, 'Continue')).toBeDisabled();
  await button(page, "I don't like it").click();
  await button(page, 'Continue').click();
  const feedback = page.getByRole('textbox', {name: 'Your feedback'});
  await feedback.fill('x'.repeat(24));
  await expect(button(page, 'Send')).toBeDisabled();
  await feedback.fill('My cat prefers another one.');

  // The step back asks again, with the thumb still chosen.
  await button(page, 'Back').last().click();
  await button(page, 'Continue').click();
  await expect(feedback).toHaveValue('My cat prefers another one.');

  await server.control('fail', {route: RATE});
  await button(page, 'Send').click();
  await waitForText(page, 'Please try again later');
  await button(page, 'OK').click();
  await expect(feedback).toHaveValue('My cat prefers another one.');

  await server.control('fail', {route: RATE, times: 0});
  await button(page, 'Send').click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(feedback).toBeHidden();
});
