import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import type { HeroRow } from '../../../../../content/tables/hero/heroData';
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import type { LineupEntry } from '../../../../../protocol/messages';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { bindObj } from '../../../../core/utils/bindObj';
import type { Callback } from '../../../../engine/base/handler';
import { pools } from '../../../../engine/base/pools';
import type { Point } from '../../../../engine/nodes/node';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import type { FightPosInfo } from '../ctrl/roleLayout';
import type { SkillHost } from '../skill/SkillHost';
import { genSkillShow, type SkillShow } from './banner/SkillShow';
import { DamageType } from './DamageType';
import { type DamageValue, genDamageValue } from './DamageValue';
import { showBoxedText } from './fighter/boxedText';
import type { FightBuff } from './fighter/FightBuff';
import { HeldBuffs } from './fighter/HeldBuffs';
import { HeroFigure } from './fighter/HeroFigure';
import { HeroHpBar } from './fighter/HeroHpBar';
import { HeroState } from './HeroState';
import { EffectHeightY, FIGHTER_SCALE, FighterZOrder, FightRolePos, SanxiaoRolePos, slotIndex } from './layout';
import { isArt, playEffect } from './playEffect';
import { MOVE_TIME } from './timing';

const POOL = 'HeroObject';
const BAR_Y = -235;
/** After this time a floating number has begun to leave its place. */
const FRESH_MS = 300;

/** A figure on the campaign map needs little more than a slot and a hero. */
export type FighterEntry = Pick<LineupEntry, 'position' | 'dataId'> & Partial<LineupEntry>;

/** A hero on the field, with its bar, its buffs and what flies up from it. What it does is told by the skill steps. */
@bindObj('info')
export class HeroObject extends HeroFigure {
  inPool?: boolean;
  /** Its fields are the fighter's own, so anger that is won before the fight travels with the line-up. */
  info!: FighterEntry;
  declare readonly position: number;
  declare readonly dataId: number;
  declare readonly star: number;
  declare readonly level: number;
  declare anger: number;
  declare hpc: number;
  declare hpu: number;

  posInfo!: FightPosInfo;
  heroJson: Readonly<HeroRow> | undefined;
  maxAnger = 0;
  hpUI!: HeroHpBar;
  fightCtrl: SkillHost | null = null;
  skillShow: SkillShow | null = null;
  private readonly buffs = new HeldBuffs(this);
  /** The numbers and words that still stand where they appeared, the latest first. */
  private fresh: DamageValue[] = [];

  initObj(entry: FighterEntry, sanxiao = false): void {
    this.info = entry;
    this.posInfo = ServiceHub.fight.roleLayout.getPosInfo(entry.position);
    this.heroJson = CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(entry.dataId);
    if (!this.heroJson) console.warn('[hero]', `not found heroJson!!! id = ${entry.dataId}`);
    this.name = this.heroJson?.name ?? '';
    this.maxAnger = this.heroJson?.pvelangermax ?? 0;
    this.makeFigure(this.heroJson?.animation ?? '');
    this.scaleX = this.scaleY = FIGHTER_SCALE;
    const { x, y } = (sanxiao ? SanxiaoRolePos : FightRolePos)[this.isLeft ? 0 : 1][slotIndex(entry.position)]!;
    this.x = this.initX = x;
    this.y = this.initY = this.zOrder = y;
    this.setHeroState(HeroState.STATE_STANDBY, true, true);
    this.changeCampImg(sanxiao);
    this.on(GameEvent.Event_FIGHT_BUFF, this.hpUI, this.hpUI.changeBuf);
  }

  get id(): number {
    return this.dataId;
  }
  get cfg(): Readonly<HeroRow> | undefined {
    return this.heroJson;
  }
  get mainAni(): HyperSkeleton {
    return this.heroAni;
  }
  get isLeft(): boolean {
    return this.posInfo.side === 'left';
  }
  get posIndex(): number {
    return this.position;
  }
  get posName(): string {
    return this.posInfo.name;
  }
  get fighterType(): FightPosInfo['type'] {
    return this.posInfo.type;
  }
  get roleInfo(): string {
    return `(${this.$_GID}) ${this.posName}: ${this.name}`;
  }
  get curHp(): number {
    return this.hpc;
  }
  get maxHp(): number {
    return this.hpu;
  }
  get curAnger(): number {
    return this.anger ?? 0;
  }
  set curAnger(anger: number) {
    this.anger = anger;
  }
  get buffMap(): Readonly<Record<string, FightBuff>> {
    return this.buffs.map;
  }
  get buffList(): FightBuff[] {
    return Object.values(this.buffs.map);
  }

  /** The ratio is in ten-thousandths. */
  changeHp(ratio: number, animated = true): void {
    this.hpUI.changeHp(ratio / FULL_LIFE, animated);
  }
  updateAnger(anger = this.curAnger, force = false): void {
    if (anger === this.curAnger && !force) return;
    this.curAnger = anger;
    this.hpUI.changeAnger();
  }
  addAnger(delta: number): void {
    this.updateAnger(Math.min(this.maxAnger, Math.max(0, this.curAnger + delta)));
  }
  changeCampImg(sanxiao = false): void {
    this.hpUI.changeImg(sanxiao);
  }

  /** One after the other, each with its name; immediate, all of them now and without a word. */
  addBuffs(ids: readonly number[], immediate = false): Promise<this> {
    return new Promise((resolve) => this.buffs.add(ids, immediate, () => resolve(this)));
  }
  /** Without ids, all of them. */
  removeBuffs(ids?: readonly number[]): void {
    this.buffs.remove(ids);
  }
  setAniPlaybackRate(rate: number): void {
    this.heroAni.playbackRate(rate);
    for (const buff of this.buffList) buff.effPlaybackRate(rate);
  }

  /** A critical hit shakes the scene by itself. */
  showHurt(value: number, type: DamageType, shake = false): void {
    const layer = this.parent;
    if (!layer) return;
    const number = genDamageValue(value, type);
    const [dx, dy] = type === DamageType.TYPE_ANGER_CHANGE ? [30, -100] : [15, -165];
    number.x = this.x + dx;
    number.y = this.y + dy;
    number.zOrder += FighterZOrder.Zorder_hurt;
    if (layer.hasWidth) number.keepWithin(layer.width);
    layer.addChild(number);
    this.stack(number);
    if (this.fightCtrl && (shake || type === DamageType.TYPE_CRIT)) ServiceHub.fight.shakeScene(this.fightCtrl.scene);
  }
  showHurtEffect(url: string, _unused?: unknown, scale = 1, position = 0): void {
    if (!isArt(url)) return;
    const effect = playEffect(url, {
      layout: { parent: this, y: EffectHeightY[position] ?? 0, zOrder: FighterZOrder.Zorder_hurtEffect },
    });
    effect.scaleX = this.isLeft ? scale : -scale;
    effect.scaleY = Math.abs(scale);
  }
  showHurtEffBySkill({ id, hitEffTop, hitEffScale, hitEffPosition }: Readonly<SkillShowRow>): void {
    if (!hitEffTop) console.warn('[skill]', `技能缺少受击特效: ${id}，现在使用替代特效`);
    this.showHurtEffect(hitEffTop || Res.Fight.AniShouji2, undefined, hitEffScale, hitEffPosition);
  }
  /** Kind 2 is bad news. */
  showText(text: string, kind?: number, done?: () => void): void {
    showBoxedText(this, text, kind, done);
  }
  showSkillLabelAni(done?: () => void): void {
    if (!this.parent) return;
    this.skillShow = genSkillShow(this);
    this.skillShow.addTo(this.parent);
    if (done) this.skillShow.once('complete', this, done);
  }

  /** Close to its foes its bar would cover theirs. */
  advance(to: Point, done: Callback): void {
    this.hpUI.alpha = 0;
    ServiceHub.fight.ctrl.moveRoleTo(this, to, MOVE_TIME, done);
  }
  /** Back to where it rests; the way takes its time even when it never left. */
  resetPos(done?: Callback): void {
    this.hpUI.alpha = 1;
    // A knock-back that still runs would leave it where it fell.
    tweens.clearAll(this);
    this.zOrder = this.initY;
    ServiceHub.fight.ctrl.moveRoleTo(this, { x: this.initX, y: this.initY }, MOVE_TIME, done);
  }

  recover(): void {
    pools.give(this, POOL);
  }
  onRecover(): void {
    this.buffs.reset();
    // A banner that has ended may serve another fighter by now.
    if (this.skillShow?.role === this) this.skillShow.recover();
    this.clearFigure();
    this.fresh = [];
    this.maxAnger = 0;
    this.skillShow = this.fightCtrl = null;
    this.info = this.heroJson = this.hpUI = undefined!;
  }

  /** What comes at once or close together, as a guard's word, a shield's share and quick blows do, is read from the top down. */
  private stack(number: DamageValue): void {
    this.fresh.unshift(number);
    for (const [line, one] of this.fresh.entries()) one.lift(line);
    timers.once(FRESH_MS, this, () => {
      this.fresh = this.fresh.filter((one) => one !== number);
    });
  }

  protected resetBar(): void {
    this.hpUI ??= this.addChild(Object.assign(new HeroHpBar(this), { y: BAR_Y, zOrder: FighterZOrder.Zorder_hpbg }));
    this.hpUI.changeHp(this.hpu ? this.hpc / this.hpu : 1, false);
  }
  protected showBar(shown: boolean): void {
    this.hpUI.visible = shown;
    this.hpUI.changeBuf();
  }
}

/** It stands at its slot, in the match-3 formation if asked; the caller adds it to a layer. */
export function genHeroObject(entry: FighterEntry, sanxiao?: boolean): HeroObject {
  return pools.takeNamed(POOL, () => new HeroObject(), entry, sanxiao);
}
