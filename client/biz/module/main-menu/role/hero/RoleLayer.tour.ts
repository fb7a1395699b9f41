/*
 * Brings the hero view into a range of states: a hero at several levels, dressed, lacking stars,
 * with a book learnt, and in the midst of gaining a level. Some states first raise a hero or teach
 * it a book, others tap in the view afterwards.
 */
import { HerosRequest, StrategyLearnRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import { humanOf, starTabStates } from '../stars/tourStars';
import type { RoleLayer } from './RoleLayer';
import { leaderArgs, raise, raisedTo } from './tourHero';

export default tour<RoleLayer>({
  account: 'rich',
  args: leaderArgs,
  ready: (view) => view.sk_role.clip === 'ani_stand',
  states: {
    rising: { prepare: (hand) => raisedTo(hand, 25) },
    stage: { prepare: (hand) => raisedTo(hand, 30) },
    starLacking: {
      async args(hand) {
        const { hero, heros } = await humanOf(hand, 4);
        await raise(hand, hero.code, 80);
        return [[hero, heros, heros]];
      },
    },
    dressed: { prepare: (hand) => raisedTo(hand, 110), act: (_view, hand) => hand.tap('RoleLayer btn_autoequip') },
    books: {
      async args(hand) {
        const { heros } = await hand.ask(HerosRequest);
        // Needs a hero of nine stars in the account; otherwise hero is undefined and the next line
        // throws.
        const hero = heros.find(({ star }) => star === 9)!;
        await hand.ask(StrategyLearnRequest, { hero: hero.code, pos: 0, id: 101 });
        return [[hero, heros, heros]];
      },
      act: (_view, hand) => hand.tap('RoleLayer list_tab[2]'),
    },
    level: {
      prepare: (hand) => raisedTo(hand, 45),
      act: async (view, hand) => {
        // The level-up is tapped only once the standing clip plays, so the frames start from a
        // hero at rest.
        await hand.until(() => view.sk_role.clip === 'ani_stand');
        await hand.tap('RoleLayer btn_levelup');
      },
      frames: [80, 250, 450],
    },
    ...starTabStates,
  },
});
