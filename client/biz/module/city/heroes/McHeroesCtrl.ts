/*
 * Puts heroes of the formation on the node and replaces them whenever the formation changes. Both
 * onStart and the event lead to callHeroes, which clears away the old heroes, looks up the rows of
 * the new ones and sends each along his way. The ways must be set before the start, since their
 * number limits how many heroes come.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { heroesOf } from '../../../../core/state/formation';
import { Script } from '../../../../engine/nodes/script';
import { CityHero } from './CityHero';

/** Lets the first heroes of the player's formation stroll on its node, one on each way. */
export class McHeroesCtrl extends Script {
  /** "from x,from y,to x,to y,points per second" */
  ways: readonly string[] = [];
  /**
   * Those now strolling, kept so that the next call can recover them.
   */
  private heroes: readonly CityHero[] = [];

  override onEnable(): void {
    DataEvents.on(GameEvent.Event_CHANGE_HEROS, this, this.callHeroes);
  }
  override onStart(): void {
    this.callHeroes();
  }
  override onDisable(): void {
    DataEvents.offTarget(this);
  }

  private callHeroes(): void {
    for (const hero of this.heroes) hero.recover();
    const heroes = heroesOf(ServiceHub.player.info.format).slice(0, this.ways.length);
    // A hero without a row yields an empty array and vanishes from the result, but the index still
    // counts him. If the second is unknown, the third keeps the third way.
    this.heroes = heroes.flatMap(({ dataId }, index) => {
      const row = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', dataId);
      return row ? this.stroll(new CityHero(row), this.ways[index]!) : [];
    });
  }
  private stroll(hero: CityHero, way: string): CityHero {
    // Parts left out of a way fall back to 0, and the speed to 1, because moveTo divides by it.
    const [fromX = 0, fromY = 0, toX = 0, toY = 0, speed = 1] = way.split(',').map(Number);
    this.owner.addChild(hero).moveTo({ x: fromX, y: fromY }, { x: toX, y: toY }, speed);
    return hero;
  }
}
