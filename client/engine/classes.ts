import { unbuilt } from './unbuilt';

// biome-ignore lint/suspicious/noExplicitAny: classes of every kind are kept here
export type AnyClass = new (...args: any[]) => object;

/** Classes by name: views, node kinds of pages, scripts by the path that pages write. */
export class Classes {
  add(_name: string, _class: AnyClass): void {
    unbuilt();
  }
  get(_name: string): AnyClass | undefined {
    return unbuilt();
  }
  names(): readonly string[] {
    return unbuilt();
  }
}

export const classes = new Classes();
