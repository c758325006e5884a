// Fills assets/images: pictures of the Fluent emoji set (Microsoft, MIT licence) as they are, and the scenes of
// assets/artwork drawn by Chromium. The Arabic texts need the Noto Kufi and Noto Naskh fonts; GIFs need ImageMagick.
// Run: node scripts/pictures.mjs [key…]
import {execFileSync} from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {chromium} from '@playwright/test';
import {animations} from '../assets/artwork/animations.mjs';
import {emojiPicks} from '../assets/artwork/emojiPicks.mjs';
import {scenes} from '../assets/artwork/scenes.mjs';
import {emojiFile} from '../assets/artwork/shapes.mjs';

const WEBP_QUALITY = 0.88;
const wanted = new Set(process.argv.slice(2));
const chosen = table => Object.entries(table).filter(([key]) => !wanted.size || wanted.has(key));
const target = name => new URL(`../assets/images/${name}`, import.meta.url);

for (const [key, codePoints] of chosen(emojiPicks)) fs.copyFileSync(emojiFile(codePoints), target(`${key}.webp`));

const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium'});
const page = await browser.newPage();

const draw = async ({svg, width, height}, type) => {
  const data = await page.evaluate(
    async ({svg, width, height, type, quality}) => {
      const image = new Image();
      image.src = URL.createObjectURL(new Blob([svg], {type: 'image/svg+xml'}));
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), {width, height});
      canvas.getContext('2d').drawImage(image, 0, 0);
      return canvas.toDataURL(type, quality);
    },
    {svg, width, height, type, quality: WEBP_QUALITY},
  );
  return Buffer.from(data.split(',')[1], 'base64');
};

for (const [key, scene] of chosen(scenes)) fs.writeFileSync(target(`${key}.webp`), await draw(scene, 'image/webp'));

for (const [key, frames] of chosen(animations)) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'frames-'));
  const inputs = [];
  for (const [index, frame] of frames.entries()) {
    const file = path.join(folder, `${index}.png`);
    fs.writeFileSync(file, await draw(frame, 'image/png'));
    inputs.push('-delay', `${frame.delay}`, file);
  }
  // One palette for all frames keeps still areas from flickering.
  const looks = ['-channel', 'A', '-threshold', '50%', '+channel', '+dither', '-colors', '160', '+map'];
  execFileSync('convert', [
    '-dispose',
    'none',
    ...inputs,
    ...looks,
    '-layers',
    'OptimizeTransparency',
    '-loop',
    '0',
    target(`${key}.gif`).pathname,
  ]);
  fs.rmSync(folder, {recursive: true});
}

await browser.close();
