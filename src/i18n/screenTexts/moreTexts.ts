import type {TranslationTable} from '../TranslationEntry';

export const moreTexts: TranslationTable = {};
