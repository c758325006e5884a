import type {RequestStoreReview} from './storeReview';

export const requestStoreReview: RequestStoreReview = async () => false;
