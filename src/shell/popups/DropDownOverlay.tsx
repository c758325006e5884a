import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {LocalizedOption} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7BlurView} from '../../ui/layout/Vt7BlurView';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Cover, useCoverName} from './Cover';
import {getDropDownStore} from './DropDownStore';

const styles = StyleSheet.create({
  backdrop: {position: 'absolute', top: 0, left: 0},
  centre: {alignItems: 'center', justifyContent: 'center'},
});

const choose = (key: string) => {
  const {onDropDownValueChanged, closeDropDown} = getDropDownStore();
  onDropDownValueChanged?.(key);
  closeDropDown();
};

const getLabel = (option: LocalizedOption) => option[AppTranslations.languageInForce];
const getKey = ({key}: LocalizedOption) => key;
const renderOption = ({item}: {item: LocalizedOption}) => <DropDownItemRow option={item} onChoose={choose} />;

const DropDownBackdrop = withLiteObserverAndTheme<{children: ReactNode}>(function DropDownBackdrop({theme, children}) {
  const size = {width: 108 * theme.unitX, height: 192 * theme.unitY};
  const {closeDropDown} = getDropDownStore();
  return (
    <Vt7BlurView style={[styles.backdrop, size]}>
      <Cover onPress={closeDropDown} onEscape={closeDropDown} style={[styles.centre, size]}>
        {children}
      </Cover>
    </Vt7BlurView>
  );
});

const DropDownCard = withLiteObserverAndTheme<{children: ReactNode}>(function DropDownCard({theme, children}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      id={useCoverName()}
      aria-label={AppTranslations.get('CHOOSE_FROM_LIST')}
      fDirection="column"
      fAlign="center"
      shadow="LOW"
      style={{
        width: 92 * childX,
        height: 135 * childY,
        justifyContent: 'center',
        backgroundColor: newHvColors.WHITE,
        borderRadius: 5 * childY,
      }}
    >
      {children}
    </FlexBox>
  );
});

type RowProps = {option: LocalizedOption; isPicked?: boolean; onChoose: (key: string) => void};

const DropDownItemRow = withLiteObserverAndTheme<RowProps>(function DropDownItemRow({theme, option, isPicked = false, onChoose}) {
  const {childX, childY, newHvColors} = theme;
  const fill = isPicked ? newHvColors.LIGHT_PURPLE : newHvColors.WHITE;
  return (
    <View style={[styles.centre, {width: 86 * childX, height: 13 * childY, borderRadius: 6.5 * childY, backgroundColor: fill}]}>
      <TouchableBox onPress={() => onChoose(option.key)} style={{width: 80 * childX, height: 12 * childY, justifyContent: 'center'}}>
        <ThemedText fontSize={5} fontFamily="LIGHT" textAlign="right" color={newHvColors.NAVY} numberOfLines={1}>
          {getLabel(option)}
        </ThemedText>
      </TouchableBox>
    </View>
  );
});

/** The one picker of the application. */
export const DropDownOverlay = withLiteObserverAndTheme(function DropDownOverlay({theme}) {
  const {isDropDownOpened, dropDownValues} = getDropDownStore();
  if (!isDropDownOpened) return null;
  const {childY} = theme;
  return (
    <DropDownBackdrop>
      <DropDownCard>
        <Vt7FlatList
          data={dropDownValues}
          keyExtractor={getKey}
          renderItem={renderOption}
          styleOfParent={{marginVertical: 5 * childY}}
          contentContainerStyle={{alignItems: 'center', paddingBottom: 5 * childY, gap: 3 * childY}}
        />
      </DropDownCard>
    </DropDownBackdrop>
  );
});
