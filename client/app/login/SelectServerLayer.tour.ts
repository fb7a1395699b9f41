/*
 * Shows the server dialog with made-up data, tapping a group for two of its states and passing an
 * empty list for the third.
 */
import type { ServerRecord, ServerState } from '../../../protocol/account';
import { UI_SHOW_TYPE } from '../../ui/tables/UIConst';
import { tour } from '../../ui/view/tour';
import type { SelectServerLayer } from './SelectServerLayer';
import type { KnownServers } from './serverGroups';

/**
 * With 230 servers the last group is partly filled, and the states repeat from 0 to 3. The
 * character on server 999 has no listed server.
 */
const servers: KnownServers = {
  list: Array.from(
    { length: 230 },
    (_, i): ServerRecord => ({
      id: i + 1,
      name: `${i + 1}服 蓬莱`,
      state: (i % 4) as ServerState,
    }),
  ),
  roles: [
    { serverId: 7, name: '云中君', level: 45 },
    { serverId: 999, name: '旧人', level: 9 },
  ],
};

/**
 * The index is the position in the group list, not the group number: 1 is the player's own
 * servers, 2 the first hundred.
 */
const group = (index: number) => ({
  act: ({ list_group }: SelectServerLayer) => void list_group.cell(index)!.img_group.event('click'),
});

export default tour<SelectServerLayer>({
  account: 'new',
  showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE,
  args: [servers, { updateServer() {} }, ({ name }: ServerRecord) => name],
  states: { own: group(1), all: group(2), none: { args: [{ list: [] }] } },
});
