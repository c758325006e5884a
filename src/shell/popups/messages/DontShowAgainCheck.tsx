import {View} from 'react-native';
import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {Icon} from '../../../ui/icons/Icon';
import {ThemedText} from '../../../ui/layout/ThemedText';
import {TouchableBox} from '../../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../../ui/theme/observers';
import {getModalStore} from '../ModalStore';

export const DontShowAgainCheck = withLiteObserverAndTheme(function DontShowAgainCheck({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {modalToShow, modalAskAgainDontAskValue, setDontAskValue} = getModalStore();
  const isTicked = modalAskAgainDontAskValue.get(modalToShow.modalKey) ?? false;
  const text = PopupTranslations.get('POP_UP_DONT_SHOW_THIS_AGAIN');
  return (
    <TouchableBox
      accessibilityRole="checkbox"
      accessibilityState={{checked: isTicked}}
      accessibilityLabel={text}
      onPress={() => setDontAskValue(modalToShow.modalKey, !isTicked)}
      style={{
        width: 80 * childX,
        height: 7 * childY,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 2 * childX,
      }}
    >
      <ThemedText fontSize={3.8} fontFamily="REGULAR" textAlign="right" color={newHvColors.NAVY} numberOfLines={1}>
        {text}
      </ThemedText>
      <View
        style={{
          width: 5 * childX,
          height: 5 * childX,
          borderWidth: 0.3 * childX,
          borderRadius: childX,
          borderColor: newHvColors.GRAY_STROKE,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {isTicked && <Icon name="CHECK" size={4 * childX} color={newHvColors.PINK} reversed={false} />}
      </View>
    </TouchableBox>
  );
});
