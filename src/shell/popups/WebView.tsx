import type {ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {WebPage} from '../../platform/view/webPage';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {EmptyStateBodyWithRetry} from '../empty/EmptyStateBody';
import {Cover, useCoverName} from './Cover';
import {getWebViewStore} from './WebViewStore';

const styles = StyleSheet.create({
  frame: {position: 'absolute', top: 0, left: 0, alignItems: 'center'},
  centre: {alignItems: 'center', justifyContent: 'center'},
  fill: {flex: 1, alignSelf: 'stretch'},
  // Some Android phones crash over a page that is fully opaque.
  page: {flex: 1, opacity: 0.99},
});

const close = () => getWebViewStore().setShouldShow(false);

const WebViewFrame = withLiteObserverAndTheme<{children: ReactNode}>(function WebViewFrame({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <Cover onEscape={close} style={[styles.frame, {width: 108 * unitX, height: 192 * unitY, backgroundColor: newHvColors.WHITE}]}>
      {children}
    </Cover>
  );
});

const WebViewHeader = withLiteObserverAndTheme<{onClose: () => void}>(function WebViewHeader({theme, onClose}) {
  const {unitX, newHvColors, getHvHeaderSize} = theme;
  const height = getHvHeaderSize('SOCIAL');
  const pictureEdge = 12 * unitX;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height, justifyContent: 'space-between', backgroundColor: newHvColors.BACKGROUND}}
    >
      <View style={[styles.centre, {width: 19 * unitX}]}>
        <Vt7Image source={vt7Images.AvatarHalvobeGCC} style={{width: pictureEdge, height: pictureEdge, borderRadius: 5.5 * unitX}} />
      </View>
      <View id={useCoverName()} style={[styles.centre, {width: 70 * unitX}]}>
        <ThemedText fontSize={6} fontFamily="BOLD" textAlign="center" color={newHvColors.PURPLE} numberOfLines={1}>
          {AppTranslations.get('APP_NAME')}
        </ThemedText>
      </View>
      <BackArrowButton onPress={onClose} headerSize={height} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});

/** What the header leaves of the screen. */
const WebViewBody = withLiteObserverAndTheme<{children: ReactNode}>(function WebViewBody({theme, children}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, height: 175 * unitY, flexShrink: 1, justifyContent: 'center'}}>
      {children}
    </FlexBox>
  );
});

const WebPageFailure = withLiteObserverAndTheme<{onRetry: () => void}>(function WebPageFailure({theme, onRetry}) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.centre, {backgroundColor: theme.newHvColors.WHITE}]}>
      <EmptyStateBodyWithRetry onRetry={onRetry} />
    </View>
  );
});

const renderFailure = (retry: () => void) => <WebPageFailure onRetry={retry} />;

/** A page keeps what is being typed in sight as long as it lies above the keyboard. On iOS it finds that out by itself. */
const WebViewContent = withLiteObserver(function WebViewContent() {
  const paddingBottom = Platform.OS === 'ios' ? 0 : getKeyBoardStore().keyBoardExtraBottom;
  return (
    <View style={[styles.fill, {paddingBottom}]}>
      <WebPage address={getWebViewStore().URL} renderFailure={renderFailure} style={styles.page} />
    </View>
  );
});

/** A page of the web over the application, which stays where it was. */
export const WebView = withLiteObserver(function WebView() {
  if (!getWebViewStore().shouldShow) return null;
  return (
    <WebViewFrame>
      <WebViewHeader onClose={close} />
      <WebViewBody>
        <WebViewContent />
      </WebViewBody>
    </WebViewFrame>
  );
});
