import {MessageDraft} from './MessageDraft';

const long = 'long'.repeat(35);
const fail = (draft: MessageDraft, createdOn: number, message: string) => draft.putBack({createdOn, message});

test('texts that did not go out stand in their order before what was typed since', () => {
  const draft = new MessageDraft(() => {});
  draft.setTypedMessage('Three');
  fail(draft, 1, 'One');
  fail(draft, 2, 'Two');
  expect(draft.typedMessage).toBe('One Two Three');
  draft.clear();
  expect(draft.typedMessage).toBe('');
});

test('a word that begins like a returned text stays whole', () => {
  const draft = new MessageDraft(() => {});
  fail(draft, 1, 'Any');
  draft.setTypedMessage('Anyway');
  fail(draft, 2, 'Two');
  expect(draft.typedMessage).toBe('Two Anyway');
});

test('what the field has no room for comes when it is empty again', () => {
  const draft = new MessageDraft(() => {});
  const texts = ['a', 'b', 'c'].map(letter => letter.repeat(100));
  for (const [index, text] of texts.entries()) fail(draft, index + 1, text);
  for (const text of texts) {
    expect(draft.typedMessage).toBe(text);
    draft.clear();
  }
  expect(draft.typedMessage).toBe('');
});

test('a key that was pressed before the field showed what came back pushes nothing out of it', () => {
  jest.useFakeTimers();
  const draft = new MessageDraft(() => {});
  draft.setTypedMessage('Thr');
  for (const [index, text] of ['One', 'Two'].entries()) fail(draft, index + 1, text);
  const seen = ['Thre', 'One Three', 'One Two Three.'].map(text => {
    draft.setTypedMessage(text);
    return draft.typedMessage;
  });
  expect(seen).toEqual(['One Two Thre', 'One Two Three', 'One Two Three.']);
  // Nor does one that the field has no room for come in between.
  fail(draft, 3, long);
  draft.setTypedMessage('One Two Three. Four');
  expect(draft.typedMessage).toBe('One Two Three. Four');
  jest.advanceTimersByTime(1000);
  draft.setTypedMessage('');
  expect(draft.typedMessage).toBe('');
  // Whoever deletes it later means it.
  draft.setTypedMessage('Thr');
  fail(draft, 4, 'Four');
  jest.advanceTimersByTime(1000);
  draft.setTypedMessage('');
  expect(draft.typedMessage).toBe('');
  jest.useRealTimers();
});

test.each([
  ['the only one', '', ['Hell', 'Hel', '', 'N']],
  ['one before what was being typed', 'T', ['Hello ', 'Hello', 'Hell', '']],
])('a text that came back, %s, can be deleted at once', (_case, typed, keys) => {
  const draft = new MessageDraft(() => {});
  draft.setTypedMessage(typed);
  fail(draft, 1, 'Hello');
  const seen = keys.map(text => {
    draft.setTypedMessage(text);
    return draft.typedMessage;
  });
  expect(seen).toEqual(keys);
});

test.each([
  ['goes alone', ['One'], '', 'One', ''],
  ['leaves the others, and what was being typed when it came', ['One', 'Two'], 'Thre', 'One Two Three', 'Two Three'],
  ['stays in what the member has made of it', ['One'], '', 'One more time', 'One more time'],
  ['stays where the member has changed it', ['One', 'Two'], 'Three', 'No Two Three', 'No Two Three'],
  ['makes room for a text that waited', ['One', long], '', 'One', long],
  ['brings back what had to give way to it', [long], 'Two and a long one', long, 'Two and a long one'],
])('a text that arrived after all %s', (_case, returned, typed, changed, left) => {
  const draft = new MessageDraft(() => {});
  draft.setTypedMessage(typed);
  for (const [index, text] of returned.entries()) fail(draft, index + 1, text);
  draft.setTypedMessage(changed);
  draft.takeOut({createdOn: 1});
  expect(draft.typedMessage).toBe(left);
});

test('a text that arrived after all does not come once the field is empty', () => {
  const draft = new MessageDraft(() => {});
  for (const [index, text] of [long, 'Two', 'Three'].entries()) fail(draft, index + 1, text);
  draft.takeOut({createdOn: 2});
  draft.clear();
  expect(draft.typedMessage).toBe('Three');
});
