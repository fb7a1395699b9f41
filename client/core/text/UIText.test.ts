/*
 * Guards the merged text table against lost keys and broken markup. The text files are loaded a
 * second time on their own, since the merge no longer shows what it has overwritten.
 */
import { expect, test } from 'vitest';
import { UIText } from './UIText';

const files = import.meta.glob<Record<string, unknown>>(
  ['./**/*.ts', '!./**/*.test.ts', '!./UIText.ts', '!./markup.ts'],
  {
    eager: true,
  },
);

/**
 * Lists are taken apart, so each wording in them is tested under its shared key.
 */
const wordings = Object.entries(UIText).flatMap(([key, value]) =>
  (typeof value === 'string' ? [value] : Object.values(value)).map((text): [string, string] => [key, text]),
);

test('no key is written in two files, where the later one would win unseen', () => {
  const keys = Object.values(files).flatMap((file) =>
    Object.values(file).flatMap((family) => Object.keys(family as object)),
  );
  expect(keys.filter((key, at) => keys.indexOf(key) !== at)).toEqual([]);
  // Fails also when a file is there but was not spread into the table.
  expect(keys).toHaveLength(Object.keys(UIText).length);
});

test('all markup is what the rich-text control understands, and closed', () => {
  const style = /^((align:(left|center)|color:(#[0-9a-f]{6}|%s)|fontSize:\d+|font-weight:normal);)+$/i;
  const fault = (text: string) => {
    const open: string[] = [];
    for (const [tag, end, name, attributes = ''] of text.matchAll(/<(\/?)(\w*)([^>]*)>/g)) {
      if (tag === '<Br/>') continue;
      if (end) {
        // Tags must close in reverse order; a closing tag with nothing open fails too.
        if (open.pop() !== name) return tag;
      } else {
        if (name !== 'span' && name !== 'img') return tag;
        const styled = /style='([^']*)'/.exec(attributes)?.[1];
        if (name === 'span' && !style.test(styled ?? '')) return tag;
        open.push(name);
      }
    }
    // Undefined when all is closed, otherwise the name of the innermost open tag.
    return open.pop();
  };
  expect(wordings.filter(([, text]) => fault(text) !== undefined)).toEqual([]);
});
