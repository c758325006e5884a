import {type ErrorCode, errorCodeNumberToString} from '../src/core/api/errorCodes';

/** Names that travel as text only, with the number 0. */
type UnnumberedName = 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT' | 'USER_NOT_EXISTS';
export type ErrorName = Exclude<ErrorCode, 'NO_ERROR_CODE'> | UnnumberedName;

const numbers = Object.fromEntries(Object.entries(errorCodeNumberToString).map(([number, name]) => [name, Number(number)]));

export const errorNumberOf = (name: ErrorName) => numbers[name] ?? 0;
