import { stage } from '../nodes/stage';
import { sound } from '../sound/sound';
import { WebSpeaker } from '../sound/webSpeaker';
import { PixiBackend } from './pixiBackend';

/** A page that was asleep for long goes on where it stood instead of leaping ahead. */
const LONGEST = 100;
/** Some motion counts updates, so faster screens get no more than 60 a second either. */
const INTERVAL = 1000 / 60;
/** Screens keep their pace only nearly. */
const SLACK = 2;
/** A frame that has taken fewer milliseconds has time to spare. */
const LIGHT = 3;
/** More pixels cost much and are hardly seen. */
const MOST_PIXELS = 3;

interface BrowserOptions {
  designWidth: number;
  designHeight: number;
  /** Fewer are faster where no graphics chip draws. */
  texturesPerBatch?: number;
}

/** Puts the stage into the page: canvas, sound, frame loop, fingers, keys and the screen's size. */
export async function startInBrowser(options: BrowserOptions): Promise<PixiBackend> {
  const backend = await PixiBackend.start(options.texturesPerBatch);
  const { canvas } = backend;
  canvas.style.cssText = 'position:fixed;touch-action:none;user-select:none;-webkit-user-select:none';
  document.body.append(canvas);
  stage.start(backend, options.designWidth, options.designHeight);
  stage.on('resize', backend, () => lay(backend));
  sound.speaker = new WebSpeaker();
  followSize();
  followFingers(canvas);
  addEventListener('keyup', (event) => stage.key(event.key));
  document.addEventListener('visibilitychange', () => stage.event(document.hidden ? 'hidden' : 'shown'));
  run(backend);
  return backend;
}

/** The canvas lies in the middle of the window, on whole pixels of the screen, turned with the stage. */
function lay(backend: PixiBackend): void {
  const { canvas } = backend;
  const pixels = Math.min(devicePixelRatio, MOST_PIXELS);
  backend.resize(stage.width, stage.height, stage.clientScale * pixels);
  backend.background = document.body.style.background = stage.background;
  const width = canvas.width / pixels;
  const height = canvas.height / pixels;
  const middle = (room: number, size: number) => `${Math.round(((room - size) / 2) * pixels) / pixels}px`;
  Object.assign(canvas.style, {
    width: `${width}px`,
    height: `${height}px`,
    left: middle(innerWidth, width),
    top: middle(innerHeight, height),
    transform: stage.turned ? 'rotate(90deg)' : '',
  });
}

function followSize(): void {
  const follow = () => {
    // The keyboard of a phone takes half of the window while somebody types.
    if (document.activeElement?.matches('input, textarea')) return;
    stage.fit(innerWidth, innerHeight);
  };
  addEventListener('resize', follow);
  addEventListener('focusout', () => setTimeout(follow, 300));
  follow();
}

/** The page's field lies over the game's only from the click on, so it missed where the mouse began to select. */
function selectBetween(...points: { clientX: number; clientY: number }[]): void {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return;
  const carets = points.map(({ clientX, clientY }) => document.caretPositionFromPoint?.(clientX, clientY));
  const places = carets.flatMap((caret) => (caret?.offsetNode === field ? caret.offset : []));
  if (places.length === points.length) field.setSelectionRange(Math.min(...places), Math.max(...places));
}

function followFingers(canvas: HTMLCanvasElement): void {
  let pressed = { clientX: 0, clientY: 0 };
  const follow = (event: string, type: 'down' | 'move' | 'up' | 'cancel') =>
    canvas.addEventListener(event, (pointer) => {
      const { isPrimary, clientX, clientY, pointerId, pointerType, timeStamp } = pointer as PointerEvent;
      if (!isPrimary) return;
      // A finger that leaves the canvas still belongs to it.
      if (type === 'down') {
        canvas.setPointerCapture(pointerId);
        pressed = { clientX, clientY };
      }
      // A button reads what was typed, so the field is left before the tap comes; no earlier, since the page moves under
      // the finger as soon as the keyboard goes. A mouse that selects text may go up out here, and belongs to the field.
      if (type === 'up' && canvas.hasPointerCapture(pointerId)) (document.activeElement as HTMLElement | null)?.blur();
      const { x, y } = stage.fromScreen(clientX, clientY);
      stage.pointer(type, x, y, timeStamp);
      if (type === 'up' && pointerType === 'mouse') selectBetween(pressed, { clientX, clientY });
    });
  follow('pointerdown', 'down');
  follow('pointermove', 'move');
  follow('pointerup', 'up');
  follow('pointercancel', 'cancel');
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function run(backend: PixiBackend): void {
  let last = performance.now();
  let due = last;
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    const passed = now - last;
    if (passed < INTERVAL - SLACK && now < due) return;
    last = now;
    due = Math.max(due + INTERVAL, now);
    const start = performance.now();
    stage.update(Math.min(passed, LONGEST));
    backend.workAhead(start + LIGHT);
  };
  requestAnimationFrame(frame);
}
