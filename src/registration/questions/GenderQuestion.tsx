import {StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

const looks = {
  m: {label: 'MALE', ground: 'LAVENDER_PURPLE', color: 'PURPLE', gulf: 'NewAvatarMaleGCCSmall', other: 'NewAvatarMaleSmall'},
  f: {label: 'FEMALE', ground: 'BLUSH_PINK', color: 'PINK', gulf: 'NewAvatarFemaleGCCSmall', other: 'NewAvatarFemaleSmall'},
} as const;

const GenderCard = withLiteObserverAndTheme<{gender: 'm' | 'f'}>(function GenderCard({theme, gender}) {
  const {childX, childY, newHvColors} = theme;
  const {presocialBPAnswers, onGenderPress} = getPreSocialStore();
  const {label, ground, color, gulf, other} = looks[gender];
  const isChosen = presocialBPAnswers.gender === gender;
  const circle = {width: 44 * childX, height: 44 * childX, borderRadius: 22 * childX};
  return (
    <TouchableBox
      onPress={() => void onGenderPress(gender)}
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen}}
      style={{width: 47 * childX, height: 62 * childY, alignItems: 'center', justifyContent: 'space-between'}}
    >
      <View
        style={{
          ...circle,
          overflow: 'hidden',
          justifyContent: 'flex-end',
          backgroundColor: newHvColors[ground],
          borderWidth: 1.1 * childX,
          borderColor: isChosen ? newHvColors[color] : newHvColors.WHITE,
        }}
      >
        <Vt7Image
          source={vt7Images[getPersonalStore().isUserGCC ? gulf : other]}
          resizeMode="contain"
          style={{width: '100%', height: '100%'}}
        />
        {!isChosen && <View style={[StyleSheet.absoluteFill, {backgroundColor: newHvColors.OPACITY.BLACK}]} />}
      </View>
      <ThemedText
        fontSize={5.5}
        fontFamily={isChosen ? 'BOLD' : 'REGULAR'}
        color={isChosen ? newHvColors[color] : newHvColors.NAVY}
        textAlign="center"
        numberOfLines={1}
      >
        {AppTranslations.get(label)}
      </ThemedText>
    </TouchableBox>
  );
});

export const GenderQuestion = withLiteObserverAndTheme(function GenderQuestion({theme}) {
  const {childX, unitY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{height: 98 * unitY, justifyContent: 'center'}}>
      <FlexBox fDirection="row" fAlign="center" role="radiogroup" style={{width: 99 * childX, justifyContent: 'space-between'}}>
        <GenderCard gender="f" />
        <GenderCard gender="m" />
      </FlexBox>
    </FlexBox>
  );
});
