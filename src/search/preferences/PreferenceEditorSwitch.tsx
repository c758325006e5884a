import {RangeSliderPanel} from '../../ui/fields/RangeSliderPanel';
import {withLiteObserver} from '../../ui/theme/observers';
import {CitySearchPanel} from '../city/CitySearchPanel';
import {OptionChooser} from '../options/OptionChooser';
import {type Criterion, criteria} from './criteria';
import {getSearchStore} from './SearchStore';

type OfKind<Kind> = {criterion: Extract<Criterion, {kind: Kind}>};

const orElse = (value: number, fallback: number) => (value === -1 ? fallback : value);

const RangeEditor = withLiteObserver<OfKind<'RANGE'>>(function RangeEditor({criterion}) {
  const {lower, upper, lowest, highest} = criterion;
  const {[lower]: least, [upper]: most, setValue} = getSearchStore();
  return (
    <RangeSliderPanel
      minLimit={lowest}
      maxLimit={highest}
      showEmptyMin={orElse(least, lowest)}
      showEmptyMax={orElse(most, highest)}
      isModified={least !== -1 || most !== -1}
      onValuesChange={range => {
        setValue(lower, [], range[0]);
        setValue(upper, [], range[1]);
      }}
    />
  );
});

const DistanceSlider = withLiteObserver<OfKind<'DISTANCE'>>(function DistanceSlider({criterion}) {
  const {lowest, highest} = criterion;
  const {currentDistanceApart, setValue} = getSearchStore();
  return (
    <RangeSliderPanel
      singleSlider
      minLimit={lowest}
      maxLimit={highest}
      showEmptyMin={0}
      showEmptyMax={orElse(currentDistanceApart, lowest)}
      isModified={currentDistanceApart !== -1}
      onValuesChange={range => setValue('currentDistanceApart', [], range[1])}
    />
  );
});

/** The editor of the open criterion. */
export const PreferenceEditorSwitch = withLiteObserver(function PreferenceEditorSwitch() {
  const store = getSearchStore();
  if (store.currentState === '') return null;
  const criterion = criteria[store.currentState];
  if (criterion.kind === 'CITY') return <CitySearchPanel />;
  if (criterion.kind === 'RANGE') return <RangeEditor criterion={criterion} />;
  if (criterion.kind === 'DISTANCE') return <DistanceSlider criterion={criterion} />;
  return (
    <OptionChooser
      listKey={store.currentState}
      optionsFrom={criterion.optionsFrom}
      chosen={store[criterion.field]}
      onChange={chosen => store.setValue(criterion.field, chosen, -1)}
      canTakeAll
    />
  );
});
