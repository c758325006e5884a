/*
 * Holds the texts for signing in, verifying, resetting a password, being blocked and deleting an
 * account, in two tables: one for screens and one for pop-ups. Each entry has a general text in
 * four languages; m and f are added only for the languages whose wording depends on the reader's
 * gender, and are given in pairs. Some messages stand in both tables under different keys, such as
 * the ban notice in USER_BANNED and POP_UP_USER_BANNED, so a change of wording has to be made in
 * each.
 */
import type {TranslationTable} from '../TranslationEntry';

export const accountsTexts = {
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
      FR: 'La confidentialité de vos données est notre priorité\u00a0: elles ne seront jamais partagées ni publiées',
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
    general: {AR: 'هل نسيت كلمة المرور؟', ENG: 'Forgot password?', FR: 'Mot de passe oublié\u00a0?', TR: 'Şifrenizi mi unuttunuz?'},
    m: {AR: 'هل نسيت كلمة المرور؟'},
    f: {AR: 'هل نسيتِ كلمة المرور؟'},
  },
  DO_YOU_HAVE_ANY_QUESTION: {
    general: {AR: 'بحاجة إلى مساعدة؟', ENG: 'Need help?', FR: "Besoin d'aide\u00a0?", TR: 'Yardım ister misiniz?'},
  },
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
  INVALID_RESET_CODE: {general: {AR: 'الرمز غير صحيح', ENG: 'Wrong code', FR: 'Code incorrect', TR: 'Yanlış kod'}},
  INVALID_USERNAME_PASSWORD: {
    general: {
      AR: 'يوجد خطأ في اسم المستخدم أو كلمة المرور',
      ENG: 'There is an error with your username or password',
      FR: "Votre nom d'utilisateur ou votre mot de passe est incorrect",
      TR: 'Kullanıcı adınız veya şifreniz hatalı',
    },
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
  NETWORK_FAILURE: {
    general: {
      AR: 'خطأ في الاتصال. يُرجى المحاولة مجدداً',
      ENG: 'Connection error. Please try again',
      FR: 'Erreur de connexion. Veuillez réessayer',
      TR: 'Bağlantı hatası. Lütfen tekrar deneyin',
    },
  },
  NEW_USER_REGISTER: {general: {AR: 'لا', ENG: 'No', FR: 'Non', TR: 'Hayır'}},
  NOT_ABLE_TO_FIND_PARTNER: {
    general: {
      AR: 'لم أجد الشخص المناسب',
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
    },
    f: {
      AR: 'أوقفنا رقمك مؤقتاً بعد محاولات كثيرة. حاولي لاحقاً',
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
    },
    f: {
      AR: 'هذا الرقم موقوف. تواصلي معنا للمساعدة',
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
      FR: 'Le mot de passe doit comporter de 6 à 20 caractères\u00a0: lettres latines et chiffres',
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
  PLACEHOLDER_RETYPE_PASSWORD: {
    general: {AR: 'إعادة كتابة كلمة المرور', ENG: 'Retype password', FR: 'Retapez le mot de passe', TR: 'Şifreyi tekrar yazın'},
  },
  PLEDGE_BUTTON: {general: {AR: 'أقسم بالله', ENG: 'I swear to Allah', FR: 'Je le jure par Allah', TR: 'Allah adına yemin ederim'}},
  PRIVACY_TEXT: {
    general: {
      AR: 'تبقى صورك مموّهة إلى أن توافق على إظهارها',
      ENG: 'Your pictures stay blurred until you agree to reveal them',
      FR: "Vos photos restent floutées tant que vous n'acceptez pas de les dévoiler",
      TR: 'Siz onay verene kadar fotoğraflarınız bulanık kalır',
    },
    m: {AR: 'تبقى صورك مموّهة إلى أن توافق على إظهارها'},
    f: {AR: 'تبقى صورك مموّهة إلى أن توافقي على إظهارها'},
  },
  PROGRESS_BAR_FACEBOOK: {
    general: {AR: 'تفعيل حسابك', ENG: 'Activate your account', FR: 'Vérifiez votre compte', TR: 'Hesabınızı doğrulayın'},
  },
  PROVIDER_ACCOUNT_NOT_EXISTS: {
    general: {
      AR: 'لا يوجد حساب مرتبط بطريقة الدخول هذه',
      ENG: 'There is no account linked to this login method',
      FR: "Aucun compte n'est lié à ce mode de connexion",
      TR: 'Bu giriş yöntemine bağlı bir hesap yok',
    },
  },
  RATE_APPLICATION: {
    general: {AR: 'هل تستمتع باستخدام حلفيرا؟', ENG: 'Enjoying Halvira?', FR: 'Vous aimez Halvira\u00a0?', TR: "Halvira'yı sevdiniz mi?"},
    m: {AR: 'هل تستمتع باستخدام حلفيرا؟'},
    f: {AR: 'هل تستمتعين باستخدام حلفيرا؟'},
  },
  REASON_FOR_ACCOUNT_DEACTIVATION: {
    general: {
      AR: 'ما سبب حذف حسابك؟',
      ENG: 'Why are you deleting your account?',
      FR: 'Pourquoi supprimer votre compte\u00a0?',
      TR: 'Hesabınızı neden siliyorsunuz?',
    },
  },
  REGISTER_OR_LOGIN_TEXT: {
    general: {
      AR: 'هل لديك حساب على حلفيرا؟',
      ENG: 'Do you have an account on Halvira?',
      FR: 'Avez-vous un compte sur Halvira\u00a0?',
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
  SHOW_PASSWORD: {general: {AR: 'إظهار كلمة المرور', ENG: 'Show password', FR: 'Afficher le mot de passe', TR: 'Şifreyi göster'}},
  TITLE_LOGIN: {general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'}},
  UNABLE_GET_FACEBOOK_DATA: {
    general: {
      AR: 'تعذّر الحصول على بياناتك من Facebook',
      ENG: 'The server was unable to obtain Facebook data',
      FR: 'Impossible de récupérer vos données Facebook',
      TR: 'Facebook verileriniz alınamadı',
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
  VERIFY_ACCOUNT: {general: {AR: 'تفعيل حسابك', ENG: 'Verify Your Account', FR: 'Vérifiez votre compte', TR: 'Hesabınızı doğrulayın'}},
  VERIFY_BY_APPLE: {general: {AR: 'المتابعة عبر Apple', ENG: 'Continue with Apple', FR: 'Continuer avec Apple', TR: 'Apple ile devam et'}},
  VERIFY_VIA_EMAIL_BUTTON: {
    general: {AR: 'المتابعة عبر البريد الإلكتروني', ENG: 'Continue with email', FR: 'Continuer par e-mail', TR: 'E-posta ile devam et'},
  },
  VERIFY_WITH_FB: {
    general: {AR: 'المتابعة عبر Facebook', ENG: 'Continue with Facebook', FR: 'Continuer avec Facebook', TR: 'Facebook ile devam et'},
  },
  VERIFY_WITH_SMS: {general: {AR: 'المتابعة برسالة نصية', ENG: 'Continue with SMS', FR: 'Continuer par SMS', TR: 'SMS ile devam et'}},
  VONTERA_IS_HARD_TO_USE: {
    general: {AR: 'صعوبة الاستخدام', ENG: 'Difficulty of use', FR: "Difficulté d'utilisation", TR: 'Kullanım zorluğu'},
  },
  WELCOME_BODY_TEXT: {
    general: {
      AR: 'يسعدنا انضمامك إلينا، ونتمنى لك زواجاً مباركاً',
      ENG: "We're happy to have you with us and wish you a blessed marriage",
      FR: 'Nous sommes heureux de vous accueillir et vous souhaitons un mariage béni',
      TR: 'Aramıza katıldığınız için mutluyuz, hayırlı bir evlilik dileriz',
    },
  },
  WELCOME_TITLE_TEXT: {general: {AR: 'أهلاً بك!', ENG: 'Welcome!', FR: 'Bienvenue\u00a0!', TR: 'Hoş geldiniz!'}},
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
  WRITE_YOUR_EMAIL_TO_RECIEVE_PASSWOR_RESET_CODE: {
    general: {
      AR: 'أدخل البريد الإلكتروني الذي سجّلت به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.',
      ENG: "Enter the email you registered with, and we'll send you an email to reset your password.",
      FR: "Saisissez l'e-mail de votre inscription\u00a0: nous vous enverrons un message pour réinitialiser votre mot de passe.",
      TR: 'Kayıt olurken kullandığınız e-posta adresini girin, şifrenizi sıfırlamanız için size bir e-posta gönderelim.',
    },
    m: {AR: 'أدخل البريد الإلكتروني الذي سجّلت به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.'},
    f: {AR: 'أدخلي البريد الإلكتروني الذي سجّلتِ به، وسنرسل إليك رسالة لإعادة تعيين كلمة المرور.'},
  },
  WRITE_YOU_COMMENTS: {general: {AR: 'تعليقاتك', ENG: 'Your comments', FR: 'Vos commentaires', TR: 'Yorumlarınız'}},
  WRONG_VERIFICATION_CODE: {general: {AR: 'الرمز غير صحيح', ENG: 'Wrong code', FR: 'Code incorrect', TR: 'Yanlış kod'}},
} satisfies TranslationTable;

/**
 * Both texts for temporary blocks need %EXTRA_DATA% exactly once in each language, and their keys
 * are listed in filledByCallers in texts.test.ts; their companions, the footer and the reason,
 * must not contain it. The 30 days before deletion are written out six times in one entry: in the
 * four general texts and again in the Arabic for m and f, where the digits are Arabic. The four
 * POP_UP_ERROR_APPLE_SIGN_IN entries share one message under separate keys, so rewording it means
 * editing all four.
 */
export const accountsPopupTexts = {
  DEVICE_ID_WITH_SMS_ALREADY_LINKED: {
    general: {
      AR: 'رقم الهاتف هذا مرتبط من قبل بحساب على هذا الجهاز',
      ENG: 'This phone number is already linked to an account on this device',
      FR: 'Ce numéro de téléphone est déjà lié à un compte sur cet appareil',
      TR: 'Bu telefon numarası, bu cihazdaki bir hesaba zaten bağlı',
    },
  },
  POP_UP_ARE_YOU_SURE_YOU_WANT_TO_DEACTIVATE_YOUR_ACCOUNT: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.',
      ENG: 'Are you sure you want to delete your account? Your data will be deleted after 30 days. Logging in before then reactivates the account.',
      FR: "Voulez-vous vraiment supprimer votre compte\u00a0? Vos données seront supprimées après 30 jours. Si vous vous reconnectez d'ici là, votre compte sera réactivé.",
      TR: 'Hesabınızı silmek istediğinizden emin misiniz? Verileriniz 30 gün sonra silinir. Bu süre içinde giriş yaparsanız hesabınız yeniden etkinleşir.',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.'},
    f: {AR: 'هل أنت متأكدة من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.'},
  },
  POP_UP_DEVICE_TEMPORARY_BANNED: {
    general: {
      AR: 'تم إيقاف جهازك لمدة %EXTRA_DATA%',
      ENG: 'Your device is blocked for %EXTRA_DATA%',
      FR: 'Votre appareil est bloqué pour %EXTRA_DATA%',
      TR: 'Cihazınız %EXTRA_DATA% süreyle bloke edildi',
    },
  },
  POP_UP_DEVICE_TEMPORARY_BANNED_FOOTER: {
    general: {
      AR: 'تم إخفاء ملفك الشخصي مؤقتاً وحذف كل تفاعلاتك السابقة لمخالفة الشروط والأحكام',
      ENG: 'Your profile is temporary hidden and all your previous interactions were deleted for violating our terms and conditions',
      FR: 'Votre profil est temporairement masqué et toutes vos interactions précédentes ont été supprimées pour non-respect de nos conditions générales',
      TR: 'Kullanım koşullarımızı ihlal ettiğiniz için profiliniz geçici olarak gizlendi ve önceki tüm etkileşimleriniz silindi',
    },
  },
  POP_UP_EMAIL_ALREADY_EXISTS: {
    general: {
      AR: 'هذا البريد الإلكتروني مستخدم من قبل',
      ENG: 'This email is already in use',
      FR: 'Cette adresse e-mail est déjà utilisée',
      TR: 'Bu e-posta adresi zaten kullanılıyor',
    },
  },
  POP_UP_ERROR_ACCOUNT_ALREADY_EXISTS_FOOTER: {
    general: {
      AR: 'يمكنك تسجيل الدخول إلى ذلك الحساب أو استخدام بيانات أخرى',
      ENG: 'You can log in to that account or use other credentials',
      FR: "Vous pouvez vous connecter à ce compte ou utiliser d'autres identifiants",
      TR: 'O hesaba giriş yapabilir veya başka bilgiler kullanabilirsiniz',
    },
  },
  POP_UP_ERROR_ACCOUNT_NOT_FOUND_BUTTON_BACK: {general: {AR: 'رجوع', ENG: 'Back', FR: 'Retour', TR: 'Geri'}},
  POP_UP_ERROR_ACCOUNT_NOT_FOUND_BUTTON_CONTINUE: {
    general: {AR: 'إنشاء حساب', ENG: 'Create an account', FR: 'Créer un compte', TR: 'Hesap oluştur'},
  },
  POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT: {
    general: {
      AR: 'لا يوجد حساب مرتبط بطريقة الدخول هذه!',
      ENG: 'There is no account linked to this login method!',
      FR: "Aucun compte n'est lié à ce mode de connexion\u00a0!",
      TR: 'Bu giriş yöntemine bağlı bir hesap yok!',
    },
  },
  POP_UP_ERROR_APPLE_NOT_SUPPORTED: {
    general: {
      AR: 'الدخول عبر Apple غير متاح على جهازك',
      ENG: 'Sorry, access via Apple is not available on your device',
      FR: "La connexion avec Apple n'est pas disponible sur votre appareil",
      TR: 'Cihazınızda Apple ile giriş kullanılamıyor',
    },
  },
  POP_UP_ERROR_APPLE_SIGN_IN: {
    general: {
      AR: 'حدث خطأ أثناء الدخول عبر Apple. يُرجى المحاولة مرة أخرى',
      ENG: 'An error occurred when entering via Apple. Please try again',
      FR: "Une erreur s'est produite lors de la connexion avec Apple. Veuillez réessayer",
      TR: 'Apple ile giriş yapılırken bir hata oluştu. Lütfen tekrar deneyin',
    },
  },
  POP_UP_ERROR_APPLE_SIGN_IN_NOT_FOUND: {
    general: {
      AR: 'حدث خطأ أثناء الدخول عبر Apple. يُرجى المحاولة مرة أخرى',
      ENG: 'An error occurred when entering via Apple. Please try again',
      FR: "Une erreur s'est produite lors de la connexion avec Apple. Veuillez réessayer",
      TR: 'Apple ile giriş yapılırken bir hata oluştu. Lütfen tekrar deneyin',
    },
  },
  POP_UP_ERROR_APPLE_SIGN_IN_REVOKED: {
    general: {
      AR: 'حدث خطأ أثناء الدخول عبر Apple. يُرجى المحاولة مرة أخرى',
      ENG: 'An error occurred when entering via Apple. Please try again',
      FR: "Une erreur s'est produite lors de la connexion avec Apple. Veuillez réessayer",
      TR: 'Apple ile giriş yapılırken bir hata oluştu. Lütfen tekrar deneyin',
    },
  },
  POP_UP_ERROR_APPLE_SIGN_IN_TRANSFERRED: {
    general: {
      AR: 'حدث خطأ أثناء الدخول عبر Apple. يُرجى المحاولة مرة أخرى',
      ENG: 'An error occurred when entering via Apple. Please try again',
      FR: "Une erreur s'est produite lors de la connexion avec Apple. Veuillez réessayer",
      TR: 'Apple ile giriş yapılırken bir hata oluştu. Lütfen tekrar deneyin',
    },
  },
  POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_BODY_NEW_USER_REGISTER: {
    general: {
      AR: 'لديك حساب مرتبط بهذا الجهاز من قبل',
      ENG: 'You already have an account linked to this device',
      FR: 'Vous avez déjà un compte lié à cet appareil',
      TR: 'Bu cihaza bağlı bir hesabınız zaten var',
    },
  },
  POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_LOGIN: {general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'}},
  POP_UP_ERROR_FACEBOOK_DIFFERENT_ACCOUNT_LOGGED_IN_BODY: {
    general: {
      AR: 'حدث خطأ. سجّل الخروج من حسابك على Facebook، ثم سجّل الدخول إليه وحاول مجدداً',
      ENG: 'Error. Try to log out and login to your Facebook account and try again',
      FR: 'Erreur. Déconnectez-vous de votre compte Facebook, reconnectez-vous, puis réessayez',
      TR: 'Hata. Facebook hesabınızdan çıkıp yeniden giriş yapın ve tekrar deneyin',
    },
    m: {AR: 'حدث خطأ. سجّل الخروج من حسابك على Facebook، ثم سجّل الدخول إليه وحاول مجدداً'},
    f: {AR: 'حدث خطأ. سجّلي الخروج من حسابك على Facebook، ثم سجّلي الدخول إليه وحاولي مجدداً'},
  },
  POP_UP_FACEBOOK_CREATE_ACCOUNT_ERROR: {
    general: {
      AR: 'لم يكتمل التسجيل. يُرجى المحاولة مرة أخرى',
      ENG: "The registration wasn't completed. Please try again",
      FR: "L'inscription n'a pas abouti. Veuillez réessayer",
      TR: 'Kayıt tamamlanamadı. Lütfen tekrar deneyin',
    },
  },
  POP_UP_FACEBOOK_ERROR_EMAIL: {
    general: {
      AR: 'حدث خطأ، يُرجى التأكد من وجود بريد إلكتروني مرتبط بحسابك على Facebook',
      ENG: 'Error, verify that you have an email address linked to your Facebook account',
      FR: "Erreur\u00a0: vérifiez qu'une adresse e-mail est associée à votre compte Facebook",
      TR: 'Hata: Facebook hesabınıza bağlı bir e-posta adresi olduğundan emin olun',
    },
  },
  POP_UP_FACEBOOK_ERROR_PERMISSION: {
    general: {
      AR: 'حدث خطأ، لم نحصل على الأذونات اللازمة. حاول مجدداً',
      ENG: "Error, I didn't get the required permissions. Please try again",
      FR: "Erreur\u00a0: je n'ai pas obtenu les autorisations nécessaires. Veuillez réessayer",
      TR: 'Hata: Gerekli izinleri alamadım. Lütfen tekrar deneyin',
    },
    m: {AR: 'حدث خطأ، لم نحصل على الأذونات اللازمة. حاول مجدداً'},
    f: {AR: 'حدث خطأ، لم نحصل على الأذونات اللازمة. حاولي مجدداً'},
  },
  POP_UP_FACEBOOK_ERROR_PICTURE: {
    general: {
      AR: 'حدث خطأ، يُرجى التأكد من وجود صورة شخصية في حسابك على Facebook',
      ENG: 'Error, please make sure you added a profile picture to your Facebook account',
      FR: 'Erreur\u00a0: vérifiez que votre compte Facebook a une photo de profil',
      TR: 'Hata: Lütfen Facebook hesabınıza profil fotoğrafı eklediğinizden emin olun',
    },
  },
  POP_UP_INVALID_USERNAME_PASSWORD: {
    general: {
      AR: 'يوجد خطأ في اسم المستخدم أو كلمة المرور',
      ENG: 'There is an error with your username or password',
      FR: "Votre nom d'utilisateur ou votre mot de passe est incorrect",
      TR: 'Kullanıcı adınız veya şifreniz hatalı',
    },
  },
  POP_UP_PASSWORD_RESET_CORRECTLY: {
    general: {AR: 'تم تغيير كلمة المرور', ENG: 'Password changed', FR: 'Mot de passe modifié', TR: 'Şifre değiştirildi'},
  },
  POP_UP_QUESTION_EXIT_APP: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في تسجيل الخروج؟',
      ENG: 'Are you sure you want to sign out?',
      FR: 'Voulez-vous vraiment vous déconnecter\u00a0?',
      TR: 'Çıkış yapmak istediğinizden emin misiniz?',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في تسجيل الخروج؟'},
    f: {AR: 'هل أنت متأكدة من رغبتك في تسجيل الخروج؟'},
  },
  POP_UP_RGISTER_NOW_OR_YOU_MAY_LOSE_YOUR_DATA: {
    general: {
      AR: 'ستفقد بياناتك إن لم تفعّل حسابك',
      ENG: 'Your data will be lost if you do not register your account',
      FR: "Vos données seront perdues si vous n'enregistrez pas votre compte",
      TR: 'Hesabınızı kaydetmezseniz verileriniz kaybolacak',
    },
    m: {AR: 'ستفقد بياناتك إن لم تفعّل حسابك'},
    f: {AR: 'ستفقدين بياناتك إن لم تفعّلي حسابك'},
  },
  POP_UP_SIGN_OUT: {general: {AR: 'تسجيل الخروج', ENG: 'Sign out', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  POP_UP_UNABLE_LOGIN_FACEBOOK: {
    general: {
      AR: 'تعذّر تسجيل الدخول عبر Facebook',
      ENG: 'Unable to login via Facebook',
      FR: 'Impossible de se connecter avec Facebook',
      TR: 'Facebook ile giriş yapılamadı',
    },
  },
  POP_UP_USER_ACCOUNT_UNDER_INVESTIGATION: {
    general: {
      AR: 'وصلتنا عدة بلاغات عن حسابك من المستخدمين. لا يمكنك استخدام التطبيق إلى أن ينهي فريقنا مراجعتها',
      ENG: "Your account has been reported multiple times by our users. You can't use the app until my team have completed its investigation",
      FR: "Votre compte a été signalé plusieurs fois par nos utilisateurs. Vous ne pouvez pas utiliser l'application tant que mon équipe n'a pas terminé son enquête",
      TR: 'Hesabınız kullanıcılarımız tarafından birçok kez şikâyet edildi. Ekibim incelemesini tamamlayana kadar uygulamayı kullanamazsınız',
    },
  },
  POP_UP_USER_BANNED: {
    general: {
      AR: 'تم إيقاف حسابك لمخالفة شروطنا',
      ENG: 'Your account is banned for violating our terms',
      FR: 'Votre compte est banni pour non-respect de nos conditions',
      TR: 'Hesabınız koşullarımızı ihlal ettiği için yasaklandı',
    },
  },
  POP_UP_USER_BANNED_FOOTER: {
    general: {
      AR: 'ملفك الشخصي مخفي الآن، وسيُحذف تلقائياً قريباً مع كل تفاعلاتك',
      ENG: 'Your profile is hidden and will be automatically deleted soon with all your interactions',
      FR: 'Votre profil est masqué et sera bientôt supprimé automatiquement avec toutes vos interactions',
      TR: 'Profiliniz gizlendi ve yakında tüm etkileşimlerinizle birlikte otomatik olarak silinecek',
    },
  },
  POP_UP_USER_TEMPORARY_BANNED: {
    general: {
      AR: 'تم إيقاف حسابك لمدة %EXTRA_DATA%',
      ENG: 'Your account is blocked for %EXTRA_DATA%',
      FR: 'Votre compte est bloqué pour %EXTRA_DATA%',
      TR: 'Hesabın %EXTRA_DATA% süreyle bloke edildi',
    },
  },
  POP_UP_USER_TEMPORARY_BANNED_REASON: {
    general: {
      AR: 'تم إيقاف حسابك مؤقتاً لمخالفة الشروط والأحكام',
      ENG: 'Your account is temporarily blocked for violating our terms and conditions',
      FR: 'Votre compte est temporairement bloqué pour non-respect de nos conditions générales',
      TR: 'Hesabınız, kullanım koşullarımızı ihlal ettiği için geçici olarak bloke edildi',
    },
  },
  POP_UP_VERIFIED_ANOTHER_ACCOUNT: {
    general: {
      AR: 'يبدو أن هذه البيانات استُخدمت من قبل لتفعيل حساب آخر',
      ENG: 'It seems that another account has been activated with these credentials before',
      FR: "Il semble qu'un autre compte ait déjà été vérifié avec ces identifiants",
      TR: 'Görünüşe göre bu bilgilerle daha önce başka bir hesap doğrulanmış',
    },
  },
  POP_UP_VERIFIED_CLOSE: {general: {AR: 'إغلاق', ENG: 'Close', FR: 'Fermer', TR: 'Kapat'}},
} satisfies TranslationTable;
