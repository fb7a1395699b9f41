/** The workshop fuses pieces of equipment into the next of their chain. */
import { type EquipmentRow, equipment } from '../../../content/tables/hero/equipment';
import { gold, type ItemValue, summed } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  EquipementFusionOneButtonCheckRequest,
  EquipementFusionOneButtonRequest,
  EquipementFusionRequest,
  EquipementRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { grant, owned, packageOf, pay, reward } from '../../rules/goods/goods';
import { checkOpen, isOpen } from '../../rules/player/functions';

const { TYPE_EQUIP, TYPE_GOLD } = RewardType;

/**
 * One link of a chain: product is the row that the upgradeid of material points to.
 */
interface Step {
  material: EquipmentRow;
  product: EquipmentRow;
}

interface Fusion extends Step {
  count: number;
}

/** Each chain from its lowest piece up. */
const STEPS = equipment.rows.flatMap((material): Step[] => {
  // A piece whose upgradeid finds no row is the end of its chain and starts no step.
  const product = equipment.find(material.upgradeid);
  return product ? [{ material, product }] : [];
});

const pieces = ({ id }: EquipmentRow, count: number): ItemValue => ({ type: TYPE_EQUIP, id, count });
const packOf = (player: Player) => ({ type: TYPE_EQUIP, items: packageOf(player, TYPE_EQUIP) });
/**
 * The number of pieces needed stands in the row of the product, while the gold, upcost, stands in
 * the row of the material.
 */
const hasMaterial = (player: Player, { material, product }: Step) =>
  owned(player, TYPE_EQUIP, material.id) >= product.heavenum;

/** What fusions take and leave in the end: a piece that is made only to be fused again is neither. */
function outcomeOf(fusions: readonly Fusion[]) {
  // Pieces taken count as negative and pieces made as positive, so those in between cancel out. If
  // three of a piece make one of the next, turning 9 A into 3 B and those into 1 C gives A -9, B
  // +3 -3 = 0 and C +1. Both filters below drop the zero, leaving 9 A used and 1 C made.
  const changes = summed(
    fusions.flatMap(({ material, product, count }) => [
      pieces(material, -count * product.heavenum),
      pieces(product, count),
    ]),
  );
  return {
    used: changes.filter(({ count }) => count < 0).map((piece) => ({ ...piece, count: -piece.count })),
    made: changes.filter(({ count }) => count > 0),
    price: gold(fusions.reduce((sum, { material, count }) => sum + material.upcost * count, 0)),
  };
}

/**
 * Takes the net pieces and the gold in one payment before it grants anything. The deed is counted
 * per step, so in a chain the pieces in between count as fused too.
 */
function fuse(player: Player, fusions: readonly Fusion[]) {
  const { used, made, price } = outcomeOf(fusions);
  pay(player, [...used, price]);
  const target = grant(player, made);
  for (const { count } of fusions) did(player, Deed.fuseEquipment, count);
  return { target, pack: packOf(player) };
}

/** Everything of a position, up the chain as far as the gold goes. */
function fusionsAt(player: Player, position: number): Fusion[] {
  const steps = STEPS.filter(({ material }) => material.position === position);
  const fusions: Fusion[] = [];
  // Kept as a running figure, because nothing is paid until all steps are planned.
  let purse = owned(player, TYPE_GOLD, -1);
  for (const step of steps) {
    const { material, product } = step;
    // Pieces planned in an earlier step are not in the bag yet, so they are added by hand. This
    // relies on the lower step having come first in STEPS, and on both steps holding the same row
    // object.
    const justMade = fusions.find((fusion) => fusion.product === material)?.count ?? 0;
    const stock = owned(player, TYPE_EQUIP, material.id) + justMade;
    // Rounded down after taking the smaller limit. With 10 pieces at 3 each and 250 gold at 100
    // each, the limits are 3.33 and 2.5, so 2 are made and 50 gold is left for the next step.
    const count = Math.floor(Math.min(stock / product.heavenum, purse / material.upcost));
    purse -= count * material.upcost;
    if (count > 0) fusions.push({ ...step, count });
  }
  if (fusions.length > 0) return fusions;
  // Nothing could be made although some step has its pieces, so gold is what falls short, and the
  // refusal names it.
  if (steps.some((step) => hasMaterial(player, step))) refuse(Result.CostFail, TYPE_GOLD, -1);
  return refuse(Result.EquipFusionNothing);
}

answer(EquipementRequest, ({ player }) => ({ pack: packOf(player) }));

answer(EquipementFusionRequest, ({ req: { costId, number }, player }) => {
  checkOpen(player, FuncModule.TYPE_工坊);
  const step = STEPS.find(({ material }) => material.id === costId) ?? refuse(Result.EquipFusionFail);
  // A negative count would turn the signs in outcomeOf round, so that the product was taken and
  // the material given.
  if (number < 1) refuse(Result.ParamError);
  // Neither stock nor gold is checked in this handler; both are left to the payment in fuse.
  return fuse(player, [{ ...step, count: number }]);
});

// Shows the outcome and the price without changing anything; the request with Check in its name is
// the one that fuses.
answer(EquipementFusionOneButtonRequest, ({ req: { type }, player }) => {
  checkOpen(player, FuncModule.TYPE_工坊);
  const { made, price } = outcomeOf(fusionsAt(player, type));
  return { target: made.map(reward), cost: reward(price) };
});

answer(EquipementFusionOneButtonCheckRequest, ({ req: { type }, player }) => {
  checkOpen(player, FuncModule.TYPE_工坊);
  return fuse(player, fusionsAt(player, type));
});

// Lit as soon as a single fusion of any position has both its pieces and its gold.
redPoint(
  RedPointId.工坊_装备切页,
  (player) =>
    isOpen(player, FuncModule.TYPE_工坊) &&
    STEPS.some((step) => hasMaterial(player, step) && owned(player, TYPE_GOLD, -1) >= step.material.upcost),
);
