import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Platform, type ViewStyle} from 'react-native';
import {FlexBox} from '../layout/FlexBox';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  avoidViewStyleIos?: ViewStyle;
  avoidViewStyleAndroid?: ViewStyle;
  keyboardVerticalOffsetIos?: number;
  keyboardVerticalOffsetAndroid?: number;
  /** A new one rebuilds the content. */
  userID?: number | string;
  children?: ReactNode;
};

export const KeyboardAvoidingWrapper = withLiteObserverAndTheme<Props>(function KeyboardAvoidingWrapper({
  theme,
  avoidViewStyleIos,
  avoidViewStyleAndroid,
  keyboardVerticalOffsetIos = 0,
  keyboardVerticalOffsetAndroid = 0,
  userID,
  children,
}) {
  if (Platform.OS === 'ios') {
    return (
      <KeyboardAvoidingView
        key={String(userID)}
        behavior="position"
        keyboardVerticalOffset={keyboardVerticalOffsetIos}
        style={{...avoidViewStyleIos}}
      >
        {children}
      </KeyboardAvoidingView>
    );
  }
  const style = {
    backgroundColor: theme.newHvColors.TRANSPARENT,
    width: 108 * theme.unitX,
    bottom: keyboardVerticalOffsetAndroid,
    ...avoidViewStyleAndroid,
  };
  return (
    <FlexBox key={String(userID)} fDirection="column" fAlign="center" style={style}>
      {children}
    </FlexBox>
  );
});
