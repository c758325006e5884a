import type {TranslationTable} from '../TranslationEntry';

export const searchTexts = {
  CHOOSE_MATCH_MAKING_METHOD: {
    general: {
      AR: 'كيف نبحث لك عن نصفك الآخر؟',
      ENG: 'How shall we find your match?',
      FR: 'Comment trouver la bonne personne\u00a0?',
      TR: 'Eşleşmenizi nasıl bulalım?',
    },
  },
  AT_LEAST: {general: {AR: 'على الأقل', ENG: 'At least', FR: 'Au moins', TR: 'En az'}},
  AT_MOST: {general: {AR: 'على الأكثر', ENG: 'At most', FR: 'Au plus', TR: 'En fazla'}},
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
      FR: 'Attention\u00a0! Choisir une distance annulera votre choix de lieu',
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
  HIDE_ME_AGE_LESS: {general: {AR: 'أقل من:', ENG: 'Less than:', FR: 'Inférieur à\u00a0:', TR: 'Şundan küçük:'}},
  HIDE_ME_AGE_MORE: {general: {AR: 'أكثر من:', ENG: 'More than:', FR: 'Supérieur à\u00a0:', TR: 'Şundan büyük:'}},
  HIDE_ME_DISABLED: {general: {AR: 'الإخفاء متوقف', ENG: 'Hide me is off', FR: 'Masquage désactivé', TR: 'Gizlenme kapalı'}},
  HIDE_ME_ENABLE: {general: {AR: 'تفعيل الإخفاء', ENG: 'Turn on Hide me', FR: 'Activer le masquage', TR: 'Gizlenmeyi aç'}},
  HIDE_ME_ENABLED: {general: {AR: 'الإخفاء مفعّل', ENG: 'Hide me is on', FR: 'Masquage activé', TR: 'Gizlenme açık'}},
  HIDE_ME_FROM_INFO: {
    general: {
      AR: 'إخفاء ملفك الشخصي حسب المعايير المختارة:',
      ENG: 'Hide your profile from the criteria you select:',
      FR: 'Masquez votre profil selon les critères choisis\u00a0:',
      TR: 'Profilinizi seçtiğiniz ölçütlere göre gizleyin:',
    },
  },
  HIDE_ME_FROM_TITLE: {general: {AR: 'إخفاء ملفي!', ENG: 'Hide me!', FR: 'Me masquer', TR: 'Beni gizle!'}},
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
  MANUAL_SEARCH: {general: {AR: 'بحث يدوي', ENG: 'Manual search', FR: 'Recherche manuelle', TR: 'Manuel arama'}},
  MY_PREFERENCES: {general: {AR: 'تفضيلاتي', ENG: 'My preferences', FR: 'Mes préférences', TR: 'Tercihlerim'}},
  NO_HIDE_ME_FROM_CRITERIA_SELECTED: {
    general: {AR: 'لا معايير مختارة', ENG: 'No criteria selected', FR: 'Aucun critère choisi', TR: 'Ölçüt seçilmedi'},
  },
  NO_MATCHES_FOUND: {
    general: {
      AR: 'تعديل تفضيلاتك يتيح لك ترشيحات أكثر',
      ENG: 'Change your preferences to get more matches',
      FR: 'Modifiez vos préférences pour voir plus de profils compatibles',
      TR: 'Daha fazla eşleşme görmek için tercihlerinizi değiştirin',
    },
  },
  NO_MATCHES_FOUND_BODY: {
    general: {AR: 'لم نجد ترشيحات!', ENG: 'No matches found!', FR: 'Aucun profil compatible\u00a0!', TR: 'Eşleşme bulunamadı!'},
  },
  NO_MORE_MATCHES: {
    general: {AR: 'لا مزيد من الترشيحات', ENG: 'No more matches', FR: 'Aucun autre profil compatible', TR: 'Başka eşleşme yok'},
  },
  ONLY_FOR_PICTURE_APPROVED_USERS: {
    general: {
      AR: 'متاح لمن لديه صورة شخصية مقبولة',
      ENG: 'Available for users with approved profile pictures',
      FR: 'Réservé aux utilisateurs dont la photo de profil est approuvée',
      TR: 'Profil fotoğrafı onaylanmış kullanıcılara açık',
    },
  },
  PENDING_ACTIVATION_BANNER: {
    general: {
      AR: 'بريدك الإلكتروني بانتظار التأكيد',
      ENG: 'Your email verification is pending',
      FR: 'La vérification de votre e-mail est en attente',
      TR: 'E-posta doğrulamanız bekliyor',
    },
  },
  RANDOM_MATCHES: {general: {AR: 'ترشيحات متنوّعة', ENG: 'Random matches', FR: 'Profils au hasard', TR: 'Rastgele eşleşmeler'}},
  USER_PROFILES: {general: {AR: 'الترشيحات', ENG: 'Matches', FR: 'Profils', TR: 'Eşleşmeler'}},
} satisfies TranslationTable;

export const searchPopupTexts = {
  EDIT_SEARCH_SETTINGS: {
    general: {AR: 'تعديل التفضيلات', ENG: 'Edit preferences', FR: 'Modifier les préférences', TR: 'Tercihleri düzenle'},
  },
  GET_RANDOM_MATCHES: {
    general: {AR: 'شاهد ترشيحات متنوّعة', ENG: 'See random matches', FR: 'Voir des profils au hasard', TR: 'Rastgele eşleşmeleri gör'},
    m: {AR: 'شاهد ترشيحات متنوّعة'},
    f: {AR: 'شاهدي ترشيحات متنوّعة'},
  },
  GO_TO_HIDE_ME_FROM: {general: {AR: 'إعدادات الإخفاء', ENG: 'Hide me settings', FR: 'Paramètres de masquage', TR: 'Gizlenme ayarları'}},
  NO_SEARCH_RESULT: {
    general: {
      AR: 'لا توجد نتائج مطابقة. ربما كان ملفك الشخصي مخفياً حسب المعايير التي اخترتها',
      ENG: "There are no matching results. Make sure you didn't hide your profile from the selected criteria",
      FR: "Aucun résultat ne correspond. Vérifiez que votre profil n'est pas masqué pour les critères choisis",
      TR: 'Eşleşen sonuç yok. Profilinizi seçtiğiniz ölçütlere göre gizlemediğinizden emin olun',
    },
  },
  POP_UP_BUTTON_BACK_TO_MATCHES: {
    general: {AR: 'العودة إلى الترشيحات', ENG: 'Back to Matches', FR: 'Retour aux profils', TR: 'Eşleşmelere dön'},
  },
  POP_UP_DONT_LOSE_PREVIOUS_MATCHES_TITLE: {
    general: {
      AR: 'ستفقد ترشيحاتك الحالية إن تابعت. تأكد من إضافة من يهمّك إلى المفضلة أو من بدء محادثة',
      ENG: "You'll lose your existing matches if you continue. Make sure you favorited or chatted with the ones you want to keep",
      FR: 'Vous perdrez vos profils compatibles actuels si vous continuez. Ajoutez à vos favoris ceux que vous voulez garder, ou écrivez-leur',
      TR: 'Devam ederseniz mevcut eşleşmelerinizi kaybedersiniz. Kaybetmek istemediklerinizi favorilerinize ekleyin veya onlara yazın',
    },
    m: {AR: 'ستفقد ترشيحاتك الحالية إن تابعت. تأكد من إضافة من تهمّك إلى المفضلة أو من بدء محادثة معها'},
    f: {AR: 'ستفقدين ترشيحاتك الحالية إن تابعتِ. تأكدي من إضافة من يهمّك إلى المفضلة أو من بدء محادثة معه'},
  },
  POP_UP_HIDE_ME_FROM_INACTIVE: {
    general: {
      AR: 'لم تعد ميزة الإخفاء مفعّلة. سيظهر ملفك الشخصي لكل من يتوافق معك',
      ENG: 'Hide me feature is no longer active. Your profile will be visible to all your matches',
      FR: "Le masquage n'est plus actif. Tous vos profils compatibles pourront vous voir",
      TR: 'Gizlenme özelliği artık etkin değil. Profilinizi tüm eşleşmeleriniz görebilecek',
    },
  },
  POP_UP_HIDE_ME_FROM_INFO: {
    general: {
      AR: 'سيظل ملفك الشخصي ظاهراً لكل من سبق ترشيحه لك',
      ENG: 'Matches who you have already matched with will continue to see you',
      FR: 'Les profils avec lesquels vous êtes déjà compatible continueront à vous voir',
      TR: 'Daha önce eşleştiğiniz kişiler sizi görmeye devam edecek',
    },
  },
  POP_UP_PREFERENCES_NOT_SAVED: {
    general: {
      AR: 'لم تحفظ تفضيلاتك. هل أنت متأكد من رغبتك في المتابعة؟',
      ENG: "You didn't save your preferences. Are you sure you want to continue?",
      FR: "Vous n'avez pas enregistré vos préférences. Voulez-vous vraiment continuer\u00a0?",
      TR: 'Tercihlerinizi kaydetmediniz. Devam etmek istediğinizden emin misiniz?',
    },
    m: {AR: 'لم تحفظ تفضيلاتك. هل أنت متأكد من رغبتك في المتابعة؟'},
    f: {AR: 'لم تحفظي تفضيلاتك. هل أنت متأكدة من رغبتك في المتابعة؟'},
  },
  POP_UP_SET_PREFERENCES: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في تغيير تفضيلاتك؟',
      ENG: 'Are you sure you want to change your preferences?',
      FR: 'Voulez-vous vraiment modifier vos préférences\u00a0?',
      TR: 'Tercihlerinizi değiştirmek istediğinizden emin misiniz?',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في تغيير تفضيلاتك؟'},
    f: {AR: 'هل أنت متأكدة من رغبتك في تغيير تفضيلاتك؟'},
  },
} satisfies TranslationTable;
