// Code points in the Fluent emoji set, by the key of the picture.
const stickers = {
  // Joy and greetings
  One: ['1f44b', '1f60a', '1f602', '1f929', '1f60e', '1f973', '1f44f', '1f44d'],
  // Affection
  Two: ['1f970', '2764-fe0f', '1f496', '1f498', '1f49e', '1f48c', '1faf6', '1f90d'],
  // Shyness, sorrow, surprise
  Three: ['1f97a', '1f62d', '1f633', '1f914', '1f605', '1f632', '1f634', '1fae3'],
  // Gifts and celebrations; the fourth category, good wishes, is drawn
  Five: ['1f48d', '1f490', '1f339', '1f381', '1f382', '2615', '1f36b', '1fad6', '1f389', '1f388', '1f9f8', '1f451'],
};

export const emojiPicks = {
  ...Object.fromEntries(
    Object.entries(stickers).flatMap(([category, picks]) => picks.map((pick, index) => [`StickersCategory${category}${index + 1}`, pick])),
  ),
  Category1Smile: '1f600',
  Category2Smile: '1f60d',
  Category3Smile: '1f622',
  Category5: '1f380',
  ThumbsUpActive: '1f44d',
  ThumbsDownActive: '1f44e',
  BanIcon: '1f6ab',
  CardQuizAnswerIconCigarette: '1f6ac',
  CardQuizAnswerIconHeartWithArrow: '1f498',
  CardQuizAnswerIconBriefcase: '1f4bc',
  CardQuizAnswerIconWeight: '2696-fe0f',
  CardQuizAnswerIconWrappedGift: '1f381',
  CardQuizAnswerIconReligion: '1f54c',
  CardQuizAnswerIconCocktailGlass: '1f379',
  CardQuizAnswerIconTearOffCalendar: '1f4c6',
  CardQuizAnswerIconHeight: '1f4cf',
  CardQuizAnswerIconHands: '1f932',
  QuizAnswerIconBrain: '1f9e0',
  QuizAnswerIconPlane: '2708-fe0f',
  QuizAnswerIconBooks: '1f4da',
  QuizAnswerIconMoneyBag: '1f4b0',
  QuizAnswerIconOpenBook: '1f4d6',
  QuizAnswerIconFootball: '26bd',
  QuizAnswerIconFood: '1f958',
  QuizAnswerIconFlower: '1f339',
  QuizAnswerIconHouse: '1f3e1',
  QuizAnswerIconJewelery: '1f48e',
  QuizAnswerIconLaptop: '1f4bb',
  QuizAnswerIconMoney: '1f4b5',
  QuizAnswerIconWorld: '1f30d',
  QuizAnswerIconPanadol: '1f48a',
  QuizAnswerIconRing: '1f48d',
  QuizAnswerChatBubble: '1f4ac',
  LanguageFlagAR: '1f1f8-1f1e6',
  LanguageFlagEN: '1f1ec-1f1e7',
  LanguageFlagFR: '1f1eb-1f1f7',
  LanguageFlagTR: '1f1f9-1f1f7',
};
