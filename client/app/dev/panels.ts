/*
 * Two panels laid over the game for developers, one with figures and one with touches and errors.
 * Both let the pointer through, so the game beneath plays as usual. Neither can be taken down
 * again: their listeners, the timer and the wrapped `stage.update` stay.
 */
import type { PointerEvent } from '../../engine/input/pointer';
import { census } from '../../engine/nodes/census';
import type { Node } from '../../engine/nodes/node';
import { stage } from '../../engine/nodes/stage';

const LOOK = 'position:fixed;z-index:2;margin:0;padding:8px;background:#000a;color:#8f8;font:12px monospace;';
const LINES = 40;

function addPanel(place: string): HTMLPreElement {
  const panel = document.createElement('pre');
  panel.style.cssText = LOOK + place;
  document.body.append(panel);
  return panel;
}

/** "?stat=1": frames of the last second, script of the longest of them, and what is alive. */
export function showStats(): void {
  const panel = addPanel('left:0;top:0;pointer-events:none;');
  const { update } = stage;
  let frames = 0;
  let longest = 0;
  stage.update = (ms) => {
    const start = performance.now();
    // The method was taken off the stage, so it needs the stage handed back as its `this`.
    update.call(stage, ms);
    frames++;
    longest = Math.max(longest, performance.now() - start);
  };
  setInterval(() => {
    const alive = Object.entries(census()).map(([what, count]) => `${what} ${count}`);
    panel.textContent = [`${frames} fps, ${longest.toFixed(1)} ms`, ...alive].join('\n');
    // Both start over, so the figures speak of the last second alone.
    frames = 0;
    longest = 0;
  }, 1000);
}

function pathOf(node: Node | null): string {
  const names: string[] = [];
  // Climbs from the touched node and stops before the stage, putting each holder in front; a node
  // without a name shows its class. Null gives an empty text.
  for (let at = node; at && at !== stage; at = at.holder) names.unshift(at.name || at.constructor.name);
  return names.join(' > ');
}

/** "?debug=1": which node each touch finds, and the errors that nobody caught. */
export function showDebugPanel(): void {
  const panel = addPanel(
    'right:0;top:0;bottom:0;width:min(500px,50vw);overflow:hidden;white-space:pre-wrap;pointer-events:none;opacity:0.8;',
  );
  const lines: string[] = [];
  const write = (line: string) => {
    lines.unshift(line);
    // The newest line is on top, so the oldest are cut. Without the minimum, a short list would be
    // stretched to 40 and shown with blank lines.
    lines.length = Math.min(lines.length, LINES);
    panel.textContent = lines.join('\n');
  };
  stage.on('down', panel, ({ target }: PointerEvent) => write(pathOf(target)));
  addEventListener('error', ({ message, filename, lineno }) => write(`${message} ${filename}:${lineno}`));
  // A rejected promise raises no "error" event, so it needs a listener of its own.
  addEventListener('unhandledrejection', ({ reason }) => write(String(reason)));
}
