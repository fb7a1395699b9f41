/*
 * Shows the guild's main data and opens the views behind its buildings. One record, ganginfo with
 * its info, is the shared state: the management view receives it on opening, the donation view its
 * info, and changes are written into the same objects. SetGangInfo takes in server replies, and
 * the methods for notice, banner and recruiting go through it too; it redraws with FlushData and
 * passes the record to the management view if that is open. The donation view writes the record
 * itself and calls FlushData alone.
 */
import { GuildTitleNames } from '../../../../../protocol/enums/guild';
import { ShopType } from '../../../../../protocol/enums/shop';
import { UnionMainRequest, type UnionMainResponse, type UnionSummary } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { tweens } from '../../../../engine/time/tweens';
import { live } from '../../../../net/live';
import { leaveForMainScreen } from '../../../../ui/helper/mainMenu';
import { UI_SHOW_TYPE } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { openShopOf } from '../../../common/shop/openShopOf';
import { openAbove } from '../parts/openAbove';
import { knownFlag, memberCount, showGuildExp } from '../parts/showHeader';
import { UI_lianmeng } from './GangMainLayer.page';
import { INFO_BOX } from './infoBox';

const { TYPE_SHOW } = UI_SHOW_TYPE;
const SLIDE_MS = 200;

/** The guild's mountain seat, whose buildings lead to all that members do. */
@gameview('GangMainLayer', { isRootView: true, isFullScreen: true, modalClose: false })
export class GangMainLayer extends UI_lianmeng {
  /** Views above hold this very record. */
  readonly ganginfo: UnionMainResponse;
  readonly renew: () => void;

  constructor(args: UnionMainResponse | readonly [reply: UnionMainResponse]) {
    super();
    // The reply comes bare or wrapped in a one-element tuple; an info property marks the bare one.
    this.ganginfo = 'info' in args ? args : args[0];
    btnAddClick(this.btn_shop, this, () => openShopOf(ShopType.CREDIT_UNION));
    btnAddClick(this.btn_manage, this, () => openAbove(UIName.UI_Name_GangManager, [this.ganginfo], TYPE_SHOW));
    btnAddClick(this.btn_skill, this, () => openAbove(UIName.UI_Name_GangSkill, [], TYPE_SHOW));
    btnAddClick(this.btn_donate, this, () => openAbove(UIName.UI_Name_GangJuanXian, [this.info], TYPE_SHOW));
    btnAddClick(this.btn_boss, this, () => openAbove(UIName.UI_Name_GangBoss, [], TYPE_SHOW));
    btnAddClick(this.btn_battle, this, () => openAbove(UIName.UI_Name_GangBattleMap));
    onTap(this.btn_title, this, this.toggleInfo, []);
    btnAddClick(this.btn_close, this, () => leaveForMainScreen(this));
    this.FlushData();
    this.renew = live(this, UnionMainRequest, this.SetGangInfo, undefined, { wait: false });
  }

  /**
   * Asserted, not checked: the first FlushData already reads from it, so the hall needs a reply
   * that carries a guild.
   */
  private get info(): UnionSummary {
    return this.ganginfo.info!;
  }

  SetGangInfo(reply: UnionMainResponse): void {
    // Copies into the old info object, and the closing { info } below puts that object back over
    // the one in the reply. Otherwise the donation view would go on writing to a record the hall
    // no longer draws.
    const info = Object.assign(this.info, reply.info);
    Object.assign(this.ganginfo, reply, { info });
    this.FlushData();
    layerIsInStage(UIName.UI_Name_GangManager)?.SetGangInfo(this.ganginfo);
  }

  FlushData(): void {
    const { info } = this;
    const { notice, type } = this.ganginfo;
    this.img_flag.skin = `lianmeng/banner${knownFlag(info.flag)}.png`;
    this.lab_abbr.text = info.abbr;
    this.lab_notice.text = notice;
    this.lab_name.text = info.name;
    this.lab_power.text = UIText.TEXT_GANG_MAIN_INFO1 + CfgUtil.formatNum(info.power);
    this.lab_number.text = UIText.TEXT_GANG_MAIN_INFO2 + memberCount(info);
    this.lab_level.text = info.level + UIText.TEXT_GANG_MAIN_INFO3;
    showGuildExp(this, info);
    this.lab_leader.text = UIText.TEXT_GANG_MANAGER_INFO2 + info.leaderName;
    this.lab_post.text = UIText.TEXT_GANG_MAIN_POST + GuildTitleNames[type];
    this.lab_slogan.text = UIText.TEXT_GANG_MAIN_SLOGAN + info.slogan;
    // Set at each redraw, whichever way the change came.
    ServiceHub.player.info.myGuild = info;
  }

  FlushNotice({ notice }: Pick<UnionMainResponse, 'notice'>): void {
    this.SetGangInfo(Object.assign(this.ganginfo, { notice }));
  }

  FlushFlag({ name, abbr, flag }: Pick<UnionSummary, 'name' | 'abbr' | 'flag'>): void {
    Object.assign(this.info, { name, abbr, flag });
    // The record is merged into itself, which changes nothing, and is then drawn and passed on.
    this.SetGangInfo(this.ganginfo);
  }

  FlushRecruit({ slogan, join }: Pick<UnionSummary, 'slogan' | 'join'>): void {
    Object.assign(this.info, { slogan, join });
    this.SetGangInfo(this.ganginfo);
  }

  private toggleInfo(): void {
    const box = this.box_info;
    // The box is visible throughout a slide, so a tap during one counts as closing. It has to be
    // visible before it fades in, and is hidden only once it has faded out.
    const opens = !box.visible;
    box.visible = true;
    this.img_arrow.scaleY = opens ? 1 : -1;
    const goal = opens ? { y: INFO_BOX.open, alpha: 1 } : { y: INFO_BOX.closed, alpha: 0 };
    tweens.to(box, goal, SLIDE_MS, { replace: true, done: () => (box.visible = opens) });
  }
}
