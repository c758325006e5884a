/*
 * Switches between the two steps of verifying by e-mail, as the store says.
 */
import {useEffect} from 'react';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {withLiteObserver} from '../../ui/theme/observers';
import {EmailPasswordPage} from './EmailPasswordPage';
import {VerificationCodePage} from './VerificationCodePage';
import {getVerifyEmailStore} from './VerifyEmailStore';

/** An address and a password first, then the code that was mailed. */
export const VerifyEmailScreen = withLiteObserver(function VerifyEmailScreen() {
  // The inner function is the cleanup, so the keyboard is hidden on leaving the screen, not on
  // opening it.
  useEffect(() => () => getKeyBoardStore().hideKeyboard(), []);
  return getVerifyEmailStore().pageToShow === 'EMAIL_PASSWORD_PAGE' ? <EmailPasswordPage /> : <VerificationCodePage />;
});
