import type {ComponentType} from 'react';
import {FlatList, type ListRenderItem, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {twoSidedLook} from '../src/app/kit/madeUpChat';
import {ChatMessageList, type MessageListProps} from '../src/chat/list/ChatMessageList';
import {MessageSideSwitch} from '../src/chat/message/MessageSideSwitch';
import {renderDateTexts} from '../src/i18n/time/dateTexts';
import {iconPaths} from '../src/ui/icons/iconPaths';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';

type Message = Parameters<typeof twoSidedLook.getSide>[0];

const createdOnText = renderDateTexts(0, 'MINUTE_HOURS_CUSTOM');
const createMessages = (count: number) =>
  Array.from(
    {length: count},
    (_, index): Message => ({
      messageID: index,
      type: 'text',
      message: `Row ${index}`,
      status: 'success',
      isSent: index % 2 === 0,
      isSeen: 1,
      isDownloaded: 0,
      voiceDuration: 0,
      createdOn: 0,
      createdOnText,
    }),
  );

const renderRow: MessageListProps<Message>['renderRow'] = message => <MessageSideSwitch look={twoSidedLook} message={message} />;
const getKey = ({messageID}: Message) => String(messageID);
const BUBBLE = {alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'flex-end', height: 32, margin: 8} as const;
const bareRow: ListRenderItem<Message> = ({item}) => (
  <View style={BUBBLE}>
    <Text>{item.message}</Text>
    <Text>{item.createdOnText.ENG}</Text>
    {item.isSent && (
      <Svg width={18} height={18} viewBox="0 0 256 256">
        <Path d={iconPaths.DOUBLE_CHECK_LEFT} fill="#2CD0C6" />
      </Svg>
    )}
  </View>
);

/** A chat of so many messages, and the framework's own list upside down with the same in each row. */
export const createChats = (count: number): {ours: ComponentType; bare: ComponentType} => {
  const messages = createMessages(count);
  return {
    ours: () => (
      <ThemeProvider themeValue={getTheme().getThemeData}>
        <ChatMessageList
          conversationContainerKey="bench"
          messages={messages}
          renderRow={renderRow}
          standsAt="top"
          keyboardShouldPersistTaps="handled"
        />
      </ThemeProvider>
    ),
    bare: () => <FlatList inverted data={messages} keyExtractor={getKey} renderItem={bareRow} />,
  };
};
