/*
 * Shows one fetter: the cards of its heroes, its levels in two groups, and the sum of the
 * attributes won. The constructor splits the levels of the table into groups once; `showLevels`
 * then draws what depends on the fetter's state, and runs again after an activation. That state is
 * an object shared with the caller and read anew on each draw, so a change must be made in place
 * to be seen here.
 */
import type { HeroFetterLevelRow } from '../../../../../../../content/tables/hero/heroFetters';
import { HeroCollectState } from '../../../../../../../protocol/enums/hero';
import type { HeroFetterState } from '../../../../../../../protocol/messages';
import { getPropertyNumShow, getPropertyShow } from '../../../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import type { Cell, CellOf } from '../../../../../../engine/controls/list';
import { openInfo } from '../../../../../../ui/helper/infoButtons';
import { ListUtil } from '../../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../../ui/view/gameview';
import { HeroCollectionItemCtrl } from '../../components/HeroCollectionItemCtrl';
import { type HeroCollectEntry, HeroMgr } from '../../HeroMgr';
import { UI_jiban } from './RoleFetterLayer.page';

type Level = Readonly<HeroFetterLevelRow>;

const ACTIVE = '#218913';
const INACTIVE = '#623728';

/** The levels of a fetter by how many heroes they ask for, each group from its lowest star up. */
function groupsOf(fetterId: number): Level[][] {
  // The order by id carries the rest: it puts the group with the lowest id first, and the search
  // for the highest active level relies on ids that rise with the star.
  const levels = Object.values(HeroMgr.getTable('HERO_FETTER_ATTRIBUTE').data)
    .filter(({ heroFetterId }) => heroFetterId === fetterId)
    .sort((a, b) => a.id - b.id);
  // A Set keeps the order in which values first came, so the groups follow the sorted levels.
  const counts = new Set(levels.map(({ count }) => count));
  return [...counts].map((count) => levels.filter((level) => level.count === count));
}

/** Each attribute once, with its sum. */
function bonusText(levels: readonly Level[]): string {
  const sums = new Map<number, number>();
  // This `count` is the amount of the attribute, not a number of heroes. Levels that give 100 and
  // 220 of one type end as one entry of 320.
  for (const { type, count } of levels.flatMap((level) => level.attributeValue))
    sums.set(type, count + (sums.get(type) ?? 0));
  return [...sums]
    .map(([type, count]) => {
      // `getPropertyShow` writes the name into the `text` of what it is given, so a plain object
      // does in place of a label.
      const name = { text: '' };
      getPropertyShow(null, name, type);
      return getPropertyNumShow(null, count, type, `${name.text}+`);
    })
    .join('');
}

/** A copy that tells only whether the hero was won: rewards are taken in the book. */
function cardOf(line: number): HeroCollectEntry[] {
  const { TYPE_NO_ACTIVE, TYPE_RECEIVED } = HeroCollectState;
  const row = HeroMgr.getCfg(line, 'HERO_COLLECTION');
  // While there is no collection info yet, this is undefined and the hero counts as not won.
  const isWon = HeroMgr.heroCollectInfo?.some(({ id, status }) => id === line && status !== TYPE_NO_ACTIVE);
  // The empty array makes `flatMap` drop a line that has no row in the table.
  return row ? [{ ...row, status: isWon ? TYPE_RECEIVED : TYPE_NO_ACTIVE }] : [];
}

/** One fetter: its heroes, its levels, and what it gives now. */
@gameview('RoleFetterLayer')
export class RoleFetterLayer extends UI_jiban {
  /** The roster's own, which it brings up to date. */
  private readonly fetter: HeroFetterState;
  private readonly groups: readonly Level[][];

  constructor([fetter]: readonly [HeroFetterState]) {
    super();
    this.fetter = fetter;
    this.groups = groupsOf(fetter.fetterId);
    const row = HeroMgr.getCfg(fetter.fetterId, 'HERO_FETTER');
    this.lab_title.text = row?.name ?? '';
    openInfo(this, this.btn_info);
    this.list_hero.onRender(this, this.showCard).array = row?.fetterHeroIdHashType.flatMap(cardOf) ?? [];
    ListUtil.centerList(this.list_hero, { x: this.list_hero.x });
    this.showLevels();
  }

  private showCard(cell: Cell<object, HeroCollectEntry>, index: number): void {
    cell.scriptBelow(HeroCollectionItemCtrl)?.setData(cell.dataSource, index, []);
  }
  private showLevels(): void {
    // A fetter with a single group leaves `all` empty, which hides the second box below.
    const [some = [], all = []] = this.groups;
    // An empty group has no first level, and its title takes the word at index 0.
    const title = (text: string, [level]: Level[]) => format(text, UIText.TEXT_NUM_EX[level?.count ?? 0]);
    this.lab_group1.text = title(UIText.TEXT_ROLE_FETTER_LAB_1, some);
    this.lab_group2.text = title(UIText.TEXT_ROLE_FETTER_LAB_2, all);
    this.list_group1.onRender(this, this.showLevel).array = some;
    this.list_group2.onRender(this, this.showLevel).array = all;
    this.box_group2.visible = all.length > 0;
    // Only the highest active level of a group counts, which is the last one in rising order: once
    // the second is won, the first adds nothing more. A group without an active level gives an
    // empty array and drops out.
    const highest = this.groups.flatMap((group) => group.findLast((level) => this.isActive(level)) ?? []);
    this.lab_bonus.text = bonusText(highest) || UIText.TEXT_ROLE_FETTER_LAB_4;
    this.lab_bonus.color = highest.length > 0 ? ACTIVE : INACTIVE;
  }
  private showLevel(line: CellOf<RoleFetterLayer['list_group1'], Level>): void {
    const level = line.dataSource;
    const isActive = this.isActive(level);
    line.lab_level.text = format(UIText.TEXT_ROLE_FETTER_LAB_3, level.star) + bonusText([level]);
    line.lab_level.color = isActive ? ACTIVE : INACTIVE;
    line.img_active.visible = isActive;
    line.img_waiting.visible = !isActive;
    const { canAttributeId } = this.fetter;
    // The button goes to the lowest level of the same group that can be activated, so two open
    // levels in a group still show one button. The comparison below is by identity, so the lists
    // must hold the very rows of `groups`.
    const next = this.groups.flat().find(({ id, count }) => count === level.count && canAttributeId.includes(id));
    line.btn_activate.visible = level === next;
    btnAddClick(line.btn_activate, this, this.activate, [level.id]);
  }
  private isActive({ id }: Level): boolean {
    return this.fetter.attributeId.includes(id);
  }
  private activate(attributeId: number): void {
    // The redraw is passed as the callback and reads the shared fetter again, so its arrays must
    // be up to date by the time it runs.
    HeroMgr.sendHeroFetterActivate({ attributeId }, this, this.showLevels);
  }
}
