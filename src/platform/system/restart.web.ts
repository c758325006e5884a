import type {RestartApplication} from './restart';

export const restartApplication: RestartApplication = async () => window.location.reload();
