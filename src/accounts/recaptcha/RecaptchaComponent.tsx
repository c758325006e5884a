import {useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet} from 'react-native';
import {languageCodes} from '../../config/languages';
import {getDynamicLinksStore} from '../../core/DynamicLinksStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {RecaptchaCheck} from '../../platform/signIn/recaptcha';
import {Cover} from '../../shell/popups/Cover';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getRecaptchaStore} from './RecaptchaStore';

const styles = StyleSheet.create({
  bar: {position: 'absolute', top: 0, left: 0, zIndex: 1, justifyContent: 'flex-end'},
  centre: {alignItems: 'center', justifyContent: 'center'},
});

const CloseButton = withLiteObserverAndTheme(function CloseButton({theme}) {
  const {unitX, newHvColors} = theme;
  return (
    <FlexBox fDirection="row" fAlign="center" style={[styles.bar, {width: 108 * unitX, height: 30 * unitX}]}>
      <TouchableBox
        onPress={getRecaptchaStore().closeModal}
        accessibilityLabel={AppTranslations.get('CANCEL')}
        style={[styles.centre, {width: 20 * unitX, height: 20 * unitX}]}
      >
        <Icon name="CLOSE" size={8 * unitX} color={newHvColors.PINK} reversed={false} />
      </TouchableBox>
    </FlexBox>
  );
});

/** Each check is drawn anew and leaves with its answer, so nothing of it can still report later. */
export const RecaptchaComponent = withLiteObserverAndTheme(function RecaptchaComponent({theme}) {
  const [isShown, setIsShown] = useState(false);
  const store = getRecaptchaStore();

  useEffect(() => {
    store.setCaptchaReference({open: () => setIsShown(true), close: () => setIsShown(false)});
    return () => store.setCaptchaReference(null);
  }, [store]);

  if (!isShown) return null;
  const {recaptchaSiteKey, domainURL} = getDynamicLinksStore();
  return (
    <Cover onEscape={store.closeModal} style={[StyleSheet.absoluteFill, {backgroundColor: theme.newHvColors.BACKGROUND}]}>
      <CloseButton />
      <RecaptchaCheck
        siteKey={recaptchaSiteKey}
        baseURL={domainURL}
        language={languageCodes[AppTranslations.languageInForce]}
        size={store.computedSize}
        onVerify={token => {
          setIsShown(false);
          void store.onVerify(token);
        }}
        onExpire={store.onExpire}
        onError={() => {
          setIsShown(false);
          store.onError();
        }}
        loading={<ActivityIndicator size="large" color={theme.newHvColors.PINK} style={StyleSheet.absoluteFill} />}
      />
    </Cover>
  );
});
