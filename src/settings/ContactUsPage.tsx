import {StyleSheet} from 'react-native';
import {PublicPageHeader} from '../accounts/forms/PublicPageHeader';
import {inputValidator} from '../core/textChecks/validators';
import {AppTranslations} from '../i18n/AppTranslations';
import {PageHeader} from '../shell/navigation/PageHeader';
import {getSideMenuStore} from '../shell/navigation/SideMenuStore';
import {stepBack} from '../shell/navigation/stepBack';
import {Button} from '../ui/buttons/Button';
import {EmailInput} from '../ui/fields/EmailInput';
import {FormErrorText} from '../ui/fields/FormErrorText';
import {Icon} from '../ui/icons/Icon';
import {FillView} from '../ui/layout/FillView';
import {BackgroundPageFrame} from '../ui/layout/pageFrames';
import {Spacer} from '../ui/layout/Spacer';
import {ThemedText} from '../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../ui/theme/observers';
import {BottomCard} from './BottomCard';
import {getContactUsStore} from './ContactUsStore';

const styles = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center'}});

const ContactUsHeader = withLiteObserverAndTheme(function ContactUsHeader({theme}) {
  if (getSideMenuStore().canOpenSideMenu) return <PageHeader title="HELP" />;
  return <PublicPageHeader title={AppTranslations.get('HELP')} onPress={stepBack} color={theme.newHvColors.WHITE} />;
});

const ContactUsHint = withLiteObserverAndTheme(function ContactUsHint({theme}) {
  return (
    <ThemedText
      fontSize={5}
      fontFamily="SEMI-BOLD"
      color={theme.newHvColors.NAVY}
      textAlign="center"
      numberOfLines={2}
      style={{width: 90 * theme.childX}}
    >
      {AppTranslations.get('WRITE_YOUR_EMAIL_TO_RECIEVE_CONTACT_US_SUPPORT')}
    </ThemedText>
  );
});

const ContactUsSendButton = withLiteObserver(function ContactUsSendButton() {
  const {email, contactUsLoading, onSubmitPress} = getContactUsStore();
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_LARGE"
      isEnabled={inputValidator.isValidEmail(email)}
      isLoading={contactUsLoading}
      text={AppTranslations.get('SEND')}
      onPress={onSubmitPress}
    />
  );
});

const ContactUsCard = withLiteObserverAndTheme(function ContactUsCard({theme}) {
  const {unitY} = theme;
  const {email, contactUsError, setEmail} = getContactUsStore();
  return (
    <BottomCard height={88}>
      <Spacer top={9 * unitY} />
      <ContactUsHint />
      <Spacer top={9 * unitY} />
      <EmailInput email={email} onChangeText={setEmail} isError={contactUsError !== ''} />
      <FormErrorText errorCode={contactUsError} />
      <Spacer top={9 * unitY} />
      <ContactUsSendButton />
    </BottomCard>
  );
});

export const ContactUsPage = withLiteObserverAndTheme(function ContactUsPage({theme}) {
  const {unitY, newHvColors} = theme;
  return (
    <BackgroundPageFrame>
      <ContactUsHeader />
      <FillView style={styles.centred}>
        <Icon name="CONTACT_US_MESSAGES" size={65 * unitY} color={newHvColors.PURPLE} reversed={false} />
      </FillView>
      <ContactUsCard />
    </BackgroundPageFrame>
  );
});
