import type {TranslationTable} from '../TranslationEntry';

export const settingsTexts = {
  ADS_REVOCATION: {general: {AR: 'تفضيلات الإعلانات', ENG: 'Ads Preferences', FR: 'Préférences publicitaires', TR: 'Reklam tercihleri'}},
  CHANGE_LANGUAGE_SETTING: {general: {AR: 'اللغة', ENG: 'Language', FR: 'Langue', TR: 'Dil'}},
  CONTACT_SUCCESS: {
    general: {
      AR: 'وصلتنا رسالتك، وسنرد عليك قريباً',
      ENG: 'We received your message and will reply soon',
      FR: 'Nous avons bien reçu votre message et vous répondrons bientôt',
      TR: 'Mesajınız bize ulaştı, yakında yanıtlayacağız',
    },
  },
  CONTACT_US_INVALID_EMAIL: {
    general: {
      AR: 'بريدك الإلكتروني غير صحيح',
      ENG: 'Your email address is incorrect',
      FR: 'Votre adresse e-mail est incorrecte',
      TR: 'E-posta adresiniz hatalı',
    },
  },
  DARK_MODE: {general: {AR: 'الوضع الداكن', ENG: 'Dark mode', FR: 'Mode sombre', TR: 'Karanlık mod'}},
  EMAIL_NOTIFICATIONS: {
    general: {AR: 'إشعارات البريد الإلكتروني', ENG: 'Email notifications', FR: 'Notifications par e-mail', TR: 'E-posta bildirimleri'},
  },
  EMPTY_YOUR_EMAIL: {
    general: {
      AR: 'حذف كل المحادثات والرسائل',
      ENG: 'Delete all chats and messages',
      FR: 'Supprimer toutes les conversations',
      TR: 'Tüm sohbetleri ve mesajları sil',
    },
  },
  HIDE_ACCOUNT: {general: {AR: 'إخفاء حسابك', ENG: 'Hide your account', FR: 'Masquer votre compte', TR: 'Hesabı gizle'}},
  INVALID_CONTACTUS_MESSAGE: {
    general: {
      AR: 'يُرجى كتابة رسالتك قبل الإرسال',
      ENG: 'Please write your message before sending',
      FR: "Veuillez écrire votre message avant l'envoi",
      TR: 'Lütfen göndermeden önce mesajınızı yazın',
    },
  },
  MEASURES: {general: {AR: 'خيارات أخرى', ENG: 'Other options', FR: 'Autres options', TR: 'Diğer seçenekler'}},
  NEW_CONVERSATIONS: {general: {AR: 'المحادثات الجديدة', ENG: 'New conversations', FR: 'Nouvelles conversations', TR: 'Yeni sohbetler'}},
  NEW_FRIEND_REQUESTS: {
    general: {AR: 'طلبات رؤية الصور', ENG: 'Reveal picture requests', FR: 'Demandes de photos', TR: 'Fotoğraf görme istekleri'},
  },
  NEW_MESSAGES: {general: {AR: 'الرسائل الجديدة', ENG: 'New messages', FR: 'Nouveaux messages', TR: 'Yeni mesajlar'}},
  PICTURE_CONDITIONS: {general: {AR: 'الصورة', ENG: 'Picture', FR: 'Photo', TR: 'Fotoğraf'}},
  QUESTION_DESCRIPTION_CONDITION: {
    general: {
      AR: 'ما شروط قبول الوصف؟',
      ENG: 'What are the conditions for accepting descriptions?',
      FR: "Quelles sont les conditions d'acceptation des descriptions\u00a0?",
      TR: 'Açıklamalar hangi koşullarla kabul edilir?',
    },
  },
  QUESTION_DESCRIPTION_CONDITION_ANSWER: {
    general: {
      AR: 'نرفض الوصف إذا احتوى على عبارات مؤذية، أو على كلام أو رموز عنصرية أو طائفية أو دينية أو سياسية.\n\nتنبيه: عند مخالفة هذه الشروط تتخذ الإدارة الإجراء الذي تراه مناسباً.',
      ENG: 'We reject a description that contains harmful expressions, or racist, sectarian, religious or political symbols.\n\nPlease note: if these conditions are violated, the administration takes whatever measures it considers appropriate.',
      FR: "Nous refusons une description qui contient des propos blessants ou des symboles racistes, sectaires, religieux ou politiques.\n\nAttention\u00a0: en cas d'infraction à ces conditions, l'administration prend les mesures qu'elle juge appropriées.",
      TR: 'İncitici ifadeler ya da ırkçı, mezhepçi, dinî veya siyasi semboller içeren açıklamaları reddediyoruz.\n\nDikkat: Bu koşullar ihlal edilirse yönetim uygun gördüğü önlemleri alır.',
    },
  },
  QUESTION_PICTURE_CONDITION: {
    general: {
      AR: 'ما شروط قبول صورتي؟',
      ENG: 'What are the conditions for accepting my picture?',
      FR: "Quelles sont les conditions d'acceptation de ma photo\u00a0?",
      TR: 'Fotoğrafım hangi koşullarla kabul edilir?',
    },
  },
  QUESTION_PICTURE_CONDITION_ANSWER: {
    general: {
      AR: 'نرفض الصورة في الحالات التالية:\n• إذا لم تكن صورة شخصية لك\n• إذا كانت غير لائقة، أو فيها محتوى فاضح أو مؤذٍ أو عنصري أو طائفي أو ديني، أو رموز سياسية، أو حيوانات\n• إذا ظهر فيها أطفال\n• إذا كانت غير واضحة أو معدّلة\n\nتنبيه: عند مخالفة هذه الشروط تتخذ الإدارة الإجراء الذي تراه مناسباً.',
      ENG: 'We reject a picture if:\n• it is not a personal photo of you\n• it is inappropriate, or shows explicit, harmful, racist, sectarian or religious content, political symbols or animals\n• it shows children\n• it is blurred or has been tampered with\n\nPlease note: if these conditions are violated, the administration takes whatever measures it considers appropriate.',
      FR: "Nous refusons une photo si\u00a0:\n• ce n'est pas une photo personnelle de vous\n• elle est déplacée ou montre un contenu explicite, blessant, raciste, sectaire ou religieux, des symboles politiques ou des animaux\n• on y voit des enfants\n• elle est floue ou retouchée\n\nAttention\u00a0: en cas d'infraction à ces conditions, l'administration prend les mesures qu'elle juge appropriées.",
      TR: 'Şu durumlarda fotoğrafı reddediyoruz:\n• size ait kişisel bir fotoğraf değilse\n• uygunsuzsa ya da müstehcen, incitici, ırkçı, mezhepçi veya dinî içerik, siyasi semboller veya hayvanlar gösteriyorsa\n• fotoğrafta çocuklar varsa\n• bulanıksa veya üzerinde oynanmışsa\n\nDikkat: Bu koşullar ihlal edilirse yönetim uygun gördüğü önlemleri alır.',
    },
  },
  SIGN_OUT: {general: {AR: 'تسجيل الخروج', ENG: 'Sign out', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  USER_PROFILE_VISITORS: {
    general: {AR: 'زوار الملف الشخصي', ENG: 'Profile visitors', FR: 'Visiteurs du profil', TR: 'Profil ziyaretçileri'},
  },
  VONTERA_APP: {general: {AR: 'عن التطبيق', ENG: 'About the application', FR: "À propos de l'application", TR: 'Uygulama hakkında'}},
  WRITE_YOUR_EMAIL_TO_RECIEVE_CONTACT_US_SUPPORT: {
    general: {
      AR: 'أدخل بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا',
      ENG: 'Enter your email and we will send you our contact information',
      FR: 'Saisissez votre e-mail et nous vous enverrons nos coordonnées',
      TR: 'E-posta adresinizi girin, size iletişim bilgilerimizi gönderelim',
    },
    m: {AR: 'أدخل بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا'},
    f: {AR: 'أدخلي بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا'},
  },
} satisfies TranslationTable;

export const settingsPopupTexts = {
  POP_UP_BADREVIEW_BODY: {
    general: {
      AR: 'شاركنا رأيك!',
      ENG: 'Share your thoughts with us!',
      FR: 'Dites-nous ce que vous en pensez\u00a0!',
      TR: 'Düşüncelerinizi bizimle paylaşın!',
    },
    m: {AR: 'شاركنا رأيك!'},
    f: {AR: 'شاركينا رأيك!'},
  },
  POP_UP_BADREVIEW_TEXTBOX: {general: {AR: 'رأيك هنا', ENG: 'Your feedback', FR: 'Votre avis', TR: 'Görüşünüz'}},
  POP_UP_BADREVIEW_TITLE: {
    general: {AR: 'يؤسفنا ذلك!', ENG: 'Sorry to hear that!', FR: 'Nous en sommes désolés\u00a0!', TR: 'Bunu duyduğumuza üzüldük!'},
  },
  POP_UP_CONTACT_US_SEND_SUCCESSFULLY: {
    general: {
      AR: 'أرسلنا إليك رسالة بالبريد الإلكتروني! اكتب سؤالك في الرد عليها.\nإن لم تجدها، فابحث في مجلد الرسائل غير المرغوب فيها',
      ENG: "I sent you an email! Please reply to it with your query.\nIf you didn't find it, check the spam folder",
      FR: 'Je vous ai envoyé un e-mail\u00a0! Répondez-y en posant votre question.\nSi vous ne le trouvez pas, regardez dans les indésirables',
      TR: 'Size bir e-posta gönderdim! Lütfen sorunuzu o e-postayı yanıtlayarak yazın.\nBulamazsanız spam klasörüne bakın',
    },
    m: {AR: 'أرسلنا إليك رسالة بالبريد الإلكتروني! اكتب سؤالك في الرد عليها.\nإن لم تجدها، فابحث في مجلد الرسائل غير المرغوب فيها'},
    f: {AR: 'أرسلنا إليك رسالة بالبريد الإلكتروني! اكتبي سؤالك في الرد عليها.\nإن لم تجديها، فابحثي في مجلد الرسائل غير المرغوب فيها'},
  },
  POP_UP_ERROR_NO_MORE_CONVERSATIONS_TO_DELETE: {
    general: {
      AR: 'كل المحادثات محذوفة بالفعل',
      ENG: 'All conversations are already deleted',
      FR: 'Toutes les conversations sont déjà supprimées',
      TR: 'Tüm sohbetler zaten silinmiş',
    },
  },
  POP_UP_FEEDBACK_CHARACTER_COUNT: {
    general: {
      AR: 'بين ٢٥ و ٥٠٠ حرفاً',
      ENG: 'Between 25 and 500 characters',
      FR: 'Entre 25 et 500 caractères',
      TR: '25 ve 500 karakter arasında',
    },
  },
  POP_UP_FEEDBACK_COLLECTED_SUB_TITLE: {
    general: {
      AR: 'ستطّلع الإدارة على رأيك!',
      ENG: 'Your feedback will be reviewed by the management!',
      FR: 'Votre avis sera lu par la direction\u00a0!',
      TR: 'Görüşünüz yönetim tarafından değerlendirilecek!',
    },
  },
  POP_UP_FEEDBACK_COLLECTED_TITLE: {general: {AR: 'شكراً لك!', ENG: 'Thank you!', FR: 'Merci\u00a0!', TR: 'Teşekkürler!'}},
  POP_UP_HIDE_ACCOUNT_MESSAGE: {
    general: {
      AR: 'لن يتمكن المستخدمون من التواصل معك. سجّل الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكد من رغبتك في إخفاء حسابك؟',
      ENG: 'Your matches will be unable to contact you. Login anytime to unhide your account.\n\nAre you sure you want to hide your account?',
      FR: 'Vos profils compatibles ne pourront plus vous contacter. Connectez-vous à tout moment pour rendre votre compte de nouveau visible.\n\nVoulez-vous vraiment masquer votre compte\u00a0?',
      TR: 'Eşleşmeleriniz size ulaşamayacak. Hesabınızı yeniden göstermek için istediğiniz zaman giriş yapabilirsiniz.\n\nHesabınızı gizlemek istediğinizden emin misiniz?',
    },
    m: {AR: 'لن تتمكن المستخدمات من التواصل معك. سجّل الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكد من رغبتك في إخفاء حسابك؟'},
    f: {AR: 'لن يتمكن المستخدمون من التواصل معك. سجّلي الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكدة من رغبتك في إخفاء حسابك؟'},
  },
  POP_UP_RATE_US: {
    general: {AR: 'قيّمنا، وبالتوفيق لك!', ENG: 'Rate us for goodluck!', FR: 'Évaluez-nous!', TR: 'Bizi değerlendir!'},
    m: {AR: 'قيّمنا، وبالتوفيق لك!'},
    f: {AR: 'قيّمينا، وبالتوفيق لك!'},
  },
  POP_UP_RATE_US_NO: {general: {AR: 'لا يعجبني', ENG: "I don't like it", FR: "Je n'aime pas", TR: 'Beğenmiyorum'}},
  POP_UP_RATE_US_YES: {general: {AR: 'يعجبني', ENG: 'I like it', FR: "J'aime", TR: 'Beğeniyorum'}},
  POP_UP_RATE_US_BUTTON: {general: {AR: 'التقييم الآن', ENG: 'Rate now', FR: 'Évaluer', TR: 'Değerlendir'}},
} satisfies TranslationTable;
