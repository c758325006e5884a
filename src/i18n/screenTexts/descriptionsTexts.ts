import type {TranslationTable} from '../TranslationEntry';

/** Texts for what members write about themselves and about the partner they hope for. */
export const descriptionsTexts: TranslationTable = {
  DESCRIBE_PARTNER_PLACEHOLDER: {
    general: {
      AR: 'صف شريك حياتك المثالي',
      ENG: 'Describe your ideal partner',
      FR: 'Décrivez votre partenaire idéal',
      TR: 'İdeal eşinizi anlatın',
    },
    m: {AR: 'صف شريكة حياتك المثالية', FR: 'Décrivez votre partenaire idéale'},
    f: {AR: 'صفي شريك حياتك المثالي', FR: 'Décrivez votre partenaire idéal'},
  },
  DESCRIBE_YOURSELF: {
    general: {AR: 'صف نفسك', ENG: 'Describe yourself', FR: 'Décrivez-vous', TR: 'Kendinizi anlatın'},
    m: {AR: 'صف نفسك'},
    f: {AR: 'صفي نفسك'},
  },
  DESCRIBE_YOURSELF_PLACEHOLDER: {
    general: {AR: 'صف نفسك', ENG: 'Describe yourself', FR: 'Décrivez-vous', TR: 'Kendinizi anlatın'},
    m: {AR: 'صف نفسك'},
    f: {AR: 'صفي نفسك'},
  },
  DESCRIBE_YOURSELF_RULE: {
    general: {
      AR: 'بين ٢٥ و٢٥٠ حرفاً',
      ENG: 'Between 25 and 250 characters',
      FR: 'Entre 25 et 250 caractères',
      TR: '25 ve 250 karakter arasında',
    },
  },
  DESCRIPTIONS_TITLE: {general: {AR: 'الوصف', ENG: 'Descriptions', FR: 'Descriptions', TR: 'Açıklamalar'}},
  DESCRIPTION_CONDITIONS: {general: {AR: 'الوصف', ENG: 'Description', FR: 'Description', TR: 'Açıklama'}},
  DESCRIPTION_MAIN_ABOUTME_BODY: {
    general: {
      AR: 'طباعك وقيمك واهتماماتك وكل ما يميّزك',
      ENG: 'Your character, your values, your interests and all that makes you special',
      FR: 'Votre caractère, vos valeurs, vos passions et tout ce qui vous rend unique',
      TR: 'Karakteriniz, değerleriniz, ilgi alanlarınız ve sizi özel kılan her şey',
    },
  },
  DESCRIPTION_MAIN_ABOUTME_TITLE: {general: {AR: 'نبذة عني', ENG: 'About me', FR: 'À propos de moi', TR: 'Hakkımda'}},
  DESCRIPTION_MAIN_ABOUT_PEER_BODY: {
    general: {
      AR: 'الصفات التي تتمناها في شريك حياتك',
      ENG: 'The qualities you hope to find in your partner',
      FR: 'Les qualités que vous espérez chez votre futur époux',
      TR: 'Eşinizde görmeyi umduğunuz özellikler',
    },
    m: {AR: 'الصفات التي تتمناها في شريكة حياتك', FR: 'Les qualités que vous espérez chez votre future épouse'},
    f: {AR: 'الصفات التي تتمنينها في شريك حياتك', FR: 'Les qualités que vous espérez chez votre futur époux'},
  },
  DESCRIPTION_MAIN_ABOUT_PEER_TITLE: {
    general: {AR: 'شريك حياتي المثالي', ENG: 'My ideal partner', FR: 'Mon partenaire idéal', TR: 'İdeal eşim'},
    m: {AR: 'شريكة حياتي المثالية', FR: 'Ma partenaire idéale'},
    f: {AR: 'شريك حياتي المثالي', FR: 'Mon partenaire idéal'},
  },
  DESCRIPTION_MAIN_BODY: {
    general: {
      AR: 'تميّز وأبدع في وصف نفسك وشريك حياتك المثالي!',
      ENG: 'Stand out and be creative by describing yourself and your ideal partner!',
      FR: 'Démarquez-vous : décrivez-vous avec créativité, ainsi que votre partenaire idéal !',
      TR: 'Kendinizi ve ideal eşinizi özgün bir dille anlatarak öne çıkın!',
    },
    m: {
      AR: 'تميّز وأبدع في وصف نفسك وشريكة حياتك المثالية!',
      FR: 'Démarquez-vous : décrivez-vous avec créativité, ainsi que votre partenaire idéale !',
    },
    f: {
      AR: 'تميّزي وأبدعي في وصف نفسك وشريك حياتك المثالي!',
      FR: 'Démarquez-vous : décrivez-vous avec créativité, ainsi que votre partenaire idéal !',
    },
  },
  DESCRIPTION_MAIN_TITLE: {general: {AR: 'كلمات تعبّر عنك', ENG: 'Your description', FR: 'Votre description', TR: 'Açıklamanız'}},
  DESCRIPTION_OWN: {general: {AR: 'وصفي لنفسي', ENG: 'My description', FR: 'Ma description', TR: 'Açıklamam'}},
  DESCRIPTION_PEER: {
    general: {AR: 'وصفي لشريك حياتي', ENG: "My partner's description", FR: 'Description de mon partenaire', TR: 'Aradığım eş'},
    m: {AR: 'وصفي لشريكة حياتي', FR: 'Description de ma partenaire'},
    f: {AR: 'وصفي لشريك حياتي', FR: 'Description de mon partenaire'},
  },
  DESCRIPTION_PEER_ABOUT_PEER_TITLE: {
    general: {AR: 'شريك حياتي المثالي', ENG: 'My ideal partner', FR: 'Mon partenaire idéal', TR: 'İdeal eşim'},
    m: {AR: 'شريك حياتي المثالي', FR: 'Mon partenaire idéal'},
    f: {AR: 'شريكة حياتي المثالية', FR: 'Ma partenaire idéale'},
  },
  DESCRIPTION_PENDING: {
    general: {
      AR: 'الوصف قيد المراجعة',
      ENG: 'Description is pending validation',
      FR: 'La description est en attente de validation',
      TR: 'Açıklama onay bekliyor',
    },
  },
  DESCRIPTION_REJECTED: {
    general: {AR: 'تم رفض الوصف', ENG: 'The description was rejected', FR: 'La description a été refusée', TR: 'Açıklama reddedildi'},
  },
  EXAMPLES: {general: {AR: 'بحاجة إلى أمثلة؟', ENG: 'Need examples?', FR: 'Des exemples ?', TR: 'Örnekler için'}},
  PEER_DESCRIPTION_PENDING: {
    general: {
      AR: 'وصف شريك حياتك المثالي قيد المراجعة',
      ENG: 'Ideal partner description is pending',
      FR: 'La description du partenaire idéal est en attente',
      TR: 'İdeal eş açıklamanız onay bekliyor',
    },
    m: {AR: 'وصف شريكة حياتك المثالية قيد المراجعة'},
    f: {AR: 'وصف شريك حياتك المثالي قيد المراجعة'},
  },
};
