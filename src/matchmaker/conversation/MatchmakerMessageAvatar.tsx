import {View} from 'react-native';
import {UserPicture} from '../../profiles/album/UserPicture';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {MatchmakerRoundPicture} from '../services/MatchmakerRoundPicture';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';
import type {MatchmakerMessage} from './MatchmakerMessage';

type Props = {message: MatchmakerMessage; isShown: boolean};

/** Who wrote it. Without a picture its room stays, so that bubbles stand in one line. */
export const MatchmakerMessageAvatar = withLiteObserverAndTheme<Props>(function MatchmakerMessageAvatar({theme, message, isShown}) {
  const {senderUUID, peerID, isHalviraMessage} = message;
  const picture = isHalviraMessage ? (
    <MatchmakerRoundPicture uri={getMatchmakerServicesStore().getHalviraDetails(senderUUID).picture} size={9.5 * theme.unitX} />
  ) : (
    <UserPicture userID={peerID} userUUID={senderUUID} type="HALVIRAS_CHAT_MSG_AVATAR" />
  );
  return <View style={{width: 10.6 * theme.unitX}}>{isShown && picture}</View>;
});
