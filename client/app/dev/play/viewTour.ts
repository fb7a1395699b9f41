import { pageConfig } from '../../../core/config/pageConfig';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { LogLevel } from '../../../core/log/LogLevel';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { loader } from '../../../engine/loading/loader';
import type { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import type { PixiBackend } from '../../../engine/pixi/pixiBackend';
import { imageSize } from '../../../engine/recorder/imageSize';
import { sound } from '../../../engine/sound/sound';
import { LoginViewType } from '../../../ui/helper/reloadGame';
import { closePopups, enterGame } from './enterGame';
import { PageHand } from './PageHand';
import { FADING, loadTour, prepareStop, untoldViews } from './tours';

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
Object.assign(globalThis, { GAME_CFG: { ...pageConfig(), logLevel: LogLevel.Warn } });
sound.speaker = { playMusic() {}, stopMusic() {}, setMusicVolume() {}, playEffect: (_file, _volume, done) => done() };

/** What lies on the stage before anybody has played. */
let atLogin: readonly Node[] | undefined;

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

/** The part of the view tour that runs in the page; tests/tour/ leads it. */
const viewTour = {
  untoldViews,

  /** The names of a tour's further states. */
  states: async (name: string): Promise<string[]> => Object.keys((await loadTour(name)).states ?? {}),

  /** From the login to the pictures of one state. */
  async visit(name: string, state: string): Promise<string[]> {
    await hand.see('LoginLayer');
    atLogin ??= [...stage.children];
    const { account, states } = await loadTour(name);
    await enterGame(hand, states?.[state]?.account ?? account);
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

  /** Back to the login, for the next state on the next server. */
  async leave(): Promise<void> {
    ServiceHub.game.toLogin(LoginViewType.Login);
    dialogs.closeAll();
    await hand.pass(FADING);
    for (const node of stage.children.filter((child) => !atLogin?.includes(child) && child.name !== 'dialogLayer'))
      node.destroy();
    // The next server gives its player the same code, who would inherit this one's settings.
    localStorage.clear();
  },
};

export type ViewTour = typeof viewTour;

Object.assign(globalThis, { viewTour });
