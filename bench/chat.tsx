import {type ComponentType, useState} from 'react';
import {FlatList, type ListRenderItem, Text, TextInput, type TextInputProps, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {session} from '../src/core/session';
import {ConversationFooter} from '../src/messaging/conversation/ConversationFooter';
import {ConversationMessageList} from '../src/messaging/conversation/ConversationMessageList';
import {getMessageListStore} from '../src/messaging/conversation/MessageListStore';
import {MessageRecord} from '../src/messaging/conversation/MessageRecord';
import {iconPaths} from '../src/ui/icons/iconPaths';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';

const ME = 1;
const NOON = new Date(2026, 2, 14, 12).getTime();

/** Newest first. */
const createMessages = (count: number, peerID: number) =>
  Array.from(
    {length: count},
    (_, index) =>
      new MessageRecord({
        messageID: count - index,
        senderID: index % 2 === 0 ? ME : peerID,
        message: `Row ${index}`,
        type: 'text',
        status: 'success',
        isSeen: 1,
        createdOn: NOON,
      }),
  );

const getKey = ({messageID}: MessageRecord) => String(messageID);
const BUBBLE = {alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'flex-end', height: 32, margin: 8} as const;
const bareRow: ListRenderItem<MessageRecord> = ({item}) => (
  <View style={BUBBLE}>
    <Text>{item.message}</Text>
    <Text>12:00 pm</Text>
    {item.senderID === ME && (
      <Svg width={18} height={18} viewBox="0 0 256 256">
        <Path d={iconPaths.DOUBLE_CHECK_LEFT} fill="#2CD0C6" />
      </Svg>
    )}
  </View>
);

const BareField = () => {
  const [text, setText] = useState('');
  const [height, setHeight] = useState(0);
  const measure: TextInputProps['onContentSizeChange'] = ({nativeEvent}) => setHeight(nativeEvent.contentSize.height);
  return <TextInput multiline value={text} onChangeText={setText} onContentSizeChange={measure} style={{minHeight: height}} />;
};

/** A conversation of so many messages, and the framework's own list upside down with the same in each row. */
export const createChats = (count: number, hasField = false): {ours: ComponentType; bare: ComponentType} => {
  const peer = {userID: count, userUUID: ''};
  const messages = createMessages(count, peer.userID);
  session.setMember({userID: ME, uuid: '', gender: 'm'});
  getMessageListStore(peer.userID).setEntries(messages);
  return {
    ours: () => (
      <ThemeProvider themeValue={getTheme().getThemeData}>
        <ConversationMessageList {...peer} />
        {hasField && <ConversationFooter {...peer} />}
      </ThemeProvider>
    ),
    bare: () => (
      <>
        <FlatList inverted data={messages} keyExtractor={getKey} renderItem={bareRow} />
        {hasField && <BareField />}
      </>
    ),
  };
};
