import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { GameConfig } from '../../../../core/config/GameConfig';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import type { Node } from '../../../../engine/nodes/node';
import { isEntryRed } from '../../../common/component/RedPointCtrl';
import type { Entry } from '../../../common/redPoint/badges';
import { rankBadges } from '../../../common/redPoint/rankBadges';
import { welfareBadges } from '../../../common/redPoint/welfareBadges';
import { CityActTimers } from '../main/CityActTimers';
import { BUILDINGS, type BuildingName, buildingNames } from './buildings';
import type { CityLayer } from './CityLayer';
import { type ButtonName, namesOf } from './legacyButtons';

const OF_BUILDINGS: Readonly<Record<BuildingName, readonly Entry[]>> = {
  zhugongfu: ['主城_主公府'],
  jiusi: ['主城_招募建筑'],
  gongfang: ['工坊_装备切页'],
  shiji: ['商店_市集_免费刷新'],
  shangpu: [],
  xiulianta: ['主城_修炼塔建筑', '主城_修炼塔_常规目标', '排行榜_膜拜_修炼塔'],
  jingjichang: ['主城_竞技场建筑', '排行榜_膜拜_竞技场'],
  zhuluzhongyuan: ['逐鹿中原_中原擂台'],
  jitan: ['祭坛_融合切页'],
  zhihuan: ['主城_置换神殿'],
  kuafu: ['跨服战_天梯争雄', '跨服战_天下第一'],
  zhanchang: ['荣耀战场_决战乌巢', '荣耀战场_七擒孟获'],
};

const OF_BUTTONS = {
  btn_fuli: welfareBadges,
  btn_huodong: [
    '活动_每日累冲奖励,TYPE_每日累充',
    '活动_冲榜金币兑换奖励,TYPE_点金冲榜',
    '活动_冲榜副本关卡奖励,TYPE_副本冲榜',
    '活动_冲榜剿匪次数奖励,TYPE_剿匪冲榜',
    '活动_冲榜快速作战奖励,TYPE_扫荡冲榜',
    '活动_累冲天数奖励,TYPE_累充好礼',
  ],
  btn_daycharge: ['活动_每日首充奖励', '活动_每日首充显示一次'],
  btn_firstcharge: ['活动_超值首充奖励', '活动_超值首充显示一次'],
  btn_qtdl: ['活动_七日登陆奖励'],
  btn_qrmb: ['活动_七日目标奖励'],
  btn_xunbao: ['活动_夺宝宝箱奖励'],
  btn_zzrz: ['活动_征战日志奖励'],
  btn_tqsc: ['活动_月卡vip奖励', '活动_月卡显示一次'],
  btn_10lian: ['活动_十连预抽奖励'],
  btn_yjj: ['活动_超值月基金奖励'],
  btn_bcsd: ['活动_等级礼包奖励'],
  btn_xstz: ['活动_限时挑战'],
  btn_zk: ['活动_周卡_许愿未锁定', '活动_周卡_目标任务奖励', '活动_周卡_活跃任务'],
  btn_smjl: ['活动_神魔卡_抽将', '活动_神魔卡_抽将任务', '活动_神魔卡_活跃任务'],
  btn_fp: ['活动_翻牌_抽奖', '活动_翻牌_活跃任务'],
  btn_daily: ['征战_日常_任务切页', '征战_日常_成就切页'],
  btn_mail: ['主城_邮件按钮'],
  btn_friend: ['主城_好友_好友切页', '主城_好友_赠送切页', '主城_好友_申请切页'],
  btn_rank: rankBadges,
  btn_collect: ['活动_微信_邀请好友奖励'],
} as const satisfies Partial<Record<ButtonName, readonly Entry[]>>;

export const redOf = (button: Node) => button.find('img_red')!;

export function showRedPoints(city: CityLayer): void {
  for (const name of buildingNames)
    city[`img_${name}_rp`].visible = checkFunctionIsOpen(BUILDINGS[name].gate) && OF_BUILDINGS[name].some(isEntryRed);
  for (const name of namesOf(OF_BUTTONS)) redOf(city[name]).visible = OF_BUTTONS[name].some(isEntryRed);
  if (!GameConfig.isCanPay) redOf(city.btn_fuli).visible = false;
  redOf(city.btn_online).visible = city.btn_online.visible && CityActTimers.onLineTime === 0;
  city.btn_sjsl.visible = getIsRed(RedPointId.历练_神将试炼切页);
}
