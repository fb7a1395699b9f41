/*
 * Sells a general's pack beside his figure, his activation rewards and a battle to watch. An
 * answer goes through `showInfo` to `PackTabs`, which calls `showPack` for the chosen pack, and
 * `GENERALS` gives the art by the pack's id. The skill is played when the figure changes or
 * another tab is tapped, and then gives way to the standing loop.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActGuanYuRecruitRequest,
  type ActGuanYuRecruitResponse,
  Playback,
  type TimedPack,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { scaleImg } from '../../../core/general/widgets/motion';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { HeroMgr } from '../../module/main-menu/role/HeroMgr';
import { activityPage } from '../activityPage';
import { buy, chargeOf } from '../parts/payment';
import { GENERALS } from './generals';
import { type Choice, chosen, PackTabs } from './PackTabs';
import { showPackRewards } from './showPackRewards';
import { UI_guanyuxianshilibao } from './timedPacks.page';

/** From the general's feet up to the title. */
const HEADROOM = 430;

/** Packs that bring a famous general, who shows his art on a stage and in a battle. */
@gameview('ActGYXSLayer')
export class ActGYXSLayer extends activityPage(UI_guanyuxianshilibao, ActGuanYuRecruitRequest) {
  readonly tabs: PackTabs = new PackTabs(this, {
    tab: ({ id }) => ({ icon: GENERALS[id]?.icon }),
    pack: (pack) => this.showPack(pack),
    // Comes after `pack`, so the skill is played by the figure just chosen.
    tapped: () => this.playSkill(),
  });
  private readonly wantedId: number;

  constructor(packId?: Choice) {
    super();
    // A pack's id, not a place in the list; `showInfo` turns it into one when the packs are known.
    this.wantedId = chosen(packId);
    this.ani_role.on('stopped', this, () => this.ani_role.play('ani_stand', true));
    scaleImg(this.ui_effect1, 1.05, 0.92, 700);
    this.start();
  }

  protected showInfo({ gyinfos }: ActGuanYuRecruitResponse): void {
    // An empty source means that no figure has been on the stage yet.
    const shown = this.ani_role.source;
    // Only at first: later the choice is the player's.
    const wanted = shown ? -1 : gyinfos.findIndex(({ id }) => id === this.wantedId);
    // With 102 wanted and packs 101 and 102 listed, the index becomes 1. An id that is not listed
    // leaves it at 0.
    if (wanted >= 0) this.tabs.selectIndex = wanted;
    this.tabs.show(gyinfos);
    // An answer that leaves the figure as it was does not start the skill again.
    if (this.ani_role.source !== shown) this.playSkill();
  }

  private showPack({ id, goodsid, canget, curs }: TimedPack): void {
    const charge = chargeOf(goodsid);
    const isLeft = canget === CanGet.OPEN;
    const words = isLeft ? (charge?.dismoney ?? '') + UIText.TEXT_ACT_GYXS_INFO2 : UIText.TEXT_ACT_GYXS_INFO3;
    btnAddClickWithName(this.btn_buy, this, buy, words, [goodsid]);
    this.btn_buy.disabled = !isLeft;
    this.ui_effect1.visible = isLeft;
    this.ui_effect2.visible = isLeft;
    showPackRewards(this.list_reward, curs);
    btnAddClick(this.btn_look, this, showDemo, [id]);

    const general = GENERALS[id];
    // Filled before the return below, so that a pack without a general does not keep the rewards
    // of the one shown before.
    showRewards(this.list_cjsc, general?.activation() ?? []);
    if (!general) return;
    this.ani_role.source = HeroMgr.getHeroCollectCfgByHeroId(general.hero)?.animation ?? '';
    fitFigure(this.ani_role, HEADROOM);
    this.img_info1.skin = general.stage;
    this.img_content.skin = general.plaque;
  }

  private playSkill(): void {
    // Runs once; when it stops, the listener from the constructor starts the standing loop.
    this.ani_role.play('ani_skill', false, true);
  }
}

function showDemo(packId: number): void {
  const demo = CfgUtil.getJsonDataById(Res.CONFIG.RECRUIT_DEMO, 'id', packId);
  // A pack without a demo row opens nothing.
  if (!demo) return;
  ServiceHub.ui.showView({
    name: UIName.UI_Name_ActFight,
    showType: UI_SHOW_TYPE.TYPE_POPUP,
    zorder: UI_ZORDER.ZORDER_4th_UI,
    args: [Playback.of(demo), false],
  });
}
