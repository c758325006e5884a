import type {TranslationTable} from '../TranslationEntry';

/** Texts for the contact form and the gates that stand before the application. */
export const helpTexts: TranslationTable = {
  APP_UNDER_MAINTENANCE: {
    general: {
      AR: 'عذراً! التطبيق قيد الصيانة. يُرجى المحاولة مجدداً بعد قليل.',
      ENG: 'Sorry! the app is under maintenance. Please try again shortly.',
      FR: "Désolé ! L'application est en maintenance. Veuillez réessayer dans quelques instants.",
      TR: 'Üzgünüz! Uygulama bakımda. Lütfen kısa bir süre sonra tekrar deneyin.',
    },
  },
  CAN_WE_ACCESS_YOUR_LOCATION: {
    general: {
      AR: 'نحتاج إلى تحديد موقعك للمتابعة',
      ENG: 'I need your GPS location to continue',
      FR: 'Votre position GPS est nécessaire pour continuer',
      TR: 'Devam etmek için GPS konumunuz gerekli',
    },
  },
  CONTACT_SUCCESS: {
    general: {
      AR: 'وصلتنا رسالتك، وسنرد عليك قريباً',
      ENG: 'We received your message and will reply soon',
      FR: 'Nous avons bien reçu votre message et vous répondrons bientôt',
      TR: 'Mesajınız bize ulaştı, yakında yanıtlayacağız',
    },
  },
  CONTACT_US: {
    general: {AR: 'تواصل معنا', ENG: 'Contact us', FR: 'Contactez-nous', TR: 'Bize ulaşın'},
    m: {AR: 'تواصل معنا'},
    f: {AR: 'تواصلي معنا'},
  },
  CONTACT_US_INVALID_EMAIL: {
    general: {
      AR: 'بريدك الإلكتروني غير صحيح',
      ENG: 'Your email address is incorrect',
      FR: 'Votre adresse e-mail est incorrecte',
      TR: 'E-posta adresiniz hatalı',
    },
    m: {ENG: 'Your email address is incorrect', FR: 'Votre adresse e-mail est incorrecte'},
    f: {ENG: 'Your email address is incorrect', FR: 'Votre adresse e-mail est incorrecte'},
  },
  INCORRECT_DEVICE_DATE: {
    general: {
      AR: 'تاريخ جهازك أو وقته غير صحيح. يُرجى ضبطه للمتابعة.',
      ENG: 'The date or time on your device are incorrect. Please adjust them to continue.',
      FR: "La date ou l'heure de votre appareil est incorrecte. Veuillez la régler pour continuer.",
      TR: 'Cihazınızın tarihi veya saati yanlış. Devam etmek için lütfen düzeltin.',
    },
  },
  LOST_CONNECTION: {general: {AR: 'انقطع الاتصال', ENG: 'Lost Connection', FR: 'Connexion perdue', TR: 'Bağlantı kesildi'}},
  MAINTENANCE: {general: {AR: 'صيانة', ENG: 'Maintenance', FR: 'Maintenance', TR: 'Bakım'}},
  PERMISSION_ACCESS_CAMERA: {
    general: {
      AR: 'يُرجى السماح باستخدام الكاميرا',
      ENG: 'Please allow me to access the camera',
      FR: "Veuillez autoriser l'accès à l'appareil photo",
      TR: 'Lütfen kameraya erişime izin verin',
    },
  },
  PERMISSION_ACCESS_MICROPHONE: {
    general: {
      AR: 'يُرجى السماح باستخدام الميكروفون',
      ENG: 'Please allow me to access the microphone',
      FR: "Veuillez autoriser l'accès au microphone",
      TR: 'Lütfen mikrofona erişime izin verin',
    },
  },
  PERMISSION_ACCESS_STORAGE: {
    general: {
      AR: 'يُرجى السماح بالوصول إلى مساحة التخزين',
      ENG: 'Please allow me to access storage space',
      FR: "Veuillez autoriser l'accès à l'espace de stockage",
      TR: 'Lütfen depolama alanına erişime izin verin',
    },
  },
  PERMISSION_CANCEL: {general: {AR: 'إلغاء', ENG: 'Cancel', FR: 'Annuler', TR: 'İptal'}},
  PERMISSION_SETTINGS: {general: {AR: 'الإعدادات', ENG: 'Settings', FR: 'Paramètres', TR: 'Ayarlar'}},
  PERMISSION_TITLE: {
    general: {
      AR: 'إذن الوصول إلى إعدادات الهاتف',
      ENG: 'Authorization to access phone settings',
      FR: "Autorisation d'accès aux paramètres du téléphone",
      TR: 'Telefon ayarlarına erişim izni',
    },
  },
};
