import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { timers } from '../../../../../engine/time/timers';
import type { HeroObject } from '../HeroObject';
import { FightBuff } from './FightBuff';

/** The buffs of a fighter. New ones wait in a line, so that their names are read one after the other. */
export class HeldBuffs {
  /** By id; such keys keep themselves in rising order. */
  readonly map: Record<string, FightBuff> = {};
  private readonly hero: HeroObject;
  private line: number[] = [];
  /** Those who wait for the line to be through. */
  private waiting: (() => void)[] = [];
  private naming = false;

  constructor(hero: HeroObject) {
    this.hero = hero;
  }

  add(ids: readonly number[], immediate: boolean, done: () => void): void {
    if (immediate) {
      for (const id of ids) this.take(id)?.addBuffEff(this.hero, true);
      done();
      return;
    }
    this.line.push(...ids);
    this.waiting.push(done);
    if (!this.naming) this.nameNext();
  }

  /** One that ends while it still waits never comes. */
  remove(ids: readonly number[] = [...Object.keys(this.map).map(Number), ...this.line]): void {
    this.line = this.line.filter((id) => !ids.includes(id));
    for (const id of ids) {
      const buff = this.map[id];
      if (!buff) continue;
      buff.destroy();
      delete this.map[id];
      this.changed();
    }
  }

  /** When the fighter leaves, and the name that rises over it too. */
  reset(): void {
    this.remove();
    this.nameNext();
  }

  private nameNext(): void {
    this.naming = true;
    while (this.line.length > 0) {
      const buff = this.take(this.line.shift()!);
      if (!buff) continue;
      buff.addBuffEff(this.hero, false, () => this.nameNext());
      return;
    }
    this.naming = false;
    for (const done of this.waiting.splice(0)) done();
  }

  /** Nothing for one that is held already or does not exist. */
  private take(id: number): FightBuff | null {
    if (this.map[id]) return null;
    const buff = new FightBuff(id);
    if (!buff.config) {
      console.warn('[hero]', `无法添加不存在的 buff：${id}`);
      return null;
    }
    this.map[id] = buff;
    this.changed();
    return buff;
  }

  private changed(): void {
    timers.frameOnce(1, this.hero, announce);
  }
}

function announce(this: HeroObject): void {
  this.event(GameEvent.Event_FIGHT_BUFF);
  DataEvents.emit(GameEvent.Event_FIGHT_BUFF);
}
