import type {StoredFile} from './state';

type Picture = {
  cover(width: number, height: number): Picture;
  blur(radius: number): Picture;
  quality(percent: number): Picture;
  getBufferAsync(type: string): Promise<Buffer>;
};
type PictureReader = {read(content: Buffer): Promise<Picture>; create(width: number, height: number, colour: string): Promise<Picture>};

// Comes with Expo's own tools and has no types.
const pictures = require('jimp-compact') as PictureReader;

const SIZE = 100;
const RADIUS = 12;

/** An uploaded picture as members without a reveal see it. One that can't be read (WebP, HEIC) becomes a plain area. */
export const blurPicture = async (content: Buffer): Promise<StoredFile> => {
  const picture = await pictures.read(content).catch(() => pictures.create(SIZE, SIZE, '#c6bfeb'));
  return {type: 'image/jpeg', content: await picture.cover(SIZE, SIZE).blur(RADIUS).quality(70).getBufferAsync('image/jpeg')};
};
