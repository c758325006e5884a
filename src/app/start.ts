import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {pushMessages} from '../platform/push/pushMessages';
import {SafeApplication} from './Application';
import {turnOffBrokenLayoutAnimations} from './layoutAnimations';

const NAME = 'VonteraApp';

pushMessages.start();
turnOffBrokenLayoutAnimations();
AppRegistry.registerComponent(NAME, () => {
  // A release leaves out what only a development build requires.
  if (__DEV__ && Platform.OS === 'web' && new URLSearchParams(window.location.search).has('kit')) {
    return require('./kit/KitPage').KitPage;
  }
  return SafeApplication;
});
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
