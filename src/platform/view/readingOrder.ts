/** Properties of a row whose children are written from the end of the line to its start. A device reads by place and needs none. */
export const getRowMark = (): object => ({});
