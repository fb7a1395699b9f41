/*
 * Fills the card of a hero in two steps. Name, icon and type come at once from the tables; power,
 * stages, attributes, skills, books and equipment follow when showHero gets a full hero. For
 * TYPE_ALL that hero comes with the answer to a HeroInfoRequest, for other types from previewOf,
 * and then the sections for books and equipment are hidden. Both ways end in showHero, which
 * therefore has to work without books. Tapping a skill, book or piece of equipment opens its own
 * view through openAbove.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { HeroInfoRequest, type HeroInfoResponse } from '../../../../protocol/messages';
import { ItemGridCtrl } from '../../../biz/common/component/ItemGridCtrl';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { HeroTypeIcon } from '../../../core/enums/campIcons';
import { EquipInfoType, HunYuInfoType, RoleShowInfoType } from '../../../core/enums/popups';
import { starRowOf } from '../../../core/general/heroes/heroes';
import { getSkillUpStarList, type HeroSkillSlot } from '../../../core/general/heroes/skillSlots';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { live } from '../../../net/live';
import { showErrorByResult } from '../../helper/failures';
import { flowDown } from '../../parts/layout/flowDown';
import { displayComponents } from '../../reward/displayComponents';
import { UI_ZORDER } from '../../tables/UIConst';
import { UIName } from '../../tables/UIName';
import { UISkin } from '../../tables/UISkin';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { opener } from '../../view/opener';
import { MainAttributes, showAttributes } from '../showAttribute';
import { type GearSlot, gearOf } from './heroGear';
import { previewOf } from './previewOf';
import type { ShownHero } from './RoleInfoLayer';
import { UI_wujiangxiangqing } from './RoleShowInfoLayer.page';

interface AskedHero {
  dataId: number;
  /** Unknown of heroes that nobody owns. */
  code?: string;
  level?: number;
  star?: number;
}
type RoleShowArgs = readonly [hero: AskedHero, type?: RoleShowInfoType, playerCode?: string];

/**
 * The second picture marks a stage that is reached.
 */
const PIPS = ['tongyong/img_jinjie.png', 'tongyong/img_jinjie1.png'] as const;
/**
 * The lower end of the attribute list in the page, 198 + 92; move both together.
 */
const TOP = 290;
const BOTTOM = 34;

const openAbove = opener(UI_ZORDER.ZORDER_5th_UI);

/** The card of a hero: of any player, as the server tells it, or as the hero book has it. */
@gameview('RoleShowInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class RoleShowInfoLayer extends UI_wujiangxiangqing {
  constructor([asked, type = RoleShowInfoType.TYPE_ALL, playerCode]: RoleShowArgs) {
    super();
    this.showName(asked);
    const isOwned = type === RoleShowInfoType.TYPE_ALL;
    this.box_bingfa.visible = this.box_equip.visible = isOwned;
    this.img_frame.height = BOTTOM + flowDown(TOP, [this.box_skill, 4], [this.box_bingfa, 10], [this.box_equip, 10]);
    if (isOwned) this.ask(asked.code ?? '', playerCode);
    else this.showHero(previewOf(asked.dataId));
  }

  private ask(code: string, playerCode?: string): void {
    // A refused request closes the card first and then shows the error, as only the name part
    // could be filled.
    const onError = ({ result }: HeroInfoResponse) => {
      this.close();
      showErrorByResult(result!);
    };
    // The cast relies on a successful answer carrying a hero: showHero reads its base at once.
    const show = ({ info }: HeroInfoResponse) => this.showHero(info as ShownHero);
    // A playerCode that is undefined is left out of the message altogether, not sent as an
    // undefined field.
    live(this, HeroInfoRequest, show, () => ({ code, ...(playerCode !== undefined && { playerCode }) }), { onError });
  }

  private showName({ dataId, level, star }: AskedHero): void {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', dataId);
    // A level or star that is missing or 0 adds no field, so a preview with only a dataId passes
    // just type and id.
    const hero = { type: RewardType.TYPE_HERO, id: dataId, ...(level && { lv: level }), ...(star && { star }) };
    displayComponents(this.img_bg.find<Picture>('img_icon'), this.lab_name, null, null, hero, true);
    this.img_type.skin = HeroTypeIcon[row?.herotype ?? 0] ?? '';
    this.lab_type.text = UIText.TEXT_ROLE_INFO7[row?.herotype ?? 0] ?? '';
    const book = ServiceHub.hero.getHeroCollectCfgByHeroId(dataId);
    this.lab_qualification.text = format(UIText.TEXT_ROLE_INFO13, book?.qualifications ?? '');
  }

  private showHero(hero: ShownHero): void {
    const { dataId, star, battlepower } = hero.base;
    this.fot_value.text = `${battlepower}`;
    // Hands on the whole hero, since the attribute sheet tells by its pyx whether to offer
    // buttons.
    btnAddClick(this.btn_info, this, () => ServiceHub.ui.showView(UIName.UI_Name_RoleInfo, [hero]));
    const stages = CfgUtil.getJsonDataById(Res.Json.JSON_HeroGrade, 'id', dataId)?.stagemax ?? 0;
    // The entries of the array are empty and only the index counts. With a stagemax of 6 and stage
    // 4, pips 0 to 3 get the reached picture and pips 4 and 5 the other; without a grade row there
    // are no pips.
    this.list_stage.onRender(this, ({ img_pip }, index) => {
      img_pip.skin = PIPS[index < hero.stage ? 1 : 0];
    }).array = Array.from({ length: stages });
    showAttributes(this.list_attr, MainAttributes, hero.property);
    this.list_skill.onRender(this, (cell) => this.showSkill(cell, hero)).array = getSkillUpStarList(
      starRowOf(dataId, star),
    );
    // Empty book slots are dropped, so the remaining books close up, and the label appears only
    // when none is left.
    const books = [hero.magicA, hero.magicB, hero.magicC].filter((book) => book);
    this.lab_bingfanone.visible = books.length === 0;
    this.list_bingfa.onRender(this, this.showBook).array = books;
    this.list_equip.onRender(this, this.showGear).array = gearOf(hero);
  }
  private showSkill(cell: CellOf<RoleShowInfoLayer['list_skill'], HeroSkillSlot>, hero: ShownHero): void {
    const { dataSource: slot, index, img_bg } = cell;
    // The order is that of SkillArgs without its last entry, so the skill card opens without the
    // next levels.
    const args = [slot.id, hero.base.dataId, hero.base.star, hero.stage] as const;
    const open = () => openAbove(UIName.UI_Name_SkillInfo, args);
    img_bg.script(ItemGridCtrl)!.setData({ ...slot, hero }, index, open);
  }
  /**
   * A book is explained by the card of its skill, opened by skillid alone and thus without a
   * level. A book that has no table row shows no icon and gets no tap.
   */
  private showBook({ img_icon, dataSource: book }: CellOf<RoleShowInfoLayer['list_bingfa'], number>): void {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_MagicData, 'id', book);
    img_icon.skin = row && row.icon !== '-1' ? row.icon : '';
    if (row) onTap(img_icon, null, openAbove, [UIName.UI_Name_SkillInfo, [row.skillid]]);
  }
  private showGear({ img_bg, dataSource: slot }: CellOf<RoleShowInfoLayer['list_equip'], GearSlot>): void {
    const icon = img_bg.find<Picture>('img_icon')!;
    // An id of 0 or less makes this false without calling displayComponents.
    const row = slot.id > 0 && displayComponents(icon, null, null, null, { type: slot.type, id: slot.id });
    icon.visible = Boolean(row);
    // Without goods to show, the cell falls back to the base picture of its slot and the first
    // circle colour.
    if (!row) {
      img_bg.find<Picture>('img_frame')!.skin = slot.baseskin;
      img_bg.find<Picture>('img_circle')!.skin = UISkin.COLOR_CIRCLE[0];
    }
    // Empty slots get the tap as well; openGear ignores them.
    onTap(img_bg, null, openGear, [slot]);
  }
}

/**
 * A slot with a soul opens the view for it and passes the soul itself; equipment is passed by id.
 */
function openGear({ id, soul }: GearSlot): void {
  if (id <= 0) return;
  if (soul) openAbove(UIName.UI_Name_HunYuInfo, [HunYuInfoType.SHOW, soul]);
  else openAbove(UIName.UI_Name_EquipInfo, [EquipInfoType.SHOW, { id }]);
}
