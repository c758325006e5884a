import type {ComponentType} from 'react';
import {DescriptionChooser} from '../descriptionStep/DescriptionChooser';
import {UploadPictureQuestion} from '../pictureStep/UploadPictureQuestion';
import {CountryQuestion} from './CountryQuestion';
import {MaritalStatusQuestion, MarriageReadinessQuestion, ReligionQuestion, TickBoxQuestion} from './choiceQuestions';
import {GenderQuestion} from './GenderQuestion';
import {LocationQuestion} from './LocationQuestion';
import {AgeQuestion, HeightQuestion, WeightQuestion} from './NumberQuestion';

const questions: Record<string, ComponentType> = {
  gender: GenderQuestion,
  age: AgeQuestion,
  weight: WeightQuestion,
  height: HeightQuestion,
  tickBoxQuestion: TickBoxQuestion,
  location: LocationQuestion,
  nationality: CountryQuestion,
  country_of_origin: CountryQuestion,
  religion_subreligion: ReligionQuestion,
  marital_status: MaritalStatusQuestion,
  marital_status_for_others: MaritalStatusQuestion,
  marriage_readiness: MarriageReadinessQuestion,
  about_you: DescriptionChooser,
  uploadPicture: UploadPictureQuestion,
};

/** Where the question of that name is answered. */
export const PreSocialQuestionBody = ({state}: {state: string}) => {
  const Question = questions[state];
  return Question ? <Question /> : null;
};
