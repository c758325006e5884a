import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {pushMessages} from '../platform/push/pushMessages';
import {waitUntilInFront} from '../platform/system/appState';
import {restartApplication} from '../platform/system/restart';
import {SafeApplication} from './Application';
import {turnOffBrokenLayoutAnimations} from './layoutAnimations';

const NAME = 'VonteraApp';

pushMessages.start();
turnOffBrokenLayoutAnimations();
let isShown = false;
AppRegistry.registerComponent(NAME, () => {
  // A release leaves out what only a development build requires.
  if (__DEV__ && Platform.OS === 'web' && new URLSearchParams(window.location.search).has('kit')) {
    return require('./kit/KitPage').KitPage;
  }
  if (isShown) {
    // Android has ended the window and kept the rest: listeners, pages and popups of a start that is over.
    // A new window can't start it again before it is in front.
    void waitUntilInFront().then(restartApplication);
    return () => null;
  }
  isShown = true;
  return SafeApplication;
});
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
