import type {TranslationTable} from '../TranslationEntry';

/** Texts for the search preferences and the hide-me criteria. */
export const filtersTexts: TranslationTable = {
  AGE_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون العمر بين ١٨ و٧٧ سنة',
      ENG: 'Age must be between 18 and 77 years',
      FR: "L'âge doit être compris entre 18 et 77 ans",
      TR: 'Yaş 18 ile 77 arasında olmalıdır',
    },
  },
  CITY_SEARCH: {general: {AR: 'البحث حسب المدينة', ENG: 'Search by city', FR: 'Recherche par ville', TR: 'Şehre göre arama'}},
  CITY_SEARCH_WARNING: {
    general: {
      AR: 'اختيار مدينة يلغي الموقع والمسافة المحددين.',
      ENG: 'Selecting a city will cancel your location and distance selections.',
      FR: 'Choisir une ville annulera vos choix de lieu et de distance.',
      TR: 'Şehir seçerseniz konum ve mesafe seçimleriniz iptal edilir.',
    },
  },
  DISTANCE: {general: {AR: 'المسافة (كم)', ENG: 'Distance (Km)', FR: 'Distance (km)', TR: 'Mesafe (km)'}},
  DISTANCE_WARNING: {
    general: {
      AR: 'تنبيه! اختيار مسافة يلغي الموقع المحدد',
      ENG: 'Attention! Selecting a distance will cancel your location selection',
      FR: 'Attention ! Choisir une distance annulera votre choix de lieu',
      TR: 'Dikkat! Mesafe seçerseniz konum seçiminiz iptal edilir',
    },
  },
  FILTER_AGE_TITLE: {general: {AR: 'العمر', ENG: 'Age', FR: 'Âge', TR: 'Yaş'}},
  FILTER_CLEAR: {general: {AR: 'مسح', ENG: 'Clear', FR: 'Effacer', TR: 'Temizle'}},
  FILTER_DRINKING: {general: {AR: 'شرب الكحول', ENG: 'Alcohol consumption', FR: "Consommation d'alcool", TR: 'Alkol kullanımı'}},
  FILTER_EDUCATION_LEVEL_TITLE: {general: {AR: 'التعليم', ENG: 'Education', FR: 'Études', TR: 'Eğitim'}},
  FILTER_HEIGHT_TITLE: {general: {AR: 'الطول (سم)', ENG: 'Height (Cm)', FR: 'Taille (cm)', TR: 'Boy (cm)'}},
  FILTER_INCOME_TITLE: {general: {AR: 'مستوى الدخل', ENG: 'Income level', FR: 'Niveau de revenu', TR: 'Gelir düzeyi'}},
  FILTER_LANGUAGE_TITLE: {general: {AR: 'اللغة', ENG: 'Language', FR: 'Langue', TR: 'Dil'}},
  FILTER_LOCATION_TITLE: {general: {AR: 'الموقع', ENG: 'Location', FR: 'Lieu', TR: 'Konum'}},
  FILTER_MARITAL_STATUS_TITLE: {general: {AR: 'الحالة الاجتماعية', ENG: 'Marital status', FR: 'Situation familiale', TR: 'Medeni hâl'}},
  FILTER_MARRIAGE_READINESS_TITLE: {
    general: {AR: 'الاستعداد للزواج', ENG: 'Marriage readiness', FR: 'Projet de mariage', TR: 'Evlilik planı'},
  },
  FILTER_MARRIAGE_TYPE_TITLE: {general: {AR: 'نوع الزواج', ENG: 'Marriage type', FR: 'Type de mariage', TR: 'Evlilik türü'}},
  FILTER_NATIONALITY_TITLE: {general: {AR: 'الجنسية', ENG: 'Nationality', FR: 'Nationalité', TR: 'Uyruk'}},
  FILTER_NOT_AVAILABLE_IN_CITY: {
    general: {
      AR: 'غير متاح عند اختيار مدينة',
      ENG: 'Not available when city is selected',
      FR: 'Indisponible si une ville est choisie',
      TR: 'Şehir seçiliyken kullanılamaz',
    },
  },
  FILTER_NOT_AVAILABLE_IN_DISTANCE: {
    general: {
      AR: 'غير متاح عند اختيار مسافة',
      ENG: 'Not available when Distance is selected',
      FR: 'Indisponible si une distance est choisie',
      TR: 'Mesafe seçiliyken kullanılamaz',
    },
  },
  FILTER_NOT_AVAILABLE_IN_LOCATION: {
    general: {
      AR: 'غير متاح في الموقع المحدد',
      ENG: 'Not available in the location selected',
      FR: 'Indisponible dans le lieu choisi',
      TR: 'Seçilen konumda kullanılamaz',
    },
  },
  FILTER_ONLY_AVAILABLE_IN_GCC_COUNTRIES: {
    general: {
      AR: 'غير متاح للموقع المحدد',
      ENG: 'Not available for the location selected',
      FR: 'Indisponible pour le lieu choisi',
      TR: 'Seçilen konum için kullanılamaz',
    },
  },
  FILTER_ONLY_AVAILABLE_IN_SELECTED_CITY: {
    general: {
      AR: 'غير متاح في المدينة المحددة',
      ENG: 'Not available in the selected city',
      FR: 'Indisponible dans la ville choisie',
      TR: 'Seçilen şehirde kullanılamaz',
    },
  },
  FILTER_PRAYER_FREQUENCY_TITLE: {
    general: {AR: 'المواظبة على الصلاة', ENG: 'Prayer frequency', FR: 'Fréquence de la prière', TR: 'Namaz kılma sıklığı'},
  },
  FILTER_PROFILE_PICTURE: {general: {AR: 'صورة الملف الشخصي', ENG: 'Profile picture', FR: 'Photo de profil', TR: 'Profil fotoğrafı'}},
  FILTER_RELIGION_TITLE: {general: {AR: 'الدين', ENG: 'Religion', FR: 'Religion', TR: 'Din'}},
  FILTER_SKIN_COLOR_TITLE: {general: {AR: 'لون البشرة', ENG: 'Skin color', FR: 'Couleur de peau', TR: 'Ten rengi'}},
  FILTER_SMOKING: {general: {AR: 'التدخين', ENG: 'Tobacco consumption', FR: 'Consommation de tabac', TR: 'Sigara kullanımı'}},
  FILTER_TRIBE: {general: {AR: 'الانتماء القبلي', ENG: 'Tribe affiliation', FR: 'Appartenance tribale', TR: 'Aşiret bağı'}},
  FILTER_VEIL_TYPE_TITLE: {general: {AR: 'نوع الحجاب', ENG: 'Veil type', FR: 'Type de voile', TR: 'Tesettür türü'}},
  FILTER_WEIGHT_TITLE: {general: {AR: 'الوزن (كغ)', ENG: 'Weight (Kg)', FR: 'Poids (kg)', TR: 'Kilo (kg)'}},
  FILTER_WORK_LEVEL_TITLE: {general: {AR: 'العمل', ENG: 'Work', FR: 'Travail', TR: 'İş'}},
  HEIGHT: {general: {AR: 'الطول (سم)', ENG: 'Height (Cm)', FR: 'Taille (cm)', TR: 'Boy (cm)'}},
  HEIGHT_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون الطول بين ١٢٠ و٢١٩ سم',
      ENG: 'Height must be between 120 and 219 Cm',
      FR: 'La taille doit être comprise entre 120 et 219 cm',
      TR: 'Boy 120 ile 219 cm arasında olmalıdır',
    },
  },
  HIDE_ME_AGE_INFO: {
    general: {
      AR: 'إخفائي عن المستخدمين الذين أعمارهم',
      ENG: 'Hide me from users whose ages are',
      FR: "Me masquer aux utilisateurs dont l'âge est",
      TR: 'Beni şu yaştaki kullanıcılardan gizle',
    },
    m: {AR: 'إخفائي عن المستخدمات اللواتي أعمارهن', FR: "Me masquer aux utilisatrices dont l'âge est"},
    f: {AR: 'إخفائي عن المستخدمين الذين أعمارهم', FR: "Me masquer aux utilisateurs dont l'âge est"},
  },
  HIDE_ME_AGE_LESS: {general: {AR: 'أقل من:', ENG: 'Less than:', FR: 'Inférieur à :', TR: 'Şundan küçük:'}},
  HIDE_ME_AGE_MORE: {general: {AR: 'أكثر من:', ENG: 'More than:', FR: 'Supérieur à :', TR: 'Şundan büyük:'}},
  HIDE_ME_DISABLED: {general: {AR: 'الإخفاء متوقف', ENG: 'Hide me is off', FR: 'Masquage désactivé', TR: 'Gizlenme kapalı'}},
  HIDE_ME_ENABLE: {general: {AR: 'تفعيل الإخفاء', ENG: 'Turn on Hide me', FR: 'Activer le masquage', TR: 'Gizlenmeyi aç'}},
  HIDE_ME_ENABLED: {general: {AR: 'الإخفاء مفعّل', ENG: 'Hide me is on', FR: 'Masquage activé', TR: 'Gizlenme açık'}},
  HIDE_ME_FROM_INFO: {
    general: {
      AR: 'إخفاء ملفك الشخصي حسب المعايير المختارة:',
      ENG: 'Hide your profile from the criteria you select:',
      FR: 'Masquez votre profil selon les critères choisis :',
      TR: 'Profilinizi seçtiğiniz ölçütlere göre gizleyin:',
    },
  },
  HIDE_ME_FROM_TITLE: {general: {AR: 'إخفاء ملفي!', ENG: 'Hide me!', FR: 'Me masquer !', TR: 'Beni gizle!'}},
  HIDE_ME_MULTIPLE_CRITERIA: {
    general: {
      AR: 'يمكنك اختيار أكثر من معيار',
      ENG: 'You can select multiple criteria',
      FR: 'Vous pouvez choisir plusieurs critères',
      TR: 'Birden fazla ölçüt seçebilirsiniz',
    },
  },
  LIMIT_CITY_SELECTION_MESSAGE: {
    general: {
      AR: 'يمكنك اختيار مدينة واحدة فقط',
      ENG: 'You can select only one city',
      FR: "Vous ne pouvez choisir qu'une seule ville",
      TR: 'Yalnızca bir şehir seçebilirsiniz',
    },
  },
  LOCATION_PRIVACY: {
    general: {
      AR: 'لن يرى أحد موقعك الدقيق',
      ENG: 'No one will see your exact location',
      FR: 'Personne ne verra votre position exacte',
      TR: 'Tam konumunuzu kimse göremez',
    },
  },
  MANUAL_SEARCH: {general: {AR: 'بحث يدوي', ENG: 'Manual search', FR: 'Recherche manuelle', TR: 'Manuel arama'}},
  MY_PREFERENCES: {general: {AR: 'تفضيلاتي', ENG: 'My preferences', FR: 'Mes préférences', TR: 'Tercihlerim'}},
  NOTHING_SELECTED: {general: {AR: 'غير محدد', ENG: 'All', FR: 'Non défini', TR: 'Hepsi'}},
  NO_HIDE_ME_FROM_CRITERIA_SELECTED: {
    general: {AR: 'لا معايير مختارة', ENG: 'No criteria selected', FR: 'Aucun critère choisi', TR: 'Ölçüt seçilmedi'},
  },
  ONLY_FOR_PICTURE_APPROVED_USERS: {
    general: {
      AR: 'متاح لمن لديه صورة شخصية مقبولة',
      ENG: 'Available for users with approved profile pictures',
      FR: 'Réservé aux utilisateurs dont la photo de profil est approuvée',
      TR: 'Profil fotoğrafı onaylanmış kullanıcılara açık',
    },
  },
};
