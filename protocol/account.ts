/** What the account service and the client say to each other over HTTP, as JSON. */
import type { Values } from './enums/values';

export const LoginResultCode = {
  OK: 0,
  Err_密码错误: 1000,
  Err_渠道代码错误: 1001,
  Err_令牌失效: 1002,
  Err_服务器不存在: 1003,
  Err_角色不存在: 1004,
  Err_用户名错误: 1005,
  Err_服务器尚未开启: 1007,
  Err_服务器维护中: 1008,
  Err_服务器不能创建新角色: 1009,
  Err_服务器禁止登陆: 1010,
} as const;
export type LoginResultCode = Values<typeof LoginResultCode>;

export const ServerState = {
  STATE_维护: 0,
  STATE_拥挤: 1,
  STATE_火爆: 2,
  STATE_新服: 3,
} as const;
export type ServerState = Values<typeof ServerState>;

export interface ServerRecord {
  id: number;
  name: string;
  state: ServerState;
}

/** A character of the account. */
export interface RoleRecord {
  serverId: number;
  name: string;
  level: number;
}

export interface LoginRequest {
  business: string;
  subChannel?: string;
  /** What a channel's own log-in gave. */
  uid?: string;
  token?: string;
  account?: string;
  username?: string;
  password?: string;
  version?: string;
  type?: number;
}

export interface LoginReply {
  result: number;
  accountId?: number;
  token?: string;
  /** The announcement, as HTML. */
  notice?: string;
  /** The suggested server. */
  server?: ServerRecord;
  /** How many characters the account has. */
  roleSize?: number;
  /** Added to the numbers of servers where they are shown. */
  offset?: number;
  /** Why and until when the account is banned. */
  reason?: string;
  endtime?: number;
}

export interface ServersRequest {
  business: string;
  accountId: number;
  token: string;
  type?: number;
}

export interface ServersReply {
  result: number;
  server?: { list: ServerRecord[]; roles: RoleRecord[] };
}

export interface GameRequest extends ServersRequest {
  serverId: number;
  subChannel?: string;
}

export interface GameReply {
  result: number;
  playerCode?: string;
  gameUrls?: string[];
  /** Why the server is closed. */
  info?: string;
}
