/*
 * Runs the gold conversion dialog: three kinds of lot, each with its gold, the times left and a
 * button. The constructor binds what the tables give, and the rest waits for showInfo. A
 * conversion plays its sound, shows the reward and asks for the info again, as does the countdown
 * when it ends, so the counters come from the server and are not counted down here.
 */
import { convertedGold } from '../../../../../protocol/enums/recharge';
import {
  CoinConversionInfoRequest,
  type CoinConversionInfoResponse,
  CoinConversionRequest,
  type CoinConversionResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../core/general/clock';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { UIText } from '../../../../core/text/UIText';
import { time2Str2 } from '../../../../core/utils/time';
import type { Label } from '../../../../engine/text/label';
import { operation } from '../../../../net/operation';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { UI_dianjin } from './JinBiLayer.page';

const KINDS = [1, 2, 3] as const;

const rowOf = (kind: number) => CfgUtil.getJsonDataById(Res.Json.JSON_LevyDate, 'type', kind);

/**
 * The row that counts is the last one whose level the player has reached, so the table must list
 * each kind by rising level. Below the first level, or without a row, the base is 0; var5 of the
 * VIP data goes into the conversion as well.
 */
function goldOf(kind: number): number {
  const { level, vipData } = ServiceHub.player.info;
  const row = CfgUtil.getJsonDatasById(Res.Json.JSON_Levy, 'type', kind).findLast((one) => one.level <= level);
  return convertedGold(row?.itemValue.count ?? 0, vipData?.var5 ?? 0);
}

/** Gold for nothing or for diamonds, some times between two refreshes. */
@gameview('JinBiLayer')
export class JinBiLayer extends activityPage(UI_dianjin, CoinConversionInfoRequest) {
  constructor() {
    super();
    this.imgbg.on('click', this, () => this.close());
    UIHelper.openInfo(this, this.btn_info);
    for (const kind of KINDS) {
      const row = rowOf(kind);
      if (!row) continue;
      const button = this[`btn_gold${kind}`];
      const price = button.find<Label>('lab_num');
      // lab_num exists only in the buttons that cost diamonds.
      if (price) price.text = `${row.itemValue.count}`;
      btnAddClick(button, this, this.convert, [row.id]);
    }
    this.showRefresh(0);
    this.start();
    this.ani1.play(0, true);
  }

  protected showInfo({ refresh, cc }: CoinConversionInfoResponse): void {
    this.showRefresh(refresh);
    for (const kind of KINDS) {
      this[`lab_gold${kind}`].text = `${CfgUtil.formatNum(goldOf(kind))}`;
      // Counters are matched by the id of the table row, not by kind; a kind the answer leaves out
      // keeps its count and button as they were.
      const counter = cc.find(({ dataId }) => dataId === rowOf(kind)?.id);
      if (!counter) continue;
      this[`lab_left${kind}`].text = UIText.TEXT_JINBI_INFO2 + counter.times;
      this[`btn_gold${kind}`].disabled = counter.times <= 0;
    }
  }

  private showRefresh(ms: number): void {
    const text = (seconds: number) => UIText.TEXT_JINBI_INFO1 + time2Str2(seconds);
    // ms is a span, so the present time is added to it. A 0 is passed on as 0, as in the
    // constructor, before the server has told the span.
    showTimeLeft(this.lab_time, ms && getTimeNow() + ms, { text, done: () => this.ask() });
  }
  private convert(dataId: number): void {
    operation(CoinConversionRequest)({ dataId }, this, this.converted);
  }
  private converted({ coin }: CoinConversionResponse): void {
    SoundMgr.playEffect(Res.Sound.sound_coins);
    showRewardLayer(coin);
    this.ask();
  }
}
