import {commonPopupTexts, commonTexts} from '../src/i18n/texts/commonTexts';
import {profilesPopupTexts, profilesTexts} from '../src/i18n/texts/profilesTexts';
import {registrationTexts} from '../src/i18n/texts/registrationTexts';
import {expect, type Page, type Server, test} from './application';
import {button, passSplash, waitForText} from './steps';

const texts = {...commonPopupTexts, ...commonTexts, ...profilesPopupTexts, ...profilesTexts, ...registrationTexts};
type Wording = {AR?: string; ENG?: string};

const readers = [
  {who: 'a man in English', userID: 1001, gender: 'm', language: 'ENG'},
  {who: 'a woman in Arabic', userID: 1002, gender: 'f', language: 'AR'},
] as const;
type Reader = (typeof readers)[number];
const [man] = readers;

/** The text as this member reads it. */
const say = ({gender, language}: Reader, key: keyof typeof texts): string => {
  const text = texts[key] as {general: Wording; m?: Wording; f?: Wording};
  return text[gender]?.[language] ?? text.general[language] ?? '';
};

const SAVE = 'vt7VersionEightPersonal/vt7SubmitEditProfileRoute';
const ADD = 'vt7PictureCall/vt7AddPictureRoute';
const DELETE = 'picture/vt7DeletePictureRoute';
const DESCRIBE = 'vt7PersonalCall/vt7UpdateDescriptionRoute';

const openProfile = async (page: Page, server: Server, reader: Reader) => {
  await server.control('signInAs', {userID: reader.userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
  await button(page, say(reader, 'USER_PROFILE')).click();
};

const row = (page: Page, title: string) => page.getByRole('button', {name: new RegExp(`^${title}`)});

for (const reader of readers) {
  test(`${reader.who} edits the age: refused, sent again, and locked for 180 days`, async ({page, server}) => {
    const press = (key: keyof typeof texts) => button(page, say(reader, key)).last().click();
    const [age, nextAge] = reader.language === 'AR' ? ['٤٠', '٤١'] : ['40', '41'];
    const ageRow = row(page, say(reader, 'USER_AGE'));
    await openProfile(page, server, reader);
    await press('EDIT_PROFILE');
    await ageRow.click();
    await expect(page.getByText(say(reader, 'POP_UP_ATTENTION_EDIT_PROFILE_FIELD_ONCE'))).toBeVisible();
    await press('POP_UP_OK');
    await page.getByText(age, {exact: true}).click();
    await expect(ageRow).toContainText(age);

    await server.answer({route: SAVE, errorNumber: 1053, times: 1});
    await press('SAVE');
    await press('POP_UP_YES');
    await waitForText(page, say(reader, 'POP_UP_TRY_AGAIN_LATER'));
    await press('POP_UP_OK');
    await expect(ageRow).toContainText(age);

    await press('SAVE');
    await press('POP_UP_YES');
    await press('EDIT_PROFILE');
    await expect(ageRow).toContainText(age);
    await ageRow.click();
    await expect(page.getByText(say(reader, 'POP_UP_WARNING_CANT_EDIT_PROFILE_FIELD'))).toBeVisible();
    await press('POP_UP_OK');
    await expect(page.getByText(nextAge, {exact: true})).toBeHidden();
  });
}

test('changes wait while the server is silent, and are dropped only when the member says so', async ({page, server}) => {
  await openProfile(page, server, man);
  await button(page, 'Edit profile').click();
  await row(page, 'My religion').click();
  await page.getByText('Muslim Shia', {exact: true}).click();
  await server.control('silence', {route: SAVE});
  await button(page, 'Save').click();
  await button(page, 'Yes').last().click();
  // Nobody has to wait, nor to decide anything, before leaving.
  await button(page, 'Back').click();
  await waitForText(page, say(man, 'POP_UP_TRY_AGAIN_LATER'));
  await button(page, 'OK').click();
  await button(page, 'My Profile').click();
  await expect(row(page, 'My religion')).toContainText('Muslim Shia');

  await button(page, 'Back').click();
  await button(page, 'No').last().click();
  await expect(row(page, 'My religion')).toContainText('Muslim Shia');
  await button(page, 'Cancel').click();
  await button(page, 'Yes').last().click();
  await expect(page.getByText('Muslim Sunni').last()).toBeVisible();
});

test('whoever closes the application while changes are being saved finds them saved', async ({page, server}) => {
  await openProfile(page, server, man);
  await button(page, 'Edit profile').click();
  await row(page, 'My religion').click();
  await page.getByText('Muslim Shia', {exact: true}).click();
  const isSaved = new Promise<void>(resolve => {
    void page.route(`**/vt7/${SAVE}`, async call => {
      await call.fetch();
      resolve();
    });
  });
  await button(page, 'Save').click();
  await button(page, 'Yes').last().click();
  await isSaved;
  await page.reload();
  await passSplash(page, button(page, 'My Profile'));
  await button(page, 'My Profile').click();
  await expect(page.getByText('Muslim Shia').last()).toBeVisible();
});

const choosePicture = async (page: Page, file: string) => {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(file);
};

const cutPicture = (page: Page) => page.getByRole('dialog', {name: 'Cut the picture'}).getByRole('button', {name: 'Choose'}).click();

const startAddingPictures = async (page: Page, server: Server) => {
  await openProfile(page, server, man);
  await button(page, 'Photos').click();
  await page.clock.runFor(1500);
  await button(page, 'Add photo').click();
};

test('of three new pictures one fails: it alone is left, and goes on the second try', async ({page, server}) => {
  const editor = page.getByRole('dialog', {name: 'Change picture'});
  await startAddingPictures(page, server);
  await choosePicture(page, 'package.json');
  await expect(page.getByText(say(man, 'POP_UP_IMAGE_UPLOAD_ERROR'))).toBeVisible();
  await button(page, 'OK').click();
  for (const number of [1, 2, 3]) {
    if (number > 1) await button(editor, 'Add photo').first().click();
    await choosePicture(page, `dev-server/portraits/100${number}-1.webp`);
    await cutPicture(page);
    await expect(button(editor, `Photos ${number}`)).toBeVisible();
  }
  await server.answer({route: ADD, errorNumber: 1057, times: 1});
  await button(editor, 'Save').click();
  await expect(page.getByText(say(man, 'POP_UP_IMAGE_UPLOAD_ERROR'))).toBeVisible();
  await button(page, 'OK').click();
  await expect(editor.getByRole('button', {name: /^Photos/})).toHaveCount(1);
  await button(editor, 'Save').click();
  await expect(editor).toBeHidden();
  await expect(page.getByText('1 / 5').last()).toBeVisible();
  await expect(page.getByText(say(man, 'THIS_PICTURE_IS_PENDING'))).toBeVisible();
});

test('nobody has to wait for a picture on its way; one that fails is still there', async ({page, server}) => {
  const editor = page.getByRole('dialog', {name: 'Change picture'});
  await startAddingPictures(page, server);
  await choosePicture(page, 'dev-server/portraits/1001-1.webp');
  await cutPicture(page);
  await server.control('silence', {route: ADD, times: 1});
  await button(editor, 'Save').click();
  await button(editor, 'Back').click();
  await expect(editor).toBeHidden();
  await waitForText(page, say(man, 'POP_UP_IMAGE_UPLOAD_ERROR'));
  await button(page, 'OK').click();
  await button(page, 'Photos').click();
  await expect(button(editor, 'Save')).toBeEnabled();
});

test('a picture stays when its deletion fails, and goes when it succeeds', async ({page, server}) => {
  const album = page.getByRole('dialog', {name: 'Photos'});
  const remove = async () => {
    await button(album, 'Delete').click();
    await button(page, 'Yes').click();
  };
  await openProfile(page, server, man);
  await button(page, 'Photos').click();
  await page.clock.runFor(1500);
  await server.answer({route: DELETE, errorNumber: 1047, times: 1});
  await remove();
  await waitForText(page, say(man, 'POP_UP_TRY_AGAIN_LATER'));
  await button(page, 'OK').click();
  await expect(album.getByText('1 / 2')).toBeVisible();
  await remove();
  await expect(album.getByText('1 / 1')).toBeVisible();
  await page.reload();
  await passSplash(page, button(page, 'My Profile'));
  await button(page, 'My Profile').click();
  await expect(page.getByText('1 / 1')).toBeVisible();
});

test('a refused description stays in its field; a sent one waits for its review', async ({page, server}) => {
  const text = 'I mend old clocks and keep three hens.';
  await openProfile(page, server, man);
  await button(page, 'Edit profile').click();
  await page.getByRole('button', {name: /^About me.*"/}).click();
  const field = page.getByRole('textbox', {name: 'About me'});
  await expect(button(page, 'Send')).toBeDisabled();
  await field.fill('Too short');
  await expect(button(page, 'Send')).toBeDisabled();
  await field.fill(text);
  await server.answer({route: DESCRIBE, errorNumber: 1060, times: 1});
  await button(page, 'Send').click();
  await waitForText(page, say(man, 'POP_UP_SOMETHING_WRONG'));
  await button(page, 'OK').click();
  await expect(field).toHaveValue(text);
  await button(page, 'Send').click();
  await expect(page.getByText(`"${text}"`)).toBeVisible();
});
