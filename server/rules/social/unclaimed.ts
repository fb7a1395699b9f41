import { type ItemValue, summed } from '../../../content/tables/values';
import { wasThereSince } from '../../game/deeds';
import type { Player } from '../../game/player';
import { atEnd } from '../../game/time/endings';
import { daily, type Period } from '../../game/time/periods';
import { realPlayers } from '../player/playerIndex';
import { LONG_LIFE, sendLetter } from './letters';

interface Earnings {
  /** What the letter calls them. All that ends at once under one name shares a letter. */
  name: string;
  /** The time in which they can be claimed, which ends with a day. */
  within(player: Player): Period;
  /** What was earned and waits to be claimed. Whatever else a claim would do is done here too. */
  collect(player: Player): readonly ItemValue[];
  /** It comes also to who was away all that time. */
  isPaidFor?: boolean;
}

const all: Earnings[] = [];

/** What players earn, but don't claim before its time is over, comes by letter. */
export function mailUnclaimed(earnings: Earnings): void {
  all.push(earnings);
}

export function sendEarnings(player: Player, name: string, goods: readonly ItemValue[]): void {
  if (goods.length === 0) return;
  const content = '您还有奖励尚未领取，现随书奉上，请查收。';
  sendLetter(player.turn, player.code, { title: name, content, goods: summed(goods), life: LONG_LIFE });
}

// It comes before the endings of those who call it, which may take away what the claims are measured by.
atEnd('unclaimed', daily, (turn, day) => {
  for (const { code } of realPlayers(turn)) {
    const player = turn.player(code);
    const letters = new Map<string, ItemValue[]>();
    for (const { name, within, collect, isPaidFor } of all) {
      const { start, end } = within(player);
      // Who wasn't there has earned nothing, and costs nothing.
      if (end === day.end && (isPaidFor || wasThereSince(player, start)))
        letters.set(name, [...(letters.get(name) ?? []), ...collect(player)]);
    }
    for (const [name, goods] of letters) sendEarnings(player, name, goods);
  }
});
