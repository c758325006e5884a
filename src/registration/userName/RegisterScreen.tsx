import {AppTranslations} from '../../i18n/AppTranslations';
import {FieldArea} from '../../ui/layout/FieldArea';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {ErrorShakeView} from '../../ui/motion/ErrorShakeView';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FooterButtonsContainer, NextPreviousButtons} from '../frame/NextPreviousButtons';
import {PossibleAnswersHintFrame, QuestionFooterFrame} from '../frame/QuestionFooterFrame';
import {QuestionSlideContainer} from '../frame/QuestionSlideContainer';
import {QuestionTitleBlock} from '../frame/QuestionTitleBlock';
import {RegistrationHeader} from '../frame/RegistrationHeader';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {RegistrationTextField} from '../questions/RegistrationTextField';
import {getPresocialUsernameStore} from './PresocialUsernameStore';

const UserNameInput = withLiteObserver(function UserNameInput() {
  const {registerUserName, onUsernameChange, onRegister} = getPresocialUsernameStore();
  return (
    <RegistrationTextField
      value={registerUserName}
      setValue={onUsernameChange}
      placeholder="USER_NAME"
      maxLength={250}
      centerInput
      onSubmitEditing={onRegister}
    />
  );
});

const endShake = () => getPreSocialStore().setShouldShake(false);

const UserNameRequirementText = withLiteObserverAndTheme(function UserNameRequirementText({theme}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <ErrorShakeView watched={getPreSocialStore().shouldShake} updateWatched={endShake}>
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        color={newHvColors.PINK}
        textAlign="right"
        numberOfLines={3}
        style={{width: 85 * childX, maxHeight: 18 * childY, marginVertical: 2 * childY}}
      >
        {AppTranslations.get('USERNAME_REQUIREMENT')}
      </ThemedText>
    </ErrorShakeView>
  );
});

const RegisterFooter = withLiteObserver(function RegisterFooter() {
  const {registerLoading, onRegister} = getPresocialUsernameStore();
  return (
    <QuestionFooterFrame>
      <PossibleAnswersHintFrame>
        <UserNameRequirementText />
      </PossibleAnswersHintFrame>
      <FooterButtonsContainer>
        <NextPreviousButtons
          text="REGISTER"
          size="NEW_LARGE"
          withPrev={false}
          isDisabled={false}
          isLoading={registerLoading}
          onNextPress={onRegister}
        />
      </FooterButtonsContainer>
    </QuestionFooterFrame>
  );
});

export const RegisterScreen = withLiteObserverAndTheme(function RegisterScreen({theme}) {
  return (
    <FullScreenBackgroundFrame>
      <RegistrationHeader title="GENERAL_INFO" shouldShowMenuButton={false} />
      <FieldArea height={139.3}>
        <Spacer top={11.1 * theme.unitY} />
        <QuestionTitleBlock state="UserName" text={AppTranslations.get('WHATS_YOUR_NAME')} subText="" />
        <QuestionSlideContainer>
          <UserNameInput />
        </QuestionSlideContainer>
      </FieldArea>
      <RegisterFooter />
    </FullScreenBackgroundFrame>
  );
});
