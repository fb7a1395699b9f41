import { ActType, RushRankType } from '../../../../protocol/enums/activity';
import { UIName } from '../../../ui/tables/UIName';

/** The view of each activity that has a page in the hub, with its arguments. */
export const HUB_PAGES: Readonly<Partial<Record<ActType, readonly [name: UIName, args?: readonly unknown[]]>>> = {
  [ActType.TYPE_签到]: [UIName.UI_Name_ActionMRQD],
  [ActType.TYPE_尊贵月卡]: [UIName.UI_Name_ActionYK],
  [ActType.TYPE_黄金月卡]: [UIName.UI_Name_ActionYK],
  [ActType.TYPE_成长基金]: [UIName.UI_Name_ActionCZJJ],
  [ActType.TYPE_推荐码]: [UIName.UI_Name_ActionTJM],
  [ActType.TYPE_每周特惠]: [UIName.UI_Name_ActionMZTH],
  [ActType.TYPE_每月特惠]: [UIName.UI_Name_ActionMYTH],
  [ActType.TYPE_兑换码]: [UIName.UI_Name_ActionDHM],
  [ActType.TYPE_每日累充]: [UIName.UI_Name_ActionMRLC],
  [ActType.TYPE_限时抢购]: [UIName.UI_Name_ActionXSQG],
  [ActType.TYPE_限时兑换]: [UIName.UI_Name_ActionXSDH],
  [ActType.TYPE_累充好礼]: [UIName.UI_Name_ActionLCHL],
  [ActType.TYPE_等级礼包]: [UIName.UI_Name_ActionDJLB],
  [ActType.TYPE_点金冲榜]: [UIName.UI_Name_ActionCBMB, [RushRankType.TYPE_DIANJIN]],
  [ActType.TYPE_副本冲榜]: [UIName.UI_Name_ActionCBMB, [RushRankType.TYPE_FUBEN]],
  [ActType.TYPE_剿匪冲榜]: [UIName.UI_Name_ActionCBMB, [RushRankType.TYPE_JIAOFEI]],
  [ActType.TYPE_扫荡冲榜]: [UIName.UI_Name_ActionCBMB, [RushRankType.TYPE_SAODANG]],
  [ActType.TYPE_扫荡基金]: [UIName.UI_Name_ActionSDJJ],
  [ActType.TYPE_修炼塔基金]: [UIName.UI_Name_ActionXLJJ],
  [ActType.TYPE_征战基金]: [UIName.UI_Name_ActionZZJJ],
  [ActType.TYPE_修行达标]: [UIName.UI_Name_Act_PracticeAchieve],
  [ActType.TYPE_材料特惠]: [UIName.UI_Name_Act_DataDiscount],
  [ActType.TYPE_每日特惠]: [UIName.UI_Name_ActJRTH],
  [ActType.TYPE_每日礼包]: [UIName.UI_Name_ActMRLB],
};
