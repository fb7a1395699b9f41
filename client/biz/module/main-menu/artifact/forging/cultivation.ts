/** Strengthening, forging and infusion: what must hold for a step, and the request that takes it. */
import { NiuBeeForgingResponse, NiuBeeStrongResponse, NiuBeeTalentResponse } from '../../../../../../protocol/messages';
import { isEnoughItem } from '../../../../../core/general/widgets/costs';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { ShenqiMgr } from '../ShenqiMgr';
import type { OwnedEntry } from '../shenqiTables';

/**
 * Destructured so that the three kinds can serve both as types, through typeof, and as computed
 * keys of the tables below.
 */
const { UP, FORGING, TALENT } = ShenqiMgr.ONE_KEY_TYPE;
export type OneKeyType = typeof UP | typeof FORGING | typeof TALENT;

/**
 * It always returns false, so a judge can show the reason and give its verdict in one return.
 */
function refuse(why: string): false {
  ServiceHub.ui.floatTips(why);
  return false;
}

/**
 * An absent row and an empty price both mean that no further level can be bought, so the price is
 * tested for length before the goods are counted.
 */
function _onStrongJudge({ cfg, info }: OwnedEntry): boolean {
  const cost = ShenqiMgr.getWeaponUpCfg(info.strong, cfg.quality)?.itemValue ?? [];
  return cost.length > 0 ? isEnoughItem(cost, true) : refuse(UIText.TEXT_SHENQI_INFO_13);
}

/**
 * The limit stands in the row of the level to be reached, the price in the row of the present one:
 * at forging 1, row 2 gives forgingLimit and row 1 gives itemValue.
 */
function _onForgingJudge({ info }: OwnedEntry): boolean {
  const next = ShenqiMgr.getWeaponForgingCfg(info.forging + 1);
  if (!next) return refuse(UIText.TEXT_SHENQI_INFO_14);
  if (next.forgingLimit > info.strong) return refuse(format(UIText.TEXT_SHENQI_INFO_15, next.forgingLimit));
  return isEnoughItem([ShenqiMgr.getWeaponForgingCfg(info.forging)!.itemValue], true);
}

/**
 * Here the row of the next talent gives both limit and price. How far the infusion has come plays
 * no part.
 */
function _onTalentJudge({ cfg, info }: OwnedEntry): boolean {
  const next = ShenqiMgr.getWeaponTalentCfg(cfg.id, info.talent + 1);
  if (!next) return refuse(UIText.TEXT_SHENQI_INFO_16);
  if (next.lvLimit > info.strong) return refuse(format(UIText.TEXT_SHENQI_INFO_15, next.lvLimit));
  return isEnoughItem([next.consume], true);
}

/** Whether one step can be taken; they tell the player why not. */
export const JUDGES = { [UP]: _onStrongJudge, [FORGING]: _onForgingJudge, [TALENT]: _onTalentJudge };

export const REPLIES = { [UP]: NiuBeeStrongResponse, [FORGING]: NiuBeeForgingResponse, [TALENT]: NiuBeeTalentResponse };

type Sender = (steps: { code: string; times: number }, caller: object, func?: () => void) => void;
/**
 * A call through this table does not pass ShenqiMgr as `this`, so the senders must work without
 * it.
 */
export const SENDERS: Readonly<Record<OneKeyType, Sender>> = {
  [UP]: ShenqiMgr.sendNiuBeeStrong,
  [FORGING]: ShenqiMgr.sendNiuBeeForging,
  [TALENT]: ShenqiMgr.sendNiuBeeTalent,
};
