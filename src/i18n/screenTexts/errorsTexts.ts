import type {TranslationTable} from '../TranslationEntry';

/** Texts for answers of the server and of the forms that refuse something. */
export const errorsTexts: TranslationTable = {
  INVALID_ABOUT_DESCRIPTION: {
    general: {
      AR: 'الوصف غير صالح',
      ENG: 'The description is not valid',
      FR: "La description n'est pas valide",
      TR: 'Açıklama geçerli değil',
    },
  },
  INVALID_ACCESS_TOKEN: {
    general: {
      AR: 'انتهت جلستك. يُرجى تسجيل الدخول من جديد',
      ENG: 'Your session has ended. Please log in again',
      FR: 'Votre session a expiré. Veuillez vous reconnecter',
      TR: 'Oturumunuz sona erdi. Lütfen yeniden giriş yapın',
    },
  },
  INVALID_CATCH_DEACTIVATE: {
    general: {AR: 'مشكلة في الخادم 318', ENG: 'Server problem 318', FR: 'Problème de serveur 318', TR: 'Sunucu hatası 318'},
  },
  INVALID_CATCH_DESCRIPTION: {
    general: {AR: 'مشكلة في الخادم 317', ENG: 'Server problem 317', FR: 'Problème de serveur 317', TR: 'Sunucu hatası 317'},
  },
  INVALID_CATCH_REPORT: {
    general: {AR: 'مشكلة في الخادم 316', ENG: 'Server problem 316', FR: 'Problème de serveur 316', TR: 'Sunucu hatası 316'},
  },
  INVALID_CONTACTUS_MESSAGE: {
    general: {
      AR: 'يُرجى كتابة رسالتك قبل الإرسال',
      ENG: 'Please write your message before sending',
      FR: "Veuillez écrire votre message avant l'envoi",
      TR: 'Lütfen göndermeden önce mesajınızı yazın',
    },
  },
  INVALID_CONVERSATION_MESSAGE: {
    general: {
      AR: 'تعذّر إرسال هذه الرسالة',
      ENG: "This message can't be sent",
      FR: 'Ce message ne peut pas être envoyé',
      TR: 'Bu mesaj gönderilemiyor',
    },
  },
  INVALID_DELETE_DESCRIPTION: {
    general: {
      AR: 'يُرجى كتابة بضع كلمات عن سبب مغادرتك',
      ENG: 'Please tell us in a few words why you are leaving',
      FR: 'Veuillez expliquer votre départ en quelques mots',
      TR: 'Lütfen ayrılma nedeninizi birkaç kelimeyle yazın',
    },
  },
  INVALID_DELETE_EVALUATION: {
    general: {
      AR: 'يُرجى تقييم تجربتك',
      ENG: 'Please rate your experience',
      FR: 'Veuillez évaluer votre expérience',
      TR: 'Lütfen deneyiminizi değerlendirin',
    },
  },
  INVALID_DELETE_REASON: {
    general: {AR: 'يُرجى اختيار سبب', ENG: 'Please choose a reason', FR: 'Veuillez choisir une raison', TR: 'Lütfen bir neden seçin'},
  },
  INVALID_EMAIL: {
    general: {
      AR: 'البريد الإلكتروني المُدخل غير صحيح',
      ENG: 'You entered an incorrect email address',
      FR: "L'adresse e-mail saisie est incorrecte",
      TR: 'Hatalı bir e-posta adresi girdiniz',
    },
  },
  INVALID_GENDER: {
    general: {
      AR: 'يُرجى تحديد الجنس',
      ENG: 'Please choose your gender',
      FR: 'Veuillez indiquer votre sexe',
      TR: 'Lütfen cinsiyetinizi seçin',
    },
  },
  INVALID_HEADER: {
    general: {
      AR: 'تعذّر تنفيذ الطلب. يُرجى تحديث التطبيق والمحاولة مجدداً',
      ENG: 'The request failed. Please update the app and try again',
      FR: "La demande a échoué. Veuillez mettre à jour l'application et réessayer",
      TR: 'İstek başarısız oldu. Lütfen uygulamayı güncelleyip tekrar deneyin',
    },
  },
  INVALID_INPUT: {
    general: {
      AR: 'يُرجى التحقق من البيانات المُدخلة',
      ENG: 'Please check what you entered',
      FR: 'Veuillez vérifier votre saisie',
      TR: 'Lütfen girdiğiniz bilgileri kontrol edin',
    },
  },
  INVALID_INTEGER: {
    general: {
      AR: 'يُرجى إدخال عدد صحيح',
      ENG: 'Please enter a whole number',
      FR: 'Veuillez saisir un nombre entier',
      TR: 'Lütfen bir tam sayı girin',
    },
  },
  INVALID_MESSAGE_TYPE: {
    general: {
      AR: 'لا يمكن إرسال هذا النوع من الرسائل',
      ENG: "This kind of message can't be sent",
      FR: 'Ce type de message ne peut pas être envoyé',
      TR: 'Bu tür bir mesaj gönderilemez',
    },
  },
  INVALID_PASSWORD: {
    general: {AR: 'كلمة المرور غير صحيحة', ENG: 'The password is incorrect', FR: 'Le mot de passe est incorrect', TR: 'Şifre yanlış'},
  },
  INVALID_PHONE_NUMBER: {
    general: {
      AR: 'رقم الهاتف غير صحيح',
      ENG: 'The phone number is incorrect',
      FR: 'Le numéro de téléphone est incorrect',
      TR: 'Telefon numarası yanlış',
    },
  },
  INVALID_PICTURE: {
    general: {
      AR: 'لا يمكن استخدام هذه الصورة',
      ENG: "This picture can't be used",
      FR: 'Cette photo ne peut pas être utilisée',
      TR: 'Bu fotoğraf kullanılamıyor',
    },
  },
  INVALID_PLATFORM: {
    general: {
      AR: 'هذا الجهاز غير مدعوم',
      ENG: 'This device is not supported',
      FR: "Cet appareil n'est pas pris en charge",
      TR: 'Bu cihaz desteklenmiyor',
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
  INVALID_REASONS: {
    general: {
      AR: 'يُرجى اختيار سبب واحد على الأقل',
      ENG: 'Please choose at least one reason',
      FR: 'Veuillez choisir au moins une raison',
      TR: 'Lütfen en az bir neden seçin',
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
  INVALID_REPORT_DESCRIPTION: {
    general: {
      AR: 'يُرجى كتابة تفاصيل البلاغ',
      ENG: 'Please describe what happened',
      FR: "Veuillez décrire ce qui s'est passé",
      TR: 'Lütfen ne olduğunu anlatın',
    },
  },
  INVALID_RESET_CODE: {general: {AR: 'الرمز غير صحيح', ENG: 'Wrong code', FR: 'Code incorrect', TR: 'Yanlış kod'}},
  INVALID_SUBRELIGION: {
    general: {
      AR: 'يُرجى اختيار المذهب',
      ENG: 'Please choose your religious branch',
      FR: 'Veuillez indiquer votre courant religieux',
      TR: 'Lütfen mezhebinizi seçin',
    },
  },
  INVALID_USERNAME_PASSWORD: {
    general: {
      AR: 'يوجد خطأ في اسم المستخدم أو كلمة المرور',
      ENG: 'There is an error with your username or password',
      FR: "Votre nom d'utilisateur ou votre mot de passe est incorrect",
      TR: 'Kullanıcı adınız veya şifreniz hatalı',
    },
  },
  INVALID_VERSION: {
    general: {
      AR: 'يُرجى تحديث التطبيق للمتابعة',
      ENG: 'Please update the app to continue',
      FR: "Veuillez mettre à jour l'application pour continuer",
      TR: 'Devam etmek için lütfen uygulamayı güncelleyin',
    },
  },
  NETWORK_FAILURE: {
    general: {
      AR: 'خطأ في الاتصال. يُرجى المحاولة مجدداً',
      ENG: 'Connection error. Please try again',
      FR: 'Erreur de connexion. Veuillez réessayer',
      TR: 'Bağlantı hatası. Lütfen tekrar deneyin',
    },
  },
  NO_CONVERSATION_EXISTS: {
    general: {
      AR: 'هذه المحادثة لم تعد موجودة',
      ENG: 'This conversation no longer exists',
      FR: "Cette conversation n'existe plus",
      TR: 'Bu sohbet artık mevcut değil',
    },
  },
  NO_MORE_MATCHES: {
    general: {AR: 'لا مزيد من التوافقات', ENG: 'No more matches', FR: 'Aucun autre profil compatible', TR: 'Başka eşleşme yok'},
  },
  NO_MORE_MESSAGES: {general: {AR: 'لا مزيد من الرسائل', ENG: 'No more messages', FR: 'Aucun autre message', TR: 'Başka mesaj yok'}},
  NO_MORE_NOTIFICATIONS: {
    general: {AR: 'لا مزيد من الإشعارات', ENG: 'No more notifications', FR: 'Aucune autre notification', TR: 'Başka bildirim yok'},
  },
  NO_MORE_VIEWERS: {general: {AR: 'لا مزيد من الزوار', ENG: 'No more visitors', FR: 'Aucun autre visiteur', TR: 'Başka ziyaretçi yok'}},
  NO_PENDING_RELATION: {
    general: {
      AR: 'لا يوجد طلب قيد الانتظار لرؤية الصور',
      ENG: 'There is no pending picture reveal request',
      FR: 'Aucune demande de photos en attente',
      TR: 'Bekleyen fotoğraf görme isteği yok',
    },
  },
};
