/*
 * Draws what a skill does to the scene as a whole and keeps track of it until it is over. The mask
 * is created hidden with the object and shown by focus, which also gives the fighters involved
 * their own drawing order; unfocus reverts both. Effects stay in a set from showSkillEff until
 * they stop or are removed, and isSkillEffShowing reads that set. The clear method ends both kinds
 * at once and leaves the object usable, while destroy takes away the mask.
 */
import type { SkillShowRow } from '../../../../../../content/tables/battle/skills';
import { SkillShowType } from '../../../../../../protocol/enums/skill';
import type { AniEvent } from '../../../../../core/ani/AniConfig';
import type { HyperSkeleton } from '../../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Node, type Point } from '../../../../../engine/nodes/node';
import { stage } from '../../../../../engine/nodes/stage';
import { SkillReleasePosType } from '../../skill/skillEnums';
import type { HeroObject } from '../../stage/HeroObject';
import { FighterZOrder } from '../../stage/layout';
import { isArt, playEffect } from '../../stage/playEffect';
import type { FightScene } from '../FightScene';
import type { Slot } from '../roleLayout';
import { type FightRoles, numbersOf } from './FightRoles';

const MASK = { zOrder: 999, alpha: 0.7, visible: false };
/** The mask reaches beyond the stage, since it shakes with the scene. */
const MARGIN = 40;
/**
 * Left and right centre, for scenes that give none of their own.
 */
const HALVES = [110, 520];

export interface SkillEffOptions {
  sinfo?: { releasePosType: number };
}

/** What a skill does to the whole scene: the dark behind a rage skill, and effects that belong to no fighter. */
export class FightEffects {
  private readonly scene: FightScene;
  private readonly roles: FightRoles;
  private readonly skillMask = Object.assign(new Node(), MASK);
  private readonly playing = new Set<HyperSkeleton>();
  private focused: HeroObject[] = [];

  constructor(scene: FightScene, roles: FightRoles) {
    this.scene = scene;
    this.roles = roles;
    scene.fightLayer.addChild(this.skillMask);
  }

  get center(): Point {
    // A new object each time, which lets placeOf overwrite its x.
    return { x: this.scene.fightLayer.width / 2, y: this.scene.roleY[1]! };
  }
  get isSkillEffShowing(): boolean {
    return this.playing.size > 0;
  }

  focus(targets: readonly HeroObject[], caster: HeroObject | undefined, darken: boolean): void {
    for (const target of targets) target.zOrder = FighterZOrder.Zorder_target;
    // Set after the targets, so a caster who is also a target ends with the caster's order.
    // Several calls add up until unfocus.
    if (caster) caster.zOrder = FighterZOrder.Zorder_caster;
    this.focused.push(...targets, ...(caster ? [caster] : []));
    if (!darken) return;
    // The rectangle is drawn in the layer's coordinates, so the stage's corner is converted first.
    // Twice the margin in the size leaves 40 on each side.
    const { x, y } = this.scene.fightLayer.fromStage(-MARGIN, -MARGIN);
    this.skillMask.graphics.clear().rect(x, y, stage.width + 2 * MARGIN, stage.height + 2 * MARGIN, '#000000');
    this.skillMask.visible = true;
  }
  unfocus(): void {
    for (const hero of this.focused) hero.zOrder = hero.initY;
    this.focused = [];
    this.skillMask.visible = false;
  }

  showSkillEff(
    skill: SkillShowRow,
    isLeft: boolean,
    target?: Slot | null,
    done?: (event: AniEvent) => void,
    { sinfo = ServiceHub.skill.getSkillInfo(skill) }: SkillEffOptions = {},
  ): HyperSkeleton | undefined {
    // Without art nothing plays and done is not called, so a caller must not wait for it.
    if (!isArt(skill.skillEffUrl)) return undefined;
    const { roles, scene } = this;
    // The default release lies on the target's own place, others in front of it. Without a target,
    // or when its place is not found, the skill's type decides.
    const isAtSlot = sinfo.releasePosType === SkillReleasePosType.Default;
    const atTarget = target ? (isAtSlot ? roles.getHeroPos(target) : roles.getFrontOf(target)) : undefined;
    const place = atTarget ?? this.placeOf(skill, isLeft);
    const effect = playEffect(skill.skillEffUrl, {
      layout: { parent: scene.fightLayer, ...place, zOrder: FighterZOrder.Zorder_skillEffect },
      onStop: done,
    });
    // A missing or zero scale counts as 1. Effects of the right side are mirrored by a negative
    // scaleX.
    const scale = skill.skillEffScale || 1;
    effect.scaleX = isLeft ? scale : -scale;
    effect.scaleY = scale;
    // Also when its step sends it home before its end: then it is another's soon.
    const drop = () => this.playing.delete(effect);
    this.playing.add(effect.on('stopped', this, drop).on('removed', this, drop));
    return effect;
  }

  clear(): void {
    this.unfocus();
    for (const effect of [...this.playing]) effect.recover();
    this.playing.clear();
  }
  destroy(): void {
    this.skillMask.destroy();
  }

  private placeOf({ skillshowtype }: SkillShowRow, isLeft: boolean): Point {
    const given = this.scene.fightSceneCenterX.trim();
    const [left = 0, right = 0] = given ? numbersOf(given) : HALVES;
    const { center } = this;
    // With the default halves, a left caster's own side is at 110 and the enemy's at 520; for a
    // right caster they are swapped. Other types keep the middle of the layer.
    if (skillshowtype === SkillShowType.TYPE_己方居中释放) center.x = isLeft ? left : right;
    if (skillshowtype === SkillShowType.TYPE_敌方居中释放) center.x = isLeft ? right : left;
    return center;
  }
}
