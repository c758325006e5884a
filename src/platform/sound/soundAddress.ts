import {copyAsync, readAsStringAsync} from 'expo-file-system/legacy';
import {Platform} from 'react-native';
import {files} from '../storage/files';

const FTYP = 'ZnR5cA==';

/** What a player opens for the path. iOS goes by a file's ending, and an MPEG-4 recording may be named ".aac". */
export const getSoundAddress = async (path: string): Promise<string> => {
  const address = await files.getAddress(path);
  if (Platform.OS !== 'ios') return address;
  const mark = await readAsStringAsync(address, {encoding: 'base64', position: 4, length: 4});
  if (mark !== FTYP) return address;
  const copy = `${address}.m4a`;
  await copyAsync({from: address, to: copy});
  return copy;
};
