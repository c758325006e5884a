import {Text, View} from 'react-native';
import {AppUtilities} from '../../core/AppUtilities';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import type {MessageRecord} from '../conversation/MessageRecord';
import {getUserInboxNewStore} from './InboxNewStore';
import {getPreviewText} from './previewText';

const MOST_SHOWN = 2;

const UpdateAppText = withLiteObserverAndTheme(function UpdateAppText({theme}) {
  return (
    <>
      {AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_1')}{' '}
      <Text accessibilityRole="link" onPress={() => void AppUtilities.openStore()} style={{fontFamily: theme.getHvFont('MEDIUM')}}>
        {AppTranslations.get('UPDATE')}
      </Text>{' '}
      {AppTranslations.get('UPDATE_APP_TO_SEE_MESSAGE_2')}
    </>
  );
});

const InboxNewMessagePreview = withLiteObserverAndTheme<{message: MessageRecord}>(function InboxNewMessagePreview({theme, message}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <View style={{width: 85 * unitX, height: 19 * unitY, justifyContent: 'center'}}>
      <ThemedText fontSize={3.9} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={3}>
        {getPreviewText(message) ?? <UpdateAppText />}
      </ThemedText>
    </View>
  );
});

/** What the peer wrote first. A tap opens the conversation. */
export const InboxNewMessages = withLiteObserverAndTheme<{userID: number; messages: readonly MessageRecord[]}>(function InboxNewMessages({
  theme,
  userID,
  messages,
}) {
  const {unitX, unitY, childY, newHvColors, getUnitByAxisAndDeviceType} = theme;
  const isOne = messages.length === 1;
  const size = {
    width: 95 * unitX,
    height: isOne ? getUnitByAxisAndDeviceType(33, 28, 'CHILD_Y', 'CHILD_Y') : getUnitByAxisAndDeviceType(41, 50, 'CHILD_Y', 'CHILD_Y'),
  };
  const bubble = `MessageBubble${isOne ? 'Small' : 'Big'}${getTheme().appTheme === 'DARK' ? 'Dark' : ''}` as const;
  return (
    <View style={{paddingTop: 2 * childY}}>
      <ThemedText
        fontSize={3.9}
        fontFamily="MEDIUM"
        color={newHvColors.NAVY}
        textAlign="right"
        numberOfLines={1}
        style={{width: 95 * unitX}}
      >
        {AppTranslations.getWithExtraData('MESSAGES_FROM_USER', getPeerStore(userID).peerUsername, true)}
      </ThemedText>
      <TouchableBox accessibilityLabel={AppTranslations.get('CHAT')} onPress={() => getUserInboxNewStore().onMessagePress()} style={size}>
        <Vt7Image
          source={vt7Images[bubble]}
          resizeMode="stretch"
          // Drawn with its tip to the right; it belongs below the peer.
          style={{...size, position: 'absolute', transform: [{scaleX: getAppLanguageStore().isAppRTL ? 1 : -1}]}}
        />
        <View style={{...size, alignItems: 'center', paddingTop: 2 * unitY}}>
          {messages.slice(0, MOST_SHOWN).map((message, index) => (
            <View key={message.messageID}>
              {index > 0 && <View style={{height: 0.5 * unitY, borderRadius: unitY, backgroundColor: newHvColors.WHITE}} />}
              <InboxNewMessagePreview message={message} />
            </View>
          ))}
        </View>
      </TouchableBox>
    </View>
  );
});
