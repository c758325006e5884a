import {View} from 'react-native';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

export const ColorsSection = withLiteObserverAndTheme(function ColorsSection({theme}) {
  const {childX, newHvColors} = theme;
  const {OPACITY, GRADIENT, ...plain} = newHvColors;
  const box = {width: 20 * childX, height: 10 * childX, borderWidth: 1, borderColor: newHvColors.GRAY_STROKE};
  return (
    <Section title="Colours">
      {(Object.keys(plain) as ColorName[]).map(name => (
        <Sample key={name} name={name}>
          <View style={{...box, backgroundColor: plain[name]}} />
        </Sample>
      ))}
      {Object.entries(OPACITY).map(([name, color]) => (
        <Sample key={name} name={`OPACITY ${name}`}>
          <View style={{...box, backgroundColor: color}} />
        </Sample>
      ))}
      <Sample name="GRADIENT BLACK">
        <View style={{...box, experimental_backgroundImage: `linear-gradient(${GRADIENT.BLACK.join(', ')})`}} />
      </Sample>
    </Section>
  );
});
