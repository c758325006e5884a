/*
 * Holds the two label tables that the search options and the profile answers are read from, and
 * swaps them when the server sends others. Both start as the built-in texts; getI18nFromServer
 * fetches rows, parseArrayToI18n turns them into tables, setTables puts both in force, and the
 * lists that had rows go to storage. The get functions beside the built-in texts read the tables
 * through geti18nStore, so one shared instance serves them all. Tables are replaced whole and
 * never merged.
 */
import {makeAutoObservable, observableRef} from 'mobx';
import {byLanguage, type LanguageName, languageNames} from '../config/languages';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {FilterOptionTexts} from './FilterOptionTexts';
import type {OptionTextTable} from './optionLists';
import {UserAttributeTexts} from './UserAttributeTexts';

/**
 * A row is flat: its text key and one column for each language and gender, such as english_male.
 */
export type I18nListRow = Record<'i18n_key' | `${LanguageName}_${'male' | 'female'}`, string>;

/**
 * Turns the flat rows into the nested shape of the built-in tables. The row {i18n_key: 'WORK_1',
 * english_male: 'At university'} ends up as LG.WORK_1.m.ENG = 'At university'. No rows give an
 * empty table, not undefined, so callers have to test for that case beforehand.
 */
export function parseArrayToI18n(rows: I18nListRow[]): {LG: OptionTextTable} {
  const LG: OptionTextTable = {};
  for (const row of rows) {
    // Two rows with the same key don't merge: the later one replaces both sides of the earlier. A
    // column that a row lacks is read as undefined, although the type promises a string.
    LG[row.i18n_key] = {
      m: byLanguage(language => row[`${languageNames[language]}_male`]),
      f: byLanguage(language => row[`${languageNames[language]}_female`]),
    };
  }
  return {LG};
}

/** The option texts in force: the built-in ones, or those that the server sent last. */
export class I18nModel {
  /**
   * These fields point at the built-in constants themselves, not at copies, so changing an entry
   * in place would also alter the fallback.
   */
  i18nFilterDataKeys: OptionTextTable = FilterOptionTexts.LG;
  i18nUserDataKeys: OptionTextTable = UserAttributeTexts.LG;

  constructor() {
    // With observableRef MobX tracks only which table is assigned, not what is inside it.
    // Observers therefore react to a new table but not to an edited entry. autoBind lets the
    // methods be passed on without their object.
    makeAutoObservable(this, {i18nFilterDataKeys: observableRef, i18nUserDataKeys: observableRef}, {autoBind: true});
  }

  /**
   * Puts a table in force for this run only; nothing is written to storage here. The same holds
   * for the setter of the user texts.
   */
  seti18nFilterDataKeys(table: OptionTextTable) {
    this.i18nFilterDataKeys = table;
  }

  seti18nUserDataKeys(table: OptionTextTable) {
    this.i18nUserDataKeys = table;
  }

  /** A list that is missing or empty would wipe every label, so its built-in texts stand in and the stored ones stay. */
  async getI18nFromServer() {
    // A rejected call leaves this method at once, with both tables and the storage as they were.
    const reply = await PrivateAPIAdapter.getI18n();
    // A reply with another status counts as one without lists, so both tables go back to the
    // built-in texts.
    const result = reply?.status === 'OK' ? reply.data?.result : undefined;
    const filterRows = (result?.filterListI18n ?? []) as I18nListRow[];
    const userRows = (result?.userListI18n ?? []) as I18nListRow[];
    // The length is tested because parsing no rows gives {}, which the ?? below would accept as a
    // table, leaving each label a bare key. A single row is enough to replace the whole table, and
    // keys it doesn't cover lose their built-in text too.
    const filterTexts = filterRows.length ? parseArrayToI18n(filterRows).LG : undefined;
    const userTexts = userRows.length ? parseArrayToI18n(userRows).LG : undefined;
    // The two lists fall back independently: rows for the filters alone still reset the user texts
    // to the built-in ones.
    this.setTables(filterTexts ?? FilterOptionTexts.LG, userTexts ?? UserAttributeTexts.LG);
    // Only tables made from server rows are stored, never the built-in fallback, so an empty reply
    // can't overwrite an earlier good one.
    if (filterTexts) MMKVStorageAdapter.cacheCallSetI18nFilterListArray(filterTexts);
    if (userTexts) MMKVStorageAdapter.cacheCallSetI18nUserListArray(userTexts);
  }

  /**
   * Code after an await no longer runs inside the MobX action that started it, so the assignments
   * sit in a method of their own, which makeAutoObservable wraps as an action. Observers then see
   * both tables change in one step instead of one new and one old.
   */
  private setTables(filterTexts: OptionTextTable, userTexts: OptionTextTable) {
    this.i18nFilterDataKeys = filterTexts;
    this.i18nUserDataKeys = userTexts;
  }
}

let store: I18nModel | undefined;
/**
 * Created on first use, not on import. The text modules and this one import each other, so an
 * instance built while the modules load could read FilterOptionTexts or UserAttributeTexts before
 * they exist.
 */
export const geti18nStore = () => (store ??= new I18nModel());
export default {geti18nStore};
