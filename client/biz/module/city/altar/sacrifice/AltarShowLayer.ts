/*
 * Asks the server what a sacrifice would return, lists the answer and, once the player confirms,
 * sends the request that carries it out. The constructor chooses between shards, heroes picked by
 * the server and heroes picked by the player; each way sets the text, asks for its preview and
 * arms the button. They share `back`, which showBack fills and onConfirm reads, so a press does
 * nothing until a preview has come. A successful reply closes the dialog.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  AltarChipDoRequest,
  AltarChipDoResponse,
  AltarChipRequest,
  AltarHeroDoRequest,
  AltarHeroDoResponse,
  AltarHeroOneButtonDoRequest,
  AltarHeroOneButtonDoResponse,
  AltarHeroOneButtonRequest,
  AltarHeroRequest,
  type AltarHeroResponse,
  type ResultInfo,
  type RewardRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { live } from '../../../../../net/live';
import { showErrorByResult } from '../../../../../ui/helper/failures';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_xianji } from './AltarShowLayer.page';
import { ONE_BUTTON, type Sacrifice, SacrificeMode } from './Sacrifice';

const SHARD_NAME_COLOR = '#d47600';
const BUTTON_ROOM = 80;
const ACROSS = 4;

/** Lists what a sacrifice would return, and makes it. The page below shows how it went. */
@gameview('AltarShowLayer')
export class AltarShowLayer extends UI_xianji {
  /** Undefined until the server has told. */
  private back: readonly RewardRecord[] | undefined;
  /** What was refused in the end has been told already. */
  private readonly previewed = {
    // An error is shown just while no preview has come; an empty list counts as one, because an
    // empty array is truthy.
    onError: ({ result }: { result: ResultInfo | null }) => void (this.back || showErrorByResult(result!)),
  };
  /**
   * Success closes the dialog. The empty onError leaves it open, so the player can press again.
   */
  private readonly done = { thisObj: this, func: () => this.close(), onError: () => {} };

  constructor(sacrifice: Sacrifice) {
    super();
    // Being a const made from the tuple's mode, it also narrows `sacrifice`, so that its next two
    // elements are known to be an id and a count.
    const isShards = sacrifice[0] === SacrificeMode.SHARDS;
    this.img_title.skin = isShards ? 'word/bt_suipianxianji.png' : 'word/bt_wujiangxianji.png';
    if (isShards) this.offerShards(sacrifice[1], sacrifice[2]);
    else if (sacrifice[1] === ONE_BUTTON) this.offerLowHeroes();
    else this.offerHeroes(sacrifice[1], sacrifice[2] ?? false);
    // A preview goes through offerHeroes like a real sacrifice, so its button is wired but hidden,
    // and nothing can be sent. The board shrinks from 530 to 450.
    if (sacrifice[0] !== SacrificeMode.PREVIEW) return;
    this.btn_xianji.visible = false;
    this.img_board.height -= BUTTON_ROOM;
  }

  private offerHeroes(heros: string[], hasHighHero: boolean): void {
    const { net } = ServiceHub;
    this.html_content.innerHTML = UIText.TEXT_ALTAR_INFO20;
    live(this, AltarHeroRequest, this.showBack, () => ({ heros }), this.previewed);
    // Sends the same codes that were previewed. With a high hero among them, the prompt stands
    // between the button and this call.
    const send = () => net.sendMsg({ req: AltarHeroDoRequest, heros }, AltarHeroDoResponse, this.done);
    this.onConfirm(hasHighHero ? () => showPromptBoard(UIText.TEXT_ALTAR_INFO14, 2, this, [send, null]) : send);
  }

  private offerLowHeroes(): void {
    const { net, ui } = ServiceHub;
    this.html_content.innerHTML = UIText.TEXT_ALTAR_INFO21;
    live(this, AltarHeroOneButtonRequest, this.showBack, undefined, this.previewed);
    this.onConfirm(() => {
      // An empty preview means the server would take nobody, so the player gets a tip and no
      // request goes out.
      if (this.back?.length) net.sendMsg(AltarHeroOneButtonDoRequest, AltarHeroOneButtonDoResponse, this.done);
      else ui.floatTips(UIText.TEXT_ALTAR_TIP1);
    });
  }

  private offerShards(dataId: number, number: number): void {
    const { net } = ServiceHub;
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_Debris, 'id', dataId);
    // The count, the colour and the name fill the text in this order. Without a row in the table
    // the text is left alone, but the preview is still asked for.
    if (row) this.html_content.innerHTML = format(UIText.TEXT_ALTAR_INFO22, number, SHARD_NAME_COLOR, row.name);
    const item = { type: RewardType.TYPE_碎片, dataId, number };
    live(this, AltarChipRequest, this.showBack, () => ({ item }), this.previewed);
    this.onConfirm(() => net.sendMsg({ req: AltarChipDoRequest, item }, AltarChipDoResponse, this.done));
  }

  /** Nothing is given up before the player has seen what comes for it. */
  private onConfirm(sacrifice: () => unknown): void {
    btnAddClick(this.btn_xianji, this, () => this.back && sacrifice());
  }

  /**
   * Runs for each preview that arrives. Cells are 118 wide, so two rewards make the list 236 wide
   * and seven keep it at four columns, 472. The lower bound of one keeps the width from falling to
   * zero when nothing comes back.
   */
  private showBack({ back }: Pick<AltarHeroResponse, 'back'>): void {
    this.back = back;
    this.box_empty.visible = this.btn_xianji.gray = back.length === 0;
    // Fewer than a row stand in the middle.
    this.list_array.width = this.list_array.cellWidth * Math.min(ACROSS, Math.max(1, back.length));
    showRewards(this.list_array, back);
  }
}
