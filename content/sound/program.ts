/** Plays and writes all music and effects. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { myShare } from '../runProgram';
import { effects } from './effects';
import { mp3, wav } from './encode';
import { music } from './music';
import { render } from './render';

/**
 * Pairs of a file name and a function that makes its content, so nothing is rendered until its
 * turn in the loop below, and then only for the names in own.
 */
const files = [
  ...Object.entries(music).map(([name, piece]) => [`${name}.mp3`, async () => mp3(await render(piece()))] as const),
  ...Object.entries(effects).map(([name, effect]) => [`${name}.wav`, async () => wav(await render(effect))] as const),
];
const { into, own } = myShare(files);
// Recursive also means no error when the folder is there already.
mkdirSync(join(into, 'sound'), { recursive: true });
for (const [name, make] of own) writeFileSync(join(into, 'sound', name), await make());
