import type {ComponentType} from 'react';
import {View} from 'react-native';
import type {WebPageProps} from './webPage';

/** Without the right to replace the page around it: whoever reads the terms stays in the application. */
const RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-presentation';

export const WebPage: ComponentType<WebPageProps> = ({address, style}) => (
  <View style={style}>
    <iframe src={address} title={address} sandbox={RIGHTS} allow="fullscreen" style={{flex: 1, border: 0}} />
  </View>
);
