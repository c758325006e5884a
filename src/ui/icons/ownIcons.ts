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
  INFO_EMPTY: {lines: 'M108 112h20v92M104 204h48', filled: 'M126 46a13 13 0 1 0 .1 0Z'},
  SAD_FACE: {
    lines: 'M128 32a96 96 0 1 0 .1 0ZM94 182c7-13 18-20 34-20s27 7 34 20M80 108c8-8 20-8 28 0M148 108c8-8 20-8 28 0',
    filled: 'M172 124c9 12 13 19 13 25a13 13 0 0 1-26 0c0-6 4-13 13-25Z',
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
