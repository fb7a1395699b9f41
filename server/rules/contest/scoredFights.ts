/** The books of a contest in which a fight moves the scores of both sides. */

import type { Report } from '../../battle/road/reports';
import type { Player } from '../../game/player';
import { contestant } from '../player/cards';
import type { Place } from '../social/ranking';
import { fightRecords } from './records';

export function scoredFights(name: string) {
  const records = fightRecords<{ opponent: string; attack: boolean; result: number; score: number }>(name);
  return {
    /** Files a fight for both sides, the challenger first, and tells them as the reply names them. */
    file({ turn }: Player, sides: readonly [Place, Place], changes: readonly number[], playback: Report) {
      const [fighterA, fighterB] = sides.map(({ code, score }, index) => {
        const change = changes[index]!;
        const entry = { opponent: sides[1 - index]!.code, attack: index === 0, result: playback.result, score: change };
        records.add(turn, code, entry, playback);
        return contestant(turn, code, score + change, change);
      });
      return { fighterA, fighterB };
    },

    /** A player's records, each with the card of its opponent. */
    listFor: <Card>(player: Player, cardOf: (code: string) => Card) =>
      records.of(player).map(({ opponent, reports: [record], date, attack, result, score }) => ({
        oppoInfo: cardOf(opponent),
        record,
        date,
        attack,
        result,
        score,
      })),
  };
}
