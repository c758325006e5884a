import {getAppFeaturesStore} from '../AppFeaturesStore';
import {getRequest} from '../api/APIPost';
import {isDefinedString} from '../checks';
import {getDynamicLinksStore} from '../DynamicLinksStore';
import {type LocationData, NO_LOCATION} from './LocationData';

type Reply = Record<string, unknown>;
type IPLocationResult = {status: 'SUCCESS' | 'ERROR'; locationData: LocationData};

const nowhere = (): IPLocationResult => ({status: 'ERROR', locationData: {...NO_LOCATION}});

/** Coordinates come as numbers or as decimal texts. */
const toDegrees = (value: unknown) => Number.parseFloat(String(value ?? 0)) || 0;
const toText = (value: unknown, fallback = '') => (typeof value === 'string' ? value : fallback);

async function askService(url: string, read: (reply: Reply) => Omit<LocationData, 'latitude' | 'longitude'>): Promise<IPLocationResult> {
  try {
    const reply = (await getRequest(url)) as Reply;
    const locationData = {latitude: toDegrees(reply.latitude), longitude: toDegrees(reply.longitude), ...read(reply)};
    const isFound = locationData.latitude !== 0 && locationData.longitude !== 0 && isDefinedString(locationData.countryCode);
    return {status: isFound ? 'SUCCESS' : 'ERROR', locationData};
  } catch {
    return nowhere();
  }
}

export const getLocationDataFromIPGeolocation = () =>
  askService(getDynamicLinksStore().ipGeolocationURL, reply => ({
    cityName: toText(reply.city),
    countryCode: toText(reply.country_code2),
    countryName: toText(reply.country_name),
  }));

/** This service knows no city, only the country's capital. */
export const getLocationDataFromAPIIP = () =>
  askService(getDynamicLinksStore().apiipURL, reply => ({
    cityName: toText(reply.capital, 'NO_CITY'),
    countryCode: toText(reply.countryCode),
    countryName: toText(reply.countryName),
  }));

/** One service is asked, whichever the server has switched on first. */
export async function getLocationDataFromIP(): Promise<IPLocationResult> {
  const {isIpgeolocationEnabled, isApiipEnabled} = getAppFeaturesStore();
  if (isIpgeolocationEnabled) return getLocationDataFromIPGeolocation();
  return isApiipEnabled ? getLocationDataFromAPIIP() : nowhere();
}
