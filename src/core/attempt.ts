import {getCrashlyticsStore} from './CrashlyticsStore';

/** One step of a sequence: its failure is logged under its name, and the next step runs all the same. */
export const attempt = async <T>(context: string, step: () => T | Promise<T>): Promise<T | undefined> => {
  try {
    return await step();
  } catch (error) {
    getCrashlyticsStore().logError(error, context, {});
    return undefined;
  }
};
