/** What the views of the siege share. */
import type { GuardUIResponse, SiegeInfo } from '../../../../../protocol/messages';
import { getTimeNow } from '../../../../core/general/clock';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

export const isGuard = ({ info }: GuardUIResponse): boolean =>
  info!.guards.some(({ playerInfo }) => playerInfo!.playerCode === ServiceHub.player.info.code);

/** Whole seconds; below 0 for a time that has passed. */
export const secondsUntil = (time: number): number => Math.floor((time - getTimeNow()) / 1000);

/** Takes a push into the record. The ranking is that against one guard, and starts afresh with the next. */
export function mergeSiege(info: SiegeInfo, { guards, being, hp, inspire, rank, my }: SiegeInfo): void {
  if (being !== info.being) {
    info.rank = [];
    if (info.my) Object.assign(info.my, { rank: 0, damage: 0 });
  }
  for (const [gate, guard] of info.guards.entries()) guard.alive = guards[gate]?.alive ?? guard.alive;
  Object.assign(info, { being, hp, inspire });
  if (rank.length > 0) info.rank = rank;
  if (my) info.my = my;
}
