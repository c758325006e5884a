import type {TranslationTable} from '../TranslationEntry';

export const notificationsTexts = {
  FAVORITE: {general: {AR: 'المفضلة', ENG: 'Favorites', FR: 'Favoris', TR: 'Favoriler'}},
  MATCH_TUTORIAL_CENTER_PART: {
    general: {
      AR: 'لا إشعارات جديدة عن طلبات رؤية الصور',
      ENG: 'No new notifications for picture revealing requests',
      FR: 'Aucune nouvelle notification de demande de photos',
      TR: 'Fotoğraf görme istekleri için yeni bildirim yok',
    },
  },
  MATCH_TUTORIAL_CENTER_PART_TITLE: {
    general: {AR: 'لا طلبات لرؤية الصور', ENG: 'No reveal requests', FR: 'Aucune demande de photos', TR: 'Fotoğraf görme isteği yok'},
  },
  NOTIFICATION: {general: {AR: 'الإشعارات', ENG: 'Notifications', FR: 'Notifications', TR: 'Bildirimler'}},
  NOTIFICATIONS_REVEALS: {general: {AR: 'طلبات الصور', ENG: 'Reveals', FR: 'Photos', TR: 'Fotoğraflar'}},
  NOTIFICATIONS_VIEWS: {general: {AR: 'الزيارات', ENG: 'Views', FR: 'Visites', TR: 'Ziyaretler'}},
  NOTIFICATION_TUTORIAL_CENTER_PART: {
    general: {
      AR: 'لم يصلك أي إشعار بعد',
      ENG: "You haven't received any notification yet",
      FR: "Vous n'avez pas encore reçu de notification",
      TR: 'Henüz bir bildirim almadınız',
    },
  },
  NOT_TAB_COPY_OTP: {general: {AR: 'نسخ', ENG: 'Copy', FR: 'Copier', TR: 'Kopyala'}},
  NO_FAVORITE: {
    general: {
      AR: 'لم تضف أحداً إلى المفضلة بعد.',
      ENG: "You didn't favorite a match yet.",
      FR: "Vous n'avez encore ajouté aucun profil à vos favoris.",
      TR: 'Henüz bir eşleşmeyi favorilerinize eklemediniz.',
    },
    m: {
      AR: 'لم تضف أحداً إلى المفضلة بعد.',
      FR: "Vous n'avez encore ajouté aucune candidate à vos favoris.",
    },
    f: {
      AR: 'لم تضيفي أحداً إلى المفضلة بعد.',
      FR: "Vous n'avez encore ajouté aucun candidat à vos favoris.",
    },
  },
  NO_FAVORITES_TITLE: {general: {AR: 'المفضلة فارغة', ENG: 'No favorited matches', FR: 'Aucun favori', TR: 'Favori eşleşme yok'}},
  NO_MORE_NOTIFICATIONS: {
    general: {AR: 'لا مزيد من الإشعارات', ENG: 'No more notifications', FR: 'Aucune autre notification', TR: 'Başka bildirim yok'},
  },
  NO_MORE_VIEWERS: {general: {AR: 'لا مزيد من الزوار', ENG: 'No more visitors', FR: 'Aucun autre visiteur', TR: 'Başka ziyaretçi yok'}},
  NO_NOTIFICATIONS_TITLE: {general: {AR: 'لا إشعارات', ENG: 'No notifications', FR: 'Aucune notification', TR: 'Bildirim yok'}},
  NO_PENDING_RELATION: {
    general: {
      AR: 'لا يوجد طلب قيد الانتظار لرؤية الصور',
      ENG: 'There is no pending picture reveal request',
      FR: 'Aucune demande de photos en attente',
      TR: 'Bekleyen fotoğraf görme isteği yok',
    },
  },
  PICTURE_REQUEST: {general: {AR: 'طلب رؤية الصور', ENG: 'Picture reveal request', FR: 'Demande de photos', TR: 'Fotoğraf görme isteği'}},
  PICTURE_REVEAL_REQUEST: {
    general: {AR: 'طلب رؤية الصور', ENG: 'Picture reveal request', FR: 'Demande de photos', TR: 'Fotoğraf görme isteği'},
  },
  RELATION_ALREADY_EXISTS: {
    general: {
      AR: 'هذا الطلب موجود من قبل',
      ENG: 'The relationship already exists',
      FR: 'Cette demande existe déjà',
      TR: 'Bu istek zaten var',
    },
  },
  RELATION_REQUEST: {
    general: {
      AR: 'طلب لرؤية صورك',
      ENG: 'Wants to see your pictures',
      FR: 'Souhaite voir vos photos',
      TR: 'Fotoğraflarınızı görmek istiyor',
    },
    m: {AR: 'تودّ رؤية صورك', ENG: 'She wants to see your pictures', FR: 'Elle souhaite voir vos photos'},
    f: {AR: 'يودّ رؤية صورك', ENG: 'He wants to see your pictures', FR: 'Il souhaite voir vos photos'},
  },
  REQUEST_ACCEPTED: {general: {AR: 'تم قبول الطلب', ENG: 'Request accepted', FR: 'Demande acceptée', TR: 'İstek kabul edildi'}},
  REQUEST_PENDING: {general: {AR: 'الطلب قيد الانتظار', ENG: 'Request pending', FR: 'Demande en attente', TR: 'İstek beklemede'}},
  REQUEST_REJECTED: {general: {AR: 'تم رفض الطلب', ENG: 'Request rejected', FR: 'Demande refusée', TR: 'İstek reddedildi'}},
  REQUEST_SENT: {general: {AR: 'تم إرسال الطلب', ENG: 'Request sent', FR: 'Demande envoyée', TR: 'İstek gönderildi'}},
  VIEWERS: {general: {AR: 'الزوار', ENG: 'Visitors', FR: 'Visiteurs', TR: 'Ziyaretçiler'}},
  VIEWER_TUTORIAL_CENTER_PART: {
    general: {
      AR: 'زيادة نشاطك وإضافة صورة وتجديد وصفك، كلها تجذب زواراً أكثر إلى ملفك الشخصي!',
      ENG: 'Make your profile more attractive by becoming more active, adding a photo, or changing your description!',
      FR: 'Rendez votre profil plus attrayant\u00a0: connectez-vous plus souvent, ajoutez une photo ou changez votre description\u00a0!',
      TR: 'Daha sık giriş yaparak, fotoğraf ekleyerek veya açıklamanızı değiştirerek profilinizi daha ilgi çekici hâle getirin!',
    },
  },
  VIEWER_TUTORIAL_CENTER_PART_TITLE: {
    general: {AR: 'لا زيارات لملفك بعد', ENG: 'No profile views', FR: 'Aucune visite de votre profil', TR: 'Profilinizi ziyaret eden yok'},
  },
  VISITS: {general: {AR: 'الزيارات', ENG: 'Visits', FR: 'Visites', TR: 'Ziyaretler'}},
  VISIT_YOUR_PROFILE: {
    general: {AR: 'زيارة لملفك الشخصي', ENG: 'viewed your profile', FR: 'a vu votre profil', TR: 'profilinize baktı'},
    m: {AR: 'زارت ملفك الشخصي'},
    f: {AR: 'زار ملفك الشخصي'},
  },
} satisfies TranslationTable;

export const notificationsPopupTexts = {
  LIMIT_FAVORITE_REACHED: {
    general: {
      AR: 'يمكنك إضافة ١٠ ملفات فقط إلى المفضلة. أزل ملفاً منها لإضافة آخر',
      ENG: 'You can only favorite 10 matches. Remove one of them to add a new one',
      FR: 'Vous ne pouvez avoir que 10 profils favoris. Retirez-en un pour en ajouter un autre',
      TR: 'Favorilerinize en fazla 10 eşleşme ekleyebilirsiniz. Yenisini eklemek için birini çıkarın',
    },
    m: {AR: 'يمكنك إضافة ١٠ ملفات فقط إلى المفضلة. أزل ملفاً منها لإضافة آخر'},
    f: {AR: 'يمكنك إضافة ١٠ ملفات فقط إلى المفضلة. أزيلي ملفاً منها لإضافة آخر'},
  },
  POP_UP_FAVORITE_BUTTON: {general: {AR: 'المفضلة', ENG: 'Favorites', FR: 'Favoris', TR: 'Favoriler'}},
} satisfies TranslationTable;
