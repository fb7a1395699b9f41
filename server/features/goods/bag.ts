/*
 * Shows, sells, uses and combines what lies in a player's bag. The handlers that spend check the
 * request, pay, and only then grant goods or add heroes, so the counts they return are read after
 * the payment. They send no bag updates themselves: the onChange listener compares the bag before
 * and after and tells the client the difference. Two more hooks light the red point for shards and
 * fill the bags of prepared accounts.
 */
import { type DebrisRow, debris } from '../../../content/tables/goods/debris';
import { type ItemRow, items, optionalChoices, packages, randomDrops } from '../../../content/tables/goods/items';
import { equipment } from '../../../content/tables/hero/equipment';
import { formId, heroLines } from '../../../content/tables/hero/heroLines';
import { gold, type ItemValue, item, shard, summed } from '../../../content/tables/values';
import { CampType } from '../../../protocol/enums/hero';
import { ItemKind } from '../../../protocol/enums/item';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ChipCompoundRequest,
  EquipSellRequest,
  HeroEquipRequest,
  ItemChangeNotification,
  ItemUseRequest,
  PackageItemNumberRequest,
  PackageRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import { differing, onChange } from '../../game/changes';
import type { Random } from '../../game/random';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Bag } from '../../game/state';
import { armyOf } from '../../rules/battle/army';
import { owned, packageOf } from '../../rules/goods/goods';
import { addHero, heroRecord } from '../../rules/hero/heroes';

/**
 * Bounds the work of one request too: random drops and combined heroes are made one by one, num
 * times.
 */
const MAX_AT_ONCE = 999;

onChange<Bag>('bag', (player, after, before) => {
  // Types from both sides are visited, so a type or id that is gone from the bag is still
  // reported, with number 0.
  const changed = Object.keys({ ...before, ...after }).flatMap((type) =>
    differing(before[type] ?? {}, after[type] ?? {}).map((id) => ({
      type: Number(type),
      dataId: Number(id),
      number: after[type]?.[id] ?? 0,
    })),
  );
  if (changed.length > 0) player.tell(ItemChangeNotification, { items: changed });
});

answer(PackageRequest, ({ req: { type }, player, turn }) => ({
  pack: { type, items: turn.reading(() => packageOf(player, type)) },
}));

answer(HeroEquipRequest, ({ req: { equippos }, player }) => {
  const type = RewardType.TYPE_EQUIP;
  const fitting = packageOf(player, type).filter(({ dataId }) => equipment.find(dataId)?.position === equippos);
  return { pack: { type, items: fitting } };
});

answer(EquipSellRequest, ({ req: { dataId, num }, player, pay, grant }) => {
  const row = equipment.find(dataId);
  if (!row || num < 1) return refuse(Result.ParamError);
  const type = RewardType.TYPE_EQUIP;
  pay([{ type, id: dataId, count: num }]);
  const [sale = null] = grant([gold(row.sellgold * num)]);
  // The number is what remains after the sale; sale is null when grant returns nothing.
  return { item: { type, dataId, number: owned(player, type, dataId) }, sale };
});

answer(PackageItemNumberRequest, ({ req: { type, dataId }, player }) => ({
  item: { type, dataId, number: owned(player, type as RewardType, dataId) },
}));

/** What using an item some times brings. */
function contentOf(row: ItemRow, times: number, choice: number, random: Random): ItemValue[] {
  if (row.type === ItemKind.PACKAGE) {
    const values = packages.find(row.packageid)?.itemValue ?? [];
    return values.map((value) => ({ ...value, count: value.count * times }));
  }
  if (row.type === ItemKind.RANDOM_DROP) {
    const drops = randomDrops.find(row.randomid)?.itemValue ?? [];
    // Each use draws anew, so three uses may bring three different drops; summed() in the caller
    // takes the whole list.
    return Array.from({ length: times }, () => random.pick(drops));
  }
  const chosen = row.type === ItemKind.CHOICE ? optionalChoices.find(choice) : undefined;
  // One comparison refuses both a choice that was not found and one from another item's group.
  // Past it, chosen is known to exist.
  if (chosen?.optionalgroup !== row.optionalgid) refuse(Result.ParamError);
  return [{ ...chosen.itemValue, count: chosen.itemValue.count * times }];
}

answer(ItemUseRequest, ({ req: { dataId, num, param }, player, turn, pay, grant }) => {
  const row = items.find(dataId);
  if (!row?.available || num < 1 || num > MAX_AT_ONCE) return refuse(Result.ParamError);
  if (player.profile.level < row.lvLimit) refuse(Result.HeroLevelLack);
  pay([item(dataId, num)]);
  return { reward: grant(summed(contentOf(row, num, param, turn.random))) };
});

/** A shard makes its own hero, or any of its camp and star. */
function heroOf({ id, type, power, star }: DebrisRow, random: Random): number {
  if (type === 1) return id;
  const camps: readonly number[] = Object.values(CampType);
  // A power that is no camp leaves the camp open, so lines of every camp qualify. The star must
  // equal the first in the line's list.
  const lines = heroLines.filter((line) => line.stars[0] === star && (line.camp === power || !camps.includes(power)));
  return formId(random.pick(lines), star);
}

answer(ChipCompoundRequest, ({ req: { dataId, num }, player, turn, pay }) => {
  const row = debris.find(dataId);
  if (!row?.synthesis || num < 1 || num > MAX_AT_ONCE) return refuse(Result.ParamError);
  // The price covers the whole batch: with a synthesis of 50, two heroes cost 100 shards.
  pay([shard(dataId, row.synthesis * num)]);
  // Heroes are drawn and added one after another, so a batch from an open shard can bring
  // different ones.
  const heros = Array.from({ length: num }, () =>
    heroRecord(addHero(player, heroOf(row, turn.random)), armyOf(player)),
  );
  const type = RewardType.TYPE_碎片;
  return { heros, item: { type, dataId, number: owned(player, type, dataId) } };
});

// Artifact shards call from the artifacts' own view: they pile up beside one that has all its stars.
redPoint(RedPointId.背包_碎片切页, (player) =>
  packageOf(player, RewardType.TYPE_碎片).some(({ dataId, number }) => {
    // A shard without a row or with a synthesis of 0 must not count; without the check for more
    // than 0, any number of it would light the point.
    const needed = debris.find(dataId)?.synthesis ?? 0;
    return needed > 0 && number >= needed;
  }),
);

/** Of every third shard: too few for a hero, enough for one, or for several. */
prepare((player, by) => {
  // The third is taken by place in the whole table, before the filter's result is numbered anew
  // below.
  const rows = by({ new: [], rich: debris.rows.filter(({ synthesis }, index) => synthesis > 0 && index % 3 === 0) });
  // The four factors take turns: for a synthesis of 50 the bag gets 50, 20, 160 and 35 shards.
  for (const [index, { id, synthesis }] of rows.entries())
    (player.bag[RewardType.TYPE_碎片] ??= {})[id] = Math.round(synthesis * [1, 0.4, 3.2, 0.7][index % 4]!);
});
