export type Range = [lower: number, upper: number];
export type Handle = 'LOWER' | 'UPPER';

export type RangeLimits = {
  lowest: number;
  highest: number;
  /** The lower end stands still, also where it lies outside the limits. */
  hasOneHandle?: boolean;
};

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** The range with one handle at that value, or as near to it as the limits and the other handle allow. */
export const moveHandle = ([lower, upper]: Range, handle: Handle, value: number, {lowest, highest, hasOneHandle}: RangeLimits): Range =>
  handle === 'LOWER'
    ? [within(Math.round(value), lowest, Math.max(lowest, Math.min(upper, highest))), upper]
    : [lower, within(Math.round(value), hasOneHandle ? lowest : within(lower, lowest, highest), highest)];

/**
 * The handle that a drag means, by the value under the finger and by the direction.
 * Where the handles lie closer than `reach` no finger tells them apart: they part in the direction of the drag, as far as there is room.
 */
export const chooseHandle = (range: Range, touched: number, direction: number, reach: number, limits: RangeLimits): Handle => {
  if (limits.hasOneHandle) return 'UPPER';
  const [lower, upper] = range.map(value => within(value, limits.lowest, limits.highest)) as Range;
  if (upper - lower >= reach) return touched - lower < upper - touched ? 'LOWER' : 'UPPER';
  if (lower === limits.lowest && upper === limits.lowest) return 'UPPER';
  if (lower === limits.highest && upper === limits.highest) return 'LOWER';
  return direction < 0 ? 'LOWER' : 'UPPER';
};
