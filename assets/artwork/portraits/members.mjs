// The members and matchmakers of the development server: a look for each, then what changes from picture to picture.
const skin = {porcelain: '#f4d3bb', light: '#efc7a4', fair: '#e6b48c', olive: '#d6a074', tan: '#c68d5f', brown: '#a9714a', deep: '#855437', dark: '#64402c'};
/**
 * The looks hold the colour itself, not the key, so a colour may also be written out in a look, as
 * the skin of 1024 is. Each must have the form of a hash and six hex digits, because the drawing
 * tools cut it into pairs: '#fff' would leave nothing for the third pair and give NaN. The hair
 * colour reaches further than the hair: brows, beards and women's lash lines are mixed from it, so
 * changing one value here changes all of these for every look that uses it.
 */
const hair = {black: '#211b1f', soft: '#33262a', brown: '#4d3427', chestnut: '#70452b', red: '#9a4f2c', grey: '#8b8784'};

/**
 * Spread first into a look, so that the look's own values win. `isWoman` false selects the
 * defaults in the head: brows 8 thick with an arch of 5, lips with a fullness of 7, a neck 44 wide
 * to each side and a thinner lash line. It brings no hair colour, so each man's look has to give
 * `hair`, even the bald one, whose brows, beard and lines at the temples depend on it. Without it
 * the colour functions would fail on an undefined value.
 */
const man = {isWoman: false};
/**
 * Brings a hair colour as well, because brows and lash lines are mixed from it even when a scarf
 * hides the hair. 1002 and 1014 rely on this default; the other women set their own `hair`, which
 * wins because it comes after the spread. `isWoman` true selects brows 5 thick with an arch of 8,
 * lips with a fullness of 9, a neck 34 wide to each side, a stroke at the outer end of the lashes
 * and stronger colour on the cheeks.
 */
const woman = {isWoman: true, hair: hair.soft};

/**
 * The key is the member's number. The first entry of a list is the full look; later ones hold only
 * changes, so an entry moved to the front would lack skin, age and eyes. `wrap: undefined` in 1024
 * takes away what the first picture had. Later entries write a changed `mouth` out anew, repeating
 * `full` and `y`. Values depend on each other: in 1022 the chin ends at 102 instead of 107 for a
 * round face, and the mouth stands at 69 instead of 74, both 5 higher. `style` must be a key of
 * `hairStyles`, or no hair is drawn.
 */
export const members = {
  // Yusuf, 32, a physics teacher in Manchester
  1001: [
    {...man, age: 32, skin: skin.brown, hair: hair.black, shape: 'oval', style: 'quiff', beard: {kind: 'full', length: 3, density: 0.88}, glasses: {kind: 'square', colour: '#33241f'}, mouth: {smile: 'open', wide: 29}, eyes: {open: 10, smile: 0.15}, brows: {thick: 9}, nose: {wide: 15, end: 48}, wears: ['sweater', '#2f4f78', '#f4f1ea'], place: ['books'], lean: -3, turn: 2},
    {wears: ['jacket', '#6a5844', '#dfe8f0'], place: ['street', '#b8694d'], mouth: {wide: 28}, lean: 3, turn: -3},
  ],
  // Maryam, 28, an architect in Cairo
  1002: [
    {...woman, age: 28, skin: skin.fair, shape: 'oval', iris: '#5a3a1e', eyes: {wide: 18.5, open: 12, tilt: 2}, brows: {thick: 5.5, arch: 9}, nose: {wide: 12, end: 45, bridge: 0.15}, mouth: {wide: 26, full: 10}, scarf: {colour: '#d98293', kind: 'draped'}, wears: ['coat', '#8a3f5c'], place: ['arches', '#e6bd92'], lean: 3, turn: 2},
    {scarf: {colour: '#f1e4d4', kind: 'draped', under: '#d5b79c'}, wears: ['plain', '#456f7c'], place: ['window'], mouth: {smile: 'open', wide: 27, full: 10}, lean: -4, turn: -3},
  ],
  // Omar, 35, repairs boats in Alexandria
  1003: [
    {...man, age: 37, skin: skin.tan, hair: hair.black, shape: 'square', style: 'curly', beard: {kind: 'full', length: 15}, eyes: {wide: 16, open: 8.5, smile: 0.25}, brows: {thick: 10, arch: 4}, nose: {wide: 17, end: 50, bridge: 0.3}, mouth: {smile: 'open', wide: 30}, wears: ['polo', '#e9e2d2'], place: ['sea'], lean: 3, turn: -3},
    {wears: ['sweater', '#2f5d62'], place: ['evening'], mouth: {wide: 28}, lean: -2, turn: 3},
  ],
  // Aisha, 30, a paediatric nurse in London
  1004: [
    {...woman, age: 30, skin: skin.dark, hair: hair.black, shape: 'round', iris: '#3a2015', eyes: {wide: 18, open: 12}, brows: {thick: 5.5, arch: 9}, nose: {wide: 18, end: 45}, mouth: {smile: 'open', wide: 30, full: 12}, lips: '#a4434c', scarf: {colour: '#e5a02f', kind: 'wrapped', print: ['wax', '#9c3a24']}, wears: ['embroidered', '#c4602d', '#f6d27a'], place: ['garden', '#7fae8a'], lean: -4, turn: 2},
    {scarf: {colour: '#2f8a86', kind: 'draped'}, wears: ['blouse', '#f2ede2', '#2f8a86'], place: ['studio', '#f0b98f'], mouth: {wide: 28, full: 12}, lean: 3, turn: -2},
    {scarf: {colour: '#f4efe6', kind: 'wrapped'}, wears: ['hoodie', '#c44e5c'], place: ['street', '#a85f4a'], lean: 4, turn: 4},
  ],
  // Kemal, 29, writes software in Istanbul
  1005: [
    {...man, age: 29, skin: skin.light, hair: hair.chestnut, shape: 'long', style: 'parted', iris: '#6f7d45', beard: {kind: 'moustache'}, eyes: {wide: 17, open: 10.5}, brows: {thick: 7}, nose: {wide: 14, end: 49, bridge: 0.28}, mouth: {smile: 'open', wide: 29, y: 76}, wears: ['jacket', '#4b566b', '#f0ece4'], place: ['sea', '#4f7fa0'], lean: 2, turn: -4},
  ],
  // Zeynep, 27, a primary school teacher in Bursa
  1006: [
    {...woman, age: 27, skin: skin.porcelain, hair: hair.brown, shape: 'heart', iris: '#5e8a8c', eyes: {wide: 18, open: 12.5, tilt: 1}, brows: {thick: 4.5, arch: 7}, nose: {wide: 11, end: 43, bridge: 0.12}, mouth: {smile: 'open', wide: 26, full: 8}, scarf: {colour: '#6fb0c2', kind: 'wrapped', print: ['flowers', '#f7fbfb']}, wears: ['coat', '#e9dcc6'], place: ['mountains'], lean: 4, turn: 3},
    {scarf: {colour: '#c9a7cf', kind: 'draped'}, wears: ['plain', '#57486e'], place: ['books'], mouth: {wide: 25, full: 8}, lean: -3, turn: -3},
  ],
  // Karim, 34, a baker in Lyon
  1007: [
    {...man, age: 34, skin: skin.olive, hair: hair.soft, shape: 'broad', style: 'cropped', beard: {kind: 'full', length: 8}, eyes: {wide: 16, open: 9, smile: 0.3}, brows: {thick: 9, arch: 6}, nose: {wide: 18, end: 48}, mouth: {smile: 'open', wide: 32}, wears: ['shirt', '#f1ece2'], place: ['cafe'], lean: -4, turn: 2},
  ],
  // Abdullah, 38, a dentist in Riyadh
  1009: [
    {...man, age: 39, skin: skin.tan, hair: hair.black, shape: 'oval', style: 'headdress', cap: ['red'], beard: {kind: 'full', length: 2, density: 0.92}, eyes: {wide: 16.5, open: 9.5}, brows: {thick: 9, arch: 6}, nose: {wide: 15, end: 50, bridge: 0.28}, mouth: {wide: 28}, wears: ['thobe', '#f3f1ec'], place: ['dunes'], turn: 2},
    {cap: ['white'], place: ['window', '#d8c9b2'], mouth: {smile: 'open', wide: 28}, lean: 2, turn: -3},
  ],
  // Noura, 26, a graphic designer in Jeddah
  1010: [
    {...woman, age: 26, skin: skin.olive, hair: hair.black, shape: 'oval', face: {chin: 23}, iris: '#3d2415', eyes: {wide: 19.5, open: 12, tilt: 3}, brows: {thick: 6.5, arch: 10}, nose: {wide: 12, end: 46}, mouth: {wide: 25, full: 10.5}, lips: '#b5525f', scarf: {colour: '#2e2b36', kind: 'loose'}, wears: ['embroidered', '#2b2933', '#c9a661'], place: ['sea', '#5da3b5'], lean: -3, turn: -3},
  ],
  // Bilal, 36, a firefighter in Dearborn
  1011: [
    {...man, age: 36, skin: skin.deep, hair: hair.black, shape: 'square', style: 'kufi', cap: ['#f0e8d8', '#a8402f'], beard: {kind: 'full', length: 12}, eyes: {wide: 16.5, open: 9.5, smile: 0.2}, brows: {thick: 8}, nose: {wide: 20, end: 47}, mouth: {smile: 'open', wide: 32, full: 9}, wears: ['shirt', '#9b3a32'], place: ['garden', '#8fae62'], lean: 3, turn: 2},
    {style: 'tightCurls', wears: ['polo', '#2b3f63'], place: ['studio', '#c5d3dc'], mouth: {wide: 30, full: 9}, turn: -3},
  ],
  // Hana, 33, studies rivers; from Sarajevo
  1012: [
    {...woman, age: 33, skin: skin.porcelain, hair: hair.red, shape: 'long', style: 'bun', iris: '#5d8a5c', eyes: {wide: 17, open: 11}, brows: {thick: 4.5, arch: 6}, nose: {wide: 12, end: 48}, mouth: {smile: 'open', wide: 28, full: 7.5}, glasses: {kind: 'round', colour: '#7a4a35', thick: 3.2}, wears: ['sweater', '#4f7a5c'], place: ['mountains', '#6f9a9a'], lean: 4, turn: 3, near: 1.08, y: 246},
    {style: 'long', wears: ['shirt', '#d6a64a'], place: ['garden', '#6f9f63'], mouth: {wide: 27, full: 7.5}, near: 1.2, y: 232, lean: -3, turn: -2},
  ],
  // Idris, 31, a sound engineer in Casablanca
  1013: [
    {...man, age: 31, skin: skin.brown, hair: hair.black, shape: 'heart', style: 'curly', beard: {kind: 'goatee', length: 5, density: 0.9}, eyes: {wide: 17.5, open: 10.5}, brows: {thick: 8, arch: 7}, nose: {wide: 16, end: 46}, mouth: {wide: 27, full: 8}, wears: ['hoodie', '#d9a441'], place: ['tiles', '#3a6ea5'], lean: -5, turn: -4},
  ],
  // Salma, 29, restores mosaics in Fez
  1014: [
    {...woman, age: 29, skin: skin.tan, shape: 'round', iris: '#6b4423', eyes: {wide: 18, open: 11, smile: 0.2}, brows: {thick: 6, arch: 8}, nose: {wide: 14, end: 44}, mouth: {smile: 'open', wide: 30, full: 9.5}, scarf: {colour: '#17858c', kind: 'draped', pin: [84, 62]}, wears: ['embroidered', '#e9dfcc', '#17858c'], place: ['tiles', '#b5543c'], lean: 3, turn: -2},
    {scarf: {colour: '#c96a4a', kind: 'wrapped', print: ['stripes', '#f7dcae']}, wears: ['plain', '#3f5f54'], place: ['street', '#e0a06c'], mouth: {wide: 28, full: 9.5}, lean: -4, turn: 3},
  ],
  // Hamza, 33, an accountant in Amman
  1015: [
    {...man, age: 33, skin: skin.fair, hair: hair.brown, shape: 'round', style: 'parted', iris: '#6d4a2a', eyes: {wide: 16.5, open: 10}, brows: {thick: 7.5}, nose: {wide: 15, end: 46}, mouth: {smile: 'open', wide: 30}, beard: {kind: 'full', length: 0, density: 0.2}, wears: ['shirt', '#7d9160'], place: ['mountains', '#a58a6a'], lean: 3, turn: 3},
  ],
  // Lina, 30, a translator in Amman
  1016: [
    {...woman, age: 30, skin: skin.fair, hair: hair.brown, shape: 'oval', style: 'long', iris: '#7a5a2c', eyes: {wide: 18, open: 11.5, tilt: 2}, brows: {thick: 5.5, arch: 8}, nose: {wide: 13, end: 47}, mouth: {wide: 27, full: 9}, wears: ['blouse', '#b5484d', '#f4d9c8'], place: ['blossom', '#fbf3df'], lean: -4, turn: 3},
  ],
  // Emre, 37, a carpenter in Cologne
  1017: [
    {...man, age: 42, skin: skin.light, hair: hair.grey, shape: 'long', style: 'wavy', iris: '#5c7f95', beard: {kind: 'full', length: 10, grey: 0.3}, eyes: {wide: 16, open: 9, smile: 0.25}, brows: {thick: 8, arch: 4}, nose: {wide: 16, end: 50}, mouth: {wide: 27}, glasses: {kind: 'round', colour: '#4a3a32', thick: 3.4}, wears: ['shirt', '#a8543a'], place: ['window', '#dcc3a2'], lean: 3, turn: -3},
    {wears: ['sweater', '#5b6b52'], place: ['sea', '#5f8f8a'], mouth: {smile: 'open', wide: 28}, lean: -3, turn: 3},
  ],
  // Elif, 25, studies medicine in Berlin
  1018: [
    {...woman, age: 25, skin: skin.light, hair: hair.black, shape: 'heart', iris: '#4a2f1c', eyes: {wide: 18.5, open: 12.5}, brows: {thick: 6, arch: 6}, nose: {wide: 12, end: 44}, mouth: {smile: 'open', wide: 28, full: 8.5}, glasses: {kind: 'round', colour: '#b98d4a', thick: 2.8}, scarf: {colour: '#f0e3cd', kind: 'draped'}, wears: ['coat', '#d9a13b'], place: ['evening'], lean: 4, turn: 2},
  ],
  // Faisal, 40, Kuwait City
  1019: [
    {...man, age: 41, skin: skin.olive, hair: hair.black, shape: 'broad', style: 'headdress', cap: ['white'], beard: {kind: 'goatee', length: 4, density: 0.95}, eyes: {wide: 16, open: 8.5}, brows: {thick: 10, arch: 5}, nose: {wide: 17, end: 50, bridge: 0.3}, mouth: {wide: 29}, wears: ['thobe', '#e8e2d4'], place: ['evening'], turn: -3},
  ],
  // Reem, 34, Dubai
  1020: [
    {...woman, age: 34, skin: skin.fair, hair: hair.black, shape: 'long', iris: '#6a4a2a', eyes: {wide: 19, open: 10.5, tilt: 3}, brows: {thick: 6, arch: 10}, nose: {wide: 13, end: 48, bridge: 0.25}, mouth: {wide: 27, full: 10}, lips: '#a63f55', scarf: {colour: '#5d4674', kind: 'loose'}, wears: ['embroidered', '#44345a', '#e3c583'], place: ['arches', '#d8c4b0'], lean: 2, turn: 3},
    {scarf: {colour: '#e8ddd2', kind: 'loose'}, wears: ['plain', '#c7b19c'], place: ['dunes'], mouth: {smile: 'open', wide: 28, full: 10}, lean: -3, turn: -3},
  ],
  // Rizal, 28, Kuala Lumpur
  1021: [
    {...man, age: 28, skin: skin.tan, hair: hair.black, shape: 'round', style: 'songkok', eyes: {wide: 16.5, open: 7.8, tilt: 2}, brows: {thick: 6.5, arch: 4, height: 21}, nose: {wide: 17, end: 42, bridge: 0.12}, mouth: {smile: 'open', wide: 30}, wears: ['batik', '#1f7a6c', '#f1d993'], place: ['garden', '#8cc08a'], lean: -3, turn: 2},
  ],
  // Siti, 27, Bandung
  1022: [
    {...woman, age: 27, skin: skin.olive, hair: hair.black, shape: 'round', face: {end: 102}, iris: '#33201a', eyes: {wide: 17, open: 9, tilt: 2}, brows: {thick: 4.5, arch: 6, height: 22}, nose: {wide: 15, end: 40, bridge: 0.1}, mouth: {smile: 'open', wide: 28, full: 8.5, y: 69}, scarf: {colour: '#a9c98a', kind: 'long', pin: [0, 112]}, wears: ['plain', '#78985a'], place: ['blossom', '#f7b6c6'], lean: 4, turn: -2},
    {scarf: {colour: '#e99c7f', kind: 'wrapped'}, wears: ['blouse', '#fbf3e6', '#e99c7f'], place: ['mountains', '#5f9a78'], mouth: {wide: 26, full: 8.5, y: 69}, lean: -4, turn: 3},
  ],
  // Mamadou, 39, Dakar
  1023: [
    {...man, age: 41, skin: skin.dark, hair: hair.black, shape: 'long', style: 'bald', beard: {kind: 'full', length: 4, density: 0.9, grey: 0.12}, eyes: {wide: 16.5, open: 9.5}, brows: {thick: 7}, nose: {wide: 20, end: 48}, mouth: {smile: 'open', wide: 32, full: 10}, glasses: {kind: 'square', colour: '#c9a25a', thick: 3.2}, wears: ['embroidered', '#2f64a8', '#f4e3b3'], place: ['studio', '#eab768'], lean: 2, turn: 3},
    {style: 'kufi', cap: ['#2c3f7a', '#e9c46a'], wears: ['embroidered', '#f2ede1', '#2c3f7a'], place: ['arches', '#e8b98a'], mouth: {wide: 30, full: 10}, lean: -3, turn: -2},
  ],
  // Fatou, 32, Dakar
  1024: [
    {...woman, age: 32, skin: '#6f4630', hair: hair.black, shape: 'oval', iris: '#35201a', eyes: {wide: 18.5, open: 11, tilt: 3}, brows: {thick: 5, arch: 10}, nose: {wide: 18, end: 46}, mouth: {smile: 'open', wide: 31, full: 12}, lips: '#b43a5a', wrap: {colour: '#d83f7c', print: ['wax', '#ffd166']}, wears: ['embroidered', '#b03a6b', '#ffd166'], place: ['studio', '#8fd0c6'], lean: -4, turn: -3, near: 1.08, y: 246},
    {wrap: undefined, scarf: {colour: '#f0c23b', kind: 'draped'}, wears: ['plain', '#2a6f8a'], place: ['street', '#e0815a'], mouth: {wide: 29, full: 12}, near: 1.2, y: 232, lean: 3, turn: 2},
  ],
  // Tariq, 41, Malmö
  1025: [
    {...man, age: 48, skin: skin.olive, hair: hair.grey, shape: 'square', style: 'receding', beard: {kind: 'moustache', grey: 0.2}, eyes: {wide: 16, open: 8.5}, brows: {thick: 9, arch: 4}, nose: {wide: 18, end: 51, bridge: 0.3}, mouth: {wide: 29}, wears: ['jacket', '#3c475c', '#dbe4ec'], place: ['books'], lean: -2, turn: -3},
  ],
  // Dalia, 35, Baghdad
  1026: [
    {...woman, age: 37, skin: skin.fair, hair: hair.black, shape: 'square', face: {jaw: 64, chin: 32}, iris: '#4b3a2a', eyes: {wide: 17.5, open: 10.5}, brows: {thick: 6, arch: 7}, nose: {wide: 14, end: 48}, mouth: {wide: 28, full: 8.5}, scarf: {colour: '#7f9db3', kind: 'draped', print: ['dots', '#f3f7fa'], under: '#48627a'}, wears: ['coat', '#4e6679'], place: ['window', '#e6d8cc'], lean: 3, turn: 3},
  ],
  // Zayd, 30, Toronto
  1027: [
    {...man, age: 30, skin: skin.light, hair: hair.chestnut, shape: 'oval', style: 'wavy', iris: '#5f7d8e', beard: {kind: 'full', length: 2, density: 0.5}, eyes: {wide: 17, open: 10.5, smile: 0.1}, brows: {thick: 7.5, arch: 6}, nose: {wide: 14, end: 47}, mouth: {smile: 'open', wide: 29}, wears: ['hoodie', '#3f6c8f'], place: ['evening'], lean: 4, turn: 3},
  ],
  // Yasmin, 28, Toronto; from Somalia
  1028: [
    {...woman, age: 28, skin: skin.deep, hair: hair.black, shape: 'long', face: {chin: 24}, iris: '#2f1b14', eyes: {wide: 19, open: 11.5, tilt: 2}, brows: {thick: 5, arch: 8}, nose: {wide: 13, end: 47}, mouth: {wide: 27, full: 11}, lips: '#a34a55', scarf: {colour: '#9a8bd6', kind: 'long'}, wears: ['plain', '#7a6fb0'], place: ['blossom', '#f4c27a'], lean: -4, turn: 2},
  ],
  // Selim, 33, Istanbul
  1029: [
    {...man, age: 33, skin: skin.porcelain, hair: hair.soft, shape: 'heart', style: 'quiff', iris: '#4f7a5f', beard: {kind: 'full', length: 5, density: 0.8}, eyes: {wide: 16.5, open: 10}, brows: {thick: 8.5, arch: 6}, nose: {wide: 14, end: 50, bridge: 0.26}, mouth: {wide: 26}, glasses: {kind: 'round', colour: '#26242c', thick: 4}, wears: ['jacket', '#70432f', '#efe6d8'], place: ['cafe'], lean: -3, turn: -3},
  ],
  // Layla, 31, Beirut
  1030: [
    {...woman, age: 31, skin: skin.light, hair: hair.chestnut, shape: 'heart', style: 'bob', iris: '#6b7f4a', eyes: {wide: 18.5, open: 11.5, tilt: 3}, brows: {thick: 5.5, arch: 9}, nose: {wide: 13, end: 46}, mouth: {smile: 'open', wide: 29, full: 9.5}, lips: '#c2434f', wears: ['jacket', '#2f6371', '#fbf3e8'], place: ['studio', '#f0c58e'], lean: 4, turn: -3},
    {style: 'bun', wears: ['blouse', '#d98b5f', '#fbeedd'], place: ['garden', '#86ac7c'], mouth: {wide: 27, full: 9.5}, lean: -3, turn: 3, near: 1.08, y: 246},
  ],
};

/**
 * Unlike `members`, each key leads to a single look and not to a list, so there are no changes
 * from picture to picture, and code that reads both has to tell them apart. The keys are words,
 * and the one with a hyphen needs its quotes. All three ages are above 44, so `head` gives each of
 * them forehead lines, stronger folds and lines around the eyes; lowering an age to 44 would
 * remove the forehead lines. All wear a scarf, so they have no `style`, and their `hair` shows
 * only in brows and lashes.
 */
export const matchmakers = {
  'um-khaled': {...woman, age: 54, skin: skin.olive, hair: hair.grey, shape: 'round', eyes: {wide: 16.5, open: 9, smile: 0.3}, brows: {thick: 5, arch: 6}, nose: {wide: 16, end: 47}, mouth: {wide: 30, full: 8}, scarf: {colour: '#7d5391', kind: 'long'}, wears: ['plain', '#5d3b66'], place: ['window', '#e9d7c6'], glasses: {kind: 'cat', colour: '#a8743c', thick: 3}, lean: 2, turn: 2},
  huda: {...woman, age: 45, skin: skin.fair, hair: hair.brown, shape: 'oval', iris: '#5f7350', eyes: {wide: 17.5, open: 10}, brows: {thick: 5, arch: 8}, nose: {wide: 13, end: 48}, mouth: {smile: 'open', wide: 29, full: 8.5}, scarf: {colour: '#5fa398', kind: 'draped', pin: [86, 60]}, wears: ['coat', '#2f6b64'], place: ['garden', '#a7b87a'], lean: -3, turn: -2},
  suad: {...woman, age: 49, skin: skin.tan, hair: hair.black, shape: 'broad', face: {temple: 80, jaw: 67}, eyes: {wide: 17.5, open: 9.5, tilt: 2}, brows: {thick: 6, arch: 9}, nose: {wide: 16, end: 49}, mouth: {wide: 29, full: 9.5}, lips: '#a3434a', scarf: {colour: '#c9805f', kind: 'loose'}, wears: ['embroidered', '#8d4a3a', '#f0cf8a'], place: ['arches', '#e3c19a'], lean: 3, turn: 3},
};
