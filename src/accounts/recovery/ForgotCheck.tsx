import {withLiteObserver} from '../../ui/theme/observers';
import {CodeInput} from './CodeInput';
import {getForgetPasswordStore} from './ForgetPasswordStore';
import {leaveRecoveryPage} from './leaveRecoveryPage';
import {RecoveryHeading} from './RecoveryHeading';
import {RecoveryPage} from './RecoveryPage';

export const ForgotCheck = withLiteObserver(function ForgotCheck() {
  const {forgetCheckLoading, submitCode} = getForgetPasswordStore();
  return (
    <RecoveryPage isLoading={forgetCheckLoading} onContinue={submitCode} onBack={leaveRecoveryPage}>
      <RecoveryHeading titleCode="VERIFICATION_CODE" subtitleCode="VERIFICATION_CODE_SENT_EMAIL" />
      <CodeInput />
    </RecoveryPage>
  );
});
