import { RewardType } from '../../../../protocol/enums/reward';
import type { SoulRecord } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { Res } from '../../../core/res/Res';
import { UISkin } from '../../tables/UISkin';
import type { ShownHero } from './RoleInfoLayer';

/** A place for equipment or a soul jade, with what lies in it; id 0 for nothing. */
export interface GearSlot {
  type: RewardType;
  id: number;
  /** Shown while it is empty. */
  baseskin: string;
  soul?: SoulRecord;
}

/** The last of the pictures for empty places. */
const JADE = 4;
/** What the hero table writes for a place that there is. */
const PLACES: readonly (number | undefined)[] = [1, 2];

/** Weapon, helmet, armour, bracers, and the soul jades for which the hero has a place. */
export function gearOf({ base, equips = [], soulA, soulB }: ShownHero): GearSlot[] {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', base.dataId);
  const worn = UISkin.EQUIP_BASE_SKIN.slice(0, JADE).map((baseskin, slot) => ({
    type: RewardType.TYPE_EQUIP,
    id: equips[slot] ?? 0,
    baseskin,
  }));
  const jade = (place: number | undefined, soul: SoulRecord | null | undefined): GearSlot[] =>
    PLACES.includes(place)
      ? [
          {
            type: RewardType.TYPE_魂玉,
            id: soul?.dataId ?? 0,
            baseskin: UISkin.EQUIP_BASE_SKIN[JADE]!,
            ...(soul && { soul }),
          },
        ]
      : [];
  return [...worn, ...jade(row?.soulposition1, soulA), ...jade(row?.soulposition2, soulB)];
}
