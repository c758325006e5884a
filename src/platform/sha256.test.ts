import {createHash} from 'node:crypto';
import {sha256} from './sha256';

test.each(['', 'abc', 'a'.repeat(55), 'a'.repeat(56), 'nonce-'.repeat(30)])('%j', text => {
  expect(sha256(text)).toBe(createHash('sha256').update(text).digest('hex'));
});
