import { loader } from '../../../engine/loading/loader';
import { stage } from '../../../engine/nodes/stage';
import type { PixiBackend } from '../../../engine/pixi/pixiBackend';
import { sound } from '../../../engine/sound/sound';
import { closePopups, enterGame } from './enterGame';
import { PageHand } from './PageHand';
import { loadTour, prepareStop, untoldViews } from './tours';

/** For animations that open a view. */
const REST = 700;

const hand = new PageHand();
const backend = stage.backend as PixiBackend;
const draw = backend.draw.bind(backend);
// Without a graphics chip drawing takes nearly all the time, so it is done for the pictures only.
backend.draw = () => {};
sound.speaker = { playMusic() {}, stopMusic() {}, setMusicVolume() {}, playEffect: (_file, _volume, done) => done() };

/** As a data address. Files are asked for when they are first drawn, so it is drawn until none is missing. */
async function picture(): Promise<string> {
  for (;;) {
    await hand.arrivals();
    stage.update(0);
    draw();
    if (loader.idle) break;
  }
  // What was drawn can be read only until the page has shown it.
  backend.background = stage.background;
  draw();
  return backend.canvas.toDataURL();
}

/** The part of the view tour that runs in the page; tests/tour/ leads it. A page serves one state. */
const viewTour = {
  untoldViews,

  /** The names of a tour's further states. */
  states: async (name: string): Promise<string[]> => Object.keys((await loadTour(name)).states ?? {}),

  /** From the login to the pictures of one state. */
  async visit(name: string, state: string): Promise<string[]> {
    await enterGame(hand, (await loadTour(name)).account);
    await closePopups(hand);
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
};

export type ViewTour = typeof viewTour;

Object.assign(globalThis, { viewTour });
