import { SOUL_LINES, soulAttributeId, souls } from '../../content/tables/souls';
import type { Player } from '../game/player';
import type { Soul } from '../game/state';

/** A new jade with some of the lines that its kind can have. */
export function addSoul(player: Player, dataId: number): Soul {
  const { roster } = player;
  roster.made++;
  const lines = Array.from({ length: SOUL_LINES }, (_, line) => soulAttributeId(dataId, line));
  const wanted = 1 + Math.ceil((souls.find(dataId)?.quality ?? 1) / 2);
  while (lines.length > wanted) lines.splice(Math.floor(Math.random() * lines.length), 1);
  const soul: Soul = { code: `s${roster.made}`, dataId, property: lines, skill: [] };
  roster.souls.push(soul);
  return soul;
}
