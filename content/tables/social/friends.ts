import { RewardType } from '../../../protocol/enums/reward';
import { goodsIn, source } from '../ledger';
import { listed } from '../table';
import { type ItemValue, money } from '../values';

export interface FriendGiftRow {
  id: number;
  /** To so many friends a player may give in a day. */
  uplimit: number;
  /** So many gifts may be collected in a day. */
  collectlimit: number;
  /** What a gift brings its giver. */
  giveValue: readonly ItemValue[];
  /** What it brings the friend who collects it. */
  itemValue: readonly ItemValue[];
}

const points = (count: number) => [money(RewardType.TYPE_友情点, count)];

/** A day's gifts, given and returned, pay for two draws of the friendship pool. Who has many friends has one more. */
export const FRIEND_GIFT: FriendGiftRow = {
  id: 1,
  uplimit: 10,
  collectlimit: 20,
  giveValue: points(10),
  itemValue: points(10),
};

export const friendGifts = listed('friendsdate', [FRIEND_GIFT]);

export const friendSource = source('FriendLayer', () => goodsIn(friendGifts));
