import { vipLevel } from '../../server/rules/player/levels';
import { pinnedServer } from '../pinnedServer';
import { ROUTINE } from './habits';
import { SteadyPlayer } from './SteadyPlayer';
import { standingOf } from './standing';

export type Evening = { day: number } & ReturnType<typeof standingOf>;
export type Played = Awaited<ReturnType<typeof playDays>>;

/** On a new server whose clock moves only when the player passes time: the same code and seed give the same days. */
export async function playDays(days: number, seed: number, tell?: (evening: Evening) => void) {
  const server = await pinnedServer({ seed, now: () => Date.UTC(2026, 0, 4, 12) });
  try {
    const me = new SteadyPlayer(server, ROUTINE);
    const evenings: Evening[] = [];
    while (me.day < days) {
      await me.playDay();
      evenings.push({ day: me.day, ...me.look(standingOf) });
      tell?.(evenings.at(-1)!);
    }
    const account = me.look(({ profile, purse }) => ({ gm: profile.gm, vip: vipLevel(purse) }));
    const { diary, neverFound, paidTasks } = me;
    return { evenings, account, diary, neverFound, paidTasks, daysLost: me.daysOf('stage lost') };
  } finally {
    await server.close();
  }
}
