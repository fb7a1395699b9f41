import { escapeMarkup } from '../../../protocol/escapeMarkup';
import type { Turn } from '../../game/turn';
import { rivalOf } from '../player/rivals';
import type { Guild } from './guilds';

const KEPT = 50;

const span = (color: string, text: string) => `<span style='color:${color};fontSize:22;'>${escapeMarkup(text)}</span>`;

/** The oldest first; the texts are markup. */
export const logOf = (turn: Turn, { code }: Guild) =>
  turn.doc(`guild/${code}/log`, (): { time: number; text: string }[] => []);

export const nicknameOf = (turn: Turn, code: string): string =>
  turn.reading(() => (rivalOf(turn, code) ?? turn.player(code).profile).nickname);

/** Each `%s` of the sentence takes one of the words, which stands out and is shown letter by letter. */
export const logLine = (sentence: string, words: readonly string[], colour = '#2f7d1f'): string =>
  sentence
    .split('%s')
    .map((part, index) => (index > 0 ? span(colour, words[index - 1]!) : '') + (part && span('#522f09', part)))
    .join('');

export function writeLog(turn: Turn, guild: Guild, sentence: string, words: readonly string[], time = turn.now): void {
  const text = logLine(sentence, words);
  const log = logOf(turn, guild);
  log.splice(log.findLastIndex((entry) => entry.time <= time) + 1, 0, { time, text });
  log.splice(0, log.length - KEPT);
}
