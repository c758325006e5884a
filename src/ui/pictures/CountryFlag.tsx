import * as flags from 'country-flag-icons/string/3x2';
import {View} from 'react-native';
import {SvgXml} from 'react-native-svg';

const drawings = flags as Record<string, string | undefined>;

type Props = {
  /** Two letters. One without a flag draws nothing. */
  countryCode: string;
  width: number;
  /** Cut to a circle of that width. */
  isRound?: boolean;
};

export const CountryFlag = ({countryCode, width, isRound = false}: Props) => {
  const drawing = drawings[countryCode];
  if (!drawing) return null;
  if (!isRound) return <SvgXml xml={drawing} width={width} height={(width * 2) / 3} />;
  return (
    <View style={{width, height: width, borderRadius: width, overflow: 'hidden', alignItems: 'center'}}>
      <SvgXml xml={drawing} width={1.5 * width} height={width} />
    </View>
  );
};
