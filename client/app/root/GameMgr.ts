import { AnimationMgr } from '../../core/ani/AnimationMgr';
import { SdkEvent } from '../../core/events/GameEvent';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { getErrorMsg } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { classes } from '../../engine/base/classes';
import { pools } from '../../engine/base/pools';
import type { Node } from '../../engine/nodes/node';
import { Script, type ScriptClass } from '../../engine/nodes/script';
import { stage } from '../../engine/nodes/stage';
import { genSkeletonFromAni } from '../../ui/facade/genSkeletonFromAni';
import { LoginViewType } from '../../ui/helper/reloadGame';
import { UIName } from '../../ui/tables/UIName';
import { hearRequests } from './requests';
import { ServerPushes } from './ServerPushes';

/** Makes the services, keeps them on the root layer, and does what any part of the game may ask for. */
export class GameMgr extends Script {
  /** By name, in the order in which they come and hear events. */
  static readonly COMPONENTS = [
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

  private readonly pushes = new ServerPushes();

  /** The services put their keys on the hub while they are made, since the login view needs some of them at once. */
  constructor() {
    super();
    Object.assign(ServiceHub, ownServices());
    for (const service of GameMgr.services()) pools.give(new service());
  }
  private static services(): ScriptClass[] {
    return GameMgr.COMPONENTS.flatMap((name) => (classes.get(name) as ScriptClass | undefined) ?? []);
  }

  /** The one way back to the login, wherever the player is. */
  static toLogin(viewType?: number, sdkDone?: unknown): void {
    const login = layerIsInStage(UIName.UI_Name_Login);
    if (login) login.updateViewByType(viewType, Boolean(sdkDone));
    else GameData.gameBaseLayer?.switchToLogin(viewType ?? LoginViewType.Login, sdkDone);
  }

  override onAwake(): void {
    for (const service of GameMgr.services()) this.owner.addScript(service);
    hearRequests(this);
    ServiceHub.sdk.on(SdkEvent.SWITCH_ACCOUNT_RESULT, this, () => GameMgr.toLogin(LoginViewType.SwitchAccount));
    stage.touches.onClick = playClickSound;
  }
  override onEnable(): void {
    console.log('初始化GameMgr 协议监听');
    this.pushes.listen(this.owner);
  }
  override onDisable(): void {
    console.log('清除GameMgr 协议监听');
    this.pushes.end();
  }
}

const ownServices = () => ({
  animation: { aniToSpine: genSkeletonFromAni, playAni: AnimationMgr.playAni },
  common: { getCmdResultMsg: getErrorMsg },
  game: { toLogin: GameMgr.toLogin },
});

function playClickSound(node: Node & { soundEffect?: string }, heard: boolean): void {
  if (!heard) return;
  const { sound_open, sound_close } = Res.Sound;
  SoundMgr.playEffect(node.soundEffect ?? (node.name === 'close' ? sound_close : sound_open));
}

declare module '../../core/hub/ServiceHub' {
  interface Services extends ReturnType<typeof ownServices> {}
}
