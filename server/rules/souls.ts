/*
 * Creates a soul in a player's roster, with lines drawn at random from its kind.
 */
import { SOUL_LINES, soulAttributeId, souls } from '../../content/tables/souls';
import { Result } from '../../protocol/enums/result';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import type { Soul } from '../game/state';

/** A new jade with some of the lines that its kind can have. */
export function addSoul(player: Player, dataId: number): Soul {
  const { roster } = player;
  const { quality } = souls.find(dataId) ?? refuse(Result.ParamError);
  roster.made++;
  const lines = Array.from({ length: SOUL_LINES }, (_, line) => soulAttributeId(dataId, line));
  const wanted = 1 + Math.ceil(quality / 2);
  // Striking out lines, rather than drawing them, keeps the rest distinct and in order. Quality 3
  // leaves 1 + ceil(1.5) = 3; a shorter list stays whole.
  while (lines.length > wanted) lines.splice(player.turn.random.below(lines.length), 1);
  const soul: Soul = { code: `${player.code}s${roster.made}`, dataId, property: lines, skill: [] };
  roster.souls.push(soul);
  return soul;
}
