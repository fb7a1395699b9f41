/*
 * Sets up the formation view for a tour, with one state that shows an unmet condition and one that
 * follows a tap on a slot through several frames.
 */
import { FormatType } from '../../../../../protocol/kinds';
import { FormatInfoRequest, FormatSaveRequest } from '../../../../../protocol/messages';
import { span } from '../../../../core/text/markup';
import { UIText } from '../../../../core/text/UIText';
import { tour } from '../../../../ui/view/tour';
import type { BuZhenLayer, BuZhenOptions } from './BuZhenLayer';

const withCondition: BuZhenOptions = {
  type: FormatType.CHI_BI,
  saveBtnLabel: UIText.TEXT_BUZHEN_INFO8,
  // Fails whatever the slots hold, so the tip shows after any board change.
  checkSave: () => ({ code: 1, msg: '本关需上阵 3 名妖族英雄' }),
  tips: ({ msg }) => ({ show: true, value: span('#ff0000', 18, msg) }),
};

export default tour<BuZhenLayer>({
  account: 'rich',
  // Puts the first owned artifact into NB1 and keeps the rest of the format; the account must own
  // at least one.
  prepare: async (hand) => {
    const { format, niubees } = await hand.ask(FormatInfoRequest, { type: FormatType.NORMAL });
    await hand.ask(FormatSaveRequest, { type: FormatType.NORMAL, format: { ...format, NB1: niubees[0]!.code } });
  },
  // Heroes come with the server's reply.
  ready: ({ RoleBagList }) => RoleBagList.length > 0,
  states: {
    condition: {
      args: [withCondition],
      act: async (_, hand) => {
        await hand.tap('BuZhenLayer slot3');
        await hand.pass(400);
        await hand.tap('BuZhenLayer btn_shu');
      },
    },
    flight: { act: (_, hand) => hand.tap('BuZhenLayer slot1'), frames: [0, 100, 200, 350] },
  },
});
