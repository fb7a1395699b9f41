import type { IncomingMessage } from 'node:http';

const LOOPBACK = /^(([\w-]+\.)*localhost|127(\.\d{1,3}){3}|\[?::1\]?)$/i;

/**
 * Whether a request names the server by a name that can be its own. Any site can point its name at this machine, and
 * the browser then takes the game for a page of that site.
 */
export function isAddressed({ headers }: IncomingMessage, listensOn: string): boolean {
  return !LOOPBACK.test(listensOn) || LOOPBACK.test((headers.host ?? '').replace(/:\d+$/, ''));
}

/** Pages of other sites may not speak for the player. */
export const isOwn = ({ headers }: IncomingMessage): boolean =>
  !headers.origin || headers.origin.split('://')[1] === headers.host;
