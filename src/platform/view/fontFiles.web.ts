import {useEffect, useState} from 'react';
import type {FontFamily, UseFontFiles} from './fontFiles';

const files: Record<FontFamily, unknown> = {
  'ReadexPro-Light': require('../../../assets/fonts/ReadexPro-Light.ttf'),
  'ReadexPro-Regular': require('../../../assets/fonts/ReadexPro-Regular.ttf'),
  'ReadexPro-Medium': require('../../../assets/fonts/ReadexPro-Medium.ttf'),
  'ReadexPro-SemiBold': require('../../../assets/fonts/ReadexPro-SemiBold.ttf'),
  'ReadexPro-Bold': require('../../../assets/fonts/ReadexPro-Bold.ttf'),
};

/** In a browser, a font file that is required is an address. */
const load = async ([family, file]: [string, unknown]) => {
  const font = await new FontFace(family, `url("${file}")`).load();
  (document.fonts as unknown as Set<FontFace>).add(font);
};

/**
 * A browser cuts texts and placeholders off at their line, and Arabic letters reach below it.
 * Where a text may go on after its last line, the next one would show: only Arabic, which has a line height, gets room there.
 */
const showWholeLetters = () => {
  const textContent = `input::placeholder{overflow:visible}
    div[dir=auto]{overflow:clip;overflow-clip-margin:.3em}
    div[dir=auto][style*=line-clamp]{overflow-clip-margin:0px}
    div[dir=auto][style*=line-clamp][style*=line-height]{overflow-clip-margin:.08em}`;
  document.head.append(Object.assign(document.createElement('style'), {textContent}));
};

export const useFontFiles: UseFontFiles = () => {
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    showWholeLetters();
    void Promise.allSettled(Object.entries(files).map(load)).then(() => setIsDone(true));
  }, []);
  return isDone;
};
