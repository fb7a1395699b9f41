/** Equipment by quality and slot: the metal tells the quality, the shape grows richer. What a smith begins with is 0. */
import { glow } from '../../draw/glow';
import type { Entry, Picture } from '../picture';
import { inCells, sign } from './named';

/**
 * The index is the tier, 0 to 6. Each row of `shapes` needs the same length, since a longer row
 * would look up a metal that does not exist.
 */
const metals = ['#8e8a88', '#d0a06a', '#b8c8d8', '#8fd0e8', '#c890ff', '#ffb04a', '#ffe27a'];
/**
 * The row is the slot, the column the tier.
 */
const shapes: readonly (readonly string[])[] = [
  ['two-handed-sword', 'broadsword', 'gladius', 'relic-blade', 'katana', 'rune-sword', 'winged-sword'],
  ['barbute', 'light-helm', 'crested-helmet', 'elf-helmet', 'warlord-helmet', 'samurai-helmet', 'overlord-helm'],
  ['leather-vest', 'leather-armor', 'mail-shirt', 'scale-mail', 'lamellar', 'breastplate', 'chest-armor'],
  ['sandal', 'boots', 'leather-boot', 'metal-boot', 'fur-boot', 'greaves', 'wingfoot'],
];

const equipmentPictures: readonly Picture[] = inCells(
  'item',
  Object.fromEntries(
    shapes.flatMap((kinds, slot) =>
      kinds.map((kind, tier) => {
        const metal = metals[tier]!;
        const draw = sign(kind, metal);
        // Tiers count from 0 and slots from 1: 'boots', in column 1 of the fourth row, becomes
        // `equip_1_4`. The two highest tiers get a glow behind the sign.
        return [`equip_${tier}_${slot + 1}`, () => (tier >= 5 ? glow(50, 48, 42, metal, 0.7) : '') + draw()];
      }),
    ),
  ),
);

export const entries: Entry[] = [{ atlas: 'res/atlas/zhuangbei.atlas', pictures: equipmentPictures }];
