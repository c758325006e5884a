import {render} from '@testing-library/react';
import {iconDrawings} from './iconDrawings';
import {iconNames} from './iconNames';

test('every icon name has a drawing of its own', () => {
  const nameOfDrawing = new Map<string, string>();
  const twins: string[][] = [];
  for (const name of iconNames) {
    const Drawing = iconDrawings[name];
    const drawing = render(<Drawing color="#583ECC" width={24} height={24} />).container.innerHTML;
    const twin = nameOfDrawing.get(drawing);
    if (twin) twins.push([twin, name]);
    nameOfDrawing.set(drawing, name);
  }
  expect(twins).toEqual([]);
  expect(nameOfDrawing.size).toBe(110);
});
