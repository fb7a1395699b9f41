/*
 * Plays the artifact screens in a test game that has both a client and a server, by tapping nodes
 * found by path and comparing what they show. The chain of tasks is worked through from the
 * account "middle", while the tests of raising artifacts start from "rich". Where a test needs
 * deeds or goods, onServer puts them in directly. The expected names and numbers come from the
 * game's content, so changes to that content can fail these tests.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { CHAIN_TASK, Goal, tasks } from '../../../../../content/tables/tasks';
import { RewardType } from '../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../protocol/kinds';
import {
  FormatInfoRequest,
  FormatSaveRequest,
  NiuBeeActiveRequest,
  NiuBeeRequest,
  ShenqiRecord,
} from '../../../../../protocol/messages';
import { did } from '../../../../../server/game/deeds';
import { testGame } from '../../../../../tests/testGame';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { Label } from '../../../../engine/text/label';
import { MainMenuBtnType } from '../../../../ui/helper/mainMenu';
import { ShenqiMgr } from './ShenqiMgr';
import { entriesOf } from './shenqiTables';

type Levels = Partial<Record<'star' | 'strong' | 'forging' | 'talent', number>>;

const TASKS = 'ShenQiLayer img_lock img_task list_task';

test('the tasks of the chain win its artifacts one by one, and the last one opens their cultivation', async () => {
  const game = await testGame('middle');
  const shown = () => game.text('ShenQiLayer lab_shenqiname');
  // The index is the task's row in the list on screen. Pass wins when the task completes an
  // artifact: the view that presents it then has to be checked and closed before the next tap.
  const claim = async (index: number, wins?: string) => {
    await game.tap(`${TASKS}[${index}] btn_get`);
    await game.tap('RewardLayer img_click');
    if (!wins) return;
    expect(game.text('ShenQiEffectLayer lab_name')).toBe(wins);
    await game.tap('ShenQiEffectLayer img_click');
  };
  await game.tap('MainMenuLayer btn_weapon');
  expect(shown()).toBe('盘古斧');
  expect([0, 1].map((index) => game.text(`${TASKS}[${index}] lab_title`))).toEqual([
    '在野外到达第30战',
    '挑战镇妖塔5次（0/5）',
  ]);
  // Leafing to another artifact leaves the same tasks in the list, and claiming one brings the
  // view back to the artifact in progress.
  await game.tap('ShenQiLayer btn_right', 3);
  expect([shown(), game.text(`${TASKS}[1] lab_title`)]).toEqual(['炼妖壶', '挑战镇妖塔5次（0/5）']);
  await claim(0);
  expect(shown()).toBe('盘古斧');
  await claim(3);
  // Tasks 0 and 3 are claimed and the other two are not done yet, so nothing is left to collect
  // and the red point must go.
  await game.seeNoMore('MainMenuLayer btn_weapon img_red');

  await game.tap('ShenQiLayer btn_left');
  await game.tap('ShenQiLayer img_complete btn_war');
  await game.seeNoMore('ShenQiLayer');
  await game.tap('MainMenuLayer btn_weapon');
  await game.tap('MainMenuLayer btn_bag');
  expect((await game.view('MainMenuLayer')).curBtn?.btnType).toBe(MainMenuBtnType.TYPE_背包);

  // Counts as 200 deeds of each kind without playing them, far beyond the 5 tower fights that the
  // second task wants.
  game.onServer((player) => {
    for (const goal of [Goal.fightTower, Goal.raiseHeroes, Goal.fightDungeons, Goal.fuseEquipment])
      did(player, goal, 200);
  });
  await game.see('MainMenuLayer btn_weapon img_red');
  await game.tap('MainMenuLayer btn_weapon');
  // With 0 and 3 claimed above, tasks 1 and 2 complete the first four, so the second of them wins
  // the artifact. The next four win another, and the chain does not count as passed while the last
  // of them is open.
  await claim(1);
  await claim(2, '盘古斧');
  for (const index of [0, 1, 2]) await claim(index);
  expect(ServiceHub.shenqi.isPassWeaponTask()).toBe(false);
  await claim(3, '炼妖壶');
  await game.see('ShenQiLayer list_shenqi');
  await game.see('MainMenuLayer btn_culture');
  const view = await game.view('ShenQiLayer');
  expect([shown(), view.sk_shenqi.gray, view.sk_shenqi.isPlaying]).toEqual(['炼妖壶', false, true]);

  await game.logOut();
  // The progress is a static field and would outlive the player's session if logging out did not
  // clear it.
  expect(ServiceHub.shenqi.isPassWeaponTask()).toBe(false);
});

test('the campaign leads to the chain, and each kind of its tasks to where it is done', async () => {
  const game = await testGame('middle');
  // Later tasks replace earlier ones with the same linktype in the map, so a destination is tried
  // once, with its last task.
  const kinds = new Map(tasks.rows.filter(({ type }) => type === CHAIN_TASK).map((task) => [task.linktype, task]));
  await game.tap('MainMenuLayer btn_war');
  await game.tap('btnShenqi');
  await game.see(TASKS);
  for (const [place, task] of kinds) {
    // The previous task has left its destination open, so the next one starts from a reloaded
    // game.
    await game.reload();
    (await game.open('ShenQiLayer')).ButtonGoTask(task);
    // The link type WarLayer opens a view of another name; for the other kinds the two agree.
    await game.see(place === 'WarLayer' ? 'NewWarLayer' : place);
    await game.seeNoMore('ShenQiLayer');
  }
});

test("a shard's detail leads to the artifacts once the chain is passed", async () => {
  const game = await testGame('rich');
  await game.open('JiangHunMixLayer', [{ type: RewardType.TYPE_神器碎片, id: 1 }, true]);
  await game.tap('JiangHunMixLayer btn_use');
  await game.tap('ShenQiLayer btn_atlas');
  await game.see('ShenQiFettersLayer box_chart');
});

test('the strip follows activation and formation without asking again, and the detail shows what is raised', async () => {
  const game = await testGame('rich');
  await game.see('MainMenuLayer btn_culture img_red');
  await game.tap('MainMenuLayer btn_culture');
  await game.tap('MainMenuLayer btn_weapon2');
  const names = () => [0, 1, 2].map((index) => game.text(`ShenQiLayer list_shenqi[${index}] lab_name`));
  await game.see('ShenQiLayer list_shenqi');
  // Counted once the strip is on screen, so the comparison below catches just the requests caused
  // by the activation and the new formation.
  const asked = game.sent(NiuBeeRequest).length;
  expect(names()).toEqual(['芭蕉扇', '轩辕剑', '昆仑镜']);
  await game.see('ShenQiLayer img_active');

  await game.ask(NiuBeeActiveRequest, { dataId: 13 });
  const { format } = await game.ask(FormatInfoRequest, { type: FormatType.NORMAL });
  // A formation refers to an artifact by the letter n and its id, so the newly activated 13 is
  // entered as n13. The strip then begins with a new name, and the two that led it move down by
  // one.
  await game.ask(FormatSaveRequest, { type: FormatType.NORMAL, format: { ...format, NB1: 'n13', NB3: 'n3' } });
  expect(names()).toEqual(['东皇钟', '芭蕉扇', '轩辕剑']);
  expect(game.sent(NiuBeeRequest)).toHaveLength(asked);

  await game.tap('ShenQiLayer box_shown img_icon');
  const line = (path: string) => game.text(`ShenQiInfoLayer ${path}`);
  // The parts add up to 728 + 560 + 300 + 120 = 1708.
  expect([line('lab_score'), line('list_attribute[0] lab_value'), line('list_attribute[0] lab_added')]).toEqual([
    `评分:${728 + 20 * 28 + 300 + 120}`,
    '攻击: 182',
    '(强化+140)',
  ]);
  // The first talent is expected in green and the two later ones in grey. The spaces at the end of
  // the first two texts are part of the comparison.
  const talents = [0, 3, 4].map((index) => game.find<Label>(`ShenQiInfoLayer list_talent[${index}] lab_attribute`)!);
  expect(talents.map(({ text, color }) => [text, color])).toEqual([
    ['生命+240  ', '#21a62a'],
    ['速度+3  ', '#909090'],
    ['装备时,战斗期间仙族攻击+6%', '#909090'],
  ]);
});

test('a red point needs a next step, the level for it and its cost', async () => {
  const game = await testGame('rich');
  const { ACTIVE, UP, STAR, FORGING, TALENT } = ShenqiMgr.RED_POINT_TYPE;
  // Builds artifact 1 with one star, unless the levels given say otherwise.
  const entry = (levels: Levels) => entriesOf([ShenqiRecord.of({ dataId: 1, star: 1, ...levels })])[0]!;
  // One digit for each kind in the order of the list, 1 for a lit point: 11011 means that all but
  // STAR are lit.
  const lit = (levels: Levels) =>
    [ACTIVE, UP, STAR, FORGING, TALENT].map((kind) => +ShenqiMgr.getWeaponRed(entry(levels), kind)).join('');
  // Strong 4 is too low for the points of forging and talent, and 5 lights both. Strong 9 does not
  // light them again once forging and talent are at 1, and at the levels of the last case no step
  // is left at all.
  expect(lit({ strong: 4 })).toBe('11100');
  expect(lit({ strong: 5, star: 5 })).toBe('11011');
  expect(lit({ strong: 9, forging: 1, talent: 1 })).toBe('11100');
  expect(lit({ strong: 50, star: 6, forging: 10, talent: 5 })).toBe('00000');
  // Ten flames pay for the first forging step but not for the second. Strong is at 50 in both
  // cases, which allows forging up to 10, so the cost alone makes the difference.
  game.onServer(({ bag }) => {
    bag[RewardType.TYPE_ITEM]![Item.forgingFlame] = 10;
  });
  // The red point is worked out on the client, so the changed bag has to arrive there first.
  await game.settle();
  expect([0, 1].map((forging) => ShenqiMgr.getWeaponRed(entry({ strong: 50, forging }), FORGING))).toEqual([
    true,
    false,
  ]);
  // The values fit one forging level for every full 5 of strong: 9 still gives 1, and 10 gives 2.
  expect([0, 9, 10, 50].map((strong) => ShenqiMgr.getForgingMaxLv({ strong }))).toEqual([0, 1, 2, 10]);
});
