/*
 * Maps names of flags to questions that RedPointMgr asks anew at each count. A rule answers yes or
 * no, so a leaf adds at most 1 to its parents however many of its badges are on. Rules that test a
 * module first stay silent while that function is closed, even if a badge is on.
 */
import { ActHubType } from '../../../../protocol/enums/activity';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { getIsRed } from '../../../core/general/redPoints';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { FLAGS } from './flags';
import { isRed } from './isRed';
import { rankBadges } from './rankBadges';

const isOpen = (module: FuncModule) => checkFunctionIsOpen(module);

/**
 * The first two badges count only while their own module is open; the third lights the leaf by
 * itself.
 */
const hasTasks = () =>
  (isOpen(FuncModule.TYPE_日常) && isRed('征战_日常_任务切页')) ||
  (isOpen(FuncModule.TYPE_成就) && isRed('征战_日常_成就切页')) ||
  isRed('活动_日常战令');
const hasArtifact = () => isOpen(FuncModule.TYPE_神器) && isRed('神器', '神器_羁绊');

/** An activity counts only from the level on at which the player may take part. */
const hasActivity = () =>
  ServiceHub.action.getActionList(ActHubType.TYPE_活动).some(({ type }) => {
    // A type without a badge gives undefined and is skipped. The check is not one for truth, so an
    // id of 0 would still be asked.
    const badge = ServiceHub.action.getRedPointByActType(type);
    return badge !== undefined && getIsRed(badge, type);
  });

/** When each leaf of the tree waits for the player. */
export const leafRules: Readonly<Partial<Record<keyof typeof FLAGS, () => boolean>>> = {
  Shenqi: hasArtifact,
  Culture_Shenqi: hasArtifact,
  War_BtnDaily: hasTasks,
  Task: hasTasks,
  // The badges come from the shared list, so one added there counts here as well.
  War_BtnRank: () => isOpen(FuncModule.TYPE_排行榜) && isRed(...rankBadges),
  War_BtnShenqi: () => isRed('神器'),
  War_BtnJiaofei: () => isRed('征战_剿匪按钮'),
  War_BtnLvlReward: () => isRed('征战_通关奖励按钮'),
  WAR_BtnSweep: () => isRed('征战_扫荡按钮'),
  Altar_Fuse: () => isRed('祭坛_融合切页'),
  XLT: () => isRed('主城_修炼塔建筑', '主城_修炼塔_常规目标', '活动_爬塔战令'),
  Battlefield: () =>
    isOpen(FuncModule.TYPE_荣耀战场) &&
    isRed('荣耀战场_决战乌巢', '荣耀战场_七擒孟获', '荣耀战场_火烧赤壁', '上古战场_保卫仙界', '上古战场_保卫仙界奖励'),
  KuaFu: () => isOpen(FuncModule.TYPE_跨服战) && isRed('跨服战_天梯争雄', '跨服战_天下第一'),
  Arena: () =>
    isOpen(FuncModule.TYPE_竞技场) && isRed('主城_竞技场建筑', '主城_竞技场挑战次数', '主城_竞技场排行榜膜拜'),
  Action: hasActivity,
};
