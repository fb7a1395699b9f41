/*
 * Plays seeded rounds of random taps and fails when a round has a find. Without MONKEY in the
 * environment, four fixed seeds run as separate short tests; with it, a single test without a time
 * limit plays seed after seed until its taps are spent, and fails only at the end.
 */
import { expect, test } from 'vitest';
import { isView, tourNames } from '../../client/app/dev/play/tours';
import '../testGame';
import { playRound, type Round } from './round';

/** What `npm run monkey` asks for. */
export interface Errand {
  seed: number;
  taps: number;
  /** Taps of one round. */
  round: number;
  /** How many of the last deeds before a find are told. */
  trail: number;
}
const errand: Errand | undefined = process.env.MONKEY ? JSON.parse(process.env.MONKEY) : undefined;

const tell = (line: string) => process.stdout.write(`${line}\n`);

/**
 * The command gives the round's size as the total too, so it replays this seed alone.
 */
const report = ({ title, find, trail }: Round, seed: number, taps: number, deeds = 12) =>
  [
    `FOUND (${title}): ${find}`,
    ...trail.slice(-deeds).map((deed) => `  · ${deed}`),
    `Again: npm run monkey -- --seed ${seed} --taps ${taps} --round ${taps}`,
  ].join('\n');

test.skipIf(errand).for([4, 8, 12, 24])('random taps from seed %i do no harm', async (seed) => {
  const round = await playRound(seed, 250);
  if (round.find) expect.fail(report(round, seed, 250));
  expect(round.seen.size, 'views that it came to').toBeGreaterThan(15);
});

if (errand)
  test(`${errand.taps} random taps do no harm`, { timeout: 0 }, async () => {
    const views = tourNames().filter(isView);
    const found = new Set<string>();
    const seen = new Set<string>();
    let taps = 0;
    let finds = 0;
    for (let { seed } = errand; taps < errand.taps; seed++) {
      const round = await playRound(seed, errand.round);
      // A round that fails before its first tap still counts as one, or the loop might never end.
      taps += Math.max(1, round.taps);
      for (const view of views.filter((name) => round.seen.has(name))) {
        seen.add(view);
        // The start view was opened by preparation, not by taps.
        if (view !== round.start) found.add(view);
      }
      tell(
        `Seed ${seed}, ${round.title}: ${round.taps} taps. In all ${taps} taps in ${seen.size} of ${views.length} views, ${found.size} of them reached by taps.`,
      );
      if (!round.find) continue;
      finds++;
      tell(report(round, seed, errand.round, errand.trail));
      // A find can cut a replay short of its taps; without this the next seed would follow.
      if (errand.taps <= errand.round) break;
    }
    if (errand.taps > errand.round) tell(`Never seen: ${views.filter((name) => !seen.has(name)).join(', ')}`);
    expect(finds, 'rounds with a find').toBe(0);
  });
