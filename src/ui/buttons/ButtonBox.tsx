import type {ReactNode} from 'react';
import type {ViewStyle} from 'react-native';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';

type Props = Pick<ButtonProps, 'size' | 'isEnabled' | 'isLoading' | 'onPress' | 'text'> & {style?: ViewStyle; children?: ReactNode};

/** The pressable shape under the filled and outlined buttons: deaf while loading or not enabled. */
export const ButtonBox = withLiteObserverAndTheme<Props>(function ButtonBox({
  theme,
  size,
  isEnabled = false,
  isLoading = false,
  onPress,
  text,
  style,
  children,
}) {
  const {width, height, borderRadius} = theme.buttonParametersBySize(size, text);
  return (
    <TouchableBox
      disabled={isLoading || !isEnabled}
      onPress={() => onPress?.()}
      accessibilityLabel={text}
      accessibilityState={{busy: isLoading}}
      style={{width, height, borderRadius, justifyContent: 'center', alignItems: 'center', ...style}}
    >
      {children}
    </TouchableBox>
  );
});
