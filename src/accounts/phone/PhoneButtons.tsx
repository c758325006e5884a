import {VERIFICATION_NUMBER_MINIMUM_LENGTH} from '../../config/constants';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationModel';

type Props = {canSend: boolean; onSend: () => void; backCode: string; onBack: () => void};

const PhoneButtonsPanel = withLiteObserverAndTheme<Props>(function PhoneButtonsPanel({theme, canSend, onSend, backCode, onBack}) {
  return (
    <ButtonsPanel>
      <FlexBox fDirection="row" fAlign="center" style={{width: 99 * theme.unitX, justifyContent: 'space-between'}}>
        <Button type="SECONDARY" size="NEW_MINI" isEnabled text={AppTranslations.get(backCode)} onPress={onBack} />
        <Button
          type="PRIMARY"
          PRIMARY={{subType: 'ACCEPT'}}
          size="NEW_MINI"
          isEnabled={canSend}
          text={AppTranslations.get('PHONE_NUMBER_SEND')}
          onPress={onSend}
        />
      </FlexBox>
    </ButtonsPanel>
  );
});

const leave = () => void getNavigationStore().toPrevPage();

const leaveAndForgetCode = () => {
  leave();
  getPhoneAuthenticationStore().setError('');
  void getPhoneAuthenticationStore().resetStatus();
};

export const PhoneNumberButtons = withLiteObserverAndTheme(function PhoneNumberButtons() {
  const {phoneButtonDisabled, onSubmitEditingPhoneNumber} = getPhoneAuthenticationStore();
  return (
    <PhoneButtonsPanel canSend={!phoneButtonDisabled} onSend={onSubmitEditingPhoneNumber} backCode="PHONE_NUMBER_CANCEL" onBack={leave} />
  );
});

export const VerificationCodeButtons = withLiteObserverAndTheme(function VerificationCodeButtons() {
  const {inputTextEnterVerificationCode, isVerificationReady, onSubmitEditingVerificatinoCode} = getPhoneAuthenticationStore();
  const isLongEnough = inputTextEnterVerificationCode.length >= VERIFICATION_NUMBER_MINIMUM_LENGTH;
  return (
    <PhoneButtonsPanel
      canSend={isLongEnough && isVerificationReady}
      onSend={onSubmitEditingVerificatinoCode}
      backCode="PHONE_VERIFICATION_BACK"
      onBack={leaveAndForgetCode}
    />
  );
});
