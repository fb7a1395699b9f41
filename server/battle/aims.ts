import type { Aim } from '../../content/tables/recipes/recipe';
import type { Random } from '../game/random';
import type { Actor, Fighter } from './fighter';

interface View {
  caster: Actor;
  /** The living, in the order of their slots. */
  enemies: readonly Fighter[];
  friends: readonly Fighter[];
  them: readonly Fighter[];
  random: Random;
}

/** The front or the back row; the other one where nobody is left in it. */
function row(fighters: readonly Fighter[], inFront: boolean): readonly Fighter[] {
  const wanted = fighters.filter((fighter) => fighter.inFront === inFront);
  return wanted.length > 0 ? wanted : fighters;
}

/** Those with the least of something; of equals the first slot. */
const least = (fighters: readonly Fighter[], count: number, measure: (fighter: Fighter) => number) =>
  [...fighters].sort((a, b) => measure(a) - measure(b)).slice(0, count);

const nearest = ({ caster, enemies }: View, inFront: boolean) =>
  least(row(enemies, inFront), 1, ({ lane }) => Math.abs(lane - caster.lane));

const some =
  (count: number) =>
  ({ enemies, random }: View) =>
    random.shuffled(enemies).slice(0, count);

const again = ({ them }: View) => them.filter(({ alive }) => alive);

const PICKS: Record<Aim, (view: View) => readonly Fighter[]> = {
  one: (view) => nearest(view, true),
  oneBehind: (view) => nearest(view, false),
  lane(view) {
    const [first] = nearest(view, true);
    return view.enemies.filter(({ lane }) => lane === first?.lane);
  },
  frontRow: ({ enemies }) => row(enemies, true),
  backRow: ({ enemies }) => row(enemies, false),
  enemies: ({ enemies }) => enemies,
  random1: some(1),
  random2: some(2),
  random3: some(3),
  random4: some(4),
  weakest: ({ enemies }) => least(enemies, 1, ({ life }) => life),
  strongest: ({ enemies }) => least(enemies, 1, ({ attack }) => -attack),
  self: ({ caster, friends }) => friends.filter((friend) => friend === caster),
  friends: ({ friends }) => friends,
  ownFrontRow: ({ friends }) => row(friends, true),
  mostHurt: ({ friends }) => least(friends, 1, ({ ratio }) => ratio),
  mostHurt3: ({ friends }) => least(friends, 3, ({ ratio }) => ratio),
  fallen: ({ caster, random }) =>
    random.shuffled(caster.side.fighters.filter(({ alive, canComeBack }) => !alive && canComeBack)).slice(0, 1),
  attacker: again,
  them: again,
};

/** Whom an effect befalls. `them` are those whom the effect before it has reached, or the attacker whom it answers. */
export const targetsOf = (aim: Aim, caster: Actor, them: readonly Fighter[], random: Random): readonly Fighter[] =>
  PICKS[aim]({ caster, enemies: caster.side.other.living, friends: caster.side.living, them, random });
