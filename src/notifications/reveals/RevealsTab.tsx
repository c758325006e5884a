import type {ListRenderItem} from 'react-native';
import {isSameID} from '../../core/ids';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Spinner} from '../../ui/motion/Spinner';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {NotificationList} from '../screen/NotificationList';
import {PeerCard, PeerCardLine} from '../screen/PeerCard';
import {getMatchStore, type RelationEntry} from './MatchStore';
import {acceptRelation, answering, rejectRelation} from './relations';

const pending = {text: 'REQUEST_PENDING', icon: 'CLOCK', color: 'GRAY_TEXT'} as const;

const statuses: Record<string, {text: TextKey; icon: IconName; color: ColorName}> = {
  pe: pending,
  none: pending,
  ac: {text: 'REQUEST_ACCEPTED', icon: 'CHECK', color: 'GREEN'},
  de: {text: 'REQUEST_REJECTED', icon: 'CLOSE', color: 'PINK'},
};

const RevealStatusLine = ({matchStatus}: {matchStatus: string}) => {
  const status = Object.hasOwn(statuses, matchStatus) ? statuses[matchStatus] : undefined;
  return status ? <PeerCardLine {...status} text={AppTranslations.get(status.text)} /> : null;
};

type ButtonProps = {label: TextKey; icon: IconName; color: ColorName; isWaiting: boolean; onPress: () => Promise<void>};

const RevealAnswerButton = withLiteObserverAndTheme<ButtonProps>(function RevealAnswerButton({
  theme,
  label,
  icon,
  color,
  isWaiting,
  onPress,
}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get(label)}
      onPress={onPress}
      style={{
        width: 21 * childX,
        height: 6.6 * childY,
        borderRadius: 6.6 * childX,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: newHvColors[color],
      }}
    >
      {isWaiting ? (
        <Spinner color={newHvColors.WHITE} size={4.4} />
      ) : (
        <Icon name={icon} size={4.4 * childX} color={newHvColors.WHITE} reversed={false} />
      )}
    </TouchableBox>
  );
});

/** Runs along the top of a card. */
const RequestSentRibbon = withLiteObserverAndTheme(function RequestSentRibbon({theme}) {
  const {childX, childY, unitX, newHvColors} = theme;
  // The dark one of the two, whatever the theme.
  const color = newHvColors[getTheme().appTheme === 'DARK' ? 'WHITE' : 'NAVY'];
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{width: 48 * unitX, height: 5.5 * childY, justifyContent: 'center', backgroundColor: newHvColors.GRAY_STROKE}}
    >
      <ThemedText fontSize={3} fontFamily="MEDIUM" color={color} numberOfLines={1} style={{maxWidth: 44 * childX}}>
        {AppTranslations.get('REQUEST_SENT')}
      </ThemedText>
    </FlexBox>
  );
});

const RevealRequestCard = withLiteObserverAndTheme<RelationEntry>(function RevealRequestCard({theme, ...request}) {
  const {userID, userUUID, matchStatus, matchDate, requestorID} = request;
  const isIncoming = isSameID(requestorID, userID);
  const {unitX, newHvColors} = theme;
  const frame = {width: 49 * unitX, marginHorizontal: 1.5 * unitX, borderWidth: 0.7 * unitX, borderColor: newHvColors.GRAY_STROKE};
  const answer = answering.get(userID);
  const isPendingNotification = matchStatus === 'pe' && !isIncoming;
  const isQuestion = matchStatus === 'pe' && isIncoming;
  return (
    <PeerCard
      userID={userID}
      time={matchDate === '' ? Number.NaN : Number(matchDate)}
      {...(isPendingNotification && {pictureType: 'VIEWERS_PENDING', ribbon: <RequestSentRibbon />, style: frame})}
      // Room for a finger below the answers, which the card's edge would cut off.
      {...(isQuestion && {style: {paddingBottom: 3.5 * unitX}})}
    >
      <PeerCardLine text={AppTranslations.get('PICTURE_REVEAL_REQUEST')} color="PURPLE" icon="FACE_ID" />
      {isQuestion ? (
        <FlexBox fDirection="row" fAlign="center" style={{width: 48 * theme.childX, justifyContent: 'space-evenly'}}>
          <RevealAnswerButton
            label="ACCEPT"
            icon="CHECK"
            color="GREEN"
            isWaiting={answer === 'ac'}
            onPress={() => acceptRelation(userID, userUUID)}
          />
          <RevealAnswerButton label="REJECT" icon="CLOSE" color="PINK" isWaiting={answer === 'de'} onPress={() => rejectRelation(userID)} />
        </FlexBox>
      ) : (
        <RevealStatusLine matchStatus={matchStatus} />
      )}
    </PeerCard>
  );
});

const getKey = ({userID}: RelationEntry) => String(userID);
const renderCard: ListRenderItem<RelationEntry> = ({item}) => <RevealRequestCard {...item} />;

/** Who asked whom to show pictures, and the answers. */
export const RevealsTab = withLiteObserver(function RevealsTab() {
  return (
    <NotificationList tab="matches" getStore={getMatchStore} getKey={getKey} renderCard={renderCard} numColumns={2} emptyPage="MATCHES" />
  );
});
