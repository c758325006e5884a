// Draws the icons of the application out of the two drawings in assets/app.
// Run: node scripts/appIcons.mjs
import fs from 'node:fs';
import {startDrawing} from './drawing.mjs';

const place = name => new URL(`../assets/app/${name}`, import.meta.url);
const [icon, notification] = ['icon.svg', 'notification.svg'].map(name => fs.readFileSync(place(name), 'utf8'));
/** The drawing without one of its two parts. */
const without = part => icon.replace('</svg>', `<style>#${part} {display: none}</style></svg>`);

const pictures = {
  icon: [icon, 1024],
  favicon: [icon, 64],
  notification: [notification, 96],
  // Android cuts a shape of its own out of the ground, and promises to leave the inner 66 of 108 parts whole.
  'icon-ground': [without('sign'), 432],
  'icon-sign': [without('ground').replace('0 0 1024 1024', '-270 -270 1564 1564'), 1024],
};

const {draw, close} = await startDrawing();
for (const [name, [svg, edge]] of Object.entries(pictures)) {
  const sized = svg.replace('<svg', `<svg width="${edge}" height="${edge}"`);
  fs.writeFileSync(place(`${name}.png`), await draw({svg: sized, width: edge, height: edge}, 'image/png'));
}
await close();
