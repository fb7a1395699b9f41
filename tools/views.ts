/** npm run views [name …]: opens views in the running game and writes a picture of each state to out/views/. */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildClient, buildContent, buildProtocol } from './builders';

const OUT = 'out/views';

await buildProtocol();
await buildContent();
await buildClient('development');

const { visitViews } = await import('../tests/tour');
const { startServer } = await import('../server/start');

const state = mkdtempSync(join(tmpdir(), 'views-'));
const server = await startServer({ state, client: 'out/dev', development: true });
try {
  mkdirSync(OUT, { recursive: true });
  const wanted = process.argv.slice(2);
  const { visits, untold } = await visitViews(server.url, wanted, OUT);
  for (const { name, faults } of visits) console.log(faults.length > 0 ? `${name}\n  ${faults.join('\n  ')}` : name);
  if (untold.length > 0) console.log(`Without a tour: ${untold.join(', ')}`);
  console.log(`${visits.length} pictures in ${OUT}/`);
  const missing = wanted.filter((name) => !visits.some((visit) => visit.name === name));
  if (missing.length > 0) console.error(`No tour shows ${missing.join(', ')}: it stands beside the view, in X.tour.ts`);
  if (missing.length > 0 || visits.some(({ faults }) => faults.length > 0)) process.exitCode = 1;
} finally {
  await server.close();
  rmSync(state, { recursive: true });
}
