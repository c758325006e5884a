import {languageNames, languages} from '../../src/config/languages';
import {bySex, type Option, options} from './options';

type Question = {
  id: number;
  name: string;
  state: 'build_profile' | 'quiz' | 'upload' | 'about_you';
  /** Arabic, English, French, Turkish; "a|b" is said to a man, then to a woman. */
  ask: [string, string, string, string];
  hint?: [string, string, string, string];
  answers?: Option[];
  allowed?: number;
};

const quiz = (id: number, ask: Question['ask'], answers: Option[], allowed = 1): Question => ({
  id,
  name: 'tickBoxQuestion',
  state: 'quiz',
  ask,
  answers,
  allowed,
});
const profile = (id: number, name: string, ask: Question['ask'], answers?: Option[]): Question => ({
  id,
  name,
  state: 'build_profile',
  ask,
  answers,
});
const choices = (...texts: [string, string, string, string][]): Option[] => texts.map((text, index) => [String(index + 1), '', ...text]);

/** The application knows some steps by their place: education and work are the fifth and sixth, the description is the last. */
const questions: Question[] = [
  profile(
    1,
    'gender',
    ['هل أنت رجل أم امرأة؟', 'Are you a man or a woman?', 'Êtes-vous un homme ou une femme\u00a0?', 'Erkek misiniz, kadın mı?'],
    [
      ['m', '', 'رجل', 'A man', 'Un homme', 'Erkek'],
      ['f', '', 'امرأة', 'A woman', 'Une femme', 'Kadın'],
    ],
  ),
  profile(2, 'age', ['كم عمرك؟', 'How old are you?', 'Quel âge avez-vous\u00a0?', 'Kaç yaşındasınız?']),
  profile(
    3,
    'location',
    ['أين تعيش؟|أين تعيشين؟', 'Where do you live?', 'Où habitez-vous\u00a0?', 'Nerede yaşıyorsunuz?'],
    [
      [
        '1',
        '',
        'استخدم موقعي الحالي|استخدمي موقعي الحالي',
        'Use my current position',
        'Utiliser ma position actuelle',
        'Şu anki konumumu kullan',
      ],
      [
        '2',
        '',
        'حدد الموقع من الإنترنت|حددي الموقع من الإنترنت',
        'Find it by my connection',
        'Trouver par ma connexion',
        'Bağlantımdan bul',
      ],
    ],
  ),
  profile(4, 'country_of_origin', [
    'ما هو بلدك الأصلي؟',
    'Which country are you from?',
    'De quel pays venez-vous\u00a0?',
    'Hangi ülkedensiniz?',
  ]),
  quiz(
    84,
    ['ما هو مستواك التعليمي؟', 'What is your education?', 'Quel est votre niveau d’études\u00a0?', 'Eğitiminiz nedir?'],
    options.EDUCATION as Option[],
  ),
  quiz(
    108,
    ['ما هو عملك؟', 'What is your work?', 'Quel est votre travail\u00a0?', 'Ne iş yapıyorsunuz?'],
    (options.WORK as Option[]).filter(([code]) => code !== '6'),
  ),
  profile(
    5,
    'marital_status',
    ['ما هي حالتك الاجتماعية؟', 'What is your marital status?', 'Quelle est votre situation familiale\u00a0?', 'Medeni durumunuz nedir?'],
    options.MARITAL_STATUS as Option[],
  ),
  profile(
    71,
    'marriage_readiness',
    [
      'متى تود الزواج؟|متى تودين الزواج؟',
      'When would you like to marry?',
      'Quand souhaitez-vous vous marier\u00a0?',
      'Ne zaman evlenmek istersiniz?',
    ],
    options.MARRIAGE_READINESS as Option[],
  ),
  profile(
    6,
    'religion_subreligion',
    ['ما هي ديانتك؟', 'What is your religion?', 'Quelle est votre religion\u00a0?', 'Dininiz nedir?'],
    options.RELIGION as Option[],
  ),
  profile(7, 'height', ['كم طولك؟', 'How tall are you?', 'Combien mesurez-vous\u00a0?', 'Boyunuz kaç?']),
  profile(8, 'weight', ['كم وزنك؟', 'How much do you weigh?', 'Combien pesez-vous\u00a0?', 'Kilonuz kaç?']),
  quiz(
    203,
    ['ما مدى مواظبتك على الصلاة؟', 'How often do you pray?', 'À quelle fréquence priez-vous\u00a0?', 'Ne sıklıkla namaz kılarsınız?'],
    options.PRAY_FREQUENCY as Option[],
  ),
  quiz(
    118,
    [
      'أي نوع من الزواج تريد؟|أي نوع من الزواج تريدين؟',
      'Which kind of marriage do you want?',
      'Quel type de mariage souhaitez-vous\u00a0?',
      'Nasıl bir evlilik istiyorsunuz?',
    ],
    options.RELATION as Option[],
  ),
  quiz(
    109,
    [
      'أين تود السكن بعد الزواج؟|أين تودين السكن بعد الزواج؟',
      'Where would you live after the wedding?',
      'Où vivriez-vous après le mariage\u00a0?',
      'Evlendikten sonra nerede yaşarsınız?',
    ],
    choices(
      ['في بيت مستقل', 'In a home of our own', 'Dans notre propre logement', 'Kendi evimizde'],
      ['مع العائلة', 'With the family', 'Avec la famille', 'Aileyle birlikte'],
      ['لا فرق عندي', 'Either is fine', 'Peu importe', 'Fark etmez'],
    ),
  ),
  quiz(202, ['هل تدخن؟|هل تدخنين؟', 'Do you smoke?', 'Fumez-vous\u00a0?', 'Sigara içiyor musunuz?'], options.SMOKE as Option[]),
  quiz(
    211,
    ['هل تشرب الكحول؟|هل تشربين الكحول؟', 'Do you drink alcohol?', 'Buvez-vous de l’alcool\u00a0?', 'Alkol kullanıyor musunuz?'],
    choices(['نعم', 'Yes', 'Oui', 'Evet'], ['أحياناً', 'Sometimes', 'Parfois', 'Bazen'], ['لا', 'No', 'Non', 'Hayır']),
  ),
  quiz(
    212,
    [
      'هل تأكل الحلال فقط؟|هل تأكلين الحلال فقط؟',
      'Do you eat halal food only?',
      'Mangez-vous uniquement halal\u00a0?',
      'Yalnızca helal mi yersiniz?',
    ],
    choices(
      ['نعم، دائماً', 'Yes, always', 'Oui, toujours', 'Evet, her zaman'],
      ['في أغلب الأحيان', 'Most of the time', 'La plupart du temps', 'Çoğu zaman'],
      ['لا', 'No', 'Non', 'Hayır'],
    ),
  ),
  quiz(
    117,
    [
      'هل تنتمي إلى قبيلة؟|هل تنتمين إلى قبيلة؟',
      'Do you belong to a tribe?',
      'Appartenez-vous à une tribu\u00a0?',
      'Bir aşirete mensup musunuz?',
    ],
    options.TRIBE as Option[],
  ),
  quiz(
    110,
    ['ما هو لون بشرتك؟', 'What is your skin colour?', 'Quelle est votre couleur de peau\u00a0?', 'Ten renginiz nedir?'],
    options.SKIN_COLOR as Option[],
  ),
  quiz(
    307,
    [
      'ما هي اللغات التي تتحدثها؟|ما هي اللغات التي تتحدثينها؟',
      'Which languages do you speak?',
      'Quelles langues parlez-vous\u00a0?',
      'Hangi dilleri konuşuyorsunuz?',
    ],
    options.LANGUAGE as Option[],
    5,
  ),
  quiz(
    302,
    [
      'هل تريد أطفالاً؟|هل تريدين أطفالاً؟',
      'Would you like to have children?',
      'Souhaitez-vous avoir des enfants\u00a0?',
      'Çocuk istiyor musunuz?',
    ],
    choices(
      ['نعم', 'Yes', 'Oui', 'Evet'],
      ['ربما لاحقاً', 'Perhaps later', 'Peut-être plus tard', 'Belki ileride'],
      ['لا', 'No', 'Non', 'Hayır'],
    ),
  ),
  quiz(
    112,
    [
      'كيف تقضي وقت فراغك؟|كيف تقضين وقت فراغك؟',
      'How do you spend your free time?',
      'Comment passez-vous votre temps libre\u00a0?',
      'Boş zamanınızı nasıl geçirirsiniz?',
    ],
    choices(
      ['مع العائلة', 'With my family', 'En famille', 'Ailemle'],
      ['القراءة', 'Reading', 'La lecture', 'Kitap okuyarak'],
      ['الرياضة', 'Sports', 'Le sport', 'Sporla'],
      ['السفر', 'Travelling', 'Les voyages', 'Seyahatle'],
      ['الطبخ', 'Cooking', 'La cuisine', 'Yemek yaparak'],
    ),
    3,
  ),
  quiz(
    301,
    [
      'ما أهم ما في الزواج؟',
      'What matters most in a marriage?',
      'Qu’est-ce qui compte le plus dans un mariage\u00a0?',
      'Evlilikte en önemli şey nedir?',
    ],
    choices(
      ['الاحترام', 'Respect', 'Le respect', 'Saygı'],
      ['الحوار', 'Talking openly', 'Le dialogue', 'Konuşabilmek'],
      ['الدين', 'Faith', 'La foi', 'İnanç'],
      ['المودة', 'Affection', 'La tendresse', 'Sevgi'],
    ),
    2,
  ),
  quiz(
    306,
    ['المدينة أم الريف؟', 'Town or countryside?', 'Ville ou campagne\u00a0?', 'Şehir mi, kırsal mı?'],
    choices(
      ['المدينة', 'Town', 'Ville', 'Şehir'],
      ['الريف', 'Countryside', 'Campagne', 'Kırsal'],
      ['لا فرق عندي', 'Either is fine', 'Peu importe', 'Fark etmez'],
    ),
  ),
  {
    id: 9,
    name: 'uploadPicture',
    state: 'upload',
    ask: ['أضف صورتك|أضيفي صورتك', 'Add your picture', 'Ajoutez votre photo', 'Fotoğrafınızı ekleyin'],
    hint: [
      'تبقى صورتك ضبابية حتى تسمح بإظهارها|تبقى صورتك ضبابية حتى تسمحي بإظهارها',
      'It stays blurred until you reveal it',
      'Elle reste floue jusqu’à ce que vous la dévoiliez',
      'Siz izin verene kadar bulanık kalır',
    ],
  },
  {
    id: 10,
    name: 'about_you',
    state: 'about_you',
    ask: ['تحدث عن نفسك|تحدثي عن نفسك', 'Tell us about yourself', 'Parlez-nous de vous', 'Kendinizden bahsedin'],
  },
];

const LAST_LEVEL = 24;

const textsFor = (texts: string[], sex: 0 | 1) =>
  Object.fromEntries(languages.map((language, index) => [language, bySex(texts[index] ?? '')[sex]]));

const answerTexts = ([, , ...texts]: Option) =>
  Object.fromEntries(
    languages.flatMap((language, index) => {
      const [male, female] = bySex(texts[index] ?? '');
      return [
        [`answer_male_${languageNames[language]}`, male],
        [`answer_female_${languageNames[language]}`, female],
      ];
    }),
  );

/** The registration questionnaire, keyed by order. */
export const questionnaire = Object.fromEntries(
  questions.map(({id, name, state, ask, hint = ['', '', '', ''], answers = [], allowed = 1}, order) => [
    order,
    {
      id,
      name,
      state,
      order,
      level: Math.min(order, LAST_LEVEL),
      allowed_answers: allowed,
      possible_answers: answers.map((answer, answer_order) => ({answer_id: answer[0], answer_order, ...answerTexts(answer)})),
      question_text_male: textsFor(ask, 0),
      question_text_female: textsFor(ask, 1),
      sub_question_text_male: textsFor(hint, 0),
      sub_question_text_female: textsFor(hint, 1),
    },
  ]),
);

export const MARRIAGE_READINESS = 71;
const profileQuestions = questions.filter(({id, state}) => state === 'quiz' || id === MARRIAGE_READINESS);

export const quizQuestions = profileQuestions.map(({id, ask, allowed = 1}) => ({
  question_id: id,
  question_type: allowed > 1 ? 2 : 0,
  allowed_answers: allowed,
  question_text: ask[1],
  ...Object.fromEntries(
    languages.flatMap((language, index) => {
      const [male, female] = bySex(ask[index] ?? '');
      return [
        [`question_male_${languageNames[language]}`, male],
        [`question_female_${languageNames[language]}`, female],
      ];
    }),
  ),
}));

export const quizAnswers = (chosen: Record<string, string[]>) =>
  profileQuestions.flatMap(({id, answers = []}) =>
    answers.map(answer => ({
      question_id: id,
      answer_value: answer[0],
      is_answered: chosen[id]?.includes(answer[0]) ? 1 : 0,
      answer_text: bySex(answer[3])[0],
      ...answerTexts(answer),
    })),
  );
