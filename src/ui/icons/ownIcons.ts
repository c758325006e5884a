type OwnIcon = {lines: string; filled?: string};

/** Symbols that the icon family lacks, drawn in its box (256 by 256) and its line weight. */
export const ownIcons = {
  MENU: {lines: 'M40 64h176M40 128h176M40 192h96'},
  MENU_RIGHT: {lines: 'M40 64h176M40 128h176M120 192h96'},
  REQUEST: {
    lines: 'M128 56H48a8 8 0 0 0-8 8v156l42-36h126a8 8 0 0 0 8-8v-44M184 24v76M152 70l32 32 32-32',
  },
  KEYBOARD_2: {
    lines:
      'M40 40h176a8 8 0 0 1 8 8v104a8 8 0 0 1-8 8H40a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8M64 80h4M104 80h4M148 80h4M188 80h4M64 120h4M100 120h56M188 120h4M100 196l28 28 28-28',
  },
  INFO_EMPTY: {lines: 'M108 108h20v100M104 208h48', filled: 'M126 42a14 14 0 1 0 .1 0Z'},
  SAD_FACE: {
    lines: 'M217 91a96 96 0 1 0 6 50M92 176c8-13 21-20 36-20s28 7 36 20',
    filled: 'M92 96a12 12 0 1 0 .1 0ZM160 96a12 12 0 1 0 .1 0ZM212 92c14 18 20 28 20 37a20 20 0 0 1-40 0c0-9 6-19 20-37Z',
  },
  CAMERA_NOTIFICATION: {
    lines: 'M144 48H96L80 72H48a16 16 0 0 0-16 16v104a16 16 0 0 0 16 16h160a16 16 0 0 0 16-16v-76M128 100a36 36 0 1 0 .1 0Z',
    filled: 'M204 32a28 28 0 1 0 .1 0Z',
  },
  DESCRIPTION_NOTIFICATION: {
    lines:
      'M152 48H40a8 8 0 0 0-8 8v144a8 8 0 0 0 8 8h176a8 8 0 0 0 8-8v-84M96 88a24 24 0 1 0 .1 0ZM60 172c5-20 18-32 36-32s31 12 36 32M160 136h32M160 168h32',
    filled: 'M204 32a28 28 0 1 0 .1 0Z',
  },
} satisfies Record<string, OwnIcon>;
