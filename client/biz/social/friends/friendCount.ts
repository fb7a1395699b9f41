import { globalParameter } from '../../../core/cfg/globalParameter';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';

/** 道友数:3/100 */
export const friendCount = (friends: readonly unknown[] = []): string =>
  format(UIText.TEXT_FRIEND_INFO5, friends.length, globalParameter('friendsMaximum'));
