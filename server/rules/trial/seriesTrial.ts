/** What the endless trial and the solo ride share: a ladder of stages that is climbed anew each day. */
import type { RankBandRow } from '../../../content/tables/social/rankBands';
import type { Table } from '../../../content/tables/table';
import {
  type FirstClearRow,
  levelOfStage,
  payBetween,
  type SeriesDesign,
  type SeriesStageRow,
  stageOfLevel,
} from '../../../content/tables/trial/seriesTrials';
import type { Draft, RequestClass } from '../../../protocol/codec';
import type { FightType } from '../../../protocol/enums/fight';
import type { FuncModule } from '../../../protocol/enums/funcModule';
import type { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import type {
  InfiniteChanllengeExecuteResponse,
  InfiniteFirstRewardResponse,
  InfiniteRankResponse,
  InfiniteUIResponse,
  RewardRecord,
} from '../../../protocol/messages';
import { enemyTeam } from '../../battle/enemies';
import { type Foe, type Lineup, seriesMode } from '../../battle/road/series';
import type { Team } from '../../battle/team';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { redPoint } from '../../game/redPoints';
import { atEnd } from '../../game/time/endings';
import { daily } from '../../game/time/periods';
import { claim } from '../goods/claim';
import { playerSummary } from '../player/cards';
import { checkOpen, isOpen, openingLevel } from '../player/functions';
import { type Place, ranking } from '../social/ranking';
import { mailRankRewards } from '../social/rankRewards';

/** The messages of both trials have the same fields. */
type Fights = InfiniteChanllengeExecuteResponse;

interface Trial {
  name: string;
  /** As the letter with the rank reward calls it. */
  title: string;
  module: FuncModule;
  tip: RedPointId;
  type: FightType;
  match3?: boolean;
  design: SeriesDesign;
  stages: Table<SeriesStageRow>;
  chests: Table<FirstClearRow>;
  bands: Table<RankBandRow>;
  /** The part of the invented players who take part, of those who may. */
  turnout: number;
  state: RequestClass<object, InfiniteUIResponse>;
  shown: RequestClass<{ battleCode: string }, Fights>;
  clear: RequestClass<{ battleCode: string }, { rewards: RewardRecord[] }>;
  chest: RequestClass<{ stage: number }, InfiniteFirstRewardResponse>;
  rank: RequestClass<object, InfiniteRankResponse>;
}

/** A victory. A run belongs to the day on which it began, however late it ends or is paid. */
interface Step {
  stage: number;
  /** It pays for the stages after this one. */
  paid: number;
  day: number;
}

/** So many battles are sent at once. */
const BATCH = 10;
/** A run begins after a multiple of this, and at least so far below the record. */
const RUN_UP = 5;
const [LEADERS, LISTED] = [3, 100];

const startAfter = (best: number): number => Math.max(Math.floor(best / RUN_UP - 1) * RUN_UP, 0) + 1;

/** Answers state, clear, victories, chest and ranking. The feature begins the runs. */
export function seriesTrial(trial: Trial) {
  const { name, design, stages, chests, bands } = trial;
  const recordOf = (player: Player) => player.doc(name, () => ({ best: 0, taken: [] as number[] }));
  /** Up to which stage the day has paid. */
  const todayOf = (player: Player) => player.doc(`${name}/today`, () => ({ stage: 0 }), daily);

  const board = ranking({
    name,
    places: bands.rows.at(-1)!.rankingmax,
    invented({ code, level }) {
      if (level < openingLevel(trial.module)) return 0;
      const random = new Random(name, code);
      return random.chance(trial.turnout) ? stageOfLevel(design, level) - random.below(2 * RUN_UP) : 0;
    },
  });

  function reach(player: Player, stage: number): void {
    if (stage <= recordOf(player).best) return;
    recordOf(player).best = stage;
    board.note(player.turn, player.code, stage);
  }

  const series = seriesMode<Step>({
    type: trial.type,
    clear: trial.clear,
    match3: trial.match3,
    pays: (_player, { stage, paid }) => payBetween(design, paid, stage),
    won(player, { stage, day }) {
      reach(player, stage);
      const today = todayOf(player);
      if (day === player.turn.period(daily).number) today.stage = Math.max(today.stage, stage);
    },
  });

  function foesFrom(first: number, { paid, day }: Omit<Step, 'stage'>): Foe<Step>[] {
    const { size, factor } = design;
    return stages.rows.slice(first - 1, first - 1 + BATCH).map(({ id, main }) => ({
      right: enemyTeam({ seed: `${name}${id}`, level: levelOfStage(design, id), leader: main, size, factor }),
      about: { stage: id, paid: Math.max(paid, id - 1), day },
    }));
  }

  function boxOf(player: Player): number[] {
    const { best, taken } = recordOf(player);
    return chests.rows.filter(({ id, level }) => level <= best && !taken.includes(id)).map(({ id }) => id);
  }

  /** The reply that brings battles. */
  const fights = (player: Player, battleResp: Draft<Fights>['battleResp']): Draft<Fights> => ({
    battleResp,
    box: boxOf(player),
    best: recordOf(player).best,
  });

  answer(trial.state, ({ player, turn }) => {
    checkOpen(player, trial.module);
    series.settle(player);
    const { best } = recordOf(player);
    const { top, my } = board.seenBy(player, LEADERS);
    return {
      start: startAfter(best),
      today: todayOf(player).stage,
      best,
      box: boxOf(player),
      rank: my.rank,
      top: top.map(({ code, score }) => ({ name: playerSummary(turn, code).nickname, best: score })),
    };
  });

  answer(trial.chest, ({ req: { stage }, player, grant, refuse }) => {
    const { id, level, itemValue } = chests.find(stage) ?? refuse(Result.ParamError);
    const { best, taken } = recordOf(player);
    claim(taken, id, level <= best, { taken: Result.InfiniteBoxHasRewarded, early: Result.InfiniteBoxCantReward });
    return { rewards: grant(itemValue), box: boxOf(player) };
  });

  answer(trial.rank, ({ player, turn }) => {
    checkOpen(player, trial.module);
    const entry = ({ code, rank, score }: Place) => ({ rank, best: score, playerInfo: playerSummary(turn, code) });
    const { top, my } = board.seenBy(player, LISTED);
    return { rank: top.map(entry), my: entry(my) };
  });

  answer(trial.shown, ({ req: { battleCode }, player }) => {
    const { about, battleResp } = series.see(player, battleCode, (last) => foesFrom(last.stage + 1, last));
    reach(player, about.stage);
    return fights(player, battleResp);
  });

  // A chest waits, or the day's pay.
  redPoint(trial.tip, (player) => isOpen(player, trial.module) && (boxOf(player).length > 0 || !todayOf(player).stage));

  atEnd(name, daily, (turn) => mailRankRewards(turn, trial.title, board.realPlaces(turn), bands.rows));

  return {
    series,
    fights,

    /** A run of a team, for `series`. The stages before its first are paid without a fight. */
    lineup(player: Player, left: Team): Lineup<Step> {
      checkOpen(player, trial.module);
      const start = startAfter(recordOf(player).best);
      const sofar = { paid: todayOf(player).stage, day: player.turn.period(daily).number };
      return { left, foes: foesFrom(start, sofar), headStart: { stage: start - 1, ...sofar } };
    },

    /** For a prepared account: the chests are taken but for the last. */
    prepare(player: Player, best: number): void {
      reach(player, best);
      recordOf(player).taken = boxOf(player).slice(0, -1);
    },
  };
}
