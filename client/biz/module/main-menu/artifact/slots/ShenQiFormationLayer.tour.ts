/*
 * Opens the formation view in two ways: by fight type alone, and with three squads ready made from
 * the account's artifacts.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { NiuBeeRequest } from '../../../../../../protocol/messages';
import { UIName } from '../../../../../ui/tables/UIName';
import { tour } from '../../../../../ui/view/tour';
import type { ShenQiFormationLayer } from './ShenQiFormationLayer';

export default tour<ShenQiFormationLayer>({
  account: 'middle',
  args: [[FightType.TYPE_征战]],
  ready: ({ box_content }) => box_content.visible,
  states: {
    squads: {
      account: 'rich',
      // The squads use the third to seventh artifacts; `slice(2, 8)` hands over these and one
      // more, so every code has its record.
      args: async (hand) => {
        const { niubees } = await hand.ask(NiuBeeRequest);
        const [a, b, c, d, e] = niubees.slice(2).map(({ code }) => code);
        const format = [{ NB1: a, NB2: b, NB3: c }, { NB1: d }, { NB1: e }];
        const view = UIName.UI_Name_ZYLT_Buzhen;
        return [{ view, type: FightType.TYPE_修罗试炼, format, niubees: niubees.slice(2, 8), selectIndex: 0 }];
      },
    },
  },
});
