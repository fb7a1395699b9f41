/*
 * Exchanges a payment for gold, in several kinds, each with a limited number of uses between
 * refreshes. The uses are kept in one record by kind, which begins empty at each of three
 * refreshes a day. What a use yields depends on the player's level and VIP row. The info request,
 * the conversion and the red point all ask the same function for the uses left, so they agree.
 */
import { LEVY_HOURS, type LevyKindRow, levies, levyKinds } from '../../../content/tables/activity/levy';
import { gold } from '../../../content/tables/values';
import { convertedGold } from '../../../protocol/enums/recharge';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { CoinConversionInfoRequest, CoinConversionRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { at, daily, HOUR } from '../../game/time/periods';
import { vipOf } from '../../rules/player/levels';

const [NIGHT, MORNING, EVENING] = LEVY_HOURS;
/**
 * The refresh times are offsets within the day, hence the hours multiplied by HOUR. The same
 * schedule bounds the record of uses and gives the countdown, so both turn over together.
 */
const refreshes = at(daily, NIGHT * HOUR, MORNING * HOUR, EVENING * HOUR);

/** Conversions since the last refresh, by kind. */
const usedBy = (player: Player) => player.doc('goldConversion', (): Record<number, number> => ({}), refreshes);
/**
 * A kind not yet used has no entry and counts as 0: a maximum of 5 with 2 used leaves 3.
 */
const leftOf = (player: Player, { id, maximum }: LevyKindRow) => maximum - (usedBy(player)[id] ?? 0);

function goldOf(player: Player, kind: LevyKindRow): number {
  // Takes the last row of the kind at or below the player's level, so rows must rise by level in
  // the table: with rows for 1, 10 and 20, level 15 gets the row for 10. Each kind needs a row
  // that the lowest level reaches.
  const row = levies.rows.findLast(({ type, level }) => type === kind.type && level <= player.profile.level)!;
  return convertedGold(row.itemValue.count, vipOf(player).var5);
}

answer(CoinConversionInfoRequest, ({ player, turn }) => ({
  refresh: turn.period(refreshes).end - turn.now,
  cc: levyKinds.rows.map((kind) => ({ dataId: kind.id, times: leftOf(player, kind) })),
}));

answer(CoinConversionRequest, ({ req, player, pay, grant, refuse }) => {
  const kind = levyKinds.find(req.dataId) ?? refuse(Result.ParamError);
  if (leftOf(player, kind) <= 0) refuse(Result.CoinTimesLack);
  // Paid before the use is counted, so that a payment that throws ends the request with the count
  // untouched.
  pay([kind.itemValue]);
  const used = usedBy(player);
  used[kind.id] = (used[kind.id] ?? 0) + 1;
  did(player, Deed.convertGold);
  return { coin: grant([gold(goldOf(player, kind))])[0] };
});

redPoint(RedPointId.界面_钱币按钮, (player) =>
  levyKinds.rows.some((kind) => kind.itemValue.count === 0 && leftOf(player, kind) > 0),
);
