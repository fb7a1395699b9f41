/*
 * Sells the growth fund and lets the player claim the reward of each level. The constructor wires
 * the purchase and the row renderer, then starts the page; showInfo takes the server's reply,
 * sorts the levels and fills the list, and renderLevel draws each row from its level and the
 * shared `info`. The list stays empty until showInfo runs, because a row cannot be drawn without
 * `info`.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActCzjjDrawRewardRequest,
  ActCzjjInfoRequest,
  type ActCzjjInfoResponse,
  type GrowthFundLevel,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { buy } from '../parts/payment';
import { showClaim } from '../parts/showClaim';
import { UI_fuli_chengzhangjijin } from './ActionCZJJLayer.page';

type Row = ActionCZJJLayer['list_array']['cells'][number] & { dataSource: GrowthFundLevel };

/** Its group in the charge table. */
const GROWTH_FUND = 7;
/** The tree on a row grows with every so many rows, up to its last picture. */
const ROWS_A_SIZE = 2;
const TREE_SIZES = 5;
const noTap = () => {};

/** Bought once, it pays for each level that is reached. */
@gameview('ActionCZJJLayer', { subView: true })
export class ActionCZJJLayer extends activityPage(UI_fuli_chengzhangjijin, ActCzjjInfoRequest) {
  constructor() {
    super();
    // The charge is looked up by its group, and its own id is what the purchase sends. Without
    // such a charge the button gets no handler.
    const charge = CfgUtil.getJsonDataById(Res.Json.JSON_Charge, 'type', GROWTH_FUND);
    if (charge)
      btnAddClickWithName(this.btn_buy, this, buy, format(UIText.TEXT_ACT_CZJJ_INFO2, charge.dismoney), [charge.id]);
    this.list_array.onRender(this, this.renderLevel).array = [];
    this.start();
  }

  protected showInfo({ buytime, getid, czjjinfos }: ActCzjjInfoResponse): void {
    // Gives 0 or 1, so that subtracting puts the taken levels last and the id decides within each
    // half: with 1 and 2 taken, ten levels stand as 3 to 10, then 1, 2.
    const taken = ({ id }: GrowthFundLevel) => Number(getid.includes(id));
    this.btn_buy.visible = buytime <= 0;
    this.list_array.array = czjjinfos.sort((a, b) => taken(a) - taken(b) || a.id - b.id);
  }

  private renderLevel(row: Row): void {
    const { id, condition, leftcur, rightcur } = row.dataSource;
    const { buytime, getid } = this.info!;
    // The level alone is not enough: before the purchase every row counts as not reached.
    const isReached = buytime > 0 && GameData.gameData.player.level >= condition;
    const state = !isReached ? CanGet.NOT_YET : getid.includes(id) ? CanGet.TAKEN : CanGet.OPEN;

    // Ids 1 and 2 give tree 1, ids 9 and 10 give tree 5, and id 11 would give 6 but is held at 5.
    row.img_tree.skin = `libao/tree${Math.min(Math.ceil(id / ROWS_A_SIZE), TREE_SIZES)}.png`;
    row.lab_condition.text = format(UIText.TEXT_ACT_CZJJ_INFO1, condition);
    showItem(row.img_reward1bg, leftcur!, noTap);
    showItem(row.img_reward2bg, rightcur!, noTap);
    showClaim(row.btn_receive, state, { get: () => this.claim(ActCzjjDrawRewardRequest, { id }) });
  }
}
