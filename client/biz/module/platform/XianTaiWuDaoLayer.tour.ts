/*
 * Brings the hero platform into three further states for the tour: the unlock question, elders
 * ripe for the breakthrough, and the platform after it.
 */
import { PlatformUpBrokenRequest, PlatformUpRemoveRequest } from '../../../../protocol/messages';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { tour } from '../../../ui/view/tour';
import { seatHeroes } from './tourPlatform';
import type { XianTaiWuDaoLayer } from './XianTaiWuDaoLayer';

/** It comes by itself once the elders are ripe. */
function dismissGuide(): void {
  // A layer that is not on the stage is passed over.
  for (const name of ['NewTaskExLayer', 'GameGuideLayer'] as const) layerIsInStage(name)?.close();
}

export default tour<XianTaiWuDaoLayer>({
  account: 'rich',
  async prepare(hand) {
    // Seating comes first because the removal needs a hero in slot 3; the emptied slot then shows
    // its cool-down.
    await seatHeroes(hand, 6);
    await hand.ask(PlatformUpRemoveRequest, { index: 3 });
  },
  // `redraw` turns this plate on, so it tells that the first panel reply has been drawn.
  ready: ({ img_level }) => img_level.visible,
  states: {
    unlock: { act: (_, hand) => hand.tap('XianTaiWuDaoLayer btn_addhero') },
    ripe: { account: 'all', act: dismissGuide },
    broken: { account: 'all', prepare: (hand) => hand.ask(PlatformUpBrokenRequest), act: dismissGuide },
  },
});
