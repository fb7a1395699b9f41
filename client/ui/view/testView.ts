import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import type { View } from '../../engine/view';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { ViewMgr } from './ViewMgr';

export interface TestViews extends TestStage {
  /** Opens a view as most callers do and lets its opening end. */
  open<T extends View>(of: new (...args: never[]) => T, ...args: unknown[]): T;
}

/** The first call of a test of views: a stage with the view manager, on the recorder. */
export function startTestViews(): TestViews {
  const all = startTestStage();
  ViewMgr.init({});
  ViewMgr.closeWaitFunc = () => {};
  return {
    ...all,
    open: <T extends View>(of: new (...args: never[]) => T, ...args: unknown[]) => {
      const view = ViewMgr.genViewSync(of.name, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, ...args);
      if (!view) throw new Error(`${of.name} did not open`);
      all.step(OPENING_MS);
      return view as T;
    },
  };
}

const OPENING_MS = 300;
