import type {TextStyle} from 'react-native';

/** What a text field of that style needs besides on this platform. */
export type GetFieldStyle = (style: TextStyle | undefined, isMultiline: boolean) => TextStyle | undefined;

export const getFieldStyle: GetFieldStyle = () => undefined;
