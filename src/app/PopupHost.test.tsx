import {act, fireEvent, render, screen} from '@testing-library/react';
import {AppTranslations, type ReadyText} from '../i18n/AppTranslations';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore, type PopUpRequest} from '../shell/popups/ModalStore';
import {PopupHost} from './PopupHost';

const ran = jest.fn();

const question = (title: string): PopUpRequest => ({
  modalType: 'QUESTION_MODAL',
  isClosable: true,
  QUESTION_MODAL_OPTIONS: {
    title: title as ReadyText,
    subtitle: '',
    acceptText: 'POP_UP_YES',
    rejectText: 'POP_UP_NO',
    acceptAction: () => ran(`${title} accepted`),
    rejectAction: () => ran(`${title} rejected`),
    modalQuestionType: 'WARN',
    hasContactUs: false,
  },
});

const askAgain = (title: string): PopUpRequest => ({
  modalType: 'ASK_AGAIN_MODAL',
  isClosable: true,
  ASK_AGAIN_MODAL_OPTIONS: {
    title: title as ReadyText,
    acceptText: 'POP_UP_YES',
    rejectText: 'POP_UP_NO',
    acceptAction: () => ran('accepted'),
    showDontShowAgainButton: true,
  },
});

const open = (...requests: PopUpRequest[]) => act(() => requests.forEach(getModalStore().openPopUp));
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const shownNames = () => screen.queryAllByRole('dialog').map(dialog => dialog.textContent?.replace(/Yes|No/g, ''));

beforeEach(() => {
  jest.useRealTimers();
  ran.mockReset();
  AppTranslations.setLanguage('ENG');
  getModalStore().resetPopUpsInCaseBlocked();
  render(<PopupHost />);
});

test('a button answers the question that it stands under, and the one beneath shows again', () => {
  open(question('lower'), question('upper'));
  press('Yes');
  expect(ran.mock.calls).toEqual([['upper accepted']]);
  expect(shownNames()).toEqual(['lower']);
  press('No');
  expect(ran.mock.calls).toEqual([['upper accepted'], ['lower rejected']]);
  expect(shownNames()).toEqual([]);
});

test.each([
  ['a tap on its text', () => fireEvent.click(screen.getByText('open'))],
  ['a tap beside it', () => fireEvent.click(screen.getByRole('dialog'))],
  ['Escape', () => fireEvent.keyDown(document.activeElement as Element, {key: 'Escape'})],
])('%s closes a question without an answer', (_case, leave) => {
  jest.useFakeTimers();
  open(question('open'));
  act(() => jest.advanceTimersByTime(300));
  leave();
  expect(shownNames()).toEqual([]);
  expect(ran).not.toHaveBeenCalled();
});

test('a banned member gets no further than the contact page', () => {
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  open(question('beneath'), {
    modalType: 'BANNED_MODAL',
    isClosable: false,
    BANNED_MODAL_OPTIONS: {title: '', subtitle: 'POP_UP_USER_BANNED'},
  });
  fireEvent.click(screen.getByRole('dialog'));
  fireEvent.keyDown(screen.getByRole('dialog'), {key: 'Escape'});
  expect(screen.getByRole('dialog').textContent).toMatch(/Sorry.*is banned/);
  press('Contact us');
  expect(shownNames()).toEqual([]);
  expect(toPage).toHaveBeenCalledWith('contactUsBlocked', {}, false);
});

test.each([
  ['ticked and accepted', true, 'Yes', 0],
  ['accepted without the tick', false, 'Yes', 1],
  ['ticked and refused', true, 'No', 1],
])('a question that was %s', (title, isTicked, answer, showsAgain) => {
  open(askAgain(title));
  if (isTicked) fireEvent.click(screen.getByRole('checkbox', {name: "Don't show me this again"}));
  press(answer);
  ran.mockReset();
  open(askAgain(title));
  expect([shownNames().length, ran.mock.calls.length]).toEqual([showsAgain, 1 - showsAgain]);
});
