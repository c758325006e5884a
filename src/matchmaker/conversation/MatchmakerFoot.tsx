import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {Vt7ChatTextInput} from '../../chat/input/Vt7ChatTextInput';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {getConversationContainerStore} from '../../ui/keyboard/ConversationContainerStore';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getMatchmakerChatStore} from './MatchmakerChatStore';
import type {HalvirasConversation} from './MatchmakerConversation';

type Props = {conversation: HalvirasConversation};

const DeleteConversationPanel = withLiteObserverAndTheme<{onDeletePress: () => Promise<unknown>}>(function DeleteConversationPanel({
  theme,
  onDeletePress,
}) {
  const [isLoading, setIsLoading] = useState(false);
  const remove = async () => {
    setIsLoading(true);
    await onDeletePress();
    setIsLoading(false);
  };
  return (
    <View
      style={{
        position: 'absolute',
        bottom: 0,
        width: 108 * theme.unitX,
        height: 19.2 * theme.unitY,
        justifyContent: 'center',
        alignItems: 'center',
        backgroundColor: theme.newHvColors.WHITE,
      }}
    >
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'REJECT'}}
        size="NEW_LARGE"
        isEnabled
        isLoading={isLoading}
        text={AppTranslations.get('DELETE_CONVERSATION')}
        onPress={remove}
      />
    </View>
  );
});

/** The input, or what stands in its place once nobody can write. */
export const MatchmakerFoot = withLiteObserver<Props>(function MatchmakerFoot({conversation}) {
  const {place, containerKey, foot, deleteConversation} = conversation;
  // What was open belonged to the input.
  useEffect(() => void getConversationContainerStore(containerKey).resetKeyboardPropertiesOnEnter(), [containerKey, foot]);
  if (foot === 'NOTHING') return null;
  if (foot === 'DELETE') return <DeleteConversationPanel onDeletePress={deleteConversation} />;
  const chat = getMatchmakerChatStore(place);
  return (
    <Vt7ChatTextInput
      conversationContainerKey={containerKey}
      typedMessageObservable={chat.draft}
      onChangeText={text => {
        chat.draft.setTypedMessage(text);
        chat.draft.setIsUserTyping();
      }}
      onMessageSendPress={chat.onSendTextMessage}
      onStickerPressed={code => void chat.onSendStickerMessage(code)}
      onVoicePressed={chat.onSendVoiceMessage}
      onPictureSendPress={chat.onSendPictureMessage}
    />
  );
});
