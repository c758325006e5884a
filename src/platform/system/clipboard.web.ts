import type {SetClipboardText} from './clipboard';

/** A browser refuses outside a secure page; the promise then rejects. */
export const setClipboardText: SetClipboardText = async text => navigator.clipboard.writeText(text);
