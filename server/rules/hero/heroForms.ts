import { onChange } from '../../game/changes';
import type { Player } from '../../game/player';
import type { Hero, Roster } from '../../game/state';

/** What seldom changes of a hero, while equipment and levels do so all the time. */
export type HeroForm = Pick<Hero, 'code' | 'dataId' | 'star' | 'lock'>;

const stampOf = (player: Player) => player.doc('heroForms', () => ({ changes: 0 }));

const isAlike = (one: HeroForm, other: HeroForm | undefined): boolean =>
  one === other ||
  (one.code === other?.code && one.dataId === other.dataId && one.star === other.star && one.lock === other.lock);

onChange<Roster>('roster', (player, { heroes }, { heroes: former = [] }) => {
  if (heroes.length !== former.length || !heroes.every((hero, i) => isAlike(hero, former[i])))
    stampOf(player).changes++;
});

/** The heroes for a red point that asks for no more than this: it is left in peace while only the rest changes. */
export function heroForms(player: Player): readonly HeroForm[] {
  stampOf(player);
  return (player.turn.shared(`player/${player.code}/roster`) as Roster | undefined)?.heroes ?? [];
}
