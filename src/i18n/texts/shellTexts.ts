import type {TranslationTable} from '../TranslationEntry';

export const shellTexts = {
  AD_AVAILABLE: {
    general: {AR: 'يوجد إعلان متاح', ENG: 'An ad is available', FR: 'Une publicité est disponible', TR: 'İzleyebileceğiniz bir reklam var'},
  },
  APP_UNDER_MAINTENANCE: {
    general: {
      AR: 'عذراً! التطبيق قيد الصيانة. يُرجى المحاولة مجدداً بعد قليل.',
      ENG: 'Sorry! the app is under maintenance. Please try again shortly.',
      FR: "Désolé\u00a0! L'application est en maintenance. Veuillez réessayer dans quelques instants.",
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
  CHATS: {general: {AR: 'المحادثات', ENG: 'Chats', FR: 'Conversations', TR: 'Sohbetler'}},
  CHOOSE_PICTURE: {general: {AR: 'اختيار', ENG: 'Choose', FR: 'Choisir', TR: 'Seç'}},
  CUT_PICTURE: {general: {AR: 'قص الصورة', ENG: 'Cut the picture', FR: 'Recadrer la photo', TR: 'Fotoğrafı kırp'}},
  DATE_AND_TIME: {general: {AR: 'التاريخ والوقت', ENG: 'Date and Time', FR: 'Date et heure', TR: 'Tarih ve saat'}},
  INCORRECT_DEVICE_DATE: {
    general: {
      AR: 'تاريخ جهازك أو وقته غير صحيح. يُرجى ضبطه للمتابعة.',
      ENG: 'The date or time on your device are incorrect. Please adjust them to continue.',
      FR: "La date ou l'heure de votre appareil est incorrecte. Veuillez la régler pour continuer.",
      TR: 'Cihazınızın tarihi veya saati yanlış. Devam etmek için lütfen düzeltin.',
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
  LOST_CONNECTION: {general: {AR: 'انقطع الاتصال', ENG: 'Lost Connection', FR: 'Connexion perdue', TR: 'Bağlantı kesildi'}},
  MAIN_PAGE: {general: {AR: 'الترشيحات', ENG: 'Matches', FR: 'Profils compatibles', TR: 'Eşleşmeler'}},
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
  RATE_VONTERA: {
    general: {AR: 'قيّم حلفيرا', ENG: 'Rate Halvira', FR: 'Évaluer Halvira', TR: "Halvira'yı değerlendir"},
    m: {AR: 'قيّم حلفيرا'},
    f: {AR: 'قيّمي حلفيرا'},
  },
  SPLASH_SCREEN_TEXT: {
    general: {
      AR: 'التطبيق الأول لزواج المسلمين',
      ENG: '#1 Marriage App for Muslims',
      FR: "L'appli de mariage n°\u00a01 des musulmans",
      TR: 'Müslümanların 1 numaralı evlilik uygulaması',
    },
  },
  UNABLE_TO_CONNECT: {
    general: {
      AR: 'انقطع اتصالك بالإنترنت',
      ENG: 'Your internet connection is lost',
      FR: 'Votre connexion Internet est interrompue',
      TR: 'İnternet bağlantınız kesildi',
    },
  },
  UPDATE_APP_FIREBASE: {
    general: {
      AR: 'يُرجى تحديث التطبيق للمتابعة',
      ENG: 'Please update the app to continue',
      FR: "Veuillez mettre à jour l'application pour continuer",
      TR: 'Devam etmek için lütfen uygulamayı güncelleyin',
    },
  },
  UPDATE_MESSAGE: {
    general: {
      AR: 'يتوفّر إصدار جديد بمزايا وتحسينات جديدة',
      ENG: 'A new version with new features and improvements is available',
      FR: 'Une nouvelle version est disponible, avec des nouveautés et des améliorations',
      TR: 'Yeni özellikler ve iyileştirmeler içeren yeni bir sürüm var',
    },
  },
  UPDATE_REQUIRED: {general: {AR: 'التحديث مطلوب', ENG: 'Update Required', FR: 'Mise à jour requise', TR: 'Güncelleme gerekli'}},
  UPDATING_APP: {
    general: {AR: 'جارٍ تحديث التطبيق', ENG: 'Updating the app', FR: "Mise à jour de l'application", TR: 'Uygulama güncelleniyor'},
  },
  WE_NEED_ACCESS_SO_YOU_CAN_SET_YOUR_COUNTRY: {
    general: {
      AR: 'حتى تتمكن من تحديد بلدك',
      ENG: 'To be able to determine your country',
      FR: 'Pour pouvoir déterminer votre pays',
      TR: 'Ülkenizi belirleyebilmeniz için',
    },
    m: {AR: 'حتى تتمكن من تحديد بلدك'},
    f: {AR: 'حتى تتمكني من تحديد بلدك'},
  },
  WOULD_YOU_LIKE_TO_INSTALL: {
    general: {
      AR: 'هل تريد تثبيته الآن؟',
      ENG: 'Would you like to install it now?',
      FR: "Voulez-vous l'installer maintenant\u00a0?",
      TR: 'Şimdi yüklemek ister misiniz?',
    },
    m: {AR: 'هل تريد تثبيته الآن؟'},
    f: {AR: 'هل تريدين تثبيته الآن؟'},
  },
  YOU_HAVE_AN_UPDATE: {
    general: {AR: 'يتوفّر تحديث جديد', ENG: 'An update is available', FR: 'Une mise à jour est disponible', TR: 'Yeni bir güncelleme var'},
  },
  ZOOM: {general: {AR: 'تكبير الصورة', ENG: 'Zoom', FR: 'Agrandir', TR: 'Yakınlaştır'}},
} satisfies TranslationTable;

export const shellPopupTexts = {
  AD_UNAVAILABLE: {general: {AR: 'لا يوجد إعلان متاح', ENG: 'No ad available', FR: 'Aucune publicité disponible', TR: 'Reklam bulunamadı'}},
  NO_MORE_ADS: {
    general: {
      AR: 'لا توجد إعلانات أخرى حالياً',
      ENG: 'There are no more ads at the moment',
      FR: "Il n'y a plus de publicités pour le moment",
      TR: 'Şu anda başka reklam yok',
    },
  },
  POP_UP_CONNECTION_ERROR_BUTTON: {general: {AR: 'إعادة المحاولة', ENG: 'Try again', FR: 'Réessayer', TR: 'Tekrar dene'}},
  POP_UP_CONNECTION_ERROR_RETRY: {
    general: {
      AR: 'يُرجى التحقق من الاتصال وإعادة تشغيل التطبيق',
      ENG: 'Please check your connection and restart the app',
      FR: "Veuillez vérifier votre connexion et relancer l'application",
      TR: 'Lütfen bağlantınızı kontrol edip uygulamayı yeniden başlatın',
    },
  },
  POP_UP_FORCE_UPDATE: {
    general: {
      AR: 'إصدار حلفيرا على جهازك لم يعد مدعوماً. يُرجى تنزيل أحدث إصدار للاستفادة من المزايا الجديدة',
      ENG: 'The version of Halvira you have is no longer supported. Please download the latest version to enjoy the new features',
      FR: "Votre version de Halvira n'est plus prise en charge. Veuillez télécharger la dernière version pour profiter des nouveautés",
      TR: 'Kullandığınız Halvira sürümü artık desteklenmiyor. Yeni özelliklerden yararlanmak için lütfen son sürümü indirin',
    },
  },
  POP_UP_IOS_NOTIFICATION: {
    general: {
      AR: 'تفعيل الإشعارات من إعدادات الهاتف يضمن لك ألا تفوتك أي رسالة',
      ENG: "Turn on notifications in your phone's settings so that you don't miss any messages",
      FR: 'Activez les notifications dans les réglages de votre téléphone pour ne manquer aucun message',
      TR: 'Hiçbir mesajı kaçırmamak için telefonunuzun ayarlarından bildirimleri açın',
    },
  },
  POP_UP_LOADING_AD_BUTTON: {
    general: {AR: 'جارٍ تحميل الإعلان', ENG: 'Loading the ad', FR: 'Chargement de la publicité', TR: 'Reklam yükleniyor'},
  },
  POP_UP_QUESTION_LEAVE_APP: {
    general: {
      AR: 'إغلاق التطبيق؟',
      ENG: 'Do you want to close the app?',
      FR: "Voulez-vous fermer l'application\u00a0?",
      TR: 'Uygulamayı kapatmak istiyor musunuz?',
    },
  },
  POP_UP_UPDATE_RECOMMENDED: {
    general: {
      AR: 'يتوفّر إصدار جديد من حلفيرا! حدّث التطبيق الآن واستمتع بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل',
      ENG: 'A new version of Halvira is available for download! Update the app now to enjoy the new features. You can keep using the app while downloading the update',
      FR: "Une nouvelle version de Halvira est disponible\u00a0! Mettez l'application à jour pour profiter des nouveautés. Vous pouvez continuer à l'utiliser pendant le téléchargement",
      TR: "Halvira'nın yeni sürümü indirilmeye hazır! Yeni özelliklerden yararlanmak için uygulamayı şimdi güncelleyin. Güncelleme inerken uygulamayı kullanmaya devam edebilirsiniz",
    },
    m: {AR: 'يتوفّر إصدار جديد من حلفيرا! حدّث التطبيق الآن واستمتع بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل'},
    f: {AR: 'يتوفّر إصدار جديد من حلفيرا! حدّثي التطبيق الآن واستمتعي بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل'},
  },
  POP_UP_WATCH_AD_BUTTON: {general: {AR: 'مشاهدة الإعلان', ENG: 'Watch the ad', FR: 'Voir la publicité', TR: 'Reklamı izle'}},
  POP_UP_WATCH_AD_TITLE: {
    general: {
      AR: 'يمكنك المتابعة بعد مشاهدة إعلان قصير',
      ENG: 'Watch a short ad to continue',
      FR: 'Regardez une courte publicité pour continuer',
      TR: 'Devam etmek için kısa bir reklam izleyin',
    },
  },
  POP_UP_YOU_HAVE_TO_FINISH_AD: {
    general: {
      AR: 'يجب مشاهدة الإعلان حتى نهايته',
      ENG: 'You need to watch the ad to the end',
      FR: "Vous devez regarder la publicité jusqu'au bout",
      TR: 'Reklamı sonuna kadar izlemeniz gerekiyor',
    },
  },
  UNABLE_TO_CONNECT: {
    general: {
      AR: 'انقطع اتصالك بالإنترنت',
      ENG: 'Your internet connection is lost',
      FR: 'Vous avez perdu votre connexion Internet',
      TR: 'İnternet bağlantınızı kaybettiniz',
    },
  },
} satisfies TranslationTable;
