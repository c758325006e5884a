import type {TranslationTable} from '../TranslationEntry';

/** Texts for pictures: choosing, uploading and revealing them. */
export const albumTexts: TranslationTable = {
  AFTER_ACCEPTANCE: {general: {AR: 'بعد\nالقبول', ENG: 'After\nacceptance', FR: 'Après\nacceptation', TR: 'Kabulden\nsonra'}},
  BEFORE_ACCEPTANCE: {general: {AR: 'قبل\nالقبول', ENG: 'Before\nacceptance', FR: 'Avant\nacceptation', TR: 'Kabulden\nönce'}},
  CHANGE_PICTURE: {general: {AR: 'تغيير الصورة', ENG: 'Change picture', FR: 'Changer la photo', TR: 'Fotoğrafı değiştir'}},
  CHOOSE_UPLOAD_PICTURE_WAY: {
    general: {AR: 'تحميل صورتك', ENG: 'Upload your picture', FR: 'Ajoutez votre photo', TR: 'Fotoğrafınızı yükleyin'},
  },
  FROM_GALLERY: {general: {AR: 'معرض الصور', ENG: 'Gallery', FR: 'Galerie', TR: 'Galeri'}},
  IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_BODY: {
    general: {
      AR: 'يُرجى حذف صورة حالية لتحميل صورة جديدة',
      ENG: 'Delete an existing picture to upload a new one',
      FR: 'Supprimez une photo pour en ajouter une nouvelle',
      TR: 'Yenisini yüklemek için mevcut bir fotoğrafı sil',
    },
  },
  IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_TITLE: {
    general: {
      AR: 'لا يمكنك تحميل أكثر من %EXTRA_DATA% صور.',
      ENG: 'You cannot upload more than %EXTRA_DATA% pictures.',
      FR: 'Impossible de télécharger plus de %EXTRA_DATA% photos.',
      TR: '%EXTRA_DATA% fotoğraftan fazlasını yükleyemezsin.',
    },
  },
  IN_CASE_APPROAVED: {
    general: {AR: 'إذا استوفت', ENG: 'only if compliant with our', FR: 'si elle respecte nos', TR: 'ancak şunlara uymalı:'},
  },
  IOS_LIMITED_PICTURE: {
    general: {
      AR: 'السماح بالوصول إلى صور جديدة',
      ENG: 'Authorize access to new pictures',
      FR: "Autoriser l'accès à de nouvelles photos",
      TR: 'Yeni fotoğraflara erişim izni ver',
    },
  },
  PHOTOS_SUBTITLE: {
    general: {
      AR: 'أضف صورتك لتحظى باهتمام أكبر!',
      ENG: 'Add your photo and get noticed by more matches!',
      FR: 'Ajoutez votre photo pour vous faire remarquer !',
      TR: 'Fotoğrafınızı ekleyin, eşleşmeleriniz sizi fark etsin!',
    },
    m: {AR: 'أضف صورتك لتحظى باهتمام أكبر!'},
    f: {AR: 'أضيفي صورتك لتحظي باهتمام أكبر!'},
  },
  PHOTOS_TITLE: {general: {AR: 'الصور', ENG: 'Photos', FR: 'Photos', TR: 'Fotoğraflar'}},
};
