import type {SetWindowSecure} from './secureWindow';

/** No page can keep a browser from capturing it. */
export const setWindowSecure: SetWindowSecure = async () => {};
