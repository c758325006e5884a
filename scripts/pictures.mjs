// Fills assets/images: pictures of the Fluent emoji set (Microsoft, MIT licence) as they are, and the scenes of
// assets/artwork drawn by Chromium. The good wishes need the Noto Kufi font; GIFs need ImageMagick.
// Run: node scripts/pictures.mjs [key…]
import {execFileSync} from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {animations} from '../assets/artwork/animations.mjs';
import {emojiPicks} from '../assets/artwork/emojiPicks.mjs';
import {scenes} from '../assets/artwork/scenes.mjs';
import {emojiFile} from '../assets/artwork/shapes.mjs';
import {startDrawing} from './drawing.mjs';

const wanted = new Set(process.argv.slice(2));
const chosen = table => Object.entries(table).filter(([key]) => !wanted.size || wanted.has(key));
const target = name => new URL(`../assets/images/${name}`, import.meta.url);

for (const [key, codePoints] of chosen(emojiPicks)) fs.copyFileSync(emojiFile(codePoints), target(`${key}.webp`));

const {draw, close} = await startDrawing();
for (const [key, scene] of chosen(scenes)) fs.writeFileSync(target(`${key}.webp`), await draw(scene));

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

await close();
