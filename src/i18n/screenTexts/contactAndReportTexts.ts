import type {TranslationTable} from '../TranslationEntry';

/** Talking with other members: requests, chats, visits, blocks, reports, and what became of the other member. */
export const contactAndReportTexts: TranslationTable = {
  PICTURE_REQUEST: {
    general: {AR: 'طلب رؤية الصور', ENG: 'Picture reveal request', FR: 'Demande de photos', TR: 'Fotoğraf görme isteği'},
  },
  PICTURE_REVEAL_REQUEST: {
    general: {AR: 'طلب رؤية الصور', ENG: 'Picture reveal request', FR: 'Demande de photos', TR: 'Fotoğraf görme isteği'},
  },
  RANDOM_MATCHES: {
    general: {AR: 'توافقات متنوّعة', ENG: 'Random matches', FR: 'Profils au hasard', TR: 'Rastgele eşleşmeler'},
  },
  RECEIVED_IMAGE_MESSAGE: {
    general: {
      AR: 'لا تنزّل إلا صور من تثق بهم، وأبلغ عن أي محتوى غير لائق',
      ENG: 'Only download photos from users you trust and report if the content is inappropriate',
      FR: "Ne téléchargez que les photos d'utilisateurs de confiance et signalez tout contenu inapproprié",
      TR: 'Yalnızca güvendiğiniz kişilerin fotoğraflarını indirin, uygunsuz içeriği şikâyet edin',
    },
    m: {
      AR: 'لا تنزّل إلا صور من تثق بهنّ، وأبلغ عن أي محتوى غير لائق',
      FR: "Ne téléchargez que les photos d'utilisatrices de confiance et signalez tout contenu inapproprié",
    },
    f: {
      AR: 'لا تنزّلي إلا صور من تثقين بهم، وأبلغي عن أي محتوى غير لائق',
      FR: "Ne téléchargez que les photos d'utilisateurs de confiance et signalez tout contenu inapproprié",
    },
  },
  RECEIVED_VOICE_MESSAGE: {
    general: {
      AR: 'لا تنزّل إلا الرسائل الصوتية ممّن تثق بهم',
      ENG: 'Only download voice notes from users you trust',
      FR: "Ne téléchargez que les messages vocaux d'utilisateurs de confiance",
      TR: 'Yalnızca güvendiğiniz kişilerin sesli mesajlarını indirin',
    },
    m: {
      AR: 'لا تنزّل إلا الرسائل الصوتية ممّن تثق بهنّ',
      FR: "Ne téléchargez que les messages vocaux d'utilisatrices de confiance",
    },
    f: {
      AR: 'لا تنزّلي إلا الرسائل الصوتية ممّن تثقين بهم',
      FR: "Ne téléchargez que les messages vocaux d'utilisateurs de confiance",
    },
  },
  RECOMMENDED_MATCHES: {
    general: {AR: 'ترشيحاتنا لك', ENG: 'Recommended for you', FR: 'Recommandés pour vous', TR: 'Size önerilenler'},
    m: {FR: 'Recommandées pour vous'},
    f: {FR: 'Recommandés pour vous'},
  },
  RECORDING_LIMIT: {general: {AR: '/ ٢:٠٠', ENG: '/ 2:00', FR: '/ 2:00', TR: '/ 2:00'}},
  REJECT: {general: {AR: 'رفض', ENG: 'Reject', FR: 'Refuser', TR: 'Reddet'}},
  RELATION_ALREADY_EXISTS: {
    general: {
      AR: 'سبق أن أرسلت هذا الطلب',
      ENG: 'You have already sent this request',
      FR: 'Vous avez déjà envoyé cette demande',
      TR: 'Bu isteği daha önce gönderdiniz',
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
  REPORT: {general: {AR: 'إبلاغ', ENG: 'Report', FR: 'Signaler', TR: 'Şikâyet et'}},
  // The other member's name stands on the next line.
  REPORT_A_PROBLEM: {
    general: {AR: 'الإبلاغ عن مشكلة مع', ENG: 'Report a problem with', FR: 'Signaler un problème avec', TR: 'Sorun yaşadığınız kişi:'},
  },
  REPORT_BUBBLE: {
    general: {
      AR: 'نأسف لما حدث. يُرجى توضيح المخالفة لنا بالتفصيل، وسنتخذ الإجراء اللازم حفاظاً على سلامة الجميع.',
      ENG: "We're sorry this happened. Tell us what went wrong, and we will take action to keep everyone safe.",
      FR: "Nous sommes désolés de ce qui s'est passé. Expliquez-nous le problème et nous agirons pour la sécurité de tous.",
      TR: 'Yaşadıklarınız için üzgünüz. Ne olduğunu bize anlatın, herkesin güvenliği için gerekeni yapalım.',
    },
  },
  REPORT_SUBMITTED: {
    general: {
      AR: 'تم إرسال البلاغ، شكراً لك',
      ENG: 'Your report has been sent. Thank you',
      FR: 'Votre signalement a été envoyé, merci',
      TR: 'Şikâyetiniz gönderildi, teşekkür ederiz',
    },
  },
  REQUESTS: {general: {AR: 'الطلبات', ENG: 'Requests', FR: 'Demandes', TR: 'İstekler'}},
  REQUEST_ACCEPTED: {general: {AR: 'تم قبول الطلب', ENG: 'Request accepted', FR: 'Demande acceptée', TR: 'İstek kabul edildi'}},
  REQUEST_PENDING: {general: {AR: 'الطلب قيد الانتظار', ENG: 'Request pending', FR: 'Demande en attente', TR: 'İstek beklemede'}},
  REQUEST_PICTURE: {general: {AR: 'رؤية الصور', ENG: 'Reveal', FR: 'Photos', TR: 'Fotoğraflar'}},
  REQUEST_REJECTED: {general: {AR: 'تم رفض الطلب', ENG: 'Request rejected', FR: 'Demande refusée', TR: 'İstek reddedildi'}},
  REQUEST_SENT: {general: {AR: 'تم إرسال الطلب', ENG: 'Request sent', FR: 'Demande envoyée', TR: 'İstek gönderildi'}},
  SALAM_BUTTON: {general: {AR: 'سلام', ENG: 'Salam', FR: 'Salam', TR: 'Selam'}},
  START_CONVERSATION: {general: {AR: 'رسالتك هنا', ENG: 'Write your message', FR: 'Écrivez votre message', TR: 'Mesajınızı yazın'}},
  STICKER: {general: {AR: 'ملصقات', ENG: 'Stickers', FR: 'Autocollants', TR: 'Çıkartmalar'}},
  SUBMIT_REPORT: {general: {AR: 'إرسال البلاغ', ENG: 'Submit report', FR: 'Envoyer le signalement', TR: 'Şikâyeti gönder'}},
  TYPICALLY_REPLIES: {general: {AR: 'يصل الرد عادةً', ENG: 'Typically replies', FR: 'Répond généralement', TR: 'Genellikle yanıtlar'}},
  UNABLE_TO_COMMUNICATE: {
    general: {
      AR: 'التواصل غير متاح حالياً',
      ENG: "You can't contact this user at the moment",
      FR: 'Vous ne pouvez pas contacter cette personne pour le moment',
      TR: 'Bu kullanıcıyla şu anda iletişim kurulamıyor',
    },
  },
  UNBLOCK: {general: {AR: 'إلغاء الحظر', ENG: 'Unblock', FR: 'Débloquer', TR: 'Engeli kaldır'}},
  UNBLOCK_TO_TEXT: {
    general: {
      AR: 'يمكنك المراسلة بعد إلغاء الحظر',
      ENG: 'Unblock to send a message',
      FR: 'Débloquez pour envoyer un message',
      TR: 'Mesaj göndermek için engeli kaldırın',
    },
  },
  // "Update" stands between the two halves, as a link.
  UPDATE_APP_TO_SEE_MESSAGE_1: {
    general: {
      AR: 'لا يمكن عرض هذه الرسالة.\nيُرجى',
      ENG: "This message can't be displayed.\nPlease",
      FR: "Impossible d'afficher ce message.\nVeuillez",
      TR: 'Bu mesaj görüntülenemiyor.\nUygulamayı',
    },
  },
  UPDATE_APP_TO_SEE_MESSAGE_2: {
    general: {AR: 'التطبيق لعرضها.', ENG: 'the app to view it.', FR: "l'application pour le lire.", TR: 've mesajı gör.'},
  },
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
  USER_CHATS: {general: {AR: 'المحادثات', ENG: 'Chats', FR: 'Conversations', TR: 'Sohbetler'}},
  USER_IS_BAN_BANNER: {
    general: {AR: 'مستخدم موقوف', ENG: 'Banned user', FR: 'Utilisateur banni', TR: 'Yasaklanmış kullanıcı'},
    m: {AR: 'مستخدمة موقوفة', FR: 'Utilisatrice bannie'},
    f: {AR: 'مستخدم موقوف', FR: 'Utilisateur banni'},
  },
  USER_IS_BAN_BANNER_SUBTITLE: {
    general: {
      AR: 'تم إيقاف هذا المستخدم لمخالفته شروطنا',
      ENG: 'This user was banned for violating our terms',
      FR: 'Cet utilisateur a été banni pour non-respect de nos conditions',
      TR: 'Bu kullanıcı koşullarımızı ihlal ettiği için yasaklandı',
    },
    m: {
      AR: 'تم إيقاف هذه المستخدمة لمخالفتها شروطنا',
      FR: 'Cette utilisatrice a été bannie pour non-respect de nos conditions',
    },
    f: {
      AR: 'تم إيقاف هذا المستخدم لمخالفته شروطنا',
      FR: 'Cet utilisateur a été banni pour non-respect de nos conditions',
    },
  },
  USER_IS_DEACTIVATED_BANNER: {
    general: {AR: 'حساب غير نشط', ENG: 'Deactivated user', FR: 'Compte désactivé', TR: 'Aktif olmayan hesap'},
  },
  USER_IS_DEACTIVATED_BANNER_SUBTITLE: {
    general: {
      AR: 'هذا المستخدم غير متاح حالياً',
      ENG: 'This user is not available at the moment',
      FR: "Cet utilisateur n'est pas disponible pour le moment",
      TR: 'Bu kullanıcıya şu anda ulaşılamıyor',
    },
    m: {AR: 'هذه المستخدمة غير متاحة حالياً', FR: "Cette utilisatrice n'est pas disponible pour le moment"},
    f: {AR: 'هذا المستخدم غير متاح حالياً', FR: "Cet utilisateur n'est pas disponible pour le moment"},
  },
  USER_IS_TEMPBAN_BANNER: {
    general: {
      AR: 'مستخدم موقوف مؤقتاً',
      ENG: 'Temporarily banned user',
      FR: 'Utilisateur temporairement banni',
      TR: 'Geçici olarak yasaklanmış kullanıcı',
    },
    m: {AR: 'مستخدمة موقوفة مؤقتاً', FR: 'Utilisatrice temporairement bannie'},
    f: {AR: 'مستخدم موقوف مؤقتاً', FR: 'Utilisateur temporairement banni'},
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
    f: {
      AR: 'يمكنك مراسلة هذا المستخدم بعد انتهاء مدة الإيقاف',
      FR: 'Vous pourrez écrire à cet utilisateur à la fin de son bannissement',
    },
  },
  USER_PROFILES: {general: {AR: 'التوافقات', ENG: 'Matches', FR: 'Profils compatibles', TR: 'Eşleşmeler'}},
  USER_PROFILE_VISITORS: {
    general: {AR: 'زوار الملف الشخصي', ENG: 'Profile visitors', FR: 'Visiteurs du profil', TR: 'Profil ziyaretçileri'},
  },
  VIEWERS: {general: {AR: 'الزوار', ENG: 'Visitors', FR: 'Visiteurs', TR: 'Ziyaretçiler'}},
  VIEWER_TUTORIAL_CENTER_PART: {
    general: {
      AR: 'زيادة نشاطك أو إضافة صورة أو تجديد وصفك، كل ذلك يجذب زواراً أكثر إلى ملفك الشخصي!',
      ENG: 'Make your profile more attractive by becoming more active, adding a photo, or changing your description!',
      FR: 'Rendez votre profil plus attrayant : connectez-vous plus souvent, ajoutez une photo ou changez votre description !',
      TR: 'Daha sık giriş yaparak, fotoğraf ekleyerek veya açıklamanızı değiştirerek profilinizi daha ilgi çekici hâle getirin!',
    },
  },
  VIEWER_TUTORIAL_CENTER_PART_TITLE: {
    general: {AR: 'لا زيارات لملفك بعد', ENG: 'No profile views', FR: 'Aucune visite de votre profil', TR: 'Profilinizi ziyaret eden yok'},
  },
  VISITS: {general: {AR: 'الزيارات', ENG: 'Visits', FR: 'Visites', TR: 'Ziyaretler'}},
  VISIT_YOUR_PROFILE: {
    general: {AR: 'زيارة لملفك الشخصي', ENG: 'viewed your profile', FR: 'a vu votre profil', TR: 'profilinize baktı'},
    m: {AR: 'زارت ملفك الشخصي', ENG: 'viewed your profile', FR: 'a vu votre profil'},
    f: {AR: 'زار ملفك الشخصي', ENG: 'viewed your profile', FR: 'a vu votre profil'},
  },
  VOICE_NOTE_MESSAGE: {general: {AR: 'رسالة صوتية', ENG: 'A voice message', FR: 'Un message vocal', TR: 'Sesli mesaj'}},
  VOICE_TUTORIAL_TEXT: {
    general: {
      AR: 'الإفلات للإرسال، والسحب يساراً للحذف',
      ENG: 'Release to send, swipe left to delete',
      FR: 'Relâchez pour envoyer, glissez à gauche pour supprimer',
      TR: 'Göndermek için bırakın, silmek için sola kaydırın',
    },
  },
};
