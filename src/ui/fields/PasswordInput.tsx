/*
 * Adds a button to `FormField` that shows or masks the typed password. The masking is the one
 * piece of state kept here; the password itself stays with the caller. The button goes in as the
 * child of `FormField`, which places it across from the lock.
 */
import {useState} from 'react';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Icon} from '../icons/Icon';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import {FormField} from './FormField';

type Props = {
  password: string;
  onChangePassword: (text: string) => void;
  isError: boolean;
  /** Only greys the border. */
  isDisabled?: boolean;
  placeHolderCode: TextKey;
};

export const PasswordInput = withLiteObserverAndTheme<Props>(function PasswordInput({
  theme,
  password,
  onChangePassword,
  isError,
  isDisabled,
  placeHolderCode,
}) {
  // Each newly mounted field starts masked. Flipping this changes `secureTextEntry` and the eye
  // icon, not the password.
  const [isMasked, setIsMasked] = useState(true);
  // The button's spoken label is the same in both states, so `selected` is what tells a screen
  // reader that the password is visible.
  const {childX, childY, newHvColors} = theme;
  return (
    <FormField
      value={password}
      onChangeText={onChangePassword}
      placeholderCode={placeHolderCode}
      keyboardType="default"
      secureTextEntry={isMasked}
      maxLength={200}
      fontSize={4.5}
      icon="LOCK"
      isError={isError}
      isDisabled={isDisabled}
    >
      <TouchableBox
        onPress={() => setIsMasked(!isMasked)}
        accessibilityLabel={AppTranslations.get('SHOW_PASSWORD')}
        accessibilityState={{selected: !isMasked}}
        style={{width: 10 * childX, height: 13 * childY, justifyContent: 'center', alignItems: 'center'}}
      >
        <Icon name={isMasked ? 'EYE_ALT' : 'EYE_OFF_SVG'} size={7 * childX} color={newHvColors.GRAY_TEXT} reversed={false} />
      </TouchableBox>
    </FormField>
  );
});
