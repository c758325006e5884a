import {textGuard} from '../../core/textChecks/textGuard';
import {exampleDescriptions} from './exampleDescriptions';

const examples = Object.entries(exampleDescriptions).flatMap(([key, {m, f}]) =>
  [m, f].flatMap(wordings => Object.entries(wordings ?? {}).map(([language, text]) => [`${key} ${language}`, text] as const)),
);

test.each(examples)('%s may be copied as it stands', (_name, text) => {
  expect(textGuard.checkHasAcceptedLength({text, minLength: 100, maxLength: 250})).toBe(true);
  const lists = {useAdditionalDefault: true, exactAppearance: false};
  const isRefused = [
    textGuard.checkHasBadWords({text, badWords: [], ...lists}),
    textGuard.checkHasSocialMedia({text, socialMedia: [], ...lists}),
    textGuard.checkHasRestrictedPhrases({text, restrictedPhrases: [], useAdditionalDefault: true}),
  ];
  expect(isRefused).toEqual([false, false, false]);
  expect([textGuard.checkHasPhoneNumber(text), textGuard.checkHasEmailExists(text)]).toEqual([false, false]);
});
