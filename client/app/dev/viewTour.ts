import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { classes } from '../../engine/base/classes';
import { census } from '../../engine/nodes/census';
import { UIName } from '../../ui/tables/UIName';
import type { Tour, TourStop } from '../../ui/view/tour';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { wear } from './wear';

const files = import.meta.glob<{ default: Tour }>('../../**/*.tour.ts');
const loads = new Map(Object.entries(files).map(([file, load]) => [/([^/]+)\.tour\.ts$/.exec(file)![1]!, load]));

/** The part of the view tour that runs in the page; tools/views.ts leads it and takes the pictures. */
const viewTour = {
  census,
  inGame: () => GameData.isInGame,

  /** Every tour with its account and the names of its states; the first state has none. */
  async list(): Promise<{ name: string; account: string; states: string[] }[]> {
    const tours = [...loads].map(async ([name, load]) => {
      const { account, states = {} } = (await load()).default;
      return { name, account, states: ['', ...Object.keys(states)] };
    });
    return Promise.all(tours);
  },

  /** Registered views that nobody has described yet. */
  untold: () => Object.values(UIName).filter((name) => classes.get(name) && !loads.has(name)),

  /** Opens a view and tells when it may be looked at; `look` answers false until then. */
  async open(name: string, state: string): Promise<void> {
    const tour = (await loads.get(name)!()).default;
    const stop: TourStop = { ...tour, ...tour.states?.[state] };
    const { args, showType, zorder } = { ...tour, ...stop };
    await (stop.open ? stop.open() : ServiceHub.ui.showView({ name, args, showType, zorder }));
    const view = () => ViewMgr.isViewInStage(name);
    let acted = false;
    viewTour.look = () => {
      const now = view();
      if (!now) return stop.open !== undefined;
      // Its fields are only filled once it is open.
      if (!now.isOpend) return false;
      if (!acted) stop.act?.(now);
      acted = true;
      return stop.ready?.(now) ?? true;
    };
  },
  look: (): boolean => false,

  close(name: string): void {
    ViewMgr.isViewInStage(name)?.close();
  },

  /** What a view leaves behind when it is opened again and again. */
  wear: (name: string): Promise<string[]> => wear(name, () => viewTour.open(name, '')),
};

export type ViewTour = typeof viewTour;

Object.assign(globalThis, { viewTour });
