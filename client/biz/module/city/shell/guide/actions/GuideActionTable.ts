/*
 * Turns the text of a guide step into an action and runs it. The part before "|" picks a class
 * from the table, and the part after it goes to an instance from the pool. Running the action also
 * gives it back to the pool, so an instance is good for one exec and must not be kept.
 */
import { pools } from '../../../../../../engine/base/pools';
import type { GuideActionKind } from '../../../../../../ui/tables/guideCodes';
import { GuideActAction, GuideActBcsd, GuideActFirstCharge, GuideActQtdl, GuideActTenLian } from './activities';
import { GuideActDungeon, GuideActGqReward, GuideActQiyu, GuideActSweep, GuideActWar, GuideActXlt } from './campaign';
import { GuideActArena, GuideActMarket, GuideActTask, GuideActZhaomu } from './city';
import type { GuideAction } from './GuideAction';
import { GuideActBag, GuideActBuzhen, GuideActGongfang, GuideActRole, GuideActRoleBag, GuideActShenqi } from './heroes';
import { GuideActCloseTop, GuideActNav, GuideActOpen, GuideActSend } from './navigation';

/**
 * The open key type lets any text be looked up and give undefined, while the `satisfies` at the
 * end makes a kind without a class a type error.
 */
const GuideActionTable: Readonly<Partial<Record<string, new () => GuideAction>>> = {
  op: GuideActOpen,
  cp: GuideActCloseTop,
  sd: GuideActSend,
  nav: GuideActNav,
  buzhen: GuideActBuzhen,
  war: GuideActWar,
  bag: GuideActBag,
  rolebag: GuideActRoleBag,
  role: GuideActRole,
  market: GuideActMarket,
  sweep: GuideActSweep,
  shenqi: GuideActShenqi,
  task: GuideActTask,
  tenlian: GuideActTenLian,
  arena: GuideActArena,
  xlt: GuideActXlt,
  dungeon: GuideActDungeon,
  gqreward: GuideActGqReward,
  zhaomu: GuideActZhaomu,
  qtdl: GuideActQtdl,
  action: GuideActAction,
  qiyu: GuideActQiyu,
  gongfang: GuideActGongfang,
  bcsd: GuideActBcsd,
  firstcharge: GuideActFirstCharge,
} satisfies Record<GuideActionKind, unknown>;

export function getGuideAction(kind: string, arg?: string): GuideAction | undefined {
  const of = GuideActionTable[kind];
  if (!of) console.warn('[guide]', '未知的引导动作', kind);
  return of && pools.take(of, arg);
}

/** Carries out an action as a step writes it, and tells what its `exec` does. */
export function perform(text: string): boolean | undefined {
  // "market|item@0" gives the kind "market" and the argument "item@0"; "cp" has no "|", so its
  // argument is undefined.
  const [kind = '', arg] = text.split('|');
  const action = getGuideAction(kind, arg);
  // An unknown kind gives false, like an unknown operation, whereas undefined means that the cell
  // has no data yet.
  return action ? action.exec() : false;
}
