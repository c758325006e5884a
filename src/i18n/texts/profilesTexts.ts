import type {TranslationTable} from '../TranslationEntry';

export const profilesTexts = {
  ADD_PHOTO: {general: {AR: 'إضافة صورة', ENG: 'Add photo', FR: 'Ajouter', TR: 'Fotoğraf ekle'}},
  BLOCK: {general: {AR: 'حظر', ENG: 'Block', FR: 'Bloquer', TR: 'Engelle'}},
  CHANGE_PICTURE: {general: {AR: 'تغيير الصورة', ENG: 'Change picture', FR: 'Changer la photo', TR: 'Fotoğrafı değiştir'}},
  CHOOSE_UPLOAD_PICTURE_WAY: {
    general: {AR: 'إضافة صورتك', ENG: 'Upload your picture', FR: 'Ajoutez votre photo', TR: 'Fotoğrafınızı yükleyin'},
  },
  COMPLETE_YOUR_PROFILE: {
    general: {AR: 'إكمال ملفك الشخصي', ENG: 'Complete your profile', FR: 'Complétez votre profil', TR: 'Profilinizi tamamlayın'},
  },
  COPY_PROFILE_ID: {
    general: {AR: 'نسخ رقم الملف الشخصي', ENG: 'Copy Profile ID', FR: "Copier l'ID du profil", TR: 'Profil numarasını kopyala'},
  },
  DESCRIPTIONS_TITLE: {general: {AR: 'الوصف', ENG: 'Descriptions', FR: 'Descriptions', TR: 'Açıklamalar'}},
  DESCRIPTION_OWN: {general: {AR: 'وصفي لنفسي', ENG: 'My description', FR: 'Ma description', TR: 'Açıklamam'}},
  DESCRIPTION_PEER: {
    general: {AR: 'وصفي لشريك حياتي', ENG: "My partner's description", FR: 'Description de mon partenaire', TR: 'Aradığım eş'},
    m: {AR: 'وصفي لشريكة حياتي', FR: 'Description de ma partenaire'},
    f: {AR: 'وصفي لشريك حياتي', FR: 'Description de mon partenaire'},
  },
  DESCRIPTION_PENDING: {
    general: {
      AR: 'الوصف قيد المراجعة',
      ENG: 'Description is pending validation',
      FR: 'La description est en attente de validation',
      TR: 'Açıklama onay bekliyor',
    },
  },
  DESCRIPTION_REJECTED: {
    general: {AR: 'تم رفض الوصف', ENG: 'The description was rejected', FR: 'La description a été refusée', TR: 'Açıklama reddedildi'},
  },
  EDIT_PROFILE: {general: {AR: 'تعديل ملفي', ENG: 'Edit profile', FR: 'Modifier', TR: 'Düzenle'}},
  FAVORITE_USER: {general: {AR: 'المفضلة', ENG: 'Favorite', FR: 'Favori', TR: 'Favori'}},
  FROM_GALLERY: {general: {AR: 'معرض الصور', ENG: 'Gallery', FR: 'Galerie', TR: 'Galeri'}},
  HEIGHT: {general: {AR: 'الطول (سم)', ENG: 'Height (Cm)', FR: 'Taille (cm)', TR: 'Boy (cm)'}},
  IMAGE_ATTACHMENT_GALLERY: {general: {AR: 'معرض الصور', ENG: 'Photo gallery', FR: 'Galerie de photos', TR: 'Fotoğraf galerisi'}},
  IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_BODY: {
    general: {
      AR: 'يُرجى حذف صورة حالية لإضافة صورة جديدة',
      ENG: 'Delete an existing picture to upload a new one',
      FR: 'Supprimez une photo pour en ajouter une nouvelle',
      TR: 'Yenisini yüklemek için mevcut bir fotoğrafı silin',
    },
  },
  IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_TITLE: {
    general: {
      AR: 'لا يمكنك إضافة أكثر من %EXTRA_DATA% صور.',
      ENG: 'You cannot upload more than %EXTRA_DATA% pictures.',
      FR: 'Impossible de télécharger plus de %EXTRA_DATA% photos.',
      TR: '%EXTRA_DATA% fotoğraftan fazlasını yükleyemezsin.',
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
  IN_CASE_APPROAVED: {
    general: {AR: 'إذا استوفت', ENG: 'only if compliant with our', FR: 'si elle respecte nos', TR: 'ancak şunlara uymalı:'},
  },
  IOS_LIMITED_PICTURE: {
    general: {
      AR: 'السماح بالوصول إلى صور جديدة',
      ENG: 'Authorize access to new pictures',
      FR: "Autoriser l'accès à de nouvelles photos",
      TR: 'Yeni fotoğraflara erişim izni ver',
    },
  },
  MORE_ABOUT_ME: {general: {AR: 'المزيد عني', ENG: 'More about me', FR: "Plus d'infos sur moi", TR: 'Hakkımda daha fazlası'}},
  PEER_BLOCKED_USER: {
    general: {
      AR: 'هذا المستخدم حظرك',
      ENG: 'This user blocked you',
      FR: 'Cet utilisateur vous a bloqué',
      TR: 'Bu kullanıcı sizi engelledi',
    },
    m: {AR: 'هذه المستخدمة حظرتك', FR: 'Cette utilisatrice vous a bloqué'},
    f: {AR: 'هذا المستخدم حظرك', FR: 'Cet utilisateur vous a bloquée'},
  },
  PEER_DESCRIPTION_PENDING: {
    general: {
      AR: 'وصف شريك حياتك المثالي قيد المراجعة',
      ENG: 'Ideal partner description is pending',
      FR: 'La description de votre partenaire est en attente',
      TR: 'İdeal eş açıklamanız onay bekliyor',
    },
    m: {AR: 'وصف شريكة حياتك المثالية قيد المراجعة'},
    f: {AR: 'وصف شريك حياتك المثالي قيد المراجعة'},
  },
  PEER_IS_DEACTIVATED: {
    general: {
      AR: 'حساب هذا المستخدم غير نشط',
      ENG: "This user's account is no longer active",
      FR: "Le compte de cet utilisateur n'est plus actif",
      TR: 'Bu kullanıcının hesabı artık aktif değil',
    },
    m: {AR: 'حساب هذه المستخدمة غير نشط', FR: "Le compte de cette utilisatrice n'est plus actif"},
    f: {AR: 'حساب هذا المستخدم غير نشط', FR: "Le compte de cet utilisateur n'est plus actif"},
  },
  PEER_IS_HIDDEN: {general: {AR: 'ملف شخصي مخفي', ENG: 'Hidden profile', FR: 'Profil masqué', TR: 'Gizli profil'}},
  PEER_IS_HIDDEN_SUBTITLE: {
    general: {
      AR: 'لا يمكنك مراسلة هذا المستخدم ما دام ملفه مخفياً',
      ENG: "You can't message this user while their profile is hidden",
      FR: 'Vous ne pouvez pas écrire à cet utilisateur tant que son profil est masqué',
      TR: 'Profili gizli olduğu sürece bu kullanıcıya mesaj gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك مراسلة هذه المستخدمة ما دام ملفها مخفياً',
      FR: 'Vous ne pouvez pas écrire à cette utilisatrice tant que son profil est masqué',
    },
    f: {
      AR: 'لا يمكنك مراسلة هذا المستخدم ما دام ملفه مخفياً',
      FR: 'Vous ne pouvez pas écrire à cet utilisateur tant que son profil est masqué',
    },
  },
  PEER_IS_UNDER_INVESTIGATION: {
    general: {AR: 'حساب قيد التحقيق', ENG: 'User under investigation', FR: 'Enquête en cours', TR: 'İncelenen kullanıcı'},
  },
  PEER_IS_UNDER_INVESTIGATION_SUBTITLE: {
    general: {
      AR: 'لا يمكنك مراسلة هذا المستخدم حتى ينتهي التحقيق',
      ENG: "You can't message this user until the investigation is over",
      FR: "Vous ne pouvez pas écrire à cet utilisateur avant la fin de l'enquête",
      TR: 'İnceleme bitene kadar bu kullanıcıya mesaj gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك مراسلة هذه المستخدمة حتى ينتهي التحقيق',
      FR: "Vous ne pouvez pas écrire à cette utilisatrice avant la fin de l'enquête",
    },
    f: {AR: 'لا يمكنك مراسلة هذا المستخدم حتى ينتهي التحقيق', FR: "Vous ne pouvez pas écrire à cet utilisateur avant la fin de l'enquête"},
  },
  PHOTOS_SUBTITLE: {
    general: {
      AR: 'أضف صورتك لتحظى باهتمام أكبر!',
      ENG: 'Add your photo and get noticed by more matches!',
      FR: 'Ajoutez votre photo pour vous faire remarquer\u00a0!',
      TR: 'Fotoğrafınızı ekleyin, eşleşmeleriniz sizi fark etsin!',
    },
    m: {AR: 'أضف صورتك لتحظى باهتمام أكبر!'},
    f: {AR: 'أضيفي صورتك لتحظي باهتمام أكبر!'},
  },
  PHOTOS_TITLE: {general: {AR: 'الصور', ENG: 'Photos', FR: 'Photos', TR: 'Fotoğraflar'}},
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
      AR: 'ستبقى صورتك ضبابية',
      ENG: 'Your photo stays blurred',
      FR: 'Votre photo reste floue',
      TR: 'Fotoğrafınız bulanık kalır',
    },
  },
  PICTURE_PREVIEW_AFTER_UPLOAD_SUBTITLE: {
    general: {
      AR: 'لا تظهر بوضوح إلا بموافقتك',
      ENG: 'Only those you choose will see it clearly',
      FR: 'Seules les personnes de votre choix la verront nettement',
      TR: 'Yalnızca sizin seçtikleriniz net görür',
    },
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
  PROFILE: {general: {AR: 'الملف الشخصي', ENG: 'Profile', FR: 'Profil', TR: 'Profil'}},
  PROFILE_ID: {general: {AR: 'رقم الملف الشخصي', ENG: 'Profile ID', FR: 'ID du profil', TR: 'Profil numarası'}},
  PROFILE_ID_COPIED: {
    general: {
      AR: 'تم نسخ رقم الملف الشخصي!',
      ENG: 'Profile ID copied!',
      FR: 'ID du profil copié\u00a0!',
      TR: 'Profil numarası kopyalandı!',
    },
  },
  PROFILE_QUIZ_TITLE: {general: {AR: 'الأساسيات', ENG: 'Essentials', FR: "L'essentiel", TR: 'Temel bilgiler'}},
  RECOMMENDED_MATCHES: {
    general: {AR: 'ترشيحاتنا لك', ENG: 'Recommended for you', FR: 'Recommandé pour vous', TR: 'Sizin için önerildi'},
    m: {FR: 'Recommandée pour vous'},
    f: {FR: 'Recommandé pour vous'},
  },
  REQUEST_PICTURE: {general: {AR: 'رؤية الصور', ENG: 'Reveal', FR: 'Voir la photo', TR: 'Fotoğraf iste'}},
  REVEAL_PROFILE_ID: {
    general: {AR: 'إظهار رقم الملف الشخصي', ENG: 'Reveal Profile ID', FR: "Afficher l'ID du profil", TR: 'Profil numarasını göster'},
  },
  SELFIE: {general: {AR: 'سيلفي', ENG: 'Selfie', FR: 'Selfie', TR: 'Özçekim'}},
  THIS_PICTURE_IS_ACCEPTED: {
    general: {AR: 'تم قبول هذه الصورة', ENG: 'This picture is approved', FR: 'Cette photo est acceptée', TR: 'Bu fotoğraf onaylandı'},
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
    general: {AR: 'تم رفض هذه الصورة', ENG: 'This picture was rejected', FR: 'Cette photo a été refusée', TR: 'Bu fotoğraf reddedildi'},
  },
  UNBLOCK: {general: {AR: 'إلغاء الحظر', ENG: 'Unblock', FR: 'Débloquer', TR: 'Engeli kaldır'}},
  UPDATE_DESCRIPTION: {
    general: {AR: 'إضافة وصفك', ENG: 'Add your description', FR: 'Ajoutez votre description', TR: 'Açıklamanızı ekleyin'},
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
    general: {AR: 'إضافة صورة شخصية', ENG: 'Add a profile picture', FR: 'Ajoutez une photo de profil', TR: 'Profil fotoğrafı ekleyin'},
  },
  USER_AGE: {general: {AR: 'العمر', ENG: 'Age', FR: 'Âge', TR: 'Yaş'}},
  USER_BLOCKED_PEER: {
    general: {
      AR: 'لقد حظرت هذا المستخدم',
      ENG: 'You blocked this user',
      FR: 'Vous avez bloqué cet utilisateur',
      TR: 'Bu kullanıcıyı engellediniz',
    },
    m: {AR: 'لقد حظرت هذه المستخدمة', FR: 'Vous avez bloqué cette utilisatrice'},
    f: {AR: 'لقد حظرتِ هذا المستخدم', FR: 'Vous avez bloqué cet utilisateur'},
  },
  USER_COMPLETE_PROFILE: {
    general: {AR: 'ملفك الشخصي مكتمل', ENG: 'Your profile is complete', FR: 'Votre profil est complet', TR: 'Profiliniz tamamlandı'},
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
  USER_IS_BAN_BANNER: {
    general: {AR: 'حساب موقوف', ENG: 'Banned user', FR: 'Utilisateur banni', TR: 'Yasaklanmış kullanıcı'},
    m: {FR: 'Utilisatrice bannie'},
    f: {FR: 'Utilisateur banni'},
  },
  USER_IS_BAN_BANNER_SUBTITLE: {
    general: {
      AR: 'تم إيقاف حساب هذا المستخدم لمخالفته شروطنا',
      ENG: 'This user was banned for violating our terms',
      FR: 'Cet utilisateur a été banni pour non-respect de nos conditions',
      TR: 'Bu kullanıcı koşullarımızı ihlal ettiği için yasaklandı',
    },
    m: {AR: 'تم إيقاف حساب هذه المستخدمة لمخالفتها شروطنا', FR: 'Cette utilisatrice a été bannie pour non-respect de nos conditions'},
    f: {AR: 'تم إيقاف حساب هذا المستخدم لمخالفته شروطنا', FR: 'Cet utilisateur a été banni pour non-respect de nos conditions'},
  },
  USER_IS_DEACTIVATED_BANNER: {general: {AR: 'حساب غير نشط', ENG: 'Deactivated user', FR: 'Compte désactivé', TR: 'Aktif olmayan hesap'}},
  USER_IS_DEACTIVATED_BANNER_SUBTITLE: {
    general: {
      AR: 'حساب هذا المستخدم غير متاح حالياً',
      ENG: 'This user is not available at the moment',
      FR: "Cet utilisateur n'est pas disponible pour le moment",
      TR: 'Bu kullanıcıya şu anda ulaşılamıyor',
    },
    m: {AR: 'حساب هذه المستخدمة غير متاح حالياً', FR: "Cette utilisatrice n'est pas disponible pour le moment"},
    f: {AR: 'حساب هذا المستخدم غير متاح حالياً', FR: "Cet utilisateur n'est pas disponible pour le moment"},
  },
  USER_IS_TEMPBAN_BANNER: {
    general: {
      AR: 'حساب موقوف مؤقتاً',
      ENG: 'Temporarily banned user',
      FR: 'Utilisateur temporairement banni',
      TR: 'Geçici olarak yasaklanmış kullanıcı',
    },
    m: {FR: 'Utilisatrice temporairement bannie'},
    f: {FR: 'Utilisateur temporairement banni'},
  },
  USER_IS_TEMPBAN_BANNER_SUBTITLE: {
    general: {
      AR: 'يمكنك مراسلة هذا المستخدم بعد انتهاء مدة الإيقاف',
      ENG: 'You can message this user once the ban is over',
      FR: 'Vous pourrez écrire à cet utilisateur à la fin de son bannissement',
      TR: 'Yasak süresi bitince bu kullanıcıya yazabilirsiniz',
    },
    m: {
      AR: 'يمكنك مراسلة هذه المستخدمة بعد انتهاء مدة الإيقاف',
      FR: 'Vous pourrez écrire à cette utilisatrice à la fin de son bannissement',
    },
    f: {AR: 'يمكنك مراسلة هذا المستخدم بعد انتهاء مدة الإيقاف', FR: 'Vous pourrez écrire à cet utilisateur à la fin de son bannissement'},
  },
  USER_MARITAL_STATUS: {general: {AR: 'حالتي الاجتماعية', ENG: 'My marital status', FR: 'Ma situation familiale', TR: 'Medeni hâlim'}},
  USER_MARRIAGE_READINESS: {general: {AR: 'الاستعداد للزواج', ENG: 'Marriage readiness', FR: 'Projet de mariage', TR: 'Evlilik planı'}},
  USER_ORIGIN_COUNTRY: {general: {AR: 'جنسيتي', ENG: 'My nationality', FR: 'Ma nationalité', TR: 'Uyruğum'}},
  USER_PROFILE: {general: {AR: 'ملفي الشخصي', ENG: 'My Profile', FR: 'Mon profil', TR: 'Profilim'}},
  USER_RELIGION: {general: {AR: 'ديانتي', ENG: 'My religion', FR: 'Ma religion', TR: 'Dinim'}},
  VIEW_MY_PICTURES: {general: {AR: 'عرض صوري', ENG: 'View my pictures', FR: 'Voir mes photos', TR: 'Fotoğraflarımı gör'}},
  WEIGHT: {general: {AR: 'الوزن (كغ)', ENG: 'Weight (Kg)', FR: 'Poids (kg)', TR: 'Kilo (kg)'}},
  YEARS_AGE: {general: {AR: 'سنة', ENG: 'years old', FR: 'ans', TR: 'yaşında'}},
  YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_1: {
    general: {
      AR: 'تظهر الأوصاف التي تستوفي',
      ENG: 'Descriptions compliant with our',
      FR: 'Les descriptions conformes à nos',
      TR: 'Açıklamanızın yayımlanması için',
    },
  },
  YOUR_DESCRIBTION_WILL_BE_APROVED_ASAP_2: {general: {AR: 'بعد مراجعتها', ENG: 'will be visible', FR: 'seront visibles', TR: 'geçerlidir'}},
} satisfies TranslationTable;

export const profilesPopupTexts = {
  CONFIRM_EDIT_PROFILE_CANCEL: {
    general: {
      AR: 'تجاهل التعديلات؟',
      ENG: 'Cancel your edits?',
      FR: 'Annuler vos modifications\u00a0?',
      TR: 'Değişikliklerden vazgeçilsin mi?',
    },
  },
  CONFIRM_EDIT_PROFILE_SUBMIT: {
    general: {
      AR: 'حفظ التعديلات؟',
      ENG: 'Save your edits?',
      FR: 'Enregistrer vos modifications\u00a0?',
      TR: 'Değişiklikler kaydedilsin mi?',
    },
  },
  POPUP_LIKE_PROFILE_ERROR: {
    general: {
      AR: 'عذراً! حدث خطأ. يُرجى المحاولة لاحقاً',
      ENG: 'Oops! An error occurred. Please try again later',
      FR: "Oups\u00a0! Une erreur s'est produite. Veuillez réessayer plus tard",
      TR: 'Hay aksi! Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
    },
  },
  POP_UP_ATTENTION_EDIT_PROFILE_FIELD_ONCE: {
    general: {
      AR: 'انتبه، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكد من صحة المعلومات',
      ENG: 'Attention, you can only edit this field once! Make sure you enter the correct information',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois\u00a0! Vérifiez bien vos informations",
      TR: 'Dikkat, bu alanı yalnızca bir kez değiştirebilirsiniz! Doğru bilgi girdiğinizden emin olun',
    },
    m: {
      AR: 'انتبه، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكد من صحة المعلومات',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois\u00a0! Soyez sûr de vos informations",
    },
    f: {
      AR: 'انتبهي، يمكنك تعديل هذه الخانة مرة واحدة فقط! تأكدي من صحة المعلومات',
      FR: "Attention, vous ne pouvez modifier ce champ qu'une seule fois\u00a0! Soyez sûre de vos informations",
    },
  },
  POP_UP_BLOCK_PROFILE: {
    general: {
      AR: 'لا يمكنك زيارة ملف هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't visit this user's profile unless they unblock you",
      FR: "Vous ne pouvez pas voir le profil de cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Bu kullanıcı engelinizi kaldırmadıkça profilini ziyaret edemezsiniz',
    },
    m: {
      AR: 'لا يمكنك زيارة ملف هذه المستخدمة ما لم تلغِ حظرك',
      FR: "Vous ne pouvez pas voir le profil de cette utilisatrice tant qu'elle ne vous a pas débloqué",
    },
    f: {
      AR: 'لا يمكنك زيارة ملف هذا المستخدم ما لم يلغِ حظرك',
      FR: "Vous ne pouvez pas voir le profil de cet utilisateur tant qu'il ne vous a pas débloquée",
    },
  },
  POP_UP_CHOOSE_ONE_ANSWER: {
    general: {
      AR: 'يُرجى اختيار إجابة واحدة على الأقل',
      ENG: 'Please choose at least one answer',
      FR: 'Veuillez choisir au moins une réponse',
      TR: 'Lütfen en az bir cevap seçin',
    },
  },
  POP_UP_DEACTIVATED_OR_HIDDEN_PROFILE_VISIT_USER_BLOCKED_PEER: {
    general: {
      AR: 'هذا الحساب غير نشط حالياً، لذلك لا يمكنك إلغاء حظر صاحبه لزيارة ملفه الشخصي',
      ENG: 'This profile is not in active state therefore you cannot unblock them to visit their profile',
      FR: "Ce profil n'est pas actif, vous ne pouvez donc pas le débloquer pour le consulter",
      TR: 'Bu profil aktif olmadığı için engelini kaldırıp profili ziyaret edemezsiniz',
    },
    m: {AR: 'هذا الحساب غير نشط حالياً، لذلك لا يمكنك إلغاء حظر صاحبته لزيارة ملفها الشخصي'},
    f: {AR: 'هذا الحساب غير نشط حالياً، لذلك لا يمكنك إلغاء حظر صاحبه لزيارة ملفه الشخصي'},
  },
  POP_UP_IMAGE_UPLOAD_ERROR: {
    general: {
      AR: 'تعذّرت إضافة الصورة. يُرجى المحاولة مرة أخرى',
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
  POP_UP_PEER_BLOCK_PROFILE: {
    general: {
      AR: 'لزيارة ملف هذا المستخدم، يُرجى إلغاء حظره',
      ENG: "To visit this user's profile, please unblock them",
      FR: 'Pour voir le profil de cet utilisateur, veuillez le débloquer',
      TR: 'Bu kullanıcının profilini ziyaret etmek için lütfen engelini kaldırın',
    },
    m: {AR: 'لزيارة ملف هذه المستخدمة، يُرجى إلغاء حظرها', FR: 'Pour voir le profil de cette utilisatrice, veuillez la débloquer'},
    f: {AR: 'لزيارة ملف هذا المستخدم، يُرجى إلغاء حظره', FR: 'Pour voir le profil de cet utilisateur, veuillez le débloquer'},
  },
  POP_UP_PICTURE_REQUEST: {
    general: {
      AR: 'لا يمكنك طلب رؤية الصورة قبل أن تبدأ محادثة بينكما',
      ENG: "You can't request to reveal the picture until you have a conversation with this match",
      FR: "Vous ne pouvez pas demander à voir la photo avant d'avoir discuté avec cette personne",
      TR: 'Sohbet etmeden bu eşleşmeye fotoğraf görme isteği gönderemezsiniz',
    },
  },
  POP_UP_PROFILE_VISIT_PEER_BLOCKED_USER: {
    general: {
      AR: 'لا يمكنك زيارة هذا الملف الشخصي لأن المستخدم حظرك',
      ENG: 'You are unable to visit this profile because the user has blocked you',
      FR: 'Vous ne pouvez pas voir ce profil car cet utilisateur vous a bloqué',
      TR: 'Kullanıcı sizi engellediği için bu profili ziyaret edemezsiniz',
    },
    m: {
      AR: 'لا يمكنك زيارة هذا الملف الشخصي لأن المستخدمة حظرتك',
      FR: 'Vous ne pouvez pas voir ce profil car cette utilisatrice vous a bloqué',
    },
    f: {
      AR: 'لا يمكنك زيارة هذا الملف الشخصي لأن المستخدم حظرك',
      FR: 'Vous ne pouvez pas voir ce profil car cet utilisateur vous a bloquée',
    },
  },
  POP_UP_PROFILE_VISIT_USER_BLOCKED_PEER: {
    general: {
      AR: 'لزيارة الملف الشخصي لهذا المستخدم، يلزم إلغاء حظره أولاً',
      ENG: 'Unblock this user first to visit their profile',
      FR: "Débloquez d'abord cet utilisateur pour voir son profil",
      TR: 'Profilini ziyaret etmek için önce bu kullanıcının engelini kaldırın',
    },
    m: {AR: 'ألغِ حظر هذه المستخدمة أولاً لزيارة ملفها الشخصي', FR: "Débloquez d'abord cette utilisatrice pour voir son profil"},
    f: {AR: 'ألغي حظر هذا المستخدم أولاً لزيارة ملفه الشخصي', FR: "Débloquez d'abord cet utilisateur pour voir son profil"},
  },
  POP_UP_QUESTION_DELETE_IMAGE: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في حذف هذه الصورة؟',
      ENG: 'Are you sure you want to delete this picture?',
      FR: 'Voulez-vous vraiment supprimer cette photo\u00a0?',
      TR: 'Bu fotoğrafı silmek istediğinizden emin misiniz?',
    },
    m: {
      AR: 'هل أنت متأكد من رغبتك في حذف هذه الصورة؟',
      FR: 'Êtes-vous sûr de vouloir supprimer cette photo\u00a0?',
    },
    f: {
      AR: 'هل أنت متأكدة من رغبتك في حذف هذه الصورة؟',
      FR: 'Êtes-vous sûre de vouloir supprimer cette photo\u00a0?',
    },
  },
  POP_UP_REVEAL_PICTURE_PEER_BLOCKED_USER: {
    general: {
      AR: 'لا يمكنك إرسال طلب رؤية الصور لأن المستخدم حظرك',
      ENG: 'You are unable to send a reveal picture request because the user has blocked you',
      FR: 'Vous ne pouvez pas demander à voir les photos car cet utilisateur vous a bloqué',
      TR: 'Kullanıcı sizi engellediği için fotoğraf görme isteği gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك إرسال طلب رؤية الصور لأن المستخدمة حظرتك',
      FR: 'Vous ne pouvez pas demander à voir les photos car cette utilisatrice vous a bloqué',
    },
    f: {
      AR: 'لا يمكنك إرسال طلب رؤية الصور لأن المستخدم حظرك',
      FR: 'Vous ne pouvez pas demander à voir les photos car cet utilisateur vous a bloquée',
    },
  },
  POP_UP_REVEAL_PICTURE_USER_BLOCKED_PEER: {
    general: {
      AR: 'لإرسال طلب رؤية الصور، يلزم إلغاء حظر هذا المستخدم أولاً',
      ENG: 'Unblock this user first to send a reveal picture request',
      FR: "Débloquez d'abord cet utilisateur pour demander à voir ses photos",
      TR: 'Fotoğraf görme isteği göndermek için önce bu kullanıcının engelini kaldırın',
    },
    m: {AR: 'ألغِ حظر هذه المستخدمة أولاً لإرسال طلب رؤية الصور', FR: "Débloquez d'abord cette utilisatrice pour demander à voir ses photos"},
    f: {AR: 'ألغي حظر هذا المستخدم أولاً لإرسال طلب رؤية الصور', FR: "Débloquez d'abord cet utilisateur pour demander à voir ses photos"},
  },
  POP_UP_UNABLE_GET_FACEBOOK_PICTURE: {
    general: {
      AR: 'حدث خطأ أثناء تنزيل الصورة من Facebook، يُرجى المحاولة مرة أخرى',
      ENG: 'An error occurred while downloading the image from Facebook, please try again',
      FR: "Une erreur s'est produite lors du téléchargement de la photo depuis Facebook, veuillez réessayer",
      TR: "Facebook'tan fotoğraf indirilirken bir hata oluştu, lütfen tekrar deneyin",
    },
  },
  POP_UP_UNABLE_GET_USER_DATA: {
    general: {
      AR: 'تعذّر الحصول على بيانات المستخدم',
      ENG: "Unable to obtain user's data",
      FR: "Impossible d'obtenir les données de l'utilisateur",
      TR: 'Kullanıcı verileri alınamıyor',
    },
    m: {FR: "Impossible d'obtenir les données de l'utilisatrice"},
    f: {FR: "Impossible d'obtenir les données de l'utilisateur"},
  },
  POP_UP_USER_DELETED_HIS_ACCOUNT: {
    general: {
      AR: 'لقد حذف هذا المستخدم حسابه',
      ENG: 'This user has deleted their account',
      FR: 'Cet utilisateur a supprimé son compte',
      TR: 'Bu kullanıcı hesabını sildi',
    },
    m: {AR: 'لقد حذفت هذه المستخدمة حسابها', FR: 'Cette utilisatrice a supprimé son compte'},
    f: {AR: 'لقد حذف هذا المستخدم حسابه', FR: 'Cet utilisateur a supprimé son compte'},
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
    },
    f: {
      AR: 'عذراً، لم يعد بإمكانك تعديل هذه الخانة. تواصلي معنا إن كان لديك سؤال',
    },
  },
  REFRESH_POPUP_START_CONVERSATION: {
    general: {AR: 'بدء محادثة', ENG: 'Start conversation', FR: 'Commencer à discuter', TR: 'Sohbet başlat'},
  },
  USERS_NOT_EXISTS: {
    general: {
      AR: 'هذا المستخدم لم يعد موجوداً',
      ENG: 'This user no longer exists',
      FR: "Cet utilisateur n'existe plus",
      TR: 'Bu kullanıcı artık yok',
    },
    m: {AR: 'هذه المستخدمة لم تعد موجودة', FR: "Cette utilisatrice n'existe plus"},
    f: {AR: 'هذا المستخدم لم يعد موجوداً', FR: "Cet utilisateur n'existe plus"},
  },
} satisfies TranslationTable;
