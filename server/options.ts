/*
 * Reads port, host and the other settings from the command line and checks the numbers; a bad or
 * unknown option prints its message and exits with code 1.
 */
import { parseArgs } from 'node:util';

/** What the words of the command say of the server. Those that make no sense end the program. */
export function serverOptions() {
  try {
    const { values } = parseArgs({
      options: {
        port: { type: 'string', default: '8080' },
        host: { type: 'string', default: '127.0.0.1' },
        state: { type: 'string', default: 'state' },
        client: { type: 'string' },
        zone: { type: 'string' },
        development: { type: 'boolean', default: false },
      },
    });
    const port = Number(values.port);
    if (!(Number.isInteger(port) && port >= 0 && port < 65_536)) throw new Error(`"${values.port}" is no port.`);
    const zone = values.zone === undefined ? undefined : Number(values.zone);
    // Negating `<=` also refuses NaN, which a word such as `--zone=east` gives; 5.5 and -3 pass.
    if (zone !== undefined && !(Math.abs(zone) <= 14))
      throw new Error('The zone is in hours east of Greenwich: --zone=8');
    return { ...values, port, zone };
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
}
