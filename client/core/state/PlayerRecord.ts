export type { PlayerProfile as PlayerRecord } from './PlayerProfile';
