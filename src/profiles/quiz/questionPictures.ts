import type {ImageName} from '../../ui/pictures/vt7Images';

const pictures: Record<number, ImageName | [male: ImageName, other: ImageName]> = {
  71: 'CardQuizAnswerIconTearOffCalendar',
  83: 'QuizAnswerIconPlane',
  84: 'CardQuizAnswerIconGraduationCap',
  87: ['QuizAnswerIconBeard', 'QuizAnswerIconHijab'],
  100: 'QuizAnswerIconBrain',
  102: 'QuizAnswerIconBooks',
  104: ['QuizAnswerIconMoneyBag', 'QuizAnswerIconFamily'],
  108: 'CardQuizAnswerIconBriefcase',
  109: 'QuizAnswerIconHouse',
  110: 'CardQuizAnswerIconSkinTone',
  111: 'QuizAnswerIconOpenBook',
  112: 'QuizAnswerIconFootball',
  117: 'QuizAnswerIconTribesman',
  118: ['QuizAnswerIconMan', 'QuizAnswerIconWoman'],
  200: ['QuizAnswerIconBeard', 'QuizAnswerIconHijab'],
  202: 'CardQuizAnswerIconCigarette',
  203: 'CardQuizAnswerIconHands',
  205: 'CardQuizAnswerIconPaws',
  206: 'QuizAnswerChatBubble',
  210: 'QuizAnswerIconRing',
  211: 'CardQuizAnswerIconCocktailGlass',
  212: 'QuizAnswerIconFood',
  300: ['QuizAnswerIconMoneyBag', 'QuizAnswerIconHijab'],
  301: 'QuizAnswerIconRing',
  302: 'QuizAnswerIconBaby',
  303: 'QuizAnswerIconLaptop',
  304: 'QuizAnswerIconMoney',
  305: 'QuizAnswerIconJewelery',
  306: 'QuizAnswerIconFlower',
  307: 'QuizAnswerIconWorld',
  308: 'QuizAnswerIconPanadol',
};

/** `gender` is that of the member who answered. */
export const getImageSourceByQuestionID = (questionID: number, gender: string): ImageName => {
  const picture = pictures[questionID] ?? 'BanIcon';
  return typeof picture === 'string' ? picture : picture[gender === 'm' ? 0 : 1];
};
