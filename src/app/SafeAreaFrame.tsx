import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {isDefinedString} from '../core/checks';
import {getDeviceStore} from '../core/time/DeviceStore';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getTutorialStore} from '../registration/tutorial/TutorialStore';
import {getSafeViewStore, reportMeasuredInsets} from '../shell/frame/SafeView';
import {getGlobalStore} from '../shell/GlobalStore';
import {getAppUnderMaintenanceStore} from '../shell/gates/AppUnderMaintenanceStore';
import {getNoConnectionStore} from '../shell/gates/NoConnectionStore';
import {getUpdateVersionStore} from '../shell/gates/UpdateVersionStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {getWebViewStore} from '../shell/popups/WebViewStore';
import {getSplachScreenStore} from '../shell/splash/SplachScreenStore';
import {FillView} from '../ui/layout/FillView';
import {PortraitColumn} from '../ui/layout/PortraitColumn';
import {Vt7BlurView} from '../ui/layout/Vt7BlurView';
import {withLiteObserverAndTheme} from '../ui/theme/observers';
import {getTheme} from '../ui/theme/Vt7Theme';

const styles = StyleSheet.create({
  fill: {flex: 1},
  left: {position: 'absolute', left: 0, width: '10%', top: '10%', bottom: 0},
  right: {position: 'absolute', right: 0, width: '10%', top: '10%', bottom: 0},
  bottom: {position: 'absolute', left: 0, right: 0, height: '10%', bottom: 0},
});

const isPopUpShown = () => {
  const {modalType} = getModalStore().modalToShow;
  return isDefinedString(modalType) && modalType !== 'UPLOAD_TUTORIAL';
};

/** Keeps the content off the device's edges and paints these in colours that go with it. */
const Frame = withLiteObserverAndTheme<{children: ReactNode}>(function Frame({theme, children}) {
  const insets = useSafeAreaInsets();
  useEffect(() => reportMeasuredInsets(insets), [insets]);
  const isAtSides = !getTheme().isColumn;

  const {topUsedColor, bottomUsedColor, leftUsedColor, rightUsedColor} = getSafeViewStore().getSafeViewColors({
    isSplaceScreen: getSplachScreenStore().showSplachScreen,
    hasConnection: !getNoConnectionStore().isCutOff,
    isAppUnderMaintenance: getAppUnderMaintenanceStore().isUnderMaintenance,
    shouldUpdateApp: getUpdateVersionStore().shouldShowForceUpdate,
    isDeviceDateTimeIncorrect: getDeviceStore().isDeviceDateTimeIncorrect,
    isAppLoading: getGlobalStore().isAppLoading,
    isAlbumOpened: getAlbumStoreState().isAlbumOpened,
    isWebViewOpened: getWebViewStore().shouldShow,
    isTutorialOpened: getTutorialStore().shouldShowTutorial,
    newHvColors: theme.newHvColors,
  });
  return (
    <View
      style={[
        styles.fill,
        {
          backgroundColor: topUsedColor,
          paddingTop: insets.top,
          paddingBottom: insets.bottom,
          paddingLeft: isAtSides ? insets.left : 0,
          paddingRight: isAtSides ? insets.right : 0,
        },
      ]}
    >
      <View style={[styles.left, {backgroundColor: leftUsedColor}]} />
      <View style={[styles.right, {backgroundColor: rightUsedColor}]} />
      <View style={[styles.bottom, {backgroundColor: bottomUsedColor}]} />
      {isPopUpShown() && <Vt7BlurView style={StyleSheet.absoluteFill} />}
      <FillView>{children}</FillView>
    </View>
  );
});

export const SafeAreaFrame = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <PortraitColumn>
      <Frame>{children}</Frame>
    </PortraitColumn>
  </SafeAreaProvider>
);
