/*
 * Plays through the main city on a test stage: locks and signs of the buildings, badges, taps,
 * scrolling and the names by which others reach into it. Each test gets its own city from
 * testCity, prepares levels or marks, and calls enter to build the view. Time passes only where
 * step is called, so changes that need a frame are read after it.
 */
import { expect, test, vi } from 'vitest';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { lateFunctions } from '../../../../core/general/late';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { McBuildingCtrl } from './McBuildingCtrl';
import { testCity } from './testCity';

/**
 * Reads how a building looks to the player. The text counts only while the lock is visible, so an
 * open building gives an empty one whatever its label holds.
 */
const locked = (building: Node) => ({
  text: building.find('img_noopen')!.visible ? building.find('img_noopen')!.find<Label>('lab_lv')!.text : '',
  plate: building.find<Picture>('flag')!.skin.replace('view_assets/maincity/', ''),
});

// Both limits include their own number: level 20 opens 10015, and level 90 in a world of 35 opens
// 10008. At level 80 in a world of 30 both are missed, and the world's is shown.
test.each([
  [10015, 19, 1, '20级开启'],
  [10015, 20, 1, ''],
  // The world's gate is named first.
  [10008, 95, 30, '世界等级35级开启'],
  [10008, 80, 30, '世界等级35级开启'],
  [10008, 80, 40, '90级开启'],
  [10008, 90, 35, ''],
])('building %i for level %i in a world of level %i: "%s"', (id, level, worldLevel, text) => {
  // The world level is set before enter is called, so the building has it from its first drawing
  // on.
  const { enter } = testCity(level);
  GameData.gameData.game.worldLevel = worldLevel;
  expect(locked(enter().mainCtrl.getBuildingByID(id)!).text).toBe(text);
});

test('a building follows the level of the player; a tap leads inside once it is open', () => {
  const { enter, info, showView, step, stage } = testCity(19);
  const board = vi.fn();
  lateFunctions.showPromptBoard = board;
  const city = enter();
  const house = city.mainCtrl.getBuildingByID(10015)!;
  const { x, y, width, height } = house.hitArea!;
  // The point is worked out anew for each tap, because scrolling moves the building on the stage.
  const tap = () => {
    const at = house.toStage(x + width / 2, y + height / 2);
    stage.tap(at.x, at.y);
  };
  // It stands beyond the right edge.
  city.mainCtrl.panel.hScrollBar.value = 500;
  step(20);
  tap();
  // Behind the closed gate the tap brings the prompt and no view.
  expect([showView.mock.calls.length, board.mock.calls.length]).toEqual([0, 1]);
  expect(locked(house)).toEqual({ text: '20级开启', plate: 'pai_zhugongfu2.png' });
  info.level = 20;
  DataEvents.emit(GameEvent.Event_LV);
  expect(locked(house)).toEqual({ text: '', plate: 'pai_zhugongfu.png' });
  tap();
  // One call after two taps: the first has left no request behind.
  expect(showView.mock.calls).toEqual([[{ view: 'View10015' }]]);
});

test('a badge calls nobody to a closed door', () => {
  // The mark stays set throughout, so the level alone makes the difference between dark and lit.
  GameData.redTips[RedPointId.主城_主公府] = true;
  const { enter, info, step } = testCity(19);
  const plate = enter().mainCtrl.getBuildingByID(10015)!.find('flag')!;
  const isLit = () => {
    step(20);
    return plate.find('img_red')!.visible;
  };
  expect(isLit()).toBe(false);
  info.level = 20;
  DataEvents.emit(GameEvent.Event_LV);
  expect(isLit()).toBe(true);
});

test('a building grows under the finger and shrinks when it leaves', () => {
  const { enter, step, stage } = testCity();
  const house = enter().mainCtrl.getBuildingByID(10010)!;
  // The inner node is what grows; the building itself is not measured.
  const looks = house.script(McBuildingCtrl)!.buildingNode!;
  const at = house.toStage(0, -60);
  stage.pointer('down', at.x, at.y);
  step(300);
  expect(looks.scaleX).toBe(1.05);
  // The corner of the stage lies off the building, so the finger leaves without being lifted.
  stage.pointer('move', 5, 5);
  step(300);
  expect(looks.scaleY).toBe(1);
});

test('the lands slide at their own speeds, and no finger pulls them off the edge', () => {
  const { enter, step, stage } = testCity();
  const { box_near, box_mid, box_far, sv_city } = enter();
  const seen = () => [box_near, box_mid, box_far].map((land) => Math.round(land.toStage(0, 0).x));
  expect(seen()).toEqual([0, 0, 0]);
  sv_city.hScrollBar.value = sv_city.hScrollBar.max;
  step(20);
  // Each land ends flush with the right edge of the stage, which is 640 wide: a land 1000 wide
  // would start at -360.
  expect(seen()).toEqual([640 - box_near.width, 640 - box_mid.width, 640 - box_far.width]);
  stage.pointer('down', 500, 420);
  // Pulls 300 further to the left although the end is reached; the lands must stay where they
  // were.
  for (const x of [480, 400, 200]) {
    stage.pointer('move', x, 420);
    step(20);
  }
  expect(seen()).toEqual([640 - box_near.width, 640 - box_mid.width, 640 - box_far.width]);
});

test.each([
  ['left', [10006, 10010, 10011, 10012]],
  ['right', [10004, 10008, 10009, 10013, 10046]],
])('whoever is led to the %s end finds there what can be shown to him', (end, ids) => {
  const { enter, step, stage } = testCity();
  const { mainCtrl } = enter();
  const { hScrollBar } = mainCtrl.panel;
  hScrollBar.value = end === 'left' ? 0 : hScrollBar.max;
  step(20);
  for (const id of ids) {
    const house = mainCtrl.getBuildingByID(id)!;
    // Both sides of the hit area must lie on the stage, so the whole building can be tapped, not
    // just a part.
    const { x, width } = house.hitArea!;
    expect(house.toStage(x, 0).x, `${id}`).toBeGreaterThan(0);
    expect(house.toStage(x + width, 0).x, `${id}`).toBeLessThan(stage.width);
  }
});

test.each([
  [10046, 0],
  [10013, 1],
])('a tap on the name of building %i leads to it, not into the house before it', (id, end) => {
  const { enter, showView, step, stage } = testCity(100);
  const { mainCtrl } = enter();
  const { hScrollBar } = mainCtrl.panel;
  // The end is a share of the scroll range: 0 is the far left, 1 the far right.
  hScrollBar.value = end * hScrollBar.max;
  step(20);
  const plate = mainCtrl.getBuildingByID(id)!.find('flag')!;
  const { x, y } = plate.toStage(plate.width / 2, plate.height / 2);
  stage.tap(x, y);
  expect(showView.mock.calls).toEqual([[{ view: `View${id}` }]]);
});

test('others reach buildings, buttons and ways into the game through the city, once it is ready', () => {
  const { enter, showView, stage, step } = testCity();
  const complete = vi.fn();
  const city = enter();
  expect(city.inited).toBe(true);
  city.on('complete', complete, complete);
  // The city was complete before the listener came, and neither a new level nor a passing frame
  // may announce it again.
  DataEvents.emit(GameEvent.Event_LV);
  step(20);
  expect(complete).not.toHaveBeenCalled();

  const view = city.__view!;
  expect(view.img_jitan).toBe(city.mainCtrl.getBuildingByID(10006));
  // Two names stand for building 10006, so they give the very same node.
  expect(view.img_zhihuan).toBe(view.img_jitan);
  expect(view.btn_daily).toMatchObject({ name: 'btn_daily' });
  // An unknown button gives undefined instead of an error, so callers can test for it.
  expect(view.btn_nothing).toBeUndefined();
  expect(view.panel_map.contentWidth).toBeGreaterThan(stage.width);

  // The 5 does not show up in the request, while the 102 below is handed on to its view.
  view.openQTDL(5);
  view.openGYXS(102);
  view.openDaily();
  expect(showView.mock.calls).toEqual([
    [{ name: 'ActQTDLLayer', res: [Res.Png.PNG_DengLong1, Res.Png.PNG_DengLong2] }],
    ['ActGYXSLayer', 102],
    ['TaskLayer', [0]],
  ]);
});
