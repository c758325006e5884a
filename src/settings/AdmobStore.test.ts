import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {adsConsent} from '../platform/system/adsConsent';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getAdmobStore} from './AdmobStore';

test.each([
  ['a woman', 'f', {data: {isActive: true}}, {asked: 0, isActive: true, hasForm: false}],
  ['a country without advertisements', 'm', {data: {isActive: false}}, {asked: 0, isActive: false, hasForm: false}],
  ['no answer', 'm', undefined, {asked: 1, isActive: true, hasForm: true}],
])('ads preferences: %s', async (_case, gender, reply, {asked, isActive, hasForm}) => {
  const store = getAdmobStore();
  store.setIsAdActiveFromMysql(true);
  getPersonalStore().editProfileValueInStore('basic_info', 'gender', gender);
  jest.spyOn(PrivateAPIAdapter, 'getAdActive').mockResolvedValue(reply);
  const ask = jest.spyOn(adsConsent, 'requestInfoUpdate').mockResolvedValue({isConsentFormAvailable: true});
  await store.getIsAdActive();
  await new Promise(resolve => setTimeout(resolve));
  expect(ask).toHaveBeenCalledTimes(asked);
  expect([store.isAdActiveFromMysql, store.consentFormAvailable]).toEqual([isActive, hasForm]);
});
