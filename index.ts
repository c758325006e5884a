import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {SafeApplication} from './src/shell/start/Application';
import {turnOffBrokenLayoutAnimations} from './src/shell/start/layoutAnimations';

const NAME = 'VonteraApp';

turnOffBrokenLayoutAnimations();
AppRegistry.registerComponent(NAME, () => {
  // A release leaves out what only a development build requires.
  if (__DEV__ && Platform.OS === 'web' && new URLSearchParams(window.location.search).has('kit')) {
    return require('./src/ui/gallery/KitPage').KitPage;
  }
  return SafeApplication;
});
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
