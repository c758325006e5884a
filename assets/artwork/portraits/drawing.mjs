// Tools for drawing people: colours, and soft outlines through a few points.

const parts = colour => [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16));

export const mix = (one, other, share) => {
  const others = parts(other);
  return `#${parts(one)
    .map((part, index) => Math.round(part + (others[index] - part) * share))
    .map(part => part.toString(16).padStart(2, '0'))
    .join('')}`;
};
export const lighter = (colour, share) => mix(colour, '#ffffff', share);
export const darker = (colour, share) => mix(colour, '#1a0d1c', share);

const round = value => Math.round(value * 10) / 10;

/** The path of a smooth closed outline through the points. */
export const outline = points => {
  const at = index => points[(index + points.length) % points.length];
  const curves = points.map((_, index) => {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const control = (point, one, other, sign) => point.map((value, axis) => round(value + (sign * (other[axis] - one[axis])) / 6));
    return `C${control(from, before, to, 1)} ${control(to, from, after, -1)} ${to.map(round)}`;
  });
  return `M${points[0].map(round)}${curves.join('')}Z`;
};

/** Adds the left side to the points of a right side, which runs from the middle to the middle. */
export const mirrored = right => [
  ...right,
  ...right
    .slice(1, -1)
    .reverse()
    .map(([x, y]) => [-x, y]),
];

/** The same numbers at every run, so that a picture changes only with its description. */
export const randomFrom = seed => {
  let state = seed * 2654435761 + 12345;
  return (least, most) => {
    state = (state * 1664525 + 1013904223) % 4294967296;
    return least + (state / 4294967296) * (most - least);
  };
};

export const gradient = (id, from, to, {x1 = 0, y1 = 0, x2 = 0.4, y2 = 1} = {}) =>
  `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** A line that fades at its sides. */
export const softLine = (path, colour, width, opacity = 0.3) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" filter="url(#soft${width < 4 ? 1 : 2})"/>`;
