import {languageNames} from '../../src/config/languages';

/** [code, text key, Arabic, English, French, Turkish]; "a|b" is worded for a man, then for a woman. */
export type Option = [code: string, key: string, arabic: string, english: string, french: string, turkish: string];

export const options = {
  MARITAL_STATUS: [
    ['single', 'MARITAL_STATUS_1', 'أعزب|عزباء', 'Single', 'Célibataire', 'Bekar'],
    [
      'divorce',
      'MARITAL_STATUS_2',
      'مطلق بدون أولاد|مطلقة بدون أولاد',
      'Divorced without kids',
      'Divorcé sans enfants|Divorcée sans enfants',
      'Boşanmış, çocuksuz',
    ],
    [
      'divorce_with_children',
      'MARITAL_STATUS_3',
      'مطلق ولديه أولاد|مطلقة ولديها أولاد',
      'Divorced with kid(s)',
      'Divorcé avec enfant(s)|Divorcée avec enfant(s)',
      'Boşanmış, çocuklu',
    ],
    [
      'widower',
      'MARITAL_STATUS_4',
      'أرمل بدون أولاد|أرملة بدون أولاد',
      'Widower without kids|Widow without kids',
      'Veuf sans enfants|Veuve sans enfants',
      'Dul, çocuksuz',
    ],
    [
      'widower_with_children',
      'MARITAL_STATUS_6',
      'أرمل ولديه أولاد|أرملة ولديها أولاد',
      'Widower with kid(s)|Widow with kid(s)',
      'Veuf avec enfant(s)|Veuve avec enfant(s)',
      'Dul, çocuklu',
    ],
    ['married', 'MARITAL_STATUS_5', 'متزوج|متزوجة', 'Married', 'Marié|Mariée', 'Evli'],
  ],
  EDUCATION: [
    ['1', 'EDUCATION_1', 'أقل من الثانوية', 'Less than High School', 'Inférieur au lycée', 'Liseden az'],
    ['2', 'EDUCATION_2', 'الثانوية العامة', 'High School', 'Lycée', 'Lise'],
    ['3', 'EDUCATION_3', 'بكالوريوس', 'Bachelor', 'Licence', 'Lisans'],
    ['5', 'EDUCATION_4', 'ماجستير', 'Master', 'Master', 'Yüksek lisans'],
    ['6', 'EDUCATION_5', 'دكتوراه', 'PhD', 'Doctorat', 'Doktora'],
  ],
  WORK: [
    ['1', 'WORK_1', 'طالب|طالبة', 'A student', 'Étudiant|Étudiante', 'Öğrenci'],
    ['2', 'WORK_2', 'موظف|موظفة', 'An employee', 'Employé|Employée', 'Çalışan'],
    ['3', 'WORK_3', 'مدير|مديرة', 'A manager / director', 'Directeur|Directrice', 'Yönetici'],
    ['4', 'WORK_4', 'بلا عمل', 'Unemployed', 'Sans emploi', 'İşsiz'],
    ['5', 'WORK_5', 'متقاعد|متقاعدة', 'Retired', 'Retraité|Retraitée', 'Emekli'],
    ['6', 'WORK_6', 'بدون إجابة', 'I prefer not to answer', 'Je préfère ne pas répondre', 'Cevap vermek istemiyorum'],
    ['7', 'WORK_7', 'موظف أول|موظفة أولى', 'A senior employee', 'Cadre supérieur|Cadre supérieure', 'Kıdemli çalışan'],
  ],
  INCOME: [
    ['1', 'INCOME_1', 'مرتفع', 'High', 'Élevé', 'Yüksek'],
    ['2', 'INCOME_2', 'متوسط', 'Medium', 'Moyen', 'Orta'],
    ['3', 'INCOME_3', 'منخفض', 'Low', 'Faible', 'Düşük'],
  ],
  LANGUAGE: [
    ['1', 'LANGUAGE_1', 'العربية', 'Arabic', 'Arabe', 'Arapça'],
    ['2', 'LANGUAGE_2', 'الإنجليزية', 'English', 'Anglais', 'İngilizce'],
    ['3', 'LANGUAGE_3', 'الفرنسية', 'French', 'Français', 'Fransızca'],
    ['4', 'LANGUAGE_4', 'الإسبانية', 'Spanish', 'Espagnol', 'İspanyolca'],
    ['5', 'LANGUAGE_5', 'التركية', 'Turkish', 'Turc', 'Türkçe'],
  ],
  MARRIAGE_READINESS: [
    ['1', 'MARRIAGE_READINESS_1', 'في أقرب وقت ممكن', 'As soon as possible', 'Dès que possible', 'En kısa zamanda'],
    ['2', 'MARRIAGE_READINESS_2', 'خلال سنة أو سنتين', 'In 1 to 2 years', "D'ici 1 à 2 ans", '1-2 yıl içinde'],
    [
      '3',
      'MARRIAGE_READINESS_3',
      'غير مستعجل|غير مستعجلة',
      'I am not in a hurry',
      'Je ne suis pas pressé|Je ne suis pas pressée',
      'Acelem yok',
    ],
  ],
  PRAY_FREQUENCY: [
    ['1', 'PRAY_FREQUENCY_1', 'يومياً', 'Daily', 'Tous les jours', 'Her gün'],
    ['2', 'PRAY_FREQUENCY_2', 'أسبوعياً', 'Weekly', 'Chaque semaine', 'Her hafta'],
    ['3', 'PRAY_FREQUENCY_3', 'أحياناً', 'Occasionally', 'De temps en temps', 'Ara sıra'],
    ['4', 'PRAY_FREQUENCY_4', 'في المناسبات الدينية', 'On religious occasions', 'Lors des fêtes religieuses', 'Dini günlerde'],
    ['5', 'PRAY_FREQUENCY_5', 'أبداً', 'Never', 'Jamais', 'Hiç'],
  ],
  RELATION: [
    ['1', 'RELATION_1', 'زواج شرعي ورسمي', 'Official - Religious', 'Officiel et religieux', 'Resmi - Dini'],
    ['2', 'RELATION_2', 'تعدد', 'Polygamous', 'Polygame', 'Çok eşli'],
    ['5', 'RELATION_5', 'زواج مدني', 'Civil', 'Civil', 'Medeni'],
    ['7', 'RELATION_7', 'مسيار', 'Misyar', 'Misyar', 'Misyar'],
  ],
  RELIGION: [
    ['muslim_other', 'RELIGION_1', 'مسلم|مسلمة', 'Muslim', 'Musulman|Musulmane', 'Müslüman'],
    ['muslim_sunnite', 'RELIGION_2', 'مسلم سني|مسلمة سنية', 'Muslim Sunni', 'Musulman sunnite|Musulmane sunnite', 'Sünni Müslüman'],
    ['muslim_shiite', 'RELIGION_3', 'مسلم شيعي|مسلمة شيعية', 'Muslim Shia', 'Musulman chiite|Musulmane chiite', 'Şii Müslüman'],
    ['other_other', 'RELIGION_4', 'غير ذلك', 'Other', 'Autre', 'Diğer'],
  ],
  SKIN_COLOR: [
    ['1', 'SKIN_COLOR_1', 'أبيض|بيضاء', 'White', 'Claire', 'Beyaz'],
    ['2', 'SKIN_COLOR_2', 'حنطي فاتح|حنطية فاتحة', 'Wheatish light', 'Mate claire', 'Açık buğday'],
    ['3', 'SKIN_COLOR_3', 'حنطي|حنطية', 'Wheatish', 'Mate', 'Buğday'],
    ['4', 'SKIN_COLOR_4', 'برونزي|برونزية', 'Bronze', 'Bronzée', 'Bronz'],
    ['5', 'SKIN_COLOR_5', 'أسمر فاتح|سمراء فاتحة', 'Light black', 'Noire claire', 'Açık siyah'],
    ['6', 'SKIN_COLOR_6', 'أسمر غامق|سمراء غامقة', 'Dark black', 'Noire foncée', 'Koyu siyah'],
  ],
  SMOKE: [
    ['1', 'SMOKE_1', 'مدخن|مدخنة', 'Smoker', 'Fumeur|Fumeuse', 'Sigara içiyor'],
    ['2', 'SMOKE_2', 'مدخن أحياناً|مدخنة أحياناً', 'Occasional smoker', 'Fumeur occasionnel|Fumeuse occasionnelle', 'Ara sıra sigara içiyor'],
    ['3', 'SMOKE_3', 'غير مدخن|غير مدخنة', 'Non-smoker', 'Non-fumeur|Non-fumeuse', 'Sigara içmiyor'],
  ],
  DRINK: [
    ['1', 'DRINK_1', 'يشرب الكحول|تشرب الكحول', 'Drinker', 'Consomme de l’alcool', 'Alkol kullanıyor'],
    ['2', 'DRINK_2', 'يشرب الكحول أحياناً|تشرب الكحول أحياناً', 'Occasional drinker', 'Alcool à l’occasion', 'Ara sıra alkol kullanıyor'],
    ['3', 'DRINK_3', 'لا يشرب الكحول|لا تشرب الكحول', 'Not a drinker', 'Pas d’alcool', 'Alkol kullanmıyor'],
  ],
  TRIBE: [
    ['0', 'TRIBE_0', 'بدون انتماء قبلي', 'No tribal affiliation', 'Sans appartenance tribale', 'Aşiret bağı yok'],
    ['1', 'TRIBE_1', 'ذو انتماء قبلي|ذات انتماء قبلي', 'Tribal affiliation', 'Appartenance tribale', 'Aşiret bağı var'],
  ],
  PROFILE_PIC: [
    ['0', 'PROFILE_PIC_0', 'لا يهم', "I don't care", 'Peu importe', 'Fark etmez'],
    ['1', 'PROFILE_PIC_1', 'مع صورة شخصية', 'With a profile picture', 'Avec une photo de profil', 'Profil fotoğraflı'],
  ],
  VEIL: [
    ['1', 'VEIL_MALE_1', 'بدون حجاب', 'No veil', 'Sans voile', 'Başı açık'],
    ['2', 'VEIL_MALE_2', 'محجبة', 'A veil', 'Voilée', 'Başörtülü'],
    ['3', 'VEIL_MALE_3', 'برقع أو نقاب أو خمار', 'A burka, niqab or khimar', 'Burqa, niqab ou khimar', 'Burka, peçe veya çarşaf'],
  ],
} satisfies Record<string, Option[]>;

/** The wording for a man and for a woman. */
export const bySex = (text: string): [male: string, female: string] => {
  const [male = '', female = male] = text.split('|');
  return [male, female];
};

const toRow = ([, key, ...texts]: Option, isAboutReader: boolean) => {
  const row: Record<string, string> = {i18n_key: key};
  for (const [index, language] of Object.values(languageNames).entries()) {
    const [aboutMan, aboutWoman] = bySex(texts[index] ?? '');
    row[`${language}_male`] = isAboutReader ? aboutMan : aboutWoman;
    row[`${language}_female`] = isAboutReader ? aboutWoman : aboutMan;
  }
  return row;
};

const {RELIGION, MARITAL_STATUS, MARRIAGE_READINESS, SMOKE, DRINK, SKIN_COLOR, TRIBE} = options;
const attributes = [RELIGION, MARITAL_STATUS, MARRIAGE_READINESS, SMOKE, DRINK, SKIN_COLOR, TRIBE] as Option[][];

/** Men search for women and read texts about women, so the sides of the filter list are swapped. */
export const filterListI18n = (Object.values(options) as Option[][]).flat().map(option => toRow(option, false));
export const userListI18n = attributes.flat().map(option => toRow(option, true));
