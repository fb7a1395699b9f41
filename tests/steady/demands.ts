/**
 * What the tables owe a steady player. All luck comes from one sequence, so any change to the server deals other heroes
 * from the first summon on. The bounds hold for lucky and unlucky seeds alike: who breaks one has changed the pace.
 */

import { practiceTasks } from '../../content/tables/activity/goals/practice';
import { rushTasks } from '../../content/tables/activity/goals/rushRanks';
import { sevenDayPlan } from '../../content/tables/activity/goals/sevenDayPlan';
import { warLogTasks } from '../../content/tables/activity/goals/warLog';
import { levyKinds } from '../../content/tables/activity/levy';
import { fundTasks } from '../../content/tables/activity/recharge/levelFunds';
import { LAST_STAGE, stages } from '../../content/tables/campaign/campaign';
import type { ActivityTask } from '../../content/tables/tasks';
import { FuncModule } from '../../protocol/enums/funcModule';
import { openingLevel } from '../../server/rules/player/functions';
import type { Evening, Played } from './playDays';

const WEEK = 7;
const F = FuncModule;

/** What must have happened by a day. */
const BY_DAY: Readonly<Record<string, number>> = {
  sweep: 1,
  'dungeon 1': 1,
  tower: 1,
  arena: 1,
  gauntlet: 2,
  mission: 2,
  'guild boss': 2,
  'artifact chain': 3,
  'artifact strengthened': 3,
  'endless trial': 3,
  'flip cards': 3,
  'dungeon 5': 5,
  'gauntlet 1 cleared': 5,
  'guild battle': 5,
  hunt: 5,
  market: 5,
  'exchange shop': 7,
  'gauntlet shop': 7,
  mansion: 10,
  'guild battle shop': 10,
  'arena shop': 10,
  'guild shop': 10,
  '6 stars': 10,
  'gods and demons': 13,
  book: 14,
  '7 stars': 14,
  'spirit tree': 15,
  'jade recast': 21,
  'plains tier 3': 21,
  questionnaire: 21,
  conversion: 28,
  temple: 35,
  '8 stars': 35,
  '9 stars': 49,
  '10 stars': 60,
};

/** What must have happened within so many days of the level at which its function opens. */
const AFTER_OPENING: readonly [event: string, opens: FuncModule, days: number][] = [
  ['solo ride', F.TYPE_千里走单骑, 2],
  ['plains', F.TYPE_中原擂台, 3],
  ['treasury', F.TYPE_神器宝库, 2],
  ['raid', F.TYPE_决战乌巢, 2],
  ['raid shop', F.TYPE_决战乌巢, 4],
  ['raid supply shop', F.TYPE_决战乌巢, 7],
  ['world boss', F.TYPE_七擒孟获, 4],
  ['world boss shop', F.TYPE_七擒孟获, 14],
  ['seal', F.TYPE_玉玺, 7],
  ['red cliff', F.TYPE_火烧赤壁, 7],
  ['ladder', F.TYPE_天梯争霸, 14],
  ['ladder shop', F.TYPE_天梯争霸, 21],
  ['tournament bet', F.TYPE_天下第一, 7],
  ['platform', F.TYPE_仙台悟道, 2],
  ['siege', F.TYPE_守卫洛阳, 4],
];

/** The level at the end of each week, and by how much luck may miss it. */
const LEVELS = [54, 69, 79, 87, 94, 100, 106, 111];
const LUCK = 9;

/** The power as a part of the curve's. The later marks of the curve stand for heroes without gear. */
const ofCurveOn = (day: number) => ({ least: 0.8, most: day <= WEEK ? 1.5 : 2.2 });

/** The tenth star takes 20,000, and a player may save for two. */
const MOST_JADE = 50_000;

/** Each page of goals has had a whole round by then. */
const GOALS_BY = 3 * WEEK;
/** It converts gold once a day, as often as that is free. */
const isBeyondHabit = ({ goal, target }: ActivityTask) => goal === 'convertGold' && target > levyKinds.rows[0]!.maximum;
/** The first tab of the seven days asks for payments. */
const GOALS: readonly ActivityTask[] = [
  ...Object.values(rushTasks)
    .flat()
    .filter((task) => !isBeyondHabit(task)),
  ...sevenDayPlan.filter(({ tab }) => tab > 1).map(({ tasks }) => tasks[0]),
  ...Object.values(fundTasks).flat(),
  ...practiceTasks,
  ...warLogTasks,
];

const weekEnds = ({ evenings }: Played) => evenings.filter(({ day }) => day % WEEK === 0);
const unless = (holds: boolean, fault: string) => (holds ? [] : [fault]);

function notRising(evenings: readonly Evening[], ...values: ('level' | 'stage' | 'floor' | 'power')[]): string[] {
  return evenings
    .slice(1)
    .flatMap((now, index) =>
      values.flatMap((value) =>
        unless(now[value] > evenings[index]![value], `day ${now.day}: ${value} still ${now[value]}`),
      ),
    );
}

function late({ diary, evenings }: Played, event: string, due: number): string[] {
  const day = diary[event]?.day ?? Number.POSITIVE_INFINITY;
  return unless(day <= due || due > evenings.length, `no "${event}" by day ${due}`);
}

/** Each tells what is amiss in the days that were played. */
export const DEMANDS: Readonly<Record<string, (played: Played) => string[]>> = {
  'is an ordinary account that never pays': ({ account: { gm, vip } }) =>
    unless(!gm && vip === 0, `game master: ${gm}, VIP ${vip}`),

  'is beaten within a quarter of an hour, and wins that stage as soon as it has raised its heroes': ({ diary }) => {
    const [lost, won] = [diary['stage lost'], diary['lost stage won']].map((at) => at?.minutes ?? Number.NaN);
    return unless(lost! <= 15 && won! - lost! <= 5, `beaten after ${lost} minutes, better after ${won}`);
  },

  'reaches the trials in about half an hour': ({ diary }) => {
    const minutes = diary['trials open']?.minutes ?? Number.POSITIVE_INFINITY;
    return unless(minutes > 15 && minutes < 40, `after ${minutes} minutes`);
  },

  'comes to each part of the game in time': (played) => [
    ...Object.entries(BY_DAY).flatMap(([event, due]) => late(played, event, due)),
    ...AFTER_OPENING.flatMap(([event, opens, days]) => {
      const opened = played.evenings.find(({ level }) => level >= openingLevel(opens));
      return opened ? late(played, event, opened.day + days) : [];
    }),
  ],

  'meets every goal of the activities within its time': ({ evenings, paidTasks }) =>
    GOALS.flatMap(({ id, goal, target }) =>
      unless(paidTasks.has(id) || evenings.length < GOALS_BY, `task ${id}: ${goal} ${target}`),
    ),

  'makes headway on each day of the first week, and in every week': (played) => [
    ...notRising(played.evenings.slice(0, WEEK), 'level', 'power'),
    ...notRising([played.evenings[0]!, ...weekEnds(played)], 'level', 'stage', 'floor', 'power'),
  ],

  'neither starves nor races': (played) => [
    ...weekEnds(played)
      .slice(0, LEVELS.length)
      .flatMap(({ day, level, stage }, week) => [
        ...unless(Math.abs(level - LEVELS[week]!) <= LUCK, `day ${day}: level ${level}, not about ${LEVELS[week]}`),
        ...unless(stage >= 2 * level && stage < LAST_STAGE, `day ${day}: stage ${stage} at level ${level}`),
      ]),
    ...played.evenings.flatMap(({ day, ofCurve }) => {
      const { least, most } = ofCurveOn(day);
      return unless(ofCurve >= least && ofCurve <= most, `day ${day}: ${ofCurve} times the power of the curve`);
    }),
  ],

  // The evenings don't tell: who is lucky wins at the second or third try, and is then stopped by its level.
  'is tested by the campaign: after the first week it loses a stage on at least every third day': (played) => {
    const days = Math.max(played.evenings.length - WEEK, 0);
    const lost = played.daysLost.filter((day) => day > WEEK).length;
    return unless(3 * lost >= days, `${lost} of ${days}`);
  },

  'has a use for its jade': ({ evenings }) =>
    evenings.flatMap(({ day, stageJade }) => unless(stageJade < MOST_JADE, `day ${day}: ${stageJade} left over`)),

  'has the stars to use its experience: no more lies about than three idle days bring': ({ evenings }) =>
    evenings.flatMap(({ day, stage, heroExp }) =>
      unless(heroExp < 3 * 24 * 60 * stages.find(stage)!.heroexp, `day ${day}: ${heroExp} left over`),
    ),

  'finds some of everything that it is asked to spend': ({ neverFound }) => neverFound,
};
