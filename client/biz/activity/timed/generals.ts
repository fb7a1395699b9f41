/*
 * Holds what the window of the generals' packs needs for each of them: the hero, the pictures and
 * the activation rewards. `ActGYXSLayer` looks a general up by the id of the pack, and an id
 * without an entry gives `undefined`.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { Res } from '../../../core/res/Res';
import type { ItemRecord } from '../../common/component/itemRenders';

export interface General {
  hero: number;
  icon: string;
  stage: string;
  plaque: string;
  /**
   * A function, so that the game's tables are read when a pack is shown and not when this module
   * loads.
   */
  activation(): readonly ItemRecord[];
}

const GUAN_YU = 2140105;
const LU_BU = 2140605;
const FIRST_TIER = 100;
const CAMP_TOKEN = 1028;

/** By the id of their pack. */
export const GENERALS: Readonly<Partial<Record<number, General>>> = {
  101: {
    hero: GUAN_YU,
    icon: 'tongyong/hd_gyxslb.png',
    stage: 'res/ui/guanyuxianshilibao_bg.png',
    plaque: 'res/ui/goumaishouchong_bg.png',
    activation: () => CfgUtil.getJsonDataById(Res.Json.JSON_ActSupFirstCharge, 'id', FIRST_TIER)?.itemValue ?? [],
  },
  102: {
    hero: LU_BU,
    icon: 'tongyong/hd_lbxslb.png',
    stage: 'res/ui/lvbuxianshilibao_bg.png',
    plaque: 'res/ui/goumaishouchong1_bg.png',
    activation: () => [
      { type: RewardType.TYPE_碎片, id: LU_BU, count: 50 },
      { type: RewardType.TYPE_ITEM, id: CAMP_TOKEN, count: 2 },
    ],
  },
};
