/*
 * Runs an endless loop of waves by two timers that call each other: spawnEnemy sends monsters,
 * strike follows 800 ms later, and the next wave 2000 ms after that, so a round lasts 2800 ms.
 * Independently of these, the first monster to end its walk fells the wave through hitEnemies.
 * Monsters alive are known by their node name alone, while heroes are kept in a list. setFightRun
 * starts and stops the whole, and stopping has to undo timers, listener, figures and loot
 * together.
 */
import type { ChapterRow } from '../../../../../content/tables/campaign/campaign';
import { Position } from '../../../../../protocol/enums/fight';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { randomPick } from '../../../../core/utils/array';
import { random } from '../../../../core/utils/number';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { DamageType } from '../../fight/stage/DamageType';
import { HeroState } from '../../fight/stage/HeroState';
import { currentStage } from '../progress';
import { FlyingLoot } from './FlyingLoot';
import { type FigureData, ZzHeroObj } from './ZzHeroObj';

/** In the order of `heroPos`. Monsters come along the rows of the first three. */
const SLOTS = ['FU', 'FM', 'FD', 'BU', 'BM', 'BD'] as const;
/**
 * Marks a monster that is still alive; enemies finds them by this name.
 */
const ENEMY = 'enemy';
const WALK_MS = 1000;
/** The blow begins while the wave still walks, so that it lands as the wave arrives. */
const STRIKE_AFTER_MS = 800;
const REST_MS = 2000;
const FRONT_X = 300;
/**
 * The whole height of the scatter: a monster comes at most 25 above or below its row.
 */
const BIG_WAVE_SPREAD = 50;

/**
 * Reads "180,630" as [180, 630]; a part that is left out becomes 0.
 */
function pairOf(text: string): [number, number] {
  const [first = 0, second = 0] = text.split(',').map(Number);
  return [first, second];
}

/** The player's heroes beat wave after wave of the chapter's monsters. It is only a show: the server knows nothing of it. */
export class ZzGuajiFightCtrl extends Script {
  /** "x,y" for each slot. */
  heroPos: readonly string[] = ['180,630', '180,730', '180,830', '70,640', '70,740', '70,840'];
  heroOffset = '0,0';
  /** "least,most" */
  bigWaveNum = '3,5';
  /** How many small waves come between two big ones. */
  waveToBig = 5;
  roleScale = 1;
  fightScene!: Node;
  boxGuajiDuration!: Node;

  private chapter: Readonly<ChapterRow> | undefined;
  private monsters: readonly number[] = [];
  private heroes: ZzHeroObj[] = [];
  /**
   * Not reset when the battle stops, so leaving and returning doesn't put off the big wave.
   */
  private waves = 0;
  private isRunning = false;
  private loot: FlyingLoot | undefined;

  get currMap() {
    return currentStage();
  }

  override onStart(): void {
    this.updateCurrChap();
  }
  override onDestroy(): void {
    this.setFightRun(false);
  }

  setFightRun(run = true): void {
    // A second start would build a second chain of timers, and with it double waves.
    if (run === this.isRunning) return;
    this.isRunning = run;
    if (run) {
      this.buildHeroes();
      this.spawnEnemy();
      DataEvents.on(GameEvent.Event_CHANGE_HEROS, this, this.buildHeroes);
    } else {
      timers.clearAll(this);
      DataEvents.offTarget(this);
      // splice empties the list while handing over its heroes. Monsters already renamed as fallen
      // aren't among the enemies; their own fade recovers them.
      for (const figure of [...this.heroes.splice(0), ...this.enemies()]) figure.recover();
      this.loot?.clear();
    }
  }

  updateCurrChap(chapter?: Readonly<ChapterRow>): void {
    const stage = this.currMap;
    this.chapter = chapter ?? (stage ? CfgTables.getTable(Res.Json.JSON_world).getCfg(stage.state) : undefined);
    this.updateAllEnemies();
  }
  updateAllEnemies(chapterId = this.chapter?.id): void {
    if (chapterId === undefined) return;
    // A chapter without a row keeps the former monsters. Those already walking are not replaced.
    this.monsters = CfgTables.getTable(Res.Json.JSON_worldproduce).getCfg(chapterId)?.monster ?? this.monsters;
  }

  private buildHeroes(): void {
    for (const hero of this.heroes) hero.recover();
    const { format } = ServiceHub.player.info;
    const [dx, dy] = pairOf(this.heroOffset);
    // index is that of the slot even where earlier slots are empty, so a lone hero in BD still
    // stands at the sixth position.
    this.heroes = SLOTS.flatMap((slot, index) => {
      const hero = format[slot];
      const [x, y] = pairOf(this.heroPos[index]!);
      return hero ? this.place({ heroid: hero.dataId }, x + dx, y + dy) : [];
    });
    // Names count the heroes present, not the slots: a lone hero in BD is called "0".
    for (const [count, hero] of this.heroes.entries()) hero.name = `${count}`;
  }

  private spawnEnemy(): void {
    // With waveToBig 5 the remainder by 6 is zero at waves 6, 12 and so on.
    const isBig = ++this.waves % (this.waveToBig + 1) === 0;
    const heroid = randomPick(this.monsters);
    const count = isBig ? random(...pairOf(this.bigWaveNum)) : 1;
    // One pick serves the whole wave. With no monster to pick none is sent, but the timer below
    // still runs, so a later chapter can fill the road.
    if (heroid) for (let sent = 0; sent < count; sent++) this.sendMonster(heroid, isBig ? BIG_WAVE_SPREAD : 0);
    timers.once(STRIKE_AFTER_MS, this, this.strike);
  }
  private sendMonster(heroid: number, spread: number): void {
    const [, row] = pairOf(this.heroPos[random(0, 2)]!);
    // Added to both start and goal, so monsters walk equal distances and keep their gaps: with 100
    // the walk ends at x 400.
    const behind = random(80, 160);
    const data = { heroid, pos: random(Position.FUR, Position.BDR) };
    const monster = this.place(data, this.fightScene.width + behind, row + random(-spread / 2, spread / 2));
    monster.name = ENEMY;
    tweens.to(monster, { x: FRONT_X + behind }, WALK_MS + random(0, 200), { done: () => this.hitEnemies() });
  }
  private strike(): void {
    // With an empty formation there is no hero to strike, yet the waves go on.
    this.heroes[random(0, this.heroes.length - 1)]?.setHeroState(HeroState.STATE_ATTACK);
    timers.once(REST_MS, this, this.spawnEnemy);
  }

  /** The first monster that arrives takes its whole wave with it. */
  private hitEnemies(): void {
    const damage = this.currMap?.atk;
    this.loot ??= new FlyingLoot(this.owner, this.boxGuajiDuration);
    // enemies returns a fresh array, so renaming monsters inside the loop is harmless. stopAll
    // also cancels the walks of the later ones, whose done would otherwise call this again.
    for (const monster of this.enemies()) {
      monster.stopAll();
      // Without a stage row there is no damage range, and the monsters fall without a number. The
      // critical look is a coin toss and leaves the amount as it is.
      if (damage) monster.showHurt(-random(...damage), random(0, 1) ? DamageType.TYPE_CRIT : DamageType.TYPE_DAMAGE);
      monster.setHeroState(HeroState.STATE_DEAD);
      // Takes it out of enemies at once, though it stays on the road while it fades.
      monster.name = 'fallen';
      this.loot.dropAt(monster);
    }
  }

  private enemies(): ZzHeroObj[] {
    return this.fightScene.children.filter((child): child is ZzHeroObj => child.name === ENEMY);
  }
  private place(data: FigureData, x: number, y: number): ZzHeroObj {
    const figure = new ZzHeroObj(data);
    figure.fighter.hpUI.visible = false;
    // Ordering by y lets a figure lower on the screen cover those behind it.
    Object.assign(figure, { x, y, zOrder: y, scaleX: this.roleScale, scaleY: this.roleScale });
    return this.fightScene.addChild(figure);
  }
}
