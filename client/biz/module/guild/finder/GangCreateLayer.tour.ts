/*
 * Pictures the dialog for creating a guild and, with the hall opened first, for renaming one after
 * the third flag is tapped.
 */
import { GangCreateMode } from '../../../../../protocol/enums/guild';
import { UnionMainRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: {
    rename: {
      account: 'all',
      async args(hand) {
        // The reply doubles as the layer's hall argument, which fills the inputs.
        const reply = await hand.ask(UnionMainRequest);
        await hand.view('GangMainLayer');
        return [[GangCreateMode.RENAME, reply]];
      },
      act: (_view, hand) => hand.tap('GangCreateLayer btn_flag3'),
    },
  },
});
