import 'expo';
import {AppRegistry, Platform} from 'react-native';
import {FirstPage} from './src/FirstPage';

const NAME = 'VonteraApp';

AppRegistry.registerComponent(NAME, () => FirstPage);
if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
