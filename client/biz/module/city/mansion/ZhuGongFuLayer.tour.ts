/*
 * Describes the states in which to show the mansion: a chosen card, the second tab, a hero
 * selected there, and a conversion that waits for its decision.
 */
import { OfficeHeroChangeRequest, OfficeUIRequest } from '../../../../../protocol/messages';
import { ZhuGongFuTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';

const args = [[ZhuGongFuTab.CONVERT]] as const;

export default tour({
  account: 'middle',
  states: {
    chosen: { account: 'rich', act: (_, hand) => hand.tap('ZhuGongFuLayer box_cards[4] img_icon') },
    convert: { args },
    selected: { account: 'rich', args, act: (_, hand) => hand.tap('ZhuGongFuLayer list_hero[1] img_bg') },
    waiting: {
      account: 'rich',
      args,
      // Asks for a conversion without confirming it, so the page finds a `target` and offers its
      // two decision buttons.
      prepare: async (hand) => {
        const { heros } = await hand.ask(OfficeUIRequest, {});
        await hand.ask(OfficeHeroChangeRequest, { hero: heros.at(-1)!.code });
      },
    },
  },
});
