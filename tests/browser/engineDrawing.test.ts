/*
 * Draws a fixed scene with the engine in a real browser and compares single pixels of screenshots
 * with the colours they must have. The scene runs once before the tests and leaves `stage` and
 * `loader` on the window for the later scripts. The tests share that page and go on from its
 * state: first the colours, before and after a lost graphics context, then a font that comes late,
 * then random changes compared with a full new start.
 */
import { createRequire } from 'node:module';
import { type Browser, chromium as driver, type Page } from 'playwright';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Served, serveSources } from '../../client/engine/demo/serveSources';
import { chromium, flags } from '../../tools/browser';

const SERIF = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/noto-serif-sc/900Black/NotoSerifSC_900Black.ttf',
);

let server: Served;
let browser: Browser;
let page: Page;
const faults: string[] = [];

/** Runs in the page: a red picture with a blue corner and an empty one, shown in every way there is. */
const scene = `(async () => {
  const engine = (name) => import('/client/engine/' + name + '.ts');
  const [{ startInBrowser }, { stage }, { loader }, { Node }, { Picture }, { Label }] = await Promise.all(
    ['pixi/browser', 'nodes/stage', 'loading/loader', 'nodes/node', 'nodes/picture', 'text/label'].map(engine));
  const canvas = new OffscreenCanvas(40, 40);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#ff0000';
  pen.fillRect(0, 0, 40, 40);
  pen.fillStyle = '#0000ff';
  pen.fillRect(0, 0, 10, 10);
  pen.clearRect(0, 30, 10, 10);
  const bytes = await (await canvas.convertToBlob()).arrayBuffer();
  loader.fetcher = async () => bytes.slice(0);
  loader.put('a.atlas', { pages: ['a.png'], scale: 2, frames: { red: [0, 0, 0, 40, 40, 20, 0, 60, 40] } });
  await startInBrowser({ designWidth: 640, designHeight: 1136, texturesPerBatch: 4 });
  const add = (node, values, parent = stage) => parent.addChild(Object.assign(node, values));
  add(new Node(), {}).graphics.rect(0, 0, 640, 1136, '#406080');
  add(new Picture(), { skin: 'red' });
  add(new Picture(), { skin: 'single.png', x: 100, width: 80, height: 80, sizeGrid: '10,10,10,10' });
  add(new Picture(), { skin: 'red', x: 200, gray: true });
  add(new Picture(), { skin: 'red', blend: 'add' }, add(new Node(), { x: 300 }));
  add(new Picture(), { skin: 'red', x: 400, alpha: 0.5 });
  const clip = add(new Node(), { x: 500, width: 20, height: 40, clipped: true });
  add(new Picture(), { skin: 'single.png', width: 100, height: 40 }, clip);
  add(new Node(), { x: 40, y: 140 }).graphics.pie(0, 0, 30, 0, 90, '#00ff00');
  for (const [x, clipped] of [[0, false], [100, true]]) {
    const holder = add(new Node(), { x, y: 200, width: 30, height: 80, clipped });
    const masked = add(new Node(), {}, holder);
    masked.graphics.rect(0, 0, 80, 80, '#00ff00');
    masked.mask = add(new Picture(), { skin: 'single.png', x: 10, y: 10 }, holder);
  }
  const lost = add(new Node(), { x: 200, y: 200, mask: new Picture() });
  lost.graphics.rect(0, 0, 80, 80, '#00ff00');
  const hidden = add(new Node(), { y: 100, x: 100, visible: false });
  const late = add(new Picture(), { width: 40, height: 40 }, hidden);
  const old = add(new Picture(), { skin: 'old.png', x: 600, y: 600 });
  add(new Label(), { text: 'O', fontSize: 40, color: '#ffffff', x: 200, y: 100 });
  add(new Label(), { text: '8', fontSize: 40, color: '#ffffff', stroke: 6, strokeColor: '#000000', x: 300, y: 100 });
  stage.update(16);
  late.skin = 'single.png';
  hidden.visible = true;
  // One of them is still shown, the other is not.
  await loader.load(['single.png', 'old.png']);
  stage.update(16);
  old.skin = '';
  loader.free('single.png');
  loader.free('old.png');
  add(new Label(), { text: 'Og', font: 'Late', fontSize: 60, color: '#ffffff', y: 400 });
  Object.assign(window, { stage, loader, done: true });
})()`;

/** Runs in the page: changes a small tree at random, and tells after which steps a new start looks different. */
const changing = `(async () => {
  const engine = (name) => import('/client/engine/' + name + '.ts');
  const [{ Node }, { Picture }, { Label }] = await Promise.all(['nodes/node', 'nodes/picture', 'text/label'].map(engine));
  const { stage, loader } = window;
  await loader.load('single.png');
  const SIZE = 200;
  const chip = document.querySelector('canvas').getContext('webgl2');
  const draw = () => {
    stage.update(16);
    const pixels = new Uint8Array(SIZE * SIZE * 4);
    chip.readPixels(0, chip.drawingBufferHeight - SIZE, SIZE, SIZE, chip.RGBA, chip.UNSIGNED_BYTE, pixels);
    return new Uint32Array(pixels.buffer);
  };
  let seed = 1;
  const random = (below) => (seed = (seed * 16807) % 2147483647) % below;
  const root = stage.addChild(new Node());
  root.graphics.rect(0, 0, SIZE, SIZE, '#203040');
  const nodes = Array.from({ length: 24 }, (_, i) =>
    Object.assign(i % 4 ? new Picture() : new Label(), { skin: 'red', text: 'O', width: 30, height: 30 }));
  const within = (node, holder) => holder !== null && (holder === node || within(node, holder.parent));
  const rarely = () => random(5) === 0;
  const change = (node) => {
    const changes = [
      () => ({ x: random(90), y: random(90), rotation: random(60) }),
      () => ({ visible: !rarely(), alpha: rarely() ? 0 : 0.8 }),
      () => ({ clipped: rarely(), gray: rarely() }),
      () => ({ mask: rarely() ? nodes[random(nodes.length)] : null }),
      () => ({ zOrder: random(4) }),
      () => ({ skin: rarely() ? 'red' : 'single.png', text: String(random(9)) + 'O' }),
    ];
    Object.assign(node, changes[random(changes.length)]());
  };
  const wrong = [];
  for (let step = 0; step < 120; step++) {
    const node = nodes[random(nodes.length)];
    const holder = random(3) ? root : nodes[random(nodes.length)];
    if ((!node.parent || rarely()) && !within(node, holder)) holder.addChild(node);
    else change(node);
    const changed = draw();
    stage.start(stage.backend, stage.width, stage.height);
    if (draw().some((pixel, i) => pixel !== changed[i])) wrong.push(step);
  }
  root.destroy();
  return wrong;
})()`;

beforeAll(async () => {
  server = await serveSources('drawing');
  browser = await driver.launch({ executablePath: chromium(), args: flags });
  // The window is as large as the design size in the scene, so a stage unit is one pixel and the
  // places in `sights` can be read off the scene.
  page = await browser.newPage({ viewport: { width: 640, height: 1136 } });
  page.on('pageerror', (error) => faults.push(error.message));
  // The route below answers for this address. It only gives the page the origin of the source
  // server, from which the scene imports its modules and which 'self' in the policy means.
  const url = `${server.url}drawing`;
  await page.route(url, (route) =>
    route.fulfill({
      contentType: 'text/html',
      // As strict as the game's own page: no code is made at run time.
      headers: { 'content-security-policy': "script-src 'self'" },
      body: '<link rel="icon" href="data:,">',
    }),
  );
  await page.goto(url);
  await page.evaluate(scene);
  await page.waitForTimeout(300);
});
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** Red, green and blue on the screen. */
async function look(): Promise<(x: number, y: number) => string> {
  // The screenshot is decoded once into raw bytes, three for each pixel without alpha, so the
  // function that comes back can be asked for many places cheaply.
  const { data, info } = await sharp(await page.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Rows lie one after the other: with a width of 640, the pixel at 5, 1 begins at byte (640 + 5)
  // * 3 = 1935. Its three bytes become six hex digits.
  return (x, y) => data.subarray((y * info.width + x) * 3, (y * info.width + x) * 3 + 3).toString('hex');
}

/**
 * Each place follows from the scene. The ground is 406080, so red added to it gives ff6080, and
 * red at half alpha gives (64 + 255) / 2 = 159 or 9f for its red part. The stretched picture
 * begins at x 100 and keeps a corner of 10, so 108 is blue and 115 red; stretched evenly, the
 * corner would reach to 120 and 115 would be blue too. The first mask covers 10 to 50 across and
 * 210 to 250 down, with its empty corner at 10 to 20 and 240 to 250.
 */
const sights: [what: string, x: number, y: number, color: string][] = [
  ['the margin that the atlas cut away', 5, 5, '406080'],
  ['the corner of an atlas picture', 12, 2, '0000ff'],
  ['its middle', 25, 15, 'ff0000'],
  ['the corner of a stretched frame keeps its size', 108, 8, '0000ff'],
  ['what lies beside it', 115, 15, 'ff0000'],
  ['a gray picture', 225, 15, '4c4c4c'],
  ['light on the ground', 325, 15, 'ff6080'],
  ['half through', 425, 15, '9f3040'],
  ['within a clipped node', 515, 20, 'ff0000'],
  ['outside of it', 525, 20, '406080'],
  ['a pie', 50, 150, '00ff00'],
  ['the rest of the circle', 30, 130, '406080'],
  ['within a mask', 45, 215, '00ff00'],
  ['where the mask is empty', 15, 245, '406080'],
  ['beside the mask', 55, 215, '406080'],
  ['a mask in a list', 125, 215, '00ff00'],
  ['the same beyond the edge of the list', 135, 215, '406080'],
  ['what has a mask that is not there', 240, 240, '406080'],
  ['what changed while it was hidden', 130, 130, 'ff0000'],
  ['the empty middle of a letter', 215, 125, '406080'],
];

test('everything has its place and colour, also after the graphics chip lost its memory', async () => {
  const check = async () => {
    const at = await look();
    // The names stand before the colours on both sides, so a failure shows at once which sights
    // are wrong.
    expect(sights.map(([what, x, y]) => `${what}: ${at(x, y)}`)).toEqual(
      sights.map(([what, , , color]) => `${what}: ${color}`),
    );
    // A letter and a digit have white in them, the outlined one black too.
    const colors = (from: number) => new Set(Array.from({ length: 40 }, (_, i) => at(from + i, 125)));
    // The shape of a letter depends on the font, so a row of 40 pixels is searched for the colours
    // instead of one fixed place.
    expect(colors(200)).toContain('ffffff');
    expect([...colors(295)]).toEqual(expect.arrayContaining(['ffffff', '000000']));
  };
  await check();
  // The page loses its WebGL context and gets it back a little later; what lay in textures and
  // buffers is gone by then and has to be made again for the second check.
  await page.evaluate(`(async () => {
    const chip = document.querySelector('canvas').getContext('webgl2').getExtension('WEBGL_lose_context');
    chip.loseContext();
    await new Promise((later) => setTimeout(later, 100));
    chip.restoreContext();
  })()`);
  await page.waitForTimeout(500);
  await check();
  expect(faults).toEqual([]);
});

test('a text that was drawn before its font came is drawn again in it', async () => {
  const text = () => page.screenshot({ clip: { x: 0, y: 390, width: 120, height: 100 } });
  // Taken before the font is there, so it holds the text in a fallback font.
  const before = await text();
  await page.route('**/Late.ttf', (route) => route.fulfill({ path: SERIF }));
  // The scene had put in a fetcher that gives the same picture for every address; a real fetch
  // replaces it, so that the request reaches the route above.
  await page.evaluate(`(async () => {
    loader.fetcher = async (address) => (await fetch(address)).arrayBuffer();
    await loader.load('Late.ttf');
    stage.update(16);
  })()`);
  expect((await text()).equals(before)).toBe(false);
});

test('a drawing takes over what did not change, and looks as if it were all made anew', async () => {
  // The script gives the steps after which the drawing kept up by changes differs in some pixel
  // from one made after `stage.start`; an empty list means none of the 120. Its random numbers
  // begin at a fixed seed, so a failing step can be found again: the first number is 16807, and
  // 16807 % 24 = 7 picks node 7.
  expect(await page.evaluate(changing)).toEqual([]);
});
