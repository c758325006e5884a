import {View} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7BlurView} from '../../ui/layout/Vt7BlurView';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ShadowName} from '../../ui/theme/shadows';
import {Sample, Section} from './Section';

const shadows: ShadowName[] = [
  'none',
  'MIN-LOW',
  'BUTTON-SELECT',
  'BUTTON-PRIMARY',
  'BUTTON-ADVANCED-SELECT',
  'MIN-HIGH',
  'LOW',
  'MEDIUM',
  'HIGH',
];

const Numbers = withLiteObserverAndTheme(function Numbers({theme}) {
  return ['1', '2', '3'].map(text => (
    <View key={text} style={{padding: 2 * theme.childX, backgroundColor: theme.newHvColors.LIGHT_PURPLE}}>
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={theme.newHvColors.PURPLE}>
        {text}
      </ThemedText>
    </View>
  ));
});

export const LayoutSection = withLiteObserverAndTheme(function LayoutSection({theme}) {
  const {childX, newHvColors} = theme;
  const box = {width: 45 * childX, backgroundColor: newHvColors.WHITE};
  return (
    <Section title="Layout">
      <Sample name="Row" width={48}>
        <FlexBox fDirection="row" fAlign="center" style={box}>
          <Numbers />
        </FlexBox>
      </Sample>
      <Sample name="Column, flex-end" width={48}>
        <FlexBox fDirection="column" fAlign="flex-end" style={box}>
          <Numbers />
        </FlexBox>
      </Sample>
      <Sample name="Spacer between" width={48}>
        <FlexBox fDirection="column" fAlign="center" style={box}>
          <Numbers />
          <Spacer top={5 * childX} />
          <Numbers />
        </FlexBox>
      </Sample>
      <Sample name="Popup backdrop" width={48}>
        <Vt7BlurView style={{width: 45 * childX, height: 20 * childX}} />
      </Sample>
      {shadows.map(shadow => (
        <Sample key={shadow} name={shadow} width={32}>
          <FlexBox
            shadow={shadow}
            style={{width: 22 * childX, height: 14 * childX, margin: 3 * childX, backgroundColor: newHvColors.WHITE}}
          />
        </Sample>
      ))}
    </Section>
  );
});
