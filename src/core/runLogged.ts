import {getCrashlyticsStore} from './CrashlyticsStore';

/** Runs a helper that must not fail its caller: a failure is logged and gives the fallback. */
export const runLogged = <T, D = undefined>(context: string, data: object, helper: () => T, fallback?: D): T | D => {
  try {
    return helper();
  } catch (error) {
    getCrashlyticsStore().logError(error, context, data);
    return fallback as D;
  }
};
