import {ActivityIndicator} from 'react-native';
import {ThemedText} from '../layout/ThemedText';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';

type Props = Pick<ButtonProps, 'text' | 'size' | 'isLoading'> & {color: string; loadingColor?: string};

/** The one line of a filled or outlined button, or the indicator in its place. */
export const ButtonLabel = withLiteObserverAndTheme<Props>(function ButtonLabel({theme, text, size, isLoading, color, loadingColor}) {
  if (isLoading) return <ActivityIndicator size="small" color={loadingColor ?? color} />;
  const {fontSize, fontFamily, marginBottom} = theme.buttonParametersBySize(size, text);
  return (
    <ThemedText fontSize={fontSize} fontFamily={fontFamily} color={color} textAlign="center" numberOfLines={1} style={{marginBottom}}>
      {text}
    </ThemedText>
  );
});
