/*
 * Shows the view after the second row's player was asked, and in another state after a search by
 * name.
 */
import { tour } from '../../../ui/view/tour';
import type { FriendFindLayer } from './FriendFindLayer';

export default tour<FriendFindLayer>({
  account: 'middle',
  args: [[]],
  act: (_, hand) => hand.tap('FriendFindLayer list_array[1] btn_add'),
  states: {
    nobody: {
      act: (view, hand) => {
        view.edit_name.text = '无名氏';
        return hand.tap('FriendFindLayer btn_find');
      },
    },
  },
});
