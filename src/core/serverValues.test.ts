import {getAppConfig} from '../config/AppConfig';
import {AppFeaturesStore} from './AppFeaturesStore';
import {PublicAPIAdapter} from './api/PublicAPIAdapter';
import {DynamicLinksStore} from './DynamicLinksStore';
import {MMKVStorageAdapter} from './storage/MMKVStorageAdapter';

test('links of this platform replace the configured ones, the last of a name first', async () => {
  const link = (name: string, url: string, platform = getAppConfig().platform) => ({platform, name, url});
  jest.spyOn(PublicAPIAdapter, 'getDynamicLinks').mockResolvedValue({
    data: {
      result: [
        link('apiipL', 'https://other'),
        link('domainURL', 'https://first'),
        link('domainURL', ''),
        link('recaptchaType', 'OFF', 'ios'),
        link('position_splashscreen_full', 'eid.jpeg'),
      ],
    },
  });
  const links = new DynamicLinksStore();
  expect(links.recaptchaType).toBe('OPTIONAL');
  const {ipGeolocationURL} = links;
  await links.getDynamicLinks();
  expect(links).toMatchObject({apiipURL: 'https://other', ipGeolocationURL, domainURL: getAppConfig().durl, recaptchaType: 'ON'});
  expect(links.specialEventPicture).toBe(`${getAppConfig().specialDesignURL}eid.jpeg`);
});

test('features follow the last entry of their name, and a failed call changes nothing', async () => {
  const call = jest.spyOn(PublicAPIAdapter, 'getAppFeatures');
  const features = new AppFeaturesStore();
  const load = async (list: [string, unknown][]) => {
    call.mockResolvedValue({data: {features: list.map(([feature_name, active]) => ({feature_name, active: active as number}))}});
    await features.getAppFeatures();
  };
  await load([
    ['sms', 1],
    ['sms', 0],
    ['peerDescription', '1'],
    ['halviras_v2', 1],
    ['specialEventNew', 1],
  ]);
  expect(features).toMatchObject({isSMSActive: false, isPeerDescriptionActive: false, isHalvirasEnabled: true});
  call.mockResolvedValue({operationStatus: 'ERROR'});
  await features.getAppFeatures();
  expect(features.isHalvirasEnabled).toBe(true);
  expect(MMKVStorageAdapter.cacheCallGetIsSpecialEvent()).toBe(true);
  await load([['unknown', 1]]);
  expect(features.isHalvirasEnabled).toBe(false);
  expect(MMKVStorageAdapter.cacheCallGetIsSpecialEvent()).toBe(false);
});
