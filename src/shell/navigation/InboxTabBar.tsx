import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getAppLanguageStore} from '../../i18n/LanguageModel';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNavigationStore} from './Navigation';
import {TabBar} from './TabBar';
import {getTabStore} from './TabModel';
import type {InboxTab} from './tabs';
import {UnreadCount} from './UnreadCount';

const buttonOrder: InboxTab[] = ['halvirasInbox', 'inboxNew', 'inboxSided'];

const looks: Record<InboxTab, {label: TextKey; icon: IconName}> = {
  inboxSided: {label: 'CHATS', icon: 'CHAT_BUBBLE'},
  inboxNew: {label: 'REQUESTS', icon: 'REQUEST'},
  halvirasInbox: {label: 'HALVIRAS_INBOX', icon: 'HALVIRAS'},
};

const InboxTabBadge = withLiteObserverAndTheme<{tab: InboxTab; isSelected: boolean}>(function InboxTabBadge({theme, tab, isSelected}) {
  const count = getTabStore().getInboxTabBadgeCount(tab);
  if (count <= 0) return null;
  const inwards = getAppLanguageStore().isAppRTL ? 'right' : 'left';
  return <UnreadCount count={count} style={{bottom: 1.5 * theme.childY, [inwards]: isSelected ? theme.childX : 0}} />;
});

const InboxTabButton = withLiteObserverAndTheme<{tab: InboxTab}>(function InboxTabButton({theme, tab}) {
  const {label, icon} = looks[tab];
  const {PURPLE, NAVY, LIGHT_PURPLE, TRANSPARENT} = theme.newHvColors;
  const isSelected = getTabStore().inboxSelectedTab === tab;
  const hasBadge = getTabStore().getInboxTabBadgeCount(tab) > 0;
  // The row turns round with the language, and its inner margins with it.
  const [start, end] = getAppLanguageStore().isAppRTL
    ? (['paddingLeft', 'paddingRight'] as const)
    : (['paddingRight', 'paddingLeft'] as const);
  const onPress = () => {
    getTabStore().setInboxSelectedTab(tab);
    getNavigationStore().navigate(tab, {});
  };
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
        [end]: isSelected && hasBadge ? 0 : 3 * theme.childX,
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
      <InboxTabBadge tab={tab} isSelected={isSelected} />
    </TouchableBox>
  );
});

/** Stands below the page header of the inbox. */
export const InboxTabBar = withLiteObserverAndTheme(function InboxTabBar({theme}) {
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
      {buttonOrder.map(tab => (
        <InboxTabButton key={tab} tab={tab} />
      ))}
    </TabBar>
  );
});
