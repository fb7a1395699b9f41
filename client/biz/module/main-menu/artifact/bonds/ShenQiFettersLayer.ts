/*
 * Shows the bonds between artifacts, with the chart above and the tiers of the chosen artifact
 * below. The constructor gets the owned artifacts, while the activated tiers come with the reply
 * that reaches onInfo, which builds the Bonds and draws for the first time. After that, choosing
 * an artifact or activating a tier changes selectId or bonds and goes through draw again, which
 * reads both. What is active, ready or can be activated is decided in Bonds; the view only asks.
 */
import type { ArtifactBondRow } from '../../../../../../content/tables/artifact/artifactBonds';
import {
  NiuBeeFettersPanelRequest,
  type NiuBeeFettersPanelResponse,
  type NiuBeeFettersResponse,
} from '../../../../../../protocol/messages';
import { changeToCN } from '../../../../../core/cfg/numberText';
import { getPropertyNumShow, getPropertyShow } from '../../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { Handler } from '../../../../../engine/base/handler';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import { live } from '../../../../../net/live';
import { GOOD } from '../../../../../ui/parts/Words';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { UILongPressCtrl } from '../../../../common/component/UILongPressCtrl';
import { ShenqiMgr } from '../ShenqiMgr';
import { entriesOf, type ShenqiData, type ShenqiEntry } from '../shenqiTables';
import { attributesText } from '../talentLine';
import { Bonds } from './Bonds';
import { UI_shenqipu } from './ShenQiFettersLayer.page';

type TierCell = CellOf<ShenQiFettersLayer['list_tier'], ArtifactBondRow>;

const ACTIVE = GOOD;
const INACTIVE = '#8a5731';
/** How far below the title one line of bonus stands, and two. */
const BONUS_Y = { one: [60], two: [32, 62] };

/** The artifacts as a chart of stars, in which the line of a bond lights up. */
@gameview('ShenQiFettersLayer')
export class ShenQiFettersLayer extends UI_shenqipu {
  private readonly owned: ShenqiData['niubees'];
  private readonly entries: readonly ShenqiEntry[];
  /**
   * Empty until the panel's reply arrives, so that the field is never undefined.
   */
  private bonds = new Bonds([], []);
  /**
   * An artifact id, counted from 1; its entry is found at selectId - 1.
   */
  private selectId = 1;

  constructor([info]: readonly [info: ShenqiData]) {
    super();
    this.owned = info.niubees;
    this.entries = entriesOf(info.niubees);
    btnAddClick(this.btn_info, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_SHENQI_FETTER));
    btnAddClick(this.btn_look, this, this.showTotals);
    this.list_tier.onRender(this, this.showTier);
  }
  override onOpened(): void {
    live(this, NiuBeeFettersPanelRequest, this.onInfo);
  }

  private onInfo({ fetters }: NiuBeeFettersPanelResponse): void {
    this.bonds = new Bonds(this.owned, fetters);
    this.draw();
  }
  /**
   * The dataId here is the id of a tier, not of an artifact. Adding it to the set saves asking for
   * the whole panel again.
   */
  private onActivated({ dataId }: NiuBeeFettersResponse): void {
    this.bonds.activate(dataId);
    this.draw();
  }
  private select(id: number): void {
    this.selectId = id;
    this.draw();
    this.list_tier.scrollTo(0);
  }

  private draw(): void {
    const { bonds, box_chart } = this;
    box_chart.visible = true;
    for (const entry of this.entries) {
      const { id } = entry.cfg;
      const frame = box_chart.find<Picture>(`img_frame${id}`);
      // The chart has 24 frames, numbered from 1. Entries stand in the order of their ids, so the
      // first one without a frame ends the loop.
      if (!frame) break;
      showFrame(frame, entry, !!entry.info);
      frame.find('img_xuanzhong')!.visible = id === this.selectId;
      // The dot asks for isReady only, which leaves out the tier below; the button in the row asks
      // for canActivate, which includes it.
      frame.find('img_red')!.visible = bonds.tiersOf(id).some((tier) => bonds.isReady(tier));
      frame.script(UILongPressCtrl)!.clickHandler = new Handler(this, () => this.select(id));
    }
    // A tier with the members 7 and 8 gives route7_8, the name its line has in the chart. Several
    // active tiers of one bond give the same name, which does not matter to includes.
    const lit = bonds.activated.map(({ weaponID: [first, second] }) => `route${first}_${second}`);
    for (const node of box_chart.children) if (node.name.startsWith('route')) node.visible = lit.includes(node.name);
    this.lab_name.text = this.entries[this.selectId - 1]?.cfg.name ?? '';
    this.list_tier.array = bonds.tiersOf(this.selectId);
  }

  private showTier(cell: TierCell): void {
    const tier = cell.dataSource;
    const isActive = this.bonds.isActive(tier);
    cell.lab_title.text = format(UIText.TEXT_SHENQI_INFO_19, changeToCN(tier.weaponStar));
    showBonus(cell, isActive);
    // A member is coloured once it has the star of this tier, so the row shows which of them still
    // holds the bond back.
    cell.list_member.onRender(this, ({ img_member, img_star, dataSource: id }) => {
      showFrame(img_member, this.entries[id - 1]!, this.bonds.hasStar(id, tier.weaponStar));
      getStarShow(img_star, tier.weaponStar);
    }).array = tier.weaponID;
    cell.img_done.visible = isActive;
    // The button and its red dot get the same value, so a button that can be seen has its dot too.
    cell.btn_active.visible = cell.btn_active.find('img_red')!.visible = this.bonds.canActivate(tier);
    btnAddClick(cell.btn_active, this, this.activate, [tier.id]);
  }

  private activate(dataId: number): void {
    ShenqiMgr.sendNiuBeeFetters({ dataId }, this, this.onActivated);
  }
  private showTotals(): void {
    const totals = this.bonds.totals();
    ServiceHub.ui.floatTips(
      totals.length > 0 ? format(UIText.TEXT_SHENQI_INFO_21, attributesText(totals)) : UIText.TEXT_SHENQI_INFO_20,
    );
  }
}

/**
 * Serves both the frames of the chart and the members in a row. It sets only the long press; the
 * tap that selects is added in draw, for the chart alone.
 */
function showFrame(frame: Picture, entry: ShenqiEntry, isLit: boolean): void {
  const [ring = '', halo = ''] = ShenqiMgr.getFetterQualityIconRes(entry.cfg.quality);
  frame.skin = ring;
  frame.find<Picture>('img_xuanzhong')!.skin = halo;
  Object.assign(frame.find<Picture>('img_artifact')!, { skin: entry.cfg.circularIcon, gray: !isLit });
  frame.script(UILongPressCtrl)!.longPressHandler = new Handler(frame, () =>
    ServiceHub.ui.showView(UIName.UI_Name_ShenQi_SkillInfo, [entry]),
  );
}

/**
 * Places one or two bonuses below the title. With the title at y 10, a single line stands at 70,
 * and two stand at 42 and 72.
 */
function showBonus({ lab_title, lab_bonus1, lab_bonus2, dataSource }: TierCell, isActive: boolean): void {
  const values = dataSource.fettersAttribute;
  const places = values.length === 1 ? BONUS_Y.one : BONUS_Y.two;
  for (const [index, label] of [lab_bonus1, lab_bonus2].entries()) {
    const value = values[index];
    label.visible = value !== undefined;
    if (!value) continue;
    // This has to come first, because the number is appended to the text it puts into the label.
    getPropertyShow(null, label, value.type);
    label.text += `+${getPropertyNumShow(null, value.count, value.type)}`;
    Object.assign(label, { color: isActive ? ACTIVE : INACTIVE, y: lab_title.y + places[index]! });
  }
}
