/** Plain attacks, active skills and passives. */
import { AttrType } from '../../../protocol/enums/hero';
import { Buff } from '../battle/buffs';
import type { Duty } from '../hero/heroLines';
import { atEach, inPlace, type Look, melee, missile, spinningMissile } from './looks';
import {
  type Amount,
  bestow,
  type CastRecipe,
  cleanse,
  FOR_GOOD,
  heal,
  percent,
  plain,
  type RaiseRecipe,
  recipe,
  rouse,
  strike,
  type Trigger,
} from './recipe';

/**
 * What a blow at close quarters leaves on its target. Mages and healers are left out on purpose of
 * `plainLook`: a duty without an entry there shoots instead of running up.
 */
const BLOWS: Partial<Record<Duty, string>> = { tank: 'baozha2', warrior: 'shouji2', assassin: 'shouji5' };

/** Casters, and whoever else fights from afar, stay where they are. */
function plainLook(duty: Duty, fromAfar: boolean, shot: string): Look {
  const blow = BLOWS[duty];
  if (blow && !fromAfar) return melee(blow);
  // An assassin from afar throws the spinning missile, which has its own effect, so `shot` counts
  // only when it is an arrow. With `camp_2` he throws the spinning one, with `arrow` a plain
  // arrow, while a mage with `camp_2` shoots `missile/camp_2.png`.
  return duty === 'assassin' && shot !== 'arrow' ? spinningMissile() : missile(shot);
}

/**
 * The power has no growth, so a plain attack deals 100% of attack at every level.
 */
export const normalAttack = (duty: Duty, fromAfar: boolean, shot: string): CastRecipe =>
  recipe(plainLook(duty, fromAfar, shot), strike('one', percent(100)));

/** `element` is the effect that goes with the skill's name. */
export function activeSkill(duty: Duty, fromAfar: boolean, element: string): CastRecipe {
  // Used by the tank, warrior and assassin below. The mage and the healer choose their own look,
  // so `fromAfar` makes no difference to them.
  const look = fromAfar ? atEach(element) : melee(BLOWS[duty] ?? 'shouji2');
  switch (duty) {
    case 'tank':
      return recipe(
        look,
        strike('one', percent(120, 10)),
        bestow('them', Buff.attackDown, 1, { power: percent(10, 3) }),
      );
    // At level 5 this comes to 160 + 15 * 4 = 220% of attack.
    case 'warrior':
      return recipe(look, strike('one', percent(160, 15)));
    // Weaker than the warrior's blow at level 1, but it reaches the back row and brings its own
    // bonus to critical hits.
    case 'assassin':
      return recipe(look, strike('oneBehind', percent(140, 15), { crit: percent(20, 5) }));
    case 'mage':
      return recipe(atEach(element), strike('random2', percent(90, 10)));
    case 'healer':
      return recipe(inPlace('zhiliao'), heal('mostHurt', percent(90, 10)));
  }
}

const raise = (raises: AttrType, by: Amount): RaiseRecipe => ({ raises, by });

/** Passive skills that only raise a value. The name tells which. */
export const PASSIVES = {
  强攻: raise(AttrType.ATTACK, percent(8, 4)),
  固守: raise(AttrType.DEFENCE, percent(10, 5)),
  长生: raise(AttrType.LIFE, percent(10, 5)),
  先机: raise(AttrType.SPEED, percent(5, 2)),
  破甲: raise(AttrType.DAMAGE_BONUS, percent(6, 3)),
  护体: raise(AttrType.DAMAGE_REDUCE, percent(5, 3)),
  会心: raise(AttrType.CRIT, percent(8, 4)),
  不乱: raise(AttrType.CONTROL_RESIST, percent(10, 5)),
} as const;

/** A passive skill that something in the battle sets off. `icon` names its picture. */
export interface Gift {
  name: string;
  icon: string;
  recipe: CastRecipe;
}

/**
 * Makes a gift that plays in place. It sets no chance, so the trigger works every time; the spread
 * comes first because `recipe` itself knows nothing of triggers.
 */
const gift = (name: string, icon: string, trigger: Trigger, ...effects: CastRecipe['effects']): Gift => ({
  name,
  icon,
  recipe: { ...recipe(inPlace(), ...effects), trigger },
});

/**
 * Written out in full because `gift` offers neither a running look nor a chance. The aim
 * `attacker` has a meaning only with the trigger `struck`. The chance belongs to the trigger, not
 * to the blow: 25% at level 1, 45% at level 5.
 */
const counter: Gift = {
  name: '以牙还牙',
  icon: 'fanji',
  recipe: {
    ...recipe(melee('shouji5'), strike('attacker', percent(70, 10))),
    trigger: 'struck',
    chance: percent(25, 5),
  },
};
const guard = gift('舍身相护', 'yuanhu', 'opening', bestow('self', Buff.guard, 3, { power: percent(35, 5) }));
const thorns = gift('荆棘之甲', 'jingji', 'opening', bestow('self', Buff.thorns, 3, { power: percent(20, 5) }));
/**
 * With `FOR_GOOD` the buff has no count of rounds to run out, and the description leaves the
 * duration away.
 */
const secondLife = gift(
  '浴火重生',
  'niepan',
  'opening',
  bestow('self', Buff.secondLife, FOR_GOOD, { power: percent(20, 5) }),
);
const bloodlust = gift('乘胜追击', 'shixue', 'kill', bestow('self', Buff.attackUp, 2, { power: percent(15, 5) }));
const keenEye = gift('先声夺人', 'xiansheng', 'opening', bestow('self', Buff.critUp, 2, { power: percent(20, 5) }));
const lastStand = gift('背水一战', 'beishui', 'wounded', rouse('self', plain(2, 1)));
const barrier = gift('灵光护身', 'lingguang', 'wounded', bestow('self', Buff.shield, 2, { power: percent(15, 5) }));
/**
 * Cleansing comes before the new buff, so that the bad buffs are gone when the mending starts.
 * Both name `self`, which keeps each effect independent of the other.
 */
const renewal = gift(
  '枯木逢春',
  'fengchun',
  'wounded',
  cleanse('self'),
  bestow('self', Buff.mending, 2, { power: percent(40, 10) }),
);
const blessing = gift('福泽同袍', 'fuze', 'opening', bestow('friends', Buff.defenceUp, 2, { power: percent(15, 5) }));

/** The gifts of the top heroes: those of a duty take them in turn. */
export const GIFTS: Record<Duty, readonly Gift[]> = {
  tank: [guard, thorns, counter],
  warrior: [counter, bloodlust, secondLife],
  assassin: [keenEye, bloodlust],
  mage: [barrier, lastStand, secondLife],
  healer: [renewal, blessing],
};
