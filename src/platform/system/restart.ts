import {reloadAppAsync} from 'expo';

/** Drops all that is in memory and starts the application again. */
export type RestartApplication = () => Promise<void>;

export const restartApplication: RestartApplication = () => reloadAppAsync();
