/*
 * Keeps the heroes and artifacts of a fight by slot id and works out where they and their
 * attackers stand. The constructor fixes a place for each hero slot; createAllRoles then brings
 * the maps in line with a line-up, dismissing, keeping or adding roles. Lookups accept a slot name
 * or id, since roleLayout turns both into the same key. Position switches run on timers owned by
 * the instance, so clear stops them before it recovers the roles.
 */
import { FULL_LIFE, Position } from '../../../../../../protocol/enums/fight';
import type { LineupEntry } from '../../../../../../protocol/messages';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';
import type { Point } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import { genHeroObject, type HeroObject } from '../../stage/HeroObject';
import { HeroState } from '../../stage/HeroState';
import { FightColumnX, type RolePos, slotIndex } from '../../stage/layout';
import { ShenqiObject } from '../../stage/ShenqiObject';
import { POS_SWITCH_TIME, WALK_IN_TIME } from '../../stage/timing';
import type { FightCtrl } from '../FightCtrl';
import { realPlayTime } from '../FightMgr';
import type { FightScene } from '../FightScene';
import { roleLayout, type Side, type Slot } from '../roleLayout';

const { getPosID, getPosInfo } = roleLayout;

const WALK_IN = 200;
/** How far in front of a slot its attacker stands, and its guard. */
const FRONT = 120;
/**
 * Also added to FRONT when a guard is between: the attacker stops at 180, which leaves 120 between
 * him and the guard.
 */
const GUARD = 60;
/** From a foe in the back row to one who slips in beside him, past the one in front. */
const BESIDE = { x: 54, y: 34 };
/**
 * Slot indexes 0 to 2 are the front column and 3 to 5 the back one, so index 4 divided by 3 and
 * rounded down gives column 1.
 */
const LANES = 3;

/**
 * With guard set the distance is GUARD, whatever guarded says.
 */
export interface FrontOptions {
  /** In front of the whole lane. */
  former?: boolean;
  /** The place of a guard. */
  guard?: boolean;
  /** A guard stands between. */
  guarded?: boolean;
}

/**
 * "12,-4" gives [12, -4]; a part that is no number becomes NaN.
 */
export const numbersOf = (text: string) => text.split(',').map(Number);

/** The fighters and artifacts of a scene, and the places where they stand. */
export class FightRoles {
  private readonly ctrl: FightCtrl;
  private readonly scene: FightScene;
  /** By slot id, in the order of the line-up. */
  private readonly allHeros = new Map<number, HeroObject>();
  private readonly allShenqi = new Map<number, ShenqiObject>();
  /**
   * Resting places by hero slot id. They stay as the constructor set them, even while heroes walk
   * or switch places.
   */
  private readonly herosPos = new Map<number, Point>();

  constructor(ctrl: FightCtrl, scene: FightScene) {
    this.ctrl = ctrl;
    this.scene = scene;
    // Artifact slots get no place here, so getHeroPos and getFrontOf return undefined for them.
    for (const { id, side, type } of Object.values(Position).map(getPosInfo)) {
      if (type !== 'hero') continue;
      const index = slotIndex(id);
      this.herosPos.set(id, { x: FightColumnX[side][Math.floor(index / LANES)]!, y: scene.roleY[index]! });
    }
  }

  heroes(side?: Side): HeroObject[] {
    return ofSide(this.allHeros, side);
  }
  artifacts(side?: Side): ShenqiObject[] {
    return ofSide(this.allShenqi, side);
  }
  getHeroAtPos(slot: Slot): HeroObject | undefined {
    return this.allHeros.get(getPosID(slot));
  }
  getShenqiAtPos(slot: Slot): ShenqiObject | undefined {
    return this.allShenqi.get(getPosID(slot));
  }
  getRoleAtPos(slot: Slot): HeroObject | ShenqiObject | undefined {
    return this.getHeroAtPos(slot) ?? this.getShenqiAtPos(slot);
  }
  getHeroPos(slot: Slot): Point | undefined {
    return this.herosPos.get(getPosID(slot));
  }
  /**
   * Measures from the slot's fixed place, toward the other side: rightward for a left slot,
   * leftward for a right one. The lane's front slot is the same name with F as its first letter,
   * so BUR looks to FUR. A covered target is approached from beside; if he is guarded too, the
   * point is taken before the hero in front of him instead.
   */
  getFrontOf(slot: Slot, { former, guard, guarded }: FrontOptions = {}): Point | undefined {
    const { name, side } = getPosInfo(slot);
    const first = `F${name.slice(1)}`;
    // Only an active hero in front covers; one who is still in the map but inactive does not.
    const isCovered = name !== first && Boolean(this.getHeroAtPos(first)?.isActive);
    const point = this.getHeroPos(former || (guarded && isCovered) ? first : name);
    if (!point) return undefined;
    const forward = side === 'left' ? 1 : -1;
    if (isCovered && !former && !guarded) return { x: point.x + BESIDE.x * forward, y: point.y + BESIDE.y };
    const distance = guard ? GUARD : FRONT + (guarded && !isCovered ? GUARD : 0);
    return { x: point.x + distance * forward, y: point.y };
  }

  /** Whether the left side of this line-up stands here already, as it does in a series. */
  holdsLeftOf(format: readonly LineupEntry[]): boolean {
    // An empty left side counts as not held. With equal counts and every standing role listed by
    // position and dataId, neither side has anyone extra, provided that no slot is listed twice.
    const left = format.filter(({ position }) => getPosInfo(position).side === 'left');
    const standing = [...this.heroes('left'), ...this.artifacts('left')].filter((role) => role.isActive);
    const isListed = ({ info }: HeroObject | ShenqiObject) =>
      left.some(({ position, dataId }) => position === info.position && dataId === info.dataId);
    return standing.length > 0 && standing.length === left.length && standing.every(isListed);
  }

  /** Fills the slots that are empty. Who stays takes the life that the line-up gives him; who fell before is not in it. */
  createAllRoles(format: readonly LineupEntry[], { sanxiao = false, walkIn = false }): void {
    const slots = new Set(format.map(({ position }) => getPosID(position)));
    // The lists are copies, so dismissing from the maps inside the loop skips nobody.
    for (const role of [...this.heroes(), ...this.artifacts()]) if (!slots.has(role.posIndex)) this.dismiss(role);
    for (const entry of format) {
      const { id, type } = getPosInfo(entry.position);
      // An occupied slot keeps its role without a look at dataId, so a different fighter needs the
      // slot cleared first.
      if (this.getRoleAtPos(id)) {
        // Life arrives as a share: hpc 300 of hpu 1200 becomes a quarter of FULL_LIFE. A zero hpu
        // is left out, as it would divide by zero. Artifacts keep what they have.
        if (entry.hpu) this.getHeroAtPos(id)?.changeHp((FULL_LIFE * entry.hpc) / entry.hpu, false);
      } else if (!rowOf(entry)) console.warn('[fightCtrl]', '不明对象类型: ', getPosInfo(id), entry.dataId);
      else if (type === 'shenqi') this.allShenqi.set(id, ShenqiObject.getOne(entry));
      else this.allHeros.set(id, this.addHero(entry, sanxiao, walkIn));
    }
  }

  /**
   * Waits one switch time, walks for another, then calls done a frame later. With no heroes done
   * is called at once. A clear in between drops the timers, and done is then not called.
   */
  switchAllHerosPos(places: RolePos, done: () => void): void {
    if (this.allHeros.size === 0) done();
    else timers.once(realPlayTime(POS_SWITCH_TIME), this, this.moveAll, [places, done]);
  }

  clear(side?: Side): void {
    // Drops a pending switch even when only one side is cleared.
    timers.clearAll(this);
    for (const role of [...this.heroes(side), ...this.artifacts(side)]) this.dismiss(role);
  }
  private dismiss(role: HeroObject | ShenqiObject): void {
    // Relies on posIndex being the id under which the role was stored. An id is in one map at
    // most, so the other delete does nothing.
    this.allHeros.delete(role.posIndex);
    this.allShenqi.delete(role.posIndex);
    role.recover();
  }

  private addHero(entry: LineupEntry, sanxiao: boolean, walkIn: boolean): HeroObject {
    const { fightLayer, roleScale, leftOffset, rightOffset } = this.scene;
    const hero = genHeroObject(entry, sanxiao);
    hero.fightCtrl = this.ctrl;
    hero.scaleX *= roleScale;
    hero.scaleY *= roleScale;
    // With sanxiao the height from genHeroObject stays. Otherwise the entry must name a hero slot,
    // or there is no place to read.
    if (!sanxiao) hero.y = this.getHeroPos(entry.position)!.y;
    // Taken before the offset is added, so the offset shifts the figure but not its depth.
    hero.zOrder = hero.y;
    const [x = 0, y = 0] = numbersOf(hero.isLeft ? leftOffset : rightOffset);
    // initX and initY hold the resting place, offset included. They must be set before the walk-in
    // moves x, because the walk aims at them: a left hero resting at 68 starts at -132.
    hero.initX = hero.x += x;
    hero.initY = hero.y += y;
    fightLayer.addChild(hero);
    if (walkIn) {
      hero.x += hero.isLeft ? -WALK_IN : WALK_IN;
      walk(hero, { x: hero.initX, y: hero.initY }, WALK_IN_TIME);
    }
    return hero;
  }

  private moveAll(places: RolePos, done: () => void): void {
    const ms = realPlayTime(POS_SWITCH_TIME);
    for (const hero of this.heroes()) {
      // places holds the left side first, then the right, each by slot index.
      const place = places[hero.isLeft ? 0 : 1][slotIndex(hero.posIndex)]!;
      Object.assign(hero, { initX: place.x, initY: place.y, zOrder: place.y });
      walk(hero, place, ms);
    }
    timers.once(ms, this, () => timers.frameOnce(1, this, done));
  }
}

function walk(hero: HeroObject, { x, y }: Point, ms: number): void {
  hero.setHeroState(HeroState.STATE_MOVE);
  // Only a hero who is still moving goes to standby, so a state that he took on during the walk is
  // not overwritten.
  const done = () => hero.curState === HeroState.STATE_MOVE && hero.setHeroState(HeroState.STATE_STANDBY);
  tweens.to<Point>(hero, { x, y }, ms, { done, replace: true });
}

/**
 * Gives a new array in the order of insertion; without a side it holds both.
 */
const ofSide = <Role>(roles: ReadonlyMap<number, Role>, side?: Side): Role[] =>
  [...roles].filter(([id]) => !side || getPosInfo(id).side === side).map(([, role]) => role);

/** The hero or artifact of an entry; none for a slot or an id that the tables do not know. */
export function rowOf({ position, dataId }: LineupEntry): { readonly animation: string } | undefined {
  // An unknown slot has an empty name and falls under type hero, so the name has to be checked
  // before the row counts.
  const { name, type } = getPosInfo(position);
  const table = CfgTables.getTable(type === 'hero' ? Res.CONFIG.HERO_DATA : Res.CONFIG.WEAPON);
  return name ? table.data[dataId] : undefined;
}
