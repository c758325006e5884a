import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {delay} from '../../core/delay';
import {getLocationDataFromIP} from '../../core/location/ipLocation';
import {type LocationData, NO_LOCATION} from '../../core/location/LocationData';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {deviceLocation, type Position} from '../../platform/device/location';
import {getPreSocialStore} from '../../registration/questionnaire/PreSocialStore';
import {getAppState} from '../../shell/AppState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getPersonalStore} from './PersonalStore';

/** The signed-in application, the registration questionnaire, or before and outside of both. */
type LocationMode = 'SOCIAL' | 'PRESOCIAL' | 'PUBLIC';
type Residence = {countryCode?: string; residenceCity?: string};
type FoundLocation = Position & Partial<LocationData>;

const ATTEMPTS = 11;
const PAUSE = 1500;
const POSITION_OPTIONS = {timeout: 10_000, maximumAge: 10_000};
const NO_POSITION: Position = {latitude: 0, longitude: 0};

/** A coordinate of exactly 0 counts as missing. */
const isFix = ({latitude, longitude}: Position) => latitude !== 0 && longitude !== 0;

export class LocationModel {
  /** Takes a fix and applies it. Both coordinates are 0 when there is none or when the server refused it. */
  async setLocationFromGPS(mode: LocationMode): Promise<FoundLocation> {
    // The system's dialogs would otherwise look like a return to the application.
    getAppState().setShouldBlockAppState(true);
    const position = await this.getLocationFromGPS();
    if (!isFix(position)) return this.setLocationError();
    // Whatever the system asked is answered: the next return is a real one.
    getAppState().setShouldBlockAppState(false);
    const found =
      mode === 'SOCIAL' ? await this.handleSetLocationDataFromSocial(position) : this.handleSetLocationDataFromPresocial(position);
    if (isFix(found)) MMKVStorageAdapter.cacheCallSetIsLocationFromGPS(getPersonalStore().userID, true);
    return found;
  }

  /** The place of the device's network address. The first valid answer is kept until the member signs out. */
  async setLocationFromIP(mode: LocationMode): Promise<LocationData | undefined> {
    if (mode === 'SOCIAL') return undefined;
    const stored = MMKVStorageAdapter.cacheCallGetIPLocationData();
    if (stored !== 'ERROR') {
      await this.setUserLocation(stored);
      return stored;
    }
    const {status, locationData} = await getLocationDataFromIP();
    if (status === 'SUCCESS') {
      await this.setUserLocation(locationData);
      MMKVStorageAdapter.cacheCallSetIPLocationData(locationData);
    }
    return locationData;
  }

  async setUserLocation(location: LocationData) {
    const {onChangeUserBPData} = getPreSocialStore();
    await onChangeUserBPData('residence_country', location.countryCode);
    await onChangeUserBPData('residence_city', location.cityName);
    await this.setUserLocationCoordinates(location);
    await getPersonalStore().setUserCountryCode(location.countryCode);
  }

  async setUserLocationCoordinates({latitude, longitude}: Position) {
    const {onChangeUserBPData} = getPreSocialStore();
    await onChangeUserBPData('latitude', latitude);
    await onChangeUserBPData('longitude', longitude);
  }

  async getLocationFromGPS(): Promise<Position> {
    if (!(await this.checkLocationGranted(false))) return NO_POSITION;
    return (await deviceLocation.requestLocationServices()) ? this.getDeviceLocation() : NO_POSITION;
  }

  /** Who refused the permission knows why there is no position. */
  async tellNotFound() {
    if (await this.checkLocationGranted(true)) openErrorPopUp();
  }

  async checkLocationGranted(isCheckOnly: boolean) {
    return Boolean(await getPermissionStore().hasPermission('LOCATION', isCheckOnly, 'LOCATION'));
  }

  async getDeviceLocation(): Promise<Position> {
    for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
      await delay(PAUSE, 'GET_DEVICE_LOCATION');
      const position = await this.getDeviceLocationCoordinates();
      if (isFix(position)) return position;
    }
    return NO_POSITION;
  }

  async getDeviceLocationCoordinates(): Promise<Position> {
    try {
      if (!(await this.checkLocationGranted(true))) return NO_POSITION;
      const {latitude, longitude} = await deviceLocation.getCurrentPosition(POSITION_OPTIONS);
      return {latitude: latitude ?? 0, longitude: longitude ?? 0};
    } catch {
      return NO_POSITION;
    }
  }

  setLocationError(): LocationData {
    getPreSocialStore().setIslocationLoading(false);
    getPreSocialStore().setIsGpsEnabled(false);
    return {...NO_LOCATION};
  }

  async handleSetLocationDataFromSocial({latitude, longitude}: Position): Promise<FoundLocation> {
    const {userID, myProfile} = getPersonalStore();
    const known = myProfile.nationality;
    const hasResidence = isDefinedString(known?.residence_country) && isDefinedString(known?.residence_city);
    const isFound = hasResidence && MMKVStorageAdapter.cacheCallGetIsTownFromGPS(userID);
    if (isFound && latitude === known.latitude && longitude === known.longitude) {
      return {latitude, longitude, cityName: known.residence_city, countryCode: known.residence_country, countryName: ''};
    }
    return (await this.editResidenceCity({latitude, longitude})) ? {latitude, longitude} : {...NO_LOCATION};
  }

  handleSetLocationDataFromPresocial({latitude, longitude}: Position): FoundLocation {
    getPreSocialStore().setIsGpsEnabled(true);
    void this.setUserLocationCoordinates({latitude, longitude});
    return {latitude, longitude};
  }

  /** The server finds the residence of a position and saves it. False when it didn't. */
  async editResidenceCity({latitude, longitude}: Position): Promise<boolean> {
    let isAccepted = false;
    try {
      const reply = await PrivateAPIAdapter.updateUserLocationByGPS({latitude, longitude});
      isAccepted = reply?.status === 'OK';
      const {countryCode, residenceCity} = (reply?.data as {result?: Residence} | undefined)?.result ?? {};
      if (!isAccepted || !isDefinedString(residenceCity)) return isAccepted;
      const store = getPersonalStore();
      await store.editMyProfileLocally('nationality', '', {
        ...store.myProfile.nationality,
        residence_country: countryCode,
        residence_city_name: residenceCity,
        // The next fix is compared with this one.
        residence_city: residenceCity,
        latitude,
        longitude,
      });
      MMKVStorageAdapter.cacheCallSetIsTownFromGPS(store.userID);
      await store.setUserCountryCode(countryCode);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'profile - editResidenceCity', {});
    }
    return isAccepted;
  }
}

let store: LocationModel | undefined;
export const getLocationStore = () => (store ??= new LocationModel());
