import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Cover, useCoverName} from '../popups/Cover';

type Parent = {children: ReactNode};

export const GateFrame = withLiteObserverAndTheme<Parent>(function GateFrame({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <Cover
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        width: 108 * unitX,
        height: 192 * unitY,
        alignItems: 'center',
        backgroundColor: newHvColors.WHITE,
      }}
    >
      {children}
    </Cover>
  );
});

export const GateTopSpace = withLiteObserverAndTheme(function GateTopSpace({theme}) {
  return <View style={{width: 93 * theme.unitX, height: 35 * theme.unitY}} />;
});

export const GateContent = withLiteObserverAndTheme<Parent>(function GateContent({theme, children}) {
  return <View style={{width: 99 * theme.unitX, height: 133 * theme.unitY, alignItems: 'center'}}>{children}</View>;
});

export const GatePicture = withLiteObserverAndTheme<{name: IconName}>(function GatePicture({theme, name}) {
  const edge = 65 * theme.childX;
  return (
    <View style={{width: edge, height: edge, alignItems: 'center'}}>
      <Icon name={name} size={edge} color={theme.newHvColors.PINK} reversed={false} />
    </View>
  );
});

export const GateTitle = withLiteObserverAndTheme<{text: string}>(function GateTitle({theme, text}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      id={useCoverName()}
      fDirection="column"
      fAlign="center"
      style={{width: 93 * childX, height: 9 * childY, justifyContent: 'center'}}
    >
      <ThemedText fontSize={6} fontFamily="SEMI-BOLD" textAlign="center" color={newHvColors.PINK} numberOfLines={3}>
        {text}
      </ThemedText>
    </FlexBox>
  );
});

export const GateMessage = withLiteObserverAndTheme<{text: string}>(function GateMessage({theme, text}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, height: 30 * childY, justifyContent: 'center'}}>
      <ThemedText fontSize={5.5} fontFamily="SEMI-BOLD" textAlign="center" color={newHvColors.NAVY} numberOfLines={4}>
        {text}
      </ThemedText>
    </FlexBox>
  );
});

export const GateGap = withLiteObserverAndTheme(function GateGap({theme}) {
  return <View style={{width: 99 * theme.unitX, height: 2 * theme.unitY}} />;
});

export const GateButtonArea = withLiteObserverAndTheme<Parent>(function GateButtonArea({theme, children}) {
  return <View style={{width: 90 * theme.unitX, height: 12 * theme.unitY, alignItems: 'center'}}>{children}</View>;
});
