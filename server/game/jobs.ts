import type { Game } from './game';
import type { Turn } from './turn';

interface Job {
  interval: number;
  run(turn: Turn): void;
}

const TICK = 250;
const jobs: Job[] = [];

/** Something that the server does of its own accord, as long as it runs. */
export function every(interval: number, run: Job['run']): void {
  jobs.push({ interval, run });
}

/** Starts all jobs and returns how to end them. */
export function startJobs(game: Game): () => void {
  const due = new Map(jobs.map((job) => [job, game.now() + job.interval]));
  const timer = setInterval(() => {
    for (const [job, time] of due) {
      if (game.now() < time) continue;
      due.set(job, game.now() + job.interval);
      try {
        game.turn((turn) => job.run(turn));
      } catch (error) {
        // One job's fault must not end the game of all.
        console.error(error);
      }
    }
  }, TICK);
  return () => clearInterval(timer);
}
