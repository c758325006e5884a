import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {session} from '../../core/session';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {DescriptionsBlock} from '../description/DescriptionsBlock';
import {ProfilePhotoHeader} from '../header/ProfilePhotoHeader';
import {MoreAboutMeLabel} from '../quiz/MoreAboutMeLabel';
import {ProfileQuizSummary} from '../quiz/ProfileQuizSummary';
import {QuizAnswersList} from '../quiz/QuizAnswersList';
import {ActionsContainer} from './ActionsContainer';
import {getPeerStore} from './PeerStore';

type Peer = {userID: number; userUUID: string};

const loadProfile = async ({userID, userUUID}: Peer) => {
  const peer = getPeerStore(userID);
  try {
    // Who came by a link is known by nothing else.
    if (!peer.peerProfile.basic_info.uuid) peer.setUUID(userUUID);
    // What was read before stays on the page, at its place.
    if (!peer.peerUsername) peer.setCurrentState('INITIAL');
    getKeyBoardStore().hideKeyboard();
    await peer.getFullPeerProfile(false);
    peer.setCurrentState(peer.peerUsername ? 'SUCCESS' : 'ERROR');
  } catch (error) {
    peer.setCurrentState('ERROR');
    getCrashlyticsStore().logError(error, 'UseEffect: Profile - loadData', {err: error});
  }
};

/** Hides whom it stands for: nobody in particular, out of focus. */
const BlurredProfilePlaceholder = withLiteObserverAndTheme(function BlurredProfilePlaceholder({theme}) {
  const {childX, childY} = theme;
  const picture = vt7Images[session.isFemale ? 'BlurMaleImage' : 'BlurFemaleImage'];
  return <Vt7Image source={picture} style={{width: 108 * childX, height: 192 * childY}} />;
});

const UpperPart = withLiteObserverAndTheme<Peer>(function UpperPart({theme, ...peer}) {
  const gap = <Spacer top={4.4 * theme.unitY} />;
  return (
    <FlexBox fDirection="column" fAlign="center">
      <ProfilePhotoHeader {...peer} myProfile={false} />
      <ActionsContainer {...peer} isInFullProfilePage />
      {gap}
      <ProfileQuizSummary userID={peer.userID} isInFullProfilePage isMatches={false} />
      {gap}
      <DescriptionsBlock userID={peer.userID} myProfile={false} />
      {gap}
      <MoreAboutMeLabel />
    </FlexBox>
  );
});

/** All there is to read about a peer, and what can be done. */
export const PeerProfile = (peer: Peer) => <QuizAnswersList userID={peer.userID} myProfile={false} header={<UpperPart {...peer} />} />;

/** The page of another member. */
export const Profile = withLiteObserverAndTheme<{route: {params: Peer}}>(function Profile({theme, route}) {
  const {userID, userUUID} = route.params;
  const isReturn = useRef(false);
  const onFocus = useCallback(() => {
    // Whoever has blocked the peer on a later page knows why this one closes.
    if (isReturn.current && getPeerStore(userID).getIsPeerBlocked) void getNavigationStore().toPrevPage();
    else void loadProfile({userID, userUUID});
    isReturn.current = true;
  }, [userID, userUUID]);
  useFocusEffect(onFocus);
  const {hideProfile, isProfileReady, isQuizReady, profileVisible, peerProfile} = getPeerStore(userID);
  const isReady = isProfileReady && isQuizReady;
  const header = <PageHeader title="PROFILE" />;
  if (!isReady || !profileVisible || hideProfile) {
    return (
      <WhitePageFrame>
        {header}
        <Spacer top={5 * theme.unitY} />
        <BlurredProfilePlaceholder />
        <LoadingOverlay show={!isReady} below="SOCIAL" />
      </WhitePageFrame>
    );
  }
  return (
    <WhitePageFrame>
      {header}
      <PeerProfile userID={userID} userUUID={peerProfile.basic_info.uuid} />
    </WhitePageFrame>
  );
});
