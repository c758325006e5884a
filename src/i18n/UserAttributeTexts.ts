/*
 * Supplies the wording of the answers that members give about themselves. The keys are shared with
 * the search texts, but the sides are mirrored: under m, MARITAL_STATUS_2 reads Divorcé here and
 * Divorcée there, because here m is the man described and there he is the one searching. Taking a
 * label from the wrong table therefore shows the wrong gender, and sometimes another sentence, as
 * with TRIBE_0, which is a plain No in the search. As with the search texts, get reads the table
 * in force from the i18n store, and LG is only what that store starts with and falls back on.
 */
import {geti18nStore} from './I18nModel';
import type {OptionTextTable} from './optionLists';

/** Labels of a member's answers. A side is the gender of the member described, whoever reads them. */
export const UserAttributeTexts = {
  LG: {
    MARITAL_STATUS_1: {
      m: {AR: 'أعزب', ENG: 'Single', FR: 'Célibataire', TR: 'Bekâr'},
      f: {AR: 'عزباء', ENG: 'Single', FR: 'Célibataire', TR: 'Bekâr'},
    },
    MARITAL_STATUS_2: {
      m: {AR: 'مطلق بلا أولاد', ENG: 'Divorced without kids', FR: 'Divorcé sans enfant', TR: 'Boşanmış, çocuksuz'},
      f: {AR: 'مطلقة بلا أولاد', ENG: 'Divorced without kids', FR: 'Divorcée sans enfant', TR: 'Boşanmış, çocuksuz'},
    },
    MARITAL_STATUS_3: {
      m: {AR: 'مطلق ولديه أولاد', ENG: 'Divorced with kid(s)', FR: 'Divorcé avec enfant(s)', TR: 'Boşanmış, çocuklu'},
      f: {AR: 'مطلقة ولديها أولاد', ENG: 'Divorced with kid(s)', FR: 'Divorcée avec enfant(s)', TR: 'Boşanmış, çocuklu'},
    },
    MARITAL_STATUS_4: {
      m: {AR: 'أرمل بلا أولاد', ENG: 'Widower without kids', FR: 'Veuf sans enfant', TR: 'Dul, çocuksuz'},
      f: {AR: 'أرملة بلا أولاد', ENG: 'Widow without kids', FR: 'Veuve sans enfant', TR: 'Dul, çocuksuz'},
    },
    MARITAL_STATUS_5: {m: {AR: 'متزوج', ENG: 'Married', FR: 'Marié', TR: 'Evli'}, f: {AR: '', ENG: '', FR: '', TR: ''}},
    MARITAL_STATUS_6: {
      m: {AR: 'أرمل ولديه أولاد', ENG: 'Widower with kid(s)', FR: 'Veuf avec enfant(s)', TR: 'Dul, çocuklu'},
      f: {AR: 'أرملة ولديها أولاد', ENG: 'Widow with kid(s)', FR: 'Veuve avec enfant(s)', TR: 'Dul, çocuklu'},
    },
    MARRIAGE_READINESS_1: {
      m: {AR: 'أريد الزواج في أقرب وقت', ENG: 'As soon as possible', FR: 'Dès que possible', TR: 'En kısa sürede'},
      f: {AR: 'أريد الزواج في أقرب وقت', ENG: 'As soon as possible', FR: 'Dès que possible', TR: 'En kısa sürede'},
    },
    MARRIAGE_READINESS_2: {
      m: {AR: 'خلال سنة إلى سنتين', ENG: 'In 1 to 2 years', FR: 'Dans 1 à 2 ans', TR: '1-2 yıl içinde'},
      f: {AR: 'خلال سنة إلى سنتين', ENG: 'In 1 to 2 years', FR: 'Dans 1 à 2 ans', TR: '1-2 yıl içinde'},
    },
    MARRIAGE_READINESS_3: {
      m: {AR: 'لست مستعجلاً', ENG: 'I am not in a hurry', FR: 'Je ne suis pas pressé', TR: 'Acelem yok'},
      f: {AR: 'لست مستعجلة', ENG: 'I am not in a hurry', FR: 'Je ne suis pas pressée', TR: 'Acelem yok'},
    },
    RELIGION_1: {
      m: {AR: 'مسلم', ENG: 'Muslim', FR: 'Musulman', TR: 'Müslüman'},
      f: {AR: 'مسلمة', ENG: 'Muslim', FR: 'Musulmane', TR: 'Müslüman'},
    },
    RELIGION_2: {
      m: {AR: 'مسلم سني', ENG: 'Muslim Sunni', FR: 'Musulman sunnite', TR: 'Sünni Müslüman'},
      f: {AR: 'مسلمة سنية', ENG: 'Muslim Sunni', FR: 'Musulmane sunnite', TR: 'Sünni Müslüman'},
    },
    RELIGION_3: {
      m: {AR: 'مسلم شيعي', ENG: 'Muslim Shia', FR: 'Musulman chiite', TR: 'Şii Müslüman'},
      f: {AR: 'مسلمة شيعية', ENG: 'Muslim Shia', FR: 'Musulmane chiite', TR: 'Şii Müslüman'},
    },
    RELIGION_4: {
      m: {AR: 'ديانة أخرى', ENG: 'Other', FR: 'Autre', TR: 'Diğer'},
      f: {AR: 'ديانة أخرى', ENG: 'Other', FR: 'Autre', TR: 'Diğer'},
    },
    SKIN_COLOR_1: {
      m: {AR: 'أبيض', ENG: 'White', FR: 'Peau blanche', TR: 'Beyaz tenli'},
      f: {AR: 'بيضاء', ENG: 'White', FR: 'Peau blanche', TR: 'Beyaz tenli'},
    },
    SKIN_COLOR_2: {
      m: {AR: 'حنطي فاتح', ENG: 'Wheatish light', FR: 'Peau mate claire', TR: 'Açık buğday tenli'},
      f: {AR: 'حنطية فاتحة', ENG: 'Wheatish light', FR: 'Peau mate claire', TR: 'Açık buğday tenli'},
    },
    SKIN_COLOR_3: {
      m: {AR: 'حنطي', ENG: 'Wheatish', FR: 'Peau mate', TR: 'Buğday tenli'},
      f: {AR: 'حنطية', ENG: 'Wheatish', FR: 'Peau mate', TR: 'Buğday tenli'},
    },
    SKIN_COLOR_4: {
      m: {AR: 'برونزي', ENG: 'Bronze', FR: 'Peau bronzée', TR: 'Bronz tenli'},
      f: {AR: 'برونزية', ENG: 'Bronze', FR: 'Peau bronzée', TR: 'Bronz tenli'},
    },
    SKIN_COLOR_5: {
      m: {AR: 'أسمر', ENG: 'Light black', FR: 'Peau brune', TR: 'Esmer'},
      f: {AR: 'سمراء', ENG: 'Light black', FR: 'Peau brune', TR: 'Esmer'},
    },
    SKIN_COLOR_6: {
      m: {AR: 'أسمر داكن', ENG: 'Dark black', FR: 'Peau noire', TR: 'Koyu esmer'},
      f: {AR: 'سمراء داكنة', ENG: 'Dark black', FR: 'Peau noire', TR: 'Koyu esmer'},
    },
    SMOKE_1: {
      m: {AR: 'أدخن', ENG: 'Smoker', FR: 'Fumeur', TR: 'Sigara içerim'},
      f: {AR: 'أدخن', ENG: 'Smoker', FR: 'Fumeuse', TR: 'Sigara içerim'},
    },
    SMOKE_2: {
      m: {AR: 'أدخن أحياناً', ENG: 'Occasional smoker', FR: 'Fumeur occasionnel', TR: 'Ara sıra sigara içerim'},
      f: {AR: 'أدخن أحياناً', ENG: 'Occasional smoker', FR: 'Fumeuse occasionnelle', TR: 'Ara sıra sigara içerim'},
    },
    SMOKE_3: {
      m: {AR: 'لا أدخن', ENG: 'Non-smoker', FR: 'Non-fumeur', TR: 'Sigara içmem'},
      f: {AR: 'لا أدخن', ENG: 'Non-smoker', FR: 'Non-fumeuse', TR: 'Sigara içmem'},
    },
    DRINK_1: {
      m: {AR: 'أشرب الكحول', ENG: 'Drinker', FR: "Boit de l'alcool", TR: 'Alkol kullanırım'},
      f: {AR: 'أشرب الكحول', ENG: 'Drinker', FR: "Boit de l'alcool", TR: 'Alkol kullanırım'},
    },
    DRINK_2: {
      m: {AR: 'أشرب الكحول أحياناً', ENG: 'Occasional drinker', FR: "Boit parfois de l'alcool", TR: 'Ara sıra alkol kullanırım'},
      f: {AR: 'أشرب الكحول أحياناً', ENG: 'Occasional drinker', FR: "Boit parfois de l'alcool", TR: 'Ara sıra alkol kullanırım'},
    },
    DRINK_3: {
      m: {AR: 'لا أشرب الكحول', ENG: 'Not a drinker', FR: "Ne boit pas d'alcool", TR: 'Alkol kullanmam'},
      f: {AR: 'لا أشرب الكحول', ENG: 'Not a drinker', FR: "Ne boit pas d'alcool", TR: 'Alkol kullanmam'},
    },
    TRIBE_0: {
      m: {AR: 'لا أنتمي إلى قبيلة', ENG: 'No tribal affiliation', FR: 'Sans appartenance tribale', TR: 'Aşiret bağı yok'},
      f: {AR: 'لا أنتمي إلى قبيلة', ENG: 'No tribal affiliation', FR: 'Sans appartenance tribale', TR: 'Aşiret bağı yok'},
    },
    TRIBE_1: {
      m: {AR: 'أنتمي إلى قبيلة', ENG: 'Tribal affiliation', FR: 'Appartenance tribale', TR: 'Aşiret bağı var'},
      f: {AR: 'أنتمي إلى قبيلة', ENG: 'Tribal affiliation', FR: 'Appartenance tribale', TR: 'Aşiret bağı var'},
    },
  } as OptionTextTable,
  // Gives the whole entry with both genders and all its languages; the caller picks the side and
  // the language. A key that is not in the current table comes back unchanged as a string, which
  // UserDataList.getValue turns into an empty label and toLocalizedOptions leaves out.
  get: (key: string) => geti18nStore().i18nUserDataKeys[key] ?? key,
};
