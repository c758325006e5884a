import {byReader, type TranslationTable} from '../TranslationEntry';

/** What the cards between the suggested members say. The server names the card. */
export const feedCardTexts: TranslationTable = {
  CC_SET_PREF: {
    general: {
      AR: 'تريد ترشيحات أنسب لك؟\nحدّد تفضيلاتك الآن!',
      ENG: 'Want better matches?\n Set your preferences now!',
      FR: 'Envie de profils qui vous ressemblent\u00a0?\nDites-nous ce que vous cherchez\u00a0!',
      TR: 'Size daha uygun eşleşmeler ister misiniz?\nHemen tercihlerinizi belirleyin!',
    },
    m: {AR: 'تريد ترشيحات أنسب لك؟\nحدّد تفضيلاتك الآن!'},
    f: {AR: 'تريدين ترشيحات أنسب لك؟\nحدّدي تفضيلاتك الآن!'},
  },
  CC_HIDE_ME: {
    general: {
      AR: 'اختر من لا يرى ملفك، وستصلك ترشيحات أنسب لك!',
      ENG: 'Get better matches by hiding your profile from specific users now!',
      FR: 'Décidez qui ne voit pas votre profil et recevez de meilleures suggestions\u00a0!',
      TR: 'Profilinizi istemediğiniz kişilerden gizleyin, size daha uygun kişilerle eşleşin!',
    },
    m: {AR: 'اختر من لا يرى ملفك، وستصلك ترشيحات أنسب لك!'},
    f: {AR: 'اختاري من لا يرى ملفك، وستصلك ترشيحات أنسب لك!'},
  },
  CC_REPLY_MESSAGES: {
    general: {
      AR: 'لا تترك رسائلك بلا رد! فربما كان نصفك الآخر بين من كتبوا إليك',
      ENG: 'Reply to your matches! Your soulmate might be one of them!',
      FR: "Répondez à vos messages\u00a0! L'âme sœur vous a peut-être déjà écrit",
      TR: 'Mesajlarınızı yanıtsız bırakmayın! Ruh eşiniz belki de size çoktan yazdı',
    },
    m: {AR: 'لا تترك رسائلك بلا رد! فربما كانت شريكة حياتك بين من كتبن إليك'},
    f: {AR: 'لا تتركي رسائلك بلا رد! فربما كان شريك حياتك بين من كتبوا إليك'},
  },
  CC_OWN_DESC_TWO: byReader(
    {
      AR: 'عرّف بنفسك بكلمات قليلة! فالوصف المقبول يجلب لك رسائل أكثر',
      ENG: 'Profiles with approved descriptions are more likely to receive messages!',
      FR: 'Parlez un peu de vous\u00a0! Avec une description approuvée, on reçoit plus de messages',
      TR: 'Biraz kendinizden söz edin! Açıklaması onaylanan profillere daha çok mesaj gelir',
    },
    {
      AR: 'عرّفي بنفسك بكلمات قليلة! فالوصف المقبول يقرّبك من شريك حياتك',
      ENG: 'Profiles with approved descriptions are more likely to find the perfect match!',
      FR: 'Parlez un peu de vous\u00a0! Une description approuvée aide à trouver la bonne personne',
      TR: 'Biraz kendinizden söz edin! Onaylanan bir açıklama sizi doğru kişiye yaklaştırır',
    },
  ),
  CC_ADD_PICTURE_TWO: byReader(
    {
      AR: 'كلما أضفت صوراً إلى ملفك، وصلتك رسائل أكثر!',
      ENG: 'The more pictures you add to your profile, the higher number of messages you receive!',
      FR: 'Plus vous ajoutez de photos, plus vous recevez de messages\u00a0!',
      TR: 'Profilinize ne kadar çok fotoğraf eklerseniz o kadar çok mesaj alırsınız!',
    },
    {
      AR: 'كلما أضفتِ صوراً إلى ملفك، وصلتك ترشيحات أفضل!',
      ENG: 'The more pictures you add to your profile the better matches you get!',
      FR: 'Plus vous ajoutez de photos, plus les profils proposés vous correspondent\u00a0!',
      TR: 'Profilinize ne kadar çok fotoğraf eklerseniz o kadar iyi eşleşirsiniz!',
    },
  ),
  CC_PEER_DESC_TWO: {
    general: {
      AR: 'صِف شريك الحياة الذي تتمناه، فقد يقرأ كلماتك ويجد نفسه فيها',
      ENG: 'Adding a description of your ideal partner attracts your ideal partner',
      FR: 'Décrivez la personne dont vous rêvez\u00a0: elle pourrait bien se reconnaître',
      TR: 'Hayalinizdeki eşi anlatın; belki o da satırlarınızda kendini bulur',
    },
    m: {AR: 'صِف الشريكة التي تتمناها، فقد تقرأ كلماتك وتجد نفسها فيها'},
    f: {AR: 'صِفي الشريك الذي تتمنينه، فقد يقرأ كلماتك ويجد نفسه فيها'},
  },
  CC_TIP1: byReader(
    {
      AR: 'لا تستعجل في طلب معلومات التواصل، فذلك يترك انطباعاً سيئاً وقد يؤدي إلى إيقاف حسابك!',
      ENG: 'Asking for contact information upfront gives a bad impression and might get you banned!',
      FR: "Demander des coordonnées d'emblée fait mauvaise impression, et peut vous faire bannir\u00a0!",
      TR: 'Daha baştan iletişim bilgisi istemek kötü izlenim bırakır, hesabınız bile yasaklanabilir!',
    },
    {
      AR: 'لا تشاركي معلومات التواصل مع أحد قبل أن تتأكدي من جديّته!',
      ENG: 'Never share your contact information before making sure your match is serious!',
      FR: "Ne donnez jamais vos coordonnées avant d'être sûre que ses intentions sont sérieuses\u00a0!",
      TR: 'Karşınızdakinin ciddi olduğundan emin olmadan iletişim bilgilerinizi asla paylaşmayın!',
    },
  ),
  CC_TIP2: byReader(
    {
      AR: 'أظهر أخلاقك الطيبة في كل حديث، وتجنّب البلاغات وإيقاف حسابك!',
      ENG: 'Show off the gentleman in you and avoid being reported and banned!',
      FR: 'Montrez le gentleman qui est en vous, et évitez signalements et bannissement\u00a0!',
      TR: 'İçinizdeki beyefendiyi gösterin; kimse sizi şikâyet etmesin, hesabınız yasaklanmasın!',
    },
    {
      AR: 'ساعدينا على أن يبقى مجتمعنا آمناً. أبلغينا عن كل من يثير شكوكك!',
      ENG: 'Help us keep our community safe. Report matches who seem suspicious!',
      FR: 'Aidez-nous à protéger notre communauté. Signalez les profils qui vous paraissent suspects\u00a0!',
      TR: 'Topluluğumuzu birlikte koruyalım. Şüpheli bulduğunuz kişileri bize bildirin!',
    },
  ),
  CC_TIP3: byReader(
    {
      AR: 'لا تيأس! في المتوسط، يصلك رد واحد على كل 3 محادثات تبدؤها',
      ENG: 'On average, you will get one response for every 3 conversations started',
      FR: 'Ne vous découragez pas\u00a0! En moyenne, une conversation sur 3 reçoit une réponse',
      TR: 'Pes etmeyin! Ortalama olarak, başlattığınız her 3 sohbetten birine yanıt gelir',
    },
    {
      AR: 'من وجدن شريك الحياة هنا كنّ يفتحن التطبيق كل يوم، مدة 6 أشهر في المتوسط',
      ENG: 'People who found the right partner through the app, used it daily for an average of 6 months',
      FR: 'Celles qui ont trouvé la bonne personne ici venaient chaque jour, pendant 6 mois en moyenne',
      TR: 'Doğru kişiyi burada bulanlar uygulamayı ortalama 6 ay boyunca her gün kullandı',
    },
  ),
  CC_TIP4: {
    general: {
      AR: 'أعجبك ملف شخصي؟ أضفه إلى المفضلة كي لا تفقده!',
      ENG: 'Favorite the matches you like to avoid losing them!',
      FR: "Quelqu'un vous plaît\u00a0? Ajoutez son profil à vos favoris pour ne pas le perdre\u00a0!",
      TR: 'Beğendiğiniz biri mi var? Kaybetmemek için favorilerinize ekleyin!',
    },
    m: {AR: 'أعجبك ملف شخصي؟ أضفه إلى المفضلة كي لا تفقده!'},
    f: {AR: 'أعجبك ملف شخصي؟ أضيفيه إلى المفضلة كي لا تفقديه!'},
  },
  CC_TIP5: {
    general: {
      AR: 'حدّث ملفك الشخصي كلما استطعت، لتجد لك حلفيرا من يناسبك حقاً!',
      ENG: 'Update your profile as often as possible to help Halvira find the right matches!',
      FR: 'Plus votre profil est à jour, mieux Halvira trouve les personnes qui vous correspondent\u00a0!',
      TR: 'Profilinizi sık sık güncelleyin ki Halvira size en uygun kişileri bulabilsin!',
    },
    m: {AR: 'حدّث ملفك الشخصي كلما استطعت، لتجد لك حلفيرا من تناسبك حقاً!'},
    f: {AR: 'حدّثي ملفك الشخصي كلما استطعتِ، لتجد لك حلفيرا من يناسبك حقاً!'},
  },
  CC_TIP6: {
    general: {
      AR: 'أكثر من 200 ألف زواج بدأ في حلفيرا. قد يكون زواجك هو التالي!',
      ENG: 'More than 200,000 married couples met through Halvira. You could be next!',
      FR: "Plus de 200\u00a0000 couples mariés se sont rencontrés sur Halvira. Et si c'était bientôt votre tour\u00a0?",
      TR: "200.000'den fazla evli çift Halvira'da tanıştı. Belki de sıra sizde!",
    },
  },
  CC_TIP7: {
    general: {
      AR: 'لديك سؤال؟ فريق الدعم معك على مدار الساعة، طوال أيام الأسبوع!',
      ENG: 'Need help? Our customer support team is available 24/7!',
      FR: "Besoin d'aide\u00a0? Notre équipe est là pour vous, 24\u00a0h/24 et 7\u00a0j/7\u00a0!",
      TR: 'Yardıma mı ihtiyacınız var? Destek ekibimiz 7 gün 24 saat yanınızda!',
    },
  },
  CC_TIP8: byReader(
    {
      AR: 'الانطباع الأول مهم! ابدأ حديثك بكلمات لطيفة لم تُقَل من قبل',
      ENG: 'First impressions are important! Be careful and creative with how you start a conversation!',
      FR: 'La première impression compte\u00a0! Soignez vos premiers mots, et soyez original',
      TR: 'İlk izlenim önemlidir! Sohbete özenli ve yaratıcı bir cümleyle başlayın!',
    },
    {
      AR: 'لفت ملفه انتباهك؟ ابدئي الحديث قبل أن تسبقك إليه أخرى!',
      ENG: 'His profile seems interesting? Start a conversation before someone else does!',
      FR: "Son profil vous intrigue\u00a0? Écrivez-lui avant qu'une autre ne le fasse\u00a0!",
      TR: 'Profili ilginizi mi çekti? Başkası yazmadan siz yazın!',
    },
  ),
  CC_TIP9: {
    general: {
      AR: 'افتح حلفيرا كل يوم، فتزداد ترشيحاتك وفرصك!',
      ENG: 'Open Halvira everyday to increase your matches and your chances!',
      FR: 'Passez sur Halvira chaque jour\u00a0: plus de profils, et plus de chances pour vous\u00a0!',
      TR: "Halvira'ya her gün uğrayın; eşleşmeleriniz de şansınız da artsın!",
    },
    m: {AR: 'افتح حلفيرا كل يوم، فتزداد ترشيحاتك وفرصك!'},
    f: {AR: 'افتحي حلفيرا كل يوم، فتزداد ترشيحاتك وفرصك!'},
  },
  CC_TIP10: byReader(
    {
      AR: 'كلما بدأت محادثات أكثر، زادت فرصك في لقاء شريكة حياتك!',
      ENG: 'The more conversations you start, the higher your chances of meeting the right partner!',
      FR: 'Plus vous engagez de conversations, plus vous avez de chances de rencontrer la bonne personne\u00a0!',
      TR: 'Ne kadar çok sohbet başlatırsanız doğru kişiyle tanışma şansınız o kadar artar!',
    },
    {
      AR: 'كلما أسرعتِ في الرد، اقتربتِ من شريك حياتك!',
      ENG: 'The faster you reply to a message, the higher are your chances of finding the one!',
      FR: 'Plus vous répondez vite, plus vous avez de chances de trouver la bonne personne\u00a0!',
      TR: 'Mesajlara ne kadar çabuk yanıt verirseniz doğru kişiyi bulma şansınız o kadar artar!',
    },
  ),
  CC_TIP11: {
    general: {
      AR: 'كثيرون مثلك هنا! تشير الدراسات إلى أن نحو 80% من المسلمين يبحثون عن نصفهم الآخر عبر مواقع الزواج',
      ENG: 'Studies show that almost 80% of Muslims use online matchmaking sites to find spouses',
      FR: "D'après des études, près de 80\u00a0% des musulmans cherchent leur moitié sur un site matrimonial",
      TR: "Araştırmalara göre Müslümanların yaklaşık %80'i eşini evlilik sitelerinde arıyor",
    },
  },
  CC_TIP12: byReader(
    {
      AR: 'تشير الدراسات إلى أن من يضع صورة شخصية يلقى اهتماماً أكبر!',
      ENG: 'Studies show that matches usually interact with users who have profile pictures!',
      FR: 'Les études le montrent\u00a0: on répond plus volontiers à un profil avec photo\u00a0!',
      TR: 'Araştırmalar gösteriyor: Fotoğrafı olan profiller daha çok ilgi görüyor!',
    },
    {
      AR: 'ضعي صورة شخصية، فهي دليل على جدّيتك!',
      ENG: 'Users with profile pictures are more likely to be taken seriously!',
      FR: 'Avec une photo de profil, on vous prend plus au sérieux\u00a0!',
      TR: 'Profil fotoğrafınız varsa sizi daha çok ciddiye alırlar!',
    },
  ),
  CC_TIP13: byReader(
    {
      AR: 'بادر بالحديث! فالمبادرة تُظهر ثقتك بنفسك وقوة شخصيتك',
      ENG: 'Start a conversation! it reflects your confidence and strong personality',
      FR: 'Faites le premier pas\u00a0! Cela montre votre assurance et votre caractère',
      TR: 'İlk adımı siz atın! Kendinize güveninizi ve güçlü karakterinizi gösterir',
    },
    {
      AR: 'لا تترددي! تشير الدراسات إلى أن النساء يبدأن 35% من المحادثات',
      ENG: 'Studies show that 35% of conversation are usually started by women!',
      FR: 'Osez\u00a0! Les études montrent que 35\u00a0% des conversations sont lancées par des femmes',
      TR: "Çekinmeyin! Araştırmalara göre sohbetlerin %35'ini kadınlar başlatıyor",
    },
  ),
};

/** The other cards have no button. */
export const feedCardButtons: TranslationTable = {
  CC_SET_PREF: {general: {AR: 'تفضيلاتي', ENG: 'My preferences', FR: 'Mes préférences', TR: 'Tercihlerim'}},
  CC_HIDE_ME: {general: {AR: 'اخفيني!', ENG: 'Hide me!', FR: 'Cache-moi!', TR: 'Beni gizle!'}},
  CC_REPLY_MESSAGES: {general: {AR: 'الرسائل', ENG: 'Inbox', FR: 'Messages', TR: 'Gelen kutusu'}},
  CC_OWN_DESC_TWO: {
    general: {AR: 'تحديث الوصف الشخصي', ENG: 'Edit description', FR: 'Ajoutez une description', TR: 'Açıklamayı düzenle'},
  },
  CC_ADD_PICTURE_TWO: {general: {AR: 'تحميل صورة', ENG: 'Upload picture', FR: 'Ajoutez une photo', TR: 'Fotoğraf yükle'}},
  CC_PEER_DESC_TWO: {
    general: {AR: 'تحديث وصف الشريك', ENG: 'Edit description', FR: 'Ajoutez une description', TR: 'Açıklamayı düzenle'},
  },
};
