import { ServiceHub } from '../../../core/hub/ServiceHub';
import { classes } from '../../../engine/base/classes';
import { View } from '../../../engine/nodes/view';
import type { Tour } from '../../../ui/view/tour';
import { closePopups } from './enterGame';
import type { Hand } from './Hand';

/** By when the toasts and banners have gone. */
export const FADING = 4000;
/** A fight may have to be watched to its end. */
const READY_WITHIN = 300_000;

const files = import.meta.glob<{ default: Tour }>('../../../**/*.tour.ts');
const found = new Map(
  Object.entries(files).map(([path, load]) => [
    /([^/]+)\.tour\.ts$/.exec(path)![1]!,
    { file: path.replace(/^(\.\.\/)+/, 'client/'), load },
  ]),
);

export const tourNames = (): string[] => [...found.keys()];
export const loadTour = async (name: string): Promise<Tour> => (await found.get(name)!.load()).default;
/** All of them, each with its name and file. */
export const loadTours = () =>
  Promise.all([...found].map(async ([name, { file }]) => ({ name, file, ...(await loadTour(name)) })));

export const isView = (name: string): boolean => classes.get(name)?.prototype instanceof View;

/**
 * Prepares the account that is in the game for one state of a tour. `reach` opens the view; `show` also brings it into
 * that state.
 */
export async function prepareStop(hand: Hand, name: string, state = '') {
  const tour = await loadTour(name);
  const own = tour.states?.[state];
  const { args: given, open, act, ready, frames, showType, zorder } = { ...tour, ...own };
  await tour.prepare?.(hand);
  await own?.prepare?.(hand);
  const args = typeof given === 'function' ? await given(hand) : given;
  if (tour.prepare || own?.prepare) {
    await closePopups(hand);
    await hand.pass(FADING);
  }

  async function reach(): Promise<View | undefined> {
    await (open ? open(hand) : ServiceHub.ui.showView({ name, args, showType, zorder }));
    // What has an opening of its own need not be a view.
    const view = open && !isView(name) ? undefined : await hand.view(name);
    await hand.settle();
    return view;
  }
  async function show(): Promise<void> {
    const view = await reach();
    await act?.(view!, hand);
    if (ready) await hand.until(() => ready(view!), READY_WITHIN);
  }
  return { reach, show, frames };
}
