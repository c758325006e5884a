import {useState} from 'react';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {Button, type ButtonProps} from '../../ui/buttons/Button';
import {LoadMoreFooterButton} from '../../ui/buttons/LoadMoreFooterButton';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ButtonSizeName} from '../../ui/theme/ThemeData';
import {Section} from './Section';

const sizes: ButtonSizeName[] = ['NEW_LARGE', 'NEW_MEDIUM', 'NEW_SMALL', 'NEW_MINI'];

const states: Partial<ButtonProps>[] = [{isEnabled: true}, {isEnabled: false}, {isEnabled: true, isLoading: true}];

const looks: ButtonProps[] = [
  {type: 'PRIMARY', text: 'Accept'},
  {type: 'PRIMARY', text: 'Reject', PRIMARY: {subType: 'REJECT'}},
  {type: 'SECONDARY', text: 'Second action'},
  {type: 'ACTION', text: 'With an icon', ACTION: {icon: 'CAMERA', iconColor: '#FF62A5', iconSrc: 'SVG'}},
  {type: 'ACTION', text: 'With a picture', ACTION: {icon: 'halviraIcon', iconSrc: 'IMAGE'}},
  {type: 'SOCIAL_MEDIA', text: 'Continue with Facebook'},
  {type: 'SOCIAL_MEDIA', text: 'Continue with Apple', SOCIAL: {subType: 'APPLE'}},
];

const rows: ButtonProps[] = [
  {type: 'ADVANCED_SELECT', text: 'Enabled row', ADVANCED_SELECT: {pickedAnswer: 'Any'}},
  {type: 'ADVANCED_SELECT', text: 'Selected row', ADVANCED_SELECT: {pickedAnswer: 'Between 25 and 32', state: 'SELECTED'}},
  {type: 'ADVANCED_SELECT', text: 'Disabled row', ADVANCED_SELECT: {pickedAnswer: 'Not available', state: 'DISABLED'}},
  {type: 'PREMIUM', text: 'City search', PREMIUM: {pickedAnswer: 'Search in other cities', icon: 'CITY_SEARCH'}},
  {type: 'PREMIUM', text: 'City search', PREMIUM: {pickedAnswer: 'Istanbul', icon: 'CITY_SEARCH', state: 'SELECTED'}},
];

const chips: ButtonProps[] = [
  {type: 'SELECT', size: 'NEW_LARGE', text: 'A wide answer'},
  {type: 'SELECT', size: 'NEW_MINI', text: 'Short answer'},
  {type: 'SELECT', size: 'NEW_MINI', text: 'An answer that needs two lines'},
  {type: 'SELECT_DEACTIVATE', text: 'A reason to leave'},
];

export const ButtonsSection = withLiteObserverAndTheme(function ButtonsSection({theme}) {
  const [presses, setPresses] = useState(0);
  const onPress = () => setPresses(count => count + 1);
  const {newHvColors, getHvHeaderSize} = theme;
  return (
    <Section title="Buttons">
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY}>{`Presses: ${presses}`}</ThemedText>
      {looks.flatMap((look, index) =>
        states.map((state, at) => <Button key={`${index}-${at}`} size="NEW_LARGE" {...look} {...state} onPress={onPress} />),
      )}
      {sizes.map(size => (
        <Button key={size} type="PRIMARY" size={size} isEnabled text={size} onPress={onPress} />
      ))}
      {sizes.map(size => (
        <Button key={size} {...(looks[3] as ButtonProps)} size={size} isEnabled onPress={onPress} />
      ))}
      {rows.map((row, index) => (
        <Button key={index} {...row} onPress={onPress} />
      ))}
      {chips.flatMap((chip, index) =>
        [false, true].map(isSelected => (
          <Button key={`${index}-${isSelected}`} {...chip} isEnabled SELECT={{isSelected}} onPress={onPress} />
        )),
      )}
      <BackArrowButton onPress={onPress} headerSize={getHvHeaderSize('SOCIAL')} color={newHvColors.PURPLE} />
      <LoadMoreFooterButton code="LOAD_MORE_FOOTER" onPress={onPress} />
    </Section>
  );
});
