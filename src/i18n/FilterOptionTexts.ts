/*
 * Supplies the wording of the choices in the member search, per gender of the searcher and per
 * language. The table under LG is only the built-in fallback: lookups go through get, which reads
 * whatever table the i18n store holds at that moment, so texts from the server take effect without
 * a change here. The store in turn starts out from LG, which makes the two modules import each
 * other; that works because neither touches the other until a function is called. A side with
 * blank labels marks a choice that isn't meant for that searcher, such as INCOME_1 for m.
 */
import {geti18nStore} from './I18nModel';
import type {OptionTextTable} from './optionLists';

/** Labels of the search options. A side is the gender of the member who searches, so `m` describes women and `f` describes men. */
export const FilterOptionTexts = {
  LG: {
    MARITAL_STATUS_1: {
      m: {AR: 'عزباء', ENG: 'Single', FR: 'Célibataire', TR: 'Bekâr'},
      f: {AR: 'أعزب', ENG: 'Single', FR: 'Célibataire', TR: 'Bekâr'},
    },
    MARITAL_STATUS_2: {
      m: {AR: 'مطلقة بلا أولاد', ENG: 'Divorced without kids', FR: 'Divorcée sans enfant', TR: 'Boşanmış, çocuksuz'},
      f: {AR: 'مطلق بلا أولاد', ENG: 'Divorced without kids', FR: 'Divorcé sans enfant', TR: 'Boşanmış, çocuksuz'},
    },
    MARITAL_STATUS_3: {
      m: {AR: 'مطلقة ولديها أولاد', ENG: 'Divorced with kid(s)', FR: 'Divorcée avec enfant(s)', TR: 'Boşanmış, çocuklu'},
      f: {AR: 'مطلق ولديه أولاد', ENG: 'Divorced with kid(s)', FR: 'Divorcé avec enfant(s)', TR: 'Boşanmış, çocuklu'},
    },
    MARITAL_STATUS_4: {
      m: {AR: 'أرملة بلا أولاد', ENG: 'Widow without kids', FR: 'Veuve sans enfant', TR: 'Dul, çocuksuz'},
      f: {AR: 'أرمل بلا أولاد', ENG: 'Widower without kids', FR: 'Veuf sans enfant', TR: 'Dul, çocuksuz'},
    },
    MARITAL_STATUS_5: {m: {AR: '', ENG: '', FR: '', TR: ''}, f: {AR: 'متزوج', ENG: 'Married', FR: 'Marié', TR: 'Evli'}},
    MARITAL_STATUS_6: {
      m: {AR: 'أرملة ولديها أولاد', ENG: 'Widow with kid(s)', FR: 'Veuve avec enfant(s)', TR: 'Dul, çocuklu'},
      f: {AR: 'أرمل ولديه أولاد', ENG: 'Widower with kid(s)', FR: 'Veuf avec enfant(s)', TR: 'Dul, çocuklu'},
    },
    EDUCATION_1: {
      m: {AR: 'دون الثانوية', ENG: 'Less than High School', FR: 'Niveau inférieur au lycée', TR: 'Lise altı'},
      f: {AR: 'دون الثانوية', ENG: 'Less than High School', FR: 'Niveau inférieur au lycée', TR: 'Lise altı'},
    },
    EDUCATION_2: {
      m: {AR: 'الثانوية', ENG: 'High School', FR: 'Lycée', TR: 'Lise'},
      f: {AR: 'الثانوية', ENG: 'High School', FR: 'Lycée', TR: 'Lise'},
    },
    EDUCATION_3: {
      m: {AR: 'بكالوريوس', ENG: 'Bachelor', FR: 'Licence', TR: 'Lisans'},
      f: {AR: 'بكالوريوس', ENG: 'Bachelor', FR: 'Licence', TR: 'Lisans'},
    },
    EDUCATION_4: {
      m: {AR: 'ماجستير', ENG: 'Master', FR: 'Master', TR: 'Yüksek lisans'},
      f: {AR: 'ماجستير', ENG: 'Master', FR: 'Master', TR: 'Yüksek lisans'},
    },
    EDUCATION_5: {
      m: {AR: 'دكتوراه', ENG: 'PhD', FR: 'Doctorat', TR: 'Doktora'},
      f: {AR: 'دكتوراه', ENG: 'PhD', FR: 'Doctorat', TR: 'Doktora'},
    },
    WORK_1: {
      m: {AR: 'طالبة', ENG: 'A student', FR: 'Étudiante', TR: 'Öğrenci'},
      f: {AR: 'طالب', ENG: 'A student', FR: 'Étudiant', TR: 'Öğrenci'},
    },
    WORK_2: {
      m: {AR: 'موظفة', ENG: 'An employee', FR: 'Employée', TR: 'Çalışan'},
      f: {AR: 'موظف', ENG: 'An employee', FR: 'Employé', TR: 'Çalışan'},
    },
    WORK_3: {
      m: {AR: 'مديرة', ENG: 'A manager / director', FR: 'Responsable / directrice', TR: 'Müdür / direktör'},
      f: {AR: 'مدير', ENG: 'A manager / director', FR: 'Responsable / directeur', TR: 'Müdür / direktör'},
    },
    WORK_4: {
      m: {AR: 'بلا عمل', ENG: 'Unemployed', FR: 'Sans emploi', TR: 'İşsiz'},
      f: {AR: 'بلا عمل', ENG: 'Unemployed', FR: 'Sans emploi', TR: 'İşsiz'},
    },
    WORK_5: {
      m: {AR: 'متقاعدة', ENG: 'Retired', FR: 'Retraitée', TR: 'Emekli'},
      f: {AR: 'متقاعد', ENG: 'Retired', FR: 'Retraité', TR: 'Emekli'},
    },
    WORK_6: {
      m: {AR: 'أفضّل عدم الإجابة', ENG: 'I prefer not to answer', FR: 'Je préfère ne pas répondre', TR: 'Cevaplamak istemiyorum'},
      f: {AR: 'أفضّل عدم الإجابة', ENG: 'I prefer not to answer', FR: 'Je préfère ne pas répondre', TR: 'Cevaplamak istemiyorum'},
    },
    WORK_7: {
      m: {AR: 'موظفة أولى', ENG: 'A senior employee', FR: 'Employée confirmée', TR: 'Kıdemli çalışan'},
      f: {AR: 'موظف أول', ENG: 'A senior employee', FR: 'Employé confirmé', TR: 'Kıdemli çalışan'},
    },
    INCOME_1: {m: {AR: '', ENG: '', FR: '', TR: ''}, f: {AR: 'مرتفع', ENG: 'High', FR: 'Élevé', TR: 'Yüksek'}},
    INCOME_2: {m: {AR: '', ENG: '', FR: '', TR: ''}, f: {AR: 'متوسط', ENG: 'Medium', FR: 'Moyen', TR: 'Orta'}},
    INCOME_3: {m: {AR: '', ENG: '', FR: '', TR: ''}, f: {AR: 'منخفض', ENG: 'Low', FR: 'Faible', TR: 'Düşük'}},
    LANGUAGE_1: {
      m: {AR: 'العربية', ENG: 'Arabic', FR: 'Arabe', TR: 'Arapça'},
      f: {AR: 'العربية', ENG: 'Arabic', FR: 'Arabe', TR: 'Arapça'},
    },
    LANGUAGE_2: {
      m: {AR: 'الإنجليزية', ENG: 'English', FR: 'Anglais', TR: 'İngilizce'},
      f: {AR: 'الإنجليزية', ENG: 'English', FR: 'Anglais', TR: 'İngilizce'},
    },
    LANGUAGE_3: {
      m: {AR: 'الفرنسية', ENG: 'French', FR: 'Français', TR: 'Fransızca'},
      f: {AR: 'الفرنسية', ENG: 'French', FR: 'Français', TR: 'Fransızca'},
    },
    LANGUAGE_4: {
      m: {AR: 'الإسبانية', ENG: 'Spanish', FR: 'Espagnol', TR: 'İspanyolca'},
      f: {AR: 'الإسبانية', ENG: 'Spanish', FR: 'Espagnol', TR: 'İspanyolca'},
    },
    LANGUAGE_5: {
      m: {AR: 'التركية', ENG: 'Turkish', FR: 'Turc', TR: 'Türkçe'},
      f: {AR: 'التركية', ENG: 'Turkish', FR: 'Turc', TR: 'Türkçe'},
    },
    MARRIAGE_READINESS_1: {
      m: {AR: 'تريد الزواج في أقرب وقت', ENG: 'As soon as possible', FR: 'Dès que possible', TR: 'En kısa sürede'},
      f: {AR: 'يريد الزواج في أقرب وقت', ENG: 'As soon as possible', FR: 'Dès que possible', TR: 'En kısa sürede'},
    },
    MARRIAGE_READINESS_2: {
      m: {AR: 'خلال سنة إلى سنتين', ENG: 'In 1 to 2 years', FR: 'Dans 1 à 2 ans', TR: '1-2 yıl içinde'},
      f: {AR: 'خلال سنة إلى سنتين', ENG: 'In 1 to 2 years', FR: 'Dans 1 à 2 ans', TR: '1-2 yıl içinde'},
    },
    MARRIAGE_READINESS_3: {
      m: {AR: 'ليست مستعجلة', ENG: 'I am not in a hurry', FR: 'Pas pressée', TR: 'Acelesi yok'},
      f: {AR: 'ليس مستعجلاً', ENG: 'I am not in a hurry', FR: 'Pas pressé', TR: 'Acelesi yok'},
    },
    PRAY_FREQUENCY_1: {
      m: {AR: 'يومياً', ENG: 'Daily', FR: 'Tous les jours', TR: 'Her gün'},
      f: {AR: 'يومياً', ENG: 'Daily', FR: 'Tous les jours', TR: 'Her gün'},
    },
    PRAY_FREQUENCY_2: {
      m: {AR: 'أسبوعياً', ENG: 'Weekly', FR: 'Chaque semaine', TR: 'Her hafta'},
      f: {AR: 'أسبوعياً', ENG: 'Weekly', FR: 'Chaque semaine', TR: 'Her hafta'},
    },
    PRAY_FREQUENCY_3: {
      m: {AR: 'أحياناً', ENG: 'Occasionally', FR: 'De temps en temps', TR: 'Ara sıra'},
      f: {AR: 'أحياناً', ENG: 'Occasionally', FR: 'De temps en temps', TR: 'Ara sıra'},
    },
    PRAY_FREQUENCY_4: {
      m: {AR: 'في المناسبات الدينية', ENG: 'On religious occasions', FR: 'Lors des fêtes religieuses', TR: 'Dinî günlerde'},
      f: {AR: 'في المناسبات الدينية', ENG: 'On religious occasions', FR: 'Lors des fêtes religieuses', TR: 'Dinî günlerde'},
    },
    PRAY_FREQUENCY_5: {
      m: {AR: 'لا تصلي', ENG: 'Never', FR: 'Jamais', TR: 'Hiç'},
      f: {AR: 'لا يصلي', ENG: 'Never', FR: 'Jamais', TR: 'Hiç'},
    },
    RELATION_1: {
      m: {AR: 'رسمي - شرعي', ENG: 'Official - Religious', FR: 'Officiel - Religieux', TR: 'Resmî - Dinî'},
      f: {AR: 'رسمي - شرعي', ENG: 'Official - Religious', FR: 'Officiel - Religieux', TR: 'Resmî - Dinî'},
    },
    RELATION_2: {
      m: {AR: 'تعدد', ENG: 'Polygamous', FR: 'Polygame', TR: 'Çok eşli'},
      f: {AR: 'تعدد', ENG: 'Polygamous', FR: 'Polygame', TR: 'Çok eşli'},
    },
    RELATION_5: {
      m: {AR: 'مدني', ENG: 'Civil', FR: 'Civil', TR: 'Medeni nikâh'},
      f: {AR: 'مدني', ENG: 'Civil', FR: 'Civil', TR: 'Medeni nikâh'},
    },
    RELATION_7: {m: {AR: 'مسيار', ENG: 'Misyar', FR: 'Misyar', TR: 'Misyar'}, f: {AR: 'مسيار', ENG: 'Misyar', FR: 'Misyar', TR: 'Misyar'}},
    RELIGION_1: {
      m: {AR: 'مسلمة', ENG: 'Muslim', FR: 'Musulmane', TR: 'Müslüman'},
      f: {AR: 'مسلم', ENG: 'Muslim', FR: 'Musulman', TR: 'Müslüman'},
    },
    RELIGION_2: {
      m: {AR: 'مسلمة سنية', ENG: 'Muslim Sunni', FR: 'Musulmane sunnite', TR: 'Sünni Müslüman'},
      f: {AR: 'مسلم سني', ENG: 'Muslim Sunni', FR: 'Musulman sunnite', TR: 'Sünni Müslüman'},
    },
    RELIGION_3: {
      m: {AR: 'مسلمة شيعية', ENG: 'Muslim Shia', FR: 'Musulmane chiite', TR: 'Şii Müslüman'},
      f: {AR: 'مسلم شيعي', ENG: 'Muslim Shia', FR: 'Musulman chiite', TR: 'Şii Müslüman'},
    },
    RELIGION_4: {
      m: {AR: 'ديانة أخرى', ENG: 'Other', FR: 'Autre', TR: 'Diğer'},
      f: {AR: 'ديانة أخرى', ENG: 'Other', FR: 'Autre', TR: 'Diğer'},
    },
    SKIN_COLOR_1: {
      m: {AR: 'بيضاء', ENG: 'White', FR: 'Peau blanche', TR: 'Beyaz tenli'},
      f: {AR: 'أبيض', ENG: 'White', FR: 'Peau blanche', TR: 'Beyaz tenli'},
    },
    SKIN_COLOR_2: {
      m: {AR: 'حنطية فاتحة', ENG: 'Wheatish light', FR: 'Peau mate claire', TR: 'Açık buğday tenli'},
      f: {AR: 'حنطي فاتح', ENG: 'Wheatish light', FR: 'Peau mate claire', TR: 'Açık buğday tenli'},
    },
    SKIN_COLOR_3: {
      m: {AR: 'حنطية', ENG: 'Wheatish', FR: 'Peau mate', TR: 'Buğday tenli'},
      f: {AR: 'حنطي', ENG: 'Wheatish', FR: 'Peau mate', TR: 'Buğday tenli'},
    },
    SKIN_COLOR_4: {
      m: {AR: 'برونزية', ENG: 'Bronze', FR: 'Peau bronzée', TR: 'Bronz tenli'},
      f: {AR: 'برونزي', ENG: 'Bronze', FR: 'Peau bronzée', TR: 'Bronz tenli'},
    },
    SKIN_COLOR_5: {
      m: {AR: 'سمراء', ENG: 'Light black', FR: 'Peau brune', TR: 'Esmer'},
      f: {AR: 'أسمر', ENG: 'Light black', FR: 'Peau brune', TR: 'Esmer'},
    },
    SKIN_COLOR_6: {
      m: {AR: 'سمراء داكنة', ENG: 'Dark black', FR: 'Peau noire', TR: 'Koyu esmer'},
      f: {AR: 'أسمر داكن', ENG: 'Dark black', FR: 'Peau noire', TR: 'Koyu esmer'},
    },
    SMOKE_1: {
      m: {AR: 'تدخن', ENG: 'Smoker', FR: 'Fumeuse', TR: 'Sigara içen'},
      f: {AR: 'يدخن', ENG: 'Smoker', FR: 'Fumeur', TR: 'Sigara içen'},
    },
    SMOKE_2: {
      m: {AR: 'تدخن أحياناً', ENG: 'Occasional smoker', FR: 'Fumeuse occasionnelle', TR: 'Ara sıra sigara içen'},
      f: {AR: 'يدخن أحياناً', ENG: 'Occasional smoker', FR: 'Fumeur occasionnel', TR: 'Ara sıra sigara içen'},
    },
    SMOKE_3: {
      m: {AR: 'لا تدخن', ENG: 'Non-smoker', FR: 'Non-fumeuse', TR: 'Sigara içmeyen'},
      f: {AR: 'لا يدخن', ENG: 'Non-smoker', FR: 'Non-fumeur', TR: 'Sigara içmeyen'},
    },
    DRINK_1: {
      m: {AR: 'تشرب الكحول', ENG: 'Drinker', FR: "Boit de l'alcool", TR: 'Alkol kullanan'},
      f: {AR: 'يشرب الكحول', ENG: 'Drinker', FR: "Boit de l'alcool", TR: 'Alkol kullanan'},
    },
    DRINK_2: {
      m: {AR: 'تشرب الكحول أحياناً', ENG: 'Occasional drinker', FR: "Boit parfois de l'alcool", TR: 'Ara sıra alkol kullanan'},
      f: {AR: 'يشرب الكحول أحياناً', ENG: 'Occasional drinker', FR: "Boit parfois de l'alcool", TR: 'Ara sıra alkol kullanan'},
    },
    DRINK_3: {
      m: {AR: 'لا تشرب الكحول', ENG: 'Not a drinker', FR: "Ne boit pas d'alcool", TR: 'Alkol kullanmayan'},
      f: {AR: 'لا يشرب الكحول', ENG: 'Not a drinker', FR: "Ne boit pas d'alcool", TR: 'Alkol kullanmayan'},
    },
    TRIBE_0: {m: {AR: 'لا', ENG: 'No', FR: 'Non', TR: 'Hayır'}, f: {AR: 'لا', ENG: 'No', FR: 'Non', TR: 'Hayır'}},
    TRIBE_1: {m: {AR: 'نعم', ENG: 'Yes', FR: 'Oui', TR: 'Evet'}, f: {AR: 'نعم', ENG: 'Yes', FR: 'Oui', TR: 'Evet'}},
    PROFILE_PIC_0: {
      m: {AR: 'لا يهم', ENG: "I don't care", FR: 'Peu importe', TR: 'Fark etmez'},
      f: {AR: 'لا يهم', ENG: "I don't care", FR: 'Peu importe', TR: 'Fark etmez'},
    },
    PROFILE_PIC_1: {
      m: {AR: 'لديها صورة شخصية', ENG: 'With a profile picture', FR: 'Avec une photo de profil', TR: 'Profil fotoğrafı olan'},
      f: {AR: 'لديه صورة شخصية', ENG: 'With a profile picture', FR: 'Avec une photo de profil', TR: 'Profil fotoğrafı olan'},
    },
    VEIL_MALE_1: {m: {AR: 'بلا حجاب', ENG: 'No veil', FR: 'Sans voile', TR: 'Başörtüsüz'}, f: {AR: '', ENG: '', FR: '', TR: ''}},
    VEIL_MALE_2: {m: {AR: 'حجاب', ENG: 'A veil', FR: 'Avec voile', TR: 'Başörtülü'}, f: {AR: '', ENG: '', FR: '', TR: ''}},
    VEIL_MALE_3: {
      m: {
        AR: 'برقع أو نقاب أو خمار',
        ENG: 'A burka, niqab or khimar',
        FR: 'Burqa, niqab ou khimar',
        TR: 'Burka, peçe veya çarşaf',
      },
      f: {AR: '', ENG: '', FR: '', TR: ''},
    },
  } as OptionTextTable,
  // Reads the store's table on each call and never LG directly, so a label asked for after a
  // server update is the new one. A key that the table lacks comes back as the bare string: once
  // the server has sent WORK_1 alone, get('WORK_2') gives 'WORK_2'. Callers tell the two results
  // apart by type, and toLocalizedOptions drops the strings. An entry whose side is blank is still
  // an object and passes that filter, so a list has to leave out such a code for that gender by
  // itself.
  get: (key: string) => geti18nStore().i18nFilterDataKeys[key] ?? key,
};
