import {StyleSheet} from 'react-native';
import type {ThemeData} from './ThemeData';

type Key = string | number | boolean | undefined;

/**
 * For rows of long lists: makes the styles once for each theme and set of keys. A browser turns such styles into classes,
 * which is most of what a row costs. Whatever `create` reads of stores has to be among the keys.
 */
export const rememberStyles = <Keys extends Key[], Styles extends StyleSheet.NamedStyles<Styles>>(
  create: (theme: ThemeData, ...keys: Keys) => Styles,
) => {
  const made = new WeakMap<ThemeData, Map<string, Styles>>();
  return (theme: ThemeData, ...keys: Keys): Styles => {
    const ofTheme = made.get(theme) ?? new Map<string, Styles>();
    made.set(theme, ofTheme);
    const name = keys.join();
    const styles = ofTheme.get(name) ?? StyleSheet.create<Styles>(create(theme, ...keys));
    ofTheme.set(name, styles);
    return styles;
  };
};
