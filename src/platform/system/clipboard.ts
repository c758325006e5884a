import {setStringAsync} from 'expo-clipboard';

export type SetClipboardText = (text: string) => Promise<void>;

export const setClipboardText: SetClipboardText = async text => {
  await setStringAsync(text);
};
