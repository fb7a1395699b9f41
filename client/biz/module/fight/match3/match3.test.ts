/*
 * Plays the gem board of a tower battle by taps and drags in a test game, and checks what the
 * fight is then given. The battle tests start from openBoard, which seeds the random numbers,
 * waits until the board takes input and hands out helpers that read the live view and model. With
 * relay a test lays known cells, so that it can foresee what a swap does; sentAngers reads the
 * anger back from the requests that were sent. The table at the end needs no game and calls charge
 * on plain objects.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { FightType, Position } from '../../../../../protocol/enums/fight';
import { TowerChanllengeExecuteRequest, TowerChanllengeRequest } from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameData } from '../../../../core/state/GameData';
import { census } from '../../../../engine/nodes/census';
import { TowerMgr } from '../../xiulianta/TowerMgr';
import { executeFields } from '../ctrl/fightFields';
import { FightRolePos } from '../stage/layout';
import { charge } from './anger';
import { ELEMENTS, type Element, SanxiaoConst, SLOT_OF } from './model/SanxiaoConst';
import { findSwap, lay, seeded } from './model/testBoard';

/** A tower battle that opens with the board. */
async function openBoard(game: TestGame) {
  const luck = vi.spyOn(Math, 'random').mockImplementation(seeded(3));
  onTestFinished(() => luck.mockRestore());
  const { battle } = await game.ask(TowerChanllengeRequest, { floor: 150 });
  const view = await game.open('FightLayer', battle!, FightType.TYPE_修炼塔, false, {
    name: 'tower',
    needSanxiao: true,
  });
  // biome-ignore lint/complexity/useLiteralKeys: the hook is the modes' own
  view['sendExecuteRequest'] = (fight, { thisObj, func }) =>
    TowerMgr.getFightExecute(executeFields(fight), thisObj, func);
  const { model, board } = view.sanxiao!;
  // The board goes away after the last move, so a missing phase ends the wait as well as an
  // unlocked board.
  const rest = () => game.until(() => !board.isLocked || !view.sanxiao);
  await rest();
  await game.pass(600);
  return {
    view,
    model,
    board,
    rest,
    cell: (x: number, y: number) => board.cellViews[x]![y]!,
    // A cell is 80 by 80, so 40, 40 is its middle.
    tap: (x: number, y: number) => game.tap(board.cellViews[x]![y]!.toStage(40, 40)),
    angers: () => view.ctrl.leftHeros.map(({ anger = 0 }) => anger),
    relay(rows: string[]) {
      lay(model, rows);
      // Only the model is handed to lay, so each view must be given its new cell here, or the
      // screen would still show the old board.
      for (const cell of model.cells.flat()) board.cellViews[cell!.posX]![cell!.posY]!.init(cell!);
    },
  };
}
/**
 * One list for each request, with the first six entries of the format. Comparing with a list of
 * one thus also proves that the fight was executed just once.
 */
const sentAngers = (game: TestGame) =>
  game
    .sent(TowerChanllengeExecuteRequest)
    .map(({ battleReq }) => battleReq!.format.slice(0, 6).map(({ anger }) => anger));

it('is played by tap and by drag to the last move, and the fight is executed with the anger that was won', async () => {
  const game = await testGame('rich');
  const { view, model, board, cell, tap, rest, relay, angers } = await openBoard(game);
  const usual = angers();

  // A refused swap costs no move, and taps are not taken while it plays.
  relay(['1 2', '', '', '', '', '1 1 2 1 1']);
  await tap(0, 0);
  expect(cell(0, 0).isSelected).toBe(true);
  await tap(1, 0);
  // This tap falls while the refused swap still plays. Were it taken, the cell at 4, 4 would be
  // found selected below.
  await tap(4, 4);
  await rest();
  expect(board.cellViews.flat().filter(({ isSelected }) => isSelected)).toEqual([]);
  expect(view.fot_bushu.text).toBe('10');

  // Four of earth: a point for its hero, and one cell left over.
  relay(['', '', '', '', '. . 1', '1 1 2 1']);
  await tap(2, 4);
  await tap(2, 5);
  // The crush comes 100 ms after the swap, and a refill can crush no earlier than 700 ms, so at
  // this moment only the four laid cells have counted: 4 at 3 a point give one point and 1/3.
  await game.pass(150);
  expect([view.getHeroByPos(Position.FUL)!.curAnger, game.text('lab_sanxiao1')]).toEqual([usual[0]! + 1, '1/3']);
  await rest();

  for (let left = 9; left > 0; left--) {
    expect(view.fot_bushu.text).toBe(`${left}`);
    const [from, to] = findSwap(model)!;
    const start = cell(from.x, from.y).toStage(40, 40);
    await game.drag(start, { x: start.x + 90 * (to.x - from.x), y: start.y + 90 * (to.y - from.y) });
    // The last move ends the phase, so there is no board at rest to compare any more.
    if (left === 1) break;
    await rest();
    // The bounce of a landing lasts 160 ms beyond the fall; the views are compared only after it.
    await game.pass(200);
    for (const { posX, posY, type } of model.cells.flat().map((one) => one!)) {
      const { x, y, scaleY, rotation, visible, model: shown } = cell(posX, posY);
      // Whatever the cascade did, each view must end upright, at full height and on its own place,
      // showing the type that the model holds there.
      const atRest = { ...SanxiaoConst.getPositionByPos(posX, posY), scaleY: 1, rotation: 0, visible: true, type };
      expect({ x, y, scaleY, rotation, visible, type: shown.type }).toEqual(atRest);
    }
  }

  await game.see('img_huiban');
  const won = angers();
  expect(won.reduce((sum, anger, i) => sum + anger - usual[i]!, 0)).toBeGreaterThan(8);
  await game.until(() => view.ctrl.isFighting);
  expect(sentAngers(game)).toEqual([won]);
  expect(game.find('sanxiaopanel')).toBeUndefined();
  expect(game.warnings).toEqual([]);
});

it('gives way to the fight at once when asked, and puts the page back as it was', async () => {
  const game = await testGame('rich');
  const { view, angers } = await openBoard(game);
  const usual = angers();
  await game.tap('FightLayer btn_des');
  // The listener sits on the frame, so this also shows that a click on the scrolled content inside
  // it closes the page.
  await game.tap('SanxiaoDesLayer panel_img');
  await game.seeNoMore('SanxiaoDesLayer');

  await game.tap('FightLayer btn_fight', 2);
  await game.until(() => view.ctrl.isFighting);
  // No move was made, so the heroes go into the fight with the anger they came with.
  expect(sentAngers(game)).toEqual([usual]);
  const { initX, initY } = view.getHeroByPos(Position.FUL)!;
  expect({ x: initX, y: initY }).toEqual(FightRolePos[0][0]);
  // The board's phase changes all four of these when it makes room for itself, so they show that
  // its undo has run.
  expect([view.img_bg.y, view.btnSpeedup.x, view.btnSkip.visible, view.btn_fight.visible]).toEqual([
    0,
    320,
    true,
    false,
  ]);
  expect(GameData.gameLayer!.mainUI.visible).toBe(true);
});

it('counts a move as a whole when the fight begins in its midst', async () => {
  const game = await testGame('rich');
  const { view, model, tap, relay } = await openBoard(game);
  const usual = ELEMENTS.map((element) => view.getHeroByPos(SLOT_OF[element])!.curAnger);
  // Eight earths lie here, and the rainbow swapped with one of them crushes them all: at least 8
  // cells, which is two points with two cells over.
  relay(['* 1', '1 . 1 . 1 . 1', '. 1 . 1 . 1 .']);
  await tap(0, 0);
  await tap(1, 0);
  await game.tap('FightLayer btn_fight');
  await game.until(() => view.ctrl.isFighting);
  const crushed = (element: Element) => model.OBJECTS_LIST.reduce((sum, counts) => sum + counts[element]!, 0);
  expect(crushed(1)).toBeGreaterThan(6);
  const { format } = game.sent(TowerChanllengeExecuteRequest)[0]!.battleReq!;
  // The sum covers all steps of the cascade, also those not yet shown when the button was pressed.
  // The hero of the rainbow's slot is left out, since his anger comes from the others.
  expect(ELEMENTS.map((element) => format.find(({ position }) => position === SLOT_OF[element])!.anger)).toEqual(
    ELEMENTS.map((element, i) => Math.min(usual[i]! + Math.floor(crushed(element) / 3), 12)),
  );
});

it('leaves nothing behind when it is closed in the middle of a blast', async () => {
  const game = await testGame('rich');
  GameData.gameLayer!.cityLayer.destroy();
  const blastAndClose = async () => {
    const { view, tap, relay } = await openBoard(game);
    relay(['* 1| . 2-', '. . . 1', '1 . 2|']);
    await tap(0, 0);
    await tap(1, 0);
    // The rainbow goes off at 100 ms and the stripes it hands out at 400, so the page closes just
    // as the line blasts begin.
    await game.pass(450);
    view.closeFight();
    await game.pass(4000);
    // Effects that went back to their pool are meant to stay there, so that count is dropped;
    // living nodes and data listeners must not grow.
    const { pooled: _, ...alive } = census();
    return { ...alive, heard: [...DataEvents.listerners.values()].flat().length };
  };
  // The first round may create things that are kept for good, so only the two after it are
  // compared with each other.
  await blastAndClose();
  expect(await blastAndClose()).toEqual(await blastAndClose());
  expect(GameData.gameLayer!.mainUI.visible).toBe(true);
});

it.for([
  { from: 2, points: 3, to: 5, middle: 0 },
  { from: 5, points: 1, to: 6, middle: 1 },
  { from: 11, points: 3, to: 12, middle: 3 },
  { from: 12, points: 2, to: 12, middle: 0 },
])('$points points take a hero from $from to $to, and give $middle to the hero behind the middle', (row) => {
  const angry = (curAnger: number) => ({
    curAnger,
    maxAnger: 12,
    // Anger stops at the maximum: 11 and 3 points make 12, not 14.
    addAnger(delta: number) {
      this.curAnger = Math.min(this.maxAnger, this.curAnger + delta);
    },
  });
  const [hero, middle] = [angry(row.from), angry(0)];
  // The answer tells whether the hero gained anything; for the one who is already at 12 it is
  // false, and the middle gets nothing either.
  expect(charge(hero, row.points, middle)).toBe(row.to > row.from);
  expect([hero.curAnger, middle.curAnger]).toEqual([row.to, row.middle]);
});
