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
        development: { type: 'boolean', default: false },
      },
    });
    const port = Number(values.port);
    if (!(Number.isInteger(port) && port >= 0 && port < 65_536)) throw new Error(`"${values.port}" is no port.`);
    return { ...values, port };
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
}
