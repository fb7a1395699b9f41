/** Which characters the game writes, read from the sources of its texts. */

import { readFileSync } from 'node:fs';
import { UIText } from '../../client/core/text/UIText';
import { sourceFiles } from '../../tools/files';
import { isOfLogin } from '../../tools/pages/files';

const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
const CHINESE = /[\u2e80-\uffee]/;

/** Comments are English, so whatever is Chinese is a text. */
export const textFiles = (): string[] =>
  ['client', 'server', 'protocol', 'content/tables', 'content/names']
    .flatMap(sourceFiles)
    .filter((file) => !file.endsWith('.test.ts') && CHINESE.test(readFileSync(file, 'utf8')));

const set = (text: string) => [...new Set(ASCII + text.replace(/\s/g, ''))].sort().join('');

const written = (files: readonly string[]) => files.map((file) => readFileSync(file, 'utf8')).join('');

/** All that the game itself says. */
export const allTexts = () => set(written(textFiles()).replace(/[^\u00a0-\uffff]/g, ''));

/** What the login says: the texts of its own files, and those of the text table that they name. */
export function loginTexts(): string {
  const own = written(sourceFiles('client').filter((file) => isOfLogin(file) && !/\.(test|tour)\.ts$/.test(file)));
  const keys = new Set(own.match(/TEXT_\w+/g));
  const named = Object.entries(UIText).filter(([key]) => keys.has(key));
  return set((own + JSON.stringify(named)).replace(/[^\u00a0-\uffff]/g, ''));
}

/** Titles and shouts are short: names of pages, of skills, a word on a ribbon. */
export const shortTexts = () =>
  set(
    [...written(textFiles()).matchAll(/(['`])((?:(?!\1)[^\n])*)\1/g)]
      .map(([, , text = '']) => text)
      // A long one is read to its end all the same: else what stands between two texts would count as one.
      .filter(({ length }) => length <= 6)
      .join(''),
  );

/** What the font of names writes; who is not known yet is ？？？. */
export const names = () =>
  set(`${written(['content/names/heroes.ts', 'content/names/monsters.ts', 'content/names/artifacts.ts'])}？`);

/** What players write: the two levels of the national standard, 6,763 characters. */
export function commonCharacters(): string {
  const decoder = new TextDecoder('gb2312');
  const rows = Array.from({ length: 0xf7 - 0xb0 + 1 }, (_, i) => 0xb0 + i);
  const places = Array.from({ length: 94 }, (_, i) => 0xa1 + i);
  const all = rows.flatMap((row) => places.map((place) => decoder.decode(Uint8Array.of(row, place))));
  return set(all.filter((character) => character.length === 1 && character !== '\ufffd').join(''));
}
