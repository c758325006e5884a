import type {TranslationTable} from '../TranslationEntry';

/** Texts for signing in, verifying, recovering and leaving an account. */
export const accountsTexts: TranslationTable = {
  ACTIVATE_ACCOUNT_TO_CONTINUE: {
    general: {
      AR: 'يجب تفعيل حسابك للمتابعة',
      ENG: 'You must verify your account to continue',
      FR: 'Vous devez vérifier votre compte pour continuer',
      TR: 'Devam etmek için hesabınızı doğrulamalısınız',
    },
  },
  ACTIVATION_CODE: {general: {AR: 'رمز التفعيل', ENG: 'Verification code', FR: 'Code de vérification', TR: 'Doğrulama kodu'}},
  APPLE_USER_ALREADY_EXISTS: {
    general: {
      AR: 'حساب Apple هذا مرتبط بحساب آخر',
      ENG: 'This Apple account is already linked to another account',
      FR: 'Ce compte Apple est déjà associé à un autre compte',
      TR: 'Bu Apple hesabı zaten başka bir hesaba bağlı',
    },
  },
  ASK_USER_PLEDGE: {
    general: {
      AR: 'أقسم بالله العظيم أنني أستخدم هذا التطبيق بغرض الزواج.',
      ENG: 'I swear to Allah Almighty that my use of this application is for marital purposes.',
      FR: "Je jure par Allah le Tout-Puissant que j'utilise cette application en vue du mariage.",
      TR: 'Bu uygulamayı evlilik niyetiyle kullandığıma Yüce Allah adına yemin ederim.',
    },
  },
  AUTH_PRIVACY_TEXT: {
    general: {
      AR: 'خصوصية بياناتك أولويتنا القصوى، ولن ننشرها أو نشاركها مع أحد أبداً',
      ENG: 'The privacy of your data is our top priority and It will never be shared or published',
      FR: 'La confidentialité de vos données est notre priorité : elles ne seront jamais partagées ni publiées',
      TR: 'Gizliliğiniz en büyük önceliğimizdir: Verileriniz asla paylaşılmaz ve yayımlanmaz',
    },
  },
  AUTH_UNKNOWN: {
    general: {
      AR: 'أوقفنا الطلبات من هذا الجهاز مؤقتاً. يُرجى المحاولة لاحقاً',
      ENG: 'Requests from this device are temporarily blocked. Please try again later',
      FR: 'Les demandes de cet appareil sont bloquées pour le moment. Veuillez réessayer plus tard',
      TR: 'Bu cihazdan gelen istekler bir süreliğine durduruldu. Lütfen daha sonra tekrar deneyin',
    },
  },
  CREATE_NEW_PASSWORD: {
    general: {
      AR: 'اختر كلمة مرور آمنة',
      ENG: 'Choose a safe password',
      FR: 'Choisissez un mot de passe sûr',
      TR: 'Güvenli bir şifre seçin',
    },
    m: {AR: 'اختر كلمة مرور آمنة'},
    f: {AR: 'اختاري كلمة مرور آمنة'},
  },
  DEACTIVATE_ACCOUNT: {general: {AR: 'حذف الحساب', ENG: 'Delete account', FR: 'Supprimer le compte', TR: 'Hesabı sil'}},
  DEVICE_TEMPORARY_BANNED: {
    general: {
      AR: 'تم إيقاف هذا الجهاز مؤقتاً',
      ENG: 'This device is temporarily blocked',
      FR: 'Cet appareil est temporairement bloqué',
      TR: 'Bu cihaz geçici olarak bloke edildi',
    },
  },
  DID_YOU_FORGET_YOUR_PASSWORD: {
    general: {AR: 'هل نسيت كلمة المرور؟', ENG: 'Forgot password?', FR: 'Mot de passe oublié ?', TR: 'Şifrenizi mi unuttunuz?'},
    m: {AR: 'هل نسيت كلمة المرور؟'},
    f: {AR: 'هل نسيتِ كلمة المرور؟'},
  },
  DO_YOU_HAVE_ANY_QUESTION: {general: {AR: 'بحاجة إلى مساعدة؟', ENG: 'Need help?', FR: "Besoin d'aide ?", TR: 'Yardım ister misiniz?'}},
  EMAIL_ALREADY_EXISTS: {
    general: {
      AR: 'البريد الإلكتروني مسجّل من قبل',
      ENG: 'Email already exists',
      FR: 'Cette adresse e-mail est déjà enregistrée',
      TR: 'Bu e-posta zaten kayıtlı',
    },
  },
  EMAIL_ASSOCIATED_ANOTHER_ACCOUNT: {
    general: {
      AR: 'البريد الإلكتروني مستخدم في حساب آخر',
      ENG: 'The email is used in another account',
      FR: 'Cette adresse e-mail est utilisée par un autre compte',
      TR: 'Bu e-posta başka bir hesapta kullanılıyor',
    },
  },
  EMAIL_LOGIN_SUB: {
    general: {
      AR: 'يُرجى إدخال بريدك الإلكتروني وكلمة المرور لتسجيل الدخول',
      ENG: 'Enter your email and password to login',
      FR: 'Saisissez votre e-mail et votre mot de passe pour vous connecter',
      TR: 'Giriş yapmak için e-postanızı ve şifrenizi girin',
    },
  },
  EMAIL_NOT_EXISTS: {
    general: {
      AR: 'هذا البريد الإلكتروني غير موجود',
      ENG: 'This email address does not exist',
      FR: "Cette adresse e-mail n'existe pas",
      TR: 'Bu e-posta adresi bulunamadı',
    },
  },
  EMAIL_VERIFICATION_CODE_TEXT_TITLE: {
    general: {
      AR: 'يُرجى إدخال الرمز الذي وصل إلى بريدك الإلكتروني',
      ENG: 'Enter the code you received by email',
      FR: 'Saisissez le code reçu par e-mail',
      TR: 'E-postanıza gelen kodu girin',
    },
  },
  EXIT: {general: {AR: 'تسجيل الخروج', ENG: 'Logout', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  FOUND_PARTNER_OUTSIDE_VONTERA: {
    general: {
      AR: 'وجدت شريك حياتي خارج التطبيق',
      ENG: 'Found my soulmate out of the app',
      FR: "J'ai trouvé ma moitié ailleurs",
      TR: 'Eşimi uygulama dışında buldum',
    },
    m: {AR: 'وجدت شريكة حياتي خارج التطبيق', FR: "J'ai trouvé mon épouse ailleurs"},
    f: {AR: 'وجدت شريك حياتي خارج التطبيق', FR: "J'ai trouvé mon époux ailleurs"},
  },
  FOUND_PARTNER_THROUGH_VONTERA: {
    general: {
      AR: 'وجدت شريك حياتي في التطبيق',
      ENG: 'Found my soulmate on the app',
      FR: "J'ai trouvé ma moitié ici",
      TR: 'Eşimi uygulamada buldum',
    },
    m: {AR: 'وجدت شريكة حياتي في التطبيق', FR: "J'ai trouvé mon épouse ici"},
    f: {AR: 'وجدت شريك حياتي في التطبيق', FR: "J'ai trouvé mon époux ici"},
  },
  I_AGREE_TO_THE: {general: {AR: 'أوافق على', ENG: 'I agree to the', FR: "J'accepte les", TR: 'Kabul ediyorum:'}},
  LOGIN: {general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'}},
  LOGIN_BY_APPLE: {
    general: {AR: 'تسجيل الدخول عبر Apple', ENG: 'Sign in with Apple', FR: 'Se connecter avec Apple', TR: 'Apple ile giriş yap'},
  },
  LOGIN_BY_EMAIL: {
    general: {AR: 'تسجيل الدخول بالبريد الإلكتروني', ENG: 'Login by email', FR: 'Se connecter par e-mail', TR: 'E-posta ile giriş yap'},
  },
  LOGIN_BY_FACEBOOK: {
    general: {AR: 'تسجيل الدخول عبر Facebook', ENG: 'Login with Facebook', FR: 'Se connecter avec Facebook', TR: 'Facebook ile giriş yap'},
  },
  LOGIN_BY_SMS: {general: {AR: 'تسجيل الدخول برسالة نصية', ENG: 'Login by SMS', FR: 'Se connecter par SMS', TR: 'SMS ile giriş yap'}},
  LOGIN_TEXT: {
    general: {
      AR: 'اختر طريقة الدخول التي استخدمتها عند إنشاء حسابك.',
      ENG: 'Select the login option you used when registering your account.',
      FR: 'Choisissez le mode de connexion utilisé lors de votre inscription.',
      TR: 'Hesabınızı oluştururken kullandığınız giriş yöntemini seçin.',
    },
    m: {AR: 'اختر طريقة الدخول التي استخدمتها عند إنشاء حسابك.'},
    f: {AR: 'اختاري طريقة الدخول التي استخدمتِها عند إنشاء حسابك.'},
  },
  NEW_USER_REGISTER: {general: {AR: 'لا', ENG: 'No', FR: 'Non', TR: 'Hayır'}},
  NOT_ABLE_TO_FIND_PARTNER: {
    general: {
      AR: 'لم أجد توافقات مناسبة',
      ENG: "I didn't find good matches",
      FR: 'Pas de profils compatibles',
      TR: 'Uygun eşleşmeler bulamadım',
    },
  },
  NOT_AS_EXPECTED: {
    general: {AR: 'توقعت شيئاً مختلفاً', ENG: 'Different expectations', FR: "J'attendais autre chose", TR: 'Beklentim farklıydı'},
  },
  NUMBER_BLCOKED_TOO_MANY_REQUESTS: {
    general: {
      AR: 'أوقفنا رقمك مؤقتاً بعد محاولات كثيرة. حاول لاحقاً',
      ENG: 'Your number is temporarily blocked after too many attempts. Try again later',
      FR: 'Votre numéro est temporairement bloqué après trop de tentatives. Réessayez plus tard',
      TR: 'Çok fazla deneme yapıldığı için numaranız bir süreliğine bloke edildi. Daha sonra tekrar deneyin',
    },
    m: {
      AR: 'أوقفنا رقمك مؤقتاً بعد محاولات كثيرة. حاول لاحقاً',
      ENG: 'Your number is temporarily blocked after too many attempts. Try again later',
      FR: 'Votre numéro est temporairement bloqué après trop de tentatives. Réessayez plus tard',
    },
    f: {
      AR: 'أوقفنا رقمك مؤقتاً بعد محاولات كثيرة. حاولي لاحقاً',
      ENG: 'Your number is temporarily blocked after too many attempts. Try again later',
      FR: 'Votre numéro est temporairement bloqué après trop de tentatives. Réessayez plus tard',
    },
  },
  NUMBER_DISABLED_BY_ADMIN: {
    general: {
      AR: 'هذا الرقم موقوف. تواصل معنا للمساعدة',
      ENG: 'This number is blocked. Contact us for help',
      FR: "Ce numéro est bloqué. Contactez-nous pour obtenir de l'aide",
      TR: 'Bu numara bloke edildi. Yardım için bize ulaşın',
    },
    m: {
      AR: 'هذا الرقم موقوف. تواصل معنا للمساعدة',
      ENG: 'This number is blocked. Contact us for help',
      FR: "Ce numéro est bloqué. Contactez-nous pour obtenir de l'aide",
    },
    f: {
      AR: 'هذا الرقم موقوف. تواصلي معنا للمساعدة',
      ENG: 'This number is blocked. Contact us for help',
      FR: "Ce numéro est bloqué. Contactez-nous pour obtenir de l'aide",
    },
  },
  OLD_USER_LOGIN: {general: {AR: 'نعم', ENG: 'Yes', FR: 'Oui', TR: 'Evet'}},
  OTHER_REASONS: {general: {AR: 'أسباب أخرى', ENG: 'Other reasons', FR: 'Autres raisons', TR: 'Diğer nedenler'}},
  PASSWORD: {general: {AR: 'كلمة المرور', ENG: 'Password', FR: 'Mot de passe', TR: 'Şifre'}},
  PASSWORD_NOT_MATCHED: {
    general: {
      AR: 'كلمتا المرور غير متطابقتين',
      ENG: 'Passwords do not match',
      FR: 'Les mots de passe ne correspondent pas',
      TR: 'Şifreler eşleşmiyor',
    },
  },
  PASSWORD_REQUIRMENTS: {
    general: {
      AR: 'يجب أن تتكون كلمة المرور من ٦ إلى ٢٠ من الحروف اللاتينية والأرقام',
      ENG: 'Password should be between 6 and 20 Latin characters composed of letters and digits',
      FR: 'Le mot de passe doit comporter de 6 à 20 caractères : lettres latines et chiffres',
      TR: 'Şifre 6 ile 20 karakter arasında olmalı, Latin harfleri ve rakamlardan oluşmalıdır',
    },
  },
  PASSWORD_SELECT_DONT_MATCH: {
    general: {
      AR: 'كلمتا المرور غير متطابقتين',
      ENG: "Passwords don't match",
      FR: 'Les mots de passe ne correspondent pas',
      TR: 'Şifreler eşleşmiyor',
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
  PHONE_ALREADY_EXISTS: {
    general: {
      AR: 'رقم الهاتف مسجّل من قبل',
      ENG: 'This phone number already exists',
      FR: 'Ce numéro de téléphone est déjà enregistré',
      TR: 'Bu telefon numarası zaten kayıtlı',
    },
  },
  PHONE_AUTHENTICATION_CODE_BUTTON_LOGIN: {general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'}},
  PHONE_AUTHENTICATION_CODE_BUTTON_VERIFICATION: {general: {AR: 'تفعيل', ENG: 'Verify', FR: 'Vérifier', TR: 'Doğrula'}},
  PHONE_AUTHENTICATION_PLACEHOLDER: {
    general: {AR: 'أدخل الرمز', ENG: 'Enter the code', FR: 'Saisissez le code', TR: 'Kodu girin'},
    m: {AR: 'أدخل الرمز'},
    f: {AR: 'أدخلي الرمز'},
  },
  PHONE_AUTHENTICATION_SUBTITLE_LOGIN_CODE: {
    general: {
      AR: 'أدخل الرمز الذي وصلك في رسالة نصية',
      ENG: 'Enter the code you received by SMS',
      FR: 'Saisissez le code reçu par SMS',
      TR: 'SMS ile gelen kodu girin',
    },
    m: {AR: 'أدخل الرمز الذي وصلك في رسالة نصية'},
    f: {AR: 'أدخلي الرمز الذي وصلك في رسالة نصية'},
  },
  PHONE_AUTHENTICATION_SUBTITLE_LOGIN_PHONE: {
    general: {
      AR: 'أدخل رقم هاتفك ثم اضغط على «إرسال»',
      ENG: 'Enter your phone number and click on send',
      FR: 'Saisissez votre numéro de téléphone, puis appuyez sur Envoyer',
      TR: "Telefon numaranızı girip Gönder'e dokunun",
    },
    m: {AR: 'أدخل رقم هاتفك ثم اضغط على «إرسال»'},
    f: {AR: 'أدخلي رقم هاتفك ثم اضغطي على «إرسال»'},
  },
  PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_CODE: {
    general: {
      AR: 'أدخل الرمز الذي وصلك في رسالة نصية',
      ENG: 'Enter the code you received by SMS',
      FR: 'Saisissez le code reçu par SMS',
      TR: 'SMS ile gelen kodu girin',
    },
    m: {AR: 'أدخل الرمز الذي وصلك في رسالة نصية'},
    f: {AR: 'أدخلي الرمز الذي وصلك في رسالة نصية'},
  },
  PHONE_AUTHENTICATION_SUBTITLE_VERIFICATION_PHONE: {
    general: {
      AR: 'أدخل رقم هاتفك ثم اضغط على «إرسال»',
      ENG: 'Enter your phone number and click on send',
      FR: 'Saisissez votre numéro de téléphone, puis appuyez sur Envoyer',
      TR: "Telefon numaranızı girip Gönder'e dokunun",
    },
    m: {AR: 'أدخل رقم هاتفك ثم اضغط على «إرسال»'},
    f: {AR: 'أدخلي رقم هاتفك ثم اضغطي على «إرسال»'},
  },
  PHONE_AUTHENTICATION_TITLE_LOGIN: {
    general: {AR: 'تسجيل الدخول برسالة نصية', ENG: 'Login by SMS', FR: 'Se connecter par SMS', TR: 'SMS ile giriş yap'},
  },
  PHONE_AUTHENTICATION_TITLE_VERIFICATION: {
    general: {AR: 'التفعيل برسالة نصية', ENG: 'Activate by SMS', FR: 'Vérifier par SMS', TR: 'SMS ile doğrula'},
  },
  PHONE_NUMBER_ALREADY_USED_ERROR: {
    general: {
      AR: 'رقم الهاتف مستخدم في حساب آخر',
      ENG: 'This phone number is used in another account',
      FR: 'Ce numéro de téléphone est utilisé par un autre compte',
      TR: 'Bu telefon numarası başka bir hesapta kullanılıyor',
    },
  },
  PHONE_NUMBER_CANCEL: {general: {AR: 'إلغاء', ENG: 'Cancel', FR: 'Annuler', TR: 'İptal'}},
  PHONE_NUMBER_SEND: {general: {AR: 'إرسال', ENG: 'Send', FR: 'Envoyer', TR: 'Gönder'}},
  PHONE_VERIFICATION_BACK: {general: {AR: 'رجوع', ENG: 'Back', FR: 'Retour', TR: 'Geri'}},
};
