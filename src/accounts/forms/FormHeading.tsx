import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

export type FormHeadingProps = {titleCode: TextKey; subtitleCode: TextKey};

/** What a page of the account forms is for. */
export const FormHeading = withLiteObserverAndTheme<FormHeadingProps>(function FormHeading({theme, titleCode, subtitleCode}) {
  const {PURPLE, NAVY} = theme.newHvColors;
  const width = 99 * theme.childX;
  return (
    <>
      <ThemedText fontSize={6.6} fontFamily="SEMI-BOLD" color={PURPLE} textAlign="right" numberOfLines={3} style={{width}}>
        {AppTranslations.get(titleCode)}
      </ThemedText>
      <ThemedText
        fontSize={5}
        fontFamily="REGULAR"
        color={NAVY}
        textAlign="right"
        numberOfLines={3}
        style={{width, marginTop: 3 * theme.childY}}
      >
        {AppTranslations.get(subtitleCode)}
      </ThemedText>
    </>
  );
});
