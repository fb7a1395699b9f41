/** The way from a fight's reply to its result. */

import type { Values } from '../../../../../protocol/enums/values';
import type {
  PlainsArenaChanllengePromotedResponse,
  PlainsArenaChanllengeResponse,
} from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../ui/view/ViewMgr';

/**
 * The object and the type below share one name, so FightKind serves both as a value and as a type.
 */
export const FightKind = { CHALLENGE: 0, PROMOTION: 1 } as const;
export type FightKind = Values<typeof FightKind>;

/** Only that of a challenge names the two players. */
export type FightReply = PlainsArenaChanllengePromotedResponse &
  Partial<Pick<PlainsArenaChanllengeResponse, 'fighterA' | 'fighterB'>>;

/**
 * The reply is handed over twice, alone and beside the flag that tells a challenge from a
 * promotion.
 */
export function playFight(flag: FightKind, resp: FightReply): void {
  ServiceHub.ui.showView(UIName.UI_Name_ZYLT_Fight, resp, false, { resp, flag });
}

/**
 * Goes to the result without playback. The order of the array matters: the result view's
 * constructor takes it apart as kind, then reply.
 */
export function showFightResult(kind: FightKind, reply: FightReply): void {
  ViewMgr.createUIByName(UIName.UI_Name_ZYLT_FightResult, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_5th_UI, [
    kind,
    reply,
  ]);
}
