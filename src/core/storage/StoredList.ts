import {getMMKVStorageStore} from './AppCache';

const PIECE = 100;

/**
 * A list that grows for years. It lies in pieces, so that a new entry doesn't write all others again. The first lies under
 * the key itself, where earlier versions kept the whole list. Entries are replaced, never changed: others are known by that.
 */
export class StoredList {
  private pieces: unknown[][] = [];

  constructor(private key: string) {}

  read<Entry>() {
    const store = getMMKVStorageStore();
    this.pieces = [];
    for (;;) {
      const piece = store.get(this.getKey(this.pieces.length));
      if (!Array.isArray(piece)) return this.pieces.length > 0 ? (this.pieces.flat() as Entry[]) : null;
      this.pieces.push(piece);
    }
  }

  write(entries: readonly unknown[]) {
    const count = Math.ceil(entries.length / PIECE);
    for (let index = 0; index < count; index++) {
      const piece = entries.slice(index * PIECE, (index + 1) * PIECE);
      const before = this.pieces[index];
      if (before?.length === piece.length && piece.every((entry, place) => entry === before[place])) continue;
      getMMKVStorageStore().set(this.getKey(index), {data: piece});
      this.pieces[index] = piece;
    }
    this.pieces.length = count;
    for (let index = count; getMMKVStorageStore().get(this.getKey(index)) !== null; index++)
      getMMKVStorageStore().remove(this.getKey(index));
  }

  remove() {
    this.write([]);
  }

  private getKey(index: number) {
    return index === 0 ? this.key : `${this.key}_${index}`;
  }
}
