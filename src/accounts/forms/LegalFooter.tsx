import {AppUtilities} from '../../core/AppUtilities';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {getAlignItems} from '../../ui/theme/direction';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type LinkProps = {textCode: TextKey; end: 'flex-start' | 'flex-end'; onPress: () => void};

const FooterLink = withLiteObserverAndTheme<LinkProps>(function FooterLink({theme, textCode, end, onPress}) {
  return (
    <TouchableBox onPress={onPress} style={{minWidth: 40 * theme.childX, alignItems: getAlignItems(end)}}>
      <ThemedText fontSize={3.8} fontFamily="REGULAR" color={theme.newHvColors.NAVY} numberOfLines={1}>
        {AppTranslations.get(textCode)}
      </ThemedText>
    </TouchableBox>
  );
});

const openTerms = () => AppUtilities.openTermsAndConditionsWebView();
const openPrivacyPolicy = () => AppUtilities.openPrivacyPolicyWebview();
const openHelp = () => void getNavigationStore().toPage('contactUs');

export const LegalFooter = withLiteObserverAndTheme<{contactOrPrivacy: 'CONTACT' | 'PRIVACY'}>(function LegalFooter({
  theme,
  contactOrPrivacy,
}) {
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 99 * theme.unitX, height: 5 * theme.unitY, justifyContent: 'space-between'}}>
      {contactOrPrivacy === 'CONTACT' ? (
        <FooterLink textCode="DO_YOU_HAVE_ANY_QUESTION" end="flex-start" onPress={openHelp} />
      ) : (
        <FooterLink textCode="PRIVACY_POLICY" end="flex-start" onPress={openPrivacyPolicy} />
      )}
      <FooterLink textCode="TERMS_AND_CONDITIONS" end="flex-end" onPress={openTerms} />
    </FlexBox>
  );
});
