/** What a device's position or network address tells of its place. Stored as it stands. */
export type LocationData = {latitude: number; longitude: number; cityName: string; countryCode: string; countryName: string};

export const NO_LOCATION: LocationData = {latitude: 0, longitude: 0, cityName: '', countryCode: '', countryName: ''};
