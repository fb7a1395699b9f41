/*
 * Shows one player's card and lets the viewer befriend or block that player. The constructor sets
 * the fixed captions, wires the buttons and lays out six empty slots, then asks for the player by
 * code. The reply goes to `showPlayer`, which fills the labels and replaces the slot array; the
 * list draws its cells with `showHero`. The player code is kept because the two requests and the
 * hero view need it later.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import {
  FriendApplicantRequest,
  FriendBlackRequest,
  type HeroRecord,
  type PlayerCard,
  PlayerInfoRequest,
} from '../../../../protocol/messages';
import { ItemGridCtrl } from '../../../biz/common/component/ItemGridCtrl';
import { RoleShowInfoType } from '../../../core/enums/popups';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showHead } from '../../parts/players/showHead';
import { UI_ZORDER } from '../../tables/UIConst';
import { UIName } from '../../tables/UIName';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { showTipLayer } from '../../toast/TipLayer';
import { gameview } from '../../view/gameview';
import { UI_gerenxinxi } from './PersonalInfoLayer.page';

/** Front and back take turns, from the upper to the lower column. */
const SLOTS = ['FU', 'BU', 'FM', 'BM', 'FD', 'BD'] as const;

/** Another player, with the heroes that fight for them. */
@gameview('PersonalInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class PersonalInfoLayer extends UI_gerenxinxi {
  private readonly playerCode: string;

  constructor([playerCode]: readonly [playerCode: string]) {
    super();
    this.playerCode = playerCode;
    this.lab_info1.text = UIText.TEXT_PERSONAL_INFO1;
    this.lab_info3.text = UIText.TEXT_PERSONAL_INFO3;
    this.lab_info4.text = UIText.TEXT_PERSONAL_INFO5;
    this.lab_info5.text = UIText.TEXT_PERSONAL_INFO4;
    this.lab_info11.text = UIText.TEXT_PERSONAL_INFO11;
    btnAddClickWithName(this.btn_addblack, this, this.ButtonAddBlack, UIText.TEXT_PERSONAL_INFO6);
    btnAddClickWithName(this.btn_addfriend, this, this.ButtonAddFriend, UIText.TEXT_PERSONAL_INFO7);
    // Six undefined entries let `showHero` draw empty frames until the reply arrives.
    this.list_array.onRender(this, this.showHero).array = SLOTS.map(() => undefined);
    live(
      this,
      PlayerInfoRequest,
      ({ playerInfo }) => this.showPlayer(playerInfo!),
      () => ({ playerCode }),
    );
  }

  private showPlayer(player: PlayerCard): void {
    showHead(this, player);
    this.fot_vip.text = `${player.vip}`;
    this.fot_fight.text = `${player.power}`;
    this.lab_union.text = player.union || UIText.TEXT_PLAYERINFO_LAB_9;
    this.lab_rank.text = player.grading;
    this.lab_name.text = player.nickname;
    this.lab_server.text = ServiceHub.player.info.fixServerID(player.serverId) + UIText.TEXT_PERSONAL_INFO12;
    const { format } = player;
    // The array keeps the order and length of `SLOTS`, since a cell's index is its place. With FU
    // 'a' and BM 'b' the heroes land at 0 and 3; a code that no hero carries gives undefined, and
    // the frame stays empty.
    this.list_array.array = SLOTS.map((slot) => player.heros.find(({ code }) => code === format?.[slot]));
  }
  private showHero({
    img_bg,
    img_fomatframe,
    dataSource: hero,
    index,
  }: CellOf<PersonalInfoLayer['list_array'], HeroRecord | undefined>): void {
    // Both flags are set before the early return, so a cell drawn empty at first can show a hero
    // after the reply.
    img_fomatframe.visible = !hero;
    img_bg.visible = hero !== undefined;
    if (!hero) return;
    const showCard = { thisObj: this, func: this.showHeroCard, args: [hero] };
    // `type` follows the spread, so it holds even over a field of that name in the record.
    img_bg.script(ItemGridCtrl)!.setData({ ...hero, type: RewardType.TYPE_HERO }, index, showCard);
  }
  private showHeroCard(hero: HeroRecord): void {
    // The view takes a single argument, itself a tuple, hence the double brackets.
    const args = [[hero, RoleShowInfoType.TYPE_ALL, this.playerCode]] as const;
    ServiceHub.ui.showView({ name: UIName.UI_Name_RoleShowInfo, args, zorder: UI_ZORDER.ZORDER_5th_UI });
  }

  private ButtonAddBlack(): void {
    const { playerCode } = this;
    operation(FriendBlackRequest)({ playerCode }, this, () => showTipLayer(UIText.TEXT_FRIEND_TIP2));
  }
  private ButtonAddFriend(): void {
    const { playerCode } = this;
    operation(FriendApplicantRequest)({ playerCode }, this, () => {
      // Looked up when the reply comes, not at the tap: a search window closed in the meantime is
      // not called, and the tip shows instead.
      const search = layerIsInStage(UIName.UI_Name_FriendFind);
      if (search) search.FlushSendCode(playerCode);
      else showTipLayer(UIText.TEXT_FRIEND_FIND_INFO8);
    });
  }
}
