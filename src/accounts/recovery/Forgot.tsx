import {getNavigationStore} from '../../shell/navigation/Navigation';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {EmailInput} from '../forms/EmailInput';
import {FormHeading} from '../forms/FormHeading';
import {getForgetPasswordStore} from './ForgetPasswordStore';
import {RecoveryPage} from './RecoveryPage';

/** The error stays: it is about the address that the member comes back to. */
const goBack = () => void getNavigationStore().toPrevPage();
const typeEmail = (text: string) => getForgetPasswordStore().setForgetPasswordEmail(text, true);

export const Forgot = withLiteObserverAndTheme(function Forgot({theme}) {
  const {forgetPasswordEmail, forgetPasswordError, forgetPasswordLoading, submitEmail} = getForgetPasswordStore();
  return (
    <RecoveryPage isLoading={forgetPasswordLoading} onContinue={submitEmail} onBack={goBack}>
      <FlexBox fDirection="column" fAlign="center" style={{width: 99 * theme.childX, height: 41 * theme.childY}}>
        <FormHeading titleCode="RESET_PASSWORD" subtitleCode="WRITE_YOUR_EMAIL_TO_RECIEVE_PASSWOR_RESET_CODE" />
      </FlexBox>
      <EmailInput email={forgetPasswordEmail} onChangeText={typeEmail} isError={forgetPasswordError !== ''} />
    </RecoveryPage>
  );
});
