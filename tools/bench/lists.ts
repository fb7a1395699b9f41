/** What opening and scrolling the longest lists cost, on a processor of a quarter the speed. */
import { RoleBagTab } from '../../client/core/enums/tabs';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import type { List } from '../../client/engine/controls/list';
import type { Panel } from '../../client/engine/controls/panel';
import { BagType } from '../../protocol/enums/item';
import { RewardType } from '../../protocol/enums/reward';
import { HerosRequest, PlayerGMOrderRequest } from '../../protocol/messages';
import { TestPlayer } from '../../server/testPlayer';
import { type Frame, type Meter, percentile } from './meter';
import { onBench, SlowPhone } from './SlowPhone';

declare const meter: Meter;
declare const qv: typeof ServiceHub;

interface LongList {
  title: string;
  account: 'new' | 'middle' | 'all';
  /** The game master's orders that fill it; one makes 200 things at most. */
  orders?: string[];
  /** The button of the main menu that leads to where a player opens it, if that is not the city. */
  from?: 'btn_war' | 'btn_lilian';
  view: string;
  /** Or how a reply brings them. */
  args: unknown[] | ((player: TestPlayer) => Promise<unknown[]>);
  list: string;
  /** A panel that scrolls sideways. */
  across?: boolean;
}

const LISTS: readonly LongList[] = [
  {
    title: 'A bag of 500 jades',
    account: 'middle',
    orders: [200, 200, 100].map((count) => `addGoods_${RewardType.TYPE_魂玉}_106_${count}`),
    view: 'BagLayer',
    args: [[BagType.TYPE_HUNYU]],
    list: 'list_normal',
  },
  {
    title: 'A roster of over 300 heroes',
    account: 'all',
    orders: [`addGoods_${RewardType.TYPE_HERO}_2140105_150`],
    view: 'RoleBagLayer',
    args: [[RoleBagTab.HEROES]],
    list: 'roleArray',
  },
  {
    title: 'The whole book of heroes',
    account: 'all',
    view: 'RoleBagLayer',
    args: [[RoleBagTab.BOOK]],
    list: 'panel_collection',
  },
  {
    title: 'The world map',
    account: 'new',
    from: 'btn_war',
    view: 'WorldMapLayer',
    args: [],
    list: 'panel_map',
    across: true,
  },
  { title: 'The tower', account: 'middle', view: 'XiuLianTaLayer', args: [], list: 'list_floor' },
  {
    title: 'A picker of over 300 heroes',
    account: 'all',
    orders: [`addGoods_${RewardType.TYPE_HERO}_2140105_150`],
    from: 'btn_lilian',
    view: 'QlzdjSelectHeroLayer',
    args: async (player) => [{ heros: structuredClone((await player.ask(HerosRequest)).heros), hero: '' }],
    list: 'list_hero',
  },
];

/** In the page: up to the first drawing of the filled list. */
async function open({ view: name, args, list: field, across }: LongList & { args: unknown[] }) {
  const view = await qv.ui.showView({ name, args });
  const list: List | Panel = Reflect.get(view!, field);
  const bar = 'scrollBar' in list ? list.scrollBar : across ? list.hScrollBar : list.vScrollBar;
  const start = performance.now();
  do {
    await new Promise(requestAnimationFrame);
    if (performance.now() - start > 30_000) throw new Error(`${name} has nothing to scroll`);
  } while (bar.max === 0);
  return bar;
}

/** In the page: from end to end. */
async function fling(bar: Awaited<ReturnType<typeof open>>): Promise<Frame[]> {
  const POINTS_A_FRAME = 45;
  await meter.takeOver();
  // Some open where the player stands.
  await meter.frame(() => (bar.value = 0));
  const frames: Frame[] = [];
  // A list may grow when its end is reached.
  while (bar.value < bar.max) frames.push(await meter.frame(() => (bar.value += POINTS_A_FRAME)));
  return frames;
}

/** `only` is a word of a list's title. */
export const benchLists = (only = '') =>
  onBench(async (server, browser) => {
    for (const [index, long] of LISTS.entries()) {
      if (!long.title.includes(only)) continue;
      const account = `${long.account}.list${index}`;
      const master = await TestPlayer.join(server, account);
      for (const order of long.orders ?? []) await master.ask(PlayerGMOrderRequest, { order });
      const args = Array.isArray(long.args) ? long.args : await long.args(master);
      master.leave();
      const phone = await SlowPhone.enter(browser, server, account, long.from);
      const opening = await phone.measure(`${long.list}-open`, (page) => page.evaluateHandle(open, { ...long, args }));
      const { result: frames } = await phone.measure(`${long.list}-fling`, () => opening.result.evaluate(fling));
      const [busy, pictures, waiting] = [opening.busy, opening.pictures, opening.waiting].map(Math.round);
      const high = percentile(frames, 'ms', 0.95).toFixed(1);
      console.log(`${long.title} on a slow phone, flung to its end in ${frames.length} frames:`);
      console.log(`  open after ${busy} ms of work (300 allowed)`);
      console.log(
        `  left out: ${waiting} ms of waiting for files and reply, ${pictures} ms of uploading picture files`,
      );
      console.log(`  ${high} ms of script a frame at the 95th percentile (8 allowed)`);
      await phone.close();
    }
  });
