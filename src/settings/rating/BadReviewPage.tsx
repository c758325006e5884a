import {ScrollView, View} from 'react-native';
import {badReviewTextMaxLength} from '../../config/constants';
import {AppTranslations} from '../../i18n/AppTranslations';
import {PopupTranslations} from '../../i18n/PopupTranslations';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {Button} from '../../ui/buttons/Button';
import {EmailInput} from '../../ui/fields/EmailInput';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {ErrorShakeView} from '../../ui/motion/ErrorShakeView';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getSettingsStore} from '../SettingsStore';
import {leaveBadReview} from './leaveBadReview';
import {getRateUsStore} from './RateUsStore';

const BadReviewHeader = withLiteObserverAndTheme(function BadReviewHeader({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const text = {color: newHvColors.NAVY, textAlign: 'center', numberOfLines: 2} as const;
  return (
    <>
      <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, justifyContent: 'flex-end'}}>
        <BackArrowButton onPress={leaveBadReview} headerSize={18 * unitY} color={newHvColors.PURPLE} />
      </FlexBox>
      {!getKeyBoardStore().isKeyboardOpen && (
        <FlexBox fDirection="column" fAlign="center" style={{width: 90 * unitX, gap: 2.2 * unitY, paddingBottom: 8 * unitY}}>
          <Vt7Image source={vt7Images.HalviraReviewIcon} style={{width: 40 * unitX, height: 40 * unitX}} />
          <ThemedText {...text} fontSize={6} fontFamily="BOLD">
            {PopupTranslations.get('POP_UP_BADREVIEW_TITLE')}
          </ThemedText>
          <ThemedText {...text} fontSize={4.4} fontFamily="LIGHT">
            {PopupTranslations.get('POP_UP_BADREVIEW_BODY')}
          </ThemedText>
        </FlexBox>
      )}
    </>
  );
});

const BadReviewEmailSection = withLiteObserverAndTheme(function BadReviewEmailSection({theme}) {
  const {email, emailError, showEmailError, setEmail, setShowEmailError} = getRateUsStore();
  if (getSettingsStore().emailStatus === 'VALID') return null;
  return (
    <>
      {emailError !== '' && (
        <ErrorShakeView watched={showEmailError} updateWatched={() => setShowEmailError(false)}>
          <ThemedText
            role="alert"
            fontSize={3.8}
            fontFamily="MEDIUM"
            color={theme.newHvColors.PINK}
            textAlign="center"
            numberOfLines={2}
            style={{width: 90 * theme.unitX, marginBottom: 2.2 * theme.unitY}}
          >
            {AppTranslations.get(emailError)}
          </ThemedText>
        </ErrorShakeView>
      )}
      <EmailInput email={email} onChangeText={setEmail} isError={false} />
      <Spacer top={6.6 * theme.unitY} />
    </>
  );
});

/** Sits on the upper edge of the field. */
const BadReviewCounter = withLiteObserverAndTheme(function BadReviewCounter({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {badReviewText, isTextLongEnough} = getRateUsStore();
  return (
    <View
      style={{
        position: 'absolute',
        top: -3 * unitY,
        alignSelf: 'center',
        paddingHorizontal: 3 * unitX,
        height: 6 * unitY,
        justifyContent: 'center',
        borderRadius: 3 * unitY,
        backgroundColor: newHvColors[isTextLongEnough ? 'GREEN' : 'PINK'],
      }}
    >
      <ThemedText fontSize={3.3} fontFamily="MEDIUM" color={newHvColors.WHITE} numberOfLines={1}>
        {`${badReviewText.length}${AppTranslations.get('OVER_500')}`}
      </ThemedText>
    </View>
  );
});

const BadReviewTextSection = withLiteObserverAndTheme(function BadReviewTextSection({theme}) {
  const {unitX, unitY, newHvColors, getHvFont, getHvFontSize} = theme;
  const {badReviewText, setBadReviewText} = getRateUsStore();
  return (
    <>
      <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.PINK} textAlign="center" numberOfLines={1}>
        {PopupTranslations.get('POP_UP_FEEDBACK_CHARACTER_COUNT')}
      </ThemedText>
      <Spacer top={5 * unitY} />
      <View
        style={{
          width: 90 * unitX,
          height: 50 * unitY,
          padding: 4.4 * unitX,
          borderWidth: 0.3 * unitX,
          borderRadius: 6.6 * unitX,
          borderColor: newHvColors.PURPLE,
        }}
      >
        <ThemedTextInput
          multiline
          // Return ends the writing.
          blurOnSubmit
          maxLength={badReviewTextMaxLength}
          accessibilityLabel={PopupTranslations.get('POP_UP_BADREVIEW_TEXTBOX')}
          value={badReviewText}
          onChangeText={setBadReviewText}
          onKeyboardOpen={rememberKeyboard}
          onKeyboardClose={getKeyBoardStore().hideKeyboard}
          style={{
            flex: 1,
            padding: 0,
            fontSize: getHvFontSize(4.4),
            fontFamily: getHvFont('REGULAR'),
            color: newHvColors.NAVY,
            textAlign: 'right',
            textAlignVertical: 'top',
          }}
        />
        <BadReviewCounter />
      </View>
    </>
  );
});

const SubmitButton = withLiteObserver(function SubmitButton() {
  const {isButtonEnabled, isLoading, submitBadReview} = getRateUsStore();
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_SMALL"
      isEnabled={isButtonEnabled}
      isLoading={isLoading}
      text={AppTranslations.get('SUBMIT')}
      onPress={submitBadReview}
    />
  );
});

/** For whoever doesn't like the application: what is wrong, and where to answer. */
export const BadReviewPage = withLiteObserverAndTheme(function BadReviewPage({theme}) {
  return (
    <WhitePageFrame>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{marginBottom: getKeyBoardStore().keyBoardExtraBottom}}
        contentContainerStyle={{alignItems: 'center', paddingBottom: 9 * theme.unitY}}
      >
        <BadReviewHeader />
        <BadReviewEmailSection />
        <BadReviewTextSection />
        <Spacer top={9 * theme.unitY} />
        <SubmitButton />
      </ScrollView>
    </WhitePageFrame>
  );
});
