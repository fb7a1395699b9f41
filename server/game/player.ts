import { Result } from '../../protocol/enums/result';
import type { Work } from '../state/work';
import { refuse } from './refusal';
import type { Bag, Formats, Hero, Profile, Purse, Roster } from './state';

/** A character as one request or job sees it. */
export class Player {
  readonly code: string;
  private readonly work: Work;

  constructor(work: Work, code: string) {
    this.work = work;
    this.code = code;
  }

  /** The document that a feature keeps of its own; `fresh` makes it the first time. */
  doc<T extends object>(name: string, fresh: () => T): T {
    return this.work.doc(`player/${this.code}/${name}`, fresh);
  }

  get exists(): boolean {
    return this.work.find(`player/${this.code}/profile`) !== undefined;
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

  /** The lit red points by their ids. */
  get tips(): Record<string, boolean> {
    return this.doc('tips', () => ({}));
  }

  hero(code: string): Hero {
    return this.roster.heroes.find((hero) => hero.code === code) ?? refuse(Result.HeroNotExists);
  }
}
