/*
 * Brings the guide into chosen situations for the tour of views: a state names a segment and how
 * many steps of it to play first. Opening sets the segment, and acting taps through the talk and
 * the steps until the finger has arrived.
 */
import type { Hand } from '../../../../../app/dev/play/Hand';
import { GameData } from '../../../../../core/state/GameData';
import { tour } from '../../../../../ui/view/tour';
import type { NewTaskExLayer } from './NewTaskExLayer';
import { openGuide } from './openGuide';

/**
 * Long enough for a step that has a fight before the finger comes back.
 */
const FIGHT_MS = 60_000;

/** The finger so many steps into a segment. */
const at = (guildid: number, steps = 0) => ({
  open() {
    GameData.gameGuide = { guildid, changename: 1 };
    return openGuide();
  },
  async act({ img_click, ui_effect }: NewTaskExLayer, hand: Hand) {
    await hand.see('GameGuideLayer');
    while (hand.find('GameGuideLayer')) await hand.tap({ x: 320, y: 500 });
    for (let step = 0; step < steps; step++) {
      // The ring appears when the finger has arrived; a tap before that does not count.
      await hand.until(() => ui_effect.visible, FIGHT_MS);
      await hand.tap(img_click);
    }
    await hand.until(() => ui_effect.visible, FIGHT_MS);
  },
});

export default tour<NewTaskExLayer>({
  account: 'middle',
  ...at(1),
  states: {
    campaign: at(2),
    button: at(13),
    menu: at(3),
    formation: at(2, 1),
    gained: at(10, 2),
    sweep: at(12, 1),
    victory: { account: 'new', ...at(2, 3) },
    level: { account: 'new', ...at(2, 4) },
  },
});
