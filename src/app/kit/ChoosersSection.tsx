import {useState} from 'react';
import {CommonHelpers} from '../../core/CommonHelpers';
import {getCountriesAsObject, type LocalizedOption} from '../../core/location/countries';
import {ValueChooserList} from '../../ui/fields/ValueChooserList';
import {withLiteObserver} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

type Props = {name: string; options: LocalizedOption[]; hasSearch: boolean; most: number};

const Chooser = withLiteObserver<Props>(function Chooser({name, options, hasSearch, most}) {
  const [chosen, setChosen] = useState<LocalizedOption[]>([]);
  return (
    <Sample name={`${name}: ${chosen.map(({key}) => key).join(' ')}`} width={100}>
      <ValueChooserList
        listKey={name}
        listToShow={options}
        shouldShowSearch={hasSearch}
        valueSelected={chosen}
        possibleAnswers={most}
        onChooseValue={(option, isFull) => setChosen(before => CommonHelpers.addOrRemoveDuplicateArrayOfObject(option, before, isFull))}
      />
    </Sample>
  );
});

export const ChoosersSection = withLiteObserver(function ChoosersSection() {
  const countries = getCountriesAsObject('ALL', []);
  return (
    <Section title="Choosers">
      <Chooser name="Many countries" options={countries} hasSearch most={100} />
      <Chooser name="One country" options={countries} hasSearch most={1} />
      <Chooser name="Two of a short list" options={countries.slice(0, 6)} hasSearch={false} most={2} />
    </Section>
  );
});
