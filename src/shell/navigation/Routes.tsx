import {NavigationContainer} from '@react-navigation/native';
import {enableScreens} from 'react-native-screens';
import {navigationRef} from './container';
import {NavigatorScreens} from './NavigatorScreens';

enableScreens();

/**
 * Links don't come in here: they wait for the member's pages in the DeepLinkingStore.
 * Nor does the browser's back button, which is the hardware back button there.
 */
export const Routes = () => (
  <NavigationContainer ref={navigationRef} documentTitle={{enabled: false}}>
    <NavigatorScreens />
  </NavigationContainer>
);
