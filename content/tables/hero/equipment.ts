import { AttrType } from '../../../protocol/enums/hero';
import { keyed, listed } from '../table';
import { type AttributeValue, attribute } from '../values';

export interface EquipmentRow {
  id: number;
  name: string;
  icon: string;
  describe: string;
  quality: number;
  star: number;
  /** 1 weapon, 2 helmet, 3 armour, 4 boots. */
  position: number;
  /** The set, -1 for none. */
  group: number;
  attributeValue: AttributeValue[];
  sellgold: number;
  /** What this piece is fused into, -1 at the end; the gold for it, and how many pieces one fusion takes. */
  upgradeid: number;
  upcost: number;
  heavenum: number;
}

export interface EquipmentSetRow {
  id: number;
  name: string;
  equipid: number[];
  /** Gained with two, three and four pieces. */
  attributeValue: AttributeValue[];
}

/**
 * The steps of a piece, each fused from three of the one before: the last four digits of its id (quality, number and
 * step), stars, and the gold for the next step. The supreme pieces cannot be fused from lower ones.
 */
const STEPS: readonly [code: number, star: number, upcost: number][] = [
  [1100, 1, 1000],
  [1101, 1, 1800],
  [2102, 1, 3200],
  [2203, 2, 5600],
  [3104, 1, 10000],
  [3205, 2, 18000],
  [3306, 3, 32000],
  [4107, 1, 56000],
  [4408, 2, 100000],
  [4309, 3, 180000],
  [4410, 4, 320000],
  [5111, 1, 560000],
  [5212, 2, 1000000],
  [5313, 3, 1800000],
  [5414, 4, 3200000],
  [5515, 5, 0],
  [6116, 1, 6000000],
  [6217, 2, 7000000],
  [6318, 3, 8000000],
  [6419, 4, 9000000],
  [6520, 5, 0],
];
/** The first step is of rough iron. */
const ROUGH = 1100;
const NAMES = ['', '青铜', '寒铁', '流云', '紫电', '龙鳞', '鸿蒙'];
const SLOTS = ['', '长剑', '战盔', '宝甲', '战靴'];

/** Every step is worth a quarter more than the one before. */
const worth = (step: number) => 1.25 ** step;

function attributes(position: number, step: number): AttributeValue[] {
  const of = (type: AttrType, first: number) => attribute(type, Math.round(first * worth(step)));
  if (position === 1) return [of(AttrType.ATTACK, 60)];
  if (position === 2) return [of(AttrType.LIFE, 200), of(AttrType.DEFENCE, 10)];
  if (position === 3) return [of(AttrType.LIFE, 120), of(AttrType.DEFENCE, 20)];
  return [of(AttrType.ATTACK, 24), attribute(AttrType.SPEED, 2 + step)];
}

const idOf = (position: number, code: number) => position * 10000 + code;
const hasSet = (code: number) => code >= 3000;

export const equipment = keyed(
  'equipdata',
  'id',
  [1, 2, 3, 4].flatMap((position) =>
    STEPS.map(([code, star, upcost], step): EquipmentRow => {
      const quality = Math.floor(code / 1000);
      return {
        id: idOf(position, code),
        name: (code === ROUGH ? '粗铁' : NAMES[quality]!) + SLOTS[position]!,
        icon: `item/equip_${code === ROUGH ? 0 : quality}_${position}.png`,
        describe: `${star}星${SLOTS[position]}，三件相同的装备可以在器室合成更好的一件。`,
        quality,
        star,
        position,
        group: hasSet(code) ? code : -1,
        attributeValue: attributes(position, step),
        sellgold: Math.round(400 * worth(step) ** 2),
        upgradeid: upcost > 0 ? idOf(position, STEPS[step + 1]![0]) : -1,
        upcost,
        heavenum: 3,
      };
    }),
  ),
);

export const equipmentSets = listed(
  'equipfetterdata',
  STEPS.flatMap(([code, star], step): EquipmentSetRow[] =>
    hasSet(code)
      ? [
          {
            id: code,
            name: `${NAMES[Math.floor(code / 1000)]}套装·${star}星`,
            equipid: [1, 2, 3, 4].map((position) => idOf(position, code)),
            attributeValue: [
              attribute(AttrType.LIFE, Math.round(160 * worth(step))),
              attribute(AttrType.ATTACK, Math.round(40 * worth(step))),
              attribute(AttrType.DEFENCE, Math.round(20 * worth(step))),
            ],
          },
        ]
      : [],
  ),
);
