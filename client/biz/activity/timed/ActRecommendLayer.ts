/*
 * Shows one pack picked for what the player lacks, and either sells it or leads on to the window
 * that does. `initView` hides the window and asks for the packs of the given kind; the answer
 * picks one and hands it to `showOffer`, which shows the window only when there is something to
 * fill it with. The same object serves one offer after another, so whatever one offer sets, the
 * next must set again. A missing pack, a missing table row or a refusal closes it.
 */
import { ActHubType, ActType, CanGet } from '../../../../protocol/enums/activity';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActDevelopGiftPackageInfoRequest,
  type ActDevelopGiftPackageInfoResponse,
  ActPayLevelPackageInfoRequest,
  type ActPayLevelPackageInfoResponse,
  DataDiscountPayInfoRequest,
  type DataDiscountPayInfoResponse,
  type TimedPack,
} from '../../../../protocol/messages';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { time2Str2 } from '../../../core/utils/time';
import { commandParse } from '../../../net/commandParse';
import { live } from '../../../net/live';
import { UI_SHOW_TYPE } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import type { Answered } from '../activityPage';
import { showBuy } from '../parts/showPacks';
import { showTimeLeft } from '../parts/showTimeLeft';
import { UI_chaozhitehui } from './ActRecommendLayer.page';
import { showPackRewards } from './showPackRewards';

export interface Recommendation {
  acttype: number;
  /** What the player lacked. */
  item?: { type: number; id: number };
}

const { TYPE_等级礼包限时: BY_LEVEL, TYPE_养成礼包: BY_STAR, TYPE_材料特惠: MATERIALS } = ActType;
/**
 * The `jump` of a gift row whose button buys at once; with another value the button leads on.
 */
const BUYS_HERE = 1;
const FAVOURED_STAR = 6;

/** The pack for what was lacking. Of the items only the stage jade is asked for. */
const MATERIAL_GOODS: Partial<Record<number, number>> = {
  [RewardType.TYPE_HERO_EXP]: 93039,
  [RewardType.TYPE_GOLD]: 93040,
  [RewardType.TYPE_ITEM]: 93041,
};

/** The offer that comes by itself when the player could use a pack. */
@gameview('ActRecommendLayer', { keepAfterClose: true })
export class ActRecommendLayer extends UI_chaozhitehui {
  private about: Recommendation = { acttype: 0 };

  initView(about: Recommendation): void {
    this.about = about;
    // The end of the offer before must not close this one.
    showTimeLeft(this.lab_time, 0);
    this.visible = false;
    const options = { onError: this.refused };
    if (about.acttype === BY_LEVEL) live(this, ActPayLevelPackageInfoRequest, this.heardLevelPacks, undefined, options);
    else if (about.acttype === BY_STAR)
      live(this, ActDevelopGiftPackageInfoRequest, this.heardGrowthPacks, undefined, options);
    else live(this, DataDiscountPayInfoRequest, this.heardMaterials, undefined, options);
  }

  private refused({ result }: Answered): void {
    // Without a result code the window closes silently.
    if (result) commandParse.showErrorByResult(result);
    this.close();
  }

  private heardLevelPacks({ plpackages }: ActPayLevelPackageInfoResponse): void {
    // The last pack of the list is offered. An empty list gives `undefined` and -1, and
    // `showOffer` closes before it uses the index.
    this.showOffer(plpackages.at(-1), plpackages.length - 1);
  }
  private heardGrowthPacks({ dgifts }: ActDevelopGiftPackageInfoResponse): void {
    // When no pack is for six stars, `findIndex` gives -1, which becomes 0, the first pack.
    const index = Math.max(
      0,
      dgifts.findIndex(({ star }) => star === FAVOURED_STAR),
    );
    this.showOffer(dgifts[index], index);
  }
  private heardMaterials({ aps, end }: DataDiscountPayInfoResponse): void {
    // A lack of gold asks for 93040; if that is not among the packs, the first one steps in.
    const wanted = MATERIAL_GOODS[this.about.item?.type ?? 0];
    const pack = aps.find(({ goodsid }) => goodsid === wanted) ?? aps[0];
    // The answer can come again while the window is open, so an offer also closes when its pack
    // sells out. These packs have another shape than the timed ones: they share one end, and one
    // that can still be bought counts as open.
    if (pack && pack.canbuynum > 0)
      this.showOffer({ goodsid: pack.goodsid, curs: pack.cur, endtime: end, canget: CanGet.OPEN }, 0);
    else this.close();
  }

  private showOffer(pack: Omit<TimedPack, 'id' | 'level' | 'star'> | undefined, index: number): void {
    // The row must fit both the kind of offer and the goods.
    const row = CfgTables.getTable(Res.CONFIG.GIFT_SHOW)
      .getArray()
      .find(({ activity, giftId }) => activity === this.about.acttype && giftId === pack?.goodsid);
    if (!pack || !row) {
      this.close();
      return;
    }
    this.visible = true;
    this.img_title.skin = row.pic;
    this.lab_talk.text = row.text;
    showPackRewards(this.list_reward, pack.curs);
    // The button may still be disabled from a pack bought in an earlier offer. `showBuy` comes
    // after this, so that it can disable it again.
    this.btn_price.disabled = false;
    if (row.jump === BUYS_HERE) showBuy(this.btn_price, pack.goodsid, pack.canget !== CanGet.OPEN);
    else btnAddClickWithName(this.btn_price, this, this.leadOn, UIText.TEXT_GO_INFO2, [index]);
    showTimeLeft(this.lab_time, pack.endtime, {
      text: (seconds) => time2Str2(seconds) + UIText.TEXT_ACT_RECOMMEND_INFO1,
      done: () => this.close(),
    });
  }

  private leadOn(index: number): void {
    const { acttype } = this.about;
    if (acttype === MATERIALS) {
      ServiceHub.ui.showView(UIName.UI_Name_ActionBg, [ActHubType.TYPE_礼包, MATERIALS]);
      return;
    }
    // The index fits the tabs of the window that opens, since both take their list from the same
    // request.
    const name = acttype === BY_LEVEL ? UIName.UI_Name_ActDJLB2 : UIName.UI_Name_ActYCLB;
    ServiceHub.ui.showView({ name, showType: UI_SHOW_TYPE.TYPE_POPUP_TRUE, args: [index] });
  }
}
