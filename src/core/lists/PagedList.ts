import {makeAutoObservable, observableRef} from 'mobx';
import type {APIResponse} from '../api/APIPost';
import type {Page} from '../api/accountEndpoints';
import {isPositiveNumber, isRecord} from '../checks';
import {session} from '../session';
import {soon} from '../soon';

/** What differs between the lists that the server gives out page by page. */
type PagedListParts<Entry> = {
  /** What holds no positive number here is a broken row. */
  getKey: (entry: Entry) => number;
  /** A time or a rising id: the newest entry has the greatest. */
  getMark: (entry: Entry) => number;
  /** By which the entries are ordered, where it isn't the mark. */
  getTime?: (entry: Entry) => number;
  request: (...page: Page) => Promise<APIResponse | undefined>;
  /** The name of the rows in an answer. */
  rowsName: string;
  /** Any field of a row may be missing or of another type. */
  readRow: (row: Record<string, unknown>) => Entry;
  endError: string;
  firstPage: number;
  furtherPage: number;
  /** Its entries get answered: each opening asks for the whole first page, and until the next one none of them leaves its place. */
  keepsPlaces?: true;
  /** Some entries are held but not shown, such as one about a member who left. */
  isShown: (entry: Entry) => boolean;
  /** For every entry from the phone or the server, before it is taken: who it is about becomes known. */
  meet: (entry: Entry) => void;
  /** The server's version of an entry already held. */
  merge: (held: Entry, entry: Entry) => Entry;
  read: () => Entry[] | null;
  write: (entries: Entry[]) => void;
  remove: () => void;
};

/** `size` also counts broken rows: a page that was full has others behind it. */
type ReadPage<Entry> = {entries: Entry[]; size: number; hasMore: boolean};

const NEWEST = 2;

/** A list that is kept on the phone, catches up with the server and grows at its end. */
export class PagedList<Entry> {
  /** In the order they came. Replaced whole at every change. */
  entries: Entry[] = [];
  isReady = false;
  hasMore = true;
  /** The last page that was asked for never came. */
  hasFailed = false;
  private isCacheRead = false;
  /** How many were received in vain. */
  private brokenRows = 0;
  /** The time by which an entry stands where it does, by key. */
  private places = new Map<number, number>();

  constructor(private parts: PagedListParts<Entry>) {
    makeAutoObservable<PagedList<Entry>, 'parts' | 'isCacheRead' | 'brokenRows' | 'places'>(
      this,
      {parts: false, isCacheRead: false, brokenRows: false, places: false, entries: observableRef},
      {autoBind: true},
    );
  }

  get orderedEntries() {
    return this.entries.filter(this.parts.isShown).sort((one, other) => this.getPlace(other) - this.getPlace(one));
  }

  /** Counts what was received: entries that aren't shown must not bar the way to older ones. */
  get shouldHideFooter() {
    return !this.isPageHeld || !this.isReady || !this.hasMore;
  }

  private get isPageHeld() {
    return this.entries.length + this.brokenRows >= this.parts.firstPage;
  }

  find(key: number) {
    return this.entries.find(entry => this.parts.getKey(entry) === key);
  }

  /** Once in a run: from then on nothing is kept that isn't held. */
  fetchFromCache() {
    if (this.isCacheRead) return;
    this.isCacheRead = true;
    const kept = this.parts.read();
    if (!Array.isArray(kept)) return;
    const held = new Set(this.entries.map(this.parts.getKey));
    this.take(kept.filter(entry => this.isUsable(entry) && !held.has(this.parts.getKey(entry))));
  }

  /** The first load of a tab: what the phone keeps, then what the server has. Resolves to whether it answered, as do the two below. */
  mountComponent() {
    return this.load(async () => {
      this.fetchFromCache();
      this.orderAnew();
      const answer = this.fetchPage(true);
      // It brings the server's times. Where it is late, the member may be pressing a card already: then none moves.
      if (await soon(answer, false)) this.orderAnew();
      return answer;
    });
  }

  /** Something new is known to be there. */
  refreshNewest() {
    return this.load(async () => {
      this.fetchFromCache();
      if (this.entries.length > 0) await this.fetchNewest();
      else await this.fetchPage(true);
    });
  }

  /** Starts anew; without an answer what was there comes back. */
  onRefresh() {
    return this.load(async () => {
      const {entries, hasMore} = this;
      const {number} = session;
      this.setEntries([]);
      this.setHasMore(true);
      const isAnswered = await this.fetchPage(true);
      if (!isAnswered) {
        const since = this.entries;
        this.setEntries(entries);
        this.setHasMore(hasMore);
        this.take(since);
        if (session.number === number) this.save();
      } else if (this.entries.length === 0) this.parts.remove();
      return isAnswered;
    });
  }

  async onEndReached() {
    return this.shouldHideFooter || this.load(() => this.fetchPage(false));
  }

  /** Replaces the entry of that key, or adds it. */
  put(entry: Entry) {
    const key = this.parts.getKey(entry);
    const isHeld = this.find(key) !== undefined;
    this.setEntries(isHeld ? this.entries.map(each => (this.parts.getKey(each) === key ? entry : each)) : [...this.entries, entry]);
    this.save();
  }

  /** For a step that changes an entry at the server: should the application be closed meanwhile, the next run asks for the list anew. */
  async withoutCopy<Result>(step: () => Promise<Result>) {
    const {number} = session;
    this.fetchFromCache();
    this.parts.remove();
    const result = await step();
    if (session.number === number) this.save();
    return result;
  }

  private async load<Result>(step: () => Promise<Result>) {
    this.setIsReady(false);
    try {
      return await step();
    } finally {
      this.setIsReady(true);
    }
  }

  private orderAnew() {
    this.places.clear();
    this.setEntries([...this.entries]);
  }

  private getPlace(entry: Entry) {
    const {getKey, getMark, getTime = getMark} = this.parts;
    return this.places.get(getKey(entry)) ?? getTime(entry);
  }

  private getMarks() {
    const marks = this.entries.map(this.parts.getMark).filter(isPositiveNumber);
    return marks.length ? {newest: Math.max(...marks), oldest: Math.min(...marks)} : {newest: 0, oldest: 0};
  }

  /** An answer for somebody who has signed out meanwhile is none. */
  private async request(limit: number, offset: number, newest: number, oldest: number) {
    const {number, userID} = session;
    const reply = await this.parts.request(userID, limit, offset, newest, oldest);
    return session.number === number ? reply : undefined;
  }

  /** Whether the server answered. */
  private async fetchPage(isFirst: boolean) {
    const {newest, oldest} = this.getMarks();
    const limit = isFirst ? this.parts.firstPage : this.parts.furtherPage;
    const isWhole = isFirst && this.parts.keepsPlaces;
    const reply = await (isWhole ? this.request(limit, 0, 0, 0) : this.request(limit, this.entries.length, newest, oldest));
    if (reply?.errorCode === this.parts.endError) {
      this.setHasFailed(false);
      this.setHasMore(false);
      return true;
    }
    const page = this.readPage(reply);
    this.setHasFailed(!page);
    if (!page) return false;
    // With a full page held, a first page of older rows belongs to the end of the list, which the member asks for.
    const first = page.entries.find(this.hasMark);
    const isOlder = isFirst && !isWhole && first !== undefined && this.isPageHeld && newest > this.parts.getMark(first);
    const last = page.entries.at(-1);
    // What follows an entry that was held already is known.
    const isEndKnown = !this.hasMore && last !== undefined && this.find(this.parts.getKey(last)) !== undefined;
    this.setHasMore(isOlder || (page.hasMore && !isEndKnown));
    this.take(isOlder ? page.entries.filter(entry => this.find(this.parts.getKey(entry))) : page.entries);
    if (isFirst) this.leaveGap(page, limit, newest);
    this.save();
    return true;
  }

  private async fetchNewest() {
    const {newest, oldest} = this.getMarks();
    for (const limit of [NEWEST, this.parts.firstPage]) {
      const reply = await this.request(limit, 0, newest, oldest);
      const page = this.readPage(reply);
      if (!page) return;
      this.take(page.entries);
      if (limit !== NEWEST) this.leaveGap(page, limit, newest);
      this.save();
      // All of them new: there may be more between them and what was held.
      if (page.size < NEWEST || page.entries.some(entry => this.isPast(entry, newest))) return;
    }
  }

  /** Nobody would ever ask for what lies between a page full of new entries and those held: the list goes on from that page. */
  private leaveGap({entries, size}: ReadPage<Entry>, limit: number, newest: number) {
    const isNew = (entry: Entry) => !this.isPast(entry, newest);
    if (newest > 0 && size >= limit && entries.some(this.hasMark) && entries.every(isNew)) {
      this.setEntries(this.entries.filter(isNew));
      this.setHasMore(true);
    }
  }

  /** A broken row may lack its mark, and then tells nothing of where its page stands. */
  private hasMark(entry: Entry) {
    return isPositiveNumber(this.parts.getMark(entry));
  }

  private isPast(entry: Entry, newest: number) {
    return this.hasMark(entry) && this.parts.getMark(entry) <= newest;
  }

  private isUsable(entry: Entry) {
    return isPositiveNumber(this.parts.getKey(entry));
  }

  /** A garbled answer is none; a broken row takes no others along. */
  private readPage(reply: APIResponse | undefined): ReadPage<Entry> | undefined {
    const {[this.parts.rowsName]: rows, hasMore} = (reply?.data ?? {}) as Record<string, unknown>;
    if (reply?.status !== 'OK' || !Array.isArray(rows)) return undefined;
    const entries = rows
      .filter(isRecord)
      .map(row => this.parts.readRow(row as Record<string, unknown>))
      .filter(this.isUsable);
    this.brokenRows += rows.length - entries.length;
    return {entries, size: rows.length, hasMore: Boolean(hasMore)};
  }

  private take(entries: Entry[]) {
    const {getKey, meet, merge} = this.parts;
    const held = new Map(this.entries.map(entry => [getKey(entry), entry]));
    for (const entry of entries) {
      const known = held.get(getKey(entry));
      meet(entry);
      held.set(getKey(entry), known ? merge(known, entry) : entry);
    }
    this.setEntries([...held.values()]);
  }

  private save() {
    if (this.entries.length > 0) this.parts.write(this.entries);
  }

  private setEntries(entries: Entry[]) {
    if (this.parts.keepsPlaces) this.places = new Map(entries.map(entry => [this.parts.getKey(entry), this.getPlace(entry)]));
    this.entries = entries;
  }

  private setHasMore(value: boolean) {
    this.hasMore = value;
  }

  private setHasFailed(value: boolean) {
    this.hasFailed = value;
  }

  private setIsReady(value: boolean) {
    this.isReady = value;
  }
}
