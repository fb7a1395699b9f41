/*
 * Plays three temple pages through a running test game: the seven-star rollback, the senior
 * rollback and the hero exchange. Each test starts its own game, taps its way through the layers,
 * reads labels and list rows back, and compares them with the requests sent, the rewards shown or
 * the server's state. Item counts are set on the server where a price has to be missed or met. The
 * steps of a test build on one another, so their order matters.
 */
import { expect, it } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  HerosRequest,
  SeniorAltarBackRequest,
  SeniorAltarBackResponse,
  SevenStarRestoreRequest,
  TempleChangeRequest,
} from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { AltarTab } from '../../../../core/enums/tabs';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { List } from '../../../../engine/controls/list';
import { pickHeroes } from './room/tourTemple';

const [SEVEN, SENIOR, CHANGE] = ['ZHSD_QXJTLayer', 'ZHSD_GJJTLayer', 'ZHSD_ZHSDLayer'];

/**
 * The row type is only a cast that nothing checks, and a list that is not on the screen throws
 * here.
 */
const rowsOf = <Row>(game: TestGame, path: string) => game.find<List>(path)!.array as Row[];
/**
 * Sets the count outright in the server's bag instead of adding to it; other items keep theirs.
 */
const setItem = (game: TestGame, id: number, count: number) =>
  game.onServer(({ bag }) => Object.assign(bag[RewardType.TYPE_ITEM]!, { [id]: count }));
/**
 * Takes the rows before the layer closes, so that a test can still compare them with what a page
 * had promised.
 */
async function closeRewards(game: TestGame) {
  await game.see('RewardLayer');
  const shown = rowsOf<{ type: number; star?: number; number?: number }>(game, 'RewardLayer list_array');
  (await game.view('RewardLayer')).close();
  return shown;
}

it('the temple opens on the seven-star rollback, which gives what its slots show', async () => {
  const game = await testGame('rich');
  await game.tap('building_zhihuanshendian');
  const host = await game.view('ZHSDMainLayer');
  // Without a hero the tap may only raise the tip; comparing the whole toast list also rules out a
  // second one.
  await game.tap(`${SEVEN} btn_back`);
  expect(game.toasts).toEqual([UIText.TEXT_ZHSD_GJJT_TIP1]);

  await pickHeroes(game, `${SEVEN} img_back`, [0]);
  // Noted before the rollback, because the slots are empty after it and the rewards are checked
  // against these numbers.
  const shown = ['img_base', 'img_rand'].map((slot) => Number(game.text(`${SEVEN} ${slot} lab_num`)));
  expect(game.text(`${SEVEN} btn_back lab_num`)).toBe('3');
  await game.tap(`${SEVEN} btn_back`, 2);
  expect((await closeRewards(game)).slice(0, 2).map(({ number }) => number)).toEqual(shown);
  expect([game.text(`${SEVEN} lab_cost`), game.text(`${SEVEN} btn_back lab_num`)]).toEqual(['4997', '0']);
  expect(game.find(`${SEVEN} img_base img_icon`)).toBeUndefined();
  // Exactly one request may have left, and the hero it names must be gone from the next offer.
  const sent = game.sent(SevenStarRestoreRequest);
  await game.tap(`${SEVEN} img_back`);
  const offered = rowsOf<{ code: string }>(game, 'HeroSelectLayer list_array');
  expect([sent.length, offered.some(({ code }) => code === sent[0]!.hero)]).toEqual([1, false]);
  await game.tap('HeroSelectLayer btn_select');

  // Tab 3 follows tab 2 and is asked for twice in a row; the holder must end with one page,
  // without a leftover or a second copy.
  for (const tab of [2, 3, 3]) await game.tap(`ZHSDMainLayer img_type${tab}`);
  await game.tap({ x: 320, y: 300 });
  expect(host.img_showbg.children.map(({ name }) => name)).toEqual([SENIOR]);
});

it('in the altar a hero goes back to nine stars, and a refusal leaves choice and preview', async () => {
  const game = await testGame('all');
  await game.open('AltarLayer', AltarTab.GJJT);
  const preview = () => rowsOf(game, `${SENIOR} list_array`);
  await pickHeroes(game, `${SENIOR} img_add`, [0]);
  // Tapping the same place a second time takes the choice back, so both preview and figure vanish.
  await pickHeroes(game, `${SENIOR} img_add`, [0]);
  expect([preview(), game.find(`${SENIOR} img_role`)]).toEqual([[], undefined]);

  await pickHeroes(game, `${SENIOR} img_add`, [1]);
  // Serves two later checks: a refusal must leave as many rows, and the rewards must have as many.
  const previewed = preview().length;
  expect([game.text(`${SENIOR} lab_nextlv`), game.text(`${SENIOR} btn_back lab_num`)]).toEqual(['Lv.200', '25']);
  // One short of the price of 25, so the tap must lead to TipGoLayer and spend nothing.
  setItem(game, Item.fateStone, 24);
  await game.tap(`${SENIOR} btn_back`);
  (await game.view('TipGoLayer')).close();
  expect([game.text(`${SENIOR} lab_value`), preview().length]).toEqual(['24', previewed]);

  // 26 covers the price of 25 and leaves 1.
  setItem(game, Item.fateStone, 26);
  await game.tap(`${SENIOR} btn_back`);
  const gains = await closeRewards(game);
  expect([gains.length, gains[0]]).toMatchObject([previewed, { type: RewardType.TYPE_HERO, star: 9, number: 1 }]);
  expect([game.text(`${SENIOR} lab_value`), preview()]).toEqual(['1', []]);
  // The reply names the hero, which is then looked up in a list freshly asked from the server.
  const { code } = game.received(SeniorAltarBackResponse).at(-1)!.hero!;
  expect((await game.ask(HerosRequest)).heros.find((hero) => hero.code === code)).toMatchObject({
    star: 9,
    duty: true,
  });
});

it('when the reply to a rollback goes down with the socket, formation, purse and the next visit know of it', async () => {
  const game = await testGame('all');
  const host = await game.open('ZHSDMainLayer');
  await game.tap('ZHSDMainLayer img_type3');
  await pickHeroes(game, `${SENIOR} img_add`, [0]);
  setItem(game, Item.fateStone, 60);
  // The line closes once before the answer to the rollback; the checks below must hold all the
  // same.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(`${SENIOR} btn_back`);
  await game.closeRewards();
  const code = game.sent(SeniorAltarBackRequest)[0]!.hero;
  // Read after the rollback, so the client's formation is compared with the hero as the server now
  // has it.
  const dataId = game.onServer((player) => player.hero(code).dataId);
  expect(ServiceHub.player.info.getHeroInFormat(code)).toMatchObject({ dataId, star: 9, level: 200 });

  await game.tap(host.btn_close);
  await game.seeNoMore('ZHSDMainLayer');
  await game.open('ZHSDMainLayer');
  await game.tap('ZHSDMainLayer img_type3');
  await game.tap(`${SENIOR} img_add`);
  const offered = rowsOf<{ code: string }>(game, 'HeroSelectLayer list_array').map((hero) => hero.code);
  // One charge of 25 turns 60 into 35; a second one would leave 10.
  expect([offered.includes(code), game.text(`${SENIOR} lab_value`)]).toEqual([false, '35']);
});

it('a hero is replaced for enough copies, and keeps its place in the list', async () => {
  const game = await testGame('rich');
  await game.open('AltarLayer', AltarTab.ZHSD);
  const listed = () => rowsOf<{ code: string; dataId: number; star: number }>(game, `${CHANGE} list_array`);
  const choose = (place: number) => game.tap(`${CHANGE} list_array[${place}] img_bg`);
  // Undefined while the label is absent, as the text is asked for only once the label is found.
  const count = () => game.find(`${CHANGE} img_select lab_num`) && game.text(`${CHANGE} img_select lab_num`);
  // Places count from the first hero with dataId 2241005, so its copies must stand together in the
  // offer: if the first is at row 4, pickLions(0, 1) taps rows 4 and 5.
  async function pickLions(...which: number[]) {
    await game.tap(`${CHANGE} img_select`);
    const offered = rowsOf<{ dataId: number }>(game, 'HeroSelectLayer list_array');
    const first = offered.findIndex(({ dataId }) => dataId === 2241005);
    for (const lion of which) await game.tap(`HeroSelectLayer list_array[${first + lion}] img_bg`);
    await game.tap('HeroSelectLayer btn_select');
  }
  await game.tap(`${CHANGE} img_select`);
  expect(game.toasts.at(-1)).toBe(UIText.TEXT_ZHSD_ZHSD_TIP1);

  await game.tap(`${CHANGE} btn_shu`);
  // Skips heroes that are 2241010 already, since the change could not be seen on them.
  const place = listed().findIndex(({ star, dataId }) => star === 10 && dataId !== 2241010);
  const { code } = listed()[place]!;
  // The copy picked for the neighbour must be dropped once another hero is chosen, hence no count
  // afterwards.
  await choose(place + 1);
  await pickLions(0);
  await choose(place);
  expect(count()).toBeUndefined();
  await pickLions(0, 1);
  // Choosing the same hero again and switching the list must both keep the two copies; 2 of 5 is
  // still refused.
  await choose(place);
  await game.tap(`${CHANGE} btn_wei`);
  await game.tap(`${CHANGE} btn_change`);
  expect([count(), game.toasts.at(-1)]).toEqual(['2/5', UIText.TEXT_ZHSD_ZHSD_TIP2]);

  await game.tap(`${CHANGE} btn_shu`);
  // With two copies held, four more taps make six for five places, and the change must still go
  // through.
  await pickLions(2, 3, 4, 5);
  await game.tap(`${CHANGE} btn_change`, 2);
  expect((await closeRewards(game))[0]).toMatchObject({ id: 2241010, star: 10 });
  expect([game.sent(TempleChangeRequest).length, listed()[place]]).toMatchObject([1, { code, dataId: 2241010 }]);
  expect([count(), game.text(`${CHANGE} lab_value`)]).toEqual([undefined, '4990']);
});
