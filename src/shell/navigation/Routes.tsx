import {NavigationContainer} from '@react-navigation/native';
import {navigationRef} from './container';
import {NavigatorScreens} from './NavigatorScreens';

/**
 * Links don't come in here: they wait for the member's pages in the DeepLinkingStore.
 * Nor does the browser's back button, which is the hardware back button there.
 */
export const Routes = () => (
  <NavigationContainer ref={navigationRef} documentTitle={{enabled: false}}>
    <NavigatorScreens />
  </NavigationContainer>
);
