import {MAX_INBOX_UNREAD_COUNT} from '../../config/constants';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNavigationStore} from './NavigationStore';
import {TabBar} from './TabBar';
import {getTabStore} from './TabStore';
import {INBOX_SCREEN_NAMES, inboxTabs, type MainTab} from './tabs';
import {UnreadCount} from './UnreadCount';

const buttonOrder: MainTab[] = ['inbox', 'halvirasServices', 'mainSearchTab', 'favorites'];

const looks: Record<MainTab, {title: TextKey; icon: IconName}> = {
  mainSearchTab: {title: 'USER_PROFILES', icon: 'HOME'},
  inbox: {title: 'INBOX', icon: 'MULTI_BUBBLE'},
  favorites: {title: 'FAVORITE', icon: 'STAR'},
  halvirasServices: {title: 'HALVIRAS_TITLE', icon: 'HALVIRAS'},
};

export const getIconAndTitle = (tab: string) => (Object.hasOwn(looks, tab) ? looks[tab as MainTab] : looks.mainSearchTab);

const isTabActive = (tab: MainTab) => {
  const selected: string = getTabStore().selectedTab;
  return selected === tab || (tab === 'inbox' && INBOX_SCREEN_NAMES.includes(selected));
};

const countUnread = () => {
  const total = inboxTabs.reduce((sum, tab) => sum + getTabStore().getInboxTabBadgeCount(tab), 0);
  return Math.min(total, MAX_INBOX_UNREAD_COUNT);
};

const InboxUnreadBadge = withLiteObserverAndTheme<{tab: MainTab}>(function InboxUnreadBadge({theme, tab}) {
  const total = tab === 'inbox' ? countUnread() : 0;
  return total === 0 ? null : <UnreadCount count={total} style={{position: 'absolute', top: 0, right: 2 * theme.childX}} />;
});

const MainTabButton = withLiteObserverAndTheme<{tab: MainTab}>(function MainTabButton({theme, tab}) {
  const {title, icon} = getIconAndTitle(tab);
  const isActive = isTabActive(tab);
  const color = isActive ? theme.newHvColors.PURPLE : theme.newHvColors.NAVY;
  const onPress = () => {
    getTabStore().setSelectedTab(tab);
    getNavigationStore().navigate(tab, {});
  };
  return (
    <TouchableBox
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      onPress={onPress}
      style={{minWidth: 22 * theme.unitX, justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name={icon} size={9 * theme.childX} color={color} reversed={false} />
      <Spacer top={theme.unitY} />
      <ThemedText numberOfLines={1} fontSize={3.3} fontFamily="REGULAR" color={color} textAlign="center">
        {AppTranslations.get(title)}
      </ThemedText>
      <InboxUnreadBadge tab={tab} />
    </TouchableBox>
  );
});

export const MainTabBar = withLiteObserverAndTheme(function MainTabBar({theme}) {
  const height = theme.getHvFooterSize();
  return (
    <TabBar
      strip={{bottom: 4.4 * theme.unitY, height, pointerEvents: 'box-none'}}
      bar={{
        width: 101 * theme.unitX,
        height,
        justifyContent: 'space-evenly',
        borderColor: theme.newHvColors.LIGHT_PURPLE,
        borderWidth: 1,
      }}
    >
      {buttonOrder.map(tab => (
        <MainTabButton key={tab} tab={tab} />
      ))}
    </TabBar>
  );
});
