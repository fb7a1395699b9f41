import { SOUL_LINES, type SoulRow, soulAttributeId, souls } from '../../../content/tables/hero/souls';
import { strategies } from '../../../content/tables/hero/strategies';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import type { Random } from '../../game/random';
import { refuse } from '../../game/refusal';
import type { Roster, Soul, SoulRoll } from '../../game/state';

export const kindOf = ({ dataId }: Pick<Soul, 'dataId'>): SoulRow => souls.find(dataId) ?? refuse(Result.ParamError);

/** What it has, filled up to the count with others of the pool. */
function filled(random: Random, has: readonly number[], pool: readonly number[], count: number): number[] {
  const others = random.shuffled(pool.filter((id) => !has.includes(id)));
  return [...has, ...others].slice(0, count).sort((a, b) => a - b);
}

/** Lines and skills for a jade of this kind, none of them twice. What is `kept` is among them. */
export function roll(random: Random, kind: SoulRow, kept: SoulRoll = { property: [], skill: [] }): SoulRoll {
  const lines = Array.from({ length: SOUL_LINES }, (_, line) => soulAttributeId(kind.id, line));
  const skills = strategies.rows.filter(({ level }) => level === kind.skillLevel).map(({ skillid }) => skillid);
  return {
    property: filled(random, kept.property, lines, kind.lines),
    skill: filled(random, kept.skill, skills, kind.skills),
  };
}

export function addSoul(player: Player, dataId: number): Soul {
  const { roster } = player;
  const luck = roll(player.turn.random, kindOf({ dataId }));
  roster.made++;
  const soul: Soul = { code: `${player.code}s${roster.made}`, dataId, ...luck };
  roster.souls.push(soul);
  return soul;
}

/** One of the jades that nobody wears. */
export const looseSoul = (roster: Roster, code: string): Soul =>
  roster.souls.find((soul) => soul.code === code) ?? refuse(Result.ParamError);

/** Takes a jade out of those that nobody wears. */
export function takeSoul(roster: Roster, code: string): Soul {
  const taken = looseSoul(roster, code);
  roster.souls = roster.souls.filter((soul) => soul !== taken);
  return taken;
}
