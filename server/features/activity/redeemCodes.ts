import { Item } from '../../../content/tables/goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item } from '../../../content/tables/values';
import { ActType } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import { ActRedeemCodeDrawRewardRequest } from '../../../protocol/messages';
import { DAY, HOUR } from '../../game/time/periods';
import { activity } from '../../rules/activity/activity';
import { claim } from '../../rules/goods/claim';

interface Code {
  goods: readonly ItemValue[];
  /** For how many days from the server's opening it holds; for ever without it. */
  days?: number;
}

/** They stand here, since any client may load the tables of the content. */
const CODES = new Map<string, Code>([
  ['LIUJIE888', { goods: [diamonds(188), gold(88_888), item(Item.summonToken, 3)] }],
  ['QUNYING666', { goods: [item(Item.superSummonToken, 1), heroExp(66_666)] }],
  ['KAIFU7DAYS', { goods: [diamonds(100), item(Item.stageJade, 100)], days: 7 }],
]);

/** Of unknown codes within an hour, so that nobody finds codes by guessing. */
const MOST_MISSES = 10;

const redeeming = activity(ActType.TYPE_兑换码);
const recordOf = redeeming.doc('codes', (): { used: string[]; misses: number[] } => ({ used: [], misses: [] }));

redeeming.answer(ActRedeemCodeDrawRewardRequest, ({ req, player, turn, now, grant, refuse }) => {
  const record = recordOf(player);
  const misses = record.misses.filter((time) => time > now - HOUR);
  if (misses.length >= MOST_MISSES) refuse(Result.ActRedeemTooOften);

  const text = req.redeemcode.trim().toUpperCase();
  const code = CODES.get(text);
  if (!code) {
    record.misses = [...misses, now];
    // A refusal would take the count back.
    return { result: { number: Result.ActNoRedeemCode } };
  }
  const holds = code.days === undefined || now < turn.opened + code.days * DAY;
  claim(record.used, text, holds, { taken: Result.ActHadGet, early: Result.ActInvalid });
  return { display: grant(code.goods) };
});
