import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { loader } from '../../../engine/loading/loader';
import { stage } from '../../../engine/nodes/stage';
import type { PixiBackend } from '../../../engine/pixi/pixiBackend';
import { commandParse } from '../../../net/commandParse';
import { nextTask, PageHand } from './PageHand';
import { isView, loadTour, prepareStop, tourNames } from './tours';
import { visitor } from './visitor';

/** What the page tells the bench, which notes the time of the page's thread at each. */
export type Mark = 'tap' | 'aside' | 'back' | 'drawn';

/** The longest frame that the game knows. */
const STRIDE = 100;
const CLOSING = 400;

const backend = stage.backend as PixiBackend;
const draw = backend.draw.bind(backend);
// Only first drawings are of interest, and the others would take nearly all the time.
backend.draw = () => {};

/** The view that is being opened. */
let awaited: string | undefined;
let isAside = false;

function mark(what: Mark): void {
  if (!awaited) return;
  isAside = what === 'aside';
  console.timeStamp(what);
}

/** What the game does with a file or a reply counts again, with the promises that follow. */
async function countWhatFollows(): Promise<void> {
  if (!isAside) return;
  mark('back');
  for (let turn = 0; turn < 30; turn++) await null;
  mark('aside');
}

/** Waits in long frames. Fetching and uploading files, and the way of a request, are not counted. */
class WalkingHand extends PageHand {
  /** Its patience still counts short frames: the login waits for things that take real time. */
  override async pass(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= STRIDE) {
      stage.step(STRIDE, STRIDE);
      await this.arrivals();
    }
  }
  override async arrivals(): Promise<void> {
    mark('aside');
    await super.arrivals();
    mark('back');
  }
}

const hand = new WalkingHand();
const { enter, leave } = visitor(hand);

// A tour may need several taps; the last one before the view is there has opened it.
const tap = stage.tap.bind(stage);
stage.tap = (x, y) => {
  if (awaited && !hand.find(awaited)) {
    draw();
    mark('tap');
  }
  tap(x, y);
};

const load = loader.load.bind(loader);
loader.load = (items, options) =>
  // Pictures that are asked for so only wait for the next drawing.
  load(items, options).finally(() => void (options?.ignoreCache || countWhatFollows()));
const parse = commandParse.parseMsg.bind(commandParse);
commandParse.parseMsg = (...args) => {
  void countWhatFollows();
  return parse(...args);
};
// The call that asks for a file belongs to the file too.
const { fetcher } = loader;
loader.fetcher = async (...args) => {
  await nextTask();
  return fetcher(...args);
};

/** Files are asked for when they are first drawn, so it is drawn until none is missing. */
async function drawWhole(): Promise<void> {
  do {
    await hand.arrivals();
    stage.update(0);
    draw();
  } while (!loader.idle);
}

/** The part of the bench's walk through all views that runs in the page; tools/bench/Walk.ts leads it. */
const viewWalk = {
  enter,
  leave,

  /** Who is `alone` changes the server or the game's own screen, and so shares its visit with no other. */
  stops: () =>
    Promise.all(
      tourNames().map(async (name) => {
        const { account, prepare, standing } = await loadTour(name);
        return { name, account, alone: Boolean(prepare || standing) };
      }),
    ),

  /** Opens a view, draws it and closes it. Tells whether it was an opening: some are there all the time. */
  async visit(name: string): Promise<boolean> {
    const { reach } = await prepareStop(hand, name);
    await drawWhole();
    const opens = isView(name) && !hand.find(name);
    awaited = name;
    try {
      mark('tap');
      await reach();
      await drawWhole();
      mark('drawn');
    } finally {
      awaited = undefined;
      isAside = false;
    }
    if (opens) layerIsInStage(name)?.close();
    dialogs.closeAll();
    await hand.pass(CLOSING);
    return opens;
  },
};

export type ViewWalk = typeof viewWalk;

Object.assign(globalThis, { viewWalk });
