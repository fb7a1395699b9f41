/*
 * Plays a test game through the campaign screen into the world map and checks two things: which
 * chapters are marked and described, and whether the game layer comes back once the map is gone.
 * The expected texts are read from the chapter table itself, so a change of wording there does not
 * break the test.
 */
import { expect, test } from 'vitest';
import { chapters } from '../../../../../content/tables/campaign/campaign';
import { campaignOf } from '../../../../../server/rules/campaign/campaign';
import { testGame } from '../../../../../tests/testGame';
import { GameData } from '../../../../core/state/GameData';
import { currentStage } from '../progress';

test('the map opens on the current chapter, marks the conquered ones, and describes any that is tapped', async () => {
  const game = await testGame('middle');
  // The stage is set on the server, so the test must wait until the client knows of stage 95
  // before it opens the map, which reads the stage once, when it is built.
  game.onServer((player) => Object.assign(campaignOf(player), { mapId: 95 }));
  await game.tap('btn_war');
  await game.until(() => currentStage()?.id === 95);
  await game.tap('NewWarLayer btnWorldMap');
  const view = await game.view('WorldMapLayer');
  // Gives the ids of the chapters whose mark of this name is visible.
  const marked = (mark: string) =>
    chapters.rows.filter(({ id }) => view.box_chapters.find(`img_${id}`)!.find(mark)!.visible).map(({ id }) => id);
  const described = () => ({ statename: view.lab_chapter.text, describe: view.lab_describe.text });

  expect(view.lab_position.text).toBe('当前位置：第95战');
  expect([marked('img_sel'), marked('img_sel2')]).toEqual([[1, 2, 3, 4], [5]]);
  expect(chapters.find(5)).toMatchObject(described());
  // 320 is half of the 640 wide panel: the map has scrolled until the current chapter stands in
  // the middle.
  expect(view.ani_fight.toStage(0, 0).x).toBe(320);

  // A tap moves the choice from 5 to 16 but leaves the conquered marks alone.
  await game.tap('WorldMapLayer img_16');
  expect([marked('img_sel'), marked('img_sel2')]).toEqual([[1, 2, 3, 4], [16]]);
  expect(chapters.find(16)).toMatchObject(described());

  await game.tap('WorldMapLayer btn_help');
  await game.see('DescribeInfoLayer');
});

test.each([
  ['WorldMapLayer close', true],
  ['btn_city', true],
  ['btn_lilian', false],
])('the game is hidden behind the map, and after a tap on %s it is shown: %s', async (way, shown) => {
  const game = await testGame('middle');
  await game.tap('btn_war');
  await game.tap('NewWarLayer btnWorldMap');
  const view = await game.view('WorldMapLayer');
  await game.until(() => !GameData.gameLayer!.visible);
  await game.tap(way);
  await game.until(() => view.destroyed);
  expect(GameData.gameLayer!.visible).toBe(shown);
});
