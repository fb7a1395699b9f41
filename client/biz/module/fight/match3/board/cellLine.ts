/*
 * Turns the timed commands that a cell's model has gathered into the keys of a single time line
 * for its view. They are read in order, while the place and the end of the last shake are carried
 * along, because later commands build on them.
 */
import type { Node } from '../../../../../engine/nodes/node';
import { type Key, TimeLine } from '../../../../../engine/time/timeLine';
import type { CellCommand } from '../model/CellModel';

const TURNS = [
  [60, 30],
  [180, -60],
  [240, 30],
  [360, -60],
] as const;
const LANDING_MS = 160;
const GROWING_MS = 200;

const scale = (scaleX: number, scaleY = scaleX) => ({ scaleX, scaleY });

/** A cell's commands as one time line. That of a crushed cell ends when it is gone. */
export function cellLine(target: Node, commands: readonly CellCommand[]): TimeLine {
  const keys: Key[] = [];
  const key = (at: number, values: Key['values'], ease?: Key['ease']) => keys.push({ target, at, values, ease });
  let place = { x: target.x, y: target.y };
  let shakenUntil = 0;

  for (const [i, command] of commands.entries()) {
    const { runtime: start, delaytime } = command;
    const end = start + delaytime;
    // Ornaments give way to the next command.
    const leisure = (commands[i + 1]?.runtime ?? Infinity) - end;
    switch (command.action) {
      case 'moveTo': {
        // A swap and the way back of a refused one start at 0 and 100 ms, so neither is later than
        // its own 100 ms; a later start means a fall, which alone may bounce on landing.
        const falls = start > delaytime;
        key(start, place);
        place = command.props;
        key(end, place, falls ? 'linear' : 'cubicOut');
        if (!falls || leisure < LANDING_MS) break;
        key(end, { ...scale(1), ...place });
        key(end + LANDING_MS * 0.3, { ...scale(1.12, 0.84), y: place.y + 7 }, 'cubicOut');
        key(end + LANDING_MS, { ...scale(1), y: place.y }, 'backOut');
        break;
      }
      case 'setVisible':
        key(0, { visible: false });
        key(start, { visible: command.isVisible });
        if (leisure < GROWING_MS) break;
        key(start, scale(0.2));
        key(start + GROWING_MS, scale(1), 'backOut');
        break;
      case 'toShake':
        key(start, { rotation: 0 });
        for (const [after, rotation] of TURNS) key((shakenUntil = start + after), { rotation });
        break;
      case 'toDie':
        key(start, scale(1));
        // The turns outlast the shake's own 200 ms: a cell shaken at 100 and dying from 300 to 400
        // has its last turn at 460, so it shrinks until 460.
        key(Math.max(end, shakenUntil), scale(0), 'backIn');
    }
  }
  return new TimeLine(keys);
}
