/*
 * Opens the show with a list holding just the second entry of the first hero's skills.
 */
import { HerosRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { HeroMgr } from '../../HeroMgr';

export default tour({
  account: 'rich',
  args: async (hand) => {
    const [hero] = (await hand.ask(HerosRequest)).heros;
    return [[HeroMgr.getSkillUpStarList(HeroMgr.getAdvanceCfg(hero!)).slice(1, 2)]];
  },
});
