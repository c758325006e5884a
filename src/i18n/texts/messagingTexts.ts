import type {TranslationTable} from '../TranslationEntry';

export const messagingTexts = {
  BAD_PICTURE: {general: {AR: 'صورة غير لائقة', ENG: 'Inappropriate photo', FR: 'Photo inappropriée', TR: 'Uygunsuz fotoğraf'}},
  BAD_WORDS: {general: {AR: 'ألفاظ مسيئة', ENG: 'Bad language', FR: 'Propos grossiers', TR: 'Kaba sözler'}},
  CAMERA: {general: {AR: 'الكاميرا', ENG: 'Camera', FR: 'Appareil photo', TR: 'Kamera'}},
  CHAT: {general: {AR: 'محادثة', ENG: 'Chat', FR: 'Discuter', TR: 'Sohbet'}},
  FAKE_ACCOUNT: {general: {AR: 'حساب وهمي', ENG: 'Fake account', FR: 'Faux compte', TR: 'Sahte hesap'}},
  IMAGE_MESSAGE: {general: {AR: 'صورة', ENG: 'Picture', FR: 'Photo', TR: 'Fotoğraf'}},
  IMPERSONATE: {general: {AR: 'انتحال شخصية', ENG: 'Impersonation', FR: "Usurpation d'identité", TR: 'Kimlik taklidi'}},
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
      AR: 'يمكنك بدء محادثة من صفحة الترشيحات',
      ENG: 'Choose someone to chat with from the Matches page',
      FR: 'Choisissez avec qui discuter sur la page Profils compatibles',
      TR: 'Eşleşmeler sayfasından sohbet edeceğiniz birini seçin',
    },
  },
  INBOX_SIDED_NO_CONVERSATIONS_TITLE: {
    general: {AR: 'الأجواء هادئة هنا', ENG: 'Things feel boring here', FR: "C'est bien calme par ici", TR: 'Burası biraz sessiz'},
  },
  INVALID_CATCH_REPORT: {
    general: {AR: 'مشكلة في الخادم 316', ENG: 'Server problem 316', FR: 'Problème de serveur 316', TR: 'Sunucu hatası 316'},
  },
  INVALID_CONVERSATION_MESSAGE: {
    general: {
      AR: 'تعذّر إرسال هذه الرسالة',
      ENG: "This message can't be sent",
      FR: 'Ce message ne peut pas être envoyé',
      TR: 'Bu mesaj gönderilemiyor',
    },
  },
  INVALID_MESSAGE_TYPE: {
    general: {
      AR: 'لا يمكن إرسال هذا النوع من الرسائل',
      ENG: "This kind of message can't be sent",
      FR: 'Ce type de message ne peut pas être envoyé',
      TR: 'Bu tür bir mesaj gönderilemez',
    },
  },
  INVALID_REASONS: {
    general: {
      AR: 'يُرجى اختيار سبب واحد على الأقل',
      ENG: 'Please choose at least one reason',
      FR: 'Veuillez choisir au moins une raison',
      TR: 'Lütfen en az bir neden seçin',
    },
  },
  INVALID_REPORT_DESCRIPTION: {
    general: {
      AR: 'يُرجى كتابة تفاصيل البلاغ في ١٥ حرفاً على الأقل',
      ENG: 'Please describe what happened in at least 15 characters',
      FR: "Veuillez décrire ce qui s'est passé en 15 caractères au minimum",
      TR: 'Lütfen ne olduğunu en az 15 karakterle anlatın',
    },
  },
  KEEP_YOUR_ACCOUNT_PRIVATE: {
    general: {
      AR: 'يُرجى عدم مشاركة معلومات التواصل قبل التأكد من جدية الطرف الآخر',
      ENG: "Don't share your contact details until you're sure your match is serious",
      FR: 'Assurez-vous du sérieux de la personne avant de partager vos coordonnées',
      TR: 'Karşınızdakinin ciddiyetinden emin olmadan iletişim bilgilerinizi paylaşmayın',
    },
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
    general: {AR: 'رسائل من %EXTRA_DATA%', ENG: 'Messages from %EXTRA_DATA%', FR: 'Messages de %EXTRA_DATA%', TR: 'Gönderen: %EXTRA_DATA%'},
  },
  MESSAGES_NOT_ALLOWED: {
    general: {
      AR: 'لا يمكنك إرسال رسائل',
      ENG: 'You are not allowed to send messages',
      FR: 'Vous ne pouvez pas envoyer de messages',
      TR: 'Mesaj gönderemezsiniz',
    },
  },
  NO_CONVERSATION_EXISTS: {
    general: {
      AR: 'هذه المحادثة لم تعد موجودة',
      ENG: 'This conversation no longer exists',
      FR: "Cette conversation n'existe plus",
      TR: 'Bu sohbet artık mevcut değil',
    },
  },
  NO_MORE_MESSAGES: {general: {AR: 'لا مزيد من الرسائل', ENG: 'No more messages', FR: 'Aucun autre message', TR: 'Başka mesaj yok'}},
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
  PAUSE_VOICE_NOTE: {
    general: {
      AR: 'إيقاف الرسالة الصوتية',
      ENG: 'Pause the voice message',
      FR: 'Mettre le message vocal en pause',
      TR: 'Sesli mesajı duraklat',
    },
  },
  PEER_SENT_SALAM: {
    general: {
      AR: '%EXTRA_DATA% يهديك سلامه ويود التحدث إليك!',
      ENG: '%EXTRA_DATA% sends his salam and wants to chat with you!',
      FR: '%EXTRA_DATA% envoie son salam et veut tchatter avec vous\u00a0!',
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
  PLAY_VOICE_NOTE: {
    general: {AR: 'تشغيل الرسالة الصوتية', ENG: 'Play the voice message', FR: 'Écouter le message vocal', TR: 'Sesli mesajı oynat'},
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
      FR: "Ne téléchargez que les vocaux d'utilisateurs de confiance",
      TR: 'Yalnızca güvendiğiniz kişilerin sesli mesajlarını indirin',
    },
    m: {AR: 'لا تنزّل إلا الرسائل الصوتية ممّن تثق بهنّ', FR: "Ne téléchargez que les vocaux d'utilisatrices de confiance"},
    f: {AR: 'لا تنزّلي إلا الرسائل الصوتية ممّن تثقين بهم', FR: "Ne téléchargez que les vocaux d'utilisateurs de confiance"},
  },
  RECORDING_LIMIT: {general: {AR: '/ ٢:٠٠', ENG: '/ 2:00', FR: '/ 2:00', TR: '/ 2:00'}},
  REPORT: {general: {AR: 'إبلاغ', ENG: 'Report', FR: 'Signaler', TR: 'Şikâyet et'}},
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
  UNBLOCK_TO_TEXT: {
    general: {
      AR: 'يمكنك المراسلة بعد إلغاء الحظر',
      ENG: 'Unblock to send a message',
      FR: 'Débloquez pour lui écrire',
      TR: 'Mesaj göndermek için engeli kaldırın',
    },
  },
  UPDATE_APP_TO_SEE_MESSAGE_1: {
    general: {
      AR: 'لا يمكن عرض هذه الرسالة.\nيُرجى',
      ENG: "This message can't be displayed.\nPlease",
      FR: "Impossible d'afficher ce message.",
      TR: 'Bu mesaj görüntülenemiyor.',
    },
  },
  UPDATE_APP_TO_SEE_MESSAGE_2: {
    general: {AR: 'التطبيق لعرضها.', ENG: 'the app to view it.', FR: "l'application pour le lire.", TR: 've mesajı gör.'},
  },
  USER_CHATS: {general: {AR: 'المحادثات', ENG: 'Chats', FR: 'Conversations', TR: 'Sohbetler'}},
  USER_SILENT_BANNED: {
    general: {
      AR: 'لا يمكنك القيام بذلك الآن. تواصل معنا لمعرفة المزيد',
      ENG: "You can't do this at the moment. Contact us to find out more",
      FR: 'Cette action est impossible pour le moment. Contactez-nous pour en savoir plus',
      TR: 'Şu anda bunu yapamazsınız. Ayrıntılar için bize ulaşın',
    },
    m: {AR: 'لا يمكنك القيام بذلك الآن. تواصل معنا لمعرفة المزيد'},
    f: {AR: 'لا يمكنك القيام بذلك الآن. تواصلي معنا لمعرفة المزيد'},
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
} satisfies TranslationTable;

export const messagingPopupTexts = {
  POP_UP_BLOCK_MESSAGE: {
    general: {
      AR: 'لا يمكنك مراسلة هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't message this user unless they unblock you",
      FR: "Vous ne pouvez pas écrire à cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Bu kullanıcı engelinizi kaldırmadıkça ona mesaj gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك مراسلة هذه المستخدمة ما لم تلغِ حظرك',
      FR: "Vous ne pouvez pas écrire à cette utilisatrice tant qu'elle ne vous a pas débloqué",
    },
    f: {
      AR: 'لا يمكنك مراسلة هذا المستخدم ما لم يلغِ حظرك',
      FR: "Vous ne pouvez pas écrire à cet utilisateur tant qu'il ne vous a pas débloquée",
    },
  },
  POP_UP_BLOCK_SALAM: {
    general: {
      AR: 'لا يمكنك إرسال سلامك قبل إلغاء حظر هذا المستخدم',
      ENG: 'You cannot send your salam unless you unblock this user',
      FR: 'Vous ne pouvez pas envoyer votre salam sans débloquer cet utilisateur',
      TR: 'Bu kullanıcının engelini kaldırmadan selam gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك إرسال سلامك قبل إلغاء حظر هذه المستخدمة',
      FR: 'Vous ne pouvez pas envoyer votre salam sans débloquer cette utilisatrice',
    },
    f: {AR: 'لا يمكنك إرسال سلامك قبل إلغاء حظر هذا المستخدم', FR: 'Vous ne pouvez pas envoyer votre salam sans débloquer cet utilisateur'},
  },
  POP_UP_BLOCK_TITLE: {
    general: {
      AR: 'لقد حظرك هذا المستخدم',
      ENG: 'This user blocked you',
      FR: 'Cet utilisateur vous a bloqué',
      TR: 'Bu kullanıcı sizi engelledi',
    },
    m: {AR: 'لقد حظرتك هذه المستخدمة', FR: 'Cette utilisatrice vous a bloqué'},
    f: {AR: 'لقد حظرك هذا المستخدم', FR: 'Cet utilisateur vous a bloquée'},
  },
  POP_UP_ENDING_REPORT_WARNING: {
    general: {
      AR: 'بلاغك قيد المراجعة، وسنتخذ الإجراء اللازم قريباً',
      ENG: 'Your report is under review. We will act on it soon',
      FR: "Votre signalement est en cours d'examen. Nous le traiterons bientôt",
      TR: 'Şikâyetiniz inceleniyor. Yakında gereğini yapacağız',
    },
  },
  POP_UP_MESSAGE_NOT_SENT: {
    general: {
      AR: 'لم تُرسل رسالتك الأخيرة',
      ENG: "Your last message wasn't sent",
      FR: "Votre dernier message n'a pas été envoyé",
      TR: 'Son mesajınız gönderilemedi',
    },
  },
  POP_UP_ONE_SIDED_MESSAGE: {
    general: {
      AR: 'لا يمكنك إرسال أكثر من رسالتين قبل أن يصلك رد',
      ENG: "You can't send more than 2 messages before you get a reply",
      FR: "Vous ne pouvez pas envoyer plus de 2 messages avant d'avoir reçu une réponse",
      TR: "Yanıt almadan 2'den fazla mesaj gönderemezsiniz",
    },
  },
  POP_UP_ONE_SIDED_SALAM: {
    general: {
      AR: 'لا يمكنك إرسال سلامك بعد رسالتين لم يصلك رد عليهما',
      ENG: "You can't send your salam if you have already sent 2 messages without a reply",
      FR: 'Vous ne pouvez pas envoyer votre salam après 2 messages restés sans réponse',
      TR: 'Yanıtsız kalan 2 mesajdan sonra selam gönderemezsiniz',
    },
  },
  POP_UP_ONE_SIDED_TITLE: {
    general: {
      AR: 'يُرجى انتظار الرد أولاً',
      ENG: 'Please wait for a reply first',
      FR: "Attendez d'abord une réponse",
      TR: 'Lütfen önce yanıt bekleyin',
    },
  },
  POP_UP_PEER_BLOCK_MESSAGE: {
    general: {
      AR: 'لمراسلة هذا المستخدم، يُرجى إلغاء حظره',
      ENG: 'To message this user, please unblock them',
      FR: 'Pour écrire à cet utilisateur, veuillez le débloquer',
      TR: 'Bu kullanıcıya yazmak için lütfen engelini kaldırın',
    },
    m: {AR: 'لمراسلة هذه المستخدمة، يُرجى إلغاء حظرها', FR: 'Pour écrire à cette utilisatrice, veuillez la débloquer'},
    f: {AR: 'لمراسلة هذا المستخدم، يُرجى إلغاء حظره', FR: 'Pour écrire à cet utilisateur, veuillez le débloquer'},
  },
  POP_UP_PEER_BLOCK_SALAM: {
    general: {
      AR: 'لا يمكنك إرسال سلامك إلى هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't send your salam to this user unless they unblock you",
      FR: "Vous ne pouvez pas envoyer votre salam à cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Bu kullanıcı engelinizi kaldırmadıkça ona selam gönderemezsiniz',
    },
    m: {
      AR: 'لا يمكنك إرسال سلامك إلى هذه المستخدمة ما لم تلغِ حظرك',
      FR: "Vous ne pouvez pas envoyer votre salam à cette utilisatrice tant qu'elle ne vous a pas débloqué",
    },
    f: {
      AR: 'لا يمكنك إرسال سلامك إلى هذا المستخدم ما لم يلغِ حظرك',
      FR: "Vous ne pouvez pas envoyer votre salam à cet utilisateur tant qu'il ne vous a pas débloquée",
    },
  },
  POP_UP_PEER_BLOCK_TITLE: {
    general: {
      AR: 'لقد حظرت هذا المستخدم',
      ENG: 'You blocked this user',
      FR: 'Vous avez bloqué cet utilisateur',
      TR: 'Bu kullanıcıyı engellediniz',
    },
    m: {AR: 'لقد حظرت هذه المستخدمة', FR: 'Vous avez bloqué cette utilisatrice'},
    f: {AR: 'لقد حظرتِ هذا المستخدم', FR: 'Vous avez bloqué cet utilisateur'},
  },
  POP_UP_PEER_IS_BANNED: {
    general: {AR: 'تم إيقاف حساب هذا المستخدم', ENG: 'This user is banned', FR: 'Cet utilisateur est banni', TR: 'Bu kullanıcı yasaklandı'},
    m: {AR: 'تم إيقاف حساب هذه المستخدمة', FR: 'Cette utilisatrice est bannie'},
    f: {AR: 'تم إيقاف حساب هذا المستخدم', FR: 'Cet utilisateur est banni'},
  },
  POP_UP_PEER_IS_DEACTIVATED: {
    general: {
      AR: 'حساب هذا المستخدم غير متاح حالياً',
      ENG: 'This user is not available at the moment',
      FR: "Cet utilisateur n'est pas disponible pour le moment",
      TR: 'Bu kullanıcıya şu anda ulaşılamıyor',
    },
    m: {AR: 'حساب هذه المستخدمة غير متاح حالياً', FR: "Cette utilisatrice n'est pas disponible pour le moment"},
    f: {AR: 'حساب هذا المستخدم غير متاح حالياً', FR: "Cet utilisateur n'est pas disponible pour le moment"},
  },
  POP_UP_PEER_IS_TEMP_BANNED: {
    general: {
      AR: 'تم إيقاف حساب هذا المستخدم مؤقتاً',
      ENG: 'This user is temporarily banned',
      FR: 'Cet utilisateur est temporairement banni',
      TR: 'Bu kullanıcı geçici olarak yasaklandı',
    },
    m: {AR: 'تم إيقاف حساب هذه المستخدمة مؤقتاً', FR: 'Cette utilisatrice est temporairement bannie'},
    f: {AR: 'تم إيقاف حساب هذا المستخدم مؤقتاً', FR: 'Cet utilisateur est temporairement banni'},
  },
  POP_UP_PEER_IS_UNDER_INVESTIGATION: {
    general: {
      AR: 'حساب هذا المستخدم قيد التحقيق',
      ENG: 'This user is under investigation',
      FR: "Cet utilisateur fait l'objet d'une enquête",
      TR: 'Bu kullanıcı hakkında inceleme sürüyor',
    },
    m: {AR: 'حساب هذه المستخدمة قيد التحقيق', FR: "Cette utilisatrice fait l'objet d'une enquête"},
    f: {AR: 'حساب هذا المستخدم قيد التحقيق', FR: "Cet utilisateur fait l'objet d'une enquête"},
  },
  POP_UP_PEER_SILENT_BANNED: {
    general: {
      AR: 'حساب هذا المستخدم موقوف حالياً',
      ENG: 'This user is banned at the moment',
      FR: 'Cet utilisateur est actuellement banni',
      TR: 'Bu kullanıcı şu anda yasaklı',
    },
    m: {AR: 'حساب هذه المستخدمة موقوف حالياً', FR: 'Cette utilisatrice est actuellement bannie'},
    f: {AR: 'حساب هذا المستخدم موقوف حالياً', FR: 'Cet utilisateur est actuellement banni'},
  },
  POP_UP_PENDING_REPORT_WARNING_TITLE: {
    general: {
      AR: 'سبق أن أبلغت عن هذا المستخدم',
      ENG: 'You have already reported this user',
      FR: 'Vous avez déjà signalé cet utilisateur',
      TR: 'Bu kullanıcıyı daha önce şikâyet ettiniz',
    },
    m: {AR: 'سبق أن أبلغت عن هذه المستخدمة', FR: 'Vous avez déjà signalé cette utilisatrice'},
    f: {AR: 'سبق أن أبلغتِ عن هذا المستخدم', FR: 'Vous avez déjà signalé cet utilisateur'},
  },
  POP_UP_REPORT_SUBMITTED: {
    general: {
      AR: 'تم إرسال البلاغ، شكراً لك',
      ENG: 'Your report has been sent. Thank you',
      FR: 'Votre signalement a été envoyé, merci',
      TR: 'Şikâyetiniz gönderildi, teşekkür ederiz',
    },
  },
  UNABLE_TO_COMMUNICATE_DEACTIVATED_USER: {
    general: {
      AR: 'لا يمكنك التواصل مع هذا المستخدم لأن حسابه غير نشط',
      ENG: "You can't contact this user because their account is no longer active",
      FR: 'Vous ne pouvez pas contacter cet utilisateur car son compte est désactivé',
      TR: 'Hesabı artık aktif olmadığı için bu kullanıcıyla iletişim kuramazsınız',
    },
    m: {
      AR: 'لا يمكنك التواصل مع هذه المستخدمة لأن حسابها غير نشط',
      FR: 'Vous ne pouvez pas contacter cette utilisatrice car son compte est désactivé',
    },
    f: {
      AR: 'لا يمكنك التواصل مع هذا المستخدم لأن حسابه غير نشط',
      FR: 'Vous ne pouvez pas contacter cet utilisateur car son compte est désactivé',
    },
  },
} satisfies TranslationTable;
