import {useCallback, useMemo, useState} from 'react';
import {Modal, type ModalProps, View} from 'react-native';
import {getCountriesAsObject, type LocalizedOption} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {simplify} from '../../i18n/simplify';
import {screenInsets} from '../../platform/device/screenInsets';
import {TapShield} from '../../shell/frame/TapShield';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {rememberKeyboard} from '../../ui/keyboard/rememberKeyboard';
import {FlexBox} from '../../ui/layout/FlexBox';
import {PortraitColumn} from '../../ui/layout/PortraitColumn';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {ThemedText} from '../../ui/layout/ThemedText';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {CountryFlag} from '../../ui/pictures/CountryFlag';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import type {PickedCountry} from './PhoneAuthenticationStore';
import {getFieldBox, getFieldText} from './phoneField';
import {getCallingCode, parseArabic} from './phoneNumber';

type Country = {code: string; name: string; callingCode: string; letter: string; words: string};

const toCountry = (option: LocalizedOption): Country[] => {
  const callingCode = getCallingCode(option.key);
  const name = option[AppTranslations.languageInForce];
  if (!callingCode) return [];
  const words = simplify(` ${name} ${option.ENG} ${option.key} +${callingCode} ${callingCode}`);
  return [{code: option.key, name, callingCode, letter: simplify(name).charAt(0).toUpperCase(), words}];
};

const getKey = ({code}: Country) => code;

const CountryRow = withLiteObserverAndTheme<{country: Country; onPick: (country: PickedCountry) => void}>(function CountryRow({
  theme,
  country,
  onPick,
}) {
  const {childX, childY, newHvColors} = theme;
  const {code, name, callingCode} = country;
  return (
    <TouchableBox
      onPress={() => onPick({cca2: code, callingCode: [callingCode]})}
      style={{flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', width: 88 * childX, height: 13 * childY}}
    >
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} textAlign="center" style={{width: 18 * childX}}>
        {`\u200e+${callingCode}`}
      </ThemedText>
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={1} style={{flex: 1}}>
        {name}
      </ThemedText>
      <FlexBox fDirection="column" fAlign="center" style={{width: 15 * childX}}>
        <CountryFlag countryCode={code} width={9 * childX} />
      </FlexBox>
    </TouchableBox>
  );
});

type LettersProps = {letters: string[]; picked: string; onPick: (letter: string) => void};

/** Shows the countries of one letter; the same letter again shows all. On a small screen the letters move closer. */
const Letters = withLiteObserverAndTheme<LettersProps>(function Letters({theme, letters, picked, onPick}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <View style={{width: 14 * childX}}>
      {letters.map(letter => (
        <TouchableBox
          key={letter}
          onPress={() => onPick(letter === picked ? '' : letter)}
          accessibilityState={{selected: letter === picked}}
          // Cut off, a letter takes no touches from the one above.
          style={{height: 8 * childY, flexShrink: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'}}
        >
          <ThemedText
            fontSize={4.4}
            fontFamily={letter === picked ? 'BOLD' : 'REGULAR'}
            color={letter === picked ? newHvColors.PINK : newHvColors.PURPLE}
            textAlign="center"
          >
            {letter}
          </ThemedText>
        </TouchableBox>
      ))}
    </View>
  );
});

/** A tablet that is held sideways would turn the list upright otherwise. */
const orientations: ModalProps['supportedOrientations'] = ['portrait', 'landscape'];

type Props = {onPick: (country: PickedCountry) => void; onClose: () => void};

/** Every country with its flag and calling code, over the whole screen. */
export const CountryList = withLiteObserverAndTheme<Props>(function CountryList({theme, onPick, onClose}) {
  const {childX, childY, unitX, newHvColors} = theme;
  const [search, setSearch] = useState('');
  const [letter, setLetter] = useState('');
  const countries = useMemo(() => getCountriesAsObject('ALL', []).flatMap(toCountry), []);
  const letters = useMemo(() => [...new Set(countries.map(country => country.letter))], [countries]);
  const renderCountry = useCallback(({item}: {item: Country}) => <CountryRow country={item} onPick={onPick} />, [onPick]);
  const wanted = ` ${simplify(parseArabic(search)).trim()}`;
  const shown = countries.filter(country => country.words.includes(wanted) && (!letter || country.letter === letter));
  // One way of looking at a time: together they would mostly find nothing.
  const searchFor = (text: string) => {
    setSearch(text);
    setLetter('');
  };
  const pickLetter = (picked: string) => {
    setSearch('');
    setLetter(picked);
  };
  return (
    <Modal animationType="slide" supportedOrientations={orientations} onRequestClose={onClose}>
      <TapShield>
        <PortraitColumn>
          <BackgroundPageFrame>
            <FlexBox style={{height: screenInsets.getStaticInset('top') ?? 0}} />
            <PublicPageHeader title={AppTranslations.get('CHOOSE_FROM_LIST')} onPress={onClose} color={newHvColors.WHITE} />
            <FlexBox
              fDirection="row"
              fAlign="center"
              style={{...getFieldBox(theme, newHvColors.PURPLE), marginVertical: 4 * childY, justifyContent: 'center'}}
            >
              <ThemedTextInput
                value={search}
                onChangeText={searchFor}
                placeholderCode="SEARCH"
                placeholderTextColor={newHvColors.GRAY_TEXT}
                maxLength={50}
                onSubmitEditing={getKeyBoardStore().hideKeyboard}
                onKeyboardOpen={rememberKeyboard}
                onKeyboardClose={getKeyBoardStore().hideKeyboard}
                style={{...getFieldText(theme), width: 88 * childX}}
              />
            </FlexBox>
            <FlexBox fDirection="row" style={{flex: 1, width: 108 * unitX, justifyContent: 'space-between'}}>
              <Letters letters={letters} picked={letter} onPick={pickLetter} />
              <Vt7FlatList data={shown} keyExtractor={getKey} keyboardShouldPersistTaps="handled" renderItem={renderCountry} />
            </FlexBox>
          </BackgroundPageFrame>
        </PortraitColumn>
      </TapShield>
    </Modal>
  );
});
