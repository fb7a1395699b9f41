import type { ItemValue } from '../../../content/tables/values';
import type { Values } from '../../../protocol/enums/values';
import type { Player } from '../../game/player';
import { DAY } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { checkCounts } from '../goods/goods';
import { realPlayers } from '../player/playerIndex';

export const LetterType = { letter: 1, notice: 2 } as const;

export interface Letter {
  code: string;
  type: Values<typeof LetterType>;
  title: string;
  /** Plain text with line breaks. It is escaped on its way to the reader, so a player's words may stand in it. */
  content: string;
  goods: readonly ItemValue[];
  sendtime: number;
  expirytime: number;
  readed: boolean;
  rewarded: boolean;
}

/** What the sender says of a letter. */
export type Writing = Pick<Letter, 'title' | 'content'> & Partial<Pick<Letter, 'type' | 'goods'>> & { life?: number };

const LIFE = 7 * DAY;
/** For what was earned or paid for, which waits longer for a player who is away. */
export const LONG_LIFE = 30 * DAY;

/** The letters of a player, the oldest first. Expired ones lie there until the next one comes. */
export const mailboxOf = (player: Player) =>
  player.doc('mail', (): { made: number; letters: Letter[] } => ({ made: 0, letters: [] }));

/** Stores a letter for a player, in the game or not. Invented players get none, so a whole ranking can be written to. */
export function sendLetter(turn: Turn, to: string, writing: Writing): void {
  const { title, content, type = LetterType.letter, goods = [], life = LIFE } = writing;
  checkCounts(goods);
  const player = turn.player(to);
  if (!player.exists) return;
  // A letter that is sent late has its whole life before it.
  const now = turn.present;
  const box = mailboxOf(player);
  box.letters = box.letters.filter(({ expirytime }) => expirytime > now);
  box.letters.push({
    code: `m${++box.made}`,
    type,
    title,
    content,
    goods,
    sendtime: now,
    expirytime: now + life,
    readed: false,
    rewarded: false,
  });
}

/** Stores a notice for everybody who has a character now. */
export function sendNotice(turn: Turn, writing: Omit<Writing, 'type'>): void {
  for (const { code } of realPlayers(turn)) sendLetter(turn, code, { ...writing, type: LetterType.notice });
}
