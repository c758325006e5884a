import {ScrollView, View, type ViewStyle} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {DarkeningGradient} from '../../ui/pictures/DarkeningGradient';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {UserPicture} from '../album/UserPicture';
import {DESCRIPTION_LINE, DescriptionText} from '../description/DescriptionText';
import {PhotoTexts} from '../header/PhotoTexts';
import {ProfileQuizSummary} from '../quiz/ProfileQuizSummary';
import {ActionsContainer} from './ActionsContainer';
import {getPeerStore} from './PeerStore';
import {getProfileStore} from './ProfileStore';

type Peer = {userID: number; userUUID: string};

/** Until the server has described the peer there is nothing to say: no age of 0, no commas between empty names. */
export const isMet = (userID: number) => getPeerStore(userID).peerUsername !== '';

const statusTexts: Partial<Record<string, TextKey>> = {
  banned: 'USER_IS_BAN_BANNER',
  temporary_banned: 'USER_IS_TEMPBAN_BANNER',
  deactivated: 'USER_IS_DEACTIVATED_BANNER',
  under_investigation: 'PEER_IS_UNDER_INVESTIGATION',
  hidden: 'PEER_IS_HIDDEN',
};

type BannerProps = {status: string; isRecommendedByHalvira: boolean};

const MiniProfileStatusBanner = withLiteObserverAndTheme<BannerProps>(function MiniProfileStatusBanner({
  theme,
  status,
  isRecommendedByHalvira,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const isActive = status === 'active';
  if (isActive && !isRecommendedByHalvira) return null;
  const textKey = isActive ? 'RECOMMENDED_MATCHES' : statusTexts[status];
  const band: ViewStyle = isActive
    ? {
        width: 97 * unitX,
        height: 9 * unitY,
        backgroundColor: newHvColors.LIGHT_PURPLE,
        borderTopLeftRadius: 6.65 * unitY,
        borderTopRightRadius: 6.65 * unitY,
      }
    : {width: 98 * unitX, height: 10.5 * unitY};
  return (
    <FlexBox fDirection="column" fAlign="center" style={{...band, justifyContent: 'center'}}>
      <ThemedText
        fontSize={5}
        fontFamily="SEMI-BOLD"
        color={isActive ? newHvColors.PURPLE : newHvColors.WHITE}
        textAlign="center"
        numberOfLines={1}
      >
        {textKey && AppTranslations.get(textKey)}
      </ThemedText>
    </FlexBox>
  );
});

const MiniProfilePicture = withLiteObserverAndTheme<Peer>(function MiniProfilePicture({theme, userID, userUUID}) {
  const {unitX, unitY} = theme;
  const corners = {borderTopLeftRadius: 6.5 * unitY, borderTopRightRadius: 6.5 * unitY};
  const texts = {position: 'absolute', top: 24 * unitY, left: 4.4 * unitX, width: 89.2 * unitX} as const;
  return (
    <TouchableBox
      activeOpacity={1}
      onPress={() => getProfileStore().handleVisitProfile(userID, userUUID)}
      style={{width: 98 * unitX, height: 50 * unitY}}
    >
      <UserPicture type="MINI_PROFILE" userID={userID} userUUID={userUUID} />
      <DarkeningGradient style={{width: 98 * unitX, height: 68 * unitY, ...corners}} />
      <FlexBox fDirection="column" fAlign="flex-start" style={texts}>
        {isMet(userID) && <PhotoTexts userID={userID} myProfile={false} />}
      </FlexBox>
    </TouchableBox>
  );
});

const MiniProfileDescription = withLiteObserverAndTheme<{userID: number; isMatches: boolean}>(function MiniProfileDescription({
  theme,
  userID,
  isMatches,
}) {
  const {unitX, unitY, getHvLineHeight} = theme;
  const line = getHvLineHeight(DESCRIPTION_LINE);
  const text = <DescriptionText userID={userID} descriptionType="PERSONAL" />;
  if (isMatches) return <View style={{width: 98 * unitX, alignItems: 'center'}}>{text}</View>;
  return (
    <ScrollView
      key={userID}
      nestedScrollEnabled
      showsVerticalScrollIndicator
      style={{width: 96 * unitX, maxHeight: Math.round((15 * unitY) / line) * line, flexGrow: 0}}
      contentContainerStyle={{alignItems: 'center'}}
    >
      {text}
    </ScrollView>
  );
});

type Props = Peer & {
  /** Also one who isn't active. */
  shouldShow: boolean;
  isRecommendedByHalvira: boolean;
  /** In the home feed description and facts show in full. */
  isMatches: boolean;
};

/** One member in a list. Whoever draws it has given the peer's store something to show. */
export const MiniProfileCard = withLiteObserverAndTheme<Props>(function MiniProfileCard({
  theme,
  userID,
  userUUID,
  shouldShow,
  isRecommendedByHalvira,
  isMatches,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isPeerActive, peerProfile} = getPeerStore(userID);
  if (!isPeerActive && !shouldShow) return null;
  const frame = {
    width: 99 * unitX,
    borderRadius: 6.5 * unitY,
    borderWidth: 0.5 * unitY,
    borderColor: isRecommendedByHalvira ? newHvColors.PURPLE : newHvColors.LIGHT_PURPLE,
    backgroundColor: isPeerActive ? newHvColors.LIGHT_PURPLE : newHvColors.PINK,
    overflow: 'hidden',
  } as const;
  const body = {width: 99 * unitX, marginTop: -3 * unitY, borderRadius: 6.5 * unitY, backgroundColor: newHvColors.WHITE};
  const gap = <Spacer top={4.4 * unitY} />;
  return (
    <FlexBox fDirection="column" fAlign="center" style={frame}>
      <MiniProfileStatusBanner status={peerProfile.basic_info.status} isRecommendedByHalvira={isRecommendedByHalvira} />
      <MiniProfilePicture userID={userID} userUUID={userUUID} />
      <FlexBox fDirection="column" fAlign="center" style={body}>
        <ActionsContainer userID={userID} userUUID={userUUID} isInFullProfilePage={false} />
        {gap}
        {isMet(userID) && <MiniProfileDescription userID={userID} isMatches={isMatches} />}
        {gap}
        <ProfileQuizSummary userID={userID} isInFullProfilePage={false} isMatches={isMatches} />
        {gap}
      </FlexBox>
    </FlexBox>
  );
});
