import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import type { Values } from '../../../../../protocol/enums/values';
import { type BattleResponse, LineupEntry, type Playback, type PlaybackPlayer } from '../../../../../protocol/messages';
import type { AniEvent } from '../../../../core/ani/AniConfig';
import { AnimationMgr } from '../../../../core/ani/AnimationMgr';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { PoolObject } from '../../../../core/hub/PoolObject';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { UIText } from '../../../../core/text/UIText';
import { applyFunc } from '../../../../core/utils/func';
import { now } from '../../../../core/utils/time';
import { pools } from '../../../../engine/base/pools';
import type { Point } from '../../../../engine/nodes/node';
import { timers } from '../../../../engine/time/timers';
import { CmdListener } from '../../../../net/CmdListener';
import { LONGEST_WAIT } from '../../../../net/requests';
import type { SkillHost } from '../skill/SkillHost';
import { type FighterEntry, HeroObject } from '../stage/HeroObject';
import type { RolePos } from '../stage/layout';
import type { ShenqiObject } from '../stage/ShenqiObject';
import { CATCH_UP_ACT_TIME, START_DELAY } from '../stage/timing';
import { realPlayTime } from './FightMgr';
import type { ExecuteReply, FightScene, FightSceneCfg } from './FightScene';
import type { FightInfo } from './fightRecords';
import { FightButtons } from './player/FightButtons';
import { FightEffects, type SkillEffOptions } from './player/FightEffects';
import { FightHud } from './player/FightHud';
import { FightLoad } from './player/FightLoad';
import { FightRoles, type FrontOptions } from './player/FightRoles';
import { ScriptPlayer } from './player/ScriptPlayer';
import { roleLayout, type Side, type Slot } from './roleLayout';

export const FightStatus = { None: 0, Preparing: 1, Prepared: 2, Fighting: 3, End: 4 } as const;
export type FightStatus = Values<typeof FightStatus>;

/** A battle that the server has still to fight, a report, or the record of a running battle. */
export type FightData = BattleResponse | Playback | { playback: Playback };

export interface PrepareOptions {
  /** Both unless told. */
  side?: Side;
  /** The fighters stand above the match-3 board. */
  sanxiao?: boolean;
  /** They stand there at once instead of walking in. */
  skip?: boolean;
}

interface Preparation {
  load: FightLoad;
  ready: Promise<FightCtrl>;
  sanxiao?: boolean;
  isStarted?: boolean;
}

const TAG = '[fightCtrl]';

/**
 * One fight on the screen, from the loading of its fighters to its settlement. It decides nothing: every blow comes from
 * the server's report. The work is done by the parts in player/.
 */
export class FightCtrl extends PoolObject implements SkillHost {
  private parts: ReturnType<typeof partsOf> | null = null;
  private _status: FightStatus = FightStatus.None;
  private newFight: BattleResponse | null = null;
  private playback: Playback | null = null;
  private needSkip = false;
  private preparation: Preparation | null = null;
  /** From the moment a report is taken. */
  private player: ScriptPlayer | null = null;
  private hasToldNoShake = false;

  static getOne(scene: FightScene, config: FightSceneCfg): FightCtrl {
    return pools.take(FightCtrl, scene, config);
  }
  initObj(scene: FightScene, config: FightSceneCfg): void {
    this.parts = partsOf(this, scene, config);
    this.hideStart();
    scene.aniStart.on('stopped', this, this.onStartShown);
  }

  get status(): FightStatus {
    return this._status;
  }
  set status(status: FightStatus) {
    if (status === this._status) return;
    this._status = status;
    if (status === FightStatus.Preparing) SystemEvents.event(GameEvent.FIGHT_START, { type: this.fightType });
    if (status !== FightStatus.End) return;
    timers.clearAll(this);
    this.player?.stop();
    SystemEvents.event(GameEvent.FIGHT_END, { type: this.fightType });
  }
  get isFighting(): boolean {
    return this._status === FightStatus.Fighting;
  }
  get scene(): FightScene {
    return this.parts!.scene;
  }
  get fightType(): number {
    return this.parts!.config.type;
  }
  /** What is or will be played; none before a new battle was fought. */
  get report(): Playback | null {
    return this.playback;
  }
  /** -1 until a report is taken. */
  get curRound(): number {
    return this.player?.curRound ?? -1;
  }
  get fightFormat(): readonly LineupEntry[] {
    return (this.newFight ?? this.playback)?.format ?? [];
  }
  get fightPlayerInfo(): readonly PlaybackPlayer[] {
    return (this.newFight ?? this.playback)?.playerInfo ?? [];
  }

  // The course of a fight.
  /** With `needSkip` it has begun on the server already, and the scene catches up. */
  initFightData(data: FightData, type: number, needSkip = false): void {
    if (type !== this.fightType) console.warn(TAG, '战斗类型不匹配: ', type, this.fightType);
    this.needSkip = needSkip;
    this.playback = this.newFight = null;
    if ('playback' in data) this.playback = data.playback;
    else if ('battle' in data) this.playback = data;
    else this.newFight = data;
  }

  /** Loads and places the fighters, once until the next reset. A reset that comes first rejects it. */
  prepareFight(options: PrepareOptions = {}): Promise<FightCtrl> {
    if (this.preparation) return this.preparation.ready;
    const load = new FightLoad(this.scene, this.fightFormat);
    const ready = this.prepare(load, options);
    ready.catch((error) => {
      if (this.preparation?.load !== load || this._status === FightStatus.End) return;
      console.warn(TAG, error);
      this.abort(UIText.TEXT_FIGHT_LOAD_FAIL);
    });
    this.preparation = { load, ready, sanxiao: options.sanxiao };
    this.status = FightStatus.Preparing;
    return ready;
  }

  /** Fetches the files of a line-up that comes next. */
  preload(format: readonly LineupEntry[]): void {
    void new FightLoad(this.scene, format).run();
  }

  startFight(options?: PrepareOptions): boolean {
    if (!this.playback && (this.needSkip || !this.newFight)) {
      console.warn(TAG, '缺少战斗回放数据');
      return false;
    }
    const ready = this.prepareFight(options);
    const { preparation } = this;
    if (!preparation || preparation.isStarted) return true;
    preparation.isStarted = true;
    const start = () => {
      if (this.preparation !== preparation || this._status === FightStatus.End) return;
      if (this.playback) this.getDataToFight(this.playback);
      else this.execute();
    };
    ready.then(start, () => console.debug(TAG, '战斗异常退出'));
    return true;
  }

  /** As when the script is used up. */
  endFight(): void {
    if (!this.parts || this._status === FightStatus.End) return;
    if (!this.playback) {
      this.abort();
      return;
    }
    ServiceHub.fight.rmFightInfo(this.fightType);
    this.status = FightStatus.End;
    this.settle();
  }

  /** Hands a fight that has ended to the host; once more, if the server found it too early. */
  settle(): void {
    const { parts, playback } = this;
    if (!parts || !playback || this._status !== FightStatus.End) return;
    this.stopWaiting();
    parts.config.sendFightClearFunc(playback, { thisObj: this, func: this.stopWaiting });
    // A host that settles by itself leaves no listener for a reply.
    if (CmdListener.count(this) > 0) this.awaitReply();
  }

  /** Gives up a fight that cannot go on. A battle that the server has fought is left to the background. */
  abort(message?: string): void {
    if (!this.parts) return;
    const { config } = this.parts;
    const { playback } = this;
    if (message) ServiceHub.ui.floatTips(message);
    this.stopWaiting();
    if (playback && !config.onceFight) ServiceHub.fight.setFightInfo(config.type, { playback }, true);
    this.status = FightStatus.End;
    applyFunc(config.onAbort);
  }

  /** Before a report is taken it only ends the preparation, unless forced. */
  resetFight({ side, force }: { side?: Side; force?: boolean } = {}): void {
    const { parts, player } = this;
    if (!parts) return;
    this._status = FightStatus.None;
    this.preparation?.load.cancel();
    this.preparation = null;
    this.stopWaiting();
    ServiceHub.net.rmListener(this);
    parts.hud.showProgress(null);
    if (!player && !force) return;
    if (force) parts.buttons.closeLists();

    timers.clearAll(this);
    SystemEvents.offAllCaller(this);
    this.hideStart();
    player?.clear();
    parts.effects.clear();
    parts.roles.clear(side);
    parts.hud.clear(side);
    const { fight } = ServiceHub;
    const { type, onceFight } = parts.config;
    if (player && onceFight) fight.rmFightInfo(type);
    else if (player && fight.getFightInfo(type)) fight.setFightInfo(type, { isPlaying: false });
    this.player = this.playback = this.newFight = null;
    this.needSkip = false;
  }

  onRecover(): void {
    if (!this.parts) return;
    this.resetFight({ force: true });
    const { scene, effects, buttons } = this.parts;
    scene.aniStart.offAllCaller(this);
    effects.destroy();
    buttons.destroy();
    this.parts = null;
    timers.frameOnce(2, AnimationMgr, AnimationMgr.clearAniRes);
  }

  private async prepare(load: FightLoad, { side, skip = this.needSkip }: PrepareOptions): Promise<FightCtrl> {
    const { roles, hud, buttons } = this.parts!;
    const isCurrent = () => this.preparation?.load === load;
    // Whoever waits for the fighters on a slow line reads who they are, and which buttons are shut.
    hud.showNames(this.fightPlayerInfo);
    buttons.refresh();
    const hasCome = await load.run((part) => isCurrent() && hud.showProgress(part));
    if (!isCurrent()) throw new Error('The fight was reset while it was loading');
    hud.showProgress(null);
    if (!hasCome) throw new Error('The files of the fighters did not come');
    SystemEvents.on(GameEvent.Event_FIGHT_DAMAGE, this, this.onDamage);
    SystemEvents.on(GameEvent.FIGHT_SHAKE_SCENE, this, this.shakeFightScene);
    // Fighters write into their entries, and a report may be shown again.
    const format = this.newFight?.format ?? this.fightFormat.map((entry) => LineupEntry.of(entry));
    const anew = side === 'right' && !roles.holdsLeftOf(format) ? undefined : side;
    roles.clear(anew);
    roles.createAllRoles(format, { sanxiao: this.preparation?.sanxiao, walkIn: !skip });
    this.hideStart();
    hud.showRounds(this.curRound);
    hud.showBonds();
    hud.updateShenqiPanel(anew);
    buttons.refresh();
    return this;
  }

  private execute(): void {
    this.awaitReply();
    this.parts!.config.getFightExecuFunc(this.newFight!, { thisObj: this, func: this.onExecuted });
  }
  private onExecuted(resp: ExecuteReply): void {
    if (this.playback || this._status === FightStatus.End) return;
    this.stopWaiting();
    const playback = resp.battleResp?.playback;
    if (resp.result?.number || !playback) {
      this.abort();
      return;
    }
    const type = this.fightType;
    this.getDataToFight(playback);
    SystemEvents.event(GameEvent.FIGHT_EXECU_RESULT, { resp, type });
  }
  /** What is lost with a line comes with the next one; a fight that waits longer must not hold the player. */
  private awaitReply(): void {
    timers.once(LONGEST_WAIT, this, this.giveUp);
  }
  private stopWaiting(): void {
    timers.clear(this, this.giveUp);
  }
  private giveUp(): void {
    this.abort(UIText.TEXT_FIGHT_NO_REPLY);
  }

  private getDataToFight(playback: Playback): void {
    const { config, roles, hud } = this.parts!;
    const record = ServiceHub.fight.setFightInfo(
      config.type,
      { isPlaying: true, playback, loopCheck: !config.onceFight },
      true,
    );
    for (const { position, anger } of playback.format) {
      const slot = roleLayout.getPosInfo(position);
      if (slot.side !== 'left') continue;
      const role = roles.getRoleAtPos(position);
      if (role) role.updateAnger(anger ?? 0, true);
      else console.warn(TAG, '不明对象类型: ', slot);
    }
    for (const hero of roles.heroes()) hero.changeCampImg(false);

    const skipActCount = this.needSkip && record ? actionsBy(now(), record) : -1;
    this.playback = playback;
    this.player = new ScriptPlayer(this, hud, playback.battle, skipActCount);
    this.status = FightStatus.Prepared;
    if (this.needSkip) this.startScript();
    else timers.once(realPlayTime(START_DELAY), this, this.showStart);
  }

  private showStart(): void {
    SoundMgr.playEffect(Res.Sound.sound_fight_start);
    this.scene.aniStart.visible = true;
    this.scene.aniStart.play(0, false);
  }
  private hideStart(): void {
    this.scene.aniStart.visible = false;
    this.scene.aniStart.stop();
  }
  private onStartShown(): void {
    if (this.scene.aniStart.visible) this.startScript();
  }
  private startScript(): void {
    this.hideStart();
    if (this._status !== FightStatus.Prepared) return;
    this.status = FightStatus.Fighting;
    this.player?.runNext();
  }

  private onDamage({ value, target }: { value: number; target: unknown }): void {
    if (target === this) this.parts?.hud.addToTotal(value);
  }
  private shakeFightScene(): void {
    const scene = this.parts?.scene;
    if (scene?.shakeMotion) scene.shakeMotion.play();
    else if (!this.hasToldNoShake) console.error(TAG, 'Cant shake scene', scene?.name);
    this.hasToldNoShake ||= !scene?.shakeMotion;
  }

  // The scene, for hosts, skill steps and the list of buffs.
  get leftHeros(): FighterEntry[] {
    return this.entriesOf('left');
  }
  get rightHeros(): FighterEntry[] {
    return this.entriesOf('right');
  }
  private entriesOf(side: Side): FighterEntry[] {
    return this.parts?.roles.heroes(side).map(({ info }) => info) ?? [];
  }
  getRoleAtPos(slot: Slot): HeroObject | ShenqiObject | undefined {
    return this.parts?.roles.getRoleAtPos(slot);
  }
  getHeroAtPos(slot: Slot): HeroObject | undefined {
    return this.parts?.roles.getHeroAtPos(slot);
  }
  getShenqiAtPos(slot: Slot): ShenqiObject | undefined {
    return this.parts?.roles.getShenqiAtPos(slot);
  }
  getHeroPos(slot: Slot): Point | undefined {
    return this.parts?.roles.getHeroPos(slot);
  }
  getFrontOf(of: Slot | HeroObject, options?: FrontOptions): Point | undefined {
    if (!this.parts) console.warn(TAG, '全部英雄的位置还没更新');
    return this.parts?.roles.getFrontOf(of instanceof HeroObject ? of.posIndex : of, options);
  }
  switchAllHerosPos(places: RolePos, done: () => void): void {
    // Those who are still being loaded need not go to the match-3 places any more.
    if (this.preparation) this.preparation.sanxiao = false;
    this.parts?.roles.switchAllHerosPos(places, done);
  }
  get center(): Point {
    return this.parts!.effects.center;
  }
  get fightSceneCenterY(): number {
    return this.center.y;
  }
  get isSkillEffShowing(): boolean {
    return this.parts?.effects.isSkillEffShowing ?? false;
  }
  /** Raises the fighters above the dark mask; without a list all go back. */
  focusRoles(targets?: readonly HeroObject[] | null, caster?: HeroObject | ShenqiObject, show = true): void {
    if (targets) this.parts?.effects.focus(targets, caster instanceof HeroObject ? caster : undefined, show);
    else this.parts?.effects.unfocus();
  }
  /** At the target's slot, or else where the skill's show type says. Nothing for a skill without an effect. */
  showSkillEff(
    skill: SkillShowRow,
    caster: { readonly isLeft: boolean } | boolean,
    target?: Slot | null,
    done?: (event: AniEvent) => void,
    options?: SkillEffOptions,
  ): HyperSkeleton | undefined {
    const isLeft = typeof caster === 'boolean' ? caster : caster.isLeft;
    return this.parts?.effects.showSkillEff(skill, isLeft, target, done, options);
  }
  setExtUIVisible(visible: boolean): void {
    this.parts?.hud.setVisible(visible);
  }
}

/** It goes on from the last action that was shown, by as many as would have been shown since. */
const actionsBy = (time: number, { playback, actCount, actTime = playback.starttime }: FightInfo) =>
  actCount + Math.floor((time - actTime) / realPlayTime(CATCH_UP_ACT_TIME));

/** All that lives as long as the controller serves one scene. */
function partsOf(ctrl: FightCtrl, scene: FightScene, config: FightSceneCfg) {
  const roles = new FightRoles(ctrl, scene);
  const hud = new FightHud(scene, roles, config.type);
  const effects = new FightEffects(scene, roles);
  return { scene, config, roles, hud, effects, buttons: new FightButtons(ctrl, scene, config, roles) };
}
