/** npm run build [protocol | content | client]: makes what changed. */
import { buildClient, buildContent, buildProtocol } from './builders';

const builders = { protocol: buildProtocol, content: buildContent, client: buildClient };
const part = process.argv[2] as keyof typeof builders | undefined;
if (part && !(part in builders))
  throw new Error(`There is no part "${part}": take ${Object.keys(builders).join(', ')}`);
for (const [name, build] of Object.entries(builders)) if (!part || part === name) await build();
