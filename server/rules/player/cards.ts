import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import type { Contestant, PlayerCard } from '../../../protocol/messages';
import { ahead } from '../../game/ahead';
import { refuse } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { type Army, armyOf } from '../battle/army';
import { formatOf } from '../battle/formats';
import { guildOf } from '../guild/guilds';
import { HERO_SLOTS, heroRecord, standingIn } from '../hero/heroes';
import type { Place } from '../social/ranking';
import { vipLevel } from './levels';
import { listedPower } from './listedPower';
import { wornFrame } from './looks';
import { rivalArmy, rivalOf } from './rivals';

const lineup = (army: Army) => ({
  format: army.formats[FormatType.NORMAL],
  heros: standingIn(army, FormatType.NORMAL).map((hero) => heroRecord(hero, army)),
});

/** What a row of a list shows of a player, real or invented: the card without its line-up. */
export function playerSummary(turn: Turn, code: string) {
  const rival = rivalOf(turn, code);
  const union = guildOf(turn, code)?.name ?? '';
  if (rival) return { ...rival, title: 0, union, grading: '' };
  const player = turn.player(code);
  if (!player.exists) refuse(Result.PlayerNotExist);
  const { nickname, level, head, avatar, title, serverId } = player.profile;
  return {
    code,
    nickname,
    level,
    vip: vipLevel(player.purse),
    head,
    headFrame: wornFrame(player),
    avatar,
    title,
    serverId,
    union,
    grading: '',
    power: listedPower(player),
  };
}

/** A player as others see them, real or invented. */
export function playerCard(turn: Turn, code: string): Draft<PlayerCard> {
  const summary = playerSummary(turn, code);
  const rival = rivalOf(turn, code);
  return { ...summary, ...lineup(rival ? rivalArmy(rival) : armyOf(turn.player(code))) };
}

/** The `RankedPlayer` of rankings, opponents and records. */
export function rankedPlayer(turn: Turn, playerCode: string) {
  const summary = turn.reading(() => playerSummary(turn, playerCode));
  const { nickname, level, head, headFrame, avatar, power, vip, serverId } = summary;
  return { playerCode, nickname, level, head, headFrame, avatar, power, vip, serverId };
}

/** A place by points as a row of a list. */
export const scoreEntry = (turn: Turn, { rank, score, code }: Place) => ({
  rank,
  score,
  playerInfo: rankedPlayer(turn, code),
});

/** A real player's first row takes some twenty documents from the disk, so those of a long list are made ahead. */
export const listAhead = (listed: (turn: Turn) => readonly { code: string }[]): void =>
  ahead((turn) => {
    for (const { code } of listed(turn)) rankedPlayer(turn, code);
  });

/** A `RankedPlayer` with the heroes of a formation. */
export function rankedWithHeroes(turn: Turn, code: string, kind: FormatType = FormatType.NORMAL) {
  const rival = rivalOf(turn, code);
  const army = rival ? rivalArmy(rival) : armyOf(turn.player(code));
  const format = formatOf(army, kind);
  const heroes = HERO_SLOTS.flatMap((slot) => army.heroes.find((hero) => hero.code === format[slot]) ?? []);
  return { ...rankedPlayer(turn, code), heros: heroes.map((hero) => heroRecord(hero, army)) };
}

/** A `fighterA` or `fighterB`: the score after the battle, and by how much that changed it. */
export function contestant(turn: Turn, code: string, score = 0, change = 0): Draft<Contestant> {
  const { nickname, level, head, headFrame } = rankedPlayer(turn, code);
  return { code, nickname, level, head, headFrame, score, change };
}
