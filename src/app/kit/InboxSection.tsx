import {useState} from 'react';
import {View} from 'react-native';
import {InboxCard} from '../../chat/inbox/InboxCard';
import {InboxListArea, InboxTabHeaderSpacer} from '../../chat/inbox/InboxFrame';
import {InboxList} from '../../chat/inbox/InboxList';
import {InboxPreviewLine} from '../../chat/inbox/InboxPreviewLine';
import {InboxUnreadBadge} from '../../chat/inbox/InboxUnreadBadge';
import {getReadableVoiceDuration} from '../../chat/voice/getReadableVoiceDuration';
import {LoadMoreFooterButton} from '../../ui/buttons/LoadMoreFooterButton';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {madeUpChat} from './madeUpChat';

type Message = (typeof madeUpChat.messages)[number];

const getText = ({type, message, voiceDuration}: Message) => (type === 'voice' ? getReadableVoiceDuration(voiceDuration) : message);

const Row = withLiteObserverAndTheme<{message: Message}>(function Row({theme, message}) {
  const [isSelected, setIsSelected] = useState(false);
  const edge = 13.3 * theme.childX;
  const picture = (
    <View>
      <Vt7Image source={vt7Images.NewAvatarFemale} style={{width: edge, height: edge}} />
      <InboxUnreadBadge count={message.isSent ? 0 : message.messageID} above={1} beside={2} />
    </View>
  );
  const title = (
    <ThemedText fontSize={5} fontFamily="SEMI-BOLD" color={theme.newHvColors.NAVY}>
      {`Member ${message.messageID}`}
    </ThemedText>
  );
  const preview = (
    <InboxPreviewLine text={getText(message)} type={message.type} isSeen={message.isSeen} status={message.isSent ? message.status : ''} />
  );
  const toggle = () => setIsSelected(!isSelected);
  return <InboxCard {...{picture, title, preview, isSelected}} time={message.createdOnText} onPress={toggle} onLongPress={toggle} />;
});

const renderRow = (message: Message) => <Row message={message} />;
const getKey = ({messageID}: Message) => String(messageID);
const ignore = () => {};

export const InboxSection = withLiteObserverAndTheme(function InboxSection() {
  return (
    <View testID="inbox">
      <InboxTabHeaderSpacer />
      <InboxListArea>
        <InboxList
          entries={madeUpChat.messages}
          getKey={getKey}
          renderRow={renderRow}
          isLoading={false}
          onRefresh={ignore}
          footer={<LoadMoreFooterButton code="LOAD_MORE_FOOTER" onPress={ignore} />}
        />
      </InboxListArea>
    </View>
  );
});
