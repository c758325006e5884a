import {DEFAULT_DATE} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {questionsIds} from '../../core/records/questionsIds';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {openRefusalPopUp} from '../../shell/popups/notices';

/** These answers stay as they are for this many days after a change. */
const DAYS = 180;
export const LIMITED_EDIT_FIELDS = ['USER_AGE', 'USER_ORIGIN_COUNTRY', 'USER_MARITAL_STATUS', 'HEIGHT', 'WEIGHT', 'EDUCATION', 'WORK'];

const limitedQuestions: Partial<Record<number, string>> = {
  [questionsIds.EDUCATION_NEW_QUESTION_ID]: 'EDUCATION',
  [questionsIds.WORK_NEW_QUESTION_ID]: 'WORK',
};

const {cacheCallGetProfileFieldEditDate: getEditDate, cacheCallSetProfileFieldEditDate: setEditDate} = MMKVStorageAdapter;

const canEditProfileField = (field: string) => {
  const time = getEditDate(field);
  return time === null || !((TimeHelpers.getDaysDifferenceWithServerTime(new Date(time)) ?? DAYS) < DAYS);
};

/** Whether a field may be changed now. The member reads what a change means, or why there can't be one. */
export const checkCanEditProfileField = (field: string) => {
  if (!LIMITED_EDIT_FIELDS.includes(field)) return true;
  const canEdit = canEditProfileField(field);
  openRefusalPopUp('', canEdit ? 'POP_UP_ATTENTION_EDIT_PROFILE_FIELD_ONCE' : 'POP_UP_WARNING_CANT_EDIT_PROFILE_FIELD', !canEdit);
  return canEdit;
};

export const checkCanEditQuizField = (questionID: number) => checkCanEditProfileField(limitedQuestions[questionID] ?? '');

/** A saved change begins the days of rest. */
export const setProfileFieldEdited = (field: string) => {
  if (LIMITED_EDIT_FIELDS.includes(field)) setEditDate(field, TimeHelpers.getCurrentServerTimeFromOffset());
};

export const setQuizFieldEdited = (questionID: number) => setProfileFieldEdited(limitedQuestions[questionID] ?? '');

/** Asks the server once after a sign-in when the member last changed what. */
export async function checkShouldFetchEditAttributes() {
  if (LIMITED_EDIT_FIELDS.every(field => getEditDate(field) !== null)) return;
  try {
    const reply = await PrivateAPIAdapter.getUserEditAttributes();
    if (reply?.status !== 'OK' || !Array.isArray(reply.data)) return;
    const dates = new Map(reply.data.map(({attribute_name, updated_on}) => [attribute_name, updated_on]));
    for (const field of LIMITED_EDIT_FIELDS) setEditDate(field, new Date(dates.get(field) ?? DEFAULT_DATE).getTime());
  } catch (error) {
    getCrashlyticsStore().logError(error, 'ERROR - checkShouldFetchEditAttributes', {});
  }
}
