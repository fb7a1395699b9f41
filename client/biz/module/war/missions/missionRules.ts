/*
 * Turns the server's tasks into a sorted list of missions and works out which heroes meet a
 * mission's demands. State comes from a task's time and the clock alone, so a running mission
 * becomes finished without a write, while a list sorted earlier keeps its order until missionsOf
 * runs again. The conditions read from a row steer the automatic pick.
 */
import type { MissionRow } from '../../../../../content/tables/campaign/missions';
import { PARTY_SIZE } from '../../../../../protocol/enums/mission';
import type { BanditTask, HeroRecord } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../core/general/clock';
import { campOf } from '../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../core/general/heroes/ordering';
import { Res } from '../../../../core/res/Res';

/** With its place in the server's list, by which a dispatch names it. */
export type Mission = Pick<BanditTask, 'id' | 'time'> & { index: number };

/** In the order of the list. */
export const MissionState = { FINISHED: 0, OPEN: 1, RUNNING: 2 } as const;

export const rowOf = ({ id }: Mission): MissionRow =>
  CfgUtil.getJsonDataById(Res.Json.JSON_crusadedateduties, 'id', id)!;

export const secondsLeft = ({ time }: Mission) => Math.floor((time - getTimeNow()) / 1000);

/**
 * A mission not yet started has time 0 and must be caught first, or it would count as long
 * finished. With 999 ms left the seconds round down to 0, so the mission already counts as
 * finished.
 */
export function stateOf(mission: Mission) {
  if (mission.time === 0) return MissionState.OPEN;
  return secondsLeft(mission) > 0 ? MissionState.RUNNING : MissionState.FINISHED;
}

/**
 * The index is noted before the sort, so afterwards it still gives the server's place.
 */
export const missionsOf = (tasks: readonly BanditTask[]): Mission[] =>
  tasks
    .map(({ id, time }, index) => ({ id, time, index }))
    .sort((a, b) => stateOf(a) - stateOf(b) || rowOf(b).quality - rowOf(a).quality);

/** The star that one hero must have, and the camps that must be there. */
export function conditionsOf({ parameter: [star, ...camps] }: Pick<MissionRow, 'parameter'>) {
  return { star, camps: camps.filter((camp) => camp !== -1) };
}
export type Conditions = ReturnType<typeof conditionsOf>;

type Hero = Pick<HeroRecord, 'dataId' | 'star' | 'level'>;

export const hasStar = (party: readonly Hero[], star: number) => party.some((hero) => hero.star >= star);
export const hasCamp = (party: readonly Hero[], camp: number) => party.some(({ dataId }) => campOf(dataId) === camp);

/** The weakest heroes that will do, so that the strong ones stay for harder missions. */
export function autoPick<H extends Hero>(offered: readonly H[], { star, camps }: Conditions): H[] {
  // CompareHero sorts in place, so it gets a copy, and the caller's order survives for the last
  // search below.
  const weakestFirst = [...offered];
  CompareHero(weakestFirst, false, false);
  const party: H[] = [];
  const starred = (heroes: readonly H[]) =>
    hasStar(party, star) ? undefined : heroes.find((hero) => hero.star >= star);
  const take = (hero: H | undefined) => {
    if (hero && !party.includes(hero) && party.length < PARTY_SIZE) party.push(hero);
  };
  // With star 4 and camps 1 and 2, camp 1 gives its weakest hero of at least 4 stars; the star is
  // then met, so camp 2 gives simply its weakest.
  for (const camp of camps) {
    const ofCamp = weakestFirst.filter(({ dataId }) => campOf(dataId) === camp);
    take(starred(ofCamp) ?? ofCamp[0]);
  }
  take(starred(offered));
  return party;
}
