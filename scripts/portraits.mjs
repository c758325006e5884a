// Fills dev-server/portraits: the members' pictures, clear and blurred, the matchmakers' and the one for feast days.
// Run: node scripts/portraits.mjs [id…]
import fs from 'node:fs';
import {matchmakers, members} from '../assets/artwork/portraits/members.mjs';
import {portrait} from '../assets/artwork/portraits/person.mjs';
import {specialEvent} from '../assets/artwork/portraits/specialEvent.mjs';
import {startDrawing} from './drawing.mjs';

// Enlarged by whoever shows it, a blurred picture looks the same with few pixels.
const BLURRED = {size: 100, blur: 30};

const folder = new URL('../dev-server/portraits/', import.meta.url);
const wanted = process.argv.slice(2);
const isWanted = id => wanted.length === 0 || wanted.includes(id);
const {draw, close} = await startDrawing();
const save = async (name, drawing) => fs.writeFileSync(new URL(`${name}.webp`, folder), await draw(drawing));

fs.mkdirSync(folder, {recursive: true});
for (const [id, [first, ...others]] of Object.entries(members).filter(([id]) => isWanted(id))) {
  for (const [index, changes] of [{}, ...others].entries()) {
    const person = {...first, ...changes, seed: Number(id) + index * 101};
    await save(`${id}-${index + 1}`, portrait(person));
    await save(`blurred-${id}-${index + 1}`, portrait(person, BLURRED));
  }
}
for (const [index, [name, person]] of Object.entries(matchmakers).entries())
  if (isWanted(name)) await save(name, portrait({...person, seed: 90 + index}));
if (isWanted('special-event')) await save('special-event', specialEvent);

await close();
