import {getAppConfig} from '../../config/AppConfig';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';

/** What the server says of this version. A call that fails says nothing. */
export const requestVersionCheck = async () => {
  const {version, platform} = getAppConfig();
  const reply = await PublicAPIAdapter.checkActionVersionWithUserID(version.appVersion, platform);
  const answer = (reply?.data ?? {}) as Record<string, unknown>;
  return {
    isAnswered: reply?.status === 'OK',
    needUpdate: Number(answer.needUpdate) === 1,
    isUnderMaintenance: Number(answer.isUnderMaintenance) === 1,
  };
};
