// Writes the outlines that the application uses of the Phosphor icons: src/ui/icons/iconPaths.ts for the small
// icons, all of the regular weight, and src/ui/vector/symbolPaths.ts for the symbols inside the large pictures.
// The package's own components carry six weights each, which would make the bundle six times as large.
// Run: node scripts/icons.mjs && npx biome check --write src/ui
import fs from 'node:fs';

const root = new URL('..', import.meta.url);
const icons = {
  ARROW_DOWN: 'CaretDown',
  ARROW_UP: 'CaretUp',
  ARROW_LEFT: 'CaretLeft',
  ARROW_RIGHT: 'CaretRight',
  CHECK: 'Check',
  CLOSE: 'X',
  CANCEL: 'XCircle',
  DELETE: 'Trash',
  EDIT_PENCIL: 'PencilSimple',
  EXIT: 'SignOut',
  PLUS: 'Plus',
  REFRESH: 'ArrowsClockwise',
  SAVE: 'FloppyDisk',
  SEARCH: 'MagnifyingGlass',
  SEND: 'PaperPlaneRight',
  SHARE: 'ShareNetwork',
  SKIP: 'SkipForward',
  PIN: 'PushPin',
  UNPIN: 'PushPinSlash',
  CLOUD_DOWNLOAD: 'CloudArrowDown',
  CALL: 'Phone',
  HOME: 'House',
  MULTI_BUBBLE: 'ChatsCircle',
  HALVIRAS: 'Headset',
  STAR: 'Star',
  BELL: 'Bell',
  SETTINGS: 'GearSix',
  PREFERENCES: 'SlidersHorizontal',
  HELP_CIRCLE: 'Question',
  CITY_SEARCH: 'Buildings',
  HIDE_ME: 'UserCircleDashed',
  CHAT_BUBBLE: 'ChatCircle',
  MESSAGES: 'EnvelopeSimple',
  COMMENT: 'ChatText',
  SALAM: 'HandWaving',
  STICKER: 'Sticker',
  MIC: 'Microphone',
  KEYBOARD: 'Keyboard',
  IMAGE: 'Image',
  CAMERA: 'Camera',
  VIDEO: 'VideoCamera',
  PLAY: 'Play',
  PLAYED: 'PlayCircle',
  SOUND_ON: 'SpeakerHigh',
  SOUND_OFF: 'SpeakerSlash',
  DOUBLE_CHECK_LEFT: 'Checks',
  CLOCK: 'Clock',
  LOADING: 'CircleNotch',
  PROFILE: 'User',
  PROFILE_ACCEPT: 'UserCheck',
  PARTNER: 'Users',
  DESCRIPTION: 'IdentificationCard',
  LOCATION: 'MapPin',
  FLAG: 'Flag',
  AGE: 'Cake',
  WEIGHT: 'Barbell',
  HEIGHT: 'Ruler',
  LOCK: 'Lock',
  EYE_ALT: 'Eye',
  EYE_OFF_SVG: 'EyeSlash',
  FACE_ID: 'ScanSmiley',
  SHIELD: 'ShieldWarning',
  VERIFIED: 'SealCheck',
  ANONYMOUS: 'Detective',
  BLOCKED: 'Prohibit',
  ATTENTION: 'WarningCircle',
  WARNING_TRIANGLE: 'Warning',
  INFO: 'Info',
  EMOJI_SMILE: 'Smiley',
  EMOJI_QUITE: 'SmileyMeh',
  EMOJI_SAD: 'SmileySad',
  RATE: 'ThumbsUp',
  RATING: 'StarHalf',
  HEART: 'Heart',
  INSTAGRAM: 'InstagramLogo',
  X: 'XLogo',
  TIKTOK: 'TiktokLogo',
};

const symbols = {
  bell: ['Bell', 'light'],
  eye: ['Eye', 'light'],
  star: ['Star', 'light'],
  bubble: ['ChatCircleDots', 'light'],
  envelope: ['EnvelopeSimple', 'light'],
  identityCard: ['IdentificationCard', 'regular'],
  camera: ['Camera', 'regular'],
  verifiedPerson: ['UserCheck', 'regular'],
  lock: ['Lock', 'fill'],
  wrench: ['Wrench', 'fill'],
};

function outline(icon, weight) {
  const source = fs.readFileSync(new URL(`node_modules/phosphor-react-native/src/defs/${icon}.tsx`, root), 'utf8');
  const [drawing] = source.split(`'${weight}',`)[1].split('</>');
  return [...drawing.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join('');
}

function write(file, name, picks) {
  const rows = Object.entries(picks).map(([key, [icon, weight]]) => `  // ${icon}\n  ${key}:\n    '${outline(icon, weight)}',`);
  fs.writeFileSync(
    new URL(file, root),
    `// Written by scripts/icons.mjs. Shapes: Phosphor Icons, https://phosphoricons.com, MIT licence.
export const ${name} = {
${rows.join('\n')}
} as const;
`,
  );
}

const regular = Object.fromEntries(Object.entries(icons).map(([name, icon]) => [name, [icon, 'regular']]));
write('src/ui/icons/iconPaths.ts', 'iconPaths', regular);
write('src/ui/vector/symbolPaths.ts', 'symbolPaths', symbols);
