import type {IsGooglePlayInstalled} from './googlePlay';

export const isGooglePlayInstalled: IsGooglePlayInstalled = async () => false;
