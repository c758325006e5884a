import {getInstalledSettings} from '../platform/device/installedSettings';
import {type AppConfig, type EnvironmentName, environments} from './environments';

export type {AppConfig};

export const releaseConfigurationMode = (): string => getInstalledSettings().RELEASE_MODE;

const isKnown = (name: string): name is EnvironmentName => Object.hasOwn(environments, name);

export const getEnvConfig = (): EnvironmentName | 'preprod' => {
  const mode = releaseConfigurationMode();
  return isKnown(mode) ? mode : 'preprod';
};

const chooseRecord = () => {
  const name = getEnvConfig();
  if (name !== 'preprod') return environments[name]();
  console.error(`Environment set to unexpected value ${name} in config/index`);
  return environments.staging();
};

let config: AppConfig | undefined;
export const getAppConfig = (): AppConfig => (config ??= chooseRecord());
