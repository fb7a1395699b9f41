import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { checkHaveGang } from '../../../../core/general/lookUps';
import { ItemMgr } from '../../../../ui/item/ItemMgr';
import { type Badge, isRed } from '../../../common/redPoint/isRed';

/** A badge of a part that the player cannot enter yet stays dark. */
const isRedIn = (module: FuncModule, ...badges: readonly Badge[]) => checkFunctionIsOpen(module) && isRed(...badges);

/** When the buttons of the menu bar call the player. */
export const areaBadges = {
  btn_hero: () => isRed('界面_武将按钮', '武将_图鉴', '武将_英雄羁绊'),
  btn_bag: () => isRed('背包_碎片切页') || ItemMgr.isHaveItemCanUse(),
  btn_lilian: () =>
    checkFunctionIsOpen(FuncModule.TYPE_历练) &&
    (isRedIn(FuncModule.TYPE_日常副本, '历练_每日副本切页') ||
      isRedIn(FuncModule.TYPE_过关斩将, '历练_过关斩将切页') ||
      isRedIn(FuncModule.TYPE_武魂殿, '历练_武魂殿切页')),
  btn_gang: () =>
    checkHaveGang() &&
    isRedIn(FuncModule.TYPE_联盟, '联盟_捐献按钮', '联盟_BOSS按钮', '联盟_科技按钮', '联盟_有玩家申请'),
} as const;
