import type { ArtifactBondRow } from '../../../../../../content/tables/artifact/artifactBonds';
import type { AttrType } from '../../../../../../protocol/enums/hero';
import type { ShenqiRecord } from '../../../../../../protocol/messages';
import { ShenqiMgr } from '../ShenqiMgr';

const allTiers = () => ShenqiMgr.getTable('WEAPON_FETTER').rows;

/** How the player's bonds stand, by the artifacts that are owned and the ids of the tiers that are activated. */
export class Bonds {
  private readonly owned: readonly ShenqiRecord[];
  private readonly active: Set<number>;

  constructor(owned: readonly ShenqiRecord[], active: readonly number[]) {
    this.owned = owned;
    this.active = new Set(active);
  }

  activate(id: number): void {
    this.active.add(id);
  }
  isActive({ id }: ArtifactBondRow): boolean {
    return this.active.has(id);
  }
  get activated(): ArtifactBondRow[] {
    return allTiers().filter((tier) => this.isActive(tier));
  }
  /** Of all the bonds of an artifact, from the lowest star up. */
  tiersOf(artifact: number): ArtifactBondRow[] {
    return allTiers()
      .filter(({ weaponID }) => weaponID.includes(artifact))
      .sort((a, b) => a.weaponStar - b.weaponStar || a.id - b.id);
  }

  hasStar(artifact: number, wanted: number): boolean {
    return this.owned.some(({ dataId, star }) => dataId === artifact && star >= wanted);
  }
  /** Its members have the stars, and it is not activated yet. */
  isReady(tier: ArtifactBondRow): boolean {
    return !this.isActive(tier) && tier.weaponID.every((member) => this.hasStar(member, tier.weaponStar));
  }
  /** Tiers are activated from the lowest up. */
  canActivate(tier: ArtifactBondRow): boolean {
    const below = ShenqiMgr.getWeaponFetterCfg(tier.sign, tier.weaponStar - 1);
    return this.isReady(tier) && (!below || this.isActive(below));
  }

  /** What they all give together. Of each bond only the highest tier counts. */
  totals(): { type: AttrType; count: number }[] {
    const rising = this.activated.sort((a, b) => a.sign - b.sign || a.weaponStar - b.weaponStar);
    const highest = new Map(rising.map((tier) => [tier.sign, tier]));
    const sums = new Map<AttrType, number>();
    for (const { fettersAttribute } of highest.values())
      for (const { type, count } of fettersAttribute) sums.set(type, count + (sums.get(type) ?? 0));
    return [...sums].map(([type, count]) => ({ type, count }));
  }
}
