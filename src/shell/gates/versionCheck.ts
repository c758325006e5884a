import {Platform} from 'react-native';
import {getAppConfig} from '../../config/AppConfig';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {reduce} from '../../core/reduce';

/** What the server says of this version. A call that fails is no answer and says nothing. */
export const requestVersionCheck = async () => {
  const reply = await PublicAPIAdapter.checkActionVersionWithUserID(getAppConfig().version.appVersion, Platform.OS);
  const read = (field: string) => reduce(() => (reply?.data as Record<string, unknown>)[field] === true, false);
  return {isAnswered: reply?.status === 'OK', needUpdate: read('needUpdate'), isUnderMaintenance: read('isUnderMaintenance')};
};
