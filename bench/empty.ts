import 'expo';
import {createElement} from 'react';
import {AppRegistry, Platform, Text} from 'react-native';

// The smallest application of the same framework: what every measured value is compared with.
AppRegistry.registerComponent('VonteraApp', () => () => createElement(Text, null, 'Ready'));
if (Platform.OS === 'web') AppRegistry.runApplication('VonteraApp', {rootTag: document.getElementById('root')});
