import type { Turn } from '../turn';

interface Job {
  interval: number;
  run(turn: Turn): void;
}

const jobs: Job[] = [];

/** Something that the server does of its own accord, as long as it runs. What was missed is not made up for. */
export function every(interval: number, run: Job['run']): void {
  jobs.push({ interval, run });
}

/** When the jobs of one game are due. */
export class Jobs {
  private readonly times: Map<Job, number>;

  constructor(now: number) {
    this.times = new Map(jobs.map((job) => [job, now + job.interval]));
  }

  takeDue(now: number): Job['run'][] {
    const due = [...this.times].flatMap(([job, time]) => (time <= now ? [job] : []));
    for (const job of due) this.times.set(job, now + job.interval);
    return due.map(({ run }) => run);
  }
}
