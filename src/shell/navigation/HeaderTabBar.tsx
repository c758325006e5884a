import type {ReactNode} from 'react';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {TabBar} from './TabBar';

type ButtonProps = {
  label: TextKey;
  icon: IconName;
  isSelected: boolean;
  onPress: () => void;
  /** Drawn behind the label. */
  badge: ReactNode;
};

export const HeaderTabButton = withLiteObserverAndTheme<ButtonProps>(function HeaderTabButton({
  theme,
  label,
  icon,
  isSelected,
  onPress,
  badge,
}) {
  const {PURPLE, NAVY, LIGHT_PURPLE, TRANSPARENT} = theme.newHvColors;
  // The row turns round with the language, and its inner margins with it.
  const [start, end] = getAppLanguageStore().isAppRTL
    ? (['paddingLeft', 'paddingRight'] as const)
    : (['paddingRight', 'paddingLeft'] as const);
  return (
    <TouchableBox
      accessibilityRole="tab"
      accessibilityState={{selected: isSelected}}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        height: 10 * theme.unitY,
        [start]: 3 * theme.unitX,
        [end]: isSelected && badge ? 0 : 3 * theme.childX,
        borderRadius: 5 * theme.unitX,
        backgroundColor: isSelected ? LIGHT_PURPLE : TRANSPARENT,
      }}
    >
      <ThemedText numberOfLines={1} fontSize={3.5} fontFamily="MEDIUM" color={isSelected ? PURPLE : NAVY} textAlign="center">
        {AppTranslations.get(label)}
      </ThemedText>
      {isSelected && (
        <>
          <Spacer left={2 * theme.childX} />
          <Icon name={icon} size={6.6 * theme.childY} color={PURPLE} reversed={false} />
        </>
      )}
      {badge}
    </TouchableBox>
  );
});

/** Stands below the header of a page with tabs. */
export const HeaderTabBar = withLiteObserverAndTheme<{children: ReactNode}>(function HeaderTabBar({theme, children}) {
  return (
    <TabBar
      strip={{
        top: theme.getHvHeaderSize('SOCIAL'),
        height: theme.getHvTabHeaderWithMarginSize(),
        justifyContent: 'center',
        backgroundColor: theme.newHvColors.BACKGROUND,
      }}
      bar={{
        width: 99 * theme.unitX,
        height: theme.getHvTabHeaderSize(),
        justifyContent: 'space-between',
        paddingHorizontal: 1.5 * theme.unitX,
      }}
    >
      {children}
    </TabBar>
  );
});
