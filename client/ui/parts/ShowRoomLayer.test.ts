/*
 * Opens the show room on a test stage with the content tables and small fakes for the services.
 * Each test starts from what beforeEach sets up, moves time by hand with step, and then looks at
 * nodes and at the calls that taps cause. Covered are leaks between two visits, the choice of
 * heroes by camp, and the chest bar.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tables } from '../../../content/tables/all';
import { parameters } from '../../../content/tables/parameters';
import { RaceBtnsCtrl } from '../../biz/common/component/RaceBtnsCtrl';
import { openTables } from '../../core/cfg/testTables';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { classes } from '../../engine/base/classes';
import { census } from '../../engine/nodes/census';
import { stage } from '../../engine/nodes/stage';
import { ItemMgr } from '../item/ItemMgr';
import { startTestViews, type TestViews } from '../view/testView';
import { showBoxBar } from './progress/showBoxBar';
import { ShowRoomLayer } from './ShowRoomLayer';

let views: TestViews;

beforeEach(() => {
  views = startTestViews();
  // The parameters come after the spread, so they win if a table file has the same key.
  const files = tables.map((table) => [table.file, table.content]);
  openTables({ ...Object.fromEntries(files), [Res.CONFIG.GLOBAL_PARAMETER]: parameters });
  classes.add('biz/common/component/RaceBtnsCtrl', RaceBtnsCtrl);
  const day = 86_400;
  // In seconds, while stage.now is in milliseconds: the server has been open for half a day,
  // 43,200 seconds.
  GameData.openServerTime = views.stage.now / 1000 - day / 2;
  GameData.webManager = { getServerTime: () => views.stage.now } as never;
  ServiceHub.player = { info: new PlayerProfile() } as never;
  ServiceHub.hero = { getHeroCollectCfgByHeroId: () => undefined, hasHeroesOf: () => false } as never;
  ServiceHub.ui = {} as never;
  new ItemMgr();
});

test('all parts fill themselves from the tables, and leave nothing behind', () => {
  const warn = vi.spyOn(console, 'warn');
  const visit = () => {
    const room = views.open(ShowRoomLayer);
    for (const shelf of [1, 2, 3, 4, 0]) {
      room.tab_shelf.selectedIndex = shelf;
      views.step(50);
    }
    room.close();
    // Time runs on for 4 seconds after closing, so that delayed work can end before the census is
    // taken.
    views.step(4000);
    return census();
  };
  // Two visits are compared with each other, not with nothing: what the first loads and keeps is
  // in both counts, while a leak grows in the second.
  expect(visit()).toEqual(visit());
  expect(warn).not.toHaveBeenCalled();
});

test('heroes are chosen by camp, and camps that are not open yet have no button', () => {
  const room = views.open(ShowRoomLayer);
  room.tab_shelf.selectedIndex = 2;
  const shown = room.box_camp.children.filter(({ visible }) => visible).map(({ name }) => name);
  expect(shown).toEqual(['btn_all', 'btn_wei', 'btn_shu', 'btn_wu', 'btn_shen', 'btn_mo']);
  const all = room.list_hero.array!.length;
  views.tap(room.box_camp.find('btn_shen')!);
  const gods = room.list_hero.array!;
  expect([gods.length > 5, gods.length < all]).toEqual([true, true]);
  const [first] = room.list_hero.cells;
  views.tap(first!);
  expect(room.list_hero.cell(0)!.img_chosen.visible).toBe(true);
});

test('chests stand in even steps whatever they ask for, and only a full one is claimed', () => {
  const { box_chests } = views.open(ShowRoomLayer);
  const told: unknown[] = [];
  const rows = [10, 20, 100, 200, 1000].map((need, index) => ({ id: index + 1, need }));
  const state = { rows, needed: (row: { need: number }) => row.need, progress: 60, claimed: [1] };
  const tell = (what: string) => (row: { id: number }) => told.push(`${what} ${row.id}`);
  showBoxBar(box_chests, state, null, tell('look'), tell('claim'));
  // Two of five steps are full, which is 0.4, and 60 is halfway from 20 to 100, which adds half a
  // step, 0.1. A plain share of 1000 would give 0.06.
  expect(box_chests.find<typeof box_chests & { value: number }>('prg_boxes')!.value).toBe(0.5);
  for (const number of [1, 2, 3]) box_chests.find(`box_${number}`)!.find('img_box')!.event('click');
  // Chest 1 is claimed and chest 3 asks for 100, so both are looked at, and at once; the claim of
  // chest 2 comes later, within the 700 ms stepped below.
  expect(told).toEqual(['look 1', 'look 3']);
  for (let ms = 0; ms < 700; ms += 20) stage.step(20);
  expect(told).toEqual(['look 1', 'look 3', 'claim 2']);
});
