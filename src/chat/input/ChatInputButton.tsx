import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {getKeyBoardStore, type KeyBoardName} from '../../ui/keyboard/KeyBoardStore';
import {leaveFocus} from '../../ui/keyboard/leaveFocus';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  icon: IconName;
  label: TextKey;
  /** In `childX`. */
  size?: number;
  /** The panel that it opens. */
  panel?: KeyBoardName;
  onPress: () => void;
};

/** Green while its panel is open. */
export const ChatInputButton = withLiteObserverAndTheme<Props>(function ChatInputButton({theme, icon, label, size = 8.8, panel, onPress}) {
  const {childX, newHvColors} = theme;
  const {isCustomizedKeyboardOpen, keyBoardName} = getKeyBoardStore();
  const isOpen = panel !== undefined && isCustomizedKeyboardOpen && keyBoardName === panel;
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get(label)}
      accessibilityState={panel ? {selected: isOpen} : undefined}
      onPress={() => onPress()}
      style={{width: size * childX, height: size * childX, justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name={icon} size={size * childX} color={isOpen ? newHvColors.GREEN : newHvColors.PURPLE} reversed={false} />
    </TouchableBox>
  );
});

export const ChatSendButton = withLiteObserverAndTheme<{onPress: () => void}>(function ChatSendButton({theme, onPress}) {
  const {childX, newHvColors} = theme;
  const edge = 8.8 * childX;
  return (
    <TouchableBox
      {...leaveFocus}
      accessibilityLabel={AppTranslations.get('SEND')}
      onPress={() => onPress()}
      style={{
        width: edge,
        height: edge,
        borderRadius: edge,
        justifyContent: 'center',
        alignItems: 'center',
        backgroundColor: newHvColors.PURPLE,
        transform: [{scaleX: getAppLanguageStore().isAppRTL ? -1 : 1}],
      }}
    >
      <Icon name="SEND" size={7 * childX} color={newHvColors.WHITE} reversed={false} />
    </TouchableBox>
  );
});
