import {
  type UnionMainResponse,
  UnionNoticeRemendRequest,
  UnionNoticeRemendResponse,
} from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmenggonggao } from './GangChangeNoticeLayer.page';

@gameview('GangChangeNoticeLayer')
export class GangChangeNoticeLayer extends UI_lianmenggonggao {
  constructor([hall]: readonly [hall: UnionMainResponse]) {
    super();
    const { net } = ServiceHub;
    this.input_notice.text = hall.notice;
    btnAddClick(this.btn_save, this, () =>
      net.sendMsg({ req: UnionNoticeRemendRequest, notice: this.input_notice.text }),
    );
    // The management view beneath shows the new notice, and tells of a refusal.
    net.listenResponse(UnionNoticeRemendResponse, { thisObj: this, func: () => this.close(), onError() {} });
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    GangChangeNoticeLayer: typeof GangChangeNoticeLayer;
  }
}
