import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getLocationStore} from '../../profiles/own/LocationModel';
import {getPreSocialStore} from '../questionnaire/PreSocial';
import {registerAnonymous} from './registerAnonymous';

const personal = {user_id: 7, uuid: 'u', access_token: 't', state: 'build_profile'};

test.each([
  ['takes the account that it has made', 'Bilal', ['Bilal']],
  ['asks for another account under another name', 'Hamza', ['Bilal', 'Hamza']],
])('whoever got no answer %s', async (_case, second, asked) => {
  jest.spyOn(getLocationStore(), 'setLocationFromIP').mockResolvedValue(undefined);
  jest.spyOn(getPreSocialStore(), 'loadData').mockResolvedValue();
  jest.spyOn(PublicAPIAdapter, 'checkIfDeviceIDLinked').mockResolvedValue({status: 'OK', data: {result: {uuid: 'u', isSignedOut: 0}}});
  jest.spyOn(PublicAPIAdapter, 'loginByUUID').mockResolvedValue({status: 'OK', data: {personal}} as never);
  const register = jest.spyOn(PublicAPIAdapter, 'anonymousRegisterWithRecaptcha').mockResolvedValueOnce({});
  register.mockResolvedValue({status: 'OK', data: {personal}} as never);
  expect(await registerAnonymous('Bilal')).toMatchObject({status: 'ERROR'});
  expect(await registerAnonymous(second)).toBeNull();
  expect(register.mock.calls.map(([{username}]) => username)).toEqual(asked);
});
