import {MessageDraft} from './MessageDraft';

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
