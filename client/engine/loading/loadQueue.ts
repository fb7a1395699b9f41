/**
 * Keeps waiting jobs sorted by priority and starts them from the front while places are free. The
 * caller's promise follows that of the job, so it also fails with it.
 */
interface Job<T> {
  priority: number;
  run: () => Promise<T>;
  settle: (result: Promise<T>) => void;
}

/** Runs a limited number of jobs side by side: the lower number first, equal ones in order of asking. */
export class LoadQueue {
  limit = 10;
  private readonly _waiting: Job<unknown>[] = [];
  private _running = 0;

  add<T>(priority: number, run: () => Promise<T>): Promise<T> {
    return new Promise<T>((settle) => {
      const after = this._waiting.findIndex((job) => job.priority > priority);
      this._waiting.splice(after < 0 ? this._waiting.length : after, 0, { priority, run, settle: settle as never });
      this._next();
    });
  }

  get idle(): boolean {
    return this._running === 0 && this._waiting.length === 0;
  }

  private _next(): void {
    // The limit is read on every pass: raising it takes effect at the next addition or end, and
    // lowering it stops no running job.
    while (this._running < this.limit && this._waiting.length > 0) {
      const job = this._waiting.shift()!;
      this._running++;
      const result = job.run();
      job.settle(result);
      const end = () => {
        this._running--;
        this._next();
      };
      // A failed job must give its place back too, or `limit` failures would stall the queue.
      result.then(end, end);
    }
  }
}
