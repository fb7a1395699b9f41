/*
 * Shows one VIP level at a time: its privileges, its gift for sale and what it adds to the month
 * card. enter chooses the player's own level and a tap another; both go through select, which
 * draws everything from the table and the last info. Drawing works before the info has come, with
 * the buttons for gift and card disabled until then. Both claims end in the window asking again,
 * whose answer replaces info.
 */
import type { VipRow } from '../../../../../content/tables/player/vip';
import { ActHubType, ActType, CanGet } from '../../../../../protocol/enums/activity';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import {
  ActMonthCardDrawVipRewardRequest,
  ActVipBuyItemRequest,
  ActVipInfoRequest,
  type ActVipInfoResponse,
} from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { getActState } from '../../../../core/general/activities';
import { checkRedTipType } from '../../../../core/general/redPoints';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Label } from '../../../../engine/text/label';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import type { ChongZhiLayer } from '../ChongZhiLayer';
import { Pane } from '../Pane';

interface VipInfo {
  /** The levels whose gift is bought. */
  vipgoods: readonly number[];
  /** How it stands with what the month card adds today. */
  ykReward: number;
}

const TAB = {
  chosen: { skin: 'tongyong/img_qieye5.png', words: { color: '#bc6431', strokeColor: '#fff371' } },
  other: { skin: 'tongyong/img_qieye4.png', words: { color: '#f2edbf', strokeColor: '#8b3f2b' } },
};
const CARD_BUTTON = {
  open: { skin: 'tongyong/btn_huanganniux.png', stroke: '#a05718' },
  other: { skin: 'tongyong/btn_lan.png', stroke: '#1f7c85' },
};

const table = () => CfgTables.getTable(Res.CONFIG.VIPDATA);
const ownLevel = () => GameData.gameData.player.vipLvl;

/** The higher levels are listed only to those who have come near them. */
function listedLevels(): readonly VipRow[] {
  // displaylv of the player's own level is the highest level shown until the player has reached
  // it; then the whole table is. With a displaylv of 10, level 3 sees up to 10 and level 10 sees
  // all. Without a row the limit is 0, which also lists all.
  const last = table().getCfg(ownLevel())?.displaylv ?? 0;
  return table().rows.filter(({ viplv }) => ownLevel() >= last || viplv <= last);
}

/**
 * The order of the values must match that of the texts in TEXT_VIP_PRIVILEGE, since the index
 * picks the text. Four of them are kept a hundredfold: a var1 of 1000 is shown as 10. A value of 0
 * leaves its line out without shifting the texts of the others.
 */
function privilegeLines({ var1, var2, var3, var4, var5, var6, var7, var8 }: VipRow): string {
  const end = UIText.TEXT_VIP_PRIVILEGE_IMG + UIText.TEXT_VIP_PRIVILEGE_BR;
  return [var1 / 100, var2 / 100, var3 / 100, var4, var5 / 100, var6, var7, var8]
    .map((value, index) => (value > 0 ? format(UIText.TEXT_VIP_PRIVILEGE[index]!, value) + end : ''))
    .join('');
}

function openMonthCard(): void {
  // Nothing opens while the activity has no state.
  if (!getActState(ActType.TYPE_尊贵月卡)) return;
  const page = [ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡] as const;
  ViewMgr.createUIByName(UIName.UI_Name_ActionBg, UI_SHOW_TYPE.TYPE_SHOW_TRUE, UI_ZORDER.ZORDER_1st_UI, page);
}

/** What each VIP level grants and sells. */
export class VipLevels extends Pane<ActVipInfoResponse, VipInfo> {
  readonly request = ActVipInfoRequest;
  /** The chosen level, which is also its place in the list. */
  private selectVipIndex = 0;

  constructor(view: ChongZhiLayer) {
    super(view);
    view.panel_vip_content.vScrollBar.hide = true;
    view.list_vip_viplist.onRender(this, ({ dataSource, img_frame, lab_text }) => {
      const { viplv }: VipRow = dataSource;
      // The choice is read when a tab is rendered, so a new one shows only after the list is set
      // again, which draw does.
      const { skin, words } = viplv === this.selectVipIndex ? TAB.chosen : TAB.other;
      img_frame.skin = skin;
      Object.assign(lab_text, words, { text: UIText.TEXT_VIP_INFO1 + viplv });
      btnAddClick(img_frame, this, this.select, [viplv]);
    });
  }

  override enter(): void {
    checkRedTipType(RedPointId.活动_月卡显示一次);
    this.select(ownLevel());
    // The level serves as an index here, which holds as long as the list starts at level 0 and
    // skips none.
    this.view.list_vip_viplist.scrollTo(this.selectVipIndex);
  }
  protected read({ vipgoods, cangetmcrvipreward }: ActVipInfoResponse): VipInfo {
    return { vipgoods: JSON.parse(vipgoods), ykReward: cangetmcrvipreward };
  }

  draw(): void {
    const { view } = this;
    view.list_vip_viplist.array = listedLevels();
    const row = table().getCfg(this.selectVipIndex);
    if (!row) return;
    view.lab_vip_infotitle.text = format(UIText.TEXT_VIP_INFO9, row.viplv);
    view.html_vip_content.innerHTML = privilegeLines(row);
    // The height comes from the laid out text, so it is taken after innerHTML is set.
    view.html_vip_content.height = view.html_vip_content.contextHeight;
    showRewards(view.list_vip_tqreward, row.shopValue);
    showRewards(view.list_vip_ykreward, row.cardValue);
    this.showGift(row);
    this.showCardReward(row);
  }

  private select(level: number): void {
    this.selectVipIndex = level;
    this.draw();
  }

  private showGift({ viplv, spend, originalprice }: VipRow): void {
    const { btn_vip_buy, img_vip_buy, lab_vip_basediamond } = this.view;
    const buy = () => this.claim(ActVipBuyItemRequest, { viplvgoods: viplv });
    lab_vip_basediamond.text = `${originalprice}`;
    btnAddClickWithName(btn_vip_buy, this, buy, spend + UIText.TEXT_VIP_INFO7);
    // Without info the gift counts as not bought: the button is shown, but disabled. It is also
    // disabled for levels the player has not reached.
    img_vip_buy.visible = this.info?.vipgoods.includes(viplv) ?? false;
    btn_vip_buy.visible = !img_vip_buy.visible;
    btn_vip_buy.disabled = !this.info || ownLevel() < viplv;
  }

  private showCardReward({ viplv }: VipRow): void {
    const button = this.view.btn_vip_active;
    const state = this.info?.ykReward;
    const isOpen = state === CanGet.OPEN;
    const [toActivate, toClaim, claimed] = UIText.TEXT_VIP_INFO8;
    const { skin, stroke } = isOpen ? CARD_BUTTON.open : CARD_BUTTON.other;
    button.skin = skin;
    button.find<Label>('lab_text')!.strokeColor = stroke;
    if (isOpen) btnAddClickWithName(button, this, () => this.claim(ActMonthCardDrawVipRewardRequest, {}), toClaim);
    else btnAddClickWithName(button, this, openMonthCard, state === CanGet.TAKEN ? claimed : toActivate);
    // Only the player's own level can be acted on. OPEN claims, NOT_YET leads to the month card,
    // and TAKEN or a missing info leaves the button disabled.
    button.disabled = viplv !== ownLevel() || !(isOpen || state === CanGet.NOT_YET);
  }
}
