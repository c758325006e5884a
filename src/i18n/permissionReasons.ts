/*
 * Words the reasons that iOS shows when it asks for a permission, and hands them out for one
 * language at a time. The outer keys are the names iOS expects in Info.plist, so they must stay
 * exactly as they are; iOS ends an app that reaches for the camera, say, without the matching
 * entry. Its only import is a type, so it loads nothing else at run time.
 */
import type {languageCodes} from '../config/languages';

/**
 * The keys are the values of languageCodes, such as en and ar, not the AR and ENG used by the
 * label tables. As the type is derived, a language added there becomes required in each reason
 * here.
 */
type Texts = Record<(typeof languageCodes)[keyof typeof languageCodes], string>;

/**
 * The satisfies check at the end makes a missing translation a compile error, yet keeps the exact
 * permission names, which a plain Record annotation would widen to string. getPermissionReasons
 * needs those names for its return type. For fr, its entry for NSMicrophoneUsageDescription is
 * 'Pour enregistrer un message vocal.'
 */
const reasons = {
  NSCameraUsageDescription: {
    en: 'This lets you take a picture for your profile, or one to send.',
    ar: 'لالتقاط صورة لملفك الشخصي أو لإرسالها.',
    fr: 'Pour prendre une photo de profil ou une photo à envoyer.',
    tr: 'Profiliniz için veya göndermek üzere fotoğraf çekebilmeniz için.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'This lets you choose a picture for your profile, or one to send.',
    ar: 'لاختيار صورة لملفك الشخصي أو لإرسالها.',
    fr: 'Pour choisir une photo de profil ou une photo à envoyer.',
    tr: 'Profiliniz için veya göndermek üzere fotoğraf seçebilmeniz için.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'This lets you keep a picture from a conversation.',
    ar: 'لحفظ صورة من إحدى محادثاتك.',
    fr: "Pour enregistrer une photo d'une conversation.",
    tr: 'Bir sohbetteki fotoğrafı kaydedebilmeniz için.',
  },
  NSMicrophoneUsageDescription: {
    en: 'This lets you record a voice note.',
    ar: 'لتسجيل رسالة صوتية.',
    fr: 'Pour enregistrer un message vocal.',
    tr: 'Sesli mesaj kaydedebilmeniz için.',
  },
  NSLocationWhenInUseUsageDescription: {
    en: 'Your location lets us show you people who live near you.',
    ar: 'لنعرض عليك أشخاصاً يعيشون بالقرب منك.',
    fr: 'Pour vous présenter des personnes qui vivent près de chez vous.',
    tr: 'Size yakınınızda yaşayan kişileri gösterebilmemiz için.',
  },
  NSUserTrackingUsageDescription: {
    en: 'This shows us which of our advertisements led you here.',
    ar: 'لنعرف أيّ إعلان من إعلاناتنا عرّفك بنا.',
    fr: 'Pour savoir laquelle de nos publicités vous a fait connaître Halvira.',
    tr: 'Bizi hangi reklamımız sayesinde tanıdığınızı öğrenebilmemiz için.',
  },
} satisfies Record<string, Texts>;

/** What iOS shows beneath its question for a permission, in the phone's language. The member's own isn't known to it. */
export const getPermissionReasons = (language: keyof Texts) =>
  Object.fromEntries(Object.entries(reasons).map(([key, texts]) => [key, texts[language]])) as Record<keyof typeof reasons, string>;
