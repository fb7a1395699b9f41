/*
 * Drives the engine's demo page in one real browser that the tests here share, and checks
 * scrolling, draw calls, text input and changes of size. The checks are largely strings run in the
 * page, where they reach its globals `demo`, `stage` and `frames`; taps go through the mouse at
 * places the stage itself works out. The tests go on from the page as the one before left it, and
 * the last looks at the faults gathered since the start.
 */
import { type Browser, chromium as driver, type Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Served, serveSources } from '../../client/engine/demo/serveSources';
import { chromium, flags } from '../../tools/browser';

let server: Served;
let browser: Browser;
let page: Page;
const faults: string[] = [];

beforeAll(async () => {
  server = await serveSources('demo');
  browser = await driver.launch({ executablePath: chromium(), args: flags });
  page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  await open();
});
afterAll(async () => {
  // The question marks let the cleanup run through when the start failed before one of them was
  // there.
  await browser?.close();
  await server?.close();
});

const open = async () => {
  await page.goto(`${server.url}client/engine/demo/index.html`);
  await page.waitForFunction('window.demo');
};
/** Where the middle of a node lies on the screen. */
const place = (node: string) =>
  page.evaluate(`{
    const node = demo.${node};
    stage.toScreen(node.toStage(node.width / 2, node.height / 2));
  }`) as Promise<{ x: number; y: number }>;
const tap = async (node: string) => {
  const { x, y } = await place(node);
  await page.mouse.click(x, y);
};

test('the demo scrolls with little script in each frame', async () => {
  await page.evaluate('frames.length = 0');
  const { x, y } = await place('list_task');
  for (let turn = 0; turn < 3; turn++) {
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y - 250, { steps: 8 });
    await page.mouse.up();
    await page.waitForTimeout(300);
  }
  expect(await page.evaluate('demo.list_task.scrollBar.value')).toBeGreaterThan(600);
  const frames = (await page.evaluate('frames')) as number[];
  // The median, so that a few slow frames do not decide: of 61 sorted values it is the one at
  // index 30.
  expect(frames.sort((a, b) => a - b)[frames.length >> 1]).toBeLessThan(4);
});

test('a page full of pictures, texts and lists takes few draw calls', async () => {
  const calls = await page.evaluate(`{
    const { prototype } = WebGL2RenderingContext;
    const { drawElements } = prototype;
    let calls = 0;
    prototype.drawElements = function (...all) {
      calls++;
      drawElements.apply(this, all);
    };
    demo.alpha = 0.99;
    stage.update(16);
    demo.alpha = 1;
    prototype.drawElements = drawElements;
    calls;
  }`);
  // With 0 the counter would not have been reached at all, and the upper limit would prove
  // nothing.
  expect(calls).toBeGreaterThan(0);
  expect(calls).toBeLessThan(15);
});

test("a player types into the page's own field, which goes when a dialog covers it", async () => {
  await tap('edit_word');
  await page.keyboard.type('你好');
  expect(await page.evaluate('demo.edit_word.text')).toBe('你好');
  await page.keyboard.press('Enter');
  expect(await page.evaluate('demo.html_talk.innerHTML')).toBe('你好');
  // An empty string means that the field still has the focus and was emptied; the body has no
  // value and would give undefined.
  expect(await page.evaluate('document.activeElement.value')).toBe('');
  await page.evaluate('demo.list_task.cells[1].btn_take.event("click")');
  await page.waitForFunction('!document.querySelector("input")');
});

test('it goes on after the window changed its size, and once more after a reload', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.waitForTimeout(200);
  await page.setViewportSize({ width: 768, height: 1024 });
  await page.waitForFunction('stage.width > 640');
  await open();
  // Holds the faults of the earlier tests too, as the list is never emptied.
  expect(faults).toEqual([]);
});
