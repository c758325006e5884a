import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {children: ReactNode /** For a card that can be pressed as a whole. */; onPress?: () => void};

export const NotificationCard = withLiteObserverAndTheme<Props>(function NotificationCard({theme, children, onPress}) {
  const {unitX, unitY, newHvColors} = theme;
  const style: ViewStyle = {
    width: 99 * unitX,
    paddingHorizontal: 4.4 * unitX,
    paddingTop: 6.6 * unitY,
    paddingBottom: 4.4 * unitY,
    borderRadius: 6.6 * unitX,
    backgroundColor: newHvColors.WHITE,
  };
  return onPress ? (
    <TouchableBox onPress={onPress} style={style}>
      {children}
    </TouchableBox>
  ) : (
    <View style={style}>{children}</View>
  );
});

/** The text fills what the picture or icon beside it leaves. */
export const NotificationCardRow = withLiteObserverAndTheme<{text: ReactNode; picture: ReactNode}>(function NotificationCardRow({
  theme,
  text,
  picture,
}) {
  return (
    <FlexBox fDirection="row" fAlign="center" style={{gap: 3 * theme.unitX}}>
      <View style={{flex: 1}}>{text}</View>
      {picture}
    </FlexBox>
  );
});

type DescriptionProps = {children: string; color?: string; numberOfLines?: number};

export const NotificationCardDescription = withLiteObserverAndTheme<DescriptionProps>(function NotificationCardDescription({
  theme,
  children,
  color = theme.newHvColors.GRAY_TEXT,
  numberOfLines = 20,
}) {
  return (
    <ThemedText fontSize={3.8} fontFamily="REGULAR" color={color} textAlign="right" numberOfLines={numberOfLines}>
      {children}
    </ThemedText>
  );
});
