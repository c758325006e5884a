import {readBuildSettings} from './buildSettings';

const loadWith = (mode: string) => {
  let loaded!: typeof import('./AppConfig');
  jest.isolateModules(() => {
    jest.doMock('../platform/device/installedSettings', () => ({
      getInstalledSettings: () => ({...readBuildSettings({}), RELEASE_MODE: mode}),
    }));
    loaded = require('./AppConfig');
  });
  return loaded;
};

test.each([
  ['development', 'development', 'testing', false, 0],
  ['staging', 'staging', 'testing', false, 0],
  ['prodTesting', 'prodTesting', 'staging', true, 0],
  ['production', 'production', 'staging', true, 0],
  ['toString', 'preprod', 'testing', false, 1],
])('mode %s', (mode, name, firebaseEnv, isProduction, complaints) => {
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  const {getAppConfig, getEnvConfig} = loadWith(mode);
  expect(getEnvConfig()).toBe(name);
  expect(getAppConfig()).toMatchObject({firebaseEnv, isProduction});
  expect(getAppConfig()).toBe(getAppConfig());
  expect(complain).toHaveBeenCalledTimes(complaints);
});

test('a production build names the settings it lacks', () => {
  const given = Object.fromEntries(Object.keys(readBuildSettings({})).map(name => [name, 'given']));
  expect(readBuildSettings({...given, RELEASE_MODE: 'production'}).API_URL).toBe('given');
  expect(() => readBuildSettings({...given, RELEASE_MODE: 'production', STORE_KEY: ''})).toThrow('STORE_KEY');
});
