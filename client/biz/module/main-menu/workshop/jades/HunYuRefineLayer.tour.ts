/*
 * Opens the refining dialog with one made-up jade; the second state picks it through the selection
 * dialog.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'rich',
  args: [[[{ code: 's1', dataId: 105, property: [], skill: [] }]]],
  states: {
    chosen: {
      act: async (_view, hand) => {
        await hand.tap('HunYuRefineLayer item_base');
        await hand.tap('HunYuSelectLayer list_jade[0] img_check');
        await hand.tap('HunYuSelectLayer btn_ok');
      },
    },
  },
});
