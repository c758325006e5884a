import {vt7Images} from '../../ui/pictures/vt7Images';
import {getStickerSource, stickers} from './stickers';

test('each code has a picture of its own, in the order of its category', () => {
  expect(new Set(stickers.map(({code}) => code)).size).toBe(45);
  expect(stickers.filter(({image}) => image === undefined)).toEqual([]);
  expect([1, 2, 3, 4, 5].map(category => stickers.filter(sticker => sticker.category === category).length)).toEqual([8, 8, 8, 9, 12]);
  expect(getStickerSource('psstvc')).toBe(vt7Images.StickersCategoryFour9);
});

test.each(['none', '', 'HNVAWX', 'constructor', undefined as never])('the unknown code %p shows the picture for none', code => {
  expect(getStickerSource(code)).toBe(vt7Images.StickersNone);
});
