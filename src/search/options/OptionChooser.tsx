import {useMemo} from 'react';
import {CommonHelpers} from '../../core/CommonHelpers';
import type {LocalizedOption} from '../../core/location/countries';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {ValueChooserList} from '../../ui/fields/ValueChooserList';
import {withLiteObserver} from '../../ui/theme/observers';
import {getOptions} from './criterionOptions';

type Props = {
  listKey: string;
  optionsFrom: string;
  chosen: LocalizedOption[];
  onChange: (chosen: LocalizedOption[]) => void;
  /** Whether all options may be chosen, or one has to stay out. */
  canTakeAll: boolean;
};

const MOST = 100;

/** The options of one criterion. Each press counts at once. */
export const OptionChooser = withLiteObserver<Props>(function OptionChooser({listKey, optionsFrom, chosen, onChange, canTakeAll}) {
  const {gender} = session;
  const {language} = AppTranslations;
  const options = useMemo(() => getOptions(optionsFrom), [optionsFrom, gender, language]);
  const areCountries = optionsFrom === 'COUNTRIES';
  return (
    <ValueChooserList
      listKey={listKey}
      listToShow={options}
      shouldShowSearch={areCountries}
      valueSelected={chosen}
      possibleAnswers={areCountries || canTakeAll ? MOST : options.length - 1}
      onChooseValue={(option, isFull) => onChange(CommonHelpers.addOrRemoveDuplicateArrayOfObject(option, chosen, isFull))}
    />
  );
});
