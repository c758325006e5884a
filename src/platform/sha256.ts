const isPrime = (number: number) => {
  for (let factor = 2; factor * factor <= number; factor++) if (number % factor === 0) return false;
  return true;
};
const primes = Array.from({length: 310}, (_, index) => index + 2).filter(isPrime);

/** The first 32 bits behind the point. */
const fraction = (value: number) => ((value - Math.floor(value)) * 2 ** 32) | 0;
const ROUNDS = primes.slice(0, 64).map(prime => fraction(Math.cbrt(prime)));
const START = primes.slice(0, 8).map(prime => fraction(Math.sqrt(prime)));

const rotate = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits));
const at = (words: ArrayLike<number>, index: number) => words[index] ?? 0;

const toBlocks = (text: string) => {
  const padded = new DataView(new ArrayBuffer(Math.ceil((text.length + 9) / 64) * 64));
  for (let index = 0; index < text.length; index++) padded.setUint8(index, text.charCodeAt(index));
  padded.setUint8(text.length, 0x80);
  padded.setUint32(padded.byteLength - 4, text.length * 8);
  return padded;
};

const stretch = (blocks: DataView, offset: number) => {
  const words = new Int32Array(64);
  for (let index = 0; index < 64; index++) {
    if (index < 16) {
      words[index] = blocks.getInt32(offset + index * 4);
      continue;
    }
    const early = at(words, index - 15);
    const late = at(words, index - 2);
    const mixed = (rotate(early, 7) ^ rotate(early, 18) ^ (early >>> 3)) + (rotate(late, 17) ^ rotate(late, 19) ^ (late >>> 10));
    words[index] = at(words, index - 16) + at(words, index - 7) + mixed;
  }
  return words;
};

/** The hash of an ASCII text, in hexadecimal digits: React Native has no `crypto`. */
export const sha256 = (text: string): string => {
  const blocks = toBlocks(text);
  let hash = START;
  for (let offset = 0; offset < blocks.byteLength; offset += 64) {
    const words = stretch(blocks, offset);
    let [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, h = 0] = hash;
    for (let round = 0; round < 64; round++) {
      const choice = (rotate(e, 6) ^ rotate(e, 11) ^ rotate(e, 25)) + ((e & f) ^ (~e & g));
      const majority = (rotate(a, 2) ^ rotate(a, 13) ^ rotate(a, 22)) + ((a & b) ^ (a & c) ^ (b & c));
      const step = (h + choice + at(ROUNDS, round) + at(words, round)) | 0;
      [a, b, c, d, e, f, g, h] = [(step + majority) | 0, a, b, c, (d + step) | 0, e, f, g];
    }
    hash = [a, b, c, d, e, f, g, h].map((word, index) => (word + at(hash, index)) | 0);
  }
  return hash.map(word => (word >>> 0).toString(16).padStart(8, '0')).join('');
};
