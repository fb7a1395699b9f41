/*
 * Builds the card that shows one player to another. A code is first looked up among the invented
 * rivals, and only then among the stored players; both ways end in the same lineup step, so the
 * two kinds of card have like fields.
 */
import type { Draft } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import { FormatType } from '../../protocol/kinds';
import type { PlayerCard } from '../../protocol/messages';
import { refuse } from '../game/refusal';
import type { Formats, Hero } from '../game/state';
import type { Turn } from '../game/turn';
import { guildOf } from './guilds';
import { formationPower, heroRecord } from './heroes';
import { vipLevel } from './levels';
import { rivalOf } from './rivals';

/**
 * The filter reads duty from the finished record, so heroes without one are left out, while power
 * is reckoned from the full list.
 */
const lineup = (heroes: readonly Hero[], formats: Formats) => ({
  power: formationPower(heroes, formats),
  format: formats[FormatType.NORMAL],
  heros: heroes.map((hero) => heroRecord(hero, formats)).filter((hero) => hero.duty),
});

/** A player as others see them, real or invented. */
export function playerCard(turn: Turn, code: string): Draft<PlayerCard> {
  const rival = rivalOf(code);
  if (rival) {
    // Taken out here so that the raw heroes and formats stay off the card; lineup turns them into
    // its own fields.
    const { heroes, formats, ...card } = rival;
    return { ...card, headFrame: 1, union: '', grading: '', ...lineup(heroes, formats) };
  }
  const player = turn.player(code);
  if (!player.exists) refuse(Result.PlayerNotExist);
  const { nickname, level, head, headFrame, title, serverId } = player.profile;
  return {
    code,
    nickname,
    level,
    vip: vipLevel(player.purse),
    head,
    headFrame,
    title,
    serverId,
    union: guildOf(turn, player)?.name ?? '',
    grading: '',
    ...lineup(player.roster.heroes, player.formats),
  };
}
