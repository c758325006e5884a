import {activateKeepAwakeAsync} from 'expo-keep-awake';

/** The screen neither dims nor locks while the application is in front. */
export type KeepAwake = () => Promise<void>;

export const keepAwake: KeepAwake = () => activateKeepAwakeAsync();
