/*
 * Checks that a claim shows on its view even if the connection closes before the reply arrives.
 * Each entry of the table names a view, a button and a value to read; one shared test opens the
 * view, starts the fault, taps and compares.
 */
import { expect, test } from 'vitest';
import { MilestoneState, RankType } from '../../../protocol/enums/social';
import { ConquestSweepOnceRequest } from '../../../protocol/messages';
import { type TestGame, testGame } from '../../../tests/testGame';
import type { List } from '../../engine/controls/list';

/**
 * `shown` must differ from `becomes` before the tap, and `button` is a path inside `view`, since
 * the test joins the two.
 */
interface Claim {
  view: string;
  args?: unknown;
  button: string;
  /** Something on the view that the claim changes. */
  shown(game: TestGame): unknown;
  becomes: unknown;
}

const CLAIMS: Claim[] = [
  {
    view: 'FriendLayer',
    button: 'list_array[0] img_sendheart',
    shown: (game) => game.find('FriendLayer list_array[0] img_sendheart')?.gray,
    becomes: true,
  },
  {
    view: 'MailLayer',
    button: 'btn_allreceive',
    shown: (game) => game.findAll('MailLayer img_complete').length,
    becomes: 3,
  },
  {
    view: 'TaskLayer',
    button: 'list_array[0] btn_get',
    shown: (game) => game.text('TaskLayer img_box lab_num'),
    becomes: '10',
  },
  {
    view: 'RankLayer',
    button: 'btn_worship',
    shown: (game) => game.find('RankLayer btn_worship')?.disabled,
    becomes: true,
  },
  {
    view: 'RankRewardLayer',
    args: RankType.TYPE_XIULIANTA,
    button: 'lst_array[0] btn_get',
    shown: (game) => game.find<List>('RankRewardLayer lst_array')?.array?.[0].state,
    becomes: MilestoneState.CLAIMED,
  },
];

test.each(CLAIMS)('$view shows the claim whose reply went down with the socket, and what it brought', async (claim) => {
  const { view, args, button, shown, becomes } = claim;
  const game = await testGame('middle');
  await game.ask(ConquestSweepOnceRequest);
  await game.open(view, args);
  // Without this an entry whose value was right from the start would prove nothing.
  expect(shown(game)).not.toBe(becomes);
  // Started only after the view is open and limited to one time, so it hits the claim and leaves
  // later requests alone.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(`${view} ${button}`);
  await game.closeRewards();
  expect(shown(game)).toBe(becomes);
});
