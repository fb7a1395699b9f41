/*
 * Plays the artifact formation through a test game with its server, by taps, drags and long
 * presses, and checks slots, toasts and the stored record. The helpers turn slot numbers and
 * artifact ids into the paths that the game taps. The player's level is set first where the number
 * of open slots matters.
 */
import { expect, test, vi } from 'vitest';
import { artifacts } from '../../../../../../content/tables/artifact/artifacts';
import { FightType } from '../../../../../../protocol/enums/fight';
import { Result } from '../../../../../../protocol/enums/result';
import { FormatType } from '../../../../../../protocol/kinds';
import { FormatSaveRequest, TestFightRequest } from '../../../../../../protocol/messages';
import { artifactsOf } from '../../../../../../server/rules/artifact/artifacts';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { FightShenqiPanelCtrl } from '../../../fight/ctrl/FightShenqiPanelCtrl';
import { ZyltMgr } from '../../../plains/ZyltMgr';

const VIEW = 'ShenQiFormationLayer';
const SAVED = '神器上阵顺序保存成功';
const slot = (number: number) => `${VIEW} slot${number}`;
const rounds = (game: TestGame) => [1, 2, 3].map((number) => game.text(`${slot(number)} lab_round`));
/**
 * The spread takes a snapshot, so what is read before a save can be compared with what is there
 * afterwards.
 */
const stored = (game: TestGame) => game.onServer(({ formats }) => ({ ...formats[FormatType.NORMAL]! }));
const owned = (game: TestGame) => game.onServer((player) => artifactsOf(player).owned.map((one) => ({ ...one })));

/**
 * Looks the card up anew on each call, because every choice sorts the list again and moves the
 * cards.
 */
async function card(game: TestGame, id: number): Promise<string> {
  const { list_shenqi } = await game.view(VIEW);
  const choices = list_shenqi.array as { cfg: { id: number } }[];
  return `${VIEW} list_shenqi[${choices.findIndex(({ cfg }) => cfg.id === id)}]`;
}
async function choose(game: TestGame, ...ids: number[]): Promise<void> {
  for (const id of ids) await game.tap(await card(game, id));
}
/**
 * The level is changed on the server, so the client has to reload to learn of it. Level 45 opens
 * two slots, level 70 all three.
 */
async function atLevel(level: number): Promise<TestGame> {
  const game = await testGame('rich');
  game.onServer(({ profile }) => Object.assign(profile, { level }));
  await game.reload();
  return game;
}

test('an artifact goes from the formation view into its slot, and acts in the next fight', async () => {
  const game = await testGame('rich');
  const heroes = stored(game);
  await game.open('BuZhenLayer');
  await game.see('BuZhenLayer btn_shenqi img_red');
  await game.tap('BuZhenLayer btn_shenqi');
  await choose(game, 3, 4, 9);
  await game.tap(`${VIEW} btn_save`);
  // The stored record must differ in the three artifact fields only; the heroes stay as they were.
  expect([stored(game), game.toasts]).toEqual([{ ...heroes, NB1: 'n3', NB2: 'n4', NB3: 'n9' }, [SAVED]]);
  expect(game.text('BuZhenLayer lab_shenqi')).toBe(artifacts.find(3)!.name);
  await game.seeNoMore('BuZhenLayer btn_shenqi img_red');
  await game.tap('BuZhenLayer btn_close');
  await game.seeNoMore('BuZhenLayer');

  // Spied on before the replay opens, so that no early call is missed. A rest above 0 shows that
  // an artifact has acted.
  const rests = vi.spyOn(FightShenqiPanelCtrl.prototype, 'setCD');
  const { battleResp } = await game.ask(TestFightRequest, { id: 'self' });
  await game.open('ReplayLayer', [battleResp!.playback!]);
  await game.until(() => rests.mock.calls.some(([, rest]) => rest > 0), 180_000);
});

test('slots are unloaded, swapped and filled again', async () => {
  const game = await atLevel(70);
  const view = await game.open(VIEW, [FightType.TYPE_征战]);
  await game.see(slot(1));
  await choose(game, 1, 2, 3, 13);
  // The costs 3, 2 and 3 add up to rounds 3, 5 and 8; the fourth artifact finds no slot.
  expect([rounds(game), game.toasts]).toEqual([['第3回合释放', '第5回合释放', '第8回合释放'], ['上阵位置已满']]);
  await game.tap(slot(1));
  expect(rounds(game)).toEqual(['第2回合释放', '第5回合释放', '']);
  // Artifact 13 is not owned, so it is not loaded although a slot is free now, as the lineup below
  // shows.
  await choose(game, 13);
  const at = view.slot1.toStage(60, 100);
  // This drag ends in the slot where it began, and the next one outside all slots; neither may
  // change the order.
  await game.drag(at, { x: at.x + 40, y: at.y });
  await game.drag(slot(2), `${VIEW} btn_help`);
  expect(view.formatList).toEqual([2, 3]);
  await game.drag(slot(1), slot(3));
  expect(view.formatList).toEqual([undefined, 3, 2]);
  // Artifact 5 fills the gap: `[5, 3, 2]`. The drag makes it `[3, 5, 2]`, and the tap on 2, which
  // is already chosen, unloads it.
  await choose(game, 5);
  await game.drag(slot(1), slot(2));
  await choose(game, 2);
  expect(view.formatList).toEqual([3, 5]);

  // A long press opens the details and must not load the artifact as a tap would.
  await game.press(await card(game, 1), 1500);
  await game.tap('ShenQiInfoLayer close');
  await game.drag(slot(1), slot(3));
  // Beside the panel, where a click asks to close. The last drag has left `[undefined, 5, 3]`
  // unsaved, so the prompt appears, and its OK saves the gap as an empty first field.
  await game.tap({ x: 6, y: 560 });
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore(VIEW);
  expect(stored(game)).toMatchObject({ NB1: '', NB2: 'n5', NB3: 'n3', FU: expect.stringMatching(/./) });
});

test('a locked slot takes nothing, neither by a drag nor by a request', async () => {
  const game = await atLevel(45);
  const view = await game.open(VIEW, [FightType.TYPE_征战]);
  await game.see(slot(1));
  await choose(game, 1, 2, 3);
  await game.drag(slot(1), slot(3));
  expect([view.formatList, rounds(game)[2]]).toEqual([[1, 2], '70级解锁']);
  // Goes past the view straight to the server, which must refuse the third slot by itself.
  ServiceHub.net.sendMsg({ req: FormatSaveRequest, type: FormatType.NORMAL, format: { ...stored(game), NB3: 'n1' } });
  await game.settle();
  expect(game.received(FormatSaveRequest.reply).map(({ result }) => result!.number)).toEqual([
    Result.FormatNiubeeError,
  ]);
});

test('of three squads one is edited, and takes nothing from the others', async () => {
  const game = await atLevel(45);
  // Stands in for the request and calls back at once, so the view finishes as after a reply.
  const send = vi.spyOn(ZyltMgr, 'sendPlainsArenaFormat').mockImplementation((_, view, done) => {
    done?.call(view, undefined as never);
  });
  const format = [{ FU: 'a', NB2: 'n1' }, { FU: 'b', NB1: 'n2' }, {}];
  const type = FightType.TYPE_修罗试炼;
  await game.open(VIEW, { view: 'ZyltBuZhenLayer', type, format, niubees: owned(game), selectIndex: 0 });
  await choose(game, 2);
  expect(game.text(`${await card(game, 2)} lab_team`)).toBe('队伍 2');
  await choose(game, 3);
  await game.tap(`${VIEW} btn_save`);
  // The single code in NB2 moves up to the first slot on opening, so artifact 3 lands in the
  // second. Artifact 2 was refused because the second squad holds it.
  expect(send.mock.calls[0]![0].format).toEqual([{ FU: 'a', NB1: 'n1', NB2: 'n3' }, format[1], {}]);
  // The record handed in must be unchanged, since the view edits a copy.
  expect([format[0], game.toasts]).toEqual([{ FU: 'a', NB2: 'n1' }, ['该神器在[队伍 2]中已上阵', SAVED]]);
});

test('the cultivation view saves into the general formation, and the artifact strip follows', async () => {
  const game = await testGame('rich');
  await game.open('ShenQiLayer');
  await game.tap('ShenQiLayer btn_forging');
  await game.tap('ShenQiForgingLayer btn_prepare');
  await choose(game, 1);
  await game.tap(`${VIEW} btn_save`);
  await game.tap('ShenQiForgingLayer close');
  await game.see('ShenQiLayer img_format');
  // `stored` reads the normal formation, so this shows where a choice made from the forging view
  // ends up.
  expect(stored(game).NB1).toBe('n1');
});
