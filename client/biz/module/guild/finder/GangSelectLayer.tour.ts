/*
 * Opens the finder by asking for the hot list, then pictures what a search typed into the field
 * brings.
 */
import { UnionHotListRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'middle',
  open: (hand) => hand.ask(UnionHotListRequest),
  states: {
    none: {
      async act(_view, hand) {
        await hand.type('GangSelectLayer input_search', '无名');
        await hand.tap('GangSelectLayer btn_search');
      },
    },
  },
});
