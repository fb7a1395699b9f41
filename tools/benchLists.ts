/** What opening and scrolling the longest lists cost, on a processor of a quarter the speed. */
import { chromium, type LaunchOptions } from 'playwright';
import { RoleBagTab } from '../client/core/enums/tabs';
import type { ServiceHub } from '../client/core/hub/ServiceHub';
import type { List } from '../client/engine/controls/list';
import type { Panel } from '../client/engine/controls/panel';
import { BagType } from '../protocol/enums/item';
import { RewardType } from '../protocol/enums/reward';
import { PlayerGMOrderRequest } from '../protocol/messages';
import { TestPlayer } from '../server/testPlayer';
import { pinnedServer } from '../tests/pinnedServer';
import { Player } from '../tests/player';

/** Few pixels, since without a graphics chip they take all the time and are not what is measured. */
const SCREEN = { width: 320, height: 568, ratio: 1 };

declare const qv: typeof ServiceHub;

interface LongList {
  title: string;
  account: 'middle' | 'all';
  /** The game master's order that fills it. */
  order?: string;
  view: string;
  args: unknown[];
  list: string;
}

const LISTS: readonly LongList[] = [
  {
    title: 'A bag of 500 jades',
    account: 'middle',
    order: `addGoods_${RewardType.TYPE_魂玉}_106_500`,
    view: 'BagLayer',
    args: [[BagType.TYPE_HUNYU]],
    list: 'list_normal',
  },
  {
    title: 'A roster of over 300 heroes',
    account: 'all',
    order: `addGoods_${RewardType.TYPE_HERO}_2140105_150`,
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
];

/** In the page: opens the view, then takes over the frame loop and flings the list from end to end. */
async function fling({ view: name, args, list: field }: LongList) {
  const began = performance.now();
  const view = await qv.ui.showView({ name, args });
  const list: List | Panel = Reflect.get(view!, field);
  const bar = 'scrollBar' in list ? list.scrollBar : list.vScrollBar;
  while (bar.max === 0) await new Promise(requestAnimationFrame);
  const opening = performance.now() - began;

  let asked: FrameRequestCallback[] = [];
  await new Promise((taken) => {
    globalThis.requestAnimationFrame = (callback) => {
      taken(0);
      return asked.push(callback);
    };
  });
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  const POINTS_A_FRAME = 45;
  const frames: number[] = [];
  // A list may grow when its end is reached.
  for (let time = performance.now(); bar.value < bar.max; time += 1000 / 60) {
    const due = asked;
    asked = [];
    const start = performance.now();
    bar.value += POINTS_A_FRAME;
    for (const callback of due) callback(time);
    frames.push(performance.now() - start);
    // The renderer is done with this frame before the next begins.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    await new Promise((later) => setTimeout(later));
  }
  return { opening, count: frames.length, high: frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)]! };
}

/** `options` says which browser and how. The client and the content are built. */
export async function benchLists(options: LaunchOptions): Promise<void> {
  const server = await pinnedServer({ now: Date.now });
  const browser = await chromium.launch(options);
  try {
    for (const [index, long] of LISTS.entries()) {
      const account = `${long.account}.list${index}`;
      const master = await TestPlayer.join(server, account);
      if (long.order) await master.ask(PlayerGMOrderRequest, { order: long.order });
      master.leave();
      const player = await Player.open(browser, server.url, SCREEN);
      await player.enterGame(account);
      const { page } = player;
      await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
      const { opening, count, high } = await page.evaluate(fling, long);
      console.log(`${long.title} on a slow phone, flung to its end in ${count} frames:`);
      console.log(`  open after ${opening.toFixed(0)} ms (300 allowed)`);
      console.log(`  ${high.toFixed(1)} ms of script a frame at the 95th percentile (8 allowed)`);
      await page.close();
    }
  } finally {
    await browser.close();
    await server.close();
  }
}
