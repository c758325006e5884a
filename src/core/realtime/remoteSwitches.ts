import {EMPTY, map, type Observable} from 'rxjs';
import {getAppConfig} from '../../config/AppConfig';
import type {RealtimeValue} from '../../platform/storage/realtimeDatabase';
import {reduce} from '../reduce';
import {listenTo} from './realtimeAccess';

const readSwitch = (path: string, isOn: (record: Record<string, unknown>) => boolean): Observable<boolean> => {
  const {additionalDataDB} = getAppConfig().firebase.databasesUrls;
  return (listenTo(path, {databaseURL: additionalDataDB}) ?? EMPTY).pipe(
    map(({data}: {data: RealtimeValue}) => reduce(() => isOn((data ?? {}) as Record<string, unknown>), false)),
  );
};

const matchesPlatform = (platform: unknown) => platform === 'ALL' || platform === getAppConfig().platform;

const matchesVersion = (versions: unknown) =>
  versions === 'ALL' || (typeof versions === 'string' && versions.split(',').includes(getAppConfig().version.builtInVersion));

/** Must this build be updated? */
export const isUpdatable$$ = (version: string) =>
  readSwitch(
    `versions/${version}/`,
    ({isUpdatable, status, platform}) => Boolean(isUpdatable) && status === 'new_version_required' && matchesPlatform(platform),
  );

/** Is this build under maintenance? */
export const isAppUnderMaintenance$$ = () =>
  readSwitch('u_maintenance', ({active, platform, versions}) => Boolean(active) && matchesPlatform(platform) && matchesVersion(versions));
