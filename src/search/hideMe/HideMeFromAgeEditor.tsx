import {maxAge, minAge} from '../../config/constants';
import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getHideMyProfileFromStore} from './HideMyProfileFromStore';

type AgeBoxProps = {titleKey: 'HIDE_ME_AGE_LESS' | 'HIDE_ME_AGE_MORE'; value: number; state: 'MIN_AGE' | 'MAX_AGE'};

const HideMeFromAgeBox = withLiteObserverAndTheme<AgeBoxProps>(function HideMeFromAgeBox({theme, titleKey, value, state}) {
  const {childX, childY, newHvColors} = theme;
  const chooseAge = () =>
    getDropDownStore().openDropDown({
      values: CommonHelpers.fillObjectByNumbers(minAge, maxAge),
      changeAction: key => getHideMyProfileFromStore().setHideMeFromByState({state, numberValue: Number(key)}),
    });
  const size = {width: 81 * childX, height: 16 * childY};
  return (
    <TouchableBox
      onPress={chooseAge}
      accessibilityLabel={`${AppTranslations.get(titleKey)} ${value}`}
      style={{...size, borderRadius: 10 * childX, backgroundColor: newHvColors.WHITE}}
    >
      <FlexBox fDirection="row" fAlign="center" style={{...size, paddingHorizontal: 7 * childX}}>
        <Icon name="ARROW_DOWN" size={6.6 * childX} color={newHvColors.PURPLE} reversed={false} />
        <ThemedText fontSize={5} fontFamily="MEDIUM" color={newHvColors.PURPLE} textAlign="center" numberOfLines={1} style={{flex: 1}}>
          {value}
        </ThemedText>
        <ThemedText fontSize={5} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
          {AppTranslations.get(titleKey)}
        </ThemedText>
      </FlexBox>
    </TouchableBox>
  );
});

export const HideMeFromAgeEditor = withLiteObserverAndTheme(function HideMeFromAgeEditor({theme}) {
  const {hideMeFromMinAge, hideMeFromMaxAge} = getHideMyProfileFromStore();
  return (
    <FlexBox fDirection="column" fAlign="center" style={{gap: 8 * theme.childY}}>
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={theme.newHvColors.NAVY} textAlign="center" numberOfLines={1}>
        {AppTranslations.get('HIDE_ME_AGE_INFO')}
      </ThemedText>
      <HideMeFromAgeBox titleKey="HIDE_ME_AGE_LESS" value={hideMeFromMinAge} state="MIN_AGE" />
      <HideMeFromAgeBox titleKey="HIDE_ME_AGE_MORE" value={hideMeFromMaxAge} state="MAX_AGE" />
    </FlexBox>
  );
});
