/** What a frame of the heaviest battle costs at speed 2, on a processor of a quarter the speed. */
import { chromium, type LaunchOptions } from 'playwright';
import type { ServiceHub } from '../client/core/hub/ServiceHub';
import type { Playback } from '../protocol/messages';
import { heaviestBattle, testReport } from '../server/battle/testBattles';
import { pinnedServer } from '../tests/pinnedServer';
import { Player } from '../tests/player';

/** Few pixels, since without a graphics chip they take all the time and are not what is measured. */
const SCREEN = { width: 320, height: 568, ratio: 1 };

declare const qv: typeof ServiceHub;

interface Frame {
  ms: number;
  drawCalls: number;
}

/** In the page: takes over its frame loop, and gives it a sixtieth of a second at a time. */
async function watch(report: Playback): Promise<Frame[]> {
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  let drawCalls = 0;
  for (const method of ['drawElements', 'drawArrays'] as const)
    Reflect.set(gl, method, (...args: number[]) => {
      drawCalls++;
      Reflect.apply(WebGL2RenderingContext.prototype[method], gl, args);
    });
  let asked: FrameRequestCallback[] = [];
  await new Promise((taken) => {
    globalThis.requestAnimationFrame = (callback) => {
      taken(0);
      return asked.push(callback);
    };
  });

  qv.fight.playRate = 2;
  const view = await qv.ui.showView('ReplayLayer', [report]);
  await view!.ctrl.prepareFight();
  const frames: Frame[] = [];
  for (let time = performance.now(); !view!.destroyed; time += 1000 / 60) {
    const due = asked;
    asked = [];
    drawCalls = 0;
    const start = performance.now();
    for (const callback of due) callback(time);
    // One step of the script leads to the next through promises.
    for (let turn = 0; turn < 30; turn++) await null;
    const ms = performance.now() - start;
    if (view!.ctrl.isFighting) frames.push({ ms, drawCalls });
    // The renderer is done with this frame before the next begins.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    await new Promise((later) => setTimeout(later));
  }
  return frames;
}

/** `options` says which browser and how. The client and the content are built. */
export async function benchFight(options: LaunchOptions): Promise<void> {
  const server = await pinnedServer({ now: Date.now });
  const browser = await chromium.launch(options);
  try {
    const player = await Player.open(browser, server.url, SCREEN);
    await player.enterGame('middle');
    const { page } = player;
    await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const frames = await page.evaluate(watch, structuredClone(testReport(heaviestBattle())));
    const at = (of: keyof Frame, part: number) =>
      frames.map((frame) => frame[of]).sort((a, b) => a - b)[Math.floor((frames.length - 1) * part)]!;
    const [middle, high, most] = [0.5, 0.95, 1].map((part) => at('ms', part).toFixed(1));
    console.log(`The heaviest battle on a slow phone, ${frames.length} frames:`);
    console.log(`  ${middle} ms of script a frame, ${high} ms at the 95th percentile (8 allowed), ${most} ms at most`);
    console.log(`  ${at('drawCalls', 0.5)} draw calls, ${at('drawCalls', 1)} at most (20 allowed)`);
  } finally {
    await browser.close();
    await server.close();
  }
}
