import type {SetWindowSecure} from './screenshots';

/** No page can keep a browser from capturing it. */
export const setWindowSecure: SetWindowSecure = async () => {};
