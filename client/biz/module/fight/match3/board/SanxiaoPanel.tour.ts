import { FightType } from '../../../../../../protocol/enums/fight';
import { TowerChanllengeRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { middleOf } from '../../../../../app/dev/play/reach';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { tour } from '../../../../../ui/view/tour';
import { CellModel } from '../model/CellModel';
import { CELL_STATUS, CELL_TYPE, type CellStatus, type CellType } from '../model/SanxiaoConst';

const { STATUS_HORIZONTAL, STATUS_VERTICAL, STATUS_SAME } = CELL_STATUS;
const SPECIALS: readonly [x: number, y: number, CellType, CellStatus][] = [
  [3, 2, CELL_TYPE.TYPE_火, STATUS_HORIZONTAL],
  [3, 3, CELL_TYPE.TYPE_火, STATUS_VERTICAL],
  [5, 1, CELL_TYPE.TYPE_八卦, STATUS_SAME],
  [0, 4, CELL_TYPE.TYPE_水, STATUS_VERTICAL],
  [6, 4, CELL_TYPE.TYPE_木, STATUS_HORIZONTAL],
];

/** The tutorial's board, which is always the same, with some special cells on it. Taps are (column, row). */
async function play(hand: Hand, ...taps: [number, number][]): Promise<void> {
  const { battle } = await hand.ask(TowerChanllengeRequest, { floor: 140 });
  const options = { name: 'sanxiao', needSanxiao: true, showBack: true, hideSkip: true };
  GameData.teachSanXiao = true;
  ServiceHub.ui.showView('FightLayer', battle!, FightType.TYPE_灵台试炼, false, options);
  const { model, board } = (await hand.view('FightLayer')).sanxiao!;
  for (const [x, y, type, status] of SPECIALS) {
    model.cells[x]![y] = new CellModel(type, { x, y }, status);
    board.cellViews[x]![y]!.init(model.cells[x]![y]);
  }
  await hand.until(() => !board.isLocked);
  await hand.pass(1000);
  for (const [x, y] of taps) await hand.tap(middleOf(board.cellViews[x]![y]!));
}

const frames = [100, 170, 250, 350, 480, 700];

export default tour({
  account: 'rich',
  open: (hand) => play(hand, [1, 3]),
  states: {
    line: { open: (hand) => play(hand, [1, 3], [1, 2]), frames },
    cross: { open: (hand) => play(hand, [3, 2], [3, 3]), frames },
    rainbow: { open: (hand) => play(hand, [5, 1], [4, 1]), frames },
    leaving: {
      async open(hand) {
        await play(hand);
        await hand.tap('FightLayer btn_fight');
      },
      // Not as far as the execution, which only a mode's view can ask for.
      frames: [0, 220, 280, 330],
    },
  },
});
