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
import { GameLoad } from '../loading/GameLoad';
import { hearRequests } from './requests';
import { ServerPushes } from './ServerPushes';

/** So many of the services are there during the login; the others wait for their code and their tables. */
const AT_LOGIN = 2;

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
  private readonly services = new Set<ScriptClass>();

  /** The services put their keys on the hub while they are made, since the login view needs some of them at once. */
  constructor() {
    super();
    Object.assign(ServiceHub, ownServices());
    this.makeServices();
  }
  private makeServices(): void {
    for (const name of GameMgr.COMPONENTS.slice(0, GameLoad.due ? AT_LOGIN : undefined)) {
      const service = classes.get(name) as ScriptClass | undefined;
      if (!service || this.services.has(service)) continue;
      this.services.add(service);
      pools.give(new service());
    }
  }
  /** Puts those on the root layer that are not there yet. All of them have their keys on the hub before one wakes. */
  addServices(): void {
    this.makeServices();
    for (const service of this.services) if (!this.owner.script(service)) this.owner.addScript(service);
    if (!GameLoad.due) ServiceHub.modules?.init(this.owner);
  }

  /** The one way back to the login, wherever the player is. */
  static toLogin(viewType?: number, sdkDone?: unknown): void {
    const login = layerIsInStage(UIName.UI_Name_Login);
    if (login) login.updateViewByType(viewType, Boolean(sdkDone));
    else GameData.gameBaseLayer?.switchToLogin(viewType ?? LoginViewType.Login, sdkDone);
  }

  override onAwake(): void {
    this.addServices();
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
export type OwnServices = ReturnType<typeof ownServices>;

function playClickSound(node: Node & { soundEffect?: string }, heard: boolean): void {
  if (!heard) return;
  const { sound_open, sound_close } = Res.Sound;
  SoundMgr.playEffect(node.soundEffect ?? (node.name === 'close' ? sound_close : sound_open));
}
