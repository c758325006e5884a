import {View} from 'react-native';
import {inboxSidedNinePlusUnread, inboxSidedUnreadCountLimit} from '../../config/constants';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Over the card's picture; how far above and beside it, in `childX`. */
type Props = {count: number; above: number; beside: number};

export const InboxUnreadBadge = withLiteObserverAndTheme<Props>(function InboxUnreadBadge({theme, count, above, beside}) {
  if (count <= 0) return null;
  const {childX, newHvColors} = theme;
  const edge = 5 * childX;
  return (
    <View
      style={{
        position: 'absolute',
        zIndex: 100,
        top: -above * childX,
        [getAppLanguageStore().isAppRTL ? 'left' : 'right']: -beside * childX,
        width: edge,
        height: edge,
        borderRadius: edge,
        justifyContent: 'center',
        alignItems: 'center',
        backgroundColor: newHvColors.PINK,
      }}
    >
      <ThemedText fontSize={3.5} fontFamily="MEDIUM" textAlign="center" numberOfLines={1} color={newHvColors.WHITE}>
        {count >= inboxSidedUnreadCountLimit ? inboxSidedNinePlusUnread : count}
      </ThemedText>
    </View>
  );
});
