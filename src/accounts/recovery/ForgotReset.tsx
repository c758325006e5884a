import {AppTranslations} from '../../i18n/AppTranslations';
import {PasswordInput} from '../../ui/fields/PasswordInput';
import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getForgetPasswordStore} from './ForgetPasswordStore';
import {leaveRecoveryPage} from './leaveRecoveryPage';
import {RecoveryHeading} from './RecoveryHeading';
import {RecoveryPage} from './RecoveryPage';

const PasswordRulesNotice = withLiteObserverAndTheme(function PasswordRulesNotice({theme}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 99 * childX,
        height: 14 * childY,
        borderRadius: 10 * childX,
        backgroundColor: newHvColors.BABY_PINK,
        justifyContent: 'space-evenly',
      }}
    >
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        color={newHvColors.PINK}
        textAlign="right"
        numberOfLines={3}
        style={{width: 83 * childX}}
      >
        {AppTranslations.get('PASSWORD_REQUIRMENTS')}
      </ThemedText>
      <Icon name="WARNING_TRIANGLE" size={6 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

export const ForgotReset = withLiteObserverAndTheme(function ForgotReset({theme}) {
  const store = getForgetPasswordStore();
  const isError = store.forgetPasswordError !== '';
  const gap = 4 * theme.unitY;
  return (
    <RecoveryPage isLoading={store.resetPasswordLoading} onContinue={store.submitNewPassword} onBack={leaveRecoveryPage}>
      {!getKeyBoardStore().isKeyboardOpen && <RecoveryHeading titleCode="RESET_PASSWORD" subtitleCode="RESET_PASSWORD_SUBTITLE" />}
      <PasswordRulesNotice />
      <Spacer top={gap} />
      <PasswordInput
        password={store.newPassword}
        onChangePassword={store.setNewPassord}
        isError={isError}
        placeHolderCode="CREATE_NEW_PASSWORD"
      />
      <Spacer top={gap} />
      <PasswordInput
        password={store.confirmPassword}
        onChangePassword={store.setConfirmPassword}
        isError={isError}
        placeHolderCode="VALIDATE_PASSWORD"
      />
    </RecoveryPage>
  );
});
