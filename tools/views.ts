/**
 * npm run views [View | View-state | folder …] [-- --sheets --height 1280 --scale 2 --browsers 4]: opens views in the
 * running game and writes a picture of each state to out/views/.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import { buildClient, buildContent, buildProtocol } from './building/builders';
import { sourceFiles } from './files';

const OUT = 'out/views';
/** For fewer tours a further browser costs more than it saves. */
const TOURS_A_BROWSER = 20;

const { values: options, positionals: wanted } = parseArgs({
  allowPositionals: true,
  options: {
    sheets: { type: 'boolean', default: false },
    height: { type: 'string', default: '1136' },
    scale: { type: 'string', default: '1' },
    browsers: { type: 'string' },
  },
});

/** Without a state it stands for all states of its tour. */
interface Stop {
  name: string;
  state?: string;
}

const files = sourceFiles('client').filter((file) => file.endsWith('.tour.ts'));
const stops = (wanted.length > 0 ? wanted : ['client/']).flatMap(stopsOf);

function stopsOf(word: string): Stop[] {
  const [view, state] = word.includes('/') ? [] : word.split('-');
  const found = files.filter((file) => (view ? basename(file) === `${view}.tour.ts` : file.startsWith(word)));
  if (found.length > 0) return found.sort().map((file) => ({ name: basename(file, '.tour.ts'), state }));
  console.error(`No tour shows ${word}: it stands beside the view, in X.tour.ts`);
  process.exit(1);
}

await buildProtocol();
await buildContent();
await buildClient('development');
mkdirSync(OUT, { recursive: true });

// The server reads the generated messages, so it is loaded after they exist.
const { Guide } = await import('../tests/tour/Guide');
const { PER_SHEET, sheet } = await import('../tests/tour/sheet');

const taken: { caption: string; picture: Buffer }[] = [];

async function lead(): Promise<void> {
  const guide = await Guide.start({ height: Number(options.height), scale: Number(options.scale) });
  try {
    for (let stop = stops.shift(); stop; stop = stops.shift()) {
      const { name, state } = stop;
      const visit = await guide.visit(name, state ?? '');
      if (state === undefined) stops.unshift(...visit.states.map((further) => ({ name, state: further })));
      const caption = state ? `${name}-${state}` : name;
      await keep(caption, visit.pictures);
      console.log([caption, ...new Set(visit.faults)].join('\n  '));
      if (visit.faults.length > 0) process.exitCode = 1;
    }
  } finally {
    await guide.close();
  }
}

/** The frames of an animation are a sheet of their own. */
async function keep(caption: string, pictures: readonly Buffer[]): Promise<void> {
  const [picture] = pictures;
  if (!picture) return;
  const frames = pictures.map((frame, i) => ({ caption: `${caption} ${i + 1}`, picture: frame }));
  writeFileSync(`${OUT}/${caption}.png`, pictures.length > 1 ? await sheet(frames) : picture);
  if (pictures.length === 1) taken.push({ caption, picture });
}

const browsers = Number(
  options.browsers ?? Math.min(Math.ceil(stops.length / TOURS_A_BROWSER), availableParallelism() / 2),
);
await Promise.all(Array.from({ length: Math.max(1, browsers) }, lead));

taken.sort((a, b) => a.caption.localeCompare(b.caption));
for (let i = 0; options.sheets && i * PER_SHEET < taken.length; i++) {
  const file = `${OUT}/sheet-${i + 1}.png`;
  writeFileSync(file, await sheet(taken.slice(i * PER_SHEET, (i + 1) * PER_SHEET)));
  console.log(file);
}
console.log(`The pictures are in ${OUT}/`);
