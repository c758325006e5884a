import {fireEvent, render, screen} from '@testing-library/react';
import {getAppLanguageStore} from '../../i18n/LanguageModel';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getModalStore} from '../popups/ModalModel';
import {getNavigationStore} from './Navigation';
import {PageHeader, type PageHeaderProps} from './PageHeader';

beforeEach(() => getAppLanguageStore().setAppLanguage('ENG', false));

const readRow = () =>
  Array.from(
    document.querySelectorAll('[role=button], [role=heading]'),
    element => element.getAttribute('aria-label') ?? element.textContent,
  );

test.each<[string, Partial<PageHeaderProps>, string[]]>([
  ['an inner page', {}, ['Settings', 'Back']],
  ['a tab', {leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false}, ['My Profile', 'Settings', 'Notifications']],
  ['a page without a way back', {leftButtons: ''}, ['Settings']],
  ['the report page, which has a title of its own', {page: 'report', userID: 7}, ['Report a problem with\n', 'Back']],
])('%s', (_case, props, row) => {
  render(<PageHeader page="setting" title="SETTINGS" {...props} />);
  expect(readRow()).toEqual(row);
});

test.each([
  ['not edited', false, false, {pagesBack: 1, question: ''}],
  ['edited without a change', true, false, {pagesBack: 0, question: ''}],
  ['changed', true, true, {pagesBack: 0, question: 'CONFIRM_EDIT_PROFILE_CANCEL'}],
])('the arrow of a profile that is %s', (_case, isEditing, hasEditedProfile, expected) => {
  const personal = getPersonalStore();
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  const open = jest.spyOn(getModalStore(), 'openPopUp').mockImplementation();
  jest.spyOn(personal, 'hasEditedProfile', 'get').mockReturnValue(hasEditedProfile);
  personal.setIsEditing(isEditing);
  render(<PageHeader page="personal" title="USER_PROFILE" leftButtons="profileBackButton" />);
  fireEvent.click(screen.getByRole('button'));
  const request = open.mock.calls[0]?.[0];
  const question = request?.modalType === 'QUESTION_MODAL' ? request.QUESTION_MODAL_OPTIONS.title : '';
  expect({pagesBack: back.mock.calls.length, question}).toEqual(expected);
  expect(personal.isEditing).toBe(hasEditedProfile);
});
