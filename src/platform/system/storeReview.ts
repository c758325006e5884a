import {isAvailableAsync, requestReview} from 'expo-store-review';

/** Asks for stars and words within the application. False where the store has no such window. */
export type RequestStoreReview = () => Promise<boolean>;

export const requestStoreReview: RequestStoreReview = async () => {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
};
