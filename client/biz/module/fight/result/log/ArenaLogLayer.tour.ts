/*
 * Fills the list with five invented battles; the state `none` leaves that step out.
 */
import { ArenaRecord } from '../../../../../../protocol/messages';
import { now } from '../../../../../core/utils/time';
import { tour } from '../../../../../ui/view/tour';
import type { ArenaLogLayer } from './ArenaLogLayer';

/**
 * The opponent's name, whether the player attacked, the result and the change of the score.
 */
const BATTLES = [
  ['赤霄真人', true, 1, 18],
  ['一剑霜寒十四', false, 1, -9],
  ['云中君', false, 2, 0],
  ['白衣渡江', true, 2, -12],
  ['南山客', true, 1, 21],
] as const;

/**
 * The dates fall as the index grows, so the first row is the latest battle.
 */
const records = () =>
  BATTLES.map(([nickname, attack, result, score], i) =>
    ArenaRecord.of({ oppoInfo: { nickname, head: i + 1 }, date: now() - i * 5_000_000, attack, result, score }),
  );

export default tour<ArenaLogLayer>({
  account: 'middle',
  act: (view) => view.showRecords({ records: records() }),
  states: { none: { act: undefined } },
});
