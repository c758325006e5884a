import {chromium} from '@playwright/test';
import {findChromium} from './machine.mjs';

const WEBP_QUALITY = 0.88;

/** Chromium as the one who turns drawings into pictures. `draw` gives the bytes of a picture; `close` ends the browser. */
export const startDrawing = async () => {
  const browser = await chromium.launch({executablePath: await findChromium()});
  const page = await browser.newPage();

  const draw = async ({svg, width, height}, type = 'image/webp') => {
    const data = await page.evaluate(
      async ({svg, width, height, type, quality}) => {
        const image = new Image();
        image.src = URL.createObjectURL(new Blob([svg], {type: 'image/svg+xml'}));
        await image.decode();
        const canvas = Object.assign(document.createElement('canvas'), {width, height});
        canvas.getContext('2d').drawImage(image, 0, 0);
        URL.revokeObjectURL(image.src);
        return canvas.toDataURL(type, quality);
      },
      {svg, width, height, type, quality: WEBP_QUALITY},
    );
    return Buffer.from(data.split(',')[1], 'base64');
  };

  return {draw, close: () => browser.close()};
};
