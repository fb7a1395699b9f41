interface Watched {
  readonly url?: string;
  recover?(): void;
}

/** What a step has set going and waits for: effects, bullets, the names of new buffs. */
export class WatchList {
  private readonly running = new Set<Watched>();

  get isEmpty(): boolean {
    return this.running.size === 0;
  }
  holds(of: new () => object): boolean {
    for (const one of this.running) if (one instanceof of) return true;
    return false;
  }

  add(one: Watched): void {
    if (this.running.has(one)) console.warn('[showSkill]', `重复添加技能特效: ${one.url}`);
    this.running.add(one);
  }
  addUntil(end: Promise<unknown>): void {
    const placeholder = {};
    this.add(placeholder);
    void end.then(() => this.remove(placeholder));
  }
  remove(one: Watched): void {
    this.running.delete(one);
  }

  /** What still runs goes back to its pool. */
  clear(): void {
    for (const one of this.running) one.recover?.();
    this.running.clear();
  }
}
