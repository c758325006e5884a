// Writes src/core/location/countryNames.ts anew from the Unicode locale data: node scripts/countryNames.mjs
import {execFileSync} from 'node:child_process';
import {readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {tsImport} from 'tsx/esm/api';

const require = createRequire(import.meta.url);
const target = new URL('../src/core/location/countryNames.ts', import.meta.url);
const {languageCodes, languages} = await tsImport('../src/config/languages.ts', import.meta.url);
// The short form of these is the usual name; of others it is an abbreviation.
const shortNamed = ['HK', 'MO', 'PS'];

// The order is part of the data: lists of chosen countries follow it.
const codes = `AD AE AF AG AI AL AM AO AQ AR AS AT AU AW AZ BA BB BD BE BF BG BH BI BJ BM BN BO BR BS BT BW BY BZ CA CD CF
CG CH CI CK CL CM CN CO CR CU CV CY CZ DE DJ DK DM DO DZ EC EE EG EH ER ES ET FI FJ FO FR GA GB GD GE GF GH GL GM GN GP GQ
GR GT GU GW GY HK HN HR HT HU ID IE PS IN IQ IR IS IT JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LU
LV LY MA MC MD ME MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NG NI NL NO NP NR NU NZ OM PA PE PF PG PH
PK PL PR PT PW PY QA RO RS RU RW SA SB SC SD SE SG SI SK SL SM SN SO SR SV SY SZ TD TG TH TJ TM TN TO TR TT TV TZ UA UG US
UY UZ VC VE VN VU WS YE ZA ZM ZW VA`.split(/\s+/);

const namesOf = locale => require(`cldr-localenames-full/main/${locale}/territories.json`).main[locale].localeDisplayNames.territories;
const tables = languages.map(language => [language, namesOf(languageCodes[language])]);

const rows = codes.map(code => {
  const names = tables.map(([language, table]) => {
    const name = (shortNamed.includes(code) && table[`${code}-alt-short`]) || table[code];
    // "Burma" and "Special Administrative Region" in brackets say more than a list of countries needs.
    return `${language}: ${JSON.stringify(name.replace(/\s*\(.*\)$/, ''))}`;
  });
  return `  ${code}: {${names.join(', ')}},`;
});

writeFileSync(
  target,
  `import type {Language} from '../../config/languages';

/**
 * Written by scripts/countryNames.mjs; change that, not this file.
 * Names from the Unicode Common Locale Data Repository (package cldr-localenames-full), license Unicode-3.0.
 */
export const countryNames: Record<string, Record<Language, string>> = {
${rows.join('\n')}
};
`,
);
execFileSync('npx', ['biome', 'format', '--write', target.pathname], {stdio: 'inherit'});
console.log(`${codes.length} countries, ${readFileSync(target, 'utf8').length} characters`);
