/*
 * Shows the city outside the running siege: which state it is in, how long that lasts and, once
 * decided, the outcome. The constructor keeps the record, wires the buttons and starts the
 * countdown, and redraw paints from the same record.
 */
import { SiegeState } from '../../../../../protocol/enums/siege';
import type { GuardUIResponse } from '../../../../../protocol/messages';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { countDownState, showGates, wireCity } from './city';
import { UI_bwly_dengdai } from './city.page';

const RESULTS: Readonly<Partial<Record<number, string>>> = {
  [SiegeState.HELD]: 'word/shibai.png',
  [SiegeState.TAKEN]: 'word/chenggong.png',
};

/** The city before the siege, with its guards, and after it, with the outcome. */
@gameview('BwlyWaitLayer')
export class BwlyWaitLayer extends UI_bwly_dengdai {
  readonly record: GuardUIResponse;

  constructor(record: GuardUIResponse) {
    super();
    // Must come first: countDownState reads endtime from the record at once, and redraw needs it
    // too.
    this.record = record;
    wireCity(this);
    countDownState(this);
    this.redraw();
  }

  redraw(): void {
    const { state, reward } = this.record;
    this.btn_treasure.find('img_red')!.visible = reward;
    this.img_state.skin = UISkin.BWLY_STATE_PATH[state] ?? '';
    this.img_result.skin = RESULTS[state] ?? '';
    this.img_result.visible = state in RESULTS;
    showGates(this);
  }
}
