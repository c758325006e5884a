import {byReader, type TranslationTable} from '../TranslationEntry';

/** Models that members may copy: a man reads what a man might write, a woman what a woman might. */
export const exampleDescriptions = {
  DESCRIPTION_EXAMPLE_1: byReader(
    {
      AR: 'أنا يوسف، عمري ٣١ سنة، معلّم في مدرسة ابتدائية. هادئ الطبع وأحب الضحك، وغداء الجمعة مع أهلي عادة لا أتركها. أبحث عن زوجة طيبة القلب أبني معها بيتاً قوامه المودّة والصدق.',
      ENG: "I'm Yusuf, 31, a primary school teacher from Leeds. I laugh easily, I cook better than my mother admits, and Friday lunch with the family is sacred. I hope to meet a kind woman and build a calm, honest home with her.",
      FR: "Je m'appelle Youssef, 31 ans, instituteur à Lyon. Je ris facilement, je cuisine mieux que ma mère ne veut l'admettre et le déjeuner du vendredi en famille est sacré. J'espère rencontrer une femme douce pour bâtir un foyer serein.",
      TR: "Ben Yusuf, 31 yaşındayım, Bursa'da sınıf öğretmeniyim. Güler yüzlüyüm, annem kabul etmese de ondan iyi yemek yaparım. Cuma yemeğini hep ailemle yerim. Birlikte huzurlu bir yuva kuracağım, iyi kalpli bir eş arıyorum.",
    },
    {
      AR: 'أنا مريم، ٢٧ سنة، ممرضة في الإسكندرية. عندي أربعة إخوة فتعوّدت على المزاح. بعد الدوام أزور أمي أو أتمشّى على الكورنيش. أبحث عن رجل حنون إذا قال كلمة التزم بها.',
      ENG: "I'm Maryam, 27, a nurse in Birmingham. I grew up with four brothers, so I can take a joke. On my days off I'm at my mum's or out walking. I'm looking for someone gentle who does what he says he'll do.",
      FR: "Moi, c'est Maryam, 27 ans, infirmière à Marseille. J'ai quatre frères, alors l'humour, je connais. Quand je ne suis pas de garde, je suis chez ma mère ou à la mer. Je cherche un homme doux, qui fait ce qu'il dit.",
      TR: "Ben Meryem, 27 yaşındayım, İzmir'de hemşireyim. Dört erkek kardeşle büyüdüm, şakaya alışkınım. Nöbetim yoksa ya annemdeyim ya sahilde. Nazik, sözünün arkasında duran bir eş arıyorum.",
    },
  ),
  DESCRIPTION_EXAMPLE_2: byReader(
    {
      AR: 'اسمي بلال، ٣٨ سنة، كهربائي ومطلّق، ولي ابنة في السابعة تقيم عندي نصف الأسبوع. تعلّمت من تجربتي الأولى أن أصغي قبل أن أجيب. أتمنى زوجة صبورة وصريحة تحب الأمسيات البسيطة في البيت.',
      ENG: "Bilal, 38, electrician. I'm divorced, with a seven-year-old daughter who lives with me half the week. I know what I got wrong the first time. I'd like a patient wife who enjoys simple evenings and says what she thinks.",
      FR: "Bilal, 38 ans, électricien. Divorcé, j'ai une fille de sept ans qui vit chez moi une semaine sur deux. Je sais ce que j'ai raté la première fois. Je cherche une femme patiente et franche, qui aime les soirées simples.",
      TR: 'Adım Bilal, 38 yaşında bir elektrikçiyim. Boşandım, haftanın yarısı bende kalan yedi yaşında bir kızım var. İlk evliliğimde nerede hata yaptığımı biliyorum. Sabırlı, açık sözlü, sade akşamları seven bir eş isterim.',
    },
    {
      AR: 'سلمى، ٣٥ سنة، مطلّقة وعندي ولد صغير. أدرّس اللغة العربية وأخبز من الكعك أكثر مما نأكل. لا أحتمل الصراخ. أتمنى رجلاً يكون طيباً مع ابني ونحلّ أمورنا بالكلام.',
      ENG: "Salma, 35, divorced, with a little boy. I teach Arabic and bake far too many cakes. I can't stand shouting. I'm hoping for a man who'll be good to my son and talk things through with me.",
      FR: "Salma, 35 ans, divorcée, un petit garçon. J'enseigne l'arabe et je fais beaucoup trop de gâteaux. Je ne supporte pas les cris. J'aimerais un homme qui soit bon avec mon fils et avec qui on puisse parler de tout.",
      TR: 'Selma, 35 yaşındayım, boşandım, bir oğlum var. Edebiyat öğretmeniyim, gereğinden çok kek yaparım. Bağırıp çağırmaya gelemem. Oğluma iyi davranacak, her şeyi konuşabileceğim bir eş isterim.',
    },
  ),
  DESCRIPTION_EXAMPLE_3: byReader(
    {
      AR: 'السلام عليكم، أنا عمر، مهندس حاسوب. أبدو خجولاً في البداية، ثم يصعب إسكاتي إذا بدأ الحديث عن الكتب أو كرة القدم أو الجبال. أحافظ على صلاتي، وأريد زواجاً نكبر فيه ونتعلّم معاً.',
      ENG: "Assalamu alaikum, I'm Omar. Quiet at first, then hard to stop once we talk about books, football or mountains. I pray, I work with computers, and I'd like a marriage in which we both keep learning.",
      FR: "Salam aleykoum, moi, c'est Omar, informaticien. Discret au début, intarissable dès qu'on parle de livres, de foot ou de montagne. Je fais mes prières et je rêve d'un mariage où chacun continue d'apprendre.",
      TR: 'Selamün aleyküm, ben Ömer, yazılımcıyım. Başta sessizimdir ama konu kitap, futbol ya da dağlar olunca susmam. Namazımı kılarım. İkimizin de öğrenmeye devam edeceği bir evlilik hayal ediyorum.',
    },
    {
      AR: 'أنا حفصة، مهندسة معمارية ما زالت ترسم بالقلم. أحب الهدوء والقهوة الطيبة والناس الصادقين. ديني أولاً، ثم عائلتي، ثم السفر. أتمنى أن ألتقي برجل واثق من نفسه يحب أن يتعلّم.',
      ENG: "I'm Hafsa, an architect who still draws by hand. I need some quiet, good coffee and honest people around me. My deen comes first, then family, then travel. I hope to meet a man who is curious and at ease with himself.",
      FR: "Moi, c'est Hafsa, architecte, et je dessine encore à la main. J'ai besoin de calme, de bon café et de gens sincères. La foi d'abord, puis la famille, puis les voyages. J'espère rencontrer un homme curieux et bien dans sa peau.",
      TR: 'Ben Hafsa, hâlâ elle çizim yapan bir mimarım. Sessizliği, iyi kahveyi ve dürüst insanları severim. Önce dinim, sonra ailem, sonra yolculuklar gelir. Meraklı ve kendisiyle barışık biriyle tanışmayı umuyorum.',
    },
  ),
  DESCRIPTION_EXAMPLE_4: byReader(
    {
      AR: 'اسمي آدم، أسلمت قبل ست سنوات. عندي مخبز صغير، فأستيقظ في الرابعة فجراً وأنام في التاسعة، وقد أعذر من أنذر! أبحث عن امرأة ملتزمة طيبة المعشر، لا يزعجها الطحين في المطبخ.',
      ENG: "My name is Adam, I became Muslim six years ago. I run a small bakery, so I'm up at four and in bed by nine. You've been warned! I'm looking for a warm, practising woman who doesn't mind flour on the kitchen floor.",
      FR: 'Je suis Adam, converti depuis six ans. Je tiens une petite boulangerie\u00a0: debout à quatre heures, couché à neuf, vous voilà prévenue\u00a0! Je cherche une femme chaleureuse et pratiquante, que la farine dans la cuisine ne dérange pas.',
      TR: 'Adım Adem, altı yıl önce Müslüman oldum. Küçük bir fırınım var. Dörtte kalkar, dokuzda yatarım, baştan söyleyeyim! Sıcakkanlı, dinine bağlı, mutfaktaki una ses çıkarmayacak bir hanımla tanışmak isterim.',
    },
    {
      AR: 'اسمي أمينة، في السنة الأخيرة من الصيدلة. أبي مغربي وأمي شامية، وأكثر نقاشاتنا عن الطبخ! أتطوّع في المسجد كل جمعة. أتمنى أن ألتقي برجل يحافظ على صلاته ويعرف كيف يضحكني.',
      ENG: "I'm Amina, in my last year of pharmacy. My dad is Moroccan and my mum is from Manchester, so we argue about tea. I help out at the mosque on Sundays. I'd love to meet someone who prays and makes me laugh.",
      FR: "Amina, en dernière année de pharmacie. Mon père est marocain, ma mère bretonne, et chez nous on se dispute surtout pour la cuisine. Le dimanche, j'aide à la mosquée. J'aimerais rencontrer un homme qui prie et qui me fasse rire.",
      TR: 'Ben Emine, eczacılık son sınıftayım. Babam Karadenizli, annem Antepli, evde en çok yemek tartışılır. Pazar günleri camide gönüllüyüm. Namazını kılan ve beni güldüren biriyle tanışmak isterim.',
    },
  ),
  DESCRIPTION_EXAMPLE_5: byReader(
    {
      AR: 'خالد، ٥٢ سنة، أرمل ولي ابنان متزوجان. أعتني بحديقتي وأمشي كل مساء وما زلت أكتب الرسائل بخط يدي. أشتاق إلى من أشاركها كأس الشاي آخر النهار. يهمّني الصدق قبل العمر والشكل.',
      ENG: 'Khalid, 52, widower, two grown sons. I garden, I walk a lot and I still write letters by hand. I miss having someone to drink tea with at the end of the day. Sincerity matters more to me than age or looks.',
      FR: "Khalid, 52 ans, veuf, deux grands fils. Je jardine, je marche beaucoup et j'écris encore des lettres à la main. Il me manque quelqu'un avec qui prendre le thé le soir. La sincérité compte plus pour moi que l'âge ou le physique.",
      TR: 'Ben Halit, 52 yaşındayım. Eşimi kaybettim, iki oğlum da evli. Bahçemle uğraşır, bol bol yürür, hâlâ elle mektup yazarım. Akşam çayını paylaşacağım birini özlüyorum. Benim için yaş ve görünüşten önce samimiyet gelir.',
    },
    {
      AR: 'خديجة، ٤٩ سنة، أرملة. تزوّج أبنائي وصار البيت هادئاً أكثر مما أحب. أقرأ وأخيط وأعتني بزرعي. أرجو رفيق عمر يخاف الله، حسن الخلق، أقاسمه ما كتب الله لنا من سنين.',
      ENG: "Khadija, 49, widow. My children are married and the house is too quiet. I read, I sew and I look after my garden. I'd like to share the years ahead with a God-fearing, good-natured man.",
      FR: "Khadija, 49 ans, veuve. Mes enfants sont mariés et la maison est devenue trop calme. Je lis, je couds, je soigne mon jardin. J'aimerais partager les années à venir avec un homme pieux et de bonne compagnie.",
      TR: "Hatice, 49 yaşındayım, eşim vefat etti. Çocuklarım evlendi, ev fazla sessiz kaldı. Kitap okur, dikiş diker, çiçeklerime bakarım. Önümdeki yılları Allah'tan korkan, güzel huylu bir yol arkadaşıyla paylaşmak isterim.",
    },
  ),
  DESCRIPTION_PEER_EXAMPLE_1: byReader(
    {
      AR: 'أتمناها بين ٢٥ و٣٢ سنة، محافظة على صلاتها، بارّة بأهلها، خفيفة الظل. لها أن تعمل أو أن تتفرّغ للبيت كما تشاء. المهم أن نتكلم بلطف حتى في أصعب الأيام.',
      ENG: 'A woman between 25 and 32 who prays, loves her family and can laugh at herself. Whether she works or stays at home is her choice. What matters is that we speak kindly to each other, even on bad days.',
      FR: "Une femme de 25 à 32 ans, qui prie, aime sa famille et sait rire d'elle-même. Qu'elle travaille ou non, c'est son choix. L'important est de se parler avec douceur, même les mauvais jours.",
      TR: '25 ile 32 yaş arasında, namazını kılan, ailesini seven ve kendine gülebilen biri. Çalışıp çalışmamak onun kararı. Önemli olan, zor günlerde bile birbirimizle güzel konuşmamız.',
    },
    {
      AR: 'رجل بين ٢٨ و٣٦ سنة، ثابت في صلاته وفي عمله. بارّ بأمه، يتمالك نفسه عند الخلاف، ويساعد في البيت من دون أن أطلب. جادّ في الزواج، ولا تفارقه الابتسامة.',
      ENG: 'A man between 28 and 36, steady in his prayers and in his work. He treats his mother well, stays calm when we disagree and helps at home without being asked. Serious about marriage, but able to joke.',
      FR: "Un homme de 28 à 36 ans, régulier dans sa prière comme dans son travail. Il est bon avec sa mère, reste calme en cas de désaccord et aide à la maison sans qu'on le lui demande. Sérieux, mais capable de plaisanter.",
      TR: '28 ile 36 yaş arasında, namazında ve işinde istikrarlı biri. Annesine iyi davranır, tartışırken sakin kalır, evde istenmeden yardım eder. Evlilikte ciddi ama şaka yapmayı da bilir.',
    },
  ),
  DESCRIPTION_PEER_EXAMPLE_2: byReader(
    {
      AR: 'امرأة صبورة حنونة على الأطفال، لأن ابنتي جزء من حياتي، وأهلاً بأطفالها إن كان لها أطفال. صريحة، تحب طعام البيت، وتسعدها الأشياء البسيطة.',
      ENG: "Someone patient and good with children, because my daughter is part of my life. If she has children too, they are welcome. She's honest, likes home cooking and is happy with simple things.",
      FR: 'Une femme patiente, qui aime les enfants, car ma fille fait partie de ma vie. Si elle en a aussi, tant mieux. Franche, elle aime la cuisine maison et se contente de plaisirs simples.',
      TR: 'Sabırlı ve çocukları seven biri olsun, çünkü kızım hayatımın bir parçası. Onun da çocuğu varsa ne güzel. Dürüst, ev yemeğini seven ve küçük şeylerle mutlu olan bir hanım isterim.',
    },
    {
      AR: 'رجل كريم النفس يتّسع قلبه لابني. لا يهمّني إن كان قد تزوّج من قبل أو كان له أولاد. أريده صادق الوعد، يحلّ الخلاف بالكلام لا بالصمت ولا بالغضب.',
      ENG: "A generous man with room in his heart for my son. Married before or not, with children or without, I don't mind. I need someone who keeps his promises and solves problems by talking.",
      FR: "Un homme généreux, avec une place dans son cœur pour mon fils. Divorcé ou non, avec ou sans enfants, peu importe. Je veux quelqu'un qui tienne ses promesses et règle les problèmes en parlant.",
      TR: 'Gönlü geniş, o gönülde oğluma da yer olan biri. Daha önce evlenmiş olabilir, çocukları olabilir, fark etmez. Sözünü tutan ve sorunları konuşarak çözen bir eş isterim.',
    },
  ),
  DESCRIPTION_PEER_EXAMPLE_3: byReader(
    {
      AR: 'أتخيّلها محبّة للقراءة، كثيرة الأسئلة، لها طموحها الخاص. قريبة من عمري، محتشمة في لباسها وكلامها. وإن كانت تحب المشي في الجبال فذلك أجمل، وإلا حملت الحقائب عنها.',
      ENG: "I imagine a curious woman who reads, asks questions and has plans of her own. Around my age, modest in dress and manners. If she likes hiking, even better. If not, I'll carry the bags.",
      FR: "Je l'imagine curieuse, toujours un livre à la main, avec ses propres projets. À peu près de mon âge, pudique dans sa tenue comme dans ses paroles. Si elle aime la randonnée, c'est parfait. Sinon, je porterai les sacs.",
      TR: 'Kitap okuyan, soru soran, kendi hedefleri olan meraklı bir hanım hayal ediyorum. Yaşıma yakın, giyimiyle ve sözüyle ölçülü. Dağ yürüyüşünü severse ne güzel, sevmezse çantaları ben taşırım.',
    },
    {
      AR: 'أتمناه متعلّماً، يحترم عملي ويحب عمله. يخطّط معي للسفر، وإذا ضايقه شيء قاله لي بصراحة ولم ينتظر حتى أخمّن. أما التدخين فلا أستطيع، عذراً.',
      ENG: "I'd like an educated man who respects my work and enjoys his own. Someone who'll plan a trip with me, and who tells me when something bothers him instead of letting me guess. No smokers, sorry.",
      FR: "J'aimerais un homme instruit, qui respecte mon métier et aime le sien. Quelqu'un qui prépare les voyages avec moi et qui me dit quand ça ne va pas, au lieu de me laisser deviner. Par contre, la cigarette, non, désolée.",
      TR: 'Eğitimli, işime saygı duyan, kendi işini de seven biri olsun. Yolculukları birlikte planlayalım, canını sıkan bir şey olunca söylesin, ben tahmin etmeye çalışmayayım. Sigara ise olmaz, kusura bakmasın.',
    },
  ),
  DESCRIPTION_PEER_EXAMPLE_4: byReader(
    {
      AR: 'تصلّي وتكرم الضيف، ولا تفقد هدوءها إذا تعطّلت السيارة في الطريق. أعيش في مدينة صغيرة وأحب أن أبقى فيها. لا يهمّني من أين أهلها، يهمّني كيف تعامل الناس.',
      ENG: "She prays, she's good with guests and she doesn't panic when the car breaks down. I live in a small town and I'd like to stay here. I don't mind where her family comes from. How she treats people, that I do mind.",
      FR: "Elle prie, elle aime recevoir et ne s'affole pas quand la voiture tombe en panne. J'habite une petite ville et j'aimerais y rester. Peu importe d'où vient sa famille, je regarde surtout comment elle traite les gens.",
      TR: 'Namazını kılan, misafiri seven, araba yolda kalınca telaşlanmayan biri. Küçük bir şehirde yaşıyorum ve burada kalmak istiyorum. Ailesinin nereli olduğuna değil, insanlara nasıl davrandığına bakarım.',
    },
    {
      AR: 'قريب من عمري، يأخذ دينه بجدّ ويأخذ الحياة ببساطة. يحب أهله ويرغب في الأطفال، وبعد عشر سنوات من الزواج يظل يسألني كل مساء كيف كان يومي.',
      ENG: 'Someone close to my age who takes his religion seriously and himself a little less so. He loves his family, wants children, and after ten years of marriage he will still ask me how my day was.',
      FR: "Quelqu'un de mon âge, qui prend sa religion au sérieux et lui-même un peu moins. Il aime sa famille, veut des enfants et, après dix ans de mariage, me demandera encore comment s'est passée ma journée.",
      TR: 'Yaşıma yakın, dinini ciddiye alan, kendini ise o kadar ciddiye almayan biri. Ailesini sever, çocuk ister ve on yıllık evliyken bile bana günümün nasıl geçtiğini sorar.',
    },
  ),
  DESCRIPTION_PEER_EXAMPLE_5: byReader(
    {
      AR: 'سيدة في الخامسة والأربعين أو أكبر، أرملة أو مطلّقة، تبحث عن السكينة والصحبة الطيبة. تحب الحديث وصلة الرحم وتعتني بصحتها. لها مني الوفاء والاحترام وبيت هادئ.',
      ENG: 'A lady of 45 or older, widowed or divorced, who is looking for company and peace. She enjoys conversation, visits her relatives and takes care of her health. I offer loyalty, respect and a quiet home.',
      FR: 'Une dame de 45 ans ou plus, veuve ou divorcée, qui cherche la paix et une présence. Elle aime discuter, voir ses proches et prendre soin de sa santé. Je lui offre fidélité, respect et une maison tranquille.',
      TR: '45 yaşında veya daha büyük, huzur ve can yoldaşı arayan bir hanımefendi. Sohbeti ve akraba ziyaretlerini sever, sağlığına dikkat eder. Ona sadakat, saygı ve sakin bir yuva sunarım.',
    },
    {
      AR: 'رجل ملتزم في الخمسين أو أكبر، طيب المعشر نظيف القلب واليد. يريد بيتاً ورفقة، لا مجرد من تطبخ له. نزور أبناءنا معاً، ونعتمر معاً إن شاء الله.',
      ENG: "A practising man of 50 or more, kind, well kept and of good character. He wants a real home, not just someone to cook for him. We would visit our children together and, insha'Allah, go on Umrah.",
      FR: "Un homme pratiquant de 50 ans ou plus, bon, soigné et bien élevé. Il veut un vrai foyer, pas seulement une cuisinière. Nous irions voir nos enfants ensemble et, incha'Allah, faire la Omra.",
      TR: '50 yaşında veya daha büyük, dindar, temiz ve güzel ahlaklı bir bey. Sadece yemek yapacak birini değil, gerçek bir yuva istesin. Çocuklarımızı birlikte ziyaret eder, nasipse umreye gideriz.',
    },
  ),
} satisfies TranslationTable;
