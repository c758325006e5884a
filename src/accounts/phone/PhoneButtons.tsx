import {VERIFICATION_NUMBER_MINIMUM_LENGTH} from '../../config/constants';
import {stepBack} from '../../shell/navigation/stepBack';
import {withLiteObserver} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';

const leaveAndForgetCode = () => {
  void stepBack();
  getPhoneAuthenticationStore().setError('');
  void getPhoneAuthenticationStore().resetStatus();
};

export const PhoneNumberButtons = withLiteObserver(function PhoneNumberButtons() {
  const {canSendNumber, onSubmitEditingPhoneNumber} = getPhoneAuthenticationStore();
  return (
    <ButtonsPanel
      sendCode="PHONE_NUMBER_SEND"
      onSend={onSubmitEditingPhoneNumber}
      canSend={canSendNumber}
      backCode="PHONE_NUMBER_CANCEL"
      onBack={stepBack}
    />
  );
});

export const VerificationCodeButtons = withLiteObserver(function VerificationCodeButtons() {
  const {inputTextEnterVerificationCode, isVerificationReady, onSubmitEditingVerificatinoCode} = getPhoneAuthenticationStore();
  const isLongEnough = inputTextEnterVerificationCode.length >= VERIFICATION_NUMBER_MINIMUM_LENGTH;
  return (
    <ButtonsPanel
      sendCode="PHONE_NUMBER_SEND"
      onSend={onSubmitEditingVerificatinoCode}
      canSend={isLongEnough && isVerificationReady}
      backCode="PHONE_VERIFICATION_BACK"
      onBack={leaveAndForgetCode}
    />
  );
});
