/** Loopback and private networks, as the address parser writes them. */
const NEARBY = [
  /^(.+\.)?localhost$/,
  /^127\.\d+\.\d+\.\d+$/,
  /^10\.\d+\.\d+\.\d+$/,
  /^192\.168\.\d+\.\d+$/,
  /^172\.(1[6-9]|2\d|3[01])\.\d+\.\d+$/,
  /^\[(::1|f[cd].*)\]$/,
];

/** Whether the address leads to this machine or to one in the same house. */
export function isNearby(url: string): boolean {
  if (!URL.canParse(url)) return false;
  const { hostname } = new URL(url);
  return NEARBY.some((pattern) => pattern.test(hostname));
}

/** Passwords and tokens travel encrypted, unless the way is so short that nobody can listen. */
export const isSafe = (url: string): boolean => /^(https|wss):/i.test(url) || isNearby(url);

/** A full address as it is; a bare host, with or without a port, gets the protocol, encrypted wherever it must be. */
export function withProtocol(address: string, protocol: 'http' | 'ws'): string {
  if (address.includes('://')) return address;
  const plain = `${protocol}://${address}`;
  return isNearby(plain) ? plain : `${protocol}s://${address}`;
}
