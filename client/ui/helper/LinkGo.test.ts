/*
 * Feeds link rows to LinkGo and checks which view or menu area comes out. Both ways out end in one
 * spy: a view is recorded with name, show type, z-order and arguments, a menu area with its number
 * alone, so the length of the recorded call tells the two apart. Refusals go to a second spy. The
 * setup before each test fills the function and shop tables and puts a fresh player in place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { openTables } from '../../core/cfg/testTables';
import { type LinkRecord, lateFunctions } from '../../core/general/late';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { ViewMgr } from '../view/ViewMgr';
import { LinkGo } from './LinkGo';

const opened = vi.fn();
const refused = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  // These two modules ask for player level 99, which the fresh profile doesn't reach; the other
  // modules ask for 1 and count as open.
  const locked = [FuncModule.TYPE_联盟, FuncModule.TYPE_竞技场];
  const modules = Object.values(FuncModule);
  openTables({
    [Res.Json.JSON_Function]: modules.map((modular) => ({
      modular,
      playerlv: locked.includes(modular as never) ? 99 : 1,
      wordlv: 0,
      name: '',
    })),
    [Res.CONFIG.SHOP]: {
      1: { id: 1, shoptype: 4, pagetype: 1, group: 2 },
      2: { id: 2, shoptype: 5, pagetype: 1, group: 2 },
    },
  });
  ServiceHub.player = { info: new PlayerProfile() };
  // The notice about a locked function arrives through this late-bound function, so a spy here
  // sees the refusal without a real board.
  lateFunctions.showPromptBoard = refused;
  GameData.gameLayer = { mainUI: { openBtn: (area: number) => opened(area) } } as never;
  vi.spyOn(ViewMgr, 'createUIByName').mockImplementation((...call) => opened(...call) ?? null);
  // Vitest runs a function returned from beforeEach as the cleanup after the test.
  return () => void vi.restoreAllMocks();
});

// Null means that nothing opens. The two JinBiLayer rows differ by the closing -1: without it the
// row's own show type 2 and z-order 200 are used and the list is filled up to three arguments,
// with it the defaults 3 and 105 apply.
test.each<[LinkRecord, unknown[] | null]>([
  [{ linktype: '0' }, null],
  [{ linktype: -1 }, null],
  [{ linktype: 'FriendLayer', linkref: [1, 0, 0], linkmodular: -1 }, ['FriendLayer', 3, 105, [1, 0, 0]]],
  [{ linktype: 'TaskLayer', linkref: ['-1', '-1', '-1'] }, ['TaskLayer', 3, 105, undefined]],
  [
    { linktype: 'JinBiLayer', linkref: [5], showType: 2, zorder: 200 },
    ['JinBiLayer', 2, 200, [5, undefined, undefined]],
  ],
  [{ linktype: 'JinBiLayer', linkref: [5, -1], showType: 2, zorder: 200 }, ['JinBiLayer', 3, 105, [5]]],
  [{ linktype: 'ShopLayer', linkref: [5, -1, -1] }, ['ShopLayer', 3, 105, [0, 1, 1]]],
  [{ linktype: 'GongFangLayer', linkref: [1, -1, -1] }, ['GongFangLayer', 3, 105, [1]]],
  [{ linktype: 'GongFangLayer', linkref: [0, -1, -1] }, ['GongFangLayer', 3, 105, [0]]],
  [{ linktype: 'WarLayer', linkref: [-1] }, [3]],
  [{ linktype: 'ZsdLayer', linkref: [-1] }, [4]],
])('%o leads to %o', (link, to) => {
  LinkGo(link);
  expect(opened.mock.calls).toEqual(to ? [to] : []);
  expect(refused).not.toHaveBeenCalled();
});

// Three ways to a lock: the guild route, the arena's own entry, and the module named in the row
// itself.
test.each<LinkRecord>([
  { linktype: 'GangBossLayer', linkref: [-1] },
  { linktype: 'ArenaLayer', linkref: [-1] },
  { linktype: 'ShenQiLayer', linkref: [-1], linkmodular: FuncModule.TYPE_联盟 },
])('%o is locked and says so', (link) => {
  LinkGo(link);
  expect(opened).not.toHaveBeenCalled();
  expect(refused).toHaveBeenCalledOnce();
});
