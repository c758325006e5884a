import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {stickers, stickersCategories} from './stickers';

const FIRST_CATEGORY = 5;
const BAR_HEIGHT = 22;
const centred = {justifyContent: 'center', alignItems: 'center'} as const;

type BarProps = {activeCategory: number; onCategoryPress: (category: number) => void};

const StickerCategoryBar = withLiteObserverAndTheme<BarProps>(function StickerCategoryBar({theme, activeCategory, onCategoryPress}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height: BAR_HEIGHT * unitY, justifyContent: 'space-evenly', backgroundColor: newHvColors.WHITE}}
    >
      {Object.entries(stickersCategories).map(([name, picture]) => {
        const category = Number(name);
        const isActive = category === activeCategory;
        return (
          <TouchableBox
            key={name}
            accessibilityLabel={`${AppTranslations.get('STICKER')} ${name}`}
            accessibilityState={{selected: isActive}}
            onPress={() => onCategoryPress(category)}
            style={{
              ...centred,
              width: 18 * childX,
              height: 18 * childX,
              borderRadius: 18 * childX,
              backgroundColor: isActive ? newHvColors.LIGHT_PURPLE : newHvColors.TRANSPARENT,
            }}
          >
            <Vt7Image source={picture} resizeMode="contain" style={{width: 15 * childX, height: 15 * childY}} />
          </TouchableBox>
        );
      })}
    </FlexBox>
  );
});

type GridProps = {activeCategory: number; onStickerPressed: (code: string) => void};

const StickerGrid = withLiteObserverAndTheme<GridProps>(function StickerGrid({theme, activeCategory, onStickerPressed}) {
  const {childX, getUnitByAxisAndDeviceType} = theme;
  const edge = 21.5 * childX;
  return (
    <ScrollView
      contentContainerStyle={{
        width: getUnitByAxisAndDeviceType(108, 108, 'UNIT_X', 'CHILD_X'),
        flexDirection: getAppLanguageStore().isAppRTL ? 'row-reverse' : 'row',
        flexWrap: 'wrap',
        justifyContent: 'center',
      }}
    >
      {stickers
        .filter(({category}) => category === activeCategory)
        .map(({code, image}, index) => (
          <TouchableBox
            key={code}
            accessibilityLabel={`${AppTranslations.get('STICKER')} ${activeCategory}.${index + 1}`}
            onPress={() => onStickerPressed(code)}
            style={{...centred, width: edge, height: edge, margin: 2.2 * childX}}
          >
            <Vt7Image source={image} resizeMode="contain" style={{width: edge, height: edge}} />
          </TouchableBox>
        ))}
    </ScrollView>
  );
});

/** Stays open, so that several can be sent. */
export const StickerPanel = withLiteObserverAndTheme<{height: number; onStickerPressed: (code: string) => void}>(function StickerPanel({
  theme,
  height,
  onStickerPressed,
}) {
  const [activeCategory, setActiveCategory] = useState(FIRST_CATEGORY);
  const {unitX, newHvColors} = theme;
  return (
    <View style={{width: 108 * unitX, height, alignItems: 'center', backgroundColor: newHvColors.BACKGROUND}}>
      <View style={{flex: 1}}>
        <StickerGrid activeCategory={activeCategory} onStickerPressed={onStickerPressed} />
      </View>
      <StickerCategoryBar activeCategory={activeCategory} onCategoryPress={setActiveCategory} />
    </View>
  );
});
