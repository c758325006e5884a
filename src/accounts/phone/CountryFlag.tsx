import * as flags from 'country-flag-icons/string/3x2';
import {SvgXml} from 'react-native-svg';

const drawings = flags as Record<string, string | undefined>;

export const CountryFlag = ({countryCode, width}: {countryCode: string; width: number}) => {
  const drawing = drawings[countryCode];
  return drawing ? <SvgXml xml={drawing} width={width} height={(width * 2) / 3} /> : null;
};
