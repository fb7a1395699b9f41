import { vi } from 'vitest';
import { config as clock } from '../../core/utils/time';
import type { View } from '../../engine/nodes/view';
import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { ViewMgr } from './ViewMgr';

/** How long the opening of a dialog takes at most. */
const OPENING_MS = 300;

// biome-ignore lint/suspicious/noExplicitAny: every view has arguments of its own
type AnyViewClass<T extends View> = new (...args: any[]) => T;

export interface TestViews extends TestStage {
  /** Opens a view as most callers do, and lets its opening end. */
  open<T extends View>(of: AnyViewClass<T>, ...args: unknown[]): T;
}

/** The first call of a test of views: a stage on the recorder, with the view manager. */
export function startTestViews(): TestViews {
  const all = startTestStage();
  clock.now = () => all.stage.now;
  vi.spyOn(console, 'debug').mockReturnValue();
  ViewMgr.init({});
  return {
    ...all,
    open: <T extends View>(of: AnyViewClass<T>, ...args: unknown[]) => {
      const view = ViewMgr.genViewSync(of, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, ...args);
      if (!view) throw new Error(`${of.name} did not open`);
      all.step(OPENING_MS);
      return view;
    },
  };
}
