import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {ReadyText} from '../../i18n/AppTranslations';
import {getModalStore, ModalModel, type PopUpRequest} from './ModalStore';
import {openErrorPopUp, openRateLimitPopUp} from './notices';

const error = (title: string, subtitle = '', isClosable = true): PopUpRequest => ({
  modalType: 'ERROR_MODAL',
  isClosable,
  GENERAL_MODAL_OPTIONS: {title: title as ReadyText, subtitle: subtitle as ReadyText, hasContactUs: false},
});

const question = (title: string, acceptAction: () => void): PopUpRequest => ({
  modalType: 'QUESTION_MODAL',
  isClosable: true,
  QUESTION_MODAL_OPTIONS: {
    title: title as ReadyText,
    subtitle: '',
    acceptText: 'POP_UP_YES',
    acceptAction,
    rejectText: 'POP_UP_NO',
    modalQuestionType: 'WARN',
    hasContactUs: false,
  },
});

const askAgain = (title: string, acceptAction: () => void): PopUpRequest => ({
  modalType: 'ASK_AGAIN_MODAL',
  isClosable: true,
  ASK_AGAIN_MODAL_OPTIONS: {
    title: title as ReadyText,
    acceptText: 'POP_UP_YES',
    rejectText: 'POP_UP_NO',
    acceptAction,
    showDontShowAgainButton: true,
  },
});

const picture = (image: string): PopUpRequest => ({
  modalType: 'IMAGE_MODAL',
  isClosable: true,
  IMAGE_MODAL_OPTIONS: {image, createdOnRendered: ''},
});

test.each<[string, PopUpRequest[], number, string[]]>([
  ['the newest shows first, then the older one again', [error('a'), error('b')], 2, ['b', 'a', '']],
  ['one that is asked for again keeps its place', [error('a'), error('b'), error('a')], 2, ['b', 'a', '']],
  ['texts make a popup, other options do not', [error('a', 'x'), error('a', 'y')], 2, ['a', 'a', '']],
  ['one that is not closable stays', [error('a'), error('b', '', false)], 2, ['b', 'b', 'b']],
])('%s', (_case, requests, count, titles) => {
  const store = new ModalModel();
  for (const request of requests) store.openPopUp(request);
  expect(store.modalsOpened.size).toBe(count);
  const shown = titles.map(() => {
    const title = store.modalToShow.modalType && store.modalTitle;
    store.closePopUp();
    return title;
  });
  expect(shown).toEqual(titles);
});

test('pictures are told apart by their address, and a request without options is dropped', () => {
  const store = new ModalModel();
  for (const request of [picture('u1'), picture('u2'), picture('u1')]) store.openPopUp(request);
  store.openPopUp({modalType: 'ERROR_MODAL', isClosable: true} as PopUpRequest);
  expect([...store.modalsOpened.keys()]).toEqual(['u1', 'u2']);
});

test('a button runs the action of its own popup, after closing it', () => {
  const store = new ModalModel();
  const ran: string[] = [];
  store.openPopUp(question('lower', () => ran.push('lower')));
  store.openPopUp(question('upper', () => ran.push(`upper over ${store.modalTitle}`)));
  store.closeAndRun(store.modalQuestionAcceptAction);
  expect(ran).toEqual(['upper over lower']);
});

test.each([
  ['ticked', true, 1, ''],
  ['not ticked', false, 0, 'ASK_AGAIN_MODAL'],
])('a question accepted with "do not show again" %s', (_case, isTicked, runsAtOnce, shownNext) => {
  const title = `question ${isTicked}`;
  const store = new ModalModel();
  store.openPopUp(askAgain(title, () => store.openPopUp(error('from the action'))));
  store.setDontAskValue(store.modalToShow.modalKey, isTicked);
  store.acceptAskAgain();
  // The popup that the action opened stays.
  expect(store.modalTitle).toBe('from the action');
  expect([...store.modalsOpened.values()].map(({modalType}) => modalType)).toEqual(['ERROR_MODAL']);
  store.closePopUp();

  const action = jest.fn();
  store.openPopUp(askAgain(title, action));
  expect(action).toHaveBeenCalledTimes(runsAtOnce);
  expect(store.modalToShow.modalType).toBe(shownNext);
  expect(MMKVStorageAdapter.cacheCallGetOpenDontAskAgainModal(`ASK_AGAIN_MODAL_${title}`)).toBe(isTicked);
});

test('a ban ends with everything that was open', () => {
  const store = new ModalModel();
  store.openPopUp(error('a'));
  store.openPopUp({modalType: 'BANNED_MODAL', isClosable: false, BANNED_MODAL_OPTIONS: {title: '', subtitle: 'POP_UP_USER_BANNED'}});
  store.resetPopUpsInCaseBlocked();
  expect(store.modalToShow.modalType).toBe('');
});

test.each([
  [undefined, 1],
  ['INVALID_INPUT', 1],
  ['TRY_AGAIN_LATER', 0],
])('error %s opens %i popups', (errorCode, count) => {
  getModalStore().resetPopUpsInCaseBlocked();
  openErrorPopUp(errorCode);
  expect(getModalStore().modalsOpened.size).toBe(count);
});

test('whoever reads of too many calls is told nothing more of the same', () => {
  const store = getModalStore();
  store.resetPopUpsInCaseBlocked();
  openRateLimitPopUp();
  openErrorPopUp();
  expect(store.modalsOpened.size).toBe(1);
  store.closePopUp();
  openErrorPopUp();
  expect(store.modalsOpened.size).toBe(1);
});
