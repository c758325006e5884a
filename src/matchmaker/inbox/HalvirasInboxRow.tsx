import {useEffect} from 'react';
import {View} from 'react-native';
import {InboxCard} from '../../chat/inbox/InboxCard';
import {InboxPreviewLine} from '../../chat/inbox/InboxPreviewLine';
import {InboxUnreadBadge} from '../../chat/inbox/InboxUnreadBadge';
import {TypingDots} from '../../chat/list/TypingIndicatorRow';
import {getReadableVoiceDuration} from '../../chat/voice/getReadableVoiceDuration';
import {getHalvirasTypingModel} from '../../core/realtime/TypingStoreHalviras';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {followSentence} from '../../i18n/readingDirection';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {MatchmakerRoundPicture} from '../services/MatchmakerRoundPicture';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';
import {ServicePicture} from '../services/ServicePicture';
import {getUserHalvirasInboxStore} from './HalvirasInboxStore';
import type {MatchmakerInboxEntry} from './MatchmakerInboxEntry';

type Props = {entry: MatchmakerInboxEntry};

const getNames = ({halvirasType, halviraUUID, peerID}: MatchmakerInboxEntry) => ({
  matchmaker: getMatchmakerServicesStore().getHalviraDetails(halviraUUID).name,
  peer: halvirasType === '102' ? getPeerStore(peerID).peerUsername : '',
});

const invite = (entry: MatchmakerInboxEntry) => {
  const {matchmaker, peer} = getNames(entry);
  if (entry.halvirasType === '101M') return '';
  return entry.halvirasType === '101C'
    ? AppTranslations.getWithExtraData('ONE_O_ONE_C_EMBEDDED', matchmaker)
    : AppTranslations.getWithExtraData('ONE_O_TWO_EMBEDDED', peer);
};

/** What was written last; nothing while nobody has. */
const getText = ({lastMessage: {type, message, voiceDuration}}: MatchmakerInboxEntry) => {
  if (type === 'text' || type === 'automated') return message;
  if (type === 'sticker') return AppTranslations.get('STICKER');
  if (type === 'picture') return AppTranslations.get('IMAGE_MESSAGE');
  return type === 'voice' ? getReadableVoiceDuration(voiceDuration) : undefined;
};

/** Where two can have written: who did. */
const getSender = (entry: MatchmakerInboxEntry) => {
  const {halviraUUID, peerUUID, lastMessage} = entry;
  if (entry.halvirasType !== '102' || !lastMessage.senderUUID || lastMessage.type === 'voice') return '';
  const {matchmaker, peer} = getNames(entry);
  if (lastMessage.senderUUID === halviraUUID) return matchmaker;
  return lastMessage.senderUUID === peerUUID ? peer : '';
};

/** Runs as the message does: what has no room in the line is its end, not its beginning. */
const withSender = (sender: string, text: string) => (sender ? followSentence(`\u2068${sender}\u2069: ${text}`, text) : text);

const LastMessagePreview = withLiteObserver<Props>(function LastMessagePreview({entry}) {
  const {halvirasType, peerUUID, lastMessage} = entry;
  if (halvirasType === '102' && getHalvirasTypingModel(peerUUID).isTypingHalviras.get()) return <TypingDots />;
  const text = getText(entry);
  return (
    <InboxPreviewLine
      text={text === undefined ? invite(entry) : withSender(getSender(entry), text)}
      type={lastMessage.type}
      isSeen={lastMessage.isSeen}
      status={lastMessage.senderUUID === session.uuid ? 'success' : ''}
    />
  );
});

const Title = withLiteObserverAndTheme<Props>(function Title({theme, entry}) {
  const {childX, newHvColors} = theme;
  const {matchmaker, peer} = getNames(entry);
  const isOfThree = entry.halvirasType === '102';
  if (!matchmaker || (isOfThree && !peer)) return <TypingDots />;
  const name = {fontSize: 5, fontFamily: 'SEMI-BOLD', textAlign: 'right', numberOfLines: 1, color: newHvColors.NAVY} as const;
  const disc = {width: 6.6 * childX, height: 6.6 * childX, borderRadius: 6.6 * childX, backgroundColor: newHvColors.PURPLE};
  return (
    <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'flex-end', gap: (isOfThree ? 1.1 : 2.7) * childX}}>
      <ThemedText {...name} style={{flexShrink: 1, maxWidth: 54 * childX}}>
        {matchmaker}
      </ThemedText>
      {isOfThree ? (
        <FlexBox fDirection="row" fAlign="center">
          <ThemedText {...name}>{AppTranslations.get('COMMA')}</ThemedText>
          <ThemedText {...name}>{peer}</ThemedText>
        </FlexBox>
      ) : (
        <View style={{...disc, justifyContent: 'center', alignItems: 'center'}}>
          <Icon name="HALVIRAS" size={5 * childX} color={newHvColors.WHITE} reversed={false} />
        </View>
      )}
    </FlexBox>
  );
});

const MatchmakerAvatar = withLiteObserverAndTheme<Props>(function MatchmakerAvatar({theme, entry: {halvirasType, halviraUUID}}) {
  const {childX, newHvColors} = theme;
  const {picture} = getMatchmakerServicesStore().getHalviraDetails(halviraUUID);
  if (!picture) return halvirasType === '101C' ? <ServicePicture /> : null;
  const edge = 13.3 * childX;
  const ring = {width: edge, height: edge, borderRadius: edge, borderWidth: 0.45 * childX, borderColor: newHvColors.PURPLE};
  return (
    <View style={{...ring, justifyContent: 'center', alignItems: 'center'}}>
      <MatchmakerRoundPicture uri={picture} size={12.4 * childX} />
    </View>
  );
});

const Pictures = withLiteObserverAndTheme<Props>(function Pictures({theme, entry}) {
  const {halvirasType, halviraUUID, peerID, peerUUID, unreadMessages} = entry;
  const {childX} = theme;
  const isOfThree = halvirasType === '102';
  return (
    <View style={{width: 14 * childX, height: 14 * childX, justifyContent: 'center', alignItems: 'center'}}>
      {isOfThree ? (
        <>
          <UserPicture userID={peerID} userUUID={peerUUID} type="HALVIRAS_INBOX" />
          <MatchmakerRoundPicture
            uri={getMatchmakerServicesStore().getHalviraDetails(halviraUUID).picture}
            size={9.4 * childX}
            style={{position: 'absolute', bottom: 0, right: 0}}
          />
        </>
      ) : (
        <MatchmakerAvatar entry={entry} />
      )}
      <InboxUnreadBadge count={unreadMessages} above={1} beside={1} />
    </View>
  );
});

/** One conversation, of whichever kind. */
export const HalvirasInboxRow = withLiteObserver<Props>(function HalvirasInboxRow({entry}) {
  const {halvirasType, halviraUUID, peerID} = entry;
  useEffect(() => {
    void getMatchmakerServicesStore().getHalviraIfDoesntExist(halviraUUID);
    if (halvirasType === '102') void getPeerStore(peerID).getPeerUsername();
  }, [halvirasType, halviraUUID, peerID]);
  return (
    <InboxCard
      picture={<Pictures entry={entry} />}
      title={<Title entry={entry} />}
      preview={<LastMessagePreview entry={entry} />}
      time={TimeHelpers.getDateText(entry.lastMessage.createdOn, 'MINUTE_HOURS_CUSTOM')}
      onPress={() => getUserHalvirasInboxStore().goToHalviraConversation(entry)}
    />
  );
});
