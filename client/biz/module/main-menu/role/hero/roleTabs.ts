import { FuncModule } from '../../../../../../protocol/enums/funcModule';
import { RoleTab } from '../../../../../core/enums/tabs';
import { checkFunctionIsOpen } from '../../../../../core/general/functions';
import { HeroMgr } from '../HeroMgr';

interface Form {
  dataId: number;
  star: number;
}

/** From the tenth star on, each next one is a function of the game. */
const GATES: Readonly<Record<number, FuncModule>> = {
  10: FuncModule.TYPE_升11星,
  11: FuncModule.TYPE_升12星,
  12: FuncModule.TYPE_升13星,
  13: FuncModule.TYPE_升14星,
  14: FuncModule.TYPE_升15星,
};

function isStarGateOpen(star: number): boolean {
  const gate = GATES[star];
  return gate === undefined ? star < 10 : checkFunctionIsOpen(gate);
}

const formOf = (dataId: number) => HeroMgr.getCfg(dataId, 'HERO_ADVANCED_DATA');

/** The hero's line has another star, and the player may reach for it. */
export function hasNextStar({ dataId, star }: Form): boolean {
  const form = formOf(dataId);
  if (!form || !isStarGateOpen(star)) return false;
  return star < form.startop || (form.evolutionid > 0 && star < (formOf(form.evolutionid)?.startop ?? 0));
}

/** The books show themselves one star before their first slot opens. */
function hasBooks(hero: Form): boolean {
  const first = HeroMgr.getAdvanceCfg(hero)?.magicopen[0] ?? -1;
  return first !== -1 && hero.star + 1 >= first;
}

export const tabsOf = (hero: Form): RoleTab[] => [
  RoleTab.CULTURE,
  ...(hasNextStar(hero) ? [RoleTab.STAR_UP] : []),
  ...(hasBooks(hero) ? [RoleTab.BOOK] : []),
];
