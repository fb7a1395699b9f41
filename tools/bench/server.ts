/** How long a reply takes while many players with full accounts play at once. The server has a process of its own. */
import { setTimeout as sleep } from 'node:timers/promises';
import { RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import {
  FormatInfoRequest,
  HeroEquipChangeRequest,
  HeroInfoRequest,
  HerosRequest,
  ItemUseRequest,
  NiuBeeRequest,
  PackageRequest,
  PlayerInfoRequest,
  type ResultInfo,
  StartGameRequest,
} from '../../protocol/messages';
import { TestPlayer } from '../../server/testPlayer';
import { inNewWorld, type ServerProcess, withServer } from './serverProcess';
import { yardstick } from './yardstick';

const PLAYERS = 200;
const PER_SECOND = 5;
/** Seconds; those of the warming up don't count. */
const WARMING = 3;
const MEASURED = 15;
const PURSE = 2004;
const SWORD = 11100;

type Ask = () => Promise<{ result: ResultInfo }>;

/** What a player does, round and round: three in ten change something, and two list all heroes. */
async function roundOf(player: TestPlayer): Promise<Ask[]> {
  const { playerinfo } = await player.ask(StartGameRequest);
  const { code } = playerinfo!.heros.find(({ duty }) => duty)!;
  return [
    () => player.ask(HerosRequest),
    () => player.ask(HeroInfoRequest, { code }),
    () => player.ask(HeroEquipChangeRequest, { code, equippos: 1, equipid: SWORD }),
    () => player.ask(PackageRequest, { type: RewardType.TYPE_ITEM }),
    () => player.ask(ItemUseRequest, { dataId: PURSE, num: 1 }),
    () => player.ask(FormatInfoRequest, { type: FormatType.NORMAL }),
    () => player.ask(PackageRequest, { type: RewardType.TYPE_EQUIP }),
    () => player.ask(HeroEquipChangeRequest, { code, equippos: 1, equipid: 0 }),
    () => player.ask(NiuBeeRequest),
    () => player.ask(PlayerInfoRequest, { playerCode: player.code }),
  ];
}

interface Played {
  /** From each request to its reply, in rising order. */
  times: number[];
  /** Of the server's processor time for each request. */
  cost: number;
}

async function play({ url, spent }: ServerProcess): Promise<Played> {
  const players: { player: TestPlayer; round: Ask[] }[] = [];
  for (let index = 0; index < PLAYERS; index++) {
    const player = await TestPlayer.join({ url }, `all.${index}`);
    players.push({ player, round: await roundOf(player) });
  }
  const times: number[] = [];
  const start = performance.now();
  const pause = 1000 / PER_SECOND;
  const warm = sleep(WARMING * 1000).then(spent);
  await Promise.all(
    players.map(async ({ round }, index) => {
      for (let sent = 0; sent < (WARMING + MEASURED) * PER_SECOND; sent++) {
        const due = start + (sent + index / PLAYERS) * pause;
        const late = Math.max(0, performance.now() - due);
        if (!late) await sleep(due - performance.now());
        const step = (sent + index) % round.length;
        // A request that had to wait for the reply before it has waited for the server too.
        const asked = performance.now() - late;
        const { result } = await round[step]!();
        if (result.number !== 0) throw new Error(`Request ${step} of the round was refused with ${result.number}`);
        if (sent >= WARMING * PER_SECOND) times.push(performance.now() - asked);
      }
    }),
  );
  const cost = ((await spent()) - (await warm)) / times.length;
  for (const { player } of players) player.leave();
  return { times: times.sort((a, b) => a - b), cost };
}

export async function benchServer(): Promise<void> {
  const { times, cost } = await inNewWorld((state) => withServer(state, play));
  const at = (share: number) => `${times[Math.ceil(times.length * share) - 1]!.toFixed(1)} ms`;
  console.log(`${PLAYERS} players with everything, ${PER_SECOND} requests a second each:`);
  console.log(`  half of the replies within ${at(0.5)}, 99 in 100 within ${at(0.99)}, the slowest ${at(1)}`);
  console.log(`  ${cost.toFixed(2)} ms of processor time a request, ${(cost / yardstick()).toFixed(3)} yards`);
}
