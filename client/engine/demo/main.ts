/*
 * Starts the demo in a browser, with a loader that answers from a table of generated files instead
 * of a server. The order matters: the fetcher is in place before the engine starts, and atlas and
 * font are ready before startDemo builds the view.
 */
import fontFile from '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf?url';
import { useTextField } from '../controls/textField';
import { loader } from '../loading/loader';
import { stage } from '../nodes/stage';
import { startInBrowser } from '../pixi/browser';
import { PageField } from '../pixi/pageField';
import { setDefaultFont } from '../text/textNode';
import { drawPieces, drawSpirit } from './art';
import { startDemo } from './demo';
import { demoAtlas } from './pieces';
import { spirit } from './spirit';

/** Script of each frame in milliseconds, the latest last. */
const frames: number[] = [];
/**
 * The method is taken off the object, so it needs call to keep stage as its this.
 */
const { update } = stage;
stage.update = (ms) => {
  const start = performance.now();
  update.call(stage, ms);
  frames.push(performance.now() - start);
};

const textFile = (content: unknown) => new TextEncoder().encode(JSON.stringify(content)).buffer as ArrayBuffer;
const files: Record<string, () => ArrayBuffer | Promise<ArrayBuffer>> = {
  'demo.png': drawPieces,
  'spirit.png': drawSpirit,
  'DemoFont.ttf': async () => (await fetch(fontFile)).arrayBuffer(),
  'spirit.json': () => textFile(spirit),
};
loader.fetcher = async (address) => {
  const file = files[address];
  // A missing name fails with its address at once.
  if (!file) throw new Error(`The demo has no ${address}`);
  return file();
};

await startInBrowser({ designWidth: 640, designHeight: 1136, texturesPerBatch: 4 });
useTextField(new PageField());
loader.put('demo.atlas', demoAtlas());
setDefaultFont('DemoFont');
await loader.load('DemoFont.ttf');
// Makes the timings, the stage and the view reachable from the page's console.
Object.assign(window, { frames, stage, demo: startDemo() });
