import type {TextInputProps} from 'react-native';
import type {TextKey} from '../../i18n/AppTranslations';
import {getSplachScreenStore} from '../../shell/splash/SplachScreenStore';
import {FormField} from '../../ui/fields/FormField';
import type {IconName} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  value: string;
  setValue: (text: string) => void;
  placeholder: TextKey;
  maxLength: number;
  keyboardType?: TextInputProps['keyboardType'];
  onSubmitEditing?: () => void;
  icon?: IconName;
  centerInput?: boolean;
};

/** Takes the focus as soon as no splash covers it. */
export const RegistrationTextField = withLiteObserverAndTheme<Props>(function RegistrationTextField({
  theme,
  value,
  setValue,
  placeholder,
  onSubmitEditing,
  centerInput,
  ...field
}) {
  const {showSplachScreen} = getSplachScreenStore();
  return (
    <FormField
      key={String(showSplachScreen)}
      {...field}
      autoFocus={!showSplachScreen}
      value={value}
      onChangeText={setValue}
      placeholderCode={placeholder}
      fontSize={5}
      textColor={theme.newHvColors.NAVY}
      isCentred={centerInput}
      onSubmit={onSubmitEditing}
      isError={false}
    />
  );
});
