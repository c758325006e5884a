/** Layout pixels in one unit: `unit` counts the usable screen, `child` the largest 9:16 area inside it. */
export type AppUnits = {unitX: number; unitY: number; childX: number; childY: number};

const COLUMNS = 108;
const ROWS = 192;
const ASPECT_RATIO = 16 / 9;

const roundUnit = (value: number) => Math.round(value * 1e5) / 1e5;

export const getAppUnits = (width: number, height: number): AppUnits => {
  const short = Math.min(width, height);
  const long = Math.max(width, height);
  const unitX = roundUnit(short / COLUMNS);
  const unitY = roundUnit(long / ROWS);
  const [childShort, childLong] = unitY < unitX ? [long / ASPECT_RATIO, long] : [short, short * ASPECT_RATIO];
  return {unitX, unitY, childX: roundUnit(childShort / COLUMNS), childY: roundUnit(childLong / ROWS)};
};

/** How wide a phone of that height is. */
export const getPhoneWidth = (height: number) => Math.floor(height / ASPECT_RATIO);

export type UnitName = 'UNIT_X' | 'UNIT_Y' | 'CHILD_X' | 'CHILD_Y' | 'EMPTY';

/** Layout pixels in one unit of that name; 1 for "EMPTY" and for names that are none. */
export const unitOfName = ({unitX, unitY, childX, childY}: AppUnits, name: UnitName | string) =>
  (({UNIT_X: unitX, UNIT_Y: unitY, CHILD_X: childX, CHILD_Y: childY}) as Record<string, number>)[name] ?? 1;
