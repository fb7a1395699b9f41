/*
 * Plays the tower through its real views against a test server and checks what the player sees,
 * owns and is told. Each test starts an account, sets its passed floor where that matters, and
 * then taps its way by view and part names. Goods are compared before and after on the server, so
 * a reward paid twice or a wrong price would show.
 */
import { expect, test } from 'vitest';
import { floorRewards, floors, TOP_FLOOR, towerGifts } from '../../../../content/tables/trial/tower';
import { diamonds, type ItemValue } from '../../../../content/tables/values';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { TowerChanllengeExecuteRequest } from '../../../../protocol/messages';
import { daily } from '../../../../server/game/time/periods';
import { owned } from '../../../../server/rules/goods/goods';
import { passFloor } from '../../../../server/rules/trial/tower';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';
import { ServiceHub } from '../../../core/hub/ServiceHub';

type Game = Awaited<ReturnType<typeof testGame>>;

const TOWER = 'XiuLianTaLayer';
const DETAIL = 'XiuLianTaDetailLayer';
const GIFTS = 'XiuLianTaZhuliGiftLayer';
const A_FIGHT = 180_000;
/**
 * The index in the list, by the same reckoning as placeOf in the view: the roof is at 0, the top
 * floor at 1 and floor 1 at TOP_FLOOR.
 */
const floor = (level: number) => `${TOWER} list_floor[${TOP_FLOOR + 1 - level}]`;
/**
 * Counts on the server's side, not by what the client shows.
 */
const held = (game: Game, { type, id }: ItemValue) => game.onServer((player) => owned(player, type, id));

async function atTower(passed?: number) {
  const game = await testGame('middle');
  // Compared with undefined because 0 is a real wish: it puts the account before the first floor.
  // Without a number the account keeps its own progress, which is floor 42 for 'middle'.
  if (passed !== undefined) game.onServer((player) => passFloor(player, passed));
  await game.open(TOWER);
  await game.pass(500);
  return game;
}
/**
 * Waits until the reward view is gone, so that the next tap does not meet it.
 */
async function closeRewards(game: Game) {
  await game.tap('RewardLayer img_click');
  await game.seeNoMore('RewardLayer');
  await game.pass(300);
}

test('a floor is fought from its formation, resumed after a reload, paid once, and watched again', async () => {
  const game = await atTower(0);
  const prize = floors.find(1)!.rewardValue[1]!;
  const before = held(game, prize);
  // With nothing passed no floor has the passed level, so no sweep button shows.
  expect(game.find(`${TOWER} btn_sweep`)).toBeUndefined();
  const tower = await game.view(TOWER);
  // These levels fall on the gate, the storey above it and the roof, none of which can be fought.
  expect([-1, 0, TOP_FLOOR + 1].map((level) => tower.challengeLevel(level))).toEqual([false, false, false]);
  // Floor 2 is still locked, so its plate opens nothing.
  await game.tap(`${floor(2)} img_plate`);
  expect(game.find(DETAIL)).toBeUndefined();

  await game.tap(`${floor(1)} btn_fight`);
  await game.tap('BuZhenLayer btn_save');
  await game.see('XiuLianTaFightLayer boxTotalDamage');
  await game.reload();
  // Nothing but the tower is opened after the reload; its first state finds the running fight and
  // shows it.
  ServiceHub.ui.linkGo(TOWER);
  await game.see('XiuLianTaFightLayer');
  await game.until(() => game.find('XiuLianTaWinLayer') !== undefined, A_FIGHT);
  await game.tap('XiuLianTaWinLayer img_click');
  await game.see(`${floor(2)} btn_fight`);
  // The prize has come once, although the fight was opened twice.
  expect(held(game, prize)).toBe(before + prize.count);

  await game.tap(`${floor(1)} img_plate`);
  expect(game.text(`${DETAIL} lab_bestTime`)).toMatch(/\n\d+回合$/);
  await game.tap(`${DETAIL} btn_log`);
  // Index 1 exists only if the floor has both records; it is the one with the least power.
  await game.tap('XiuLianTaLogLayer list_log[1] btn_look');
  await game.tap('ReplayLayer btnSpeedup');
});

test("the day's match-3 phase opens the quick challenge, which goes straight into the fight and passes the floor", async () => {
  const game = await atTower(0);
  await game.tap(`${floor(1)} img_plate`);
  expect([game.find(`${DETAIL} btn_quick`), game.text(`${DETAIL} lab_tip`)]).toEqual([
    undefined,
    '挑战成功后可进行扫荡',
  ]);
  await game.tap(`${DETAIL} close`);
  await game.seeNoMore(DETAIL);

  // Set on the server behind the client's back, so the tower has to ask again before the detail
  // view can offer the quick challenge.
  game.onServer((player) =>
    Object.assign(
      player.doc('charge', () => ({}), daily),
      { gains: { 0: 3 } },
    ),
  );
  (await game.view(TOWER)).sendCmd();
  await game.settle();
  await game.tap(`${floor(1)} img_plate`);
  await game.tap(`${DETAIL} btn_quick`);
  await game.see('XiuLianTaFightLayer');
  await game.see('XiuLianTaWinLayer', A_FIGHT);
  await game.tap('XiuLianTaWinLayer img_click');
  await game.see(`${floor(2)} btn_fight`);
  // The quick way does without this request, which tells it from the usual fight.
  expect(game.sent(TowerChanllengeExecuteRequest)).toEqual([]);
});

test('two sweeps are free, further ones are bought until none is left, and midnight brings them back', async () => {
  const game = await atTower();
  const prize = floors.find(42)!.rewardValue[2]!;
  const [prizes, gems] = [held(game, prize), held(game, diamonds(0))];
  const sweep = async () => {
    await game.tap(`${floor(42)} btn_sweep`);
    await closeRewards(game);
  };
  expect(getIsRed(RedPointId.主城_修炼塔建筑)).toBe(true);
  await sweep();
  expect(game.text(`${floor(42)} lab_sweep`)).toBe('可扫荡1次');
  await sweep();
  expect(getIsRed(RedPointId.主城_修炼塔建筑)).toBe(false);
  // The free sweeps are used up, so the label changes from a number of sweeps to the price of the
  // next.
  expect(game.text(`${floor(42)} lab_sweep`)).toBe('30 扫荡');
  expect(game.text(`${TOWER} lab_buytimes`)).toBe('2');

  await game.tap(`${TOWER} btn_addtimes`);
  await game.tap('PromptBoardLayer btn_ok');
  expect(game.text(`${TOWER} lab_times`)).toBe('1');
  await sweep();
  await game.tap(`${floor(42)} img_plate`);
  // The first purchase cost 30 and the second costs 50. This button buys and sweeps in one tap.
  expect(game.text(`${DETAIL} btn_sweep lab_text`)).toBe('50扫荡');
  await game.tap(`${DETAIL} btn_sweep`);
  await closeRewards(game);
  // Four sweeps, two of them free, and 30 + 50 = 80 gems.
  expect([held(game, prize), held(game, diamonds(0))]).toEqual([prizes + 4 * prize.count, gems - 80]);

  // With nothing free and nothing to buy the tag goes but the button stays, so that the tap can
  // tell why.
  expect(game.find(`${floor(42)} box_sweep`)).toBeUndefined();
  await game.tap(`${floor(42)} btn_sweep`);
  await game.tap(`${TOWER} btn_addtimes`);
  expect(game.toasts.slice(-2)).toEqual(['今日扫荡次数已达上限', '购买次数已达上限']);
  await game.leap('day');
  // The counter comes back by itself, without the tower being opened again.
  await game.until(() => game.text(`${TOWER} lab_times`) === '2');
  expect(getIsRed(RedPointId.主城_修炼塔建筑)).toBe(true);
});

test('at the top the last floor is swept and not fought, and the last reward and gift take their buttons away', async () => {
  const game = await testGame('all');
  game.onServer((player) => passFloor(player, TOP_FLOOR));
  await game.open(TOWER);
  await game.see(`${floor(TOP_FLOOR)} btn_sweep`);
  // The top floor is faced but already passed, so canFight is false on each floor.
  expect(game.find(`${TOWER} btn_fight`)).toBeUndefined();

  await game.tap(`${TOWER} btn_task`);
  for (const { itemValue } of floorRewards.rows.slice(-3)) {
    const before = held(game, itemValue[1]!);
    // The first cell each time: the loop goes through the last three rewards in table order, and
    // one that is claimed gives up its place at the front.
    await game.tap('XiuLianTaRewardLayer lst_item[0] btn_get');
    await closeRewards(game);
    expect(held(game, itemValue[1]!)).toBe(before + itemValue[1]!.count);
  }
  await game.tap('XiuLianTaRewardLayer close');
  expect(game.find(`${TOWER} btn_task`)).toBeUndefined();
  expect(getIsRed(RedPointId.主城_修炼塔_常规目标)).toBe(false);

  await game.tap(`${TOWER} btn_gift`);
  for (const { id, currentprice } of towerGifts.rows.slice(-2)) {
    const before = held(game, diamonds(0));
    // Ids count from 1 without a gap, so a gift stands at its id less one.
    await game.tap(`${GIFTS} list_gift[${id - 1}] btn_buy`);
    await closeRewards(game);
    await game.see(`${GIFTS} list_gift[${id - 1}] img_purchased`);
    expect(held(game, diamonds(0))).toBe(before - currentprice);
  }
  // The last two were all that was missing, and with every gift bought the tower hides the button.
  expect(game.find(`${TOWER} btn_gift`)).toBeUndefined();
});
