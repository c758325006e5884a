import {View} from 'react-native';
import {CommonHelpers} from '../../core/CommonHelpers';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {RowList} from '../options/RowList';
import {getHideMyProfileFromStore} from './HideMyProfileFromStore';
import {getHideMeList, type HideMeList} from './hideMeCriteria';

export const HideMeFromTitle = withLiteObserverAndTheme(function HideMeFromTitle({theme}) {
  const {childX, newHvColors} = theme;
  const badge = {
    width: 15 * childX,
    height: 15 * childX,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5 * childX,
    backgroundColor: newHvColors.LIGHT_GOLD,
  } as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 99 * childX, justifyContent: 'flex-end'}}>
      <FlexBox fDirection="column" fAlign="flex-end" style={{width: 81 * childX}}>
        <ThemedText fontSize={5} fontFamily="SEMI-BOLD" color={newHvColors.GOLD} textAlign="right" numberOfLines={1}>
          {AppTranslations.get('HIDE_ME_FROM_TITLE')}
        </ThemedText>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} textAlign="right" numberOfLines={2}>
          {AppTranslations.get('HIDE_ME_FROM_INFO')}
        </ThemedText>
      </FlexBox>
      <Spacer left={3 * childX} />
      <View style={badge}>
        <Icon name="HIDE_ME" size={9 * childX} color={newHvColors.GOLD} reversed={false} />
      </View>
    </FlexBox>
  );
});

type Row = HideMeList | 'MAX_AGE';

const rows: Row[] = [
  'LOCATION',
  'NATIONALITY',
  'PRAY',
  'MARITAL_STATUS',
  'MARRIAGE_TYPE',
  'RELIGION',
  'EDUCATION',
  'MAX_AGE',
  'WORK',
  'INCOME_VEIL',
];

const getShownAges = () => {
  const {hideMeFromMinAge: younger, hideMeFromMaxAge: older} = getHideMyProfileFromStore();
  const parts = [
    younger > 0 && `${AppTranslations.get('HIDE_ME_AGE_LESS')} ${younger}`,
    older > 0 && `${AppTranslations.get('HIDE_ME_AGE_MORE')} ${older}`,
  ];
  return parts.filter(Boolean).join('  ');
};

const describeRow = (state: Row): {title: TextKey; answer: string} => {
  if (state === 'MAX_AGE') return {title: 'FILTER_AGE_TITLE', answer: getShownAges()};
  const {title, values} = getHideMeList(state);
  return {title, answer: CommonHelpers.getReadableArrayValuebyLang(getHideMyProfileFromStore()[values], AppTranslations.language)};
};

const HideMeFromCriterionRow = withLiteObserver<{state: Row}>(function HideMeFromCriterionRow({state}) {
  const {title, answer} = describeRow(state);
  const isKnown = getHideMyProfileFromStore().hideMeFromInitialState !== undefined;
  return (
    <Button
      type="ADVANCED_SELECT"
      size="NEW_LARGE"
      isEnabled
      text={AppTranslations.get(title)}
      ADVANCED_SELECT={{
        pickedAnswer: answer || (isKnown ? AppTranslations.get('NO_HIDE_ME_FROM_CRITERIA_SELECTED') : ''),
        state: answer ? 'SELECTED' : 'ENABLE',
        key: state,
      }}
      onPress={() => getHideMyProfileFromStore().setHideMeFromState(state, title)}
    />
  );
});

export const HideMeFromCriteriaList = withLiteObserver(function HideMeFromCriteriaList() {
  return (
    <RowList store={getHideMyProfileFromStore()}>
      {rows.map(state => (
        <HideMeFromCriterionRow key={state} state={state} />
      ))}
    </RowList>
  );
});
