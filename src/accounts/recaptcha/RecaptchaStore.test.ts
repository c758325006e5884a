import {getModalStore} from '../../shell/popups/ModalStore';
import {RecaptchaStore} from './RecaptchaStore';

const failurePopUp = 'ERROR_MODAL__POP_UP_CAPTCHA_UNSUCCESSFUL';

const start = () => {
  const store = new RecaptchaStore();
  const widget = {open: jest.fn(), close: jest.fn()};
  const sendForm = jest.fn();
  store.setCaptchaReference(widget);
  store.open(sendForm);
  return {store, widget, sendForm};
};

beforeEach(() => getModalStore().resetPopUpsInCaseBlocked());

test.each<[string, (store: RecaptchaStore) => unknown, {sent: number; closed: number; popUp: string}]>([
  ['passed', store => store.onVerify('token'), {sent: 1, closed: 0, popUp: ''}],
  ['closed', store => store.closeModal(), {sent: 0, closed: 1, popUp: failurePopUp}],
  ['expired', store => store.onExpire(), {sent: 0, closed: 1, popUp: failurePopUp}],
  ['failed', store => store.onError(), {sent: 0, closed: 0, popUp: failurePopUp}],
])('a check that is %s', async (_case, end, {sent, closed, popUp}) => {
  const {store, widget, sendForm} = start();
  await end(store);
  expect(sendForm).toHaveBeenCalledTimes(sent);
  expect(widget.close).toHaveBeenCalledTimes(closed);
  expect(getModalStore().modalToShow.modalKey).toBe(popUp);
});

test('the token of a passed check may expire unnoticed', async () => {
  const {store} = start();
  await store.onVerify('token');
  store.onExpire();
  expect(getModalStore().modalToShow.modalKey).toBe('');
  expect(store.tokenToUse).toBe('token');
});

test('only the latest form is sent', async () => {
  const {store, sendForm} = start();
  const sendOther = jest.fn();
  store.open(sendOther);
  await store.onVerify('token');
  expect([sendForm.mock.calls.length, sendOther.mock.calls.length]).toEqual([0, 1]);
});
