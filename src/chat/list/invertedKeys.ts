/** For the frame of an upside-down list. Phones have no keys to put right. */
export const invertedKeys: object = {};
