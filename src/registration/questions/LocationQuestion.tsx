import {useEffect} from 'react';
import {isDefinedString} from '../../core/checks';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getAppState} from '../../shell/AppState';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {AnswerList} from './AnswerList';

const NOT_FOUND = '-1';
const BY_DEVICE = '1';
const BY_ADDRESS = '2';

const record = (answer: string) => getPreSocialStore().onChangeUserBPData('indexLocationAnswer', answer);

/** Covers the page until the place is known. */
const locate = async (search: () => Promise<unknown>) => {
  const {setIslocationLoading} = getPreSocialStore();
  setIslocationLoading(true);
  await search().finally(() => setIslocationLoading(false));
};

const locateDevice = async () => {
  const {isGPSEnabled, isLocationLoading} = getPreSocialStore();
  if (isGPSEnabled || isLocationLoading) return record(BY_DEVICE);
  await locate(async () => {
    const {latitude, longitude} = await getLocationStore().setLocationFromGPS('PRESOCIAL');
    const isFound = latitude !== 0 && longitude !== 0;
    await record(isFound ? BY_DEVICE : NOT_FOUND);
    if (!isFound) await getLocationStore().tellNotFound();
  });
};

const locateAddress = async () => {
  const {residence_country, residence_city, latitude, longitude} = getPreSocialStore().presocialBPAnswers;
  const isKnown = isDefinedString(residence_country) && isDefinedString(residence_city) && latitude !== 0 && longitude !== 0;
  if (!isKnown) await locate(() => getLocationStore().setLocationFromIP('PRESOCIAL'));
  await record(BY_ADDRESS);
};

/** The first answer is the device's position, any other the place of its network address. */
const choose = (_value: string, index: number) => void (index === 0 ? locateDevice() : locateAddress());

export const LocationQuestion = withLiteObserverAndTheme(function LocationQuestion({theme}) {
  const {indexLocationAnswer = NOT_FOUND} = getPreSocialStore().presocialBPAnswers;
  useEffect(() => {
    getAppState().setIsInLocation(true);
    return () => getAppState().setIsInLocation(false);
  }, []);
  return (
    <FlexBox fDirection="column" fAlign="center" style={{height: 98 * theme.unitY, justifyContent: 'center'}}>
      <FlexBox fDirection="column" fAlign="center" style={{height: 35 * theme.unitY}}>
        <AnswerList selected={[String(indexLocationAnswer)]} onChoose={choose} />
      </FlexBox>
    </FlexBox>
  );
});
