import type {ComponentType} from 'react';
import {View} from 'react-native';
import type {WebPageProps} from './webPage';

/** A page that sets no ground of its own counts on a white one, in the dark theme too. */
const look = {flex: 1, border: 0, backgroundColor: 'white', colorScheme: 'light'};

/** Without the right to replace the page around it: whoever reads the terms stays in the application. */
const RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-presentation';

export const WebPage: ComponentType<WebPageProps> = ({address, style}) => (
  <View style={style}>
    <iframe src={address} title={address} sandbox={RIGHTS} allow="fullscreen" style={look} />
  </View>
);
