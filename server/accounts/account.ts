import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { DAY } from '../game/time/periods';
import type { Turn } from '../game/turn';

/** What is kept of an account. Neither its password nor its token can be read from this. */
export interface Account {
  id: number;
  name: string;
  salt: string;
  password: string;
  token: string;
  tokenEnds: number;
  /** The servers on which it has a character, the last played one first. */
  servers: number[];
  banEnds: number;
  banReason: string;
}

const TOKEN_LIFE = 7 * DAY;
const FIRST_ID = 100_001;

const derive = promisify<string, string, number, Buffer>(scrypt);
const digest = (text: string) => createHash('sha256').update(text).digest('hex');
export const sameText = (left: string, right: string): boolean =>
  left.length === right.length && timingSafeEqual(Buffer.from(left), Buffer.from(right));

/** Slow on purpose, so that a stolen state file gives no passwords away. */
export const hashPassword = async (password: string, salt: string): Promise<string> =>
  (await derive(password, salt, 32)).toString('hex');

export const newSalt = (): string => randomBytes(16).toString('hex');

const idOf = (turn: Turn, name: string) => turn.doc(`accountNames/${name}`, () => ({ id: 0 }));

export const accountById = (turn: Turn, id: number): Account | undefined =>
  Number.isInteger(id) ? turn.find(`accounts/${id}`) : undefined;
export const accountByName = (turn: Turn, name: string): Account | undefined => accountById(turn, idOf(turn, name).id);

export function createAccount(turn: Turn, name: string, salt: string, password: string): Account {
  const count = turn.doc('accounts', () => ({ made: 0 }));
  const id = FIRST_ID + count.made++;
  idOf(turn, name).id = id;
  const fresh = { id, name, salt, password, token: '', tokenEnds: 0, servers: [], banEnds: 0, banReason: '' };
  return turn.doc(`accounts/${id}`, (): Account => fresh);
}

/** A new token; the one before it ends. */
export function issueToken(account: Account, now: number): string {
  const token = randomBytes(24).toString('base64url');
  account.token = digest(token);
  account.tokenEnds = now + TOKEN_LIFE;
  return token;
}

export function holdsToken(account: Account, token: unknown, now: number): boolean {
  return typeof token === 'string' && now < account.tokenEnds && sameText(account.token, digest(token));
}

/** One character for each account and server. */
export const playerCode = (accountId: number, serverId: number): string =>
  `${accountId}${String(serverId).padStart(4, '0')}`;

/** Whose character it is; an invented player has no account. */
export const accountOf = (code: string): string => code.slice(0, -4);
