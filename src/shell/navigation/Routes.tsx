import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {navigationRef} from './container';
import {NavigatorScreens} from './NavigatorScreens';

/**
 * Links don't come in here: they wait for the member's pages in the DeepLinkingStore.
 * Nor does the browser's back button, which is the hardware back button there.
 */
export const Routes = withLiteObserverAndTheme(function Routes({theme}) {
  // What shows around a page that slides in or is still being drawn.
  const colors = {...DefaultTheme.colors, background: theme.newHvColors.BACKGROUND};
  return (
    <NavigationContainer ref={navigationRef} theme={{...DefaultTheme, colors}} documentTitle={{enabled: false}}>
      <NavigatorScreens />
    </NavigationContainer>
  );
});
