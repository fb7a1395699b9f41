import { FortDefeatMapRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';

export const askRun = (hand: Hand) => hand.ask(FortDefeatMapRequest, { type: 1 });

/** The argument of the views that show the next stage. */
export async function nextStage(hand: Hand) {
  const run = await askRun(hand);
  return [run, CfgUtil.getJsonDataById(Res.Json.JSON_ggzj, 'id', run.finish + 1)!] as const;
}
