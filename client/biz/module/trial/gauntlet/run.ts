/** What the views read of the day's run. They all hold the map's reply, and see each other's changes to it. */
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import { priceAt } from '../../../../../protocol/enums/prices';
import type { FortDefeatMapResponse } from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import type { RowOf } from '../../../../core/cfg/rows';
import type { Res } from '../../../../core/res/Res';

export type Run = FortDefeatMapResponse;
export type StageRow = RowOf<typeof Res.Json.JSON_ggzj>;
export type ChestRow = RowOf<typeof Res.Json.JSON_ggzjReward>;

/** From 0 for the dead to 1. */
export const lifeOf = ({ hps }: Run, hero: { code: string }): number =>
  (hps.find(({ code }) => code === hero.code)?.hp ?? FULL_LIFE) / FULL_LIFE;

/** Each revive of the day has its price, and the last one holds for all that follow. */
export function revivePrice({ revived }: Run, count: number): number {
  const prices = globalParameter('runningReborn');
  const each = Array.from({ length: count }, (_, index) => priceAt(prices, revived + index));
  return each.reduce((sum, price) => sum + price, 0);
}
