/*
 * Translates an error code and shows it in at most three lines, with the role of an alert for
 * screen readers.
 */
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {ThemedText} from '../layout/ThemedText';
import {withLiteObserverAndTheme} from '../theme/observers';

/** The line under a form's fields, while there is an error. */
export const FormErrorText = withLiteObserverAndTheme<{errorCode: TextKey | ''}>(function FormErrorText({theme, errorCode}) {
  // An empty code renders nothing, so neither the line nor its margin takes up room.
  if (!errorCode) return null;
  return (
    <ThemedText
      role="alert"
      fontSize={3.3}
      fontFamily="MEDIUM"
      color={theme.newHvColors.PINK}
      textAlign="right"
      numberOfLines={3}
      style={{width: 99 * theme.childX, marginTop: theme.childY}}
    >
      {AppTranslations.get(errorCode)}
    </ThemedText>
  );
});
