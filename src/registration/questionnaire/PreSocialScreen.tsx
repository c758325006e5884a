import {useEffect} from 'react';
import {PictureSourceSheet} from '../../profiles/upload/PictureSourceSheet';
import {Layers} from '../../shell/popups/Layers';
import {FieldArea} from '../../ui/layout/FieldArea';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {DescriptionEditorOverlay} from '../descriptionStep/DescriptionEditorOverlay';
import {PreSocialFooter} from '../frame/PreSocialFooter';
import {QuestionSlideContainer} from '../frame/QuestionSlideContainer';
import {QuestionTitleBlock} from '../frame/QuestionTitleBlock';
import {RegistrationHeader} from '../frame/RegistrationHeader';
import {RegistrationHelpMenu} from '../frame/RegistrationHelpMenu';
import {RegistrationProgressBar} from '../frame/RegistrationProgressBar';
import {PreSocialQuestionBody} from '../questions/PreSocialQuestionBody';
import {getPreSocialStore} from './PreSocialStore';
import {getQuestionHeading} from './questionTexts';

/** A new member answers one question after the other. */
export const PreSocialScreen = withLiteObserverAndTheme(function PreSocialScreen({theme}) {
  const {presocialQuestion, isLocationLoading, start} = getPreSocialStore();
  useEffect(() => void start(), []);

  const name = presocialQuestion?.name ?? '';
  const {text, subText} = getQuestionHeading(presocialQuestion);
  return (
    <Layers>
      <FullScreenBackgroundFrame>
        <RegistrationHeader title="QUESTIONS" shouldShowMenuButton />
        <Spacer top={2.3 * theme.unitY} />
        <RegistrationProgressBar />
        <FieldArea height={134.8}>
          <Spacer top={6.6 * theme.unitY} />
          <QuestionTitleBlock state={name} text={text} subText={subText} />
          <QuestionSlideContainer>
            <PreSocialQuestionBody state={name} />
          </QuestionSlideContainer>
        </FieldArea>
        {presocialQuestion && <PreSocialFooter />}
        <LoadingOverlay show={isLocationLoading || !presocialQuestion} />
        <RegistrationHelpMenu />
      </FullScreenBackgroundFrame>
      <PictureSourceSheet />
      <DescriptionEditorOverlay />
    </Layers>
  );
});
