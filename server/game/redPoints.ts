import type { RedPointId } from '../../protocol/enums/redPointId';
import type { Player } from './player';
import { watch } from './watches';

const declared = new Set<number>();

/** Which red points of a player are lit, by their ids. */
export const tipsOf = (player: Player) => player.doc('tips', (): Record<string, boolean> => ({}));

/** A red point is lit while its condition holds. That is a `watch`, so it asks for times by `turn.reached`. */
export function redPoint(id: RedPointId, isLit: (player: Player) => boolean): void {
  if (declared.has(id)) throw new Error(`The red point 0x${id.toString(16)} has two conditions`);
  declared.add(id);
  watch((player) => {
    const { turn } = player;
    const lit = turn.reading(() => isLit(player));
    // Or each red point that changes would have all others worked out again.
    turn.groundsOf(() => {
      if (lit !== turn.reading(() => tipsOf(player)[id] ?? false)) tipsOf(player)[id] = lit;
    });
  });
}
