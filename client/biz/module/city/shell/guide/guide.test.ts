/*
 * Plays the guide from end to end against a game with its own server, mostly as a new player who
 * has just been named. The helpers bring the finger to a step and tap it. At each stop the tests
 * compare the finger's place with the control it stands for, and at the end they compare what the
 * server holds for the player. Around the plain run they reload, lose messages, tap elsewhere and
 * log out, and expect the same course to go on. Two more cover the guide that the platform calls.
 */
import { expect, test } from 'vitest';
import { guideFlows } from '../../../../../../content/tables/guide/guide';
import { heroData } from '../../../../../../content/tables/hero/heroData';
import type { MessageClass } from '../../../../../../protocol/codec';
import {
  ActSevenLoginDrawRewardResponse,
  ActSigninDrawRewardResponse,
  ChipCompoundResponse,
  ConquestBonusReceiveResponse,
  DailyTaskProgressBonusReceiveResponse,
  EquipementFusionResponse,
  GuideGachaResponse,
  GuideSaveRequest,
  PlatformUpBrokenRequest,
  type ResultInfo,
} from '../../../../../../protocol/messages';
import { Deed, doneEver } from '../../../../../../server/game/deeds';
import { campaignOf } from '../../../../../../server/rules/campaign/campaign';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import type { Node } from '../../../../../engine/nodes/node';
import { stage } from '../../../../../engine/nodes/stage';
import { city } from './screens';
import { followTo, namedNovice, pastTheNaming, tapFinger, toNextStep } from './testGuide';

/**
 * In milliseconds, the time limit for a test that walks through the whole guide.
 */
const WHOLE_GUIDE = 120_000;
/**
 * Kept in the order that `sort()` gives, because `standing` sorts the names before they are
 * compared. A new hero must go in at its sorted place.
 */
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
  101203: 'LevelUpLayer img_click',
  'op|task': 'btnDaily',
  'task|taskget@0': 'TaskLayer list_array[0] btn_get',
  'op|action@2&101': 'btn_fuli',
  'action|check@0': 'ActionBgLayer list_array[0]',
  'op|qtdl': 'btn_qtdl',
  'qtdl|get': 'ActQTDLLayer btn_get',
  'firstcharge|open': 'btn_firstcharge',
  101601: 'ActCJSCLayer close',
  101900: 'WarFightWinLayer btn_back',
  101901: 'LevelUpLayer img_click',
  102000: 'WarFightWinLayer btn_back',
  102001: 'LevelUpLayer img_click',
  102100: 'WarFightWinLayer btn_back',
  102101: 'LevelUpLayer img_click',
  102200: 'WarFightWinLayer btn_back',
  102300: 'WarFightWinLayer btn_back',
  40100: 'btn_city',
  40101: 'building_xiantaiwudao',
  40102: 'XianTaiWuDaoLayer btn_broken',
};
/**
 * Only controls that go by another name there are listed; the others are found by their usual
 * path.
 */
const IN_THE_EARLIER_CITY: Partial<Record<string, string>> = {
  building_zhaomu: 'img_jiusi',
  building_gongfang: 'img_gongfang',
};
/** The corners of the hand's cuff, when it is drawn back. */
const CUFF = [
  [138, 120],
  [98, 152],
] as const;

/**
 * A step's number is its flow times 100 plus the index of the action: 100102 is action 2 of flow
 * 1001.
 */
const actionOf = (step: number) => guideFlows.find(Math.floor(step / 100))!.action[step % 100]!;

/**
 * The area that takes the tap, in stage coordinates: the hit area if the node has one, else its
 * whole size. Both corners are converted, so scaling counts, but two corners are enough only for a
 * node that is not turned.
 */
function edgesOf(node: Node) {
  const { x, y, width, height } = node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height };
  const [from, to] = [node.toStage(x, y), node.toStage(x + width, y + height)];
  return { left: from.x, top: from.y, right: to.x, bottom: to.y };
}

/** What is wrong with the places of the ring and the tip. */
function misplaced(game: TestGame, step: number): string[] {
  // The step's own entry comes before that of its action, since one action can press different
  // things at different steps.
  const usual = CONTROLS[step] ?? CONTROLS[actionOf(step)]!;
  // Outside the earlier city, or for a control with no other name there, the left side is
  // undefined and the usual path stands.
  const path = (game.find('CityLayer') && IN_THE_EARLIER_CITY[usual]) ?? usual;
  const node = game.find(path);
  if (!node) return [`${step}: "${path}" is not there`];
  const { x, y } = game.find('NewTaskExLayer ui_effect')!.childAt(0)!.toStage(0, 0);
  const [control, tip] = [edgesOf(node), edgesOf(game.find('imgTipTarget')!)];
  const cuff = CUFF.map(([x, y]) => game.find('sk_hand')!.toStage(x, y));
  // Each entry is true when something is wrong. The ring must lie at least 8 inside the control:
  // one from 100 to 180 allows x from 108 to 172. The tip must keep 55 away from the ring's
  // centre: for y 500 it ends by 445 or starts from 555. Covering the control counts only when
  // that is less than 160 high, and is judged by height alone.
  const faults = {
    'the hand is cut off at': cuff.some(({ x, y }) => x < 0 || x > stage.width || y < 0 || y > stage.height),
    'the ring misses': x < control.left + 8 || x > control.right - 8 || y < control.top + 8 || y > control.bottom - 8,
    'the ring is out of sight on': x < 30 || x > stage.width - 30,
    'the tip is cut off at': tip.left < 0 || tip.right > stage.width || tip.top < 0 || tip.bottom > stage.height,
    // A building, or a board that takes a tap anywhere, has room for both.
    'the tip covers': control.bottom - control.top < 160 && tip.bottom > control.top && tip.top < control.bottom,
    'the tip covers the ring on': tip.bottom > y - 55 && tip.top < y + 55,
  };
  // Only the true entries become messages, so a well-placed step adds nothing to the list.
  return Object.entries(faults).flatMap(([fault, is]) => (is ? `${step}: ${fault} ${JSON.stringify(control)}` : []));
}

/**
 * Read on the server and not from the client's state, so it shows what was really granted. The
 * names are sorted because the order of the roster does not matter here.
 */
const standing = (game: TestGame) =>
  game.onServer((player) => ({
    heroes: player.roster.heroes.map(({ dataId }) => heroData.find(dataId)!.name).sort(),
    stage: campaignOf(player).mapId,
    deeds: [Deed.summon, Deed.sweep, Deed.claimIdleRewards].map((deed) => doneEver(player, deed)),
  }));

/**
 * The deeds are counts in the order asked for above: two summons, one sweep, one claim of idle
 * rewards.
 */
const AT_THE_END = { heroes: TEAM, stage: 6, deeds: [2, 1, 1] };

// Both stage heights, both cities and both settings for paying occur, though not in every
// combination.
test.each([
  { height: 1136, search: '', isCanPay: true },
  { height: 1280, search: '', isCanPay: true },
  { height: 1136, search: '', isCanPay: false },
  { height: 1136, search: '?oldcity', isCanPay: true },
  { height: 1280, search: '?oldcity', isCanPay: false },
])(
  'the finger leads to a team of six and stage 6, and lies on what it presses: %j',
  async ({ height, search, isCanPay }) => {
    const game = await testGame(undefined, { height, popups: true });
    // Set before the log-in, so that the game is entered with the wanted city.
    location.search = search;
    await game.logIn('novice');
    GameConfig.isCanPay = isCanPay;
    await pastTheNaming(game);
    // Faults are gathered over the whole run and checked once, so a failure lists every misplaced
    // step and not just the first.
    const faults: string[] = [];
    const segments = new Set<number | undefined>();
    await followTo(game, 0, async (step) => {
      await game.pass(300);
      faults.push(...misplaced(game, step));
      segments.add(GameData.gameGuide!.guildid);
    });
    expect(faults).toEqual([]);
    // The toasts are compared as a set: the message of a saved line-up may come several times, but
    // no other may come at all.
    expect([new Set(game.toasts), game.warnings]).toEqual([new Set(['阵容保存成功']), []]);
    // The segments 17 and 21 must be met when paying is possible and left out when it is not, with
    // the same team and stage either way.
    expect([standing(game), segments.has(17), segments.has(21)]).toEqual([AT_THE_END, isCanPay, isCanPay]);

    // The guide may have moved the map to point at a building; at the end it lies at its start
    // again.
    expect(city()!.panel_map.hScrollBar.value).toBe(0);

    await game.pass(2100);
    expect([game.find('NewTaskExLayer'), GameData.gameGuide!.isGuiding]).toEqual([undefined, false]);
    // A finished guide must not start anew at the next log-in.
    await game.reload();
    expect(GameData.newTaskLay).toBe(null);
  },
  WHOLE_GUIDE,
);

/**
 * The replies that bring the player something in a lesson. A lesson that pays through another
 * reply has to be added here, or paying twice would go unseen.
 */
const PAYING: MessageClass<{ result?: ResultInfo | null }>[] = [
  ChipCompoundResponse,
  ConquestBonusReceiveResponse,
  EquipementFusionResponse,
  DailyTaskProgressBonusReceiveResponse,
  ActSigninDrawRewardResponse,
  ActSevenLoginDrawRewardResponse,
];
/** How often each lesson has paid. */
const payments = (game: TestGame) =>
  PAYING.map((reply) => [reply.name, game.received(reply).filter(({ result }) => !result?.number).length]);

// Each step is met at least twice. The first time the page is reloaded, and only when the step
// comes back is the finger tapped. A reward that was granted again after a reload would show in
// the payments.
test(
  'a reload at every step leads to the same end, with nothing twice',
  async () => {
    const game = await namedNovice({ popups: true });
    const reloaded = new Set<number>();
    // Step 0 means that no further step came, which ends the walk.
    for (let step = await toNextStep(game); step !== 0; step = await toNextStep(game)) {
      if (reloaded.has(step)) {
        expect(misplaced(game, step)).toEqual([]);
        await tapFinger(game);
      } else {
        reloaded.add(step);
        await game.reload();
      }
    }
    // What a reload has closed is not pointed at again: the new level under a victory or a sweep.
    const steps = guideFlows.rows.flatMap(({ action }) => action.filter((_, i) => action[i - 1] !== 'cp'));
    // An action that follows `cp` is not counted, for the reason above. A flow of a, cp, b, c
    // counts three steps: a, cp and c.
    expect(reloaded.size).toBe(steps.length);
    expect([standing(game), new Set(game.toasts)]).toEqual([AT_THE_END, new Set(['阵容保存成功'])]);
    // Exactly one success for each kind of reply: 0 would be a lesson that was skipped, 2 one that
    // paid again.
    expect(payments(game)).toEqual(PAYING.map(({ name }) => [name, 1]));
  },
  3 * WHOLE_GUIDE,
);

test(
  'a reload at a hero, in a fight and on a victory screen goes on with the finger',
  async () => {
    // The first reload falls while the hero is being presented, before the flow is done, so the
    // finger returns to the first step of that flow.
    const game = await namedNovice({ popups: true });
    await followTo(game, 100101);
    await tapFinger(game);
    await game.see('SummonEffectLayer');
    await game.reload();
    expect(await toNextStep(game)).toBe(100100);

    await followTo(game, 100202);
    await tapFinger(game);
    await game.pass(3000);
    // A place away from the finger during the fight: the tap is refused with a message.
    await game.tap({ x: 320, y: 1070 });
    expect(game.toasts).toContain('引导阶段不可点击');
    await game.reload();
    await game.pass(2100);
    expect(GameData.gameGuide!.isGuiding).toBe(false);
    // After the reload the fight runs on without the finger, which comes back on the victory
    // screen with stage 2 reached.
    expect([await toNextStep(game), standing(game).stage]).toEqual([101900, 2]);
    expect(misplaced(game, 101900)).toEqual([]);

    // This time the reload comes when the victory is already on the screen. The win has been
    // counted, so stage 4 stands and the guide goes straight on to the next flow.
    await followTo(game, 100702);
    await tapFinger(game);
    await game.see('WarFightWinLayer', 60_000);
    await game.reload();
    expect([await toNextStep(game), standing(game).stage]).toEqual([100800, 4]);
    await followTo(game);
    expect(standing(game)).toEqual(AT_THE_END);
  },
  WHOLE_GUIDE,
);

// Each step fails once at its first tap and works at the second. A step that did not offer the
// finger again after a failure would stop the walk.
test.each(['unknownResult', 'closeBeforeReply'] as const)(
  'with "%s" at the first tap on every step, the finger still comes',
  async (fault) => {
    const game = await namedNovice();
    const met = new Set<number>();
    await followTo(game, 0, (step) => {
      // A step may send nothing and leave its fault unused; it is cleared here so that it does not
      // strike a later step.
      game.server.game.mischief.stop();
      // A fight that does not begin leaves no overlay, and the player free to begin it.
      if (!met.has(step) && actionOf(step) !== 'buzhen|save') game.server.game.mischief.start(fault, { times: 1 });
      met.add(step);
    });
    // Only the team and the stage are compared. The counts of deeds are left out.
    expect(standing(game)).toMatchObject({ heroes: TEAM, stage: 6 });
  },
  WHOLE_GUIDE,
);

// The two losses look alike to the client but not to the server: with a lost request the draw has
// not been made, with a lost reply it has. In both cases one reply must arrive and one hero be
// added.
test.each(['request', 'reply'])('a summon whose %s is lost brings its hero once, and is shown', async (lost) => {
  const game = await namedNovice();
  await followTo(game, 100101);
  if (lost === 'request') {
    // Tapped directly, with the connection cut as the very next thing, before the request can get
    // through.
    const { x, y } = game.find('NewTaskExLayer ui_effect')!.toStage(0, 0);
    stage.tap(x, y);
    await game.cut();
  } else {
    // Replies are dropped only around this tap, so what the client does to recover works again.
    game.server.game.mischief.start('drop');
    await tapFinger(game);
    game.server.game.mischief.stop();
  }
  expect([await toNextStep(game), game.received(GuideGachaResponse).length]).toEqual([100102, 1]);
  expect(standing(game).heroes).toEqual(['华佗', '小青', '花木兰', '赵云']);
});

test('taps beside the finger or before it has arrived do nothing, and a game master may skip it all', async () => {
  const game = await namedNovice();
  await toNextStep(game);
  // Beside the finger, which points elsewhere at this step; the hero list must stay closed.
  await game.tap({ x: 137, y: 1082 });
  expect(game.find('RoleBagLayer')).toBeUndefined();
  await game.tap('NewTaskExLayer img_click', 2);
  expect(await toNextStep(game)).toBe(100101);

  await game.tap('NewTaskExLayer btn_skip');
  // Skipping removes the finger at once and marks the guide as finished.
  expect([GameData.newTaskLay, GameData.isGuideFinish]).toEqual([null, true]);
  // As after a ten-pull.
  ServiceHub.guide.triggerGuide();
  // Half a second gives the trigger time to act, so that the absence of finger and dialogue means
  // something.
  await game.pass(500);
  expect([GameData.newTaskLay, game.find('GameGuideLayer')]).toEqual([null, undefined]);
});

// At these steps a tap on a free place closes the view and counts as the step, while a tap on
// another button is held back.
test(
  'what says that any tap closes it keeps its word under the finger, but its buttons wait',
  async () => {
    const game = await namedNovice();
    await followTo(game, 101900);
    const next = game.find('WarFightWinLayer btn_next')!;
    // Close to the right end of the button, 20 inside its edge, to hit the button and not the
    // finger's own target.
    await game.tap(next.toStage(next.width - 20, next.height / 2));
    expect(await toNextStep(game)).toBe(101900);
    // The same free place twice: the first tap closes the victory and brings 101901, the second
    // closes the new level and leads to 100300.
    for (const step of [101901, 100300]) {
      await game.tap({ x: 30, y: 500 });
      expect(await toNextStep(game)).toBe(step);
    }
  },
  WHOLE_GUIDE,
);

test.each(['GameGuideLayer', 'SummonEffectLayer'])('log-out under %s leaves nothing behind', async (view) => {
  const game = await namedNovice();
  if (view === 'SummonEffectLayer') {
    await followTo(game, 100101);
    await tapFinger(game);
  }
  await game.see(view);
  await game.logOut();
  // Longer than the ten seconds after which a dialogue moves on by itself, so a timer that
  // outlived the log-out would have fired by now.
  await game.pass(11_000);
  expect([view, 'NewTaskExLayer'].filter((name) => game.find(name))).toEqual([]);
  await game.logIn();
  expect(await toNextStep(game)).toBe(100100);
});

// An account that already has everything still gets these three steps when it opens the platform.
// The one request to break through is sent, but no progress of the guide is saved.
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

test('in the earlier city, which has no platform, that step is tapped in the middle', async () => {
  const game = await testGame();
  location.search = '?oldcity';
  await game.logIn('all');
  await game.open('XianTaiWuDaoLayer');
  await followTo(game, 40101);
  // The centre of a stage of 640 by 1136, taken when there is no building to point at.
  expect(game.find('NewTaskExLayer ui_effect')!.childAt(0)!.toStage(0, 0)).toMatchObject({ x: 320, y: 568 });
  await followTo(game, 40102);
  await tapFinger(game);
  expect(game.sent(PlatformUpBrokenRequest)).toHaveLength(1);
});
