/*
 * Sets up `FormField` for an email address with keyboard, icon and length limit, and leaves both
 * the text and the decision whether it is wrong to the caller.
 */
import {withLiteObserver} from '../theme/observers';
import {FormField} from './FormField';

type Props = {
  email: string;
  onChangeText: (text: string) => void;
  isError: boolean;
  /** Only greys the border. */
  isDisabled?: boolean;
};

export const EmailInput = withLiteObserver<Props>(function EmailInput({email, onChangeText, isError, isDisabled}) {
  return (
    <FormField
      value={email}
      onChangeText={onChangeText}
      placeholderCode="USER_EMAIL"
      keyboardType="email-address"
      maxLength={250}
      fontSize={4.4}
      icon="MESSAGES"
      isError={isError}
      isDisabled={isDisabled}
    />
  );
});
