import {useRef, useState} from 'react';
import {View} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Spinner} from '../../ui/motion/Spinner';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getMessageListStore} from '../conversation/MessageListStore';
import {getUserInboxNewStore} from './InboxNewStore';

type Action = {name: IconName; textKey: TextKey; isActive: boolean; onPress: () => unknown};

const InboxNewActionButton = withLiteObserverAndTheme<Action>(function InboxNewActionButton({theme, name, textKey, isActive, onPress}) {
  const {childX, childY, newHvColors} = theme;
  const [isRunning, setIsRunning] = useState(false);
  const color = isActive ? newHvColors.PURPLE : newHvColors.GRAY_STROKE;
  const run = async () => {
    setIsRunning(true);
    await onPress();
    setIsRunning(false);
  };
  return (
    <TouchableBox
      disabled={!isActive || isRunning}
      onPress={() => void run()}
      accessibilityState={{busy: isRunning}}
      style={{width: 24 * childX, height: 20 * childY, alignItems: 'center', gap: childY}}
    >
      <View
        style={{
          width: 14 * childX,
          height: 14 * childX,
          justifyContent: 'center',
          alignItems: 'center',
          borderWidth: 0.3 * childY,
          borderRadius: 14 * childX,
          borderColor: color,
        }}
      >
        {isRunning ? <Spinner color={color} size={7} /> : <Icon name={name} size={7 * childY} color={color} reversed={false} />}
      </View>
      <ThemedText fontSize={3.3} fontFamily="REGULAR" color={color} textAlign="center" numberOfLines={1} style={{width: 22 * childX}}>
        {AppTranslations.get(textKey)}
      </ThemedText>
    </TouchableBox>
  );
});

/** Milliseconds between the taps of a hasty member. */
const HASTE = 500;

/** Of several taps on a button, the later ones find the next card in place of the first. */
const useCalmPress = () => {
  const lastTap = useRef(Date.now());
  return (onPress: () => unknown) => () => {
    const isHasty = Date.now() - lastTap.current < HASTE;
    lastTap.current = Date.now();
    return isHasty ? undefined : onPress();
  };
};

/** Each card has its own. */
export const InboxNewActionBar = withLiteObserverAndTheme<{userID: number}>(function InboxNewActionBar({theme, userID}) {
  const {unitX, unitY} = theme;
  const {isSkipAvailable, onInboxNewSkipWithLoadMore, onMessagePress, removeInboxNewEntry} = getUserInboxNewStore();
  const {isPeerActive, peerProfile} = getPeerStore(userID);
  const whenCalm = useCalmPress();
  return (
    <FlexBox
      fDirection="row"
      fAlign="flex-end"
      style={{width: 99.2 * unitX, height: 21.5 * unitY, justifyContent: 'space-evenly', marginBottom: 2 * unitY}}
    >
      <InboxNewActionButton name="SKIP" textKey="SKIP" isActive={isSkipAvailable} onPress={onInboxNewSkipWithLoadMore} />
      <InboxNewActionButton name="CHAT_BUBBLE" textKey="CHAT" isActive={isPeerActive} onPress={onMessagePress} />
      <InboxNewActionButton
        name="SALAM"
        textKey="SALAM_BUTTON"
        isActive={isPeerActive && !peerProfile.is_liked}
        onPress={whenCalm(() => getMessageListStore(userID).sendLikeMessage())}
      />
      <InboxNewActionButton name="DELETE" textKey="DELETE" isActive onPress={whenCalm(() => removeInboxNewEntry(userID, false))} />
    </FlexBox>
  );
});
