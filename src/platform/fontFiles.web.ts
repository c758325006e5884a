import {useEffect, useState} from 'react';
import type {UseFontFiles} from './fontFiles';

/** In a browser, a font file that is required is an address. */
const load = async ([family, file]: [string, unknown]) => {
  const font = await new FontFace(family, `url("${file}")`).load();
  (document.fonts as unknown as Set<FontFace>).add(font);
};

export const useFontFiles: UseFontFiles = files => {
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    void Promise.allSettled(Object.entries(files).map(load)).then(() => setIsDone(true));
  }, [files]);
  return isDone;
};
