import {useState} from 'react';
import {ThemedTextInput} from '../../ui/layout/ThemedTextInput';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Section} from './Section';

const ignore = () => {};

export const FieldsSection = withLiteObserverAndTheme(function FieldsSection({theme}) {
  const [value, setValue] = useState('');
  const {childX, childY, newHvColors, getHvFont} = theme;
  const style = {
    width: 90 * childX,
    height: 13 * childY,
    paddingHorizontal: 4 * childX,
    fontSize: 4.4 * childY,
    fontFamily: getHvFont('REGULAR'),
    color: newHvColors.NAVY,
    backgroundColor: newHvColors.WHITE,
    textAlign: 'right',
  } as const;
  const field = {
    value,
    onChangeText: setValue,
    placeholderTextColor: newHvColors.GRAY_TEXT,
    onKeyboardOpen: ignore,
    onKeyboardClose: ignore,
  };
  return (
    <Section title="Fields">
      <ThemedTextInput {...field} placeholderCode="USER_EMAIL" style={style} />
      <ThemedTextInput {...field} placeholderCode="USER_EMAIL" secureTextEntry style={style} />
      <ThemedTextInput {...field} placeholderCode="USER_EMAIL" multiline style={{...style, height: 30 * childY}} />
      <ThemedTextInput {...field} placeholderCode="USER_EMAIL" editable={false} style={style} />
    </Section>
  );
});
