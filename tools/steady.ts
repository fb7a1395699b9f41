/** npm run steady [-- days [seed]]: a steady player plays 60 days, or so many. Fails where it starves or races. */
import { buildProtocol } from './building/builders';

// The server needs the generated messages.
await buildProtocol();
const { DEMANDS } = await import('../tests/steady/demands');
const { playDays } = await import('../tests/steady/playDays');

const [days = 60, seed = 1] = process.argv.slice(2).map(Number);
const played = await playDays(days, seed, ({ day, level, stage }) =>
  console.log(`Day ${day}: level ${level}, stage ${stage}`),
);
console.table(Object.fromEntries(played.evenings.map(({ day, ...standing }) => [day, standing])));
console.table(played.diary);
for (const [demand, faultsOf] of Object.entries(DEMANDS))
  for (const fault of faultsOf(played)) {
    console.error(`Not so: a steady player ${demand} (${fault})`);
    process.exitCode = 1;
  }
