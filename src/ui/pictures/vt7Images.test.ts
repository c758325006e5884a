import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {vt7Images} from './vt7Images';

const folder = path.join(__dirname, '../../../assets/images');
const signatures: Record<string, string> = {'.webp': 'RIFF', '.gif': 'GIF8'};

test('the table and the folder hold the same pictures, each of the kind that its name says', () => {
  const files = readdirSync(folder);
  expect(files.map(file => path.parse(file).name).sort()).toEqual(Object.keys(vt7Images).sort());
  const broken = files.filter(file => readFileSync(path.join(folder, file), 'latin1').slice(0, 4) !== signatures[path.extname(file)]);
  expect(broken).toEqual([]);
});
