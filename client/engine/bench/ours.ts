/*
 * Builds one of two bench scenes from the engine's own nodes and hands back a function that plays
 * a frame of it. The stage and its backend start first, then the loader is filled from memory, and
 * the scene is built last, since its nodes name pictures, digits and a skeleton file by address.
 * In each frame the scene's step copies places worked out in scenes.ts onto the nodes, and then
 * the stage updates.
 */
import { Skeleton } from '../animation/skeleton';
import type { SkeletonFile } from '../animation/skeletonFile';
import { loader } from '../loading/loader';
import { Picture } from '../nodes/picture';
import { stage } from '../nodes/stage';
import { PixiBackend } from '../pixi/pixiBackend';
import { DigitClip } from '../text/digitClip';
import { Label } from '../text/label';
import { body, digits, fileOf, icons } from './art';
import {
  bulletPlace,
  DIGIT,
  fighterPlace,
  ICON,
  ICONS,
  numberPlace,
  numberValue,
  PARTS,
  partTurn,
  picturePlace,
  RESOLUTION,
  type Scene,
  STAGE,
  textPlace,
  words,
} from './scenes';

/**
 * Cuts from a sheet of ten columns, as x, y, width and height: index 13 gives 144, 48, 48, 48.
 */
const row = (index: number) => [(index % 10) * ICON, Math.floor(index / 10) * ICON, ICON, ICON];
const part = (index: number) => `part${index}`;
const parts = Array.from({ length: PARTS }, (_, index) => part(index));
const byPart = <T>(value: (name: string, index: number) => T) =>
  Object.fromEntries(parts.map((name, i) => [name, value(name, i)]));

/** Twenty parts in two rows, each on a bone of its own that swings all the time. */
const fighter: SkeletonFile = {
  bones: [
    { name: 'root' },
    ...parts.map((name, i) => ({ name, parent: 'root', x: (i % 5) * 20 - 40, y: Math.floor(i / 5) * 40 })),
  ],
  slots: parts.map((name) => ({ name, bone: name, attachment: name })),
  skins: { default: byPart((name) => ({ [name]: { width: ICON, height: ICON } })) },
  regions: byPart((_, index) => row(index)),
  animations: {
    swing: {
      bones: byPart((_, index) => ({
        rotate: Array.from({ length: 9 }, (_, key) => ({
          time: key / 8,
          angle: -partTurn(index, key * 125),
          curve: [0.4, 0, 0.6, 1],
        })),
      })),
    },
  },
};

async function prepare(): Promise<void> {
  const files: Record<string, ArrayBuffer> = {
    'icons.png': await fileOf(icons()),
    'fighter.png': await fileOf(body()),
    'fighter.json': new TextEncoder().encode(JSON.stringify(fighter)).buffer as ArrayBuffer,
    'digits.png': await fileOf(digits()),
  };
  // Replaced before the load below, so that requests are answered from this table; a file that a
  // scene names has to have its key here.
  loader.fetcher = async (address) => files[address]!;
  const frames = Object.fromEntries(Array.from({ length: ICONS }, (_, i) => [`icon${i}`, [0, ...row(i)]]));
  loader.put('icons.atlas', { pages: ['icons.png'], frames });
  await loader.load(['icons.png', 'digits.png', 'fighter.png']);
}

function page(): Scene {
  const pictures = Array.from({ length: 300 }, (_, i) =>
    stage.addChild(Object.assign(new Picture(), { skin: `icon${i % ICONS}` })),
  );
  const texts = Array.from({ length: 100 }, (_, i) =>
    stage.addChild(Object.assign(new Label(), { text: words(i), fontSize: 20, stroke: 4 })),
  );
  return {
    step(time) {
      pictures.forEach((picture, i) => Object.assign(picture, picturePlace(i, time)));
      texts.forEach((text, i) => Object.assign(text, textPlace(i, time)));
    },
  };
}

function battle(): Scene {
  // Placed once and left out of the step: the turning of the parts is key data in fighter.json,
  // nine keys over one second whose last equals the first.
  for (let i = 0; i < 12; i++)
    stage.addChild(Object.assign(new Skeleton(), { source: 'fighter.json', ...fighterPlace(i) }));
  const bullets = Array.from({ length: 60 }, (_, i) =>
    stage.addChild(Object.assign(new Picture(), { skin: `icon${i % ICONS}`, anchorX: 0.5, anchorY: 0.5 })),
  );
  const numbers = Array.from({ length: 60 }, () =>
    stage.addChild(
      Object.assign(new DigitClip(), { skin: 'digits.png', sheet: '0123456789', spaceX: -DIGIT.width / 8 }),
    ),
  );
  return {
    step(time) {
      bullets.forEach((bullet, i) => Object.assign(bullet, bulletPlace(i, time)));
      numbers.forEach((number, i) => Object.assign(number, numberPlace(i, time), { value: numberValue(i, time) }));
    },
  };
}

/** The engine as the game uses it. */
export async function startOurs(name: 'page' | 'battle'): Promise<(time: number) => void> {
  const backend = await PixiBackend.start();
  document.body.append(backend.canvas);
  stage.start(backend, STAGE.width, STAGE.height);
  backend.resize(STAGE.width, STAGE.height, RESOLUTION);
  await prepare();
  const scene = name === 'page' ? page() : battle();
  return (time) => {
    // A negative time leaves the nodes where they are, while the update still runs and gets the
    // same 1000/60 ms whatever the time says.
    if (time >= 0) scene.step(time);
    stage.update(1000 / 60);
  };
}
