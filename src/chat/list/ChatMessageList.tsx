import {type ReactElement, type ReactNode} from 'react';
import {FlatList, type ListRenderItem, StyleSheet, View} from 'react-native';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {withLiteObserver} from '../../ui/theme/observers';
import type {ChatMessage} from '../message/ChatMessage';
import {invertedKeys} from './invertedKeys';

export type MessageListProps<M extends ChatMessage> = {
  conversationContainerKey: string;
  /** Newest first, in an `observableShallow` list: a message that changes is replaced. */
  messages: readonly M[];
  /** Outside components, and with what the neighbours decide handed on as plain values: only rows that change are drawn again. */
  renderRow: (message: M, newer?: M, older?: M) => ReactElement;
  newestEnd?: ReactElement;
  oldestEnd?: ReactElement;
  /** Where a chat shorter than the list stands. */
  standsAt: 'top' | 'bottom';
  keyboardShouldPersistTaps: 'handled' | 'never';
};

const styles = StyleSheet.create({fill: {flex: 1}, atTop: {flexGrow: 1, justifyContent: 'flex-end'}});

// With a larger threshold, iOS jumps back to the newest message while older ones load.
const keepPlace = {minIndexForVisible: 0, autoscrollToTopThreshold: 40};

/** A row that got another key when its message arrives would blink. */
const getKey = ({echoID, messageID}: ChatMessage) => String(echoID || messageID);

/** Leaves room for the keyboard or the panel that stands in its place. */
const ListRoom = withLiteObserver<{containerKey: string; children: ReactNode}>(function ListRoom({containerKey, children}) {
  const {conversationHeight} = getConversationContainerStore(containerKey);
  const {isCustomizedKeyboardOpen, keyBoardExtraBottom} = getKeyBoardStore();
  return (
    <View {...invertedKeys} style={[styles.fill, {marginBottom: isCustomizedKeyboardOpen ? conversationHeight : keyBoardExtraBottom}]}>
      {children}
    </View>
  );
});

/** Opens at the newest message and keeps the reader's place while others come. */
export const ChatMessageList = withLiteObserver<MessageListProps<ChatMessage>>(function ChatMessageList({
  conversationContainerKey,
  messages,
  renderRow,
  newestEnd,
  oldestEnd,
  standsAt,
  keyboardShouldPersistTaps,
}) {
  // The list compares arrays; the store's own is always the same one.
  const data = messages.slice();
  const renderItem: ListRenderItem<ChatMessage> = ({item, index}) => renderRow(item, data[index - 1], data[index + 1]);
  const {setFlatlistReference} = getConversationContainerStore(conversationContainerKey);
  return (
    <ListRoom containerKey={conversationContainerKey}>
      <FlatList
        ref={setFlatlistReference}
        inverted
        data={data}
        renderItem={renderItem}
        keyExtractor={getKey}
        maintainVisibleContentPosition={keepPlace}
        // The first ten rows may not fill the screen: the next ones follow at once.
        updateCellsBatchingPeriod={0}
        ListHeaderComponent={newestEnd}
        ListFooterComponent={oldestEnd}
        contentContainerStyle={standsAt === 'top' && styles.atTop}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        showsVerticalScrollIndicator={false}
        scrollsToTop={false}
      />
    </ListRoom>
  );
}) as <M extends ChatMessage>(props: MessageListProps<M>) => ReactNode;
