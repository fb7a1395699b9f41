/*
 * Registers the tour of the 灵台试炼 in two forms: a series already fought, and the board before it.
 * No battle runs on the board, so it waits for the heroes instead.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, lineup, series } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { SjslFightLayer } from './SjslFightLayer';

export default tour<SjslFightLayer>({
  account: 'middle',
  args: () => [series(FightType.TYPE_灵台试炼), true],
  ready: isUnderWay,
  states: {
    board: {
      args: () => [lineup(FightType.TYPE_灵台试炼)],
      ready: ({ ctrl }) => ctrl.leftHeros.length > 0,
      frames: [2000],
    },
  },
});
