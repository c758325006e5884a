import {type ComponentType, type ReactElement, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

export type WebPageProps = {
  address: string;
  style?: StyleProp<ViewStyle>;
  /** What covers a page that couldn't load. A browser tells nobody, and shows a page of its own. */
  renderFailure: (retry: () => void) => ReactElement;
};

export const WebPage: ComponentType<WebPageProps> = ({address, style, renderFailure}) => {
  const [turn, setTurn] = useState(0);
  return (
    <WebView
      key={turn}
      source={{uri: address}}
      allowsFullscreenVideo
      androidLayerType="hardware"
      overScrollMode="never"
      renderError={() => renderFailure(() => setTurn(turn + 1))}
      style={style}
    />
  );
};
