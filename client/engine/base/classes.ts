// biome-ignore lint/suspicious/noExplicitAny: classes of every kind are kept here
export type AnyClass = new (...args: any[]) => object;

/** Classes by name: views, node kinds of pages, scripts by the path that pages write. */
class Classes {
  private readonly _classes = new Map<string, AnyClass>();

  /** A later one of the same name takes the place: so pages get the game's own kinds where it has better ones. */
  add(name: string, of: AnyClass): void {
    this._classes.set(name, of);
  }
  get(name: string): AnyClass | undefined {
    return this._classes.get(name);
  }
  names(): readonly string[] {
    return [...this._classes.keys()];
  }
}

export const classes = new Classes();
