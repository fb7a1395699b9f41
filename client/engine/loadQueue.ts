/**
 * Lets only `limit` jobs run at once. `add` files a job by priority, and `next` fills the free
 * places, both after an addition and after an end.
 */
interface Job<T> {
  priority: number;
  run: () => Promise<T>;
  settle: (result: Promise<T>) => void;
}

/** Runs a limited number of jobs side by side: the lower number first, equal ones in order of asking. */
export class LoadQueue {
  limit = 10;
  private readonly waiting: Job<unknown>[] = [];
  private running = 0;

  add<T>(priority: number, run: () => Promise<T>): Promise<T> {
    return new Promise<T>((settle) => {
      // With priorities 1, 1, 2 waiting, a new 1 lands at index 2, behind its equals; -1 means
      // that no job is less urgent, so it goes last.
      const after = this.waiting.findIndex((job) => job.priority > priority);
      this.waiting.splice(after < 0 ? this.waiting.length : after, 0, { priority, run, settle: settle as never });
      this.next();
    });
  }

  get idle(): boolean {
    return this.running === 0 && this.waiting.length === 0;
  }

  private next(): void {
    while (this.running < this.limit && this.waiting.length > 0) {
      const job = this.waiting.shift()!;
      this.running++;
      const result = job.run();
      job.settle(result);
      const end = () => {
        this.running--;
        this.next();
      };
      result.then(end, end);
    }
  }
}
