import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {getAuthStore} from '../accounts/AuthStore';
import {RecaptchaComponent} from '../accounts/recaptcha/RecaptchaComponent';
import {setVerification} from '../chat/input/verification';
import {NotificationAlertBanner} from '../notifications/banner/NotificationAlertBanner';
import {waitUntilSeen} from '../platform/system/appState';
import {backButton} from '../platform/system/backButton';
import {useFontFiles} from '../platform/view/fontFiles';
import {setStatusBarText} from '../platform/view/statusBar';
import {AlbumOverlay} from '../profiles/album/AlbumOverlay';
import {TutorialOverlay} from '../registration/tutorial/TutorialOverlay';
import {LoadingBlocker} from '../shell/frame/LoadingBlocker';
import {TapShield} from '../shell/frame/TapShield';
import {GateSelector} from '../shell/gates/GateSelector';
import {Routes} from '../shell/navigation/Routes';
import {DropDownOverlay} from '../shell/popups/DropDownOverlay';
import {Layers} from '../shell/popups/Layers';
import {WebView} from '../shell/popups/WebView';
import {SplashOverlay} from '../shell/splash/SplashOverlay';
import {ThemeProvider, withLiteObserver} from '../ui/theme/observers';
import {getTheme} from '../ui/theme/Vt7Theme';
import {banScreenshots} from './banScreenshots';
import {connectApplication} from './connect';
import {onBackPress} from './onBackPress';
import {removeAppStateChangeOnce} from './onStateChange';
import {PopupHost} from './PopupHost';
import {getRootStore} from './RootStore';
import {SafeAreaFrame} from './SafeAreaFrame';

const styles = StyleSheet.create({fill: {flex: 1}});

connectApplication();
setVerification(getAuthStore);

/** The pages and, above them, all that can cover them. Each layer knows by itself when it shows, and the later one is on top. */
export const Application = () => (
  <Layers>
    <Routes />
    <TutorialOverlay />
    <WebView />
    <DropDownOverlay />
    <AlbumOverlay />
    <NotificationAlertBanner />
    <PopupHost />
    <LoadingBlocker />
    <SplashOverlay />
    <GateSelector />
    <RecaptchaComponent />
  </Layers>
);

export const SafeApplication = withLiteObserver(function SafeApplication() {
  const areFontsReady = useFontFiles();
  const {appTheme} = getTheme();

  useEffect(() => setStatusBarText(appTheme === 'DARK' ? 'light' : 'dark'), [appTheme]);
  useEffect(() => {
    // Before, there is no container that could open a page.
    if (!areFontsReady) return;
    void waitUntilSeen().then(getRootStore().initializeApplication);
    const stopListening = backButton.listen(onBackPress);
    const endBan = banScreenshots();
    return () => {
      endBan();
      void removeAppStateChangeOnce();
      stopListening();
    };
  }, [areFontsReady]);

  if (!areFontsReady) return null;
  return (
    <ThemeProvider themeValue={getTheme().getThemeData}>
      <GestureHandlerRootView style={styles.fill}>
        <TapShield>
          <SafeAreaFrame>
            <Application />
          </SafeAreaFrame>
        </TapShield>
      </GestureHandlerRootView>
    </ThemeProvider>
  );
});
