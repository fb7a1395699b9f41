/*
 * Lets the player edit the guild's notice. The field starts with the notice from the hall's reply;
 * saving sends the text and hands the answer to the main guild view, if that is on stage.
 */
import { type UnionMainResponse, UnionNoticeRemendRequest } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { operation } from '../../../../../net/operation';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmenggonggao } from './GangChangeNoticeLayer.page';

@gameview('GangChangeNoticeLayer')
export class GangChangeNoticeLayer extends UI_lianmenggonggao {
  constructor([hall]: readonly [hall: UnionMainResponse]) {
    super();
    this.input_notice.text = hall.notice;
    btnAddClick(this.btn_save, this, this.save);
  }

  private save(): void {
    // Closing waits for the reply, so the typed text stays in the field until then.
    operation(UnionNoticeRemendRequest)({ notice: this.input_notice.text }, this, (reply) => {
      layerIsInStage(UIName.UI_Name_GangMain)?.FlushNotice(reply);
      this.close();
    });
  }
}
