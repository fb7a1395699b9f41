import { expect, test } from 'vitest';
import { guideFlows } from '../../../../../../content/tables/guide';
import { heroData } from '../../../../../../content/tables/heroData';
import { GuideGachaResponse, GuideSaveRequest, PlatformUpBrokenRequest } from '../../../../../../protocol/messages';
import { Deed, doneEver } from '../../../../../../server/game/deeds';
import { campaignOf } from '../../../../../../server/rules/campaign';
import { guideOf } from '../../../../../../server/rules/guide';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import type { Node } from '../../../../../engine/nodes/node';
import { stage } from '../../../../../engine/nodes/stage';
import { followTo, namedNovice, tapFinger, toNextStep } from './testGuide';

const WHOLE_GUIDE = 120_000;
const TEAM = ['华佗', '小青', '白象精', '花木兰', '诸葛亮', '赵云'];

/** What a player would press instead of the finger: by the action, or by the step. */
const CONTROLS: Record<string, string> = {
  'op|zhaomu@0': 'building_zhaomu',
  'op|zhaomu@1': 'building_zhaomu',
  'zhaomu|zhaomu@1&1': 'SummonLayer box_normal btn_summon1',
  'zhaomu|zhaomu@2&1': 'SummonLayer box_special btn_summon1',
  100102: 'SummonShowLayer btn_ok',
  100502: 'SummonShowLayer btn_ok',
  'war|fight': 'btnFight',
  'buzhen|auto': 'BuZhenLayer btn_auto',
  'buzhen|save': 'BuZhenLayer btn_save',
  'nav|1': 'btn_hero',
  'rolebag|item@0': 'roleArray[0]',
  'role|up': 'RoleLayer btn_levelup',
  'role|wear': 'RoleLayer btn_autoequip',
  100304: 'RoleLayer close',
  'nav|2': 'btn_bag',
  'bag|type@2': 'BagLayer list_type[2]',
  'bag|item@0': 'BagLayer list_special[0]',
  'bag|mixdebris': 'JiangHunMixLayer btn_mix',
  cp: 'RewardLayer img_click',
  'op|gqreward': 'btnLvlReward',
  'gqreward|get@0': 'lst_item[0] btn_get',
  'war|getboxreward': 'boxDuration',
  100901: 'GuajiRewardLayer close',
  'op|gongfang': 'building_gongfang',
  'gongfang|mix': 'GongFangLayer btn_mix',
  'war|sweep': 'btnSweep',
  'sweep|sweep': 'SweepLayer btn_sweep',
  101202: 'GuajiRewardLayer close',
  'op|task': 'btnDaily',
  'task|taskget@0': 'TaskLayer list_array[0] btn_get',
  'op|action@2&101': 'btn_fuli',
  'action|check@0': 'ActionBgLayer list_array[0]',
  'op|qtdl': 'btn_qtdl',
  'qtdl|get': 'ActQTDLLayer btn_get',
  'firstcharge|open': 'btn_firstcharge',
  101601: 'ActCJSCLayer close',
  40100: 'btn_city',
  40101: 'building_xiantaiwudao',
  40102: 'XianTaiWuDaoLayer btn_broken',
};

function edgesOf(node: Node) {
  const { x, y, width, height } = node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height };
  const [from, to] = [node.toStage(x, y), node.toStage(x + width, y + height)];
  return { left: from.x, top: from.y, right: to.x, bottom: to.y };
}

/** What is wrong with the places of the ring and the tip. */
function misplaced(game: TestGame, step: number): string[] {
  const action = guideFlows.find(Math.floor(step / 100))!.action[step % 100]!;
  const path = CONTROLS[step] ?? CONTROLS[action]!;
  const node = game.find(path);
  if (!node) return [`${step}: "${path}" is not there`];
  const { x, y } = game.find('NewTaskExLayer ui_effect')!.childAt(0)!.toStage(0, 0);
  const [control, tip] = [edgesOf(node), edgesOf(game.find('imgTipTarget')!)];
  const faults = {
    'the ring misses': x < control.left + 8 || x > control.right - 8 || y < control.top + 8 || y > control.bottom - 8,
    'the ring is out of sight on': x < 30 || x > stage.width - 30,
    'the tip is cut off at': tip.left < 0 || tip.right > stage.width || tip.top < 0 || tip.bottom > stage.height,
    'the tip covers the ring on': tip.bottom > y - 55 && tip.top < y + 55,
  };
  return Object.entries(faults).flatMap(([fault, is]) => (is ? `${step}: ${fault} ${JSON.stringify(control)}` : []));
}

const standing = (game: TestGame) =>
  game.onServer((player) => ({
    heroes: player.roster.heroes.map(({ dataId }) => heroData.find(dataId)!.name).sort(),
    stage: campaignOf(player).mapId,
    deeds: [Deed.summon, Deed.sweep, Deed.claimIdleRewards].map((deed) => doneEver(player, deed)),
  }));

test.each([1136, 1280])(
  'at a height of %i the finger leads to a team of six and stage 6, and lies on what it presses',
  async (height) => {
    const game = await namedNovice({ height });
    const faults: string[] = [];
    await followTo(game, 0, async (step) => {
      await game.pass(300);
      faults.push(...misplaced(game, step));
    });
    expect(faults).toEqual([]);
    expect([new Set(game.toasts), game.warnings]).toEqual([new Set(['阵容保存成功']), []]);

    expect(standing(game)).toEqual({ heroes: TEAM, stage: 6, deeds: [2, 1, 1] });
    await game.pass(2100);
    expect([game.find('NewTaskExLayer'), GameData.gameGuide!.isGuiding]).toEqual([undefined, false]);
    await game.reload();
    expect(GameData.newTaskLay).toBe(null);
  },
  WHOLE_GUIDE,
);

test(
  'reloads at a hero, at what a lesson brought and in a fight give nothing twice',
  async () => {
    const game = await namedNovice();
    await followTo(game, 100101);
    await tapFinger(game);
    await game.see('SummonEffectLayer');
    await game.reload();
    expect(await toNextStep(game)).toBe(100100);

    await followTo(game, 100202);
    await tapFinger(game);
    await game.pass(3000);
    await game.tap({ x: 320, y: 1070 });
    expect(game.toasts).toContain('引导阶段不可点击');
    await game.reload();
    await game.pass(2100);
    expect(GameData.gameGuide!.isGuiding).toBe(false);
    expect(await toNextStep(game)).toBe(100300);

    for (const closing of [100604, 100901, 101202]) {
      await followTo(game, closing);
      await game.reload();
      expect(await toNextStep(game)).toBe(closing - (closing % 100) + 100);
    }
    expect(standing(game)).toEqual({ heroes: TEAM, stage: 5, deeds: [2, 1, 1] });
  },
  WHOLE_GUIDE,
);

test.each([
  ['drop', 100, 9000, 12_000],
  ['closeBeforeReply', 1, 0, 8000],
] as const)('a summon that meets "%s" gives the finger back', async (fault, times, least, most) => {
  const game = await namedNovice();
  await followTo(game, 100101);
  const since = stage.now;
  game.server.game.mischief.start(fault, { times });
  await tapFinger(game);
  game.server.game.mischief.stop();
  expect(await toNextStep(game)).toBe(100102);
  expect(stage.now - since).toBeGreaterThan(least);
  expect(stage.now - since).toBeLessThan(most);
  expect(game.received(GuideGachaResponse)).toEqual([]);
});

test('taps beside the finger or before it has arrived do nothing, and a game master may skip it all', async () => {
  const game = await namedNovice();
  await toNextStep(game);
  await game.tap({ x: 137, y: 1082 });
  expect(game.find('RoleBagLayer')).toBeUndefined();
  await game.tap('NewTaskExLayer img_click', 2);
  expect(await toNextStep(game)).toBe(100101);

  await game.tap('NewTaskExLayer btn_skip');
  expect([GameData.newTaskLay, GameData.isGuideFinish]).toEqual([null, true]);
  // As after a ten-pull.
  ServiceHub.guide.triggerGuide();
  await game.pass(500);
  expect([GameData.newTaskLay, game.find('GameGuideLayer')]).toEqual([null, undefined]);
});

test.each(['GameGuideLayer', 'SummonEffectLayer'])('log-out under %s leaves nothing behind', async (view) => {
  const game = await namedNovice();
  if (view === 'SummonEffectLayer') {
    await followTo(game, 100101);
    await tapFinger(game);
  }
  await game.see(view);
  await game.logOut();
  await game.pass(11_000);
  expect([view, 'NewTaskExLayer'].filter((name) => game.find(name))).toEqual([]);
  await game.logIn();
  expect(await toNextStep(game)).toBe(100100);
});

test('without payment the lesson of the first charge is left out', async () => {
  const game = await namedNovice();
  game.onServer((player) => {
    campaignOf(player).mapId = 5;
    guideOf(player).text = JSON.stringify({ guildid: 15 });
  });
  await game.reload();
  GameConfig.isCanPay = false;
  await followTo(game, 101502);
  await tapFinger(game);
  expect([await toNextStep(game), GameData.gameGuide!.guildid]).toEqual([101700, 18]);
});

test.each([1136, 1280])('the platform calls a guide of its own, which saves nothing and goes (%i)', async (height) => {
  const game = await testGame('all', { height });
  await game.open('XianTaiWuDaoLayer');
  for (const step of [40100, 40101, 40102]) {
    expect([await toNextStep(game), misplaced(game, step)]).toEqual([step, []]);
    await tapFinger(game);
  }
  await game.pass(500);
  expect([game.sent(PlatformUpBrokenRequest).length, game.sent(GuideSaveRequest), GameData.newTaskLay]).toEqual([
    1,
    [],
    null,
  ]);
});
