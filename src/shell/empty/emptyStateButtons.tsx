import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import type {IconName} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/NavigationStore';
import {getTabStore} from '../navigation/TabStore';

export type Target = 'mainSearchTab' | 'halvirasServices';

/** The tabs that are there already: another set of them would stay beneath. */
export const openMainTab = (tab: Target) => {
  getTabStore().setSelectedTab(tab);
  getNavigationStore().navigate(tab);
};

type ActionProps = {redirectToPage: Target; pageName: TextKey; icon: IconName; iconSrc: 'SVG' | 'IMAGE'};

export const EmptyStateActionButton = withLiteObserverAndTheme<ActionProps>(function EmptyStateActionButton({
  theme,
  redirectToPage,
  pageName,
  icon,
  iconSrc,
}) {
  return (
    <Button
      type="ACTION"
      size="NEW_LARGE"
      isEnabled
      isLoading={false}
      text={AppTranslations.get(pageName)}
      ACTION={{icon, iconColor: theme.newHvColors.PURPLE, iconSrc}}
      onPress={() => openMainTab(redirectToPage)}
    />
  );
});

export type OnPress = () => unknown;

type PrimaryProps = {text: TextKey; onPress?: OnPress};

export const EmptyStatePrimaryButton = withLiteObserverAndTheme<PrimaryProps>(function EmptyStatePrimaryButton({text, onPress}) {
  return (
    <Button
      type="PRIMARY"
      size="NEW_LARGE"
      isEnabled
      isLoading={false}
      text={AppTranslations.get(text)}
      PRIMARY={{subType: 'ACCEPT'}}
      onPress={onPress}
    />
  );
});
