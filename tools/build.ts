/** npm run build [protocol | content | pages | client]: makes what changed. */
import { buildAll, buildClient, buildContent, buildPages, buildProtocol } from './building/builders';

const builders = { protocol: buildProtocol, content: buildContent, pages: buildPages, client: buildClient };
/**
 * Stays undefined without an argument, and then everything is built.
 */
const part = process.argv[2] as keyof typeof builders | undefined;
if (part && !(part in builders)) {
  console.error(`There is no part "${part}": take ${Object.keys(builders).join(', ')}`);
  process.exit(1);
}
// Prints the message of a failed build without its stack. Setting `exitCode` reports the failure
// yet lets pending work finish, unlike `exit`.
await (part ? builders[part]() : buildAll()).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
