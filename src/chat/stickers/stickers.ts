import {type ImageName, vt7Images} from '../../ui/pictures/vt7Images';

/** The codes that travel between devices, in the panel's order. They can never change. */
const codes = {
  One: ['hnvawx', 'wqrgxh', 'dviplm', 'wyuzqj', 'roozip', 'jhnldr', 'rpcdck', 'etpllc'],
  Two: ['peawsr', 'zwdkad', 'sneyga', 'irtnnj', 'lkayyv', 'oigglc', 'omfdgs', 'hqreyd'],
  Three: ['rscfia', 'gumxgr', 'ifkspm', 'nmjmcr', 'zulbsm', 'lbnlnq', 'tdyywl', 'ezcmmm'],
  Four: ['taehrx', 'lvuzlg', 'seqshb', 'tafxed', 'vfejeb', 'irypte', 'lytute', 'kllxfo', 'psstvc'],
  Five: ['jfgrre', 'ncnqpf', 'msrwax', 'rytewj', 'cbzznr', 'feigzo', 'wcgivv', 'nmatha', 'yzryvt', 'ynjguc', 'tdaqsq', 'hdufnf'],
};

type Picture = (typeof vt7Images)[ImageName];

export const stickersCategories: Record<number, Picture> = {
  1: vt7Images.Category1Smile,
  2: vt7Images.Category2Smile,
  3: vt7Images.Category3Smile,
  4: vt7Images.Category4,
  5: vt7Images.Category5,
};

export type Sticker = {code: string; category: number; image: Picture};

export const stickers: Sticker[] = Object.entries(codes).flatMap(([name, ofCategory], index) =>
  ofCategory.map((code, position) => ({
    code,
    category: index + 1,
    image: vt7Images[`StickersCategory${name}${position + 1}` as ImageName],
  })),
);

const images = new Map(stickers.map(({code, image}) => [code, image]));

/** A newer version of the application may send codes that this one doesn't know. */
export const getStickerSource = (code: string) => images.get(code) ?? vt7Images.StickersNone;
