import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {SafeApplication} from './src/shell/start/Application';
import {turnOffBrokenLayoutAnimations} from './src/shell/start/layoutAnimations';

const NAME = 'VonteraApp';

turnOffBrokenLayoutAnimations();
AppRegistry.registerComponent(NAME, () => SafeApplication);
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
