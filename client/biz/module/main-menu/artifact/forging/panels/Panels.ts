/*
 * Fills the cultivation panels from an artifact's record and the growth tables. Each drawing hides
 * all boxes and then shows those of one tab; an artifact without a record gets the activation
 * panel whatever the tab. Strengthening, forging and infusion end in a common foot with cost and
 * buttons, while activation and star-up share the shard bar. Star cards, costs and flames are
 * rendered by handlers set once at construction, so a drawing only has to hand over new arrays.
 */
import type { ArtifactStarRow } from '../../../../../../../content/tables/artifact/artifactGrowth';
import type { ItemValue } from '../../../../../../../content/tables/values';
import type { ShenqiRecord } from '../../../../../../../protocol/messages';
import { changeToCN } from '../../../../../../core/cfg/numberText';
import { getSkillInfo } from '../../../../../../core/general/heroes/skillTexts';
import { getPropertyShow } from '../../../../../../core/general/widgets/attributes';
import { getStarShow } from '../../../../../../core/general/widgets/heroLook';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import type { CellOf } from '../../../../../../engine/controls/list';
import type { Label } from '../../../../../../engine/text/label';
import { showCost } from '../../../../../../ui/parts/goods/showCost';
import { ListUtil } from '../../../../../../ui/parts/layout/ListUtil';
import { showAttribute } from '../../../../../../ui/popups/showAttribute';
import { UIName } from '../../../../../../ui/tables/UIName';
import { showCasting, showSkill } from '../../artifactSkill';
import { ShenqiMgr } from '../../ShenqiMgr';
import { ladder, type OwnedEntry, type ShenqiEntry } from '../../shenqiTables';
import { showTalents } from '../../talentLine';
import type { OneKeyType } from '../cultivation';
import type { ShenQiForgingLayer } from '../ShenQiForgingLayer';

/**
 * These numbers are not the kinds of ONE_KEY_TYPE, which leave out the star tab: infusion is tab 3
 * but the deed at index 2.
 */
export const ForgingTab = { STRONG: 0, STAR: 1, FORGING: 2, TALENT: 3 } as const;

const { UP, FORGING, TALENT } = ShenqiMgr.ONE_KEY_TYPE;
/** By the kind of cultivation. */
const DEEDS = ['强化', '神锻', '注灵'];

/** Without a level of strengthening, the bare values are shown. */
interface StarCard {
  entry: ShenqiEntry;
  row: Readonly<ArtifactStarRow>;
  /**
   * Kept apart from the row because activation takes the skill from the artifact's configuration,
   * and star-up takes it from the star's row.
   */
  skillId: number;
  strong?: number;
}

/** Draws the lower half of the cultivation screen. */
export class Panels {
  private readonly view: ShenQiForgingLayer;
  /**
   * The place given by the layout, remembered because centring may move the list.
   */
  private readonly costX: number;

  constructor(view: ShenQiForgingLayer) {
    this.view = view;
    this.costX = view.list_cost.x;
    view.list_star.onRender(this, showStarCard);
    view.list_active.onRender(this, showStarCard);
    view.list_forging.onRender(this, (cell) => showAttribute(cell, cell.dataSource));
    view.list_cost.onRender(this, (cell) => showCost(cell.img_cost, cell.lab_cost, cell.dataSource));
    // The data are plain booleans, one for each flame.
    view.list_flame.onRender(this, ({ img_flame, dataSource: isLit }) => {
      img_flame.gray = !isLit;
      img_flame.alpha = isLit ? 1 : 0.35;
    });
  }

  draw(tab: number, { cfg, info }: ShenqiEntry): void {
    const { box_strong, box_star, box_active, box_shards, box_forging, box_talent, box_foot } = this.view;
    for (const box of [box_strong, box_star, box_active, box_shards, box_forging, box_talent, box_foot])
      box.visible = false;
    // This check must come first: the methods for the tabs need a record. Any tab number not named
    // below draws the infusion panel.
    if (!info) this.showActivation({ cfg });
    else if (tab === ForgingTab.STRONG) this.showStrengthening({ cfg, info });
    else if (tab === ForgingTab.STAR) this.showStarUp({ cfg, info });
    else if (tab === ForgingTab.FORGING) this.showForging(info);
    else this.showTalent({ cfg, info });
  }

  private showStrengthening(entry: OwnedEntry): void {
    const { view } = this;
    const { id, quality } = entry.cfg;
    const { star, strong } = entry.info;
    const row = ShenqiMgr.getWeaponCultureCfg(id, star)!;
    view.box_strong.visible = true;
    view.lab_strong.text = `${UIText.TEXT_SHENQI_MSG6}${strong}`;
    showValues(view.list_strong, row, strong);
    view.lab_info.text = getSkillInfo(showSkill(view, row.skillId), star);
    showCasting(view, entry);
    onTap(view.box_skill, null, openSkill, [entry]);
    // At the top level there is no row, and the empty cost makes the foot show its mark instead of
    // the buttons.
    this.showFoot(UP, ShenqiMgr.getWeaponUpCfg(strong, quality)?.itemValue ?? []);
  }

  /**
   * The card shows star 1, which the artifact would have once activated. It carries no level of
   * strengthening.
   */
  private showActivation(entry: ShenqiEntry): void {
    const row = ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, 1)!;
    this.showOneStar(UIText.TEXT_SHENQI_INFO_24, { entry, row, skillId: entry.cfg.skillId });
    this.showShards(entry, row);
  }
  /**
   * Both cards get the same level of strengthening, so their values differ by the star alone.
   * Without a row for the next star, one card stands alone and the shard bar stays hidden.
   */
  private showStarUp(entry: OwnedEntry): void {
    const { star, strong } = entry.info;
    const card = (row: ArtifactStarRow): StarCard => ({ entry, row, skillId: row.skillId, strong });
    const present = card(ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, star)!);
    const next = ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, star + 1);
    if (next) {
      this.view.box_star.visible = true;
      this.view.list_star.array = [present, card(next)];
      this.showShards(entry, next);
    } else this.showOneStar(UIText.TEXT_SHENQI_INFO_26, present);
  }
  /**
   * Serves two cases: an artifact not yet owned gets the button, one at its top star gets the mark
   * in its place.
   */
  private showOneStar(title: string, card: StarCard): void {
    const { box_active, lab_active, list_active, btn_active, img_topstar } = this.view;
    box_active.visible = true;
    lab_active.text = title;
    list_active.array = [card];
    btn_active.visible = !card.entry.info;
    img_topstar.visible = !btn_active.visible;
  }
  /**
   * The row is that of the star to be reached, and its first price is the one shown. The text
   * gives all that is held, even beyond the price, as in 65/40.
   */
  private showShards({ cfg }: ShenqiEntry, { upStar }: ArtifactStarRow): void {
    const { box_shards, prg_shards, lab_shards, html_shards } = this.view;
    const { type, id, count } = upStar[0]!;
    const held = ServiceHub.item.getItemNumByTypeAndId(type, id);
    box_shards.visible = true;
    prg_shards.value = held / count;
    lab_shards.text = `${held}/${count}`;
    const twin = ShenqiMgr.getCfg(cfg.id, 'WEAPON_DEBRIS')?.synthesis;
    html_shards.innerHTML = format(UIText.TEXT_SHENQI_HTML_1, cfg.name, twin);
  }

  private showForging(info: ShenqiRecord): void {
    const { box_forging, lab_forging, list_flame, list_forging } = this.view;
    const { forging } = info;
    const row = ShenqiMgr.getWeaponForgingCfg(forging)!;
    box_forging.visible = true;
    // The limit follows from strengthening and could lie below the level already reached. The
    // larger number is shown, so forging 3 under a limit of 2 reads 3 of 3 and not 3 of 2.
    lab_forging.text = format(UIText.TEXT_SHENQI_INFO_18, forging, Math.max(forging, ShenqiMgr.getForgingMaxLv(info)));
    // One flame for each forging level in the table, lit up to the present one: at forging 3, the
    // first three.
    list_flame.array = ladder(ShenqiMgr.getWeaponForgingCfg).map(({ forgingLevel }) => forgingLevel <= forging);
    list_forging.array = row.forgingAttribute;
    // The price stands in the present row, but only the next row tells whether there is a step to
    // pay for.
    this.showFoot(FORGING, ShenqiMgr.getWeaponForgingCfg(forging + 1) ? [row.itemValue] : []);
  }

  private showTalent(entry: OwnedEntry): void {
    const { box_talent, lab_talent, prg_talent, lab_progress, list_talent } = this.view;
    const { talent, frequency } = entry.info;
    const next = ShenqiMgr.getWeaponTalentCfg(entry.cfg.id, talent + 1);
    box_talent.visible = true;
    lab_talent.text = format(UIText.TEXT_SHENQI_INFO_7, changeToCN(talent));
    // With no further talent the bar is hidden together with its text, so neither needs to be
    // reset.
    prg_talent.visible = next !== undefined;
    if (next) {
      // The bar takes a fraction and the text a percentage rounded up: 1 of 3 reads 34%, and a
      // first infusion never reads 0%.
      prg_talent.value = frequency / next.frequency;
      // Multiplied first: 7 / 25 * 100 is a hair above 28.
      lab_progress.text = `${Math.ceil((frequency * 100) / next.frequency)}%`;
    }
    showTalents(list_talent, entry);
    this.showFoot(TALENT, next ? [next.consume] : []);
  }

  /** At the top there is no cost. */
  private showFoot(kind: OneKeyType, cost: readonly ItemValue[]): void {
    const { box_foot, list_cost, btn_raise, btn_onekey, img_max } = this.view;
    box_foot.visible = true;
    img_max.visible = cost.length === 0;
    btn_raise.visible = btn_onekey.visible = cost.length > 0;
    // The two buttons are shared by three tabs, so their captions are set at each drawing.
    btn_raise.find<Label>('lab_text')!.text = DEEDS[kind]!;
    btn_onekey.find<Label>('lab_text')!.text = UIText.TEXT_SHENQI_TYPE_4[kind]!;
    list_cost.array = cost;
    // Put back first, so that centring starts from the layout's place and not from where the last
    // drawing left the list.
    list_cost.x = this.costX;
    ListUtil.centerList(list_cost, { x: this.costX });
  }
}

const openSkill = (entry: ShenqiEntry) => ServiceHub.ui.showView(UIName.UI_Name_ShenQi_SkillInfo, [entry]);

/**
 * Draws the cards of both list_star and list_active. Each card holds a list of its own, which is
 * filled here as well.
 */
function showStarCard(card: CellOf<ShenQiForgingLayer['list_star'], StarCard>): void {
  const { entry, row, skillId, strong } = card.dataSource;
  showValues(card.list_value, row, strong);
  showSkill(card, skillId);
  getStarShow(card.img_star, row.order);
  onTap(card.box_skill, null, openSkill, [entry]);
}

/** "182(攻击+140)" */
function showValues(list: ShenQiForgingLayer['list_strong'], row: ArtifactStarRow, strong?: number): void {
  // The handler is set anew at each call because it holds this row and this level. It goes in
  // before the array, so that the cells are not drawn with the values of the artifact shown
  // before.
  list.onRender(list, ({ img_icon, lab_value, lab_added }, index) => {
    const { type, count } = row.basicAttributes[index]!;
    // A plain object takes the place of a label here: only the attribute's name is wanted, to go
    // inside the brackets.
    const name = { text: '' };
    getPropertyShow(img_icon, name, type);
    lab_value.text = `${count}`;
    // The x follows from the width of the value, so it must be set after the value's text.
    lab_added.x = lab_value.x + lab_value.width;
    // A gain of 6 at level 50 gives +300. Level 0 still shows +0; only a missing level leaves the
    // text empty. An attribute without a gain counts as 0.
    lab_added.text = strong === undefined ? '' : `(${name.text}+${(row.upAttribute[index]?.count ?? 0) * strong})`;
  }).array = row.basicAttributes;
}
