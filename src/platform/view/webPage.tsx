import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

export type WebPageProps = {address: string; style?: StyleProp<ViewStyle>};

export const WebPage: ComponentType<WebPageProps> = ({address, style}) => (
  <WebView source={{uri: address}} allowsFullscreenVideo androidLayerType="hardware" overScrollMode="never" style={style} />
);
