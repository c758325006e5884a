import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FormHeading} from '../forms/FormHeading';
import {CodeInput} from './CodeInput';
import {getForgetPasswordStore} from './ForgetPasswordStore';
import {leaveRecoveryPage} from './leaveRecoveryPage';
import {RecoveryPage} from './RecoveryPage';

export const ForgotCheck = withLiteObserverAndTheme(function ForgotCheck({theme}) {
  const {forgetCheckLoading, submitCode} = getForgetPasswordStore();
  return (
    <RecoveryPage isLoading={forgetCheckLoading} onContinue={submitCode} onBack={leaveRecoveryPage}>
      <FlexBox fDirection="column" fAlign="center" style={{width: 99 * theme.childX, height: 38 * theme.childY}}>
        <FormHeading titleCode="VERIFICATION_CODE" subtitleCode="VERIFICATION_CODE_SENT_EMAIL" />
      </FlexBox>
      <CodeInput />
    </RecoveryPage>
  );
});
