// Puts a person together: what is behind, the shoulders, the head, what grows or is worn on it.
import {backdrop} from './backdrops.mjs';
import {body} from './clothes.mjs';
import {hairOf} from './hair.mjs';
import {faceShapes, filters, head, neck, skinTone} from './head.mjs';
import {headwrap, scarf} from './scarves.mjs';

const SIZE = 500;

/** Blurred edges fade out, so the same lies below once more, larger. */
const blurred = content =>
  `<g filter="url(#hide)"><g transform="translate(-125 -125) scale(1.5)">${content}</g></g><g filter="url(#hide)">${content}</g>`;

/** The drawing of a person; `size` is the width of the finished picture. */
export const portrait = (description, {size = SIZE, blur = 0} = {}) => {
  const look = {
    gaze: 0,
    ...description,
    tone: skinTone(description.skin),
    face: {...faceShapes[description.shape], ...description.face},
  };
  const cover = look.scarf ? scarf(look) : look.wrap ? headwrap(look) : hairOf(look);
  const {lean = 0, near = 1.2, x = 250, y = 232} = look;
  const person = `<g transform="translate(${x} ${y}) scale(${near})"><g transform="rotate(${lean} 0 150)">${cover.behind}</g>${neck(look)}${body(look)}
    <g transform="rotate(${lean} 0 150)">${head(look, cover.shadow)}${cover.front}</g></g>`;
  const content = `${backdrop(look.place, look.seed)}${person}`;
  return {
    width: size,
    height: size,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${SIZE} ${SIZE}"><defs>${filters}<filter id="hide"><feGaussianBlur stdDeviation="${blur}"/></filter></defs>${blur ? blurred(content) : content}</svg>`,
  };
};
