import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {EmailInput} from '../../ui/fields/EmailInput';
import {withLiteObserver} from '../../ui/theme/observers';
import {getForgetPasswordStore} from './ForgetPasswordStore';
import {RecoveryHeading} from './RecoveryHeading';
import {RecoveryPage} from './RecoveryPage';

/** The error stays: it is about the address that the member comes back to. */
const goBack = () => void getNavigationStore().toPrevPage();
const typeEmail = (text: string) => getForgetPasswordStore().setForgetPasswordEmail(text, true);

export const Forgot = withLiteObserver(function Forgot() {
  const {forgetPasswordEmail, forgetPasswordError, forgetPasswordLoading, submitEmail} = getForgetPasswordStore();
  return (
    <RecoveryPage isLoading={forgetPasswordLoading} onContinue={submitEmail} onBack={goBack}>
      <RecoveryHeading titleCode="RESET_PASSWORD" subtitleCode="WRITE_YOUR_EMAIL_TO_RECIEVE_PASSWOR_RESET_CODE" />
      <EmailInput email={forgetPasswordEmail} onChangeText={typeEmail} isError={forgetPasswordError !== ''} />
    </RecoveryPage>
  );
});
