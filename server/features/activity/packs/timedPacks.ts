/** Packs that a level or a hero's star unlocks, once in a player's life and each for its own time. */
import { growthPacks, timedLevelPacks } from '../../../../content/tables/activity/packs/timedPacks';
import { ActType } from '../../../../protocol/enums/activity';
import {
  ActDevelopGiftPackageInfoRequest,
  ActiveOpenAndCloseNotification,
  ActPayLevelPackageInfoRequest,
} from '../../../../protocol/messages';
import { prepare } from '../../../accounts/prepared';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { HOUR } from '../../../game/time/periods';
import { watch } from '../../../game/watches';
import { activity } from '../../../rules/activity/activity';
import { type PackRow, packs } from '../../../rules/activity/packs';
import { isFarEnough, OPEN } from '../../../rules/activity/states';

const LASTS = 12 * HOUR;

/** Sells each row from when it is reached, and tells which are running. */
function sellWhenReached<Row extends PackRow>(
  type: ActType,
  rows: readonly Row[],
  reached: (player: Player, row: Row) => boolean,
) {
  const event = activity(type);
  const endsOf = event.doc('ends', (): Record<number, number> => ({}));
  const runs = (player: Player, { goodsid }: Row) => !player.turn.reached(endsOf(player)[goodsid] ?? 0);
  const sale = packs(event, rows, { onSale: runs });
  const due = (player: Player) =>
    rows.filter((row) => !(row.goodsid in endsOf(player)) && isFarEnough(player, type) && reached(player, row));

  event.openWhile((player) => rows.some((row) => runs(player, row)));

  watch((player) => {
    const fresh = player.turn.reading(() => due(player));
    if (fresh.length === 0) return;
    // The client praises a pack when it hears the state. An activity that opens tells that by itself.
    if (event.isOpen(player))
      player.tellAfterReply(ActiveOpenAndCloseNotification, { actopens: { acttype: type, state: OPEN } });
    for (const { goodsid } of fresh) endsOf(player)[goodsid] = player.turn.now + LASTS;
  });

  // All but the last three packs of a prepared account are past.
  prepare((player) => {
    for (const [age, { goodsid }] of due(player).reverse().entries())
      endsOf(player)[goodsid] = player.turn.now + LASTS - (age * LASTS) / 3;
  });

  return (player: Player) => sale.list(player).map((pack) => ({ ...pack, endtime: endsOf(player)[pack.goodsid] }));
}

const byLevel = sellWhenReached(
  ActType.TYPE_等级礼包限时,
  timedLevelPacks,
  ({ profile }, { level }) => profile.level >= level,
);
const byStar = sellWhenReached(ActType.TYPE_养成礼包, growthPacks, ({ roster }, { star }) =>
  roster.heroes.some((hero) => hero.star >= star),
);

// Also when none runs: an empty list closes the window.
answer(ActPayLevelPackageInfoRequest, ({ player }) => ({ plpackages: byLevel(player) }));
answer(ActDevelopGiftPackageInfoRequest, ({ player }) => ({ dgifts: byStar(player) }));
