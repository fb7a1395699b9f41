import { AnimationMgr } from '../../core/ani/AnimationMgr';
import { getErrorMsg } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { classes } from '../../engine/classes';
import { pools } from '../../engine/pools';
import { Script, type ScriptClass } from '../../engine/script';
import { genSkeletonFromAni } from '../../ui/facade/genSkeletonFromAni';

const COMPONENTS = [
  'UIMgr',
  'NoticeMgr',
  'RedPointMgr',
  'PayOrderMgr',
  'GuideMgr',
  'ShenqiMgr',
  'ConquestMgr',
  'TaskMgr',
  'HeroMgr',
  'ItemMgr',
  'TowerMgr',
  'FightMgr',
  'SkillMgr',
  'ArenaMgr',
  'XtwdMgr',
  'ChatMgr',
  'LoginPromptMgr',
  'ActionMgr',
] as const;

const components = () =>
  COMPONENTS.map((name) => classes.get(name) as ScriptClass | undefined).filter((of) => of !== undefined);

export class GameMgr extends Script {
  constructor() {
    super();
    ServiceHub.animation = { aniToSpine: genSkeletonFromAni, playAni: AnimationMgr.playAni };
    ServiceHub.common = { getCmdResultMsg: getErrorMsg };
    for (const of of components()) pools.give(new of());
  }
  override onAwake(): void {
    for (const of of components()) this.owner.addScript(of);
  }
}
