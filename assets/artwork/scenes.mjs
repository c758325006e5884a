// Every picture that is drawn here and not taken from the emoji set, by its key.
import fs from 'node:fs';
import {baby, boy, manInSuit, manOfTheGulf, manWithFullBeard, matchmaker, womanInHeadscarf, womanOfTheGulf} from './people.mjs';
import {
  arch,
  at,
  card,
  checkBadge,
  crescent,
  disc,
  emoji,
  heart,
  ink,
  lantern,
  line,
  padlock,
  picture,
  shadowed,
  sparkle,
  star,
} from './shapes.mjs';

/**
 * Read once while the module loads, so without the installed font package none of the scenes can
 * be imported. The path starts from this module and not from the working directory. As base64 the
 * font goes into the style of `AyaImage`, which thus needs no installed copy of it.
 */
const quranFont = fs.readFileSync(
  new URL('../../node_modules/@expo-google-fonts/amiri-quran/400Regular/AmiriQuran_400Regular.ttf', import.meta.url),
  'base64',
);

/**
 * A `|` in `text` starts a new row. `textY` is the baseline of the first row and each further one
 * lies 1.3 times `size` lower: with 60 and 194 the second is at 272. Each row repeats x 180 to be
 * centred again. Nothing wraps or shrinks, so the caller picks a size that fits the 292 wide
 * field. The gradient's id is the same for all wishes, so two of them inside one SVG document
 * would share the first one's colours.
 */
const wish = (text, size, colours, ornament, textY = 266) =>
  picture(
    360,
    360,
    `<linearGradient id="wish" x2=".5" y2="1"><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient>
    ${shadowed('<rect x="20" y="14" width="320" height="320" rx="92" fill="#fff"/>')}
    <rect x="34" y="28" width="292" height="292" rx="80" fill="url(#wish)"/>
    <text x="180" y="${textY}" text-anchor="middle" direction="rtl" font-family="Noto Kufi Arabic" font-weight="700" font-size="${size}" fill="#fff">${text
      .split('|')
      .map((row, index) => `<tspan x="180" dy="${index ? 1.3 * size : 0}">${row}</tspan>`)
      .join('')}</text>${ornament}`,
  );

/**
 * People are drawn in a frame 400 wide with their middle at x 200. Enlarging by 1.1 and moving by
 * -20 leaves that middle in place, as 200 * 1.1 - 20 = 200. For a `size` of 480 the whole is then
 * scaled by 1.2.
 */
const portrait = (person, size) => picture(size, size, at(0, 0, size / 400, at(-20, -34, 1.1, person)));
/**
 * The same middle, 200 * 1.4 - 80 = 200, but a stronger enlargement around y 190 in place of 340.
 * More of the shoulders falls outside the frame, which keeps the face readable in small pictures.
 */
const closePortrait = (person, size) => picture(size, size, at(0, 0, size / 400, at(-80, -76, 1.4, person)));

/**
 * Centred on the origin, like the card it lies on. The person's 400 high frame stands on the lower
 * edge: with height 328 and scale 0.86 it starts at y -180 and ends at 164, half the height.
 * Whatever reaches further down is clipped.
 */
const photo = (width, height, person, background, scale) => {
  // `#BDF1EC` at width 290 gives `photo290BDF1EC`. Two photos in one picture need different ids,
  // or both would use the first clip. The height is not part of the id, so photos that agree in
  // width and background must agree in height too.
  const id = `photo${width}${background.replace(/\W/g, '')}`;
  // The background needs no rounded corners of its own, because the clip cuts it and the person
  // alike.
  return `<clipPath id="${id}"><rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="24"/></clipPath>
  <g clip-path="url(#${id})"><rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" fill="${background}"/>
  ${at(-200 * scale, height / 2 - 400 * scale, scale, person)}</g>`;
};

/**
 * The photo is moved up by 46, which leaves a margin of 20 at the top and the sides of the card
 * and room below y 118 for two bars, in place of text, and the badge. The origin is the card's
 * centre, so callers can tilt it in place.
 */
const profileCard = (person, background) =>
  `${card(330, 460)}${at(0, -46, 1, photo(290, 328, person, background, 0.86))}
  ${line(-140, 156, 150, ink.purple, 20)}${line(-140, 192, 210, ink.lavender, 14)}${at(118, 156, 0.46, checkBadge())}`;

/**
 * The blurred backdrop reaches 40 past each edge, so its faded rim falls outside the picture, and
 * the plain rectangle below it keeps the edges opaque. The person is enlarged 1.8 times from y
 * 190: a figure that ends at 400 would stop at 910, above the lower edge, while the callers' 480
 * comes to 1054.
 */
const hidden = person =>
  picture(
    540,
    960,
    `<rect width="540" height="960" fill="#C6BFEB"/><g filter="url(#blur)">
    <rect x="-40" y="-40" width="620" height="1040" fill="url(#arch)" opacity=".55"/>${at(-180, 190, 1.8, person)}</g>`,
  );

/** Near-black pictures would be lost on the dark theme. */
const lifted = codePoints =>
  picture(
    256,
    256,
    `<filter id="lift" color-interpolation-filters="sRGB"><feColorMatrix values=".9 0 0 0 .2 0 .9 0 0 .15 0 0 .8 0 .36 0 0 0 1 0"/></filter><g filter="url(#lift)">${at(128, 128, 1, emoji(codePoints, 256))}</g>`,
  );

/** 256 wide and high. */
const family = `${at(-34, 2, 0.53, manInSuit({bottom: 500}))}${at(78, 14, 0.53, womanInHeadscarf({tone: 'olive', scarf: ['#FF9CC8', '#EE4F94'], fold: '#B92C6C', coat: '#FFD3E6', bottom: 500}))}${at(52, 110, 0.36, boy())}`;

/**
 * `height` moves just the lower part; the corners and the tail at the lower right keep their
 * shape, so small and big bubbles match. At 280 the body ends at 258 and the tip of the tail at
 * 272. Below a height of 106 the right side would run back over the upper corner.
 */
const bubble = (height, fill) =>
  picture(
    950,
    height,
    `<path fill="${fill}" d="M44 8H888C908 8 924 24 924 44V${height - 62}C924 ${height - 38} 932 ${height - 18} 946 ${height - 8}C916 ${height - 6} 896 ${height - 12} 880 ${height - 22}H44C24 ${height - 22} 8 ${height - 38} 8 ${height - 58}V44C8 24 24 8 44 8Z"/>`,
  );

/** The symbol is 256 wide, around its centre. */
const answer = (y, symbol, width, isChosen) =>
  at(
    0,
    y,
    1,
    `<rect x="-190" y="-44" width="380" height="88" rx="44" fill="${isChosen ? '#DDF8F6' : '#F2EFFF'}" stroke="${isChosen ? ink.teal : ink.lavender}" stroke-width="5"/>
    ${at(-140, 0, 60 / 256, symbol)}${line(-88, 0, width, isChosen ? ink.teal : ink.lavender, 16)}
    ${isChosen ? at(146, 0, 0.62, checkBadge()) : '<circle cx="146" r="22" stroke="#C6BFEB" stroke-width="5"/>'}`,
  );

/**
 * Five curved rows for the left page, 28 apart: the first starts at y 236, the last at 348. All
 * are joined into one path, which `quran` uses a second time for the right page.
 */
const pageLines = [0, 1, 2, 3, 4]
  .map(row => `M118 ${236 + 28 * row}C200 ${218 + 28 * row} 282 ${222 + 28 * row} 342 ${252 + 28 * row}`)
  .join('');
/**
 * The book is symmetrical about x 382, so the right page's rows are the left ones mirrored by x =
 * 764 - x: 118 becomes 646. The stand comes before the cover, which hides its upper ends. Dashes
 * of uneven length suggest words without showing any real text; their round caps add 3.5 at both
 * ends, so a gap of 11 looks like 4. The cover's path appears twice, first filled and then as a
 * gold edge, and both copies must change together.
 */
const quran = `<circle cx="382" cy="300" r="300" fill="url(#glow)" opacity=".8"/>
  <path d="M250 420L352 420L560 580H474ZM514 420H412L204 580H290Z" fill="#A8632B"/><path d="M250 420L352 420L382 444L330 482ZM204 580H290L382 510L338 478Z" fill="#C67C3C"/>
  <path d="M382 214C310 152 170 146 58 182V432C170 398 310 404 382 462C454 404 594 398 706 432V182C594 146 454 152 382 214Z" fill="#0E8F86"/>
  <path d="M382 214C310 152 170 146 58 182V432C170 398 310 404 382 462C454 404 594 398 706 432V182C594 146 454 152 382 214Z" stroke="url(#goldShine)" stroke-width="7" stroke-linejoin="round"/>
  <path d="M382 204C316 148 186 138 82 168V404C186 376 316 386 382 440Z" fill="#FFFDF6"/><path d="M382 204C448 148 578 138 682 168V404C578 376 448 386 382 440Z" fill="#FFF6E2"/>
  <path d="M382 204V440" stroke="#E2CFA2" stroke-width="7"/>
  <path d="M362 222C302 178 192 166 100 190V384C192 364 302 372 362 410ZM402 222C462 178 572 166 664 190V384C572 364 462 372 402 410Z" stroke="url(#goldShine)" stroke-width="5" stroke-linejoin="round"/>
  <g stroke="#7C6FB0" stroke-width="7" stroke-linecap="round" stroke-dasharray="34 11 52 12 20 10" opacity=".75"><path d="${pageLines}"/><g transform="translate(764 0) scale(-1 1)"><path d="${pageLines}"/></g></g>
  ${at(96, 96, 1, sparkle())}${at(668, 88, 1.3, sparkle())}${at(560, 46, 0.7, sparkle())}${at(210, 52, 0.7, sparkle())}`;

/**
 * Drawn in the coordinates of the person it sits on, with its middle at x 200. It has to be joined
 * to `matchmaker` inside the same `at`, after her, or it would miss the head or lie behind it.
 */
const policeCap = `<path d="M116 124C104 84 146 44 200 44C254 44 296 84 284 124C256 108 144 108 116 124Z" fill="#25345E"/>
  <path d="M124 118C150 100 250 100 276 118L272 140C248 124 152 124 128 140Z" fill="#0D1F3C"/><path d="M136 138C160 120 240 120 264 138C240 150 160 150 136 138Z" fill="#16264A"/>${at(200, 82, 0.5, star('url(#goldShine)'))}`;

/**
 * The middle line of the left sleeve, from the shoulder down to the hand; its thickness comes from
 * the strokes in `arm`.
 */
const sleeve = 'M74 452C78 548 120 566 172 522';
/**
 * Flips markup within the 400 wide frame of a person: x becomes 400 - x, so the shoulder at 74
 * lands at 326.
 */
const mirrored = content => `<g transform="translate(400 0) scale(-1 1)">${content}</g>`;
/**
 * The same line is stroked 74 wide and then 66 wide, which leaves a darker edge of 4 on both
 * sides. The hand comes last to cover the end of the sleeve. It reaches x 209, past the middle, so
 * it overlaps its mirrored twin by 18.
 */
const arm = `<path d="${sleeve}" stroke="#C6BFEB" stroke-width="74" stroke-linecap="round"/><path d="${sleeve}" stroke="#DCD2FC" stroke-width="66" stroke-linecap="round"/><ellipse cx="182" cy="516" rx="27" ry="23" fill="#F6CDAA"/>`;
/**
 * The heart is painted after both arms and so lies in front of the hands. The arms are below y
 * 400, which is why `HalviraTall` asks for a figure that goes down to 900; as with the cap, figure
 * and arms must share one `at`.
 */
const heldHeart = `${arm}${mirrored(arm)}${at(200, 470, 1.2, heart())}`;

/**
 * Laid out for 400 and scaled to `size`. The radius of 198 leaves 2 free at each side. The
 * content's middle, x 200, comes to the centre of the disc, and its y 186 as well, so a person
 * sits 14 lower than exactly centred.
 */
const onDisc = (size, fill, content) => picture(size, size, at(size / 2, size / 2, size / 400, disc(198, fill, at(-200, -186, 1, content))));

/**
 * The arches stand at x 190 and 850, the same as the two profile cards of the banner that are
 * painted over them. Their feet at y 470 lie below the 430 high banner and are cut off by its
 * clip.
 */
const serviceRoom = `${at(190, 470, 1, arch(300, 410, 'rgba(255,255,255,.1)'))}${at(850, 470, 1, arch(300, 410, 'rgba(255,255,255,.1)'))}`;

/**
 * All pictures are built once, while the module loads, so an error in one stops the import of them
 * all. Within a picture the order of the parts is the order of painting: what has to lie in front
 * comes later. Ids such as `grey` occur in more than one picture, and clips, filters and gradients
 * are found by id, so an id must be unique within its own picture. Figures that should run off the
 * lower edge get a larger `bottom`: in `TutorialOne`, 640 * 1.16 + 232 is about 974, past the
 * height of 960.
 */
export const scenes = {
  TutorialOne: picture(
    880,
    960,
    `${at(440, 960, 1, arch(760, 930, 'url(#arch)'))}${at(440, 960, 1, arch(640, 830, 'url(#archInside)'))}
    ${[110, 770].map(x => at(x, 24, 0.8, lantern(60) + at(0, 0, 0.4, star(ink.gold)))).join('')}
    ${at(440, 232, 1.3, heart())}${at(352, 166, 0.9, sparkle())}${at(530, 160, 0.7, sparkle())}
    ${at(24, 232, 1.16, manInSuit({bottom: 640}))}${at(396, 262, 1.1, womanInHeadscarf({bottom: 640, coat: '#FFB8D8'}))}`,
  ),
  TutorialTwo: picture(
    600,
    600,
    `${at(
      300,
      316,
      1,
      card(
        350,
        440,
        `<clipPath id="private"><rect x="-155" y="-200" width="310" height="400" rx="20"/></clipPath>
      <g clip-path="url(#private)"><rect x="-155" y="-200" width="310" height="400" fill="#C6BFEB"/><g filter="url(#blur)">${at(-210, -150, 1.05, womanInHeadscarf())}</g></g>`,
      ),
    )}
    ${at(300, 448, 1, `${shadowed('<circle r="84" fill="#fff"/>')}${at(0, -10, 1, padlock())}`)}
    ${at(452, 150, 1.05, checkBadge('url(#heart)'))}${at(126, 170, 0.9, sparkle('#fff'))}${at(498, 420, 1, sparkle('#fff'))}`,
  ),
  TutorialThree: picture(
    900,
    690,
    `${at(176, 376, 1, card(290, 410, `${at(-40, -70, 1, emoji('1f393', 150))}${line(-110, 60, 130)}${line(-110, 100, 90, ink.mist)}`), -9)}
    ${at(724, 376, 1, card(290, 410, `${at(40, -70, 1, emoji('1f3e1', 150))}${line(-20, 60, 130)}${line(20, 100, 90, ink.mist)}`), 9)}
    ${at(
      450,
      350,
      0.96,
      card(
        440,
        600,
        `${line(-150, -236, 300, ink.purple, 22)}${line(-100, -196, 200, ink.lavender, 16)}
      ${answer(-106, emoji('1f54c', 256), 170, true)}${answer(4, emoji('1f4d6', 256), 130, false)}${answer(114, disc(140, '#E6E2F7', at(-115, -100, 0.92, family)), 190, false)}
      <rect x="-190" y="196" width="380" height="62" rx="31" fill="url(#purpleShine)"/>${line(-60, 227, 120, '#fff', 14)}`,
      ),
    )}
    ${at(112, 92, 1.1, heart())}${at(794, 96, 1.3, sparkle())}${at(846, 190, 0.7, sparkle('url(#purpleShine)'))}`,
  ),
  TutorialFour: picture(
    880,
    960,
    `${at(246, 380, 1.1, profileCard(manOfTheGulf(), '#BDF1EC'), -8)}${at(634, 424, 1.1, profileCard(womanInHeadscarf({tone: 'olive', scarf: ['#FF9CC8', '#EE4F94'], fold: '#B92C6C'}), '#E6E2F7'), 8)}
    ${at(440, 560, 1, shadowed('<circle r="104" fill="#fff"/>'))}${at(440, 566, 1.4, heart())}
    ${at(440, 110, 1.3, sparkle())}${at(70, 60, 0.8, sparkle('url(#tealShine)'))}${at(800, 90, 0.8, heart())}${at(560, 60, 0.4, heart())}`,
  ),
  halviraIcon: picture(480, 480, at(-24, -16, 1.32, matchmaker({withPin: false}))),
  HalviraTall: picture(625, 1400, at(52, 260, 1.3, matchmaker({withPin: false, bottom: 900}) + heldHeart)),
  AvatarHalvobeGCC: onDisc(320, 'url(#tealShine)', matchmaker({withPin: false})),
  HalviraPolice: picture(400, 400, `${at(-6, -8, 1, matchmaker({bottom: 440}) + policeCap)}${at(318, 318, 1, emoji('1f6e1-fe0f', 150))}`),
  HalviraReviewIcon: picture(
    400,
    400,
    `${at(0, 40, 0.9, matchmaker())}${at(276, 66, 1, card(216, 96, [-64, 0, 64].map(x => at(x, 0, 1, emoji('2b50', 56))).join(''), '#fff', 40))}
    <path d="M216 100L200 136L252 110Z" fill="#F1EDFF"/>`,
  ),
  PopupHalvirasHeader: picture(
    480,
    480,
    `${at(240, 250, 1, disc(214, 'url(#blush)', at(-216, -208, 1.08, matchmaker({withHeadset: true, withPin: false}))))}${at(412, 92, 1.1, heart())}${at(66, 92, 1.1, sparkle())}`,
  ),
  HireAHalviraHeaderImage: picture(
    1040,
    430,
    `<clipPath id="banner"><rect width="1040" height="430" rx="44"/></clipPath><g clip-path="url(#banner)"><rect width="1040" height="430" fill="url(#arch)"/>${serviceRoom}
    ${at(190, 232, 0.7, profileCard(manInSuit(), '#BDF1EC'), -7)}${at(850, 232, 0.7, profileCard(womanOfTheGulf(), '#FCCAE3'), 7)}
    ${at(304, 26, 1.08, matchmaker({withHeadset: true, withPin: false}))}
    ${at(350, 96, 0.7, heart())}${at(690, 96, 0.7, heart())}${at(60, 60, 0.9, sparkle())}${at(990, 380, 0.9, sparkle())}</g>`,
  ),
  HireAHalviraMiniHeaderImage: onDisc(240, 'url(#blush)', matchmaker({withHeadset: true, withPin: false})),
  HalviraCCIcon: picture(400, 400, `${at(-10, 20, 0.95, matchmaker())}${at(324, 84, 1, emoji('1f4a1', 132))}`),
  HalviraBrideCCIcon: picture(
    400,
    400,
    `${at(-26, 84, 0.72, manInSuit({suit: ['#4A4068', '#221A3A']}))}${at(140, 100, 0.7, womanInHeadscarf({scarf: ['#FFFFFF', '#E6E2F7'], fold: '#C6BFEB', coat: '#EADDF8', trim: '#F7B11B'}))}${at(198, 62, 0.95, heart())}${at(300, 66, 0.7, sparkle())}${at(92, 60, 0.5, sparkle())}`,
  ),
  HalviraCsrCCIcon: picture(
    400,
    400,
    `${at(-10, 20, 0.95, matchmaker({withHeadset: true}))}${at(326, 74, 1, emoji('1f4ac', 136))}${at(326, 70, 0.5, heart())}`,
  ),
  AlkoraanImage: picture(765, 600, quran),
  AyaImage: picture(
    930,
    300,
    `<style>@font-face{font-family:"Amiri Quran";src:url(data:font/ttf;base64,${quranFont})}</style>
    <g font-family="Amiri Quran" font-size="63" fill="#2A1F6B" stroke="#2A1F6B" stroke-width=".8" text-anchor="middle" direction="rtl">
    <text x="465" y="112">﴿ وَمِنْ آيَاتِهِ أَنْ خَلَقَ لَكُم مِّنْ أَنفُسِكُمْ أَزْوَاجًا</text>
    <text x="465" y="244">لِّتَسْكُنُوا إِلَيْهَا وَجَعَلَ بَيْنَكُم مَّوَدَّةً وَرَحْمَةً ﴾</text></g>`,
  ),
  Ajax: picture(
    256,
    256,
    '<circle cx="128" cy="128" r="84" stroke="#C6BFEB" stroke-width="22"/><path d="M128 44A84 84 0 0 1 212 128" stroke="#7F68E8" stroke-width="22" stroke-linecap="round"/>',
  ),
  StickersNone: picture(
    256,
    256,
    '<path d="M76 28H180A48 48 0 0 1 228 76V150L150 228H76A48 48 0 0 1 28 180V76A48 48 0 0 1 76 28Z" fill="#C6BFEB"/><path d="M228 150H190A40 40 0 0 0 150 190V228Z" fill="#7F68E8"/><circle cx="96" cy="104" r="11" fill="#583ECC"/><circle cx="158" cy="104" r="11" fill="#583ECC"/><path d="M100 150H140" stroke="#583ECC" stroke-width="12" stroke-linecap="round"/>',
  ),
  StickersCategoryFour1: wish('السلام|عليكم', 60, ['#8E78EE', '#583ECC'], at(180, 88, 1, emoji('1f54a-fe0f', 96)), 194),
  StickersCategoryFour2: wish('ما شاء الله', 47, ['#FFC94F', '#F09A00'], at(180, 132, 1, emoji('2728', 140))),
  StickersCategoryFour3: wish('إن شاء الله', 47, ['#4FDDD3', '#129B93'], at(180, 130, 1, emoji('1f319', 136))),
  StickersCategoryFour4: wish('الحمد لله', 56, ['#FF8BBF', '#E93F87'], at(180, 130, 1, emoji('1f338', 138))),
  StickersCategoryFour5: wish('بارك الله|فيك', 54, ['#5BC98B', '#1F8A57'], at(180, 86, 1, emoji('1f33f', 96)), 190),
  StickersCategoryFour6: wish('جزاك الله|خيرًا', 54, ['#6FA8FF', '#2E62D9'], at(180, 86, 1, emoji('1f490', 100)), 190),
  StickersCategoryFour7: wish(
    'رمضان كريم',
    42,
    ['#5A48B8', '#241A5E'],
    `${at(180, 28, 0.78, lantern(22))}${at(96, 130, 0.8, crescent())}${at(268, 116, 0.8, sparkle())}`,
  ),
  StickersCategoryFour8: wish('عيد مبارك', 50, ['#FF9E7A', '#EE5A5A'], at(180, 130, 1, emoji('1f54c', 144))),
  StickersCategoryFour9: wish('آمين', 76, ['#A08BF8', '#6A50DC'], at(180, 126, 1, emoji('1f932', 144)), 272),
  Category4: picture(256, 256, at(128, 2, 1.08, lantern(20))),
  NewAvatarMale: portrait(manInSuit(), 480),
  NewAvatarFemale: portrait(womanInHeadscarf(), 480),
  NewAvatarMaleGCC: portrait(manOfTheGulf(), 480),
  NewAvatarFemaleGCC: portrait(womanOfTheGulf(), 480),
  NewAvatarMaleSmall: closePortrait(manInSuit(), 200),
  NewAvatarFemaleSmall: closePortrait(womanInHeadscarf(), 200),
  NewAvatarMaleGCCSmall: closePortrait(manOfTheGulf(), 200),
  NewAvatarFemaleGCCSmall: closePortrait(womanOfTheGulf(), 200),
  BlurMaleImage: hidden(manInSuit({bottom: 480})),
  BlurFemaleImage: hidden(womanInHeadscarf({bottom: 480})),
  MessageBubbleSmall: bubble(280, '#F2EFFF'),
  MessageBubbleBig: bubble(500, '#F2EFFF'),
  MessageBubbleSmallDark: bubble(280, '#383247'),
  MessageBubbleBigDark: bubble(500, '#383247'),
  RectangleWithOpacity: picture(720, 56, '<rect width="720" height="56" fill="url(#fade)"/>'),
  ThumbsUpInactive: picture(
    256,
    256,
    `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)" opacity=".5">${at(128, 128, 1, emoji('1f44d', 256))}</g>`,
  ),
  ThumbsDownInactive: picture(
    256,
    256,
    `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)" opacity=".5">${at(128, 128, 1, emoji('1f44e', 256))}</g>`,
  ),
  CardQuizAnswerIconPaws: lifted('1f43e'),
  CardQuizAnswerIconGraduationCap: lifted('1f393'),
  CardQuizAnswerIconSkinTone: picture(
    256,
    256,
    `${at(76, 140, 1, emoji('1f91a-1f3fb', 150), -24)}${at(180, 140, 1, emoji('1f91a-1f3ff', 150), 24)}${at(128, 122, 1, emoji('1f91a-1f3fd', 170))}`,
  ),
  QuizAnswerIconTribesman: closePortrait(manOfTheGulf({tone: 'brown'}), 256),
  QuizAnswerIconFamily: picture(256, 256, family),
  QuizAnswerIconMan: closePortrait(manInSuit({tone: 'olive', suit: ['#2AA79F', '#11726C']}), 256),
  QuizAnswerIconWoman: closePortrait(womanInHeadscarf({scarf: ['#FF9CC8', '#EE4F94'], fold: '#B92C6C', coat: '#FFD3E6'}), 256),
  QuizAnswerIconHijab: closePortrait(womanInHeadscarf({tone: 'olive'}), 256),
  QuizAnswerIconBeard: closePortrait(manWithFullBeard(), 256),
  QuizAnswerIconBaby: picture(256, 256, baby()),
  CheckLight: picture(256, 256, at(128, 128, 2.9, checkBadge('url(#purpleShine)'))),
  CheckDark: picture(256, 256, at(128, 128, 2.9, checkBadge())),
  MessageWithCheckIcon: picture(256, 256, `${at(122, 128, 1, emoji('2709-fe0f', 224))}${at(198, 190, 1.1, checkBadge())}`),
  NewInstagramIcon: picture(
    256,
    256,
    '<linearGradient id="insta" x1="0" y1="1" x2="1" y2="0"><stop stop-color="#FEC053"/><stop offset=".45" stop-color="#F2435F"/><stop offset="1" stop-color="#8A3AC8"/></linearGradient><rect x="20" y="20" width="216" height="216" rx="56" fill="url(#insta)"/><rect x="62" y="62" width="132" height="132" rx="40" stroke="#fff" stroke-width="15"/><circle cx="128" cy="128" r="31" stroke="#fff" stroke-width="15"/><circle cx="167" cy="89" r="9" fill="#fff"/>',
  ),
};
