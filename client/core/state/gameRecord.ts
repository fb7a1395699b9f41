import type { ChatRecord } from '../../../protocol/messages';
import type { RowOf } from '../cfg/rows';
import type { Res } from '../res/Res';
import { PlayerProfile } from './PlayerProfile';

export interface ChatEntry {
  msg: ChatRecord;
  channel: number;
}

/** Points by their kind, the campaign and the world. */
const freshGame = () => ({
  yqNum: 0,
  zmjfNum: 0,
  qbNum: 0,
  gjxbNum: 0,
  ptxbNum: 0,
  lmzNum: 0,
  ttNum: 0,
  ppNum: 0,
  xsdhNum: 0,
  sssjNum: 0,
  yysNum: 0,
  jdNum: 0,
  curMapId: 0,
  curMapData: null as RowOf<typeof Res.Json.JSON_map> | null,
  worldLevel: 1,
});

export type Counter = Exclude<keyof ReturnType<typeof freshGame>, 'curMapId' | 'curMapData' | 'worldLevel'>;

/** What belongs to one start of the game. */
export const freshPlay = () => ({
  /** When the player reached the present level, and when the player was made. */
  levelUpTime: 0,
  createTime: 0,
  game: freshGame(),
  chatList: {
    world: [] as ChatEntry[],
    sheng: [] as ChatEntry[],
    server: [] as ChatEntry[],
    gang: [] as ChatEntry[],
    system: [] as ChatEntry[],
  },
});

/** All that is known of the account, before anybody has logged in. */
export const freshRecord = () => ({
  accountId: 0,
  token: '',
  playerCode: '',
  /** The addresses of the game server, to be tried in turn. */
  gameUrls: [] as string[],
  /** Until the game starts, somebody without a name of their own. */
  player: Object.assign(new PlayerProfile(), { name: '玩家名字' }),
  ...freshPlay(),
});
