/*
 * Shows what a line box holds and how far its line has come. The box gives the positions and
 * rewards, the board gives the state of the tasks, and all is worked out once in the constructor,
 * so a later change of the board is not shown.
 */
import { CanGet } from '../../../../../../protocol/enums/activity';
import type { ActGhostActiveTaskInfoResponse, GhostLineBox } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_shenmokachi_baoxiangxiangqing } from './tasks.page';

/** The box of a line. Only the tasks whose rewards were taken count for it. */
@gameview('Act_SMKCLookBoxLayer')
export class Act_SMKCLookBoxLayer extends UI_shenmokachi_baoxiangxiangqing {
  constructor([{ positions, curs }, { activetask }]: readonly [GhostLineBox, ActGhostActiveTaskInfoResponse]) {
    super();
    // Tasks are matched by position, not by their place in the list. A finished task whose reward
    // still waits is left out.
    const taken = activetask.filter(({ position, canget }) => positions.includes(position) && canget === CanGet.TAKEN);
    const numerals = positions.map((position) => UIText.TEXT_NUM[position] ?? '');
    for (const button of [this.btn_cancel, this.btn_ok]) btnAddClick(button, this, () => this.close());
    this.lab_title.text = UIText.TEXT_ACT_SMKC_LOOKBOX_INFO0;
    this.lab_content.text = format(UIText.TEXT_ACT_SMKC_LOOKBOX_INFO1, ...numerals);
    // Two of three taken gives a bar of about 0.67 and the text 2/3.
    this.prg_num.value = taken.length / positions.length;
    this.lab_prg.text = `${taken.length}/${positions.length}`;
    showRewards(this.list_reward, curs);
    // The rewards go in first, so the list is centred with its contents, around its own x.
    ListUtil.centerList(this.list_reward, { x: this.list_reward.x });
  }
}
