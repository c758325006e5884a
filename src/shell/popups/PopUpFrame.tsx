import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Vt7BlurView} from '../../ui/layout/Vt7BlurView';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Cover} from './Cover';
import type {ModalType} from './PopUpRequest';

type Props = {model: ModalType; onPress: () => void; children?: ReactNode};

const styles = StyleSheet.create({
  backdrop: {position: 'absolute', top: 0, left: 0, alignItems: 'center', justifyContent: 'center'},
  content: {alignItems: 'center', justifyContent: 'center'},
});

export const PopUpFrame = withLiteObserverAndTheme<Props>(function PopUpFrame({theme, model, onPress, children}) {
  const size = {width: 108 * theme.unitX, height: 192 * theme.unitY};
  // The picture tutorial paints a background of its own.
  const isDimmed = model !== 'UPLOAD_TUTORIAL';
  const content = (
    <Cover onPress={onPress} onEscape={onPress} style={[isDimmed ? styles.content : styles.backdrop, size]}>
      {children}
    </Cover>
  );
  return isDimmed ? <Vt7BlurView style={[styles.backdrop, size]}>{content}</Vt7BlurView> : content;
});
