import {createElement} from 'react';
import {Button, View} from 'react-native';

export type ScreenSize = {name: string; width: number; height: number};

export const screenSizes: ScreenSize[] = [
  {name: 'Phone', width: 390, height: 844},
  {name: 'Small phone', width: 360, height: 640},
  {name: 'Tablet', width: 768, height: 1024},
];

/** Loads this page again in a window of that size, which the theme then measures like any other. */
export const ScreenSizeFrame = ({size, onClose}: {size: ScreenSize; onClose: () => void}) => (
  <View style={{flex: 1, alignItems: 'center'}}>
    <Button title={`${size.name}, ${size.width} × ${size.height}: back`} onPress={onClose} />
    {createElement('iframe', {title: size.name, src: window.location.href, width: size.width, height: size.height})}
  </View>
);
