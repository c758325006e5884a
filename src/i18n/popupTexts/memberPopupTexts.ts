import type {TranslationTable} from '../TranslationEntry';

/** Matches, search, chats, blocks, reports and the matchmaker. */
export const memberPopupTexts: TranslationTable = {
  EDIT_SEARCH_SETTINGS: {
    general: {AR: 'تعديل التفضيلات', ENG: 'Edit preferences', FR: 'Modifier les préférences', TR: 'Tercihleri düzenle'},
  },
  EXIT_CHAT: {general: {AR: 'مغادرة المحادثة', ENG: 'Exit chat', FR: 'Quitter la conversation', TR: 'Sohbetten çık'}},
  GET_RANDOM_MATCHES: {
    general: {AR: 'شاهد توافقات متنوّعة', ENG: 'See random matches', FR: 'Voir des profils au hasard', TR: 'Rastgele eşleşmeleri gör'},
    m: {AR: 'شاهد توافقات متنوّعة'},
    f: {AR: 'شاهدي توافقات متنوّعة'},
  },
  GO_TO_HIDE_ME_FROM: {
    general: {AR: 'إعدادات الإخفاء', ENG: 'Hide me settings', FR: 'Paramètres de masquage', TR: 'Gizlenme ayarları'},
  },
  LIMIT_FAVORITE_REACHED: {
    general: {
      AR: 'يمكنك إضافة ١٠ توافقات فقط إلى المفضلة. احذف واحداً منها لإضافة آخر',
      ENG: 'You can only favorite 10 matches. Remove one of them to add a new one',
      FR: 'Vous ne pouvez avoir que 10 profils favoris. Retirez-en un pour en ajouter un autre',
      TR: 'Favorilerinize en fazla 10 eşleşme ekleyebilirsiniz. Yenisini eklemek için birini çıkarın',
    },
    m: {AR: 'يمكنك إضافة ١٠ توافقات فقط إلى المفضلة. احذف واحداً منها لإضافة آخر'},
    f: {AR: 'يمكنك إضافة ١٠ توافقات فقط إلى المفضلة. احذفي واحداً منها لإضافة آخر'},
  },
  NO_SEARCH_RESULT: {
    general: {
      AR: 'لا توجد نتائج مطابقة. ربما كان ملفك الشخصي مخفياً حسب المعايير التي اخترتها',
      ENG: "There are no matching results. Make sure you didn't hide your profile from the selected criteria",
      FR: "Aucun résultat ne correspond. Vérifiez que votre profil n'est pas masqué pour les critères choisis",
      TR: 'Eşleşen sonuç yok. Profilinizi seçtiğiniz ölçütlere göre gizlemediğinizden emin olun',
    },
  },
  POPUP_LIKE_PROFILE_ERROR: {
    general: {
      AR: 'عذراً! حدث خطأ. يُرجى المحاولة لاحقاً',
      ENG: 'Oops! An error occurred. Please try again later',
      FR: "Oups ! Une erreur s'est produite. Veuillez réessayer plus tard",
      TR: 'Hay aksi! Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
    },
  },
  POP_UP_BLOCK_MESSAGE: {
    general: {
      AR: 'لا يمكنك مراسلة هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't message this user unless they unblock you",
      FR: "Vous ne pouvez pas écrire à cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Engelinizi kaldırmadıkça bu kullanıcıya mesaj gönderemezsiniz',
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
  POP_UP_BLOCK_PROFILE: {
    general: {
      AR: 'لا يمكنك زيارة ملف هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't visit this user's profile unless they unblock you",
      FR: "Vous ne pouvez pas voir le profil de cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Engelinizi kaldırmadıkça bu kullanıcının profilini ziyaret edemezsiniz',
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
  // The two greeting rows stand the other way round than their neighbours: this one is about the reader's own block.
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
    f: {
      AR: 'لا يمكنك إرسال سلامك قبل إلغاء حظر هذا المستخدم',
      FR: 'Vous ne pouvez pas envoyer votre salam sans débloquer cet utilisateur',
    },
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
  POP_UP_BUTTON_BACK_TO_MATCHES: {
    general: {AR: 'العودة إلى التوافقات', ENG: 'Back to Matches', FR: 'Retour aux profils', TR: 'Eşleşmelere dön'},
  },
  POP_UP_CLOSE_101M: {
    general: {
      AR: 'هل تريد فعلاً تخطّي هذا التوافق؟',
      ENG: 'Are you sure you want to skip this match?',
      FR: 'Voulez-vous vraiment passer ce profil ?',
      TR: 'Bu eşleşmeyi atlamak istediğinizden emin misiniz?',
    },
    m: {AR: 'هل تريد فعلاً تخطّي هذا التوافق؟'},
    f: {AR: 'هل تريدين فعلاً تخطّي هذا التوافق؟'},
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
  POP_UP_DONT_LOSE_PREVIOUS_MATCHES_TITLE: {
    general: {
      AR: 'ستفقد توافقاتك الحالية إن تابعت. تأكد من إضافة من يهمّك إلى المفضلة أو من بدء محادثة',
      ENG: "You'll lose your existing matches if you continue. Make sure you favorited or chatted with the ones you want to keep",
      FR: 'Vous perdrez vos profils compatibles actuels si vous continuez. Ajoutez à vos favoris ceux que vous voulez garder, ou écrivez-leur',
      TR: 'Devam ederseniz mevcut eşleşmelerinizi kaybedersiniz. Kaybetmek istemediklerinizi favorilerinize ekleyin veya onlara yazın',
    },
    m: {AR: 'ستفقد توافقاتك الحالية إن تابعت. تأكد من إضافة من تهمّك إلى المفضلة أو من بدء محادثة معها'},
    f: {AR: 'ستفقدين توافقاتك الحالية إن تابعتِ. تأكدي من إضافة من يهمّك إلى المفضلة أو من بدء محادثة معه'},
  },
  POP_UP_ENDING_REPORT_WARNING: {
    general: {
      AR: 'بلاغك قيد المراجعة، وسنتخذ الإجراء اللازم قريباً',
      ENG: 'Your report is under review. We will act on it soon',
      FR: "Votre signalement est en cours d'examen. Nous le traiterons bientôt",
      TR: 'Şikâyetiniz inceleniyor. Yakında gereğini yapacağız',
    },
  },
  POP_UP_ERROR_NO_MORE_CONVERSATIONS_TO_DELETE: {
    general: {
      AR: 'كل المحادثات محذوفة بالفعل',
      ENG: 'All conversations are already deleted',
      FR: 'Toutes les conversations sont déjà supprimées',
      TR: 'Tüm sohbetler zaten silinmiş',
    },
  },
  POP_UP_EXIT_102: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في مغادرة المحادثة؟',
      ENG: 'Are you sure you want to leave the chat?',
      FR: 'Voulez-vous vraiment quitter la conversation ?',
      TR: 'Sohbetten çıkmak istediğinizden emin misiniz?',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في مغادرة المحادثة؟', FR: 'Êtes-vous sûr de vouloir quitter la conversation ?'},
    f: {AR: 'هل أنت متأكدة من رغبتك في مغادرة المحادثة؟', FR: 'Êtes-vous sûre de vouloir quitter la conversation ?'},
  },
  POP_UP_FAVORITE_BUTTON: {general: {AR: 'المفضلة', ENG: 'Favorites', FR: 'Favoris', TR: 'Favoriler'}},
  POP_UP_HALVIRAS_ALREADY_HIRED: {
    general: {
      AR: 'لديك خاطبة بالفعل',
      ENG: 'You have already hired a Halvira',
      FR: 'Vous avez déjà choisi une Halvira',
      TR: 'Zaten bir Halvira seçtiniz',
    },
  },
  POP_UP_HALVIRAS_BUSY: {
    general: {
      AR: 'الخاطبة مشغولة حالياً. هل تريد أن نخبرك عندما تصبح متاحة؟',
      ENG: 'The Halvira is busy at the moment. Would you like to be notified when she is available?',
      FR: "La Halvira est occupée pour le moment. Voulez-vous recevoir une notification dès qu'elle sera disponible ?",
      TR: 'Halvira şu anda meşgul. Müsait olduğunda size haber verelim mi?',
    },
    m: {AR: 'الخاطبة مشغولة حالياً. هل تريد أن نخبرك عندما تصبح متاحة؟'},
    f: {AR: 'الخاطبة مشغولة حالياً. هل تريدين أن نخبرك عندما تصبح متاحة؟'},
  },
  POP_UP_HIDE_ME_FROM_INACTIVE: {
    general: {
      AR: 'لم تعد ميزة الإخفاء مفعّلة. سيظهر ملفك الشخصي لكل من يتوافق معك',
      ENG: 'Hide me feature is no longer active. Your profile will be visible to all your matches',
      FR: "Le masquage n'est plus actif. Tous vos profils compatibles pourront vous voir",
      TR: 'Gizlenme özelliği artık etkin değil. Profilinizi tüm eşleşmeleriniz görebilecek',
    },
  },
  POP_UP_HIDE_ME_FROM_INFO: {
    general: {
      AR: 'سيظل ملفك الشخصي ظاهراً لمن سبق أن توافقت معهم',
      ENG: 'Matches who you have already matched with will continue to see you',
      FR: 'Les profils avec lesquels vous êtes déjà compatible continueront à vous voir',
      TR: 'Daha önce eşleştiğiniz kişiler sizi görmeye devam edecek',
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
  POP_UP_PEER_BLOCK_PROFILE: {
    general: {
      AR: 'لزيارة ملف هذا المستخدم، يُرجى إلغاء حظره',
      ENG: "To visit this user's profile, please unblock them",
      FR: 'Pour voir le profil de cet utilisateur, veuillez le débloquer',
      TR: 'Bu kullanıcının profilini ziyaret etmek için lütfen engelini kaldırın',
    },
    m: {
      AR: 'لزيارة ملف هذه المستخدمة، يُرجى إلغاء حظرها',
      FR: 'Pour voir le profil de cette utilisatrice, veuillez la débloquer',
    },
    f: {AR: 'لزيارة ملف هذا المستخدم، يُرجى إلغاء حظره', FR: 'Pour voir le profil de cet utilisateur, veuillez le débloquer'},
  },
  POP_UP_PEER_BLOCK_SALAM: {
    general: {
      AR: 'لا يمكنك إرسال سلامك إلى هذا المستخدم ما لم يلغِ حظرك',
      ENG: "You can't send your salam to this user unless they unblock you",
      FR: "Vous ne pouvez pas envoyer votre salam à cet utilisateur tant qu'il ne vous a pas débloqué",
      TR: 'Engelinizi kaldırmadıkça bu kullanıcıya selam gönderemezsiniz',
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
    general: {
      AR: 'تم إيقاف هذا المستخدم',
      ENG: 'This user is banned',
      FR: 'Cet utilisateur est banni',
      TR: 'Bu kullanıcı yasaklandı',
    },
    m: {AR: 'تم إيقاف هذه المستخدمة', FR: 'Cette utilisatrice est bannie'},
    f: {AR: 'تم إيقاف هذا المستخدم', FR: 'Cet utilisateur est banni'},
  },
  POP_UP_PEER_IS_DEACTIVATED: {
    general: {
      AR: 'هذا المستخدم غير متاح حالياً',
      ENG: 'This user is not available at the moment',
      FR: "Cet utilisateur n'est pas disponible pour le moment",
      TR: 'Bu kullanıcıya şu anda ulaşılamıyor',
    },
    m: {AR: 'هذه المستخدمة غير متاحة حالياً', FR: "Cette utilisatrice n'est pas disponible pour le moment"},
    f: {AR: 'هذا المستخدم غير متاح حالياً', FR: "Cet utilisateur n'est pas disponible pour le moment"},
  },
  POP_UP_PEER_IS_TEMP_BANNED: {
    general: {
      AR: 'تم إيقاف هذا المستخدم مؤقتاً',
      ENG: 'This user is temporarily banned',
      FR: 'Cet utilisateur est temporairement banni',
      TR: 'Bu kullanıcı geçici olarak yasaklandı',
    },
    m: {AR: 'تم إيقاف هذه المستخدمة مؤقتاً', FR: 'Cette utilisatrice est temporairement bannie'},
    f: {AR: 'تم إيقاف هذا المستخدم مؤقتاً', FR: 'Cet utilisateur est temporairement banni'},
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
      AR: 'هذا المستخدم موقوف حالياً',
      ENG: 'This user is banned at the moment',
      FR: 'Cet utilisateur est actuellement banni',
      TR: 'Bu kullanıcı şu anda yasaklı',
    },
    m: {AR: 'هذه المستخدمة موقوفة حالياً', FR: 'Cette utilisatrice est actuellement bannie'},
    f: {AR: 'هذا المستخدم موقوف حالياً', FR: 'Cet utilisateur est actuellement banni'},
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
  POP_UP_PICTURE_REQUEST: {
    general: {
      AR: 'لا يمكنك طلب رؤية الصورة قبل أن تبدأ محادثة بينكما',
      ENG: "You can't request to reveal the picture until you have a conversation with this match",
      FR: "Vous ne pouvez pas demander à voir la photo avant d'avoir discuté ensemble",
      TR: 'Sohbet etmeden bu eşleşmeye fotoğraf görme isteği gönderemezsiniz',
    },
  },
  POP_UP_PREFERENCES_NOT_SAVED: {
    general: {
      AR: 'لم تحفظ تفضيلاتك. هل أنت متأكد من رغبتك في المتابعة؟',
      ENG: "You didn't save your preferences. Are you sure you want to continue?",
      FR: "Vous n'avez pas enregistré vos préférences. Voulez-vous vraiment continuer ?",
      TR: 'Tercihlerinizi kaydetmediniz. Devam etmek istediğinizden emin misiniz?',
    },
    m: {AR: 'لم تحفظ تفضيلاتك. هل أنت متأكد من رغبتك في المتابعة؟'},
    f: {AR: 'لم تحفظي تفضيلاتك. هل أنت متأكدة من رغبتك في المتابعة؟'},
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
    m: {
      AR: 'ألغِ حظر هذه المستخدمة أولاً لزيارة ملفها الشخصي',
      FR: "Débloquez d'abord cette utilisatrice pour voir son profil",
    },
    f: {
      AR: 'ألغي حظر هذا المستخدم أولاً لزيارة ملفه الشخصي',
      FR: "Débloquez d'abord cet utilisateur pour voir son profil",
    },
  },
  POP_UP_REPORT_SUBMITTED: {
    general: {
      AR: 'تم إرسال البلاغ، شكراً لك',
      ENG: 'Your report has been sent. Thank you',
      FR: 'Votre signalement a été envoyé, merci',
      TR: 'Şikâyetiniz gönderildi, teşekkür ederiz',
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
    m: {
      AR: 'ألغِ حظر هذه المستخدمة أولاً لإرسال طلب رؤية الصور',
      FR: "Débloquez d'abord cette utilisatrice pour demander à voir ses photos",
    },
    f: {
      AR: 'ألغي حظر هذا المستخدم أولاً لإرسال طلب رؤية الصور',
      FR: "Débloquez d'abord cet utilisateur pour demander à voir ses photos",
    },
  },
  POP_UP_SET_PREFERENCES: {
    general: {
      AR: 'هل أنت متأكد من رغبتك في تغيير تفضيلاتك؟',
      ENG: 'Are you sure you want to change your preferences?',
      FR: 'Voulez-vous vraiment modifier vos préférences ?',
      TR: 'Tercihlerinizi değiştirmek istediğinizden emin misiniz?',
    },
    m: {AR: 'هل أنت متأكد من رغبتك في تغيير تفضيلاتك؟'},
    f: {AR: 'هل أنت متأكدة من رغبتك في تغيير تفضيلاتك؟'},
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
  POP_UP_UNBLOCK: {general: {AR: 'إلغاء الحظر', ENG: 'Unblock', FR: 'Débloquer', TR: 'Engeli kaldır'}},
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
  REFRESH_POPUP_START_CONVERSATION: {
    general: {AR: 'بدء محادثة', ENG: 'Start conversation', FR: 'Commencer à discuter', TR: 'Sohbet başlat'},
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
};
