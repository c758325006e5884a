import {PageHeader} from '../../shell/navigation/PageHeader';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {DescriptionEditBlock} from '../description/DescriptionEditBlock';
import {DescriptionsBlock} from '../description/DescriptionsBlock';
import {ProfilePhotoHeader} from '../header/ProfilePhotoHeader';
import {MoreAboutMeLabel} from '../quiz/MoreAboutMeLabel';
import {ProfileQuizSummary} from '../quiz/ProfileQuizSummary';
import {QuizAnswersList} from '../quiz/QuizAnswersList';
import {BasicAnswersEditor} from './BasicAnswersEditor';
import {getPersonalStore} from './PersonalStore';
import {ProfileCompletionBar, ProfileCompletionPopup} from './ProfileCompletionBar';
import {ProfileEditBar} from './ProfileEditBar';
import {ProfileShortcuts} from './ProfileShortcuts';

const PersonalViewBody = withLiteObserverAndTheme(function PersonalViewBody({theme}) {
  const {userID} = getPersonalStore();
  const gap = <Spacer top={4.4 * theme.unitY} />;
  return (
    <>
      <ProfileShortcuts />
      {gap}
      <ProfileQuizSummary userID={userID} myProfile isInFullProfilePage isMatches={false} />
      {gap}
      <DescriptionsBlock userID={userID} myProfile />
      {gap}
    </>
  );
});

/** Its round corners lie over the foot of the photo. */
const PersonalEditBody = withLiteObserverAndTheme(function PersonalEditBody({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const body = {
    marginTop: -10 * unitY,
    paddingBottom: 4.4 * unitY,
    gap: 4.4 * unitY,
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
    backgroundColor: newHvColors.BACKGROUND,
  };
  return (
    <FlexBox fDirection="column" fAlign="center" style={body}>
      <BasicAnswersEditor />
      <DescriptionEditBlock />
    </FlexBox>
  );
});

const UpperPart = withLiteObserver(function UpperPart() {
  const {isEditing, userID, uuid} = getPersonalStore();
  return (
    <FlexBox fDirection="column" fAlign="center">
      <ProfileCompletionBar />
      <ProfilePhotoHeader userID={userID} userUUID={uuid} myProfile />
      {isEditing ? <PersonalEditBody /> : <PersonalViewBody />}
      <MoreAboutMeLabel />
    </FlexBox>
  );
});

/** The own profile, to look at and to edit. */
export const Personal = withLiteObserver(function Personal() {
  const {isEditing, isReady, isSaving, userID, uuid, getIfProfileLoaded} = getPersonalStore();
  return (
    <WhitePageFrame>
      <PageHeader title={isEditing ? 'EDIT_PROFILE' : 'USER_PROFILE'} />
      {getIfProfileLoaded() === 'LOADED' ? (
        <QuizAnswersList userID={userID} myProfile header={<UpperPart />} />
      ) : (
        // The settings, and the way out, are there in any case.
        <>
          <ProfilePhotoHeader userID={userID} userUUID={uuid} myProfile />
          <ProfileShortcuts />
        </>
      )}
      <ProfileCompletionPopup />
      <ProfileEditBar />
      <LoadingOverlay show={!isReady || isSaving} below="SOCIAL" />
    </WhitePageFrame>
  );
});
