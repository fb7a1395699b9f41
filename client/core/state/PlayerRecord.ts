import type { AnyRow } from '../cfg/rows';

/** What everybody reads of the signed-in player. From the start of the game on it is the profile that login made. */
export interface PlayerRecord {
  id: number | string;
  code: string;
  name: string;
  level: number;
  exp: number;
  heroExp: number;
  title: number;
  headImgID: number;
  headFrameID: number;
  avatar: string | number;
  goldNum: number;
  diamondNum: number;
  power: number;
  /** Amounts by reward type. */
  currency: Record<number, number>;
  /** Heroes by their slot, and the codes of the artifacts. */
  format: Record<string, AnyRow | string>;
  province: number;
  city: number;
  serverID: number;
  serverName: string;
  gangName: string;
  myGuild: AnyRow | null;
  vipLvl: number;
  vipExp: number;
  vipData: AnyRow | null;
}
