import {AppTranslations} from '../../i18n/AppTranslations';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getSplachScreenStore} from '../../shell/splash/SplachScreenStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {QuestionTitleBlock} from '../frame/QuestionTitleBlock';
import {RegistrationHeader} from '../frame/RegistrationHeader';
import {RegistrationHelpMenu} from '../frame/RegistrationHelpMenu';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {PictureConditionsLink} from './PictureConditionsLink';

const samples = {
  m: {gulf: vt7Images.ManGCC, other: vt7Images.ManModern},
  f: {gulf: vt7Images.WomanGCC, other: vt7Images.WomanModern},
};

const getSample = () => {
  const {myProfile, isUserGCC} = getPersonalStore();
  const gender = myProfile.basic_info.gender || getPreSocialStore().presocialBPAnswers.gender;
  if (getSplachScreenStore().showSplachScreen || (gender !== 'm' && gender !== 'f')) return undefined;
  return samples[gender][isUserGCC ? 'gulf' : 'other'];
};

const UploadTutorialAvatar = withLiteObserverAndTheme(function UploadTutorialAvatar({theme}) {
  const {unitX, unitY, childX, childY} = theme;
  const sample = getSample();
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 85 * unitY, justifyContent: 'center'}}>
      {sample && <Vt7Image source={sample} resizeMode="contain" style={{width: 83 * childX, height: 85 * childY}} />}
    </FlexBox>
  );
});

const UploadTutorialBody = withLiteObserverAndTheme(function UploadTutorialBody({theme}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 145 * unitY}}>
      <FlexBox fDirection="column" fAlign="center" style={{width: 99 * unitX, height: 133 * unitY, justifyContent: 'space-between'}}>
        <QuestionTitleBlock
          state="uploadPicture"
          text={AppTranslations.get('PICTURE_PREVIEW_AFTER_UPLOAD')}
          subText={AppTranslations.get('PICTURE_PREVIEW_AFTER_UPLOAD_SUBTITLE')}
        />
        <UploadTutorialAvatar />
        <PictureConditionsLink />
      </FlexBox>
    </FlexBox>
  );
});

const UploadTutorialFooter = withLiteObserverAndTheme(function UploadTutorialFooter({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const footer = {width: 108 * unitX, height: 21.5 * unitY, justifyContent: 'center', backgroundColor: newHvColors.WHITE} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={footer}>
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'ACCEPT'}}
        size="NEW_LARGE"
        isEnabled
        isLoading={false}
        text={AppTranslations.get('NEXT')}
        onPress={getModalStore().closePopUp}
      />
    </FlexBox>
  );
});

/** Before the first picture is chosen: others see it blurred. */
export const UploadTutorialModal = withLiteObserverAndTheme(function UploadTutorialModal({theme}) {
  return (
    <FullScreenBackgroundFrame>
      <RegistrationHeader title="PRIVACY_TITLE" shouldShowMenuButton />
      <Spacer top={10 * theme.unitY} />
      <UploadTutorialBody />
      <UploadTutorialFooter />
      <RegistrationHelpMenu />
    </FullScreenBackgroundFrame>
  );
});
