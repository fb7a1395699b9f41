/*
 * Checks how servers are grouped, then how the view turns a tapped character into a server choice.
 */
import { expect, test } from 'vitest';
import { type ServerRecord, ServerState } from '../../../protocol/account';
import { startTestViews } from '../../ui/view/testView';
import { SelectServerLayer } from './SelectServerLayer';
import { membersOf, serverGroups } from './serverGroups';

const server = (id: number, state: ServerState = ServerState.STATE_拥挤): ServerRecord => ({
  id,
  name: `${id}服`,
  state,
});
/**
 * The ids 100 and 101 lie on either side of a group boundary, and 250 is the one new server.
 */
const list = [server(1), server(250, ServerState.STATE_新服), server(100), server(101)];
/**
 * Server 999 is not in the list, so its character must not appear.
 */
const roles = [
  { serverId: 1, name: '青玄', level: 30 },
  { serverId: 999, name: '旧人', level: 5 },
];

test('servers come in hundreds, new ones twice', () => {
  const groups = serverGroups({ list }).map((group) => {
    const members = membersOf(group, { list, roles });
    return [group, members.map((member) => ('id' in member ? member.id : member.serverId))];
  });
  // Group -2 holds new servers and -1 the player's own. Server 250 is new and also falls in the
  // third hundred, so it appears twice; within a group the higher id comes first.
  expect(groups).toEqual([
    [-2, [250]],
    [-1, [1]],
    [1, [100, 1]],
    [2, [101]],
    [3, [250]],
  ]);
});

test('a character leads to its server, and is not listed when that is gone', () => {
  const { open, tap, step } = startTestViews();
  const chosen: ServerRecord[] = [];
  const login = { updateServer: (one?: ServerRecord | null) => void chosen.push(one!) };
  // The list is cut to server 1, which is not new, so the opening group is empty and the hint must
  // show.
  const view = open(SelectServerLayer, { list: list.slice(0, 1), roles }, login, ({ name }: ServerRecord) => name);
  expect(view.box_empty.visible).toBe(true);
  tap(view.list_group.cell(1)!.img_group);
  step(50);
  expect(view.list_server.cells.map(({ lab_server, lab_role }) => [lab_server.text, lab_role.text])).toEqual([
    ['1服', '青玄 Lv.30'],
  ]);
  tap(view.list_server.cell(0)!.img_server);
  expect([chosen, view.destroyed]).toEqual([[list[0]], true]);
});
