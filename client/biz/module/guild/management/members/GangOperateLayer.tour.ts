/*
 * Shows the member dialog as a master and as a vice see it.
 */
import { GuildTitle } from '../../../../../../protocol/enums/guild';
import { UnionMainResponse, UnionManageRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';

/**
 * `place` counts from 0 in the member list, so 2 picks the third member.
 */
const seenBy = (type: GuildTitle, place: number) => async (hand: Hand) => [
  [(await hand.ask(UnionManageRequest)).members[place], UnionMainResponse.of({ type })],
];

export default tour({
  account: 'all',
  args: seenBy(GuildTitle.Master, 2),
  states: { vice: { args: seenBy(GuildTitle.Vice, 3) } },
});
