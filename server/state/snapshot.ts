import { differences } from './differences';
import { copyOf, following, frozen } from './json';

/** Letters from which on a document is copied, compared and saved part by part: by its text that would take longer. */
const LONG = 3000;

/** One state of a document, which never changes. */
export class Snapshot {
  /** A long one does without, once its value is known. */
  private known: string | undefined;
  /** Of its text; if that is not known, of the last one that was. */
  readonly letters: number;
  private parsed: object | undefined;

  private constructor(text: string | undefined, letters: number, value?: object) {
    this.known = text;
    this.letters = letters;
    this.parsed = value;
  }

  static of(text: string): Snapshot {
    return new Snapshot(text, text.length);
  }

  get text(): string {
    return this.known ?? JSON.stringify(this.parsed);
  }

  /** Frozen, and always the same. */
  get value(): object {
    if (this.parsed) return this.parsed;
    const value = frozen(JSON.parse(this.known!) as object);
    if (this.letters >= LONG) this.known = undefined;
    return (this.parsed = value);
  }

  copy(): object {
    return this.letters < LONG ? JSON.parse(this.text) : copyOf(this.value);
  }

  /** What follows when its copy was changed like this: itself if that has the same text. */
  followedBy(value: object): Snapshot {
    if (this.letters < LONG) {
      const text = JSON.stringify(value);
      return text === this.known ? this : Snapshot.of(text);
    }
    const next = following(this.value, value) as object;
    return next === this.value ? this : new Snapshot(undefined, this.letters, next);
  }

  /** The text of what it takes to come here from a former state. */
  changesSince(former: Snapshot | undefined): string {
    return this.known ? `[[[],${this.known}]]` : JSON.stringify(differences(former?.value, this.value));
  }
}
