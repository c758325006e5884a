import type {TranslationTable} from '../TranslationEntry';

/** Texts for the matches page, the favorites and the notifications. */
export const feedTexts: TranslationTable = {
  AD_AVAILABLE: {
    general: {AR: 'يوجد إعلان متاح', ENG: 'An ad is available', FR: 'Une publicité est disponible', TR: 'İzleyebileceğiniz bir reklam var'},
  },
  CHOOSE_MATCH_MAKING_METHOD: {
    general: {
      AR: 'كيف نبحث لك عن توافق؟',
      ENG: 'How shall we find your match?',
      FR: 'Comment trouver la bonne personne ?',
      TR: 'Eşleşmenizi nasıl bulalım?',
    },
  },
  FAVORITE: {general: {AR: 'المفضلة', ENG: 'Favorites', FR: 'Favoris', TR: 'Favoriler'}},
  FAVORITE_USER: {general: {AR: 'المفضلة', ENG: 'Favorite', FR: 'Favori', TR: 'Favori'}},
  FROM_COUPLEOFDAYS: {general: {AR: 'منذ بضعة أيام', ENG: 'A couple of days ago', FR: 'Il y a quelques jours', TR: 'Birkaç gün önce'}},
  LAST_VISIT: {general: {AR: 'آخر زيارة', ENG: 'Last visit', FR: 'Dernière visite', TR: 'Son ziyaret'}},
  MAIN_PAGE: {general: {AR: 'التوافقات', ENG: 'Matches', FR: 'Profils compatibles', TR: 'Eşleşmeler'}},
  MATCH_TUTORIAL_CENTER_PART: {
    general: {
      AR: 'لا إشعارات جديدة عن طلبات رؤية الصور',
      ENG: 'No new notifications for picture revealing requests',
      FR: 'Aucune nouvelle notification de demande de photos',
      TR: 'Fotoğraf görme istekleri için yeni bildirim yok',
    },
  },
  MATCH_TUTORIAL_CENTER_PART_TITLE: {
    general: {
      AR: 'لا طلبات لرؤية الصور',
      ENG: 'No reveal requests',
      FR: 'Aucune demande de photos',
      TR: 'Fotoğraf görme isteği yok',
    },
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
  NOT_TIME_FIVE_DAYS: {general: {AR: 'منذ ٥ أيام', ENG: '5 days ago', FR: 'Il y a 5 jours', TR: '5 gün önce'}},
  NOT_TIME_FOUR_DAYS: {general: {AR: 'منذ ٤ أيام', ENG: '4 days ago', FR: 'Il y a 4 jours', TR: '4 gün önce'}},
  NOT_TIME_HOURS: {general: {AR: 'منذ ساعات', ENG: 'Hours ago', FR: 'Quelques heures', TR: 'Saatler önce'}},
  NOT_TIME_MINUTES: {general: {AR: 'منذ دقائق', ENG: 'Minutes ago', FR: 'Quelques minutes', TR: 'Dakikalar önce'}},
  NOT_TIME_MORE_THAN_WEEK: {general: {AR: 'منذ أكثر من ٧ أيام', ENG: 'Over 7 days', FR: 'Plus de 7 jours', TR: '7 günden fazla'}},
  NOT_TIME_SECONDS: {general: {AR: 'منذ ثوانٍ', ENG: 'Seconds ago', FR: "À l'instant", TR: 'Az önce'}},
  NOT_TIME_SIX_DAYS: {general: {AR: 'منذ ٦ أيام', ENG: '6 days ago', FR: 'Il y a 6 jours', TR: '6 gün önce'}},
  NOT_TIME_THREE_DAYS: {general: {AR: 'منذ ٣ أيام', ENG: '3 days ago', FR: 'Il y a 3 jours', TR: '3 gün önce'}},
  NOT_TIME_TWO_DAYS: {general: {AR: 'منذ يومين', ENG: '2 days ago', FR: 'Il y a 2 jours', TR: '2 gün önce'}},
  NOT_TIME_YESTERDAY: {general: {AR: 'أمس', ENG: 'Yesterday', FR: 'Hier', TR: 'Dün'}},
  NO_FAVORITE: {
    general: {
      AR: 'لم تضف أي توافق إلى المفضلة بعد.',
      ENG: "You didn't favorite a match yet.",
      FR: "Vous n'avez encore ajouté aucun profil à vos favoris.",
      TR: 'Henüz bir eşleşmeyi favorilerinize eklemediniz.',
    },
    m: {
      AR: 'لم تضف أي توافق إلى المفضلة بعد.',
      ENG: "You didn't favorite a match yet.",
      FR: "Vous n'avez encore ajouté aucune candidate à vos favoris.",
    },
    f: {
      AR: 'لم تضيفي أي توافق إلى المفضلة بعد.',
      ENG: "You didn't favorite a match yet.",
      FR: "Vous n'avez encore ajouté aucun candidat à vos favoris.",
    },
  },
  NO_FAVORITES_TITLE: {general: {AR: 'لا توافقات في المفضلة', ENG: 'No favorited matches', FR: 'Aucun favori', TR: 'Favori eşleşme yok'}},
  NO_MATCHES_FOUND: {
    general: {
      AR: 'تعديل تفضيلاتك يتيح لك توافقات أكثر',
      ENG: 'Change your preferences to get more matches',
      FR: 'Modifiez vos préférences pour voir plus de profils compatibles',
      TR: 'Daha fazla eşleşme görmek için tercihlerinizi değiştirin',
    },
  },
  NO_MATCHES_FOUND_BODY: {
    general: {AR: 'لم نجد توافقات!', ENG: 'No matches found!', FR: 'Aucun profil compatible !', TR: 'Eşleşme bulunamadı!'},
  },
  NO_NOTIFICATIONS_TITLE: {general: {AR: 'لا إشعارات', ENG: 'No notifications', FR: 'Aucune notification', TR: 'Bildirim yok'}},
};
