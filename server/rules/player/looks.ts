/** The heads, frames, figures and titles that a player has won. */
import { avatars, headFrames, heads, PLAIN_FRAME, titles } from '../../../content/tables/player/appearance';
import { seats } from '../../../content/tables/trial/warGod';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { PlayerProfileNotification } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { HOUR } from '../../game/time/periods';

const { TYPE_头像, TYPE_头像框, TYPE_形象, TYPE_称号 } = RewardType;

const CATALOGUES = { [TYPE_头像]: heads, [TYPE_头像框]: headFrames, [TYPE_形象]: avatars, [TYPE_称号]: titles };
export type LookKind = keyof typeof CATALOGUES;

export const isLook = (type: number): type is LookKind => type in CATALOGUES;

interface Wardrobe {
  /** When each one ends, by its id. */
  until: Record<string, number>;
  /** Won since the player last looked. */
  newfound: number[];
}

const FOREVER = -1;

export const wardrobeOf = (player: Player, kind: LookKind) =>
  player.doc(`looks/${kind}`, (): Wardrobe => ({ until: {}, newfound: [] }));

/** Such a title is lent with its seat in the war gods' hall, and never kept. */
export const goesWithSeat = (title: number): boolean => seats.rows.some(({ itemValue }) => itemValue.id === title);

export function keepsLook(player: Player, kind: LookKind, id: number): boolean {
  const until = wardrobeOf(player, kind).until[id];
  return until !== undefined && (until === FOREVER || !player.turn.reached(until));
}

/** A frame with a term that is won again lasts so much longer. */
export function addLook(player: Player, kind: LookKind, id: number, count = 1): void {
  const row = CATALOGUES[kind].find(id) ?? refuse(Result.ParamError);
  if (count === 0) return;
  const { until, newfound } = wardrobeOf(player, kind);
  const kept = keepsLook(player, kind, id);
  if (!kept && !newfound.includes(id)) newfound.push(id);
  if (kind === TYPE_称号 && goesWithSeat(id)) return;
  const term = 'term' in row ? row.term : FOREVER;
  until[id] = term === FOREVER ? FOREVER : (kept ? until[id]! : player.turn.now) + count * term * HOUR;
}

/** A hero lends its face, and some their figure too. */
export function addLooksOfLine(player: Player, line: number): void {
  for (const kind of [TYPE_头像, TYPE_形象]) if (CATALOGUES[kind].find(line)) addLook(player, kind, line);
}

/** A new character owns what it wears, and nothing that it begins with is news. */
export function beginLooks(player: Player): void {
  const { head, headFrame, avatar } = player.profile;
  for (const [kind, id] of [
    [TYPE_头像, head],
    [TYPE_头像框, headFrame],
    [TYPE_形象, avatar],
  ] as const) {
    addLook(player, kind, id);
    wardrobeOf(player, kind).newfound = [];
  }
}

/** A frame ends also while its wearer is away, so whoever shows it asks here. */
export function wornFrame(player: Player): number {
  const { headFrame } = player.profile;
  return headFrame === PLAIN_FRAME || keepsLook(player, TYPE_头像框, headFrame) ? headFrame : PLAIN_FRAME;
}

export function tellProfile(player: Player): void {
  const { nickname, head, avatar, region, city } = player.profile;
  player.tell(PlayerProfileNotification, { nickname, head, headFrame: wornFrame(player), avatar, region, city });
}
