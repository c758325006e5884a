import type {TranslationTable} from '../TranslationEntry';

/** Texts for the inbox, the chat and reporting a member. */
export const conversationsTexts: TranslationTable = {
  BAD_PICTURE: {general: {AR: 'صورة غير لائقة', ENG: 'Inappropriate photo', FR: 'Photo déplacée', TR: 'Uygunsuz fotoğraf'}},
  BAD_WORDS: {general: {AR: 'ألفاظ مسيئة', ENG: 'Bad language', FR: 'Propos grossiers', TR: 'Kaba sözler'}},
  CHAT: {general: {AR: 'محادثة', ENG: 'Chat', FR: 'Discuter', TR: 'Sohbet'}},
  CHATS: {general: {AR: 'المحادثات', ENG: 'Chats', FR: 'Conversations', TR: 'Sohbetler'}},
  DELETE_CONVERSATION: {general: {AR: 'حذف المحادثة', ENG: 'Delete conversation', FR: 'Supprimer la conversation', TR: 'Sohbeti sil'}},
  FAKE_ACCOUNT: {general: {AR: 'حساب وهمي', ENG: 'Fake account', FR: 'Faux compte', TR: 'Sahte hesap'}},
  IMAGE_ATTACHMENT_GALLERY: {general: {AR: 'معرض الصور', ENG: 'Photo gallery', FR: 'Galerie de photos', TR: 'Fotoğraf galerisi'}},
  IMAGE_MESSAGE: {general: {AR: 'صورة', ENG: 'Picture', FR: 'Photo', TR: 'Fotoğraf'}},
  IMPERSONATE: {general: {AR: 'انتحال شخصية', ENG: 'Impersonation', FR: 'Usurpation', TR: 'Kimlik taklidi'}},
  INBOX: {general: {AR: 'الرسائل', ENG: 'Inbox', FR: 'Messagerie', TR: 'Gelen kutusu'}},
  INBOX_NEW_NO_CONVERSATIONS_TITLE: {
    general: {
      AR: 'لم تصلك أي رسائل جديدة.',
      ENG: "You haven't received any new messages.",
      FR: "Vous n'avez reçu aucun nouveau message.",
      TR: 'Yeni bir mesaj almadınız.',
    },
  },
  INBOX_NEW_NO_MESSAGES_TITLE: {general: {AR: 'لا رسائل جديدة', ENG: 'No new messages', FR: 'Aucun nouveau message', TR: 'Yeni mesaj yok'}},
  INBOX_SIDED_NO_CONVERSATIONS_BODY: {
    general: {
      AR: 'يمكنك بدء محادثة من صفحة التوافقات',
      ENG: 'Choose someone to chat with from the Matches page',
      FR: 'Choisissez avec qui discuter sur la page Profils compatibles',
      TR: 'Eşleşmeler sayfasından sohbet edeceğiniz birini seçin',
    },
  },
  INBOX_SIDED_NO_CONVERSATIONS_TITLE: {
    general: {AR: 'الأجواء هادئة هنا', ENG: 'Things feel boring here', FR: "C'est bien calme par ici", TR: 'Burası biraz sessiz'},
  },
  KEEP_YOUR_ACCOUNT_PRIVATE: {
    general: {
      AR: 'يُرجى عدم مشاركة بيانات الاتصال قبل التأكد من جدية الطرف الآخر',
      ENG: "Don't share your contact details until you're sure your match is serious",
      FR: 'Assurez-vous du sérieux de la personne avant de partager vos coordonnées',
      TR: 'Karşınızdakinin ciddiyetinden emin olmadan iletişim bilgilerinizi paylaşmayın',
    },
  },
  LEFT_CONVERSATION: {
    general: {
      AR: 'غادر %EXTRA_DATA% المحادثة',
      ENG: '%EXTRA_DATA% left the conversation',
      FR: '%EXTRA_DATA% a quitté la conversation',
      TR: '%EXTRA_DATA% sohbetten ayrıldı',
    },
    m: {AR: 'غادرت %EXTRA_DATA% المحادثة'},
    f: {AR: 'غادر %EXTRA_DATA% المحادثة'},
  },
  LOAD_MORE_CONVERSATIONS: {
    general: {
      AR: 'عرض الرسائل السابقة',
      ENG: 'Load previous messages',
      FR: 'Afficher les messages précédents',
      TR: 'Önceki mesajları göster',
    },
  },
  MESSAGES: {general: {AR: 'الرسائل', ENG: 'Messages', FR: 'Messages', TR: 'Mesajlar'}},
  MESSAGES_FROM_USER: {
    general: {
      AR: 'رسائل من %EXTRA_DATA%',
      ENG: 'Messages from %EXTRA_DATA%',
      FR: 'Messages de %EXTRA_DATA%',
      TR: 'Gönderen: %EXTRA_DATA%',
    },
  },
  MESSAGES_NOT_ALLOWED: {
    general: {
      AR: 'لا يمكنك إرسال رسائل',
      ENG: 'You are not allowed to send messages',
      FR: 'Vous ne pouvez pas envoyer de messages',
      TR: 'Mesaj gönderemezsiniz',
    },
  },
  ONE_SIDED_MESSAGES_EXCEED: {
    general: {
      AR: 'أرسلت رسالتين. يمكنك المتابعة بعد أن يصلك الرد',
      ENG: 'You have sent 2 messages. You can continue once you get a reply',
      FR: 'Vous avez envoyé 2 messages. Vous pourrez continuer dès que vous aurez une réponse',
      TR: '2 mesaj gönderdiniz. Yanıt gelince devam edebilirsiniz',
    },
    m: {AR: 'أرسلت رسالتين. يمكنك المتابعة بعد أن ترد عليك'},
    f: {AR: 'أرسلتِ رسالتين. يمكنك المتابعة بعد أن يرد عليك'},
  },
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
    general: {AR: 'مستخدم قيد التحقيق', ENG: 'User under investigation', FR: 'Utilisateur sous enquête', TR: 'İncelenen kullanıcı'},
    m: {AR: 'مستخدمة قيد التحقيق', FR: 'Utilisatrice sous enquête'},
    f: {AR: 'مستخدم قيد التحقيق', FR: 'Utilisateur sous enquête'},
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
  PEER_SENT_SALAM: {
    general: {
      AR: '%EXTRA_DATA% يهديك سلامه ويود التحدث إليك!',
      ENG: '%EXTRA_DATA% sends his salam and wants to chat with you!',
      FR: '%EXTRA_DATA% envoie son salam et veut tchatter avec vous !',
      TR: '%EXTRA_DATA%, selamını iletiyor ve sizinle sohbet etmek istiyor!',
    },
    m: {AR: '%EXTRA_DATA% تهديك سلامها وتود التحدث إليك!', ENG: '%EXTRA_DATA% sends her salam and wants to chat with you!'},
    f: {AR: '%EXTRA_DATA% يهديك سلامه ويود التحدث إليك!', ENG: '%EXTRA_DATA% sends his salam and wants to chat with you!'},
  },
  PEER_SILENT_BANNED: {
    general: {
      AR: 'لا يمكن التواصل مع هذا المستخدم حالياً',
      ENG: "This user can't be contacted at the moment",
      FR: "Cet utilisateur n'est pas joignable pour le moment",
      TR: 'Bu kullanıcıyla şu anda iletişim kurulamıyor',
    },
    m: {AR: 'لا يمكن التواصل مع هذه المستخدمة حالياً', FR: "Cette utilisatrice n'est pas joignable pour le moment"},
    f: {AR: 'لا يمكن التواصل مع هذا المستخدم حالياً', FR: "Cet utilisateur n'est pas joignable pour le moment"},
  },
};
