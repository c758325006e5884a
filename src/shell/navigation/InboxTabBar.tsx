import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import type {TextKey} from '../../i18n/AppTranslations';
import type {IconName} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {HeaderTabBar, HeaderTabButton} from './HeaderTabBar';
import {getNavigationStore} from './NavigationStore';
import {getTabStore} from './TabStore';
import type {InboxTab} from './tabs';
import {UnreadCount} from './UnreadCount';

const buttonOrder: InboxTab[] = ['halvirasInbox', 'inboxNew', 'inboxSided'];

const looks: Record<InboxTab, {label: TextKey; icon: IconName}> = {
  inboxSided: {label: 'CHATS', icon: 'CHAT_BUBBLE'},
  inboxNew: {label: 'REQUESTS', icon: 'REQUEST'},
  halvirasInbox: {label: 'HALVIRAS_INBOX', icon: 'HALVIRAS'},
};

const InboxTabButton = withLiteObserverAndTheme<{tab: InboxTab}>(function InboxTabButton({theme, tab}) {
  const isSelected = getTabStore().inboxSelectedTab === tab;
  const count = getTabStore().getInboxTabBadgeCount(tab);
  const outwards = getAppLanguageStore().isAppRTL ? 'left' : 'right';
  // Only the chosen tab has no margin for it. All three side by side just fit in French.
  const gap = isSelected ? {marginHorizontal: theme.childX} : {[outwards]: theme.childX};
  const onPress = () => {
    getTabStore().setInboxSelectedTab(tab);
    getNavigationStore().navigate(tab, {});
  };
  return (
    <HeaderTabButton
      {...looks[tab]}
      isSelected={isSelected}
      onPress={onPress}
      badge={count > 0 && <UnreadCount count={count} style={{bottom: 1.5 * theme.childY, ...gap}} />}
    />
  );
});

export const InboxTabBar = () => (
  <HeaderTabBar>
    {buttonOrder.map(tab => (
      <InboxTabButton key={tab} tab={tab} />
    ))}
  </HeaderTabBar>
);
