import type {TranslationTable} from '../TranslationEntry';

/** Signing in and out, verifying, bans, and what a member changes in the own account and profile. */
export const accountPopupTexts: TranslationTable = {
  CONFIRM_EDIT_PROFILE_CANCEL: {
    general: {AR: 'تجاهل التعديلات؟', ENG: 'Cancel your edits?', FR: 'Annuler vos modifications ?', TR: 'Değişikliklerden vazgeçilsin mi?'},
  },
  CONFIRM_EDIT_PROFILE_SUBMIT: {
    general: {AR: 'حفظ التعديلات؟', ENG: 'Save your edits?', FR: 'Enregistrer vos modifications ?', TR: 'Değişiklikler kaydedilsin mi?'},
  },
  DEVICE_ID_WITH_SMS_ALREADY_LINKED: {
    general: {
      AR: 'رقم الهاتف هذا مرتبط من قبل بحساب على هذا الجهاز',
      ENG: 'This phone number is already linked to an account on this device',
      FR: 'Ce numéro de téléphone est déjà lié à un compte sur cet appareil',
      TR: 'Bu telefon numarası, bu cihazdaki bir hesaba zaten bağlı',
    },
  },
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
  POP_UP_ACTIVATE_ACCOUNT_TO_CONTINUE: {
    general: {
      AR: 'يجب تفعيل حسابك للمتابعة',
      ENG: 'You must verify your account to continue',
      FR: 'Vous devez vérifier votre compte pour continuer',
      TR: 'Devam etmek için hesabınızı doğrulamalısınız',
    },
  },
  POP_UP_ARE_YOU_SURE_YOU_WANT_TO_DEACTIVATE_YOUR_ACCOUNT: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.',
      ENG: 'Are you sure you want to delete your account? Your data will be deleted after 30 days. Logging in before then reactivates the account.',
      FR: 'Voulez-vous vraiment supprimer votre compte ? Vos données seront supprimées après 30 jours. Une connexion avant cette date réactive le compte.',
      TR: 'Hesabınızı silmek istediğinizden emin misiniz? Verileriniz 30 gün sonra silinir. Bu süre içinde giriş yaparsanız hesabınız yeniden etkinleşir.',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.'},
    f: {AR: 'هل أنت متأكدة من رغبتك في حذف حسابك؟ ستُحذف بياناتك بعد ٣٠ يوماً، وتسجيل الدخول قبل ذلك يعيد تفعيل الحساب.'},
  },
  POP_UP_ATTENTION_EDIT_PROFILE_FIELD_ONCE: {
    general: {
      AR: 'انتبه، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكد من صحة المعلومات',
      ENG: 'Attention, you can only edit this field once! Make sure you enter the correct information',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois ! Vérifiez bien vos informations",
      TR: 'Dikkat, bu alanı yalnızca bir kez değiştirebilirsiniz! Doğru bilgi girdiğinizden emin olun',
    },
    m: {
      AR: 'انتبه، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكد من صحة المعلومات',
      ENG: 'Attention, you can only edit this field once! Make sure you enter the correct information',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois ! Soyez sûr de vos informations",
      TR: 'Dikkat, bu alanı yalnızca bir kez değiştirebilirsiniz! Doğru bilgi girdiğinizden emin olun',
    },
    f: {
      AR: 'انتبهي، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكدي من صحة المعلومات',
      ENG: 'Attention, you can only edit this field once! Make sure you enter the correct information',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois ! Soyez sûre de vos informations",
      TR: 'Dikkat, bu alanı yalnızca bir kez değiştirebilirsiniz! Doğru bilgi girdiğinizden emin olun',
    },
  },
  POP_UP_CAPTCHA_UNSUCCESSFUL: {
    general: {
      AR: 'عذراً! لم ينجح التحقق.\nحاول مجدداً، أو تواصل معي إن كنت ترى أن هناك خطأ',
      ENG: 'Oops! the verification was unsuccessful.\nPlease try again or contact me if you think this is an error',
      FR: "Oups ! La vérification a échoué.\nVeuillez réessayer ou me contacter si vous pensez qu'il s'agit d'une erreur",
      TR: 'Hay aksi! Doğrulama başarısız oldu.\nLütfen tekrar deneyin veya bunun bir hata olduğunu düşünüyorsanız bana ulaşın',
    },
    m: {AR: 'عذراً! لم ينجح التحقق.\nحاول مجدداً، أو تواصل معي إن كنت ترى أن هناك خطأ'},
    f: {AR: 'عذراً! لم ينجح التحقق.\nحاولي مجدداً، أو تواصلي معي إن كنت ترين أن هناك خطأ'},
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
      FR: "Aucun compte n'est lié à ce mode de connexion !",
      TR: 'Bu giriş yöntemine bağlı bir hesap yok!',
    },
  },
  POP_UP_ERROR_APPLE_NOT_SUPPORTED: {
    general: {
      AR: 'عذراً، الدخول عبر Apple غير متاح على جهازك',
      ENG: 'Sorry, access via Apple is not available on your device',
      FR: "Désolé, la connexion avec Apple n'est pas disponible sur votre appareil",
      TR: 'Üzgünüz, cihazınızda Apple ile giriş kullanılamıyor',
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
  POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_LOGIN: {
    general: {AR: 'تسجيل الدخول', ENG: 'Login', FR: 'Se connecter', TR: 'Giriş yap'},
  },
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
      FR: "Erreur : vérifiez qu'une adresse e-mail est associée à votre compte Facebook",
      TR: 'Hata: Facebook hesabınıza bağlı bir e-posta adresi olduğundan emin olun',
    },
  },
  POP_UP_FACEBOOK_ERROR_PERMISSION: {
    general: {
      AR: 'حدث خطأ، لم أحصل على الأذونات اللازمة. حاول مجدداً',
      ENG: "Error, I didn't get the required permissions. Please try again",
      FR: "Erreur : je n'ai pas obtenu les autorisations nécessaires. Veuillez réessayer",
      TR: 'Hata: Gerekli izinleri alamadım. Lütfen tekrar deneyin',
    },
    m: {AR: 'حدث خطأ، لم أحصل على الأذونات اللازمة. حاول مجدداً'},
    f: {AR: 'حدث خطأ، لم أحصل على الأذونات اللازمة. حاولي مجدداً'},
  },
  POP_UP_FACEBOOK_ERROR_PICTURE: {
    general: {
      AR: 'حدث خطأ، يُرجى التأكد من وجود صورة شخصية في حسابك على Facebook',
      ENG: 'Error, please make sure you added a profile picture to your Facebook account',
      FR: 'Erreur : vérifiez que votre compte Facebook a une photo de profil',
      TR: 'Hata: Lütfen Facebook hesabınıza profil fotoğrafı eklediğinizden emin olun',
    },
  },
  POP_UP_HIDE_ACCOUNT_MESSAGE: {
    general: {
      AR: 'لن يكون بإمكان توافقاتك التواصل معك. سجّل الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكد من رغبتك في إخفاء حسابك؟',
      ENG: 'Your matches will be unable to contact you. Login anytime to unhide your account.\n\nAre you sure you want to hide your account?',
      FR: 'Vos profils compatibles ne pourront plus vous contacter. Connectez-vous à tout moment pour rendre votre compte de nouveau visible.\n\nVoulez-vous vraiment masquer votre compte ?',
      TR: 'Eşleşmeleriniz size ulaşamayacak. Hesabınızı yeniden göstermek için istediğiniz zaman giriş yapabilirsiniz.\n\nHesabınızı gizlemek istediğinizden emin misiniz?',
    },
    m: {AR: 'لن يكون بإمكان توافقاتك التواصل معك. سجّل الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكد من رغبتك في إخفاء حسابك؟'},
    f: {AR: 'لن يكون بإمكان توافقاتك التواصل معك. سجّلي الدخول في أي وقت لإظهار حسابك.\n\nهل أنت متأكدة من رغبتك في إخفاء حسابك؟'},
  },
  POP_UP_IMAGE_UPLOAD_ERROR: {
    general: {
      AR: 'تعذّر تحميل الصورة. يُرجى المحاولة مرة أخرى',
      ENG: 'The picture could not be uploaded. Please try again',
      FR: "La photo n'a pas pu être envoyée. Veuillez réessayer",
      TR: 'Fotoğraf yüklenemedi. Lütfen tekrar deneyin',
    },
  },
  POP_UP_IMAGE_UPLOAD_ERROR_EXCEED_LIMIT: {
    general: {
      AR: 'لقد بلغت الحد الأقصى لعدد الصور. يمكنك حذف صورة لإضافة أخرى',
      ENG: 'You have reached the maximum number of pictures. Delete one to add another',
      FR: 'Vous avez atteint le nombre maximal de photos. Supprimez-en une pour en ajouter une autre',
      TR: 'En fazla fotoğraf sayısına ulaştınız. Yenisini eklemek için birini silin',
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
  POP_UP_QUESTION_DELETE_IMAGE: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في حذف هذه الصورة؟',
      ENG: 'Are you sure you want to delete this picture?',
      FR: 'Voulez-vous vraiment supprimer cette photo ?',
      TR: 'Bu fotoğrafı silmek istediğinizden emin misiniz?',
    },
    m: {
      AR: 'هل أنت متأكد من رغبتك في حذف هذه الصورة؟',
      ENG: 'Are you sure you want to delete this picture?',
      FR: 'Êtes-vous sûr de vouloir supprimer cette photo ?',
      TR: 'Bu fotoğrafı silmek istediğinizden emin misiniz?',
    },
    f: {
      AR: 'هل أنت متأكدة من رغبتك في حذف هذه الصورة؟',
      ENG: 'Are you sure you want to delete this picture?',
      FR: 'Êtes-vous sûre de vouloir supprimer cette photo ?',
      TR: 'Bu fotoğrafı silmek istediğinizden emin misiniz?',
    },
  },
  POP_UP_QUESTION_EXIT_APP: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في تسجيل الخروج؟',
      ENG: 'Are you sure you want to sign out?',
      FR: 'Voulez-vous vraiment vous déconnecter ?',
      TR: 'Çıkış yapmak istediğinizden emin misiniz?',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في تسجيل الخروج؟'},
    f: {AR: 'هل أنت متأكدة من رغبتك في تسجيل الخروج؟'},
  },
  POP_UP_RGISTER_NOW_OR_YOU_MAY_LOSE_YOUR_DATA: {
    general: {
      AR: 'ستفقد بياناتك إن لم تسجّل حسابك',
      ENG: 'Your data will be lost if you do not register your account',
      FR: "Vos données seront perdues si vous n'enregistrez pas votre compte",
      TR: 'Hesabınızı kaydetmezseniz verileriniz kaybolacak',
    },
    m: {AR: 'ستفقد بياناتك إن لم تسجّل حسابك'},
    f: {AR: 'ستفقدين بياناتك إن لم تسجّلي حسابك'},
  },
  POP_UP_SIGN_OUT: {general: {AR: 'تسجيل الخروج', ENG: 'Sign out', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  POP_UP_SUSPICIOUS_USER: {
    general: {
      AR: 'عذراً! يبدو أن هناك مشكلة في حسابك',
      ENG: 'Oops! It seems that there is something wrong with your account',
      FR: 'Oups ! Il semble y avoir un problème avec votre compte',
      TR: 'Hay aksi! Hesabınızla ilgili bir sorun var gibi görünüyor',
    },
  },
  POP_UP_UNABLE_GET_FACEBOOK_PICTURE: {
    general: {
      AR: 'تعذّر الحصول على صورتك من Facebook',
      ENG: 'Unable to get your picture from Facebook',
      FR: 'Impossible de récupérer votre photo Facebook',
      TR: "Facebook'tan fotoğrafınız alınamadı",
    },
  },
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
      AR: 'وصلتنا عدة بلاغات عن حسابك من المستخدمين. لا يمكنك استخدام التطبيق إلى أن ينهي فريقي مراجعتها',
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
  POP_UP_WARNING_CANT_EDIT_PROFILE_FIELD: {
    general: {
      AR: 'عذراً، لم يعد بإمكانك تعديل هذه الخانة. تواصل معنا إن كان لديك سؤال',
      ENG: "Sorry, You can't edit this field anymore. Contact us if you have a question",
      FR: 'Désolé, vous ne pouvez plus modifier ce champ. Contactez-nous si vous avez une question',
      TR: 'Üzgünüz, bu alanı artık değiştiremezsiniz. Sorunuz varsa bize ulaşın',
    },
    m: {
      AR: 'عذراً، لم يعد بإمكانك تعديل هذه الخانة. تواصل معنا إن كان لديك سؤال',
      ENG: "Sorry, You can't edit this field anymore. Contact us if you have a question",
      FR: 'Désolé, vous ne pouvez plus modifier ce champ. Contactez-nous si vous avez une question',
      TR: 'Üzgünüz, bu alanı artık değiştiremezsiniz. Sorunuz varsa bize ulaşın',
    },
    f: {
      AR: 'عذراً، لم يعد بإمكانك تعديل هذه الخانة. تواصلي معنا إن كان لديك سؤال',
      ENG: "Sorry, You can't edit this field anymore. Contact us if you have a question",
      FR: 'Désolé, vous ne pouvez plus modifier ce champ. Contactez-nous si vous avez une question',
      TR: 'Üzgünüz, bu alanı artık değiştiremezsiniz. Sorunuz varsa bize ulaşın',
    },
  },
};
