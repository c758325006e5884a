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
      AR: 'يجب أن يكون الوصف محترماً وصادقاً ومكتوباً بأسلوبك، بين ٢٥ و٢٥٠ حرفاً. لا نقبل وصفاً يحتوي على رقم هاتف أو بريد إلكتروني أو اسم حساب على مواقع التواصل، ولا أي كلام مسيء أو جنسي أو طلب للمال، ولا أي عرض لعلاقة خارج إطار الزواج.',
      ENG: "A description should be honest, respectful, written in your own words and between 25 and 250 characters long. We don't accept phone numbers, email addresses or social media accounts, insulting or sexual language, requests for money, or offers of any relationship other than marriage.",
      FR: "Une description doit être sincère, respectueuse et écrite avec vos propres mots, en 25 à 250 caractères. Nous refusons les numéros de téléphone, les adresses e-mail et les comptes de réseaux sociaux, les propos insultants ou sexuels, les demandes d'argent et toute proposition de relation autre que le mariage.",
      TR: 'Açıklama içten, saygılı ve kendi sözlerinizle yazılmış olmalı, 25 ile 250 karakter arasında kalmalıdır. Telefon numarası, e-posta adresi ve sosyal medya hesabı, hakaret veya cinsel içerik, para talebi ve evlilik dışında bir ilişki teklifi içeren açıklamaları kabul etmiyoruz.',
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
      AR: 'يجب أن تكون الصورة لك وحدك، حديثة وواضحة، وأن يظهر فيها وجهك ويكون لباسك محتشماً. لا نقبل صور المشاهير أو الأطفال أو المجموعات، ولا الرسوم والمناظر، ولا الصور التي تحمل رقم هاتف أو اسم حساب أو أي وسيلة أخرى للتواصل.',
      ENG: "The picture must be recent and clear, show your face, and show only you, modestly dressed. We don't accept pictures of celebrities, children or groups, drawings or landscapes, or pictures with a phone number, an account name or any other contact details on them.",
      FR: "La photo doit être récente et nette, montrer votre visage et personne d'autre, en tenue pudique. Nous refusons les photos de célébrités, d'enfants ou de groupes, les dessins, les paysages et les photos où figurent un numéro de téléphone, un nom de compte ou d'autres coordonnées.",
      TR: 'Fotoğraf yeni ve net olmalı, yüzünüz görünmeli, karede ölçülü bir kıyafetle yalnızca siz bulunmalısınız. Ünlülerin, çocukların veya grupların fotoğraflarını, çizimleri, manzaraları ve üzerinde telefon numarası, hesap adı ya da başka iletişim bilgisi bulunan fotoğrafları kabul etmiyoruz.',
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
