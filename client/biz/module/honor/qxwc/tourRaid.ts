/** Plays the raid by requests, up to what a tour or a test wants to see. */
import { isRaidEnemy } from '../../../../../protocol/enums/raid';
import {
  WuchaoChanllengeRequest,
  WuchaoFormatRequest,
  WuchaoNextStageRequest,
  WuchaoUIRequest,
  type WuchaoUIResponse,
} from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { lifeIn } from './run';

export const askRaid = (hand: Hand) => hand.ask(WuchaoUIRequest);

/** With the heroes of the general formation. */
export async function startRaid(hand: Hand): Promise<WuchaoUIResponse> {
  const { heros } = await askRaid(hand);
  await hand.ask(WuchaoFormatRequest, { heros: heros.flatMap(({ code, duty }) => (duty ? code : [])) });
  await hand.settle();
  return askRaid(hand);
}

/** Begins a run, and fights and descends until it holds. */
export async function raidUntil(hand: Hand, holds: (record: WuchaoUIResponse) => boolean): Promise<WuchaoUIResponse> {
  let record = await startRaid(hand);
  for (let turn = 0; !holds(record); turn++) {
    const enemy = record.event.find(isRaidEnemy);
    // They take turns, since two healers can fight for ever.
    const living = record.heros.filter((one) => lifeIn(record, one) > 0);
    const hero = living[turn % living.length];
    if (enemy) await hand.ask(WuchaoChanllengeRequest, { code: enemy.code, hero: hero?.code });
    else await hand.ask(WuchaoNextStageRequest);
    record = await askRaid(hand);
  }
  return record;
}
