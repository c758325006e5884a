import type {TranslationTable} from '../TranslationEntry';

/** Signing in and verifying, the application's pages and first steps, server answers, days of the week. */
export const accountAndAppTexts: TranslationTable = {
  PLACEHOLDER_RETYPE_PASSWORD: {
    general: {AR: 'إعادة كتابة كلمة المرور', ENG: 'Retype password', FR: 'Retapez le mot de passe', TR: 'Şifreyi tekrar yazın'},
  },
  PLEDGE_BUTTON: {general: {AR: 'أقسم بالله', ENG: 'I swear to Allah', FR: 'Je le jure par Allah', TR: 'Allah adına yemin ederim'}},
  PM: {general: {AR: 'ب.ظ', ENG: 'PM', FR: 'PM', TR: 'ÖS'}},
  POSSIBLE_ANSWERS: {
    general: {
      AR: 'عدد الإجابات الممكنة:',
      ENG: 'Number of possible answers:',
      FR: 'Nombre de réponses possibles :',
      TR: 'Seçilebilecek cevap sayısı:',
    },
  },
  PREFERENCES: {general: {AR: 'التفضيلات', ENG: 'Preferences', FR: 'Préférences', TR: 'Tercihler'}},
  PRESS_HERE: {
    general: {AR: 'اضغط هنا', ENG: 'Press here', FR: 'Appuyez ici', TR: 'buraya dokunun'},
    m: {AR: 'اضغط هنا'},
    f: {AR: 'اضغطي هنا'},
  },
  PRIVACY_POLICY: {
    general: {AR: 'سياسة الخصوصية', ENG: 'Privacy Policy', FR: 'Politique de confidentialité', TR: 'Gizlilik Politikası'},
  },
  PROGRESS_BAR_FACEBOOK: {
    general: {AR: 'تفعيل حسابك', ENG: 'Activate your account', FR: 'Vérifiez votre compte', TR: 'Hesabınızı doğrulayın'},
  },
  PROGRESS_BAR_MALE_HEADER: {
    general: {AR: 'أكمل تسجيلك', ENG: 'Complete your registration', FR: 'Terminez votre inscription', TR: 'Kaydınızı tamamlayın'},
    m: {AR: 'أكمل تسجيلك'},
    f: {AR: 'أكملي تسجيلك'},
  },
  PROVIDER_ACCOUNT_NOT_EXISTS: {
    general: {
      AR: 'لا يوجد حساب مرتبط بطريقة الدخول هذه',
      ENG: 'There is no account linked to this login method',
      FR: "Aucun compte n'est lié à ce mode de connexion",
      TR: 'Bu giriş yöntemine bağlı bir hesap yok',
    },
  },
  QUESTIONS: {general: {AR: 'الأسئلة', ENG: 'Questions', FR: 'Questions', TR: 'Sorular'}},
  RATE_APPLICATION: {
    general: {AR: 'هل تستمتع باستخدام حلفيرا؟', ENG: 'Enjoying Halvira?', FR: 'Vous aimez Halvira ?', TR: "Halvira'yı sevdiniz mi?"},
    m: {AR: 'هل تستمتع باستخدام حلفيرا؟'},
    f: {AR: 'هل تستمتعين باستخدام حلفيرا؟'},
  },
  RATE_VONTERA: {
    general: {AR: 'قيّم حلفيرا', ENG: 'Rate Halvira', FR: 'Évaluer Halvira', TR: "Halvira'yı değerlendir"},
    m: {AR: 'قيّم حلفيرا'},
    f: {AR: 'قيّمي حلفيرا'},
  },
  REASON_FOR_ACCOUNT_DEACTIVATION: {
    general: {
      AR: 'ما سبب حذف حسابك؟',
      ENG: 'Why are you deleting your account?',
      FR: 'Pourquoi supprimez-vous votre compte ?',
      TR: 'Hesabınızı neden siliyorsunuz?',
    },
  },
  REFRESH: {general: {AR: 'تحديث', ENG: 'Refresh', FR: 'Actualiser', TR: 'Yenile'}},
  REGISTER: {general: {AR: 'إنشاء الحساب', ENG: 'Register', FR: "S'inscrire", TR: 'Kaydol'}},
  REGISTER_OR_LOGIN_TEXT: {
    general: {
      AR: 'هل لديك حساب على حلفيرا؟',
      ENG: 'Do you have an account on Halvira?',
      FR: 'Avez-vous un compte sur Halvira ?',
      TR: "Halvira'da hesabınız var mı?",
    },
  },
  RESET_CODE_NOT_EXISTS: {general: {AR: 'الرمز غير صحيح', ENG: 'Wrong code', FR: 'Code incorrect', TR: 'Yanlış kod'}},
  RESET_PASSWORD: {
    general: {AR: 'إعادة تعيين كلمة المرور', ENG: 'Reset password', FR: 'Réinitialiser le mot de passe', TR: 'Şifreyi sıfırla'},
  },
  RESET_PASSWORD_SUBTITLE: {
    general: {
      AR: 'اختر كلمة مرور جديدة لحسابك',
      ENG: 'Choose a new password for your account',
      FR: 'Choisissez un nouveau mot de passe pour votre compte',
      TR: 'Hesabınız için yeni bir şifre belirleyin',
    },
    m: {AR: 'اختر كلمة مرور جديدة لحسابك'},
    f: {AR: 'اختاري كلمة مرور جديدة لحسابك'},
  },
  RETRY: {general: {AR: 'إعادة المحاولة', ENG: 'Try again', FR: 'Réessayer', TR: 'Tekrar dene'}},
  ROUTE_NOT_DEFINED: {
    general: {
      AR: 'هذه الخدمة غير متاحة حالياً',
      ENG: 'This service is not available at the moment',
      FR: "Ce service n'est pas disponible pour le moment",
      TR: 'Bu hizmet şu anda kullanılamıyor',
    },
  },
  SATURDAY: {general: {AR: 'السبت', ENG: 'Saturday', FR: 'Samedi', TR: 'Cumartesi'}},
  SAVE: {general: {AR: 'حفظ', ENG: 'Save', FR: 'Enregistrer', TR: 'Kaydet'}},
  SEARCH: {general: {AR: 'بحث', ENG: 'Search', FR: 'Rechercher', TR: 'Ara'}},
  SEND: {general: {AR: 'إرسال', ENG: 'Send', FR: 'Envoyer', TR: 'Gönder'}},
  SERVER_ENCOUNTERED_ERROR: {
    general: {
      AR: 'مشكلة في الخادم، يُرجى المحاولة لاحقاً',
      ENG: 'Server problem, please try again later',
      FR: 'Problème de serveur, veuillez réessayer plus tard',
      TR: 'Sunucu hatası, lütfen daha sonra tekrar deneyin',
    },
  },
  SESSION_EXPIRED: {
    general: {
      AR: 'انتهت صلاحية الرمز. اطلب رمزاً جديداً',
      ENG: 'The code has expired. Please request a new one',
      FR: 'Le code a expiré. Veuillez en demander un nouveau',
      TR: 'Kodun süresi doldu. Lütfen yeni bir kod isteyin',
    },
    m: {AR: 'انتهت صلاحية الرمز. اطلب رمزاً جديداً'},
    f: {AR: 'انتهت صلاحية الرمز. اطلبي رمزاً جديداً'},
  },
  SETTINGS: {general: {AR: 'الإعدادات', ENG: 'Settings', FR: 'Paramètres', TR: 'Ayarlar'}},
  SHOW_PASSWORD: {
    general: {AR: 'إظهار كلمة المرور', ENG: 'Show password', FR: 'Afficher le mot de passe', TR: 'Şifreyi göster'},
  },
  SIGN_OUT: {general: {AR: 'تسجيل الخروج', ENG: 'Sign out', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  SKIP: {general: {AR: 'تخطّي', ENG: 'Skip', FR: 'Passer', TR: 'Atla'}},
  SOMETHING_WRONG: {general: {AR: 'حدث خطأ', ENG: 'An error has occurred', FR: "Une erreur s'est produite", TR: 'Bir hata oluştu'}},
  SPLASH_SCREEN_TEXT: {
    general: {
      AR: 'تطبيق الزواج الأول للمسلمين',
      ENG: '#1 Marriage App for Muslims',
      FR: "L'appli de mariage n° 1 des musulmans",
      TR: 'Müslümanların 1 numaralı evlilik uygulaması',
    },
  },
  START_TYPING: {
    general: {AR: 'ابدأ الكتابة', ENG: 'Start typing', FR: 'Commencez à écrire', TR: 'Yazmaya başlayın'},
    m: {AR: 'ابدأ الكتابة'},
    f: {AR: 'ابدئي الكتابة'},
  },
  SUBMIT: {general: {AR: 'إرسال', ENG: 'Send', FR: 'Envoyer', TR: 'Gönder'}},
  SUNDAY: {general: {AR: 'الأحد', ENG: 'Sunday', FR: 'Dimanche', TR: 'Pazar'}},
  TERMS_AND_CONDITIONS: {
    general: {AR: 'الشروط والأحكام', ENG: 'Terms & Conditions', FR: 'Conditions générales', TR: 'Kullanım Koşulları'},
  },
  THE_PREVIOUS: {general: {AR: 'رجوع', ENG: 'Back', FR: 'Retour', TR: 'Geri'}},
  THURSDAY: {general: {AR: 'الخميس', ENG: 'Thursday', FR: 'Jeudi', TR: 'Perşembe'}},
  TITLE_LOGIN: {general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'}},
  TRY_AGAIN_LATER: {
    general: {
      AR: 'حدث خطأ، يُرجى المحاولة لاحقاً',
      ENG: 'There was an error. Please try again later',
      FR: "Une erreur s'est produite. Veuillez réessayer plus tard",
      TR: 'Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
    },
  },
  TUESDAY: {general: {AR: 'الثلاثاء', ENG: 'Tuesday', FR: 'Mardi', TR: 'Salı'}},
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
      AR: 'إجاباتك عن أسئلة التوافق تقرّبك من شريك حياتك',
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
      AR: 'شريك حياتك المسلم بانتظارك',
      ENG: 'Find your Muslim life partner',
      FR: "Trouvez l'âme sœur musulmane",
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
  TWO_DAYS: {general: {AR: 'يومان', ENG: 'Two days', FR: 'Deux jours', TR: 'İki gün'}},
  UNABLE_GET_FACEBOOK_DATA: {
    general: {
      AR: 'تعذّر الحصول على بياناتك من Facebook',
      ENG: 'The server was unable to obtain Facebook data',
      FR: 'Impossible de récupérer vos données Facebook',
      TR: 'Facebook verileriniz alınamadı',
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
  UNAUTHORIZED_ROUTE: {
    general: {
      AR: 'لا يمكن تنفيذ هذا الطلب من حسابك',
      ENG: "Your account isn't allowed to do this",
      FR: 'Votre compte ne permet pas cette action',
      TR: 'Hesabınızın bu işlem için yetkisi yok',
    },
  },
  UPDATE: {general: {AR: 'تحديث', ENG: 'Update', FR: 'Mettre à jour', TR: 'Güncelle'}},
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
  UPDATE_REQUIRED: {
    general: {AR: 'التحديث مطلوب', ENG: 'Update Required', FR: 'Mise à jour requise', TR: 'Güncelleme gerekli'},
  },
  UPDATING_APP: {
    general: {AR: 'جارٍ تحديث التطبيق', ENG: 'Updating the app', FR: "Mise à jour de l'application", TR: 'Uygulama güncelleniyor'},
  },
  USERNAME_REQUIREMENT: {
    general: {
      AR: 'يتكوّن الاسم من ٣ إلى ١٤ حرفاً، وفيه ٤ أرقام على الأكثر، بلا مسافات أو رموز',
      ENG: 'The name should have 3 to 14 characters, at most 4 digits, and no spaces or symbols',
      FR: 'Le nom doit comporter de 3 à 14 caractères, dont 4 chiffres au maximum, sans espaces ni symboles',
      TR: 'Ad 3 ile 14 karakter arasında olmalı, en fazla 4 rakam içermeli, boşluk ve sembol içermemelidir',
    },
  },
  USER_ALREADY_VERIFIED: {
    general: {
      AR: 'تم تفعيل الحساب من قبل',
      ENG: 'The account is already activated',
      FR: 'Le compte est déjà vérifié',
      TR: 'Hesap zaten doğrulanmış',
    },
  },
  USER_BANNED: {
    general: {
      AR: 'تم إيقاف حسابك لمخالفة شروطنا',
      ENG: 'Your account is banned for violating our terms',
      FR: 'Votre compte est banni pour non-respect de nos conditions',
      TR: 'Hesabınız koşullarımızı ihlal ettiği için yasaklandı',
    },
  },
  USER_EMAIL: {general: {AR: 'البريد الإلكتروني', ENG: 'E-mail', FR: 'Adresse e-mail', TR: 'E-posta'}},
  USER_NOT_ACTIVE: {
    general: {AR: 'هذا الحساب غير نشط', ENG: 'This account is not active', FR: "Ce compte n'est pas actif", TR: 'Bu hesap aktif değil'},
  },
  USER_NOT_LINKED: {
    general: {
      AR: 'لا يوجد حساب مرتبط بهذا الجهاز',
      ENG: 'There is no account linked to this device',
      FR: "Aucun compte n'est lié à cet appareil",
      TR: 'Bu cihaza bağlı bir hesap yok',
    },
  },
  USER_NOT_VERIFIED: {
    general: {
      AR: 'لم يتم تفعيل حسابك بعد',
      ENG: 'Your account is not verified yet',
      FR: "Votre compte n'est pas encore vérifié",
      TR: 'Hesabınız henüz doğrulanmadı',
    },
  },
  USER_SILENT_BANNED: {
    general: {
      AR: 'لا يمكنك القيام بذلك الآن. تواصل معنا لمعرفة المزيد',
      ENG: "You can't do this at the moment. Contact us to find out more",
      FR: 'Cette action est impossible pour le moment. Contactez-nous pour en savoir plus',
      TR: 'Şu anda bunu yapamazsınız. Ayrıntılar için bize ulaşın',
    },
    m: {AR: 'لا يمكنك القيام بذلك الآن. تواصل معنا لمعرفة المزيد'},
    f: {AR: 'لا يمكنك القيام بذلك الآن. تواصلي معنا لمعرفة المزيد'},
  },
  USER_TEMPORARY_BANNED: {
    general: {
      AR: 'تم إيقاف حسابك لمدة %EXTRA_DATA%',
      ENG: 'Your account is blocked for %EXTRA_DATA%',
      FR: 'Votre compte est bloqué pour %EXTRA_DATA%',
      TR: 'Hesabınız %EXTRA_DATA% süreyle bloke edildi',
    },
  },
  USE_YOUR_PERSONAL_EMAIL_ADDRESS: {
    general: {
      AR: 'يُرجى استخدام بريدك الإلكتروني الشخصي',
      ENG: 'Please use your personal email address',
      FR: 'Veuillez utiliser votre adresse e-mail personnelle',
      TR: 'Lütfen kişisel e-posta adresinizi kullanın',
    },
  },
  VALIDATE_PASSWORD: {
    general: {AR: 'تأكيد كلمة المرور', ENG: 'Confirm password', FR: 'Confirmez le mot de passe', TR: 'Şifreyi doğrulayın'},
  },
  VERIFICATION_CODE: {general: {AR: 'رمز التحقق', ENG: 'Verification code', FR: 'Code de vérification', TR: 'Doğrulama kodu'}},
  VERIFICATION_CODE_SENT_EMAIL: {
    general: {
      AR: 'أرسلنا رمز التحقق إلى بريدك الإلكتروني. يُرجى إدخاله أدناه',
      ENG: 'A verification code has been sent to your email. Please enter it below',
      FR: 'Un code de vérification vous a été envoyé par e-mail. Veuillez le saisir ci-dessous',
      TR: 'E-posta adresinize bir doğrulama kodu gönderdik. Lütfen kodu aşağıya girin',
    },
  },
  VERIFY_ACCOUNT: {
    general: {AR: 'تفعيل حسابك', ENG: 'Verify Your Account', FR: 'Vérifiez votre compte', TR: 'Hesabınızı doğrulayın'},
  },
  VERIFY_BY_APPLE: {
    general: {AR: 'المتابعة عبر Apple', ENG: 'Continue with Apple', FR: 'Continuer avec Apple', TR: 'Apple ile devam et'},
  },
  VERIFY_VIA_EMAIL_BUTTON: {
    general: {AR: 'المتابعة عبر البريد الإلكتروني', ENG: 'Continue with email', FR: 'Continuer par e-mail', TR: 'E-posta ile devam et'},
  },
  VERIFY_WITH_FB: {
    general: {AR: 'المتابعة عبر Facebook', ENG: 'Continue with Facebook', FR: 'Continuer avec Facebook', TR: 'Facebook ile devam et'},
  },
  VERIFY_WITH_SMS: {
    general: {AR: 'المتابعة برسالة نصية', ENG: 'Continue with SMS', FR: 'Continuer par SMS', TR: 'SMS ile devam et'},
  },
  VONTERA_APP: {
    general: {AR: 'عن التطبيق', ENG: 'About the application', FR: "À propos de l'application", TR: 'Uygulama hakkında'},
  },
  VONTERA_IS_HARD_TO_USE: {
    general: {AR: 'صعوبة الاستخدام', ENG: 'Difficulty of use', FR: "Difficulté d'utilisation", TR: 'Kullanım zorluğu'},
  },
  WATCH_TUTORIAL: {general: {AR: 'مشاهدة الشرح', ENG: 'Watch the tutorial!', FR: 'Voir le tutoriel !', TR: 'Tanıtımı izle!'}},
  WEDNESDAY: {general: {AR: 'الأربعاء', ENG: 'Wednesday', FR: 'Mercredi', TR: 'Çarşamba'}},
  WELCOME_BODY_TEXT: {
    general: {
      AR: 'يسعدنا انضمامك إلينا، ونتمنى لك زواجاً مباركاً',
      ENG: "We're happy to have you with us and wish you a blessed marriage",
      FR: 'Nous sommes heureux de vous accueillir et vous souhaitons un mariage béni',
      TR: 'Aramıza katıldığınız için mutluyuz, hayırlı bir evlilik dileriz',
    },
  },
  WELCOME_TITLE_TEXT: {general: {AR: 'أهلاً بك!', ENG: 'Welcome!', FR: 'Bienvenue !', TR: 'Hoş geldiniz!'}},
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
  WHATS_YOUR_NAME: {general: {AR: 'ما اسمك؟', ENG: "What's your name?", FR: 'Comment vous appelez-vous ?', TR: 'Adınız nedir?'}},
  WOULD_YOU_LIKE_TO_INSTALL: {
    general: {
      AR: 'هل تريد تثبيته الآن؟',
      ENG: 'Would you like to install it now?',
      FR: "Voulez-vous l'installer maintenant ?",
      TR: 'Şimdi yüklemek ister misiniz?',
    },
    m: {AR: 'هل تريد تثبيته الآن؟'},
    f: {AR: 'هل تريدين تثبيته الآن؟'},
  },
  WRITE_CODE_THAT_YOUR_RECIEVE_ON_YOUR_MAIL: {
    general: {
      AR: 'أدخل الرمز الذي وصل إلى بريدك الإلكتروني',
      ENG: 'Enter the code you received by email',
      FR: 'Saisissez le code que vous avez reçu par e-mail',
      TR: 'E-posta adresinize gelen kodu girin',
    },
    m: {AR: 'أدخل الرمز الذي وصل إلى بريدك الإلكتروني'},
    f: {AR: 'أدخلي الرمز الذي وصل إلى بريدك الإلكتروني'},
  },
  WRITE_YOUR_EMAIL_TO_RECIEVE_CONTACT_US_SUPPORT: {
    general: {
      AR: 'أدخل بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا',
      ENG: 'Enter your email and we will send you our contact information',
      FR: 'Saisissez votre adresse e-mail et nous vous enverrons nos coordonnées',
      TR: 'E-posta adresinizi girin, size iletişim bilgilerimizi gönderelim',
    },
    m: {AR: 'أدخل بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا'},
    f: {AR: 'أدخلي بريدك الإلكتروني لنرسل إليك معلومات التواصل معنا'},
  },
  WRITE_YOUR_EMAIL_TO_RECIEVE_PASSWOR_RESET_CODE: {
    general: {
      AR: 'أدخل البريد الإلكتروني الذي سجّلت به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.',
      ENG: "Enter the email you registered with, and we'll send you an email to reset your password.",
      FR: "Saisissez l'adresse e-mail de votre inscription et nous vous enverrons un message pour réinitialiser votre mot de passe.",
      TR: 'Kayıt olurken kullandığınız e-posta adresini girin, şifrenizi sıfırlamanız için size bir e-posta gönderelim.',
    },
    m: {AR: 'أدخل البريد الإلكتروني الذي سجّلت به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.'},
    f: {AR: 'أدخلي البريد الإلكتروني الذي سجّلتِ به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.'},
  },
  WRITE_YOU_COMMENTS: {general: {AR: 'تعليقاتك', ENG: 'Your comments', FR: 'Vos commentaires', TR: 'Yorumlarınız'}},
  WRONG_VERIFICATION_CODE: {general: {AR: 'الرمز غير صحيح', ENG: 'Wrong code', FR: 'Code incorrect', TR: 'Yanlış kod'}},
  YES: {general: {AR: 'نعم', ENG: 'Yes', FR: 'Oui', TR: 'Evet'}},
  YESTERDAY: {general: {AR: 'أمس', ENG: 'Yesterday', FR: 'Hier', TR: 'Dün'}},
  YOU_HAVE_AN_UPDATE: {
    general: {AR: 'يتوفّر تحديث جديد', ENG: 'An update is available', FR: 'Une mise à jour est disponible', TR: 'Yeni bir güncelleme var'},
  },
};
