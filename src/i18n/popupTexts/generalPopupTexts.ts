import type {TranslationTable} from '../TranslationEntry';

/** Buttons, errors, advertisements, updates and ratings. */
export const generalPopupTexts: TranslationTable = {
  AD_UNAVAILABLE: {
    general: {AR: 'لا يوجد إعلان متاح', ENG: 'No ad available', FR: 'Aucune publicité disponible', TR: 'Reklam bulunamadı'},
  },
  ALL_FIELDS_REQUIRED: {
    general: {AR: 'الإجابة مطلوبة', ENG: 'An answer is required', FR: 'Une réponse est requise', TR: 'Bir cevap gerekli'},
  },
  NO_MORE_ADS: {
    general: {
      AR: 'لا توجد إعلانات أخرى حالياً',
      ENG: 'There are no more ads at the moment',
      FR: "Il n'y a plus de publicités pour le moment",
      TR: 'Şu anda başka reklam yok',
    },
  },
  POP_UP_ACCEPT: {
    general: {AR: 'موافق', ENG: 'Yes', FR: 'Oui', TR: 'Evet'},
    m: {AR: 'موافق'},
    f: {AR: 'موافقة'},
  },
  POP_UP_BADREVIEW_BODY: {
    general: {
      AR: 'شاركنا رأيك!',
      ENG: 'Share your thoughts with us!',
      FR: 'Dites-nous ce que vous en pensez !',
      TR: 'Düşüncelerinizi bizimle paylaşın!',
    },
    m: {AR: 'شاركنا رأيك!'},
    f: {AR: 'شاركينا رأيك!'},
  },
  POP_UP_BADREVIEW_TEXTBOX: {general: {AR: 'رأيك هنا', ENG: 'Your feedback', FR: 'Votre avis', TR: 'Görüşünüz'}},
  POP_UP_BADREVIEW_TITLE: {
    general: {AR: 'يؤسفنا سماع ذلك!', ENG: 'Sorry to hear that!', FR: 'Nous en sommes désolés !', TR: 'Bunu duyduğumuza üzüldük!'},
  },
  POP_UP_BUTTON_CONTINUE: {general: {AR: 'متابعة', ENG: 'Continue', FR: 'Continuer', TR: 'Devam et'}},
  POP_UP_CANCEL: {general: {AR: 'إلغاء', ENG: 'Cancel', FR: 'Annuler', TR: 'İptal'}},
  POP_UP_CHOOSE_ONE_ANSWER: {
    general: {
      AR: 'يُرجى اختيار إجابة واحدة على الأقل',
      ENG: 'Please choose at least one answer',
      FR: 'Veuillez choisir au moins une réponse',
      TR: 'Lütfen en az bir cevap seçin',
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
  POP_UP_CONTACT_US_SEND_SUCCESSFULLY: {
    general: {
      AR: 'أرسلت إليك رسالة بالبريد الإلكتروني! اكتب سؤالك في الرد عليها.\nإن لم تجدها، فابحث في مجلد الرسائل غير المرغوب فيها',
      ENG: "I sent you an email! Please reply to it with your query.\nIf you didn't find it, check the spam folder",
      FR: 'Je vous ai envoyé un e-mail ! Répondez-y en posant votre question.\nSi vous ne le trouvez pas, regardez dans les indésirables',
      TR: 'Size bir e-posta gönderdim! Lütfen sorunuzu o e-postayı yanıtlayarak yazın.\nBulamazsanız spam klasörüne bakın',
    },
    m: {AR: 'أرسلت إليك رسالة بالبريد الإلكتروني! اكتب سؤالك في الرد عليها.\nإن لم تجدها، فابحث في مجلد الرسائل غير المرغوب فيها'},
    f: {AR: 'أرسلت إليك رسالة بالبريد الإلكتروني! اكتبي سؤالك في الرد عليها.\nإن لم تجديها، فابحثي في مجلد الرسائل غير المرغوب فيها'},
  },
  POP_UP_DONT_SHOW_THIS_AGAIN: {
    general: {
      AR: 'عدم إظهار هذه الرسالة مجدداً',
      ENG: "Don't show me this again",
      FR: 'Ne plus afficher ce message',
      TR: 'Bunu bir daha gösterme',
    },
  },
  POP_UP_ERROR_TITLE_ALL: {general: {AR: 'عذراً', ENG: 'Sorry', FR: 'Désolé', TR: 'Üzgünüz'}},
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
      FR: 'Votre avis sera lu par la direction !',
      TR: 'Görüşünüz yönetim tarafından değerlendirilecek!',
    },
  },
  POP_UP_FEEDBACK_COLLECTED_TITLE: {general: {AR: 'شكراً لك!', ENG: 'Thank you!', FR: 'Merci !', TR: 'Teşekkürler!'}},
  POP_UP_FORCE_UPDATE: {
    general: {
      AR: 'إصدار حلفيرا على جهازك لم يعد مدعوماً. يُرجى تنزيل أحدث إصدار للاستفادة من المزايا الجديدة',
      ENG: 'The version of Halvira you have is no longer supported. Please download the latest version to enjoy the new features',
      FR: "Votre version de Halvira n'est plus prise en charge. Veuillez télécharger la dernière version pour profiter des nouveautés",
      TR: 'Kullandığınız Halvira sürümü artık desteklenmiyor. Yeni özelliklerden yararlanmak için lütfen son sürümü indirin',
    },
  },
  POP_UP_INVALID_PLATFORM: {
    general: {
      AR: 'هذا الجهاز غير مدعوم',
      ENG: 'This device is not supported',
      FR: "Cet appareil n'est pas pris en charge",
      TR: 'Bu cihaz desteklenmiyor',
    },
  },
  POP_UP_INVALID_VERSION: {
    general: {
      AR: 'هذا الإصدار لم يعد مدعوماً. يُرجى تحديث التطبيق',
      ENG: 'This version is no longer supported. Please update the app',
      FR: "Cette version n'est plus prise en charge. Veuillez mettre à jour l'application",
      TR: 'Bu sürüm artık desteklenmiyor. Lütfen uygulamayı güncelleyin',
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
  POP_UP_NO: {general: {AR: 'لا', ENG: 'No', FR: 'Non', TR: 'Hayır'}},
  POP_UP_OK: {general: {AR: 'موافق', ENG: 'OK', FR: 'OK', TR: 'Tamam'}, m: {AR: 'موافق'}, f: {AR: 'موافقة'}},
  POP_UP_ONE_HOUR: {general: {AR: 'ساعة واحدة', ENG: 'One hour', FR: 'Une heure', TR: 'Bir saat'}},
  POP_UP_ONE_MONTH: {general: {AR: 'شهر واحد', ENG: 'One month', FR: 'Un mois', TR: 'Bir ay'}},
  POP_UP_ONE_WEEK: {general: {AR: 'أسبوع واحد', ENG: 'One week', FR: 'Une semaine', TR: 'Bir hafta'}},
  POP_UP_QUESTION_DELETE_ALL_CONVERSATIONS: {
    general: {
      AR: 'هل أنت على يقين من رغبتك في المتابعة؟',
      ENG: 'Are you sure you want to continue?',
      FR: 'Voulez-vous vraiment continuer ?',
      TR: 'Devam etmek istediğinizden emin misiniz?',
    },
  },
  POP_UP_QUESTION_LEAVE_APP: {
    general: {
      AR: 'إغلاق التطبيق؟',
      ENG: 'Do you want to close the app?',
      FR: "Voulez-vous fermer l'application ?",
      TR: 'Uygulamayı kapatmak istiyor musunuz?',
    },
  },
  POP_UP_RATE_LIMIT_ERROR: {general: {AR: 'عذراً!', ENG: 'Oops!', FR: 'Oups !', TR: 'Hay aksi!'}},
  POP_UP_RATE_US: {
    general: {AR: 'قيّمنا، وبالتوفيق لك!', ENG: 'Rate us for goodluck!', FR: 'Évaluez-nous!', TR: 'Bizi değerlendir!'},
    m: {AR: 'قيّمنا، وبالتوفيق لك!'},
    f: {AR: 'قيّمينا، وبالتوفيق لك!'},
  },
  POP_UP_RATE_US_BUTTON: {general: {AR: 'التقييم الآن', ENG: 'Rate now', FR: 'Évaluer', TR: 'Değerlendir'}},
  POP_UP_SERVER_ENCOUNTERED_ERROR: {
    general: {
      AR: 'مشكلة في الخادم، يُرجى المحاولة لاحقاً',
      ENG: 'Server problem, please try again later',
      FR: 'Problème de serveur, veuillez réessayer plus tard',
      TR: 'Sunucu hatası, lütfen daha sonra tekrar deneyin',
    },
  },
  POP_UP_SHOP_ERROR_MESSAGE: {general: {AR: 'إعادة المحاولة', ENG: 'Please try again', FR: 'Veuillez réessayer', TR: 'Tekrar dene'}},
  POP_UP_SKIP: {general: {AR: 'تخطّي', ENG: 'Skip', FR: 'Passer', TR: 'Atla'}},
  POP_UP_SOMETHING_WRONG: {general: {AR: 'حدث خطأ', ENG: 'An error occurred', FR: "Une erreur s'est produite", TR: 'Bir hata oluştu'}},
  POP_UP_TRY_AGAIN_LATER: {
    general: {
      AR: 'حدث خطأ، يُرجى المحاولة لاحقاً',
      ENG: 'There was an error. Please try again later',
      FR: "Une erreur s'est produite. Veuillez réessayer plus tard",
      TR: 'Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
    },
  },
  POP_UP_UPDATE_RECOMMENDED: {
    general: {
      AR: 'يتوفّر إصدار جديد من حلفيرا! حدّث التطبيق الآن واستمتع بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل',
      ENG: 'A new version of Halvira is available for download! Update the app now to enjoy the new features. You can keep using the app while downloading the update',
      FR: "Une nouvelle version de Halvira est disponible ! Mettez l'application à jour pour profiter des nouveautés. Vous pouvez continuer à l'utiliser pendant le téléchargement",
      TR: "Halvira'nın yeni sürümü indirilmeye hazır! Yeni özelliklerden yararlanmak için uygulamayı şimdi güncelleyin. Güncelleme inerken uygulamayı kullanmaya devam edebilirsiniz",
    },
    m: {AR: 'يتوفّر إصدار جديد من حلفيرا! حدّث التطبيق الآن واستمتع بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل'},
    f: {AR: 'يتوفّر إصدار جديد من حلفيرا! حدّثي التطبيق الآن واستمتعي بالمزايا الجديدة. يمكنك مواصلة استخدامه أثناء التنزيل'},
  },
  POP_UP_VERIFIED_CLOSE: {general: {AR: 'إغلاق', ENG: 'Close', FR: 'Fermer', TR: 'Kapat'}},
  POP_UP_WATCH_AD_BUTTON: {general: {AR: 'مشاهدة الإعلان', ENG: 'Watch the ad', FR: 'Voir la publicité', TR: 'Reklamı izle'}},
  POP_UP_WATCH_AD_TITLE: {
    general: {
      AR: 'يمكنك المتابعة بعد مشاهدة إعلان قصير',
      ENG: 'Watch a short ad to continue',
      FR: 'Regardez une courte publicité pour continuer',
      TR: 'Devam etmek için kısa bir reklam izleyin',
    },
  },
  POP_UP_YES: {general: {AR: 'نعم', ENG: 'Yes', FR: 'Oui', TR: 'Evet'}},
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
};
