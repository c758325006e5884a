import type {TranslationTable} from '../TranslationEntry';

/** Texts for the own profile and the settings. */
export const memberTexts: TranslationTable = {
  ADS_REVOCATION: {general: {AR: 'تفضيلات الإعلانات', ENG: 'Ads Preferences', FR: 'Préférences publicitaires', TR: 'Reklam tercihleri'}},
  CHANGE_LANGUAGE_ANSWER_ARABIC_BUTTON: {general: {AR: 'العربية', ENG: 'العربية', FR: 'العربية', TR: 'العربية'}},
  CHANGE_LANGUAGE_ANSWER_ENGLISH_BUTTON: {general: {AR: 'English', ENG: 'English', FR: 'English', TR: 'English'}},
  CHANGE_LANGUAGE_ANSWER_FRENCH_BUTTON: {general: {AR: 'Français', ENG: 'Français', FR: 'Français', TR: 'Français'}},
  CHANGE_LANGUAGE_ANSWER_TURKISH_BUTTON: {general: {AR: 'Türkçe', ENG: 'Türkçe', FR: 'Türkçe', TR: 'Türkçe'}},
  CHANGE_LANGUAGE_SETTING: {general: {AR: 'اللغة', ENG: 'Language', FR: 'Langue', TR: 'Dil'}},
  COMPLETE_YOUR_PROFILE: {
    general: {AR: 'إكمال ملفك الشخصي', ENG: 'Complete your profile', FR: 'Complétez votre profil', TR: 'Profilinizi tamamlayın'},
  },
  COPY_PROFILE_ID: {
    general: {AR: 'نسخ رقم الملف الشخصي', ENG: 'Copy Profile ID', FR: "Copier l'ID du profil", TR: 'Profil numarasını kopyala'},
  },
  DARK_MODE: {general: {AR: 'الوضع الداكن', ENG: 'Dark mode', FR: 'Mode sombre', TR: 'Karanlık mod'}},
  EDIT_PROFILE: {general: {AR: 'تعديل الملف الشخصي', ENG: 'Edit profile', FR: 'Modifier le profil', TR: 'Profili düzenle'}},
  EMAIL_NOTIFICATIONS: {
    general: {AR: 'إشعارات البريد الإلكتروني', ENG: 'Email notifications', FR: 'Notifications par e-mail', TR: 'E-posta bildirimleri'},
  },
  EMPTY_YOUR_EMAIL: {
    general: {
      AR: 'حذف كل المحادثات والرسائل',
      ENG: 'Delete all chats and messages',
      FR: 'Supprimer conversations et messages',
      TR: 'Tüm sohbetleri ve mesajları sil',
    },
  },
  GENERAL_INFO: {general: {AR: 'معلومات عامة', ENG: 'General info', FR: 'Infos générales', TR: 'Genel bilgiler'}},
  HIDE_ACCOUNT: {general: {AR: 'إخفاء حسابك', ENG: 'Hide your account', FR: 'Masquer votre compte', TR: 'Hesabı gizle'}},
  MEASURES: {general: {AR: 'خيارات أخرى', ENG: 'Other options', FR: 'Autres options', TR: 'Diğer seçenekler'}},
  MORE_ABOUT_ME: {general: {AR: 'المزيد عني', ENG: 'More about me', FR: "Plus d'infos sur moi", TR: 'Hakkımda daha fazlası'}},
  MY_NAME_IS: {general: {AR: 'اسمي', ENG: 'My name is', FR: "Je m'appelle", TR: 'Benim adım'}},
  NEW_CONVERSATIONS: {general: {AR: 'المحادثات الجديدة', ENG: 'New conversations', FR: 'Nouvelles conversations', TR: 'Yeni sohbetler'}},
  NEW_FRIEND_REQUESTS: {
    general: {AR: 'طلبات رؤية الصور', ENG: 'Reveal picture requests', FR: 'Demandes de photos', TR: 'Fotoğraf görme istekleri'},
  },
  NEW_MESSAGES: {general: {AR: 'الرسائل الجديدة', ENG: 'New messages', FR: 'Nouveaux messages', TR: 'Yeni mesajlar'}},
};
