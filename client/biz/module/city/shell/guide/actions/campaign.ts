/** Actions of the campaign and the trials. */
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import type { Milestone } from '../../../../../common/milestones/MilestonesLayer';
import { type Mission, rowOf } from '../../../../war/missions/missionRules';
import { campaign } from '../screens';
import { GuideAction, type OperateMap, withCell } from './GuideAction';

/**
 * These act on the campaign screen itself, not on a dialog, and do nothing while there is none.
 */
export class GuideActWar extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'war'> = {
    fight: () => campaign()?.goFight(),
    sweep: () => campaign()?.goSweep(),
    getboxreward: () => campaign()?.getBoxReward(),
  };
}

export class GuideActSweep extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'sweep'> = {
    sweep: () => layerIsInStage('SweepLayer')?.goSweep(),
    // Either view may be the one that is open; the one that is absent is skipped.
    close() {
      layerIsInStage('SweepLayer')?.close();
      layerIsInStage('GuajiRewardLayer')?.close();
    },
  };
}

export class GuideActGqReward extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'gqreward'> = {
    get(index) {
      const view = layerIsInStage('GuanqiaRewardLayer');
      // The view wants the milestone itself, so the index serves just to find the cell that holds
      // it.
      return withCell(view?.lst_item, index, (row: Milestone) => view?.getReward(row));
    },
  };
}

/**
 * The operations belong together in this order: `receive` works on the list of missions, then
 * `auto` picks heroes and `dispatch` sends them, both in the selection view.
 */
export class GuideActQiyu extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'qiyu'> = {
    receive(index) {
      const view = layerIsInStage('JiaoFeiLayer');
      return withCell(view?.lst_items, index, (mission: Mission) => view?.jiequ(rowOf(mission), mission, index));
    },
    auto: () => layerIsInStage('JiaoFeiSelLayer')?.onePaiqian(),
    dispatch: () => layerIsInStage('JiaoFeiSelLayer')?.sendHero(),
  };
}

export class GuideActXlt extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'xlt'> = {
    // This leads to the formation view; the request for the fight goes out with "buzhen|save".
    challenge: (floor) => layerIsInStage('XiuLianTaLayer')?.challengeLevel(floor),
  };
}

/**
 * `type` takes the id of a dungeon and `daily` an index within the daily view. So
 * "dungeon|type@16" opens the dungeon with id 16, and "dungeon|daily@4" then challenges index 4
 * there, which needs the first step to have opened that view.
 */
export class GuideActDungeon extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'dungeon'> = {
    type: (module) => layerIsInStage('DungeonLayer')?.openDungeonUIByID(module),
    daily: (index) => layerIsInStage('DailyDungeonLayer')?.challengeLevelByIdx(index),
  };
}
