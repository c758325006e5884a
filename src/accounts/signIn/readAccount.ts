import {isDefinedString} from '../../core/checks';
import {toID} from '../../core/ids';

export type Account = {user_id: number; uuid: string; access_token: string; state?: string; gender?: string; base_version?: number};

/** Without its ids and its token an account would open pages on which nothing works: half an answer is none. */
export const readAccount = (personal: Partial<Account> | null | undefined): Account | undefined => {
  const {uuid, access_token} = personal ?? {};
  const user_id = toID(personal?.user_id);
  return user_id > 0 && isDefinedString(uuid) && isDefinedString(access_token) ? {...personal, user_id, uuid, access_token} : undefined;
};
