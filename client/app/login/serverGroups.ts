import { type RoleRecord, type ServerRecord, ServerState } from '../../../protocol/account';

/** The servers of an account, as the account service lists them. */
export interface KnownServers {
  readonly list: readonly ServerRecord[];
  /** The account's characters. */
  readonly roles?: readonly RoleRecord[];
}

export const GROUP_NEW = -2;
export const GROUP_OWN = -1;
const SIZE = 100;

/** Servers come in hundreds: 1 to 100 are group 1. */
const groupOf = (id: number) => Math.floor((id - 1) / SIZE) + 1;
export const firstOf = (group: number) => (group - 1) * SIZE + 1;
export const lastOf = (group: number) => group * SIZE;

/** Group keys in the order of the list: new servers, those of the account's characters, then all by number. */
export function serverGroups({ list }: KnownServers): number[] {
  const numbered = [...new Set(list.map(({ id }) => groupOf(id)))].sort((a, b) => a - b);
  return [GROUP_NEW, GROUP_OWN, ...numbered];
}

/** What a group holds, the newest first: characters whose server still stands in their own group, servers in all others. */
export function membersOf(group: number, { list, roles = [] }: KnownServers): (ServerRecord | RoleRecord)[] {
  if (group === GROUP_OWN)
    return roles
      .filter(({ serverId }) => list.some(({ id }) => id === serverId))
      .sort((a, b) => b.serverId - a.serverId);
  const isNew = ({ state }: ServerRecord) => state === ServerState.STATE_新服;
  return list
    .filter((server) => (group === GROUP_NEW ? isNew(server) : groupOf(server.id) === group))
    .sort((a, b) => b.id - a.id);
}
