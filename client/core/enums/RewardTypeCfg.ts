import { RewardType } from '../../../protocol/enums/reward';
import { Res } from '../res/Res';

/** The table that holds the entries of a kind of reward; currencies stand in a table of their own. */
export const RewardTypeCfg: Readonly<Record<number, { url: string }>> = {
  [RewardType.TYPE_ITEM]: { url: Res.CONFIG.ITEM },
  [RewardType.TYPE_EQUIP]: { url: Res.CONFIG.EQUIP },
  [RewardType.TYPE_HERO]: { url: Res.CONFIG.HERO_DATA },
  [RewardType.TYPE_碎片]: { url: Res.CONFIG.HERO_DEBRIS },
  [RewardType.TYPE_魂玉]: { url: Res.CONFIG.SOUL_DATA },
  [RewardType.TYPE_称号]: { url: Res.CONFIG.PLAYER_TITLE },
  [RewardType.TYPE_神器碎片]: { url: Res.CONFIG.WEAPON_DEBRIS },
};
