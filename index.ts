import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {SafeApplication} from './src/app/Application';
import {turnOffBrokenLayoutAnimations} from './src/app/layoutAnimations';
import {pushMessages} from './src/platform/push/pushMessages';

const NAME = 'VonteraApp';

pushMessages.start();
turnOffBrokenLayoutAnimations();
AppRegistry.registerComponent(NAME, () => {
  // A release leaves out what only a development build requires.
  if (__DEV__ && Platform.OS === 'web' && new URLSearchParams(window.location.search).has('kit')) {
    return require('./src/app/kit/KitPage').KitPage;
  }
  return SafeApplication;
});
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
