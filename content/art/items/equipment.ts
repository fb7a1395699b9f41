/** Equipment by quality and slot: the metal tells the quality, the shape grows richer. */
import { glow } from '../../draw/glow';
import type { Entry, Picture } from '../picture';
import { inCells, sign } from './named';

const metals = ['#d0a06a', '#b8c8d8', '#8fd0e8', '#c890ff', '#ffb04a', '#ffe27a'];
const shapes: readonly (readonly string[])[] = [
  ['broadsword', 'gladius', 'relic-blade', 'katana', 'rune-sword', 'winged-sword'],
  ['light-helm', 'crested-helmet', 'elf-helmet', 'warlord-helmet', 'samurai-helmet', 'overlord-helm'],
  ['leather-armor', 'mail-shirt', 'scale-mail', 'lamellar', 'breastplate', 'chest-armor'],
  ['boots', 'leather-boot', 'metal-boot', 'fur-boot', 'greaves', 'wingfoot'],
];

const equipmentPictures: readonly Picture[] = inCells(
  'item',
  Object.fromEntries(
    shapes.flatMap((kinds, slot) =>
      kinds.map((kind, tier) => {
        const metal = metals[tier]!;
        const draw = sign(kind, metal);
        return [`equip_${tier + 1}_${slot + 1}`, () => (tier >= 4 ? glow(50, 48, 42, metal, 0.7) : '') + draw()];
      }),
    ),
  ),
);

export const entries: Entry[] = [{ atlas: 'res/atlas/zhuangbei.atlas', pictures: equipmentPictures }];
