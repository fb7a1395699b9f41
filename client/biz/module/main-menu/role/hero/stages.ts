/*
 * Reads stage rows and last stages from the tables, draws a stage as pips, and turns a failed
 * payment into an event that recommends an offer.
 */
import { ActType } from '../../../../../../protocol/enums/activity';
import { Result } from '../../../../../../protocol/enums/result';
import type { ResultInfo } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent, SpecialEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { Res } from '../../../../../core/res/Res';
import type { List } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';

export const stageRowOf = (stage: number) => CfgUtil.getJsonDataById(Res.Json.JSON_HeroStageCost, 'id', stage);

/**
 * Undefined for a hero without a row; `showStagePips` then draws no pips.
 */
export const lastStageOf = (dataId: number) => CfgUtil.getJsonDataById(Res.Json.JSON_HeroGrade, 'id', dataId)?.stagemax;

/** Fills the part `stagePips`. */
export function showStagePips(list: List<{ img_pip: Picture }>, dataId: number, stage: number): void {
  // The array serves by its length alone, one entry for each possible stage. At stage 2 of 5,
  // indexes 0 and 1 get the first picture and 2 to 4 the other.
  list.onRender(list, ({ img_pip }, index) => {
    img_pip.skin = index < stage ? 'tongyong/img_jinjie1.png' : 'tongyong/img_jinjie.png';
  }).array = Array.from({ length: lastStageOf(dataId) ?? 0 });
}

/** What was lacking for a level or a stage may be on sale. */
export function offerMaterial(result: ResultInfo | null): void {
  // Other results, and null, pass without an event. For `CostFail`, `params` starts with the type
  // and id of what was lacking.
  if (result?.number !== Result.CostFail) return;
  const [type, id] = result.params;
  SystemEvents.event(GameEvent.SPECIAL_EVENTS, {
    name: SpecialEvent.ACTIVITY_RECOMMEND,
    args: { acttype: ActType.TYPE_材料特惠, item: { type, id } },
  });
}
