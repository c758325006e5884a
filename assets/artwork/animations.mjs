// Animated pictures: frames with the time that each one stays, in hundredths of a second.
import {manInSuit, manOfTheGulf, womanInHeadscarf, womanOfTheGulf} from './people.mjs';
import {at, checkBadge, heart, padlock, picture} from './shapes.mjs';

const beating = [1, 1.08, 1.2, 1.24, 1.14, 1.04, 1, 1.08, 1.14, 1.06, 1, 1].map(scale => ({
  delay: 8,
  ...picture(160, 160, `<rect width="160" height="160" fill="#E6E2F7"/>${at(80, 82, 0.8 * scale, heart('#FF62A5'))}`),
}));

/** A portrait that is blurred for everyone, and shown again to those the member allows. */
const privatePortrait = (person, background) => {
  const frame = (blur, delay, badge) => ({
    delay,
    ...picture(
      400,
      410,
      `<clipPath id="photo"><rect x="34" y="34" width="332" height="342" rx="32"/></clipPath><filter id="soft"><feGaussianBlur stdDeviation="${blur || 0.01}"/></filter>
      <rect x="14" y="14" width="372" height="382" rx="50" fill="#fff" stroke="#C6BFEB" stroke-width="6"/>
      <g clip-path="url(#photo)"><rect width="400" height="410" fill="${background}"/><g ${blur ? 'filter="url(#soft)"' : ''}>${at(0, 2, 1, person)}</g></g>${badge}`,
    ),
  });
  const lock = scale => at(200, 300, scale, `<circle r="64" fill="#fff"/>${at(0, -8, 0.78, padlock('#583ECC'))}`);
  const shown = at(322, 332, 1, `<circle r="48" fill="#fff"/>${checkBadge('#2CD0C6')}`);
  return [
    frame(0, 160, shown),
    frame(4, 7, ''),
    frame(8, 7, lock(0.5)),
    frame(13, 7, lock(0.9)),
    frame(13, 7, lock(1.1)),
    frame(13, 170, lock(1)),
    frame(8, 7, lock(0.6)),
    frame(4, 7, ''),
  ];
};

export const animations = {
  LoadingGIF: beating,
  ManGCC: privatePortrait(manOfTheGulf(), '#BDF1EC'),
  ManModern: privatePortrait(manInSuit(), '#C6BFEB'),
  WomanGCC: privatePortrait(womanOfTheGulf(), '#FCCAE3'),
  WomanModern: privatePortrait(womanInHeadscarf(), '#FCCAE3'),
};
