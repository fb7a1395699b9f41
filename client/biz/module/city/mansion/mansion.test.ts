/*
 * Plays the mansion from the player's side against a test game with its own server. `mansion`
 * prepares the account and opens the view; the tests then tap and drag nodes by view name and
 * path, and compare labels, toasts and messages. Some also reach into the server, to change the
 * player while the view is open or to see what he received.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { heroData } from '../../../../../content/tables/hero/heroData';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  OfficeHeroChangeResponse,
  OfficeSummonRequest,
  OfficeSuperConscriptRequest,
  OfficeUIResponse,
} from '../../../../../protocol/messages';
import type { Player } from '../../../../../server/game/player';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { campOf } from '../../../../core/general/heroes/heroes';
import { getIsRed } from '../../../../core/general/redPoints';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

const VIEW = 'ZhuGongFuLayer';
const SUPER = 'XianBoSuanGuaLayer';
const { TYPE_ITEM, TYPE_仙石, TYPE_招贤积分 } = RewardType;

const texts = (game: TestGame, ...names: string[]) => names.map((name) => game.text(`${VIEW} ${name}`));
/**
 * In the order token, stone, points, fairy stone; the tests below pick single amounts by these
 * positions.
 */
const amounts = (game: TestGame) => texts(game, 'lab_token', 'lab_stone', 'lab_points', 'lab_fairyStone');

/**
 * The player has to exist before `arrange` can change him, hence the login first. The reload then
 * makes the client start from the arranged state.
 */
async function mansion(account: string, arrange: (player: Player) => unknown = () => {}): Promise<TestGame> {
  const game = await testGame(account);
  game.onServer(arrange);
  await game.reload();
  await game.open(VIEW);
  return game;
}

test('the last token recruits from the chosen camp, and the red point goes out', async () => {
  const game = await mansion('middle', ({ bag, purse }) => {
    Object.assign(bag[TYPE_ITEM]!, { [Item.campToken]: 1, [Item.conversionStone]: 5 });
    Object.assign(purse, { [TYPE_仙石]: 0, [TYPE_招贤积分]: 0 });
  });
  await game.tap(`${VIEW} btn_recruit`);
  expect([game.toasts.at(-1), ...texts(game, 'btn_recruit lab_text')]).toEqual(['请先选择种族', '登坛望远']);

  await game.tap(`${VIEW} box_cards[3] img_icon`);
  await game.tap(`${VIEW} btn_recruit`);
  // Neither of the two taps so far has cost anything: the token is still there and the red point
  // still lit.
  expect([amounts(game), getIsRed(RedPointId.主城_主公府)]).toEqual([['1', '5', '0', '0'], true]);

  await game.tap(`${VIEW} box_cards[0] img_icon`);
  expect(texts(game, 'btn_recruit lab_text')).toEqual(['1 寻觅英雄']);
  await game.tap(`${VIEW} btn_recruit`);
  await game.see('RewardLayer');
  // Three taps on the button, but two requests. The card at position 0 asks for type 2, so a
  // position is not a type.
  expect(game.sent(OfficeSummonRequest).map(({ type }) => type)).toEqual([-1, 2]);
  // The recruitment took the token and brought 30 stones (5 + 30 = 35), 1 point and 50 fairy
  // stones. Without a token the red point goes out.
  expect([amounts(game), getIsRed(RedPointId.主城_主公府)]).toEqual([['0', '35', '1', '50'], false]);
});

test('a preview lists the pool of its card, and the amounts follow what happens elsewhere', async () => {
  const game = await mansion('middle');
  // Each entry gives a card's position and the expected number of heroes with 4 and with 5 stars.
  // The card at 3 has an empty pool.
  for (const [position, counts] of [
    [4, [12, 56]],
    [3, [0, 0]],
  ] as const) {
    await game.tap(`${VIEW} box_cards[${position}] btn_preview`);
    const { list_star4, list_star5 } = await game.view('BaiJiangYuLanLayer');
    expect([list_star4.cells.length, list_star5.cells.length]).toEqual(counts);
    // A tap at the edge of the screen closes the preview. The next round waits until it is gone,
    // as it must reach the cards again.
    await game.tap({ x: 4, y: 600 });
    await game.seeNoMore('BaiJiangYuLanLayer');
  }
  // Changed on the server with the view open and no reload, so `until` waits for the news to reach
  // the label.
  game.onServer(({ purse }) => Object.assign(purse, { [TYPE_招贤积分]: 7 }));
  await game.until(() => amounts(game)[2] === '7');
  game.onServer(({ bag }) => Object.assign(bag[TYPE_ITEM]!, { [Item.conversionStone]: 8 }));
  await game.until(() => amounts(game)[1] === '8');
  for (const [button, shop] of [
    ['btn_exchange', 'SjdhShopLayer'],
    ['btn_samsara', 'LunhuiShopLayer'],
  ] as const) {
    await game.tap(`${VIEW} ${button}`);
    (await game.view(shop)).close();
  }
});

test('the list of heroes grows at its end, or with a camp', async () => {
  const game = await mansion('rich');
  await game.tap(`${VIEW} btn_tab2`);
  const { list_hero } = await game.view(VIEW);
  const { heros } = game.received(OfficeUIResponse)[0]!;
  // The limit `SHOWN_AT_FIRST`, which makes three rows of five.
  expect(list_hero.array).toHaveLength(15);
  // Dragging up by 170 reaches the end of the three rows and so brings in the rest.
  await game.drag(list_hero.toStage(250, 180), list_hero.toStage(250, 10));
  expect(list_hero.array).toHaveLength(heros.length);
  // The button at position 2 stands for camp 2, since position 0 is the one for all camps.
  await game.tap(`${VIEW} box_camp[2]`);
  expect(list_hero.array).toHaveLength(heros.filter(({ dataId }) => campOf(dataId) === 2).length);
});

test('a hero of the formation: convert, cancel, convert again, log in again and confirm', async () => {
  let code = '';
  const game = await mansion('rich', ({ roster, formats }) => {
    const hero = roster.heroes.findLast(({ dataId, star }) => dataId === 2140105 && star === 5)!;
    code = hero.code;
    // Leaves the hero alone in the first formation. The taps below count on him as the first cell
    // of the list.
    Object.assign(Object.values(formats)[0]!, { FU: code, FM: '', FD: '', BU: '', BM: '', BD: '' });
  });
  // The form is drawn by the server, so the expected name is read from its latest answer.
  const drawn = () => game.received(OfficeHeroChangeResponse).at(-1)!.target;
  await game.tap(`${VIEW} btn_tab2`);
  await game.tap(`${VIEW} btn_change`);
  expect(game.toasts.at(-1)).toBe('请先放入想要置换的英雄');
  await game.tap(`${VIEW} list_hero[0] img_bg`);
  expect(texts(game, 'labNameLeft', 'labNameRight', 'btn_change lab_text')).toEqual(['关羽', '？？？', '100 置换']);

  await game.tap(`${VIEW} btn_change`, 2);
  expect(texts(game, 'labNameRight', 'lab_stone')).toEqual([heroData.find(drawn())!.name, '4900']);
  await game.tap(`${VIEW} btn_cancel`);
  expect([game.toasts.at(-1), ...texts(game, 'labNameRight')]).toEqual(['置换取消', '？？？']);

  await game.tap(`${VIEW} btn_change`);
  const { id, name } = heroData.find(drawn())!;
  // The second conversion is left undecided. After the reload the client has no selection, so the
  // page must restore both heroes from the server's answer.
  await game.reload();
  const view = await game.open(VIEW, [1]);
  await game.see(`${VIEW} btn_ok`);
  // From 4900 to 4800: the second conversion cost 100 again, and the cancel had given nothing
  // back.
  expect(texts(game, 'labNameLeft', 'labNameRight', 'lab_stone')).toEqual(['关羽', name, '4800']);
  await game.tap(`${VIEW} box_figure`);
  (await game.view('RoleShowInfoLayer')).close();
  await game.tap(`${VIEW} btn_ok`);
  // Success clears the selection, so the left place is empty again.
  expect([game.toasts.at(-1), view.boxLeft.visible]).toEqual(['置换成功', false]);
  expect(view.list_hero.array![0]).toMatchObject({ code, dataId: id });
  // The formation finds the hero under his old code, now with the new form.
  expect(ServiceHub.player.info.getHeroInFormat(code)?.dataId).toBe(id);
});

test('the super summon asks for the VIP level', async () => {
  const game = await mansion('middle');
  await game.tap(`${VIEW} btn_super`);
  await game.tap(`${SUPER} box_cards[0] img_icon`);
  await game.tap(`${SUPER} btn_summon`);
  // The refusal comes from the client: the toast appears and no request has been sent.
  expect([game.toasts, game.sent(OfficeSuperConscriptRequest)]).toEqual([['VIP5方可召唤'], []]);
});

test('the super summon offers what can be paid, and drops a choice that cannot', async () => {
  const game = await mansion('rich', ({ purse }) => Object.assign(purse, { [TYPE_仙石]: 1500 }));
  await game.tap(`${VIEW} btn_super`);
  const { btn_summon } = await game.view(SUPER);
  for (const position of [3, 4]) await game.tap(`${SUPER} box_cards[${position}] img_icon`);
  // Two cards were tapped, yet one toast appears, and no payable choice is left for the button.
  expect([game.toasts, btn_summon.gray]).toEqual([['资源不足'], true]);

  await game.tap(`${SUPER} box_cards[2] img_icon`);
  expect(btn_summon.gray).toBe(false);
  await game.tap(`${SUPER} btn_summon`);
  await game.see('RewardLayer');
  // The summon cost 1000 of the 1500. The remaining 500 cannot pay for the same card again, so the
  // choice is dropped and the button turns gray.
  expect([btn_summon.gray, game.text(`${SUPER} lab_currency`), amounts(game)[3]]).toEqual([true, '500', '500']);
  const { dataId, star } = game.onServer(({ roster }) => roster.heroes.at(-1)!);
  // The card at position 2 yields a hero of camp 3.
  expect([campOf(dataId), star]).toEqual([3, 5]);
});

test('the building leads here, and so does the search for recruit points', async () => {
  const game = await testGame('middle');
  // It stands at the screen's edge, where the offers' buttons may cover it.
  await game.drag({ x: 420, y: 700 }, { x: 220, y: 700 }, { hold: 200 });
  // Gives the city time to come to rest before the tap aims at the building.
  await game.pass(1000);
  await game.tap('MainCityView building_zhugongfu');
  await game.tap((await game.view(VIEW)).btn_close);
  await game.seeNoMore(VIEW);
  // The second way in: the hint for missing points leads to the recruit page, where recruiting
  // earns them.
  ServiceHub.ui.showTipGo({ type: TYPE_招贤积分, id: -1 });
  await game.tap('btn_go');
  await game.see(`${VIEW} btn_recruit`);
});
