import {isDefinedString} from '../../core/checks';
import {getOneCountry} from '../../core/location/countries';
import type {ProfileRecord} from '../../core/records/ProfileRecord';
import {getPersonalStore} from '../own/PersonalStore';
import {getPeerStore} from '../peers/PeerStore';

export const profileOf = (userID: number, myProfile: boolean) =>
  myProfile ? getPersonalStore().myProfile : getPeerStore(userID).peerProfile;

export const getResidence = ({nationality}: ProfileRecord) => {
  const {residence_country, residence_city_name, residence_city_name_back_up} = nationality ?? {};
  return {
    country: getOneCountry({by: 'CODE', code: residence_country}) ?? '',
    city: isDefinedString(residence_city_name) ? residence_city_name : (residence_city_name_back_up ?? ''),
  };
};
