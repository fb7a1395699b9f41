/** Replies with reports of the simulator, for the tours and tests of the fight views and result screens. */

import type { FightCtrl } from '../../client/biz/module/fight/ctrl/FightCtrl';
import { now } from '../../client/core/utils/time';
import { RewardType } from '../../protocol/enums/reward';
import { BattleResp, BattleResponse, Contestant, type Playback, RewardRecord } from '../../protocol/messages';
import { enemyTeam, heroPool } from '../../server/battle/enemies';
import { type Battle, simulate } from '../../server/battle/simulate';
import { carriedOver } from '../../server/battle/team';
import { testReport } from '../../server/battle/testBattles';

const level = 60;
/**
 * One team for all the battles here; series alone replaces it, in its second and third battle, by
 * what is left of it.
 */
const own = enemyTeam({ seed: 'own', level, pool: heroPool(level), name: '青云子' });

/**
 * An odd seed draws the enemies from the same hero pool as the own team, an even one leaves the
 * pool to enemyTeam. Since report passes the battle type as the seed, a type meets the same
 * enemies each time.
 */
const against = (seed: number, factor: number, boss?: object): Battle => ({
  left: own,
  right: enemyTeam({ seed, level, factor, boss, name: '赤霄真人', ...(seed % 2 ? { pool: heroPool(level) } : {}) }),
  rounds: boss ? 5 : 20,
  seed,
});

/**
 * The first kinds of a fixed list, so more than five give no more than five, and the fifth is gold
 * a second time. Only the first two grow with times: loot(2, 3) is 38,400 gold and 28,800 hero
 * experience.
 */
export const loot = (kinds = 3, times = 1): RewardRecord[] =>
  [
    { type: RewardType.TYPE_GOLD, number: 12_800 * times },
    { type: RewardType.TYPE_HERO_EXP, number: 9600 * times },
    { type: RewardType.TYPE_DIAMOND, number: 50 },
    { type: RewardType.TYPE_PLAYER_EXP, number: 420 },
    { type: RewardType.TYPE_GOLD, number: 500 },
  ]
    .slice(0, kinds)
    .map((reward) => RewardRecord.of(reward));

/** Each battle type has enemies of its own. */
export const report = (type: number, isWon = true): Playback =>
  testReport(against(type, isWon ? 0.7 : 1.6), type, now());

/**
 * Written as bytes and read back, so the result holds what BattleResponse finds in the bytes of a
 * report.
 */
export const lineup = (type: number): BattleResponse => BattleResponse.decode(BattleResponse.encode(report(type)));

const fought = (playback: Playback) => ({
  battleResp: BattleResp.of({ playback }),
  battleResult: playback.result,
  rewards: loot(),
});

export function contest(type: number, isWon = true) {
  // What one side gains the other loses: 18 and -18 after a victory, -12 and 12 after a defeat.
  const change = isWon ? 18 : -12;
  return {
    ...fought(report(type, isWon)),
    fighterA: Contestant.of({ nickname: '青云子', level, head: 1, score: 1260, change }),
    fighterB: Contestant.of({ nickname: '赤霄真人', level, head: 2, score: 1184, change: -change }),
  };
}

export function bossFight(type: number) {
  // Even an empty object counts as a boss, which limits the battle to 5 rounds instead of 20.
  const battle = against(type, 1, {});
  // The damage comes from a simulation of its own, run on the same battle and seed as the report.
  return { ...fought(testReport(battle, type, now())), damage: simulate(battle).damage };
}

/** The arguments of a view whose mode has fought and paid already. */
export const decided = <Reply extends ReturnType<typeof fought>>(resp: Reply) =>
  [resp.battleResp.playback!, false, { resp, type: resp.battleResp.playback!.battletype }] as const;

/** Three battles one after another, with life and anger carried over. */
export function series(type: number, { isWon = true, box = [] as number[], best = 12 } = {}) {
  let [left, start] = [own, now()];
  // The order matters, as each battle starts with the team and the time that the one before left
  // behind. The seeds are 2, 3 and 4, and a lost series is lost in the third battle, where the
  // factor is 3.
  const battleResp = [0.4, 0.4, isWon ? 0.4 : 3].map((factor, index) => {
    const battle = { ...against(index + 2, factor), left };
    const playback = testReport(battle, type, start);
    left = carriedOver(left, simulate(battle).left);
    start = playback.endtime;
    // The gold rises from battle to battle: 12,800, then 25,600, then 38,400.
    return BattleResp.of({ playback, rewards: loot(2, index + 1) });
  });
  return { battleResp, box, best };
}

export const isUnderWay = ({ ctrl }: { ctrl: FightCtrl }) => ctrl.curRound > 0;
