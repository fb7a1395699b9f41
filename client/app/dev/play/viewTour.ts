import { loader } from '../../../engine/loading/loader';
import type { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import type { PixiBackend } from '../../../engine/pixi/pixiBackend';
import { imageSize } from '../../../engine/recorder/imageSize';
import { Label } from '../../../engine/text/label';
import { PageHand } from './PageHand';
import { loadTour, prepareStop } from './tours';
import { visitor } from './visitor';

/** For animations that open a view. */
const REST = 700;

const hand = new PageHand();
const backend = stage.backend as PixiBackend;
const draw = backend.draw.bind(backend);
const decode = backend.decode.bind(backend);
const measure = async (_address: string, bytes: ArrayBuffer) => imageSize(new DataView(bytes));
// Without a graphics chip drawing takes nearly all the time, so it is done for the pictures only.
backend.draw = () => {};
// A file is decoded when a picture needs it, and then serves all states.
backend.decode = measure;
backend.free = () => {};
const { enter, leave } = visitor(hand);

/** As a data address. Files are asked for when they are first drawn, so it is drawn until none is missing. */
async function picture(): Promise<string> {
  await hand.arrivals();
  backend.decode = decode;
  do {
    await hand.arrivals();
    stage.update(0);
    // Also when nothing has changed: a drawing can be read only until the page has shown it.
    backend.background = stage.background;
    draw();
  } while (!loader.idle);
  backend.decode = measure;
  return backend.canvas.toDataURL();
}

const shownIn = (node: Node): Node[] =>
  node.children.filter(({ visible }) => visible).flatMap((child) => [child, ...shownIn(child)]);

/** The part of the view tour that runs in the page; tests/tour/ leads it. */
const viewTour = {
  /** The names of a tour's further states. */
  states: async (name: string): Promise<string[]> => Object.keys((await loadTour(name)).states ?? {}),

  /** From the login to the pictures of one state. */
  async visit(name: string, state: string): Promise<string[]> {
    const { account, states } = await loadTour(name);
    await enter(states?.[state]?.account ?? account);
    const { show, frames = [REST] } = await prepareStop(hand, name, state);
    await show();
    const pictures: string[] = [];
    for (const [i, time] of frames.entries()) {
      await hand.pass(time - (frames[i - 1] ?? 0));
      pictures.push(await picture());
    }
    return pictures;
  },
  picture,
  /** What is written in a font of its own, with the font's name. */
  letterings: (): [font: string, text: string][] =>
    shownIn(stage).flatMap((node) => (node instanceof Label && node.font ? [[node.font, node.text]] : [])),
  leave,
};

export type ViewTour = typeof viewTour;

Object.assign(globalThis, { viewTour });
