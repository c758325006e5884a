import type {TranslationTable} from '../TranslationEntry';

/** The member's own profile, pictures and descriptions, and the words that describe a member. */
export const profileAndPictureTexts: TranslationTable = {
  PICTURE_CONDITIONS: {general: {AR: 'الصورة', ENG: 'Picture', FR: 'Photo', TR: 'Fotoğraf'}},
  PICTURE_PENDING: {
    general: {
      AR: 'صورتك قيد المراجعة',
      ENG: 'Your picture is pending approval',
      FR: 'Votre photo est en attente de validation',
      TR: 'Fotoğrafınız onay bekliyor',
    },
  },
  PICTURE_PREVIEW_AFTER_UPLOAD: {
    general: {
      AR: 'هكذا ستظهر صورتك',
      ENG: 'This is how your picture will look',
      FR: 'Voici à quoi ressemblera votre photo',
      TR: 'Fotoğrafınız böyle görünecek',
    },
  },
  PICTURE_PREVIEW_AFTER_UPLOAD_SUBTITLE: {
    general: {
      AR: 'غيّرها إن شئت، ثم تابع',
      ENG: 'Change it if you like, then continue',
      FR: 'Changez-la si vous le souhaitez, puis continuez',
      TR: 'İsterseniz değiştirin, sonra devam edin',
    },
    m: {AR: 'غيّرها إن شئت، ثم تابع'},
    f: {AR: 'غيّريها إن شئت، ثم تابعي'},
  },
  PICTURE_TERMS_NOTE: {
    general: {
      AR: 'نقبل الصور الواضحة والمحتشمة التي لا يظهر فيها أحد غيرك',
      ENG: 'We accept clear, modest pictures that show only you',
      FR: "Nous acceptons les photos nettes et pudiques où l'on ne voit que vous",
      TR: 'Yalnızca sizin göründüğünüz, net ve ölçülü fotoğrafları kabul ediyoruz',
    },
  },
  PICTURE_WILL_APPEAR_ASAP: {
    general: {
      AR: 'ستظهر الصورة قريباً',
      ENG: 'The picture will appear soon',
      FR: 'La photo apparaîtra bientôt',
      TR: 'Fotoğraf yakında görünecek',
    },
  },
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
  PRIVACY_TITLE: {general: {AR: 'الخصوصية', ENG: 'Privacy', FR: 'Confidentialité', TR: 'Gizlilik'}},
  PROFILE: {general: {AR: 'الملف الشخصي', ENG: 'Profile', FR: 'Profil', TR: 'Profil'}},
  PROFILE_ID: {general: {AR: 'رقم الملف الشخصي', ENG: 'Profile ID', FR: 'ID du profil', TR: 'Profil numarası'}},
  PROFILE_ID_COPIED: {
    general: {
      AR: 'تم نسخ رقم الملف الشخصي!',
      ENG: 'Profile ID copied!',
      FR: 'ID du profil copié !',
      TR: 'Profil numarası kopyalandı!',
    },
  },
  PROFILE_QUIZ_TITLE: {general: {AR: 'الأساسيات', ENG: 'Essentials', FR: "L'essentiel", TR: 'Temel bilgiler'}},
  QUESTION_DESCRIPTION_CONDITION: {
    general: {
      AR: 'ما شروط قبول الوصف؟',
      ENG: 'What are the conditions for accepting descriptions?',
      FR: "Quelles sont les conditions d'acceptation des descriptions ?",
      TR: 'Açıklamalar hangi koşullarla kabul edilir?',
    },
  },
  QUESTION_DESCRIPTION_CONDITION_ANSWER: {
    general: {
      AR: 'نرفض الوصف إذا احتوى على عبارات مؤذية، أو على كلام أو رموز عنصرية أو طائفية أو دينية أو سياسية.\n\nتنبيه: عند مخالفة هذه الشروط تتخذ الإدارة الإجراء الذي تراه مناسباً.',
      ENG: 'We reject a description that contains harmful expressions, or racist, sectarian, religious or political symbols.\n\nPlease note: if these conditions are violated, the administration takes whatever measures it considers appropriate.',
      FR: "Nous refusons une description qui contient des propos blessants ou des symboles racistes, sectaires, religieux ou politiques.\n\nAttention : en cas d'infraction à ces conditions, l'administration prend les mesures qu'elle juge appropriées.",
      TR: 'İncitici ifadeler ya da ırkçı, mezhepçi, dini veya siyasi semboller içeren açıklamaları reddediyoruz.\n\nDikkat: Bu koşullar ihlal edilirse yönetim uygun gördüğü önlemleri alır.',
    },
  },
  QUESTION_PICTURE_CONDITION: {
    general: {
      AR: 'ما شروط قبول صورتي؟',
      ENG: 'What are the conditions for accepting my picture?',
      FR: "Quelles sont les conditions d'acceptation de ma photo ?",
      TR: 'Fotoğrafım hangi koşullarla kabul edilir?',
    },
  },
  QUESTION_PICTURE_CONDITION_ANSWER: {
    general: {
      AR: 'نرفض الصورة في الحالات التالية:\n• إذا لم تكن صورة شخصية لك\n• إذا كانت غير لائقة، أو فيها محتوى فاضح أو مؤذٍ أو عنصري أو طائفي أو ديني، أو رموز سياسية، أو حيوانات\n• إذا ظهر فيها أطفال\n• إذا كانت غير واضحة أو معدّلة\n\nتنبيه: عند مخالفة هذه الشروط تتخذ الإدارة الإجراء الذي تراه مناسباً.',
      ENG: 'We reject a picture if:\n• it is not a personal photo of you\n• it is inappropriate, or shows explicit, harmful, racist, sectarian or religious content, political symbols or animals\n• it shows children\n• it is blurred or has been tampered with\n\nPlease note: if these conditions are violated, the administration takes whatever measures it considers appropriate.',
      FR: "Nous refusons une photo si :\n• ce n'est pas une photo personnelle de vous\n• elle est déplacée ou montre un contenu explicite, blessant, raciste, sectaire ou religieux, des symboles politiques ou des animaux\n• on y voit des enfants\n• elle est floue ou retouchée\n\nAttention : en cas d'infraction à ces conditions, l'administration prend les mesures qu'elle juge appropriées.",
      TR: 'Şu durumlarda fotoğrafı reddediyoruz:\n• size ait kişisel bir fotoğraf değilse\n• uygunsuzsa ya da müstehcen, incitici, ırkçı, mezhepçi veya dini içerik, siyasi semboller veya hayvanlar gösteriyorsa\n• fotoğrafta çocuklar varsa\n• bulanıksa veya üzerinde oynanmışsa\n\nDikkat: Bu koşullar ihlal edilirse yönetim uygun gördüğü önlemleri alır.',
    },
  },
  REVEAL_PROFILE_ID: {
    general: {
      AR: 'إظهار رقم الملف الشخصي',
      ENG: 'Reveal Profile ID',
      FR: "Afficher l'ID du profil",
      TR: 'Profil numarasını göster',
    },
  },
  SELFIE: {general: {AR: 'سيلفي', ENG: 'Selfie', FR: 'Selfie', TR: 'Özçekim'}},
  THIS_PICTURE_IS_ACCEPTED: {
    general: {
      AR: 'تم قبول هذه الصورة',
      ENG: 'This picture is approved',
      FR: 'Cette photo est acceptée',
      TR: 'Bu fotoğraf onaylandı',
    },
  },
  THIS_PICTURE_IS_PENDING: {
    general: {
      AR: 'هذه الصورة قيد المراجعة',
      ENG: 'This picture is pending approval',
      FR: 'Cette photo est en attente de validation',
      TR: 'Bu fotoğraf onay bekliyor',
    },
  },
  THIS_PICTURE_IS_REJECTED: {
    general: {
      AR: 'تم رفض هذه الصورة',
      ENG: 'This picture was rejected',
      FR: 'Cette photo a été refusée',
      TR: 'Bu fotoğraf reddedildi',
    },
  },
  TITLE_UPDATE_PEER_DESCRIPTION: {
    general: {AR: 'إضافة وصف', ENG: 'Add a description', FR: 'Ajouter une description', TR: 'Açıklama ekle'},
  },
  UNDEFINED: {general: {AR: 'بلا إجابة', ENG: 'Unanswered', FR: 'Sans réponse', TR: 'Cevaplanmadı'}},
  UPDATE_DESCRIPTION: {
    general: {
      AR: 'إضافة وصفك',
      ENG: 'Add your description',
      FR: 'Ajoutez votre description',
      TR: 'Açıklamanızı ekleyin',
    },
  },
  UPDATE_PEER_DESCRIPTION: {
    general: {
      AR: 'أضف وصف شريك حياتك المثالي',
      ENG: "Add your ideal partner's description",
      FR: 'Décrivez votre partenaire idéal',
      TR: 'İdeal eşinizi anlatın',
    },
    m: {AR: 'أضف وصف شريكة حياتك المثالية', FR: 'Décrivez votre partenaire idéale'},
    f: {AR: 'أضيفي وصف شريك حياتك المثالي', FR: 'Décrivez votre partenaire idéal'},
  },
  UPLOAD_PICTURE: {
    general: {
      AR: 'إضافة صورة شخصية',
      ENG: 'Add a profile picture',
      FR: 'Ajoutez une photo de profil',
      TR: 'Profil fotoğrafı ekleyin',
    },
  },
  USER_ACTIVE: {
    general: {AR: 'نشطة', ENG: 'Active', FR: 'Active', TR: 'Aktif'},
    m: {AR: 'نشطة', FR: 'Active'},
    f: {AR: 'نشط', FR: 'Actif'},
  },
  USER_AGE: {general: {AR: 'العمر', ENG: 'Age', FR: 'Âge', TR: 'Yaş'}},
  USER_COMPLETE_PROFILE: {
    general: {
      AR: 'ملفك الشخصي مكتمل',
      ENG: 'Your profile is complete',
      FR: 'Votre profil est complet',
      TR: 'Profiliniz tamamlandı',
    },
  },
  USER_DESCRIPTION: {general: {AR: 'وصفي', ENG: 'My description', FR: 'Ma description', TR: 'Açıklamam'}},
  USER_DESCRIPTION_PENDING: {
    general: {
      AR: 'وصفك قيد المراجعة',
      ENG: 'Your description is pending approval',
      FR: 'Votre description est en attente de validation',
      TR: 'Açıklamanız onay bekliyor',
    },
  },
  USER_INCOMPLETE_PROFILE: {
    general: {
      AR: 'ملفك الشخصي غير مكتمل',
      ENG: 'Your profile is incomplete',
      FR: 'Votre profil est incomplet',
      TR: 'Profiliniz henüz tamamlanmadı',
    },
  },
  USER_MARITAL_STATUS: {
    general: {AR: 'حالتي الاجتماعية', ENG: 'My marital status', FR: 'Ma situation familiale', TR: 'Medeni hâlim'},
  },
  USER_MARRIAGE_READINESS: {
    general: {
      AR: 'الاستعداد للزواج',
      ENG: 'Marriage readiness',
      FR: 'Projet de mariage',
      TR: 'Evlilik planı',
    },
  },
  USER_NAME: {general: {AR: 'اسمك', ENG: 'Your name', FR: 'Votre nom', TR: 'Adınız'}},
  USER_ONLINE: {general: {AR: 'على اتصال الآن', ENG: 'Online', FR: 'En ligne', TR: 'Çevrimiçi'}},
  USER_ORIGIN_COUNTRY: {general: {AR: 'جنسيتي', ENG: 'My nationality', FR: 'Ma nationalité', TR: 'Uyruğum'}},
  USER_PROFILE: {general: {AR: 'ملفي الشخصي', ENG: 'My Profile', FR: 'Mon profil', TR: 'Profilim'}},
  USER_RECENTLY_ACTIVE: {
    general: {AR: 'نشطة مؤخراً', ENG: 'Recently active', FR: 'Récemment active', TR: 'Yakın zamanda aktif'},
    m: {AR: 'نشطة مؤخراً', FR: 'Récemment active'},
    f: {AR: 'نشط مؤخراً', FR: 'Récemment actif'},
  },
  USER_RELIGION: {general: {AR: 'ديانتي', ENG: 'My religion', FR: 'Ma religion', TR: 'Dinim'}},
  VIEW_MY_PICTURES: {general: {AR: 'عرض صوري', ENG: 'View my pictures', FR: 'Voir mes photos', TR: 'Fotoğraflarımı gör'}},
  WEIGHT: {general: {AR: 'الوزن (كغ)', ENG: 'Weight (Kg)', FR: 'Poids (kg)', TR: 'Kilo (kg)'}},
  WEIGHT_ERROR_MESSAGE: {
    general: {
      AR: 'يجب أن يكون الوزن بين ٣٠ و١١٩ كغ',
      ENG: 'Weight must be between 30 and 119 Kg',
      FR: 'Le poids doit être compris entre 30 et 119 kg',
      TR: 'Kilo 30 ile 119 kg arasında olmalıdır',
    },
  },
  YEARS: {general: {AR: 'سنة', ENG: 'years', FR: 'ans', TR: 'yaş'}},
  YEARS_AGE: {general: {AR: 'سنة', ENG: 'years old', FR: 'ans', TR: 'yaşında'}},
  // Read as one sentence around the link to the conditions.
  YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_1: {
    general: {
      AR: 'تظهر الأوصاف التي تستوفي',
      ENG: 'Descriptions compliant with our',
      FR: 'Les descriptions conformes à nos',
      TR: 'Açıklamanızın yayımlanması için',
    },
  },
  YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_2: {
    general: {AR: 'بعد مراجعتها', ENG: 'will be visible', FR: 'seront visibles', TR: 'geçerlidir'},
  },
};
