import { lineOf } from '../../client/app/dev/play/reach';
import { List } from '../../client/engine/controls/list';
import { dialogs } from '../../client/engine/dialogs/dialogs';
import type { Point } from '../../client/engine/nodes/placed';
import { stage } from '../../client/engine/nodes/stage';
import { daily } from '../../server/game/time/periods';
import type { TestGame } from '../testGame';
import { isAmong, OVERNIGHT } from '../truth/exceptions';
import { look, untruths, watch } from '../truth/look';
import type { Monkey } from './Monkey';

/** By then a view has opened, or a broken line is mended. */
const REST = 3000;

/** The hub goes on listing what has ended, and says so to who taps it. Its page must be true all the same. */
const HUB = 'ActionBgLayer';
const PAGE = `${HUB} img_showbg`;

/** The row of a list that a finger meets there. On another day it may be somebody else's, and so what it opens. */
function rowAt({ x, y }: Point): string {
  const line = lineOf(stage.hit(x, y));
  // Between a list and its rows lies what it scrolls.
  const row = line[line.findIndex((node) => node instanceof List) - 2];
  return row ? look(row).join() : '';
}

/** While a view lies open the line breaks, or a day ends, or both. It must show what the same tap opens afresh. */
export async function doubt(
  monkey: Monkey,
  game: TestGame,
  name: string,
  door: Point,
  mayBreak: boolean,
): Promise<void> {
  monkey.behave();
  await monkey.wait(REST);
  const seen = name === HUB ? PAGE : name;
  const page = () => (name === HUB ? game.find(PAGE)?.children[0]?.name : undefined);
  const rows: string[] = [];
  const afresh = async () => {
    dialogs.top()?.close();
    await monkey.wait(REST);
    rows.push(rowAt(door));
    stage.tap(door.x, door.y);
    await monkey.wait(REST);
    return watch(game, seen);
  };
  const pair = [await watch(game, seen), await afresh()] as const;
  const dayEnds = !isAmong({ name, title: name }, OVERNIGHT);
  const breaks = mayBreak || !dayEnds;
  monkey.trail.push(
    `over ${name} ${[breaks && 'the line breaks', dayEnds && 'a day ends'].filter(Boolean).join(' and ')}`,
  );
  if (breaks) await game.cut();
  if (dayEnds) game.server.game.pass(daily);
  await monkey.wait(2 * REST);
  const open = await watch(game, seen);
  const isThere = dialogs.top()?.name === name;
  const shown = page();
  const untrue = untruths(open, await afresh(), ...pair);
  // The event of a view may be over, or the tap a deed.
  const isSame = isThere && dialogs.top()?.name === name && rows[0] === rows[1] && shown === page();
  if (isSame && untrue.length > 0) throw new Error(`${name} is out of date: it ${untrue.join('; it ')}`);
}
