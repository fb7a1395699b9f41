/*
 * Lets a player activate bond tiers once the member artifacts have enough stars, and turns the
 * active tiers into hero bonuses. The list from activeOf is the shared state: the request appends
 * to it, while the panel, the bonus and the red point read it. isDue holds the rule for the next
 * tier, so the red point and the request agree on what can be activated.
 */
import { type ArtifactBondRow, artifactBonds, bondTier } from '../../../content/tables/artifact/artifactBonds';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { NiuBeeFettersPanelRequest, NiuBeeFettersRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { artifactsOf, checkChain, passedChain } from '../../rules/artifact/artifacts';
import { bonus } from '../../rules/battle/army';

/** The ids of the tiers that are activated. */
const activeOf = (player: Player) => player.doc('artifactBonds', () => ({ active: [] as number[] })).active;

/** Whether this is the next tier of its bond, and its members have the stars for it. */
function isDue(player: Player, { id, sign, weaponStar, weaponID }: ArtifactBondRow): boolean {
  const active = activeOf(player);
  // A tier of weaponStar 3 looks for the tier of weaponStar 2 with the same sign. The lowest tier
  // finds none and needs no predecessor.
  const below = bondTier(sign, weaponStar - 1);
  if (active.includes(id) || (below && !active.includes(below.id))) return false;
  const { owned } = artifactsOf(player);
  return weaponID.every((member) => owned.some(({ dataId, star }) => dataId === member && star >= weaponStar));
}

answer(NiuBeeFettersPanelRequest, ({ player }) => ({ fetters: activeOf(player) }));

answer(NiuBeeFettersRequest, ({ req: { dataId }, player, refuse }) => {
  checkChain(player);
  const tier = artifactBonds.find(dataId) ?? refuse(Result.ParamError);
  const active = activeOf(player);
  // isDue would also turn down an active tier, so this test comes first to give it its own result
  // code.
  if (active.includes(dataId)) refuse(Result.NiubeeFettersActived);
  if (!isDue(player, tier)) refuse(Result.NiubeeFettersLimit);
  active.push(dataId);
  return { dataId };
});

// Of each bond the highest tier counts, for every hero in a formation.
bonus((player) => {
  const active = activeOf(player).flatMap((id) => artifactBonds.find(id) ?? []);
  // Map keeps the last entry for a repeated key, so the ascending sort leaves the highest tier:
  // stars 1, 2 and 3 of one sign end as 3. The sort works on the new array from flatMap, and the
  // stored order of ids stays.
  const highest = new Map(active.sort((a, b) => a.weaponStar - b.weaponStar).map((tier) => [tier.sign, tier]));
  const values = [...highest.values()].flatMap(({ fettersAttribute }) => fettersAttribute);
  return (_hero, format) => (format ? values : []);
});

redPoint(
  RedPointId.神器_羁绊,
  (player) => passedChain(player) && artifactBonds.rows.some((tier) => isDue(player, tier)),
);
