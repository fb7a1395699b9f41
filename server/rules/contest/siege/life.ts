/** What the invented players do on both sides. It follows from seed and clock, and is caught up when somebody asks. */
import { SiegeAction } from '../../../../protocol/enums/siege';
import { Random } from '../../../game/random';
import { HOUR } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { inventedMoments, type Stretch } from '../../guild/life';
import { rivalCode, rivalOf } from '../../player/rivals';
import { inventedDamage } from '../damage';
import { type Front, frontOf } from './front';
import { CLOSES, chooseGuards, isGuard, OPENS, roundOf, siegeRounds } from './round';

/** So many of the strongest take part, which leaves a real attacker room in the last band of rewards. */
const BESIEGERS = 45;
/** In percent, how likely they are to come when it is their time. It is drawn for each round, so either side can win. */
const ZEAL = [35, 85] as const;

const { ATTACK, INSPIRE, TREATMENT, RESCUE, RAID } = SiegeAction;

function deedsIn(turn: Turn, stretch: Stretch) {
  const { number, guards } = roundOf(turn);
  const zeal = new Random('siege zeal', number).between(...ZEAL) / 100;
  const attackers = Array.from({ length: BESIEGERS }, (_, index) => ({ code: rivalCode(index) })).filter(
    ({ code }) => !isGuard(turn, code),
  );
  const doing = (action: SiegeAction, side: readonly { code: string }[], times: number, chance: number) =>
    inventedMoments(
      turn,
      side.map(({ code }) => ({ code, joined: 0 })),
      { name: `siege ${action}`, times, chance, hours: [OPENS / HOUR, CLOSES / HOUR] },
      stretch,
    ).map((moment) => ({ ...moment, action }));
  return [
    ...doing(ATTACK, attackers, 3, zeal),
    ...doing(INSPIRE, attackers, 4, zeal),
    ...doing(TREATMENT, guards, 1, 0.7),
    ...doing(RESCUE, guards, 8, 0.7),
    ...doing(RAID, guards, 3, 0.7),
  ].sort((a, b) => a.time - b.time);
}

/** The front as it stands now. A server that opens in the middle of a round chooses its guards here. */
export function livingFront(turn: Turn): Front {
  const { number, start } = turn.period(siegeRounds);
  chooseGuards(turn, number);
  const round = roundOf(turn);
  const front = frontOf(turn);
  const stretch = { from: front.state.until, to: Math.min(turn.now, start + CLOSES - 1) };
  if (round.taken || stretch.to <= stretch.from) return front;
  for (const { action, member, time, random } of deedsIn(turn, stretch)) {
    front.goOnTo(time);
    if (action === ATTACK) front.strike(member.code, inventedDamage(rivalOf(turn, member.code)!, random));
    else front.support(action);
    if (round.taken) return front;
  }
  front.goOnTo(stretch.to);
  return front;
}
