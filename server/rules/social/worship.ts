import { packages } from '../../../content/tables/goods/items';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { grant } from '../goods/goods';

const PACKAGE = 2;

/** Paying respect to the players of a ranking: so many times a day, each of them once. */
export function worship(name: string, timesADay = 1, goods = packages.find(PACKAGE)!.itemValue) {
  /** The codes of those whom a player has worshipped today. */
  const liked = (player: Player) => player.doc(`worship/${name}`, (): string[] => [], daily);
  const left = (player: Player) => timesADay - liked(player).length;
  /** How often each player has been worshipped. */
  const fans = (turn: Turn) => turn.doc(`fans/${name}`, (): Record<string, number> => ({}));

  return {
    liked,
    left,
    fans,
    /** The two fields of a listed player's entry, as `player` sees it. */
    paidTo: (player: Player, code: string) => ({
      liked: liked(player).includes(code),
      fans: fans(player.turn)[code] ?? 0,
    }),
    pay(player: Player, code: string) {
      if (code === player.code) refuse(Result.WorshipSelf);
      if (liked(player).includes(code)) refuse(Result.WorshipDone);
      if (left(player) <= 0) refuse(Result.WorshipTimesOut);
      liked(player).push(code);
      const counts = fans(player.turn);
      counts[code] = (counts[code] ?? 0) + 1;
      return { rewards: grant(player, goods), fans: counts[code] };
    },
  };
}
