/** Towns by the official label, with what the application shows in the reader's language. */
export type Place = {
  id: string;
  country: string;
  countryName: string;
  region: string;
  latitude: number;
  longitude: number;
  AR: string;
  ENG: string;
  FR: string;
  TR: string;
};

const place = (
  country: string,
  countryName: string,
  region: string,
  latitude: number,
  longitude: number,
  AR: string,
  ENG: string,
  FR = ENG,
  TR = ENG,
): Place => ({
  id: `place-${country}-${ENG.toLowerCase().replace(/\W+/g, '-')}`,
  country,
  countryName,
  region,
  latitude,
  longitude,
  AR,
  ENG,
  FR,
  TR,
});

export const places = [
  place('EG', 'Egypt', 'Cairo Governorate', 30.044, 31.236, 'القاهرة', 'Cairo', 'Le Caire', 'Kahire'),
  place('EG', 'Egypt', 'Alexandria Governorate', 31.2, 29.919, 'الإسكندرية', 'Alexandria', 'Alexandrie', 'İskenderiye'),
  place('SA', 'Saudi Arabia', 'Riyadh Province', 24.714, 46.675, 'الرياض', 'Riyadh', 'Riyad', 'Riyad'),
  place('SA', 'Saudi Arabia', 'Makkah Province', 21.485, 39.193, 'جدة', 'Jeddah', 'Djeddah', 'Cidde'),
  place('AE', 'United Arab Emirates', 'Dubai', 25.205, 55.271, 'دبي', 'Dubai', 'Dubaï', 'Dubai'),
  place('KW', 'Kuwait', 'Al Asimah', 29.376, 47.977, 'مدينة الكويت', 'Kuwait City', 'Koweït', 'Kuveyt'),
  place('JO', 'Jordan', 'Amman Governorate', 31.954, 35.911, 'عمان', 'Amman'),
  place('LB', 'Lebanon', 'Beirut', 33.894, 35.502, 'بيروت', 'Beirut', 'Beyrouth', 'Beyrut'),
  place('IQ', 'Iraq', 'Baghdad Governorate', 33.315, 44.366, 'بغداد', 'Baghdad', 'Bagdad', 'Bağdat'),
  place('MA', 'Morocco', 'Casablanca-Settat', 33.573, -7.59, 'الدار البيضاء', 'Casablanca', 'Casablanca', 'Kazablanka'),
  place('MA', 'Morocco', 'Fès-Meknès', 34.033, -5, 'فاس', 'Fez', 'Fès', 'Fes'),
  place('TN', 'Tunisia', 'Tunis', 36.806, 10.182, 'تونس', 'Tunis'),
  place('TR', 'Turkey', 'Istanbul', 41.008, 28.978, 'إسطنبول', 'Istanbul', 'Istanbul', 'İstanbul'),
  place('TR', 'Turkey', 'Bursa', 40.188, 29.061, 'بورصة', 'Bursa'),
  place('FR', 'France', 'Auvergne-Rhône-Alpes', 45.764, 4.836, 'ليون', 'Lyon'),
  place('FR', 'France', 'Île-de-France', 48.857, 2.352, 'باريس', 'Paris'),
  place('GB', 'United Kingdom', 'England', 53.481, -2.242, 'مانشستر', 'Manchester'),
  place('GB', 'United Kingdom', 'England', 51.507, -0.128, 'لندن', 'London', 'Londres', 'Londra'),
  place('DE', 'Germany', 'Berlin', 52.52, 13.405, 'برلين', 'Berlin'),
  place('DE', 'Germany', 'North Rhine-Westphalia', 50.938, 6.96, 'كولونيا', 'Cologne', 'Cologne', 'Köln'),
  place('SE', 'Sweden', 'Skåne', 55.605, 13.003, 'مالمو', 'Malmö'),
  place('US', 'United States', 'Michigan', 42.322, -83.176, 'ديربورن', 'Dearborn'),
  place('CA', 'Canada', 'Ontario', 43.653, -79.383, 'تورونتو', 'Toronto'),
  place('MY', 'Malaysia', 'Kuala Lumpur', 3.139, 101.687, 'كوالالمبور', 'Kuala Lumpur'),
  place('ID', 'Indonesia', 'West Java', -6.917, 107.619, 'باندونغ', 'Bandung'),
  place('SN', 'Senegal', 'Dakar', 14.693, -17.447, 'داكار', 'Dakar'),
];

export const placeLabel = ({ENG, region, countryName}: Place) => `${ENG}, ${region}, ${countryName}`;
