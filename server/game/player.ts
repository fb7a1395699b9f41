import type { Draft, MessageClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import { refuse } from './refusal';
import type { Bag, Formats, Hero, Profile, Purse, Roster } from './state';
import type { Cycle } from './time/periods';
import type { Turn } from './turn';

/** A character as one request or job sees it. */
export class Player {
  readonly code: string;
  readonly turn: Turn;
  /** By the names of the documents. A key that is joined anew takes longer to look up than all the rest. */
  private readonly keys = new Map<string, string>();

  constructor(turn: Turn, code: string) {
    this.turn = turn;
    this.code = code;
  }

  /** The document that a feature keeps of its own; `fresh` makes it the first time, and with a cycle in each period. */
  doc<T extends object>(name: string, fresh: () => T, cycle?: Cycle): T {
    return this.turn.docAt(this.keyOf(name), fresh, cycle);
  }

  /** The same, if there is one; not for those with a cycle. */
  find<T extends object>(name: string): T | undefined {
    return this.turn.findAt(this.keyOf(name));
  }

  private keyOf(name: string): string {
    let key = this.keys.get(name);
    if (!key) this.keys.set(name, (key = `player/${this.code}/${name}`));
    return key;
  }

  /** A push, which leaves before the reply. Who is not in the game hears nothing. */
  tell<T>(type: MessageClass<T>, message: Draft<T>): void {
    this.turn.push([this.code], type, message);
  }

  tellAfterReply<T>(type: MessageClass<T>, message: Draft<T>): void {
    this.turn.pushAfterReply([this.code], type, message);
  }

  get exists(): boolean {
    return this.find('profile') !== undefined;
  }

  get profile(): Profile {
    return this.doc('profile', () => refuse(Result.PlayerNotExist));
  }

  get purse(): Purse {
    return this.doc('purse', () => ({}));
  }

  get bag(): Bag {
    return this.doc('bag', () => ({}));
  }

  get roster(): Roster {
    return this.doc('roster', () => ({ made: 0, heroes: [], souls: [] }));
  }

  get formats(): Formats {
    return this.doc('formats', () => ({}));
  }

  /** The usual way to change a hero: it copies no other. */
  hero(code: string): Hero {
    const index = this.turn.reading(() => this.roster.heroes.findIndex((hero) => hero.code === code));
    return index < 0 ? refuse(Result.DataError) : this.turn.rowAt(this.keyOf('roster'), 'heroes', index);
  }
}
