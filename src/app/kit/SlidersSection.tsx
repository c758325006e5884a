import {useState} from 'react';
import {RangeSliderPanel} from '../../ui/fields/RangeSliderPanel';
import type {Range} from '../../ui/fields/rangeHandles';
import {withLiteObserver} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

type Props = {name: string; lowest: number; highest: number; first: Range; isSingle?: boolean};

const Slider = withLiteObserver<Props>(function Slider({name, lowest, highest, first, isSingle}) {
  const [value, setValue] = useState<Range>();
  const [lower, upper] = value ?? first;
  return (
    <Sample name={name} width={100}>
      <RangeSliderPanel
        showEmptyMin={lower}
        showEmptyMax={upper}
        isModified={!!value}
        minLimit={lowest}
        maxLimit={highest}
        onValuesChange={setValue}
        singleSlider={isSingle}
      />
    </Sample>
  );
});

export const SlidersSection = withLiteObserver(function SlidersSection() {
  return (
    <Section title="Sliders">
      <Slider name="Two handles" lowest={18} highest={78} first={[18, 78]} />
      <Slider name="Two handles on one place" lowest={30} highest={120} first={[70, 70]} />
      <Slider name="One handle" lowest={10} highest={500} first={[0, 10]} isSingle />
    </Section>
  );
});
