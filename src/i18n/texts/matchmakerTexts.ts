import {getInstalledSettings} from '../../platform/device/installedSettings';
import type {TranslationTable} from '../TranslationEntry';

const {HALVIRAS_MAIL} = getInstalledSettings();

export const matchmakerTexts = {
  AFTER_ACCEPTANCE: {general: {AR: 'بعد\nالقبول', ENG: 'After\nacceptance', FR: 'Après\nacceptation', TR: 'Kabulden\nsonra'}},
  APPLY_NOW: {
    general: {AR: '', ENG: '', FR: '', TR: ''},
    f: {AR: 'انضمّي إلينا!', ENG: 'Work with us!', FR: 'Rejoignez-nous\u00a0!', TR: 'Bizimle çalışın!'},
  },
  ARE_YOU_HALVIRA: {
    general: {AR: '', ENG: '', FR: '', TR: ''},
    f: {
      AR: 'هل أنتِ خاطبة ذات خبرة؟',
      ENG: 'Are you an experienced Halvira?',
      FR: 'Êtes-vous une Halvira expérimentée\u00a0?',
      TR: 'Deneyimli bir Halvira mısınız?',
    },
  },
  BEFORE_ACCEPTANCE: {general: {AR: 'قبل\nالقبول', ENG: 'Before\nacceptance', FR: 'Avant\nacceptation', TR: 'Kabulden\nönce'}},
  DELETE_CONVERSATION: {general: {AR: 'حذف المحادثة', ENG: 'Delete conversation', FR: 'Supprimer la conversation', TR: 'Sohbeti sil'}},
  EXIT: {general: {AR: 'تسجيل الخروج', ENG: 'Logout', FR: 'Se déconnecter', TR: 'Çıkış yap'}},
  HALVIRAS_ACCEPTED: {
    general: {AR: 'تم قبول الشروط!', ENG: 'Conditions accepted!', FR: 'Conditions acceptées\u00a0!', TR: 'Koşullar kabul edildi!'},
  },
  HALVIRAS_DESCRIPTION: {
    general: {
      AR: 'خاطباتنا حقيقيات وذوات خبرة في الزواج العادي والتعدد والمسيار، ويتحدثن معك مباشرة.\nيعرّفنك بمن يناسب رغباتك ويرحّب بالحديث معك.\nوإذا رفضت كل الاقتراحات، أو لم نجد لك شريك حياة، نعيد إليك المبلغ كاملاً.',
      ENG: 'Our Halviras are real, experienced matchmakers for regular, polygamous or misyar marriage, and they talk to you directly.\nThey introduce you to matches who suit your wishes and are ready to talk.\nIf you decline every match they propose, or if no partner can be found for you, we refund you in full.',
      FR: 'Nos Halviras sont de vraies marieuses expérimentées, pour un mariage classique, polygame ou misyar, et elles vous parlent directement.\nElles vous présentent des personnes qui répondent à vos souhaits et sont prêtes à échanger.\nSi vous refusez toutes leurs propositions ou si personne ne peut être trouvé pour vous, nous vous remboursons intégralement.',
      TR: 'Halviralarımız normal, çok eşli veya misyar evlilik konusunda deneyimli, gerçek çöpçatanlardır ve sizinle doğrudan konuşurlar.\nSizi, isteklerinize uyan ve görüşmeye hazır adaylarla tanıştırırlar.\nÖnerilen adayların hepsini reddederseniz ya da size uygun bir eş bulunamazsa ücretinizin tamamını iade ederiz.',
    },
    m: {
      AR: 'خاطباتنا حقيقيات وذوات خبرة في الزواج العادي والتعدد والمسيار، ويتحدثن معك مباشرة.\nيعرّفنك بمن تناسب رغباتك وترحّب بالحديث معك.\nوإذا رفضت كل الاقتراحات، أو لم نجد لك شريكة حياة، نعيد إليك المبلغ كاملاً.',
    },
    f: {
      AR: 'خاطباتنا حقيقيات وذوات خبرة في الزواج العادي والتعدد والمسيار، ويتحدثن معك مباشرة.\nيعرّفنك بمن يناسب رغباتك ويرحّب بالحديث معك.\nوإذا رفضتِ كل الاقتراحات، أو لم نجد لك شريك حياة، نعيد إليك المبلغ كاملاً.',
    },
  },
  HALVIRAS_DIVORCED_AGE: {general: {AR: '٤٧', ENG: '47', FR: '47', TR: '47'}},
  HALVIRAS_DIVORCED_DESCRIPTION: {
    general: {
      AR: 'بدأتُ حياتي من جديد بعد الطلاق، وأعرف أن البداية الثانية قد تكون الأجمل. أستمع أولاً، ثم أبحث بهدوء.',
      ENG: 'I started over after my own divorce, and I know that a second beginning can be the better one. I listen first, then I search, and I take my time.',
      FR: "J'ai refait ma vie après un divorce et je sais qu'un second départ peut être le plus beau. J'écoute d'abord, puis je cherche, sans hâte.",
      TR: 'Boşandıktan sonra hayata yeniden başladım ve ikinci başlangıcın daha güzel olabileceğini biliyorum. Önce dinler, sonra acele etmeden ararım.',
    },
  },
  HALVIRAS_DIVORCED_NAME: {general: {AR: 'منى', ENG: 'Mona', FR: 'Mona', TR: 'Mona'}},
  HALVIRAS_DIVORCED_SPECIALITY: {
    general: {AR: 'الزواج بعد الطلاق', ENG: 'Marriage after divorce', FR: 'Mariage après un divorce', TR: 'Boşanma sonrası evlilik'},
  },
  HALVIRAS_EMAIL_US_PART_1: {
    general: {AR: '', ENG: '', FR: '', TR: ''},
    f: {AR: 'راسلينا على', ENG: 'Email us at', FR: 'Écrivez-nous à', TR: 'Şu adrese yazın:'},
  },
  HALVIRAS_EMAIL_US_PART_2: {
    general: {AR: '', ENG: '', FR: '', TR: ''},
    f: {AR: HALVIRAS_MAIL, ENG: HALVIRAS_MAIL, FR: HALVIRAS_MAIL, TR: HALVIRAS_MAIL},
  },
  HALVIRAS_EMAIL_US_PART_3: {
    general: {AR: '', ENG: '', FR: '', TR: ''},
    f: {
      AR: 'وحدّثينا أكثر عن نفسك!',
      ENG: 'and tell us more about yourself!',
      FR: 'et parlez-nous un peu plus de vous\u00a0!',
      TR: 've bize kendinizden biraz daha bahsedin!',
    },
  },
  HALVIRAS_INBOX: {general: {AR: 'الخاطبات', ENG: 'Halviras', FR: 'Halviras', TR: 'Halviralar'}},
  HALVIRAS_KSA_AGE: {general: {AR: '٥٢', ENG: '52', FR: '52', TR: '52'}},
  HALVIRAS_KSA_DESCRIPTION: {
    general: {
      AR: 'أعرف عائلات المملكة وعاداتها منذ أكثر من عشرين عاماً، وأجمع بين من تتقارب قيمهم وأهدافهم.',
      ENG: 'I have known the families of the Kingdom and their customs for over twenty years, and I bring together people who share the same values and plans.',
      FR: 'Je connais les familles du Royaume et leurs coutumes depuis plus de vingt ans, et je réunis celles et ceux qui partagent valeurs et projets.',
      TR: 'Yirmi yılı aşkın süredir Suudi aileleri ve geleneklerini tanıyor, değerleri ve hedefleri uyuşan insanları bir araya getiriyorum.',
    },
  },
  HALVIRAS_KSA_NAME: {general: {AR: 'حصة', ENG: 'Hessa', FR: 'Hessa', TR: 'Hessa'}},
  HALVIRAS_KSA_SPECIALITY: {
    general: {
      AR: 'الزواج في السعودية',
      ENG: 'Marriage in Saudi Arabia',
      FR: 'Mariage en Arabie saoudite',
      TR: "Suudi Arabistan'da evlilik",
    },
  },
  HALVIRAS_MISYAR_AGE: {general: {AR: '٥٠', ENG: '50', FR: '50', TR: '50'}},
  HALVIRAS_MISYAR_DESCRIPTION: {
    general: {
      AR: 'زواج المسيار يحتاج إلى الوضوح منذ اليوم الأول. أساعد الطرفين على الاتفاق على كل شيء بصراحة واحترام.',
      ENG: 'A misyar marriage needs clarity from the first day. I help both sides agree on everything, openly and with respect.',
      FR: "Un mariage misyar demande de la clarté dès le premier jour. J'aide les deux personnes à s'accorder sur tout, avec franchise et respect.",
      TR: 'Misyar evliliği ilk günden açıklık ister. İki tarafın her konuda açıkça ve saygıyla anlaşmasına yardımcı olurum.',
    },
  },
  HALVIRAS_MISYAR_NAME: {general: {AR: 'سلمى', ENG: 'Salma', FR: 'Salma', TR: 'Selma'}},
  HALVIRAS_MISYAR_SPECIALITY: {general: {AR: 'زواج المسيار', ENG: 'Misyar marriage', FR: 'Mariage misyar', TR: 'Misyar evliliği'}},
  HALVIRAS_OPTION_MISYAR: {general: {AR: 'مسيار', ENG: 'Misyar', FR: 'Misyar', TR: 'Misyar'}},
  HALVIRAS_OPTION_POLY: {general: {AR: 'تعدد', ENG: 'Polygamous', FR: 'Polygame', TR: 'Çok eşli'}},
  HALVIRAS_OPTION_REGULAR: {general: {AR: 'عادي', ENG: 'Regular', FR: 'Classique', TR: 'Normal'}},
  HALVIRAS_REJECTED: {general: {AR: 'تم رفض الشروط', ENG: 'Conditions rejected', FR: 'Conditions refusées', TR: 'Koşullar reddedildi'}},
  HALVIRAS_SERVICES: {general: {AR: 'خدمات الخاطبات', ENG: 'Halviras Services', FR: 'Services des Halviras', TR: 'Halvira hizmetleri'}},
  HALVIRAS_SUBTITLE: {
    general: {
      AR: 'تواصل مع خاطبة حقيقية!',
      ENG: 'Get in touch with a real halvira!',
      FR: 'Échangez avec une vraie Halvira\u00a0!',
      TR: 'Gerçek bir Halvira ile tanışın!',
    },
    m: {AR: 'تواصل مع خاطبة حقيقية!'},
    f: {AR: 'تواصلي مع خاطبة حقيقية!'},
  },
  HALVIRAS_TERMS_AND_CONDITIONS: {
    general: {AR: 'الشروط والأحكام', ENG: 'Terms and conditions', FR: 'Conditions générales', TR: 'Kullanım koşulları'},
  },
  HALVIRAS_TITLE: {general: {AR: 'الخاطبات', ENG: 'Halviras', FR: 'Halviras', TR: 'Halviralar'}},
  HALVIRA_LEFT_CONVERSATION: {
    general: {
      AR: 'غادرت الخاطبة المحادثة',
      ENG: 'The Halvira left the conversation',
      FR: 'La Halvira a quitté la conversation',
      TR: 'Halvira sohbetten ayrıldı',
    },
  },
  HIRE_A_HALVIRA: {
    general: {
      AR: 'استعن بخاطبة حقيقية!',
      ENG: 'Hire a real Halvira!',
      FR: 'Choisissez une vraie Halvira\u00a0!',
      TR: 'Gerçek bir Halvira seç!',
    },
    m: {AR: 'استعن بخاطبة حقيقية!'},
    f: {AR: 'استعيني بخاطبة حقيقية!'},
  },
  HIRE_ME: {
    general: {AR: 'استعن بي!', ENG: 'Hire me!', FR: 'Choisissez-moi\u00a0!', TR: 'Beni seç!'},
    m: {AR: 'استعن بي!'},
    f: {AR: 'استعيني بي!'},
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
  NO_HALVIRA_CHATS: {
    general: {
      AR: 'لم تبدأ أي محادثة مع خاطبة بعد. بضع لمسات تكفي!',
      ENG: "You don't have a chat with a Halvira, yet. Things could change in a couple of clicks!",
      FR: "Vous n'avez pas encore de conversation avec une Halvira. Quelques clics peuvent tout changer\u00a0!",
      TR: 'Henüz bir Halvira ile sohbetiniz yok. Birkaç dokunuşla bu değişebilir!',
    },
  },
  NO_HALVIRA_CHATS_TITLE: {
    general: {
      AR: 'لا محادثات مع خاطبة',
      ENG: 'No chat with a Halvira',
      FR: 'Aucune conversation avec une Halvira',
      TR: 'Halvira sohbeti yok',
    },
  },
  ONE_O_ONE_C_EMBEDDED: {
    general: {
      AR: 'ستنضم %EXTRA_DATA% إلى المحادثة قريباً. إلى ذلك الحين، صِف شريك الحياة الذي تبحث عنه وحدّثها قليلاً عن نفسك!',
      ENG: '%EXTRA_DATA% will join the conversation soon. Meanwhile, describe the partner you are looking for and tell her a little about yourself!',
      FR: '%EXTRA_DATA% rejoindra bientôt la conversation. En attendant, décrivez le partenaire que vous cherchez et parlez un peu de vous\u00a0!',
      TR: '%EXTRA_DATA% yakında sohbete katılacak. Bu arada aradığınız eşi tarif edin ve biraz kendinizden bahsedin!',
    },
    m: {
      AR: 'ستنضم %EXTRA_DATA% إلى المحادثة قريباً. إلى ذلك الحين، صِف شريكة الحياة التي تبحث عنها وحدّثها قليلاً عن نفسك!',
      FR: '%EXTRA_DATA% rejoindra bientôt la conversation. En attendant, décrivez la partenaire que vous cherchez et parlez un peu de vous\u00a0!',
    },
    f: {
      AR: 'ستنضم %EXTRA_DATA% إلى المحادثة قريباً. إلى ذلك الحين، صِفي شريك الحياة الذي تبحثين عنه وحدّثيها قليلاً عن نفسك!',
      FR: '%EXTRA_DATA% rejoindra bientôt la conversation. En attendant, décrivez le partenaire que vous cherchez et parlez un peu de vous\u00a0!',
    },
  },
  ONE_O_ONE_M_ACCEPTED: {
    general: {AR: 'تم قبول الاقتراح', ENG: 'Matching proposal accepted', FR: 'Proposition acceptée', TR: 'Eşleşme önerisi kabul edildi'},
  },
  ONE_O_ONE_M_ACCEPT_BUTTON: {
    general: {AR: 'أنا مهتم!', ENG: "I'm interested!", FR: 'Je suis intéressé\u00a0!', TR: 'İlgileniyorum!'},
    m: {AR: 'أنا مهتم!', FR: 'Je suis intéressé\u00a0!'},
    f: {AR: 'أنا مهتمة!', FR: 'Je suis intéressée\u00a0!'},
  },
  ONE_O_ONE_M_REJECTED: {
    general: {AR: 'تم رفض الاقتراح', ENG: 'Matching proposal rejected', FR: 'Proposition refusée', TR: 'Eşleşme önerisi reddedildi'},
  },
  ONE_O_ONE_M_REJECT_BUTTON: {general: {AR: 'لا، شكراً', ENG: 'No thanks', FR: 'Non merci', TR: 'Hayır, teşekkürler'}},
  ONE_O_TWO_EMBEDDED: {
    general: {
      AR: '%EXTRA_DATA% بانتظارك! ستبدأ المحادثة عندما ترسل رسالتك الأولى.',
      ENG: '%EXTRA_DATA% is waiting! The conversation will begin once you send your first message.',
      FR: '%EXTRA_DATA% vous attend\u00a0! La conversation commencera dès votre premier message.',
      TR: '%EXTRA_DATA% sizi bekliyor! Sohbet, ilk mesajınızı gönderdiğinizde başlayacak.',
    },
    m: {AR: '%EXTRA_DATA% بانتظارك! ستبدأ المحادثة عندما ترسل رسالتك الأولى.'},
    f: {AR: '%EXTRA_DATA% بانتظارك! ستبدأ المحادثة عندما ترسلين رسالتك الأولى.'},
  },
  WATCH_TUTORIAL: {general: {AR: 'مشاهدة المقدمة', ENG: 'Watch the tutorial!', FR: 'Voir le tutoriel\u00a0!', TR: 'Tanıtımı izle!'}},
} satisfies TranslationTable;

export const matchmakerPopupTexts = {
  EXIT_CHAT: {general: {AR: 'مغادرة المحادثة', ENG: 'Exit chat', FR: 'Quitter la conversation', TR: 'Sohbetten çık'}},
  POP_UP_CLOSE_101M: {
    general: {
      AR: 'هل تريد فعلاً تخطّي هذا الاقتراح؟',
      ENG: 'Are you sure you want to skip this match?',
      FR: 'Voulez-vous vraiment passer ce profil\u00a0?',
      TR: 'Bu eşleşmeyi atlamak istediğinizden emin misiniz?',
    },
    m: {AR: 'هل تريد فعلاً تخطّي هذا الاقتراح؟'},
    f: {AR: 'هل تريدين فعلاً تخطّي هذا الاقتراح؟'},
  },
  POP_UP_EXIT_102: {
    general: {
      AR: 'ستُحذف المحادثة ولن يكون بإمكانك التواصل مع هذا المستخدم بعد الآن. هل أنت متأكد من رغبتك في المغادرة؟',
      ENG: "The conversation will be deleted and you won't be able to chat with this match anymore. Are you sure you want to leave?",
      FR: 'La conversation sera supprimée et vous ne pourrez plus discuter avec cette personne. Voulez-vous vraiment continuer\u00a0?',
      TR: 'Sohbet silinecek ve bu eşleşmeyle artık yazışamayacaksınız. Çıkmak istediğinizden emin misiniz?',
    },
    m: {
      AR: 'ستُحذف المحادثة ولن يكون بإمكانك التواصل مع هذه المستخدمة بعد الآن. هل أنت متأكد من رغبتك في المغادرة؟',
      FR: 'La conversation sera supprimée et vous ne pourrez plus discuter avec cette personne. Êtes-vous sûr de vouloir continuer\u00a0?',
    },
    f: {
      AR: 'ستُحذف المحادثة ولن يكون بإمكانك التواصل مع هذا المستخدم بعد الآن. هل أنت متأكدة من رغبتك في المغادرة؟',
      FR: 'La conversation sera supprimée et vous ne pourrez plus discuter avec cette personne. Êtes-vous sûre de vouloir continuer\u00a0?',
    },
  },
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
      AR: 'الخاطبة مشغولة حالياً. هل تريد أن نخبرك عندما تتفرّغ؟',
      ENG: 'The Halvira is busy at the moment. Would you like to be notified when she is available?',
      FR: "La Halvira est occupée pour le moment. Voulez-vous recevoir une notification dès qu'elle sera disponible\u00a0?",
      TR: 'Halvira şu anda meşgul. Müsait olduğunda size haber verelim mi?',
    },
    m: {AR: 'الخاطبة مشغولة حالياً. هل تريد أن نخبرك عندما تتفرّغ؟'},
    f: {AR: 'الخاطبة مشغولة حالياً. هل تريدين أن نخبرك عندما تتفرّغ؟'},
  },
} satisfies TranslationTable;
