/*
 * Lights the red dots of the older city. Buildings and buttons have lists of entries, and one red
 * entry is enough to light a dot. showRedPoints goes through all of them in one pass and then
 * settles the exceptions, which must come last because they overwrite what the loops have set.
 */
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { GameConfig } from '../../../../core/config/GameConfig';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import type { Node } from '../../../../engine/nodes/node';
import { isEntryRed } from '../../../common/component/RedPointCtrl';
import type { Entry } from '../../../common/redPoint/badges';
import { CityActTimers } from '../main/CityActTimers';
import { floatButtons } from '../main/floatButtons';
import { BUILDINGS, type BuildingName, buildingNames } from './buildings';
import type { CityLayer } from './CityLayer';
import { BUTTONS, type ButtonName, namesOf } from './legacyButtons';

/**
 * Each building needs a list; an empty one never lights, since some() finds nothing in it.
 */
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

/** All other buttons call by the badges that they have over the main city. */
const OF_BUTTONS: Partial<Record<ButtonName, readonly Entry[]>> = {
  btn_huodong: [
    '活动_每日累冲奖励,TYPE_每日累充',
    '活动_冲榜金币兑换奖励,TYPE_点金冲榜',
    '活动_冲榜副本关卡奖励,TYPE_副本冲榜',
    '活动_冲榜剿匪次数奖励,TYPE_剿匪冲榜',
    '活动_冲榜快速作战奖励,TYPE_扫荡冲榜',
    '活动_累冲天数奖励,TYPE_累充好礼',
  ],
  btn_daily: ['征战_日常_任务切页', '征战_日常_成就切页'],
  // It is there only while somebody can go.
  btn_sjsl: [],
};
function entriesOf(name: ButtonName): readonly Entry[] {
  // An empty list is not nullish, so that of btn_sjsl stops the search here and the main city is
  // not asked.
  const red = OF_BUTTONS[name] ?? floatButtons[name]?.red ?? [];
  return typeof red === 'string' ? [] : red;
}

export const redOf = (button: Node) => button.find('img_red')!;

export function showRedPoints(city: CityLayer): void {
  for (const name of buildingNames)
    city[`img_${name}_rp`].visible = checkFunctionIsOpen(BUILDINGS[name].gate) && OF_BUILDINGS[name].some(isEntryRed);
  for (const name of namesOf(BUTTONS)) redOf(city[name]).visible = entriesOf(name).some(isEntryRed);
  if (!GameConfig.isCanPay) redOf(city.btn_fuli).visible = false;
  // The time is rounded down to whole seconds, so the dot lights within the last second. A hidden
  // button gets none, so its visibility has to be settled before.
  redOf(city.btn_online).visible = city.btn_online.visible && CityActTimers.onLineTime === 0;
  // This shows or hides the button itself, not its dot.
  city.btn_sjsl.visible = getIsRed(RedPointId.历练_神将试炼切页);
}
