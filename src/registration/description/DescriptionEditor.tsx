import {useEffect} from 'react';
import {Platform} from 'react-native';
import {descriptionMaxLength} from '../../config/constants';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDescriptionStore} from './DescriptionStore';

const LINES = 4;

const DescriptionCounter = withLiteObserverAndTheme(function DescriptionCounter({theme}) {
  const {editedText, isEditedTextValid} = getDescriptionStore();
  const {GREEN, PINK} = theme.newHvColors;
  return (
    <ThemedText fontSize={3.8} fontFamily="REGULAR" color={isEditedTextValid ? GREEN : PINK} numberOfLines={1}>
      {`${editedText.length} ${AppTranslations.get('OVER_250')}`}
    </ThemedText>
  );
});

const DescriptionTextInput = withLiteObserverAndTheme(function DescriptionTextInput({theme}) {
  const {unitX, unitY, newHvColors, getHvFont, getHvFontSize} = theme;
  const {editedText, isPeerDescription, onDescriptionChange} = getDescriptionStore();
  const {hideKeyboard} = getKeyBoardStore();
  useEffect(() => {
    getDescriptionStore().initializeOriginalDescription();
    return hideKeyboard;
  }, []);
  const frame = {
    width: 99 * unitX,
    minHeight: 31 * unitY,
    padding: 2.2 * unitX,
    borderWidth: 0.28 * unitX,
    borderRadius: 4.4 * unitX,
    borderColor: newHvColors.GRAY_STROKE,
  };
  const line = 5.4 * unitY;
  const text = {
    width: '100%',
    height: LINES * line,
    flexShrink: 0,
    lineHeight: line,
    padding: 0,
    fontSize: getHvFontSize(4),
    fontFamily: getHvFont('MEDIUM'),
    color: newHvColors.NAVY,
    textAlign: 'right',
    textAlignVertical: 'top',
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="flex-start" style={frame}>
      <ThemedTextInput
        multiline
        autoFocus
        // Return ends the writing.
        blurOnSubmit
        maxLength={descriptionMaxLength}
        // Android's only keyboard that suggests nothing.
        keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
        accessibilityLabel={AppTranslations.get(isPeerDescription ? 'DESCRIPTION_MAIN_ABOUT_PEER_TITLE' : 'DESCRIPTION_MAIN_ABOUTME_TITLE')}
        value={editedText}
        onChangeText={onDescriptionChange}
        onKeyboardOpen={rememberKeyboard}
        onKeyboardClose={hideKeyboard}
        style={text}
      />
      <DescriptionCounter />
    </FlexBox>
  );
});

const openExamples = () =>
  getModalStore().openPopUp({
    modalType: 'EXAMPLES_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title: '', subtitle: '', hasContactUs: false, subtitleExtraData: '', modalImage: 'ATTENTION'},
  });

const DescriptionExamplesLink = withLiteObserverAndTheme(function DescriptionExamplesLink({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <TouchableBox onPress={openExamples} style={{minWidth: 55 * unitX, height: 8 * unitY, justifyContent: 'center'}}>
      <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'flex-end', gap: unitX}}>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
          {AppTranslations.get('PRESS_HERE')}
        </ThemedText>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} numberOfLines={1}>
          {AppTranslations.get('EXAMPLES')}
        </ThemedText>
      </FlexBox>
    </TouchableBox>
  );
});

/** The field for one of the member's two texts, with its length and the way to examples. */
export const DescriptionEditor = withLiteObserverAndTheme(function DescriptionEditor({theme}) {
  return (
    <FlexBox fDirection="column" fAlign="flex-end" style={{width: 99 * theme.unitX}}>
      <DescriptionTextInput />
      <DescriptionExamplesLink />
    </FlexBox>
  );
});
