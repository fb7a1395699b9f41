/** What a frame of the heaviest battle at speed 2 and of the idle battle costs, on a processor of a quarter the speed. */
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import type { Playback } from '../../protocol/messages';
import { heaviestBattle, testReport } from '../../server/battle/testBattles';
import { type Frame, type Meter, percentile } from './meter';
import { onBench, SlowPhone } from './SlowPhone';
import { yardstick } from './yardstick';

/**
 * Both exist only in the page. `watch` and `watchIdle` are sent there as source text, so they can
 * use these, their arguments and what the page has, but no import or constant of this module.
 */
declare const qv: typeof ServiceHub;
declare const meter: Meter;

/** In the page. */
async function watch(report: Playback): Promise<Frame[]> {
  await meter.takeOver();
  qv.fight.playRate = 2;
  const view = await qv.ui.showView('ReplayLayer', [report]);
  await view!.ctrl.prepareFight();
  const frames: Frame[] = [];
  // The loop lasts until the view is gone, but keeps only the frames of the fighting itself. What
  // comes before and after it would pull the percentiles down or up.
  while (!view!.destroyed) {
    const frame = await meter.frame();
    if (view!.ctrl.isFighting) frames.push(frame);
  }
  return frames;
}

/** In the page: every wave is the biggest, and only the frames with one on the road count. */
async function watchIdle(): Promise<Frame[]> {
  await meter.takeOver();
  const game = qv.ui.isViewShowed('GameLayer')!;
  // `Object.assign` writes into the running controller and returns that same object, so `battle`
  // is the live one. The values are set before the switch to the war layer.
  const battle = Object.assign(game.warLayer.guajiFightCtrl, { waveToBig: 0, bigWaveNum: '7,7' });
  game.switchWarLayer();
  // With no more than six children in the scene, the frame does not count; the seventh is the
  // first of a wave.
  const HEROES = 6;
  const frames: Frame[] = [];
  // Counts kept frames, not time: the quiet stretches between waves make the run longer, but not
  // the sample smaller.
  while (frames.length < 600) {
    const frame = await meter.frame();
    if (battle.fightScene.children.length > HEROES) frames.push(frame);
  }
  return frames;
}

async function tell(title: string, phone: SlowPhone, frames: Frame[], allowed: number): Promise<void> {
  // The yardstick runs on the same slowed page, so its slowness cancels out of the ratio: 6 ms a
  // frame with a yard of 4 ms is 1.50 yards, and a faster machine should come out close to that.
  const yard = await phone.page.evaluate(yardstick);
  const parts = [0.5, 0.95, 1].map((part) => percentile(frames, 'ms', part));
  const [middle, high, most] = parts.map((ms) => ms.toFixed(1));
  const [middleYards, highYards] = parts.map((ms) => (ms / yard).toFixed(2));
  // Taken from the same frames but ranked on their own, so the frame with the most draw calls need
  // not be the slowest one.
  const [calls, mostCalls] = [0.5, 1].map((part) => percentile(frames, 'drawCalls', part));
  console.log(`${title} on a slow phone, ${frames.length} frames:`);
  console.log(
    `  ${middle} ms of script a frame, ${high} ms at the 95th percentile (${allowed} allowed), ${most} ms at most`,
  );
  console.log(`  in yards, slowed down alike: ${middleYards} a frame, ${highYards} at the 95th percentile`);
  console.log(`  ${calls} draw calls, ${mostCalls} at most (20 allowed)`);
}

export const benchFight = () =>
  onBench(async (server, browser) => {
    const phone = await SlowPhone.enter(browser, server, 'middle');
    const report = structuredClone(testReport(heaviestBattle()));
    // Only the frames are used. The totals that `measure` also returns would include opening the
    // view and the frames that `watch` drops.
    const { result: frames } = await phone.measure('fight', (page) => page.evaluate(watch, report));
    await tell('The heaviest battle', phone, frames, 8);
  });

export const benchIdle = () =>
  onBench(async (server, browser) => {
    const phone = await SlowPhone.enter(browser, server, 'middle');
    // Needs no report: the idle battle belongs to the `GameLayer` that is already open once the
    // phone is in the city.
    const { result: frames } = await phone.measure('idle', (page) => page.evaluate(watchIdle));
    await tell('The idle battle against its biggest waves', phone, frames, 10);
  });
