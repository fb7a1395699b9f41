/** What a frame of the heaviest battle costs at speed 2, on a processor of a quarter the speed. */
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import type { Playback } from '../../protocol/messages';
import { heaviestBattle, testReport } from '../../server/battle/testBattles';
import { type Frame, type Meter, percentile } from './meter';
import { onBench, SlowPhone } from './SlowPhone';

declare const qv: typeof ServiceHub;
declare const meter: Meter;

/** In the page. */
async function watch(report: Playback): Promise<Frame[]> {
  await meter.takeOver();
  qv.fight.playRate = 2;
  const view = await qv.ui.showView('ReplayLayer', [report]);
  await view!.ctrl.prepareFight();
  const frames: Frame[] = [];
  while (!view!.destroyed) {
    const frame = await meter.frame();
    if (view!.ctrl.isFighting) frames.push(frame);
  }
  return frames;
}

export const benchFight = () =>
  onBench(async (server, browser) => {
    const phone = await SlowPhone.enter(browser, server, 'middle');
    const report = structuredClone(testReport(heaviestBattle()));
    const { result: frames } = await phone.measure('fight', (page) => page.evaluate(watch, report));
    const [middle, high, most] = [0.5, 0.95, 1].map((part) => percentile(frames, 'ms', part).toFixed(1));
    const [calls, mostCalls] = [0.5, 1].map((part) => percentile(frames, 'drawCalls', part));
    console.log(`The heaviest battle on a slow phone, ${frames.length} frames:`);
    console.log(`  ${middle} ms of script a frame, ${high} ms at the 95th percentile (8 allowed), ${most} ms at most`);
    console.log(`  ${calls} draw calls, ${mostCalls} at most (20 allowed)`);
  });
