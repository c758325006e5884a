import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {Vt7ChatTextInput} from '../../chat/input/Vt7ChatTextInput';
import {setVerification} from '../../chat/input/verification';
import {ChatDateChip} from '../../chat/list/ChatDateChip';
import {ChatMessageList, type MessageListProps} from '../../chat/list/ChatMessageList';
import {TypingIndicatorRow} from '../../chat/list/TypingIndicatorRow';
import {MessageSideSwitch} from '../../chat/message/MessageSideSwitch';
import {ChatBody} from '../../chat/page/ChatBody';
import {ChatHeader} from '../../chat/page/ChatHeader';
import {write} from '../../platform/storage/files.web';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {madeUpChat, matchmakerLook, twoSidedLook} from './madeUpChat';

type Message = (typeof madeUpChat.messages)[number];

const KEY = 'kit';
const SAMPLE_RATE = 8000;

/** Six seconds of a note that swells and fades. */
const makeSound = () => {
  const samples = 6 * SAMPLE_RATE;
  const view = new DataView(new ArrayBuffer(44 + samples));
  const text = (at: number, letters: string) => [...letters].forEach((letter, index) => view.setUint8(at + index, letter.charCodeAt(0)));
  text(0, 'RIFF');
  view.setUint32(4, 36 + samples, true);
  text(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, SAMPLE_RATE, true);
  view.setUint32(28, SAMPLE_RATE, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  text(36, 'data');
  view.setUint32(40, samples, true);
  for (let index = 0; index < samples; index++) {
    const volume = 40 * Math.sin((Math.PI * index) / samples);
    view.setUint8(44 + index, 128 + volume * Math.sin((2 * Math.PI * 330 * index) / SAMPLE_RATE));
  }
  return new Blob([view.buffer], {type: 'audio/wav'});
};

const writeFiles = async () => {
  const picture = await fetch((vt7Images.TutorialOne as unknown as {uri: string}).uri);
  await write('/documents/kit-picture.webp', await picture.blob());
  await write('/documents/kit-sound.wav', makeSound());
};

const Sender = withLiteObserverAndTheme<{isShown: boolean}>(function Sender({theme, isShown}) {
  const edge = 9.5 * theme.unitX;
  return (
    <View style={{width: 10.6 * theme.unitX}}>
      {isShown && <Vt7Image source={vt7Images.NewAvatarFemaleSmall} style={{width: edge, height: edge}} />}
    </View>
  );
});
const lookWithSender = {...matchmakerLook, Sender};

type RenderRow = MessageListProps<Message>['renderRow'];
const renderTwoSided: RenderRow = message => <MessageSideSwitch look={twoSidedLook} message={message} />;
const renderMatchmaker: RenderRow = (message, newer) => (
  <MessageSideSwitch look={lookWithSender} message={message} isSenderShown={newer?.isSent !== false} />
);

const Body = withLiteObserver<{renderRow: RenderRow}>(function Body({renderRow}) {
  return (
    <ChatBody footerHeight={getConversationContainerStore(KEY).textInputConversationHeight}>
      <ChatMessageList
        conversationContainerKey={KEY}
        messages={madeUpChat.messages}
        renderRow={renderRow}
        newestEnd={<TypingIndicatorRow isTyping />}
        oldestEnd={<ChatDateChip date={madeUpChat.messages.at(-1)?.createdOn ?? 0} />}
        standsAt="top"
        keyboardShouldPersistTaps="handled"
      />
    </ChatBody>
  );
});

const Chat = withLiteObserverAndTheme<{renderRow: RenderRow}>(function Chat({theme, renderRow}) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    setVerification(() => ({isUserVerified: true, redirectToVerificationPage: () => {}}));
    void writeFiles().then(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  const {unitX, unitY, newHvColors} = theme;
  const title = (
    <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" color={newHvColors.NAVY}>
      Made-up member
    </ThemedText>
  );
  return (
    <View testID="chat" style={{width: 108 * unitX, height: 192 * unitY, overflow: 'hidden', backgroundColor: newHvColors.BACKGROUND}}>
      <ChatHeader title={title} />
      <Body renderRow={renderRow} />
      <Vt7ChatTextInput
        conversationContainerKey={KEY}
        typedMessageObservable={madeUpChat}
        onChangeText={madeUpChat.setTypedMessage}
        onMessageSendPress={madeUpChat.sendText}
        onStickerPressed={madeUpChat.sendSticker}
        onVoicePressed={madeUpChat.sendVoice}
        onPictureSendPress={madeUpChat.sendPicture}
      />
    </View>
  );
});

/** Whole chats with made-up messages. */
export const ChatSection = () => <Chat renderRow={renderTwoSided} />;
export const MatchmakerChatSection = () => <Chat renderRow={renderMatchmaker} />;
