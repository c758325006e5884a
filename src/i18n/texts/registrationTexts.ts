import type {TranslationTable} from '../TranslationEntry';

export const registrationTexts = {
  AGE_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون العمر بين ١٨ و٧٧ سنة',
      ENG: 'Age must be between 18 and 77 years',
      FR: "L'âge doit être compris entre 18 et 77 ans",
      TR: 'Yaş 18 ile 77 arasında olmalıdır',
    },
  },
  DESCRIBE_PARTNER_PLACEHOLDER: {
    general: {
      AR: 'صِف شريك حياتك المثالي',
      ENG: 'Describe your ideal partner',
      FR: 'Décrivez votre partenaire idéal',
      TR: 'İdeal eşinizi anlatın',
    },
    m: {AR: 'صِف شريكة حياتك المثالية', FR: 'Décrivez votre partenaire idéale'},
    f: {AR: 'صِفي شريك حياتك المثالي', FR: 'Décrivez votre partenaire idéal'},
  },
  DESCRIBE_YOURSELF: {
    general: {AR: 'صِف نفسك', ENG: 'Describe yourself', FR: 'Décrivez-vous', TR: 'Kendinizi anlatın'},
    m: {AR: 'صِف نفسك'},
    f: {AR: 'صِفي نفسك'},
  },
  DESCRIBE_YOURSELF_PLACEHOLDER: {
    general: {AR: 'صِف نفسك', ENG: 'Describe yourself', FR: 'Décrivez-vous', TR: 'Kendinizi anlatın'},
    m: {AR: 'صِف نفسك'},
    f: {AR: 'صِفي نفسك'},
  },
  DESCRIBE_YOURSELF_RULE: {
    general: {
      AR: 'بين ٢٥ و٢٥٠ حرفاً',
      ENG: 'Between 25 and 250 characters',
      FR: 'Entre 25 et 250 caractères',
      TR: '25 ve 250 karakter arasında',
    },
  },
  DESCRIPTION_CONDITIONS: {general: {AR: 'الوصف', ENG: 'Description', FR: 'Description', TR: 'Açıklama'}},
  DESCRIPTION_MAIN_ABOUTME_BODY: {
    general: {
      AR: 'طباعك وقيمك واهتماماتك وكل ما يميّزك',
      ENG: 'Your character, your values, your interests and all that makes you special',
      FR: 'Votre caractère, vos valeurs, vos passions et tout ce qui vous rend unique',
      TR: 'Karakteriniz, değerleriniz, ilgi alanlarınız ve sizi özel kılan her şey',
    },
  },
  DESCRIPTION_MAIN_ABOUTME_TITLE: {general: {AR: 'نبذة عني', ENG: 'About me', FR: 'À propos de moi', TR: 'Hakkımda'}},
  DESCRIPTION_MAIN_ABOUT_PEER_BODY: {
    general: {
      AR: 'الصفات التي تتمناها في شريك حياتك',
      ENG: 'The qualities you hope to find in your partner',
      FR: 'Les qualités que vous espérez chez votre futur époux',
      TR: 'Eşinizde görmeyi umduğunuz özellikler',
    },
    m: {AR: 'الصفات التي تتمناها في شريكة حياتك', FR: 'Les qualités que vous espérez chez votre future épouse'},
    f: {AR: 'الصفات التي تتمنينها في شريك حياتك', FR: 'Les qualités que vous espérez chez votre futur époux'},
  },
  DESCRIPTION_MAIN_ABOUT_PEER_TITLE: {
    general: {AR: 'شريك حياتي المثالي', ENG: 'My ideal partner', FR: 'Mon partenaire idéal', TR: 'İdeal eşim'},
    m: {AR: 'شريكة حياتي المثالية', FR: 'Ma partenaire idéale'},
    f: {AR: 'شريك حياتي المثالي', FR: 'Mon partenaire idéal'},
  },
  DESCRIPTION_MAIN_BODY: {
    general: {
      AR: 'تميّز وأبدع في وصف نفسك وشريك حياتك المثالي!',
      ENG: 'Stand out and be creative by describing yourself and your ideal partner!',
      FR: 'Décrivez-vous avec originalité, ainsi que votre partenaire idéal\u00a0!',
      TR: 'Kendinizi ve ideal eşinizi özgün bir dille anlatarak öne çıkın!',
    },
    m: {
      AR: 'تميّز وأبدع في وصف نفسك وشريكة حياتك المثالية!',
      FR: 'Décrivez-vous avec originalité, ainsi que votre partenaire idéale\u00a0!',
    },
    f: {
      AR: 'تميّزي وأبدعي في وصف نفسك وشريك حياتك المثالي!',
      FR: 'Décrivez-vous avec originalité, ainsi que votre partenaire idéal\u00a0!',
    },
  },
  DESCRIPTION_MAIN_TITLE: {general: {AR: 'كلمات تعبّر عنك', ENG: 'Your description', FR: 'Votre description', TR: 'Açıklamanız'}},
  DESCRIPTION_PEER_ABOUT_PEER_TITLE: {
    general: {AR: 'شريك حياتي المثالي', ENG: 'My ideal partner', FR: 'Mon partenaire idéal', TR: 'İdeal eşim'},
    m: {AR: 'شريك حياتي المثالي', FR: 'Mon partenaire idéal'},
    f: {AR: 'شريكة حياتي المثالية', FR: 'Ma partenaire idéale'},
  },
  EXAMPLES: {general: {AR: 'بحاجة إلى أمثلة؟', ENG: 'Need examples?', FR: 'Des exemples\u00a0?', TR: 'Örnekler için'}},
  GENERAL_INFO: {general: {AR: 'معلومات عامة', ENG: 'General info', FR: 'Infos générales', TR: 'Genel bilgiler'}},
  HEIGHT_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون الطول بين ١٢٠ و٢١٩ سم',
      ENG: 'Height must be between 120 and 219 Cm',
      FR: 'La taille doit être comprise entre 120 et 219 cm',
      TR: 'Boy 120 ile 219 cm arasında olmalıdır',
    },
  },
  INVALID_ABOUT_DESCRIPTION: {
    general: {
      AR: 'الوصف غير صالح',
      ENG: 'The description is not valid',
      FR: "La description n'est pas valide",
      TR: 'Açıklama geçerli değil',
    },
  },
  INVALID_CATCH_DESCRIPTION: {
    general: {AR: 'مشكلة في الخادم 317', ENG: 'Server problem 317', FR: 'Problème de serveur 317', TR: 'Sunucu hatası 317'},
  },
  INVALID_GENDER: {
    general: {
      AR: 'يُرجى تحديد الجنس',
      ENG: 'Please choose your gender',
      FR: 'Veuillez indiquer votre sexe',
      TR: 'Lütfen cinsiyetinizi seçin',
    },
  },
  INVALID_QUESTION_ANSWER: {
    general: {
      AR: 'هذه الإجابة غير صالحة',
      ENG: 'This answer is not valid',
      FR: "Cette réponse n'est pas valide",
      TR: 'Bu cevap geçerli değil',
    },
  },
  INVALID_QUIZ_VERSION: {
    general: {
      AR: 'تغيّرت الأسئلة. يُرجى إعادة تشغيل التطبيق',
      ENG: 'The questions have changed. Please restart the app',
      FR: "Les questions ont changé. Veuillez relancer l'application",
      TR: 'Sorular değişti. Lütfen uygulamayı yeniden başlatın',
    },
  },
  INVALID_RELIGION: {
    general: {
      AR: 'يُرجى اختيار الدين',
      ENG: 'Please choose your religion',
      FR: 'Veuillez indiquer votre religion',
      TR: 'Lütfen dininizi seçin',
    },
  },
  INVALID_SUBRELIGION: {
    general: {
      AR: 'يُرجى اختيار المذهب',
      ENG: 'Please choose your religious branch',
      FR: 'Veuillez indiquer votre courant religieux',
      TR: 'Lütfen mezhebinizi seçin',
    },
  },
  MY_NAME_IS: {general: {AR: 'اسمي', ENG: 'My name is', FR: "Je m'appelle", TR: 'Benim adım'}},
  POSSIBLE_ANSWERS: {
    general: {
      AR: 'الحد الأقصى للإجابات:',
      ENG: 'Number of possible answers:',
      FR: 'Nombre de réponses possibles\u00a0:',
      TR: 'Seçilebilecek cevap sayısı:',
    },
  },
  PROGRESS_BAR_MALE_HEADER: {
    general: {AR: 'أكمل تسجيلك', ENG: 'Complete your registration', FR: 'Terminez votre inscription', TR: 'Kaydınızı tamamlayın'},
    m: {AR: 'أكمل تسجيلك'},
    f: {AR: 'أكملي تسجيلك'},
  },
  QUESTIONS: {general: {AR: 'الأسئلة', ENG: 'Questions', FR: 'Questions', TR: 'Sorular'}},
  REGISTER: {general: {AR: 'إنشاء الحساب', ENG: 'Register', FR: "S'inscrire", TR: 'Kaydol'}},
  TITLE_UPDATE_PEER_DESCRIPTION: {general: {AR: 'إضافة وصف', ENG: 'Add a description', FR: 'Ajouter une description', TR: 'Açıklama ekle'}},
  TUTORIAL_SUB_TITLE_FOUR: {
    general: {
      AR: 'تختار لك خوارزميتنا الذكية من يناسبك',
      ENG: 'Our smart algorithm will match you with compatible partners',
      FR: 'Notre algorithme intelligent vous propose des partenaires compatibles',
      TR: 'Akıllı algoritmamız sizi uygun adaylarla eşleştirir',
    },
  },
  TUTORIAL_SUB_TITLE_ONE: {
    general: {
      AR: 'تطبيق الزواج الحلال للمسلمين',
      ENG: 'The Halal marriage app for Muslims',
      FR: "L'application de mariage halal pour les musulmans",
      TR: 'Müslümanlar için helal evlilik uygulaması',
    },
  },
  TUTORIAL_SUB_TITLE_THREE: {
    general: {
      AR: 'إجاباتك عن أسئلة التوافق تقرّبك ممّن يناسبك',
      ENG: 'Answer our matchmaking compatibility quiz',
      FR: 'Répondez à notre questionnaire de compatibilité',
      TR: 'Uyum testimizdeki soruları cevaplayın',
    },
  },
  TUTORIAL_SUB_TITLE_TWO: {
    general: {
      AR: 'صورتك لا تظهر إلا بموافقتك',
      ENG: 'Reveal your picture to the matches of your choice',
      FR: 'Dévoilez votre photo uniquement aux profils de votre choix',
      TR: 'Fotoğrafınızı yalnızca seçtiğiniz eşleşmeler görür',
    },
  },
  TUTORIAL_TITLE_FOUR: {
    general: {
      AR: 'نصفك الآخر بانتظارك',
      ENG: 'Find your Muslim life partner',
      FR: 'Trouvez votre âme sœur musulmane',
      TR: 'Müslüman hayat arkadaşınızı bulun',
    },
  },
  TUTORIAL_TITLE_ONE: {
    general: {AR: 'أهلاً بك في حلفيرا', ENG: 'Welcome To Halvira', FR: 'Bienvenue sur Halvira', TR: "Halvira'ya hoş geldiniz"},
  },
  TUTORIAL_TITLE_THREE: {
    general: {
      AR: 'مصمّم ليناسب ثقافتنا الإسلامية',
      ENG: 'Tailored to our Islamic culture',
      FR: 'Fidèle à notre culture islamique',
      TR: 'İslam kültürümüze uygun',
    },
  },
  TUTORIAL_TITLE_TWO: {
    general: {
      AR: 'خصوصيتك أهم ما نحرص عليه',
      ENG: 'Your Privacy is our main concern',
      FR: 'Votre vie privée est notre priorité',
      TR: 'Gizliliğiniz önceliğimiz',
    },
  },
  USERNAME_REQUIREMENT: {
    general: {
      AR: 'يتكوّن الاسم من ٣ إلى ١٤ حرفاً، وفيه ٤ أرقام على الأكثر، بلا مسافات أو رموز',
      ENG: 'The name should have 3 to 14 characters, at most 4 digits, and no spaces or symbols',
      FR: 'Le nom doit comporter de 3 à 14 caractères, dont 4 chiffres au maximum, sans espaces ni symboles',
      TR: 'Ad 3 ile 14 karakter arasında olmalı, en fazla 4 rakam içermeli, boşluk ve sembol içermemelidir',
    },
  },
  USER_NAME: {general: {AR: 'اسمك', ENG: 'Your name', FR: 'Votre nom', TR: 'Adınız'}},
  WEIGHT_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون الوزن بين ٣٠ و١١٩ كغ',
      ENG: 'Weight must be between 30 and 119 Kg',
      FR: 'Le poids doit être compris entre 30 et 119 kg',
      TR: 'Kilo 30 ile 119 kg arasında olmalıdır',
    },
  },
  WHATS_YOUR_NAME: {general: {AR: 'ما اسمك؟', ENG: "What's your name?", FR: 'Comment vous appelez-vous\u00a0?', TR: 'Adınız nedir?'}},
} satisfies TranslationTable;

export const registrationPopupTexts = {
  INVALID_AGE: {
    general: {
      AR: 'يجب أن يكون العمر بين ١٨ و٧٧ سنة',
      ENG: 'Age must be between 18 and 77 years',
      FR: "L'âge doit être compris entre 18 et 77 ans",
      TR: 'Yaş 18 ile 77 arasında olmalıdır',
    },
  },
  INVALID_HEIGHT: {
    general: {
      AR: 'يجب أن يكون الطول بين ١٢٠ و٢١٩ سم',
      ENG: 'Height must be between 120 and 219 Cm',
      FR: 'La taille doit être comprise entre 120 et 219 cm',
      TR: 'Boy 120 ile 219 cm arasında olmalıdır',
    },
  },
  INVALID_WEIGHT: {
    general: {
      AR: 'يجب أن يكون الوزن بين ٣٠ و١١٩ كغ',
      ENG: 'Weight must be between 30 and 119 Kg',
      FR: 'Le poids doit être compris entre 30 et 119 kg',
      TR: 'Kilo 30 ile 119 kg arasında olmalıdır',
    },
  },
  POP_UP_USERNAME_NOT_AVAILABLE: {
    general: {
      AR: 'هذا الاسم غير متاح، يُرجى اختيار اسم آخر',
      ENG: 'This name is not available, please choose another one',
      FR: "Ce nom n'est pas disponible, veuillez en choisir un autre",
      TR: 'Bu ad kullanılamıyor, lütfen başka bir ad seçin',
    },
  },
} satisfies TranslationTable;
