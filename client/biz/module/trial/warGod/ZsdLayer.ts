/*
 * Fills the six thrones in two passes. The constructor sets what follows from the tables alone,
 * which is throne skins, title icons and the conditions of the tiers, and then starts a live
 * request for the seats. The reply is matched to the table rows by id; it sets names and figures
 * and gives each matched seat a tap handler that opens the detail dialog.
 */
import type { SeatRow } from '../../../../../content/tables/trial/warGod';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { GodWarRequest, type GodWarResponse, type GodWarSeat } from '../../../../../protocol/messages';
import { checkRedTipType } from '../../../../core/general/redPoints';
import { getAvatar } from '../../../../core/general/widgets/heads';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Skeleton } from '../../../../engine/animation/skeleton';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { live } from '../../../../net/live';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { showFigure } from '../../main-menu/role/showFigure';
import { seatAt, throneSkin, titleOf } from './seats';
import { UI_zhanshendian } from './ZsdLayer.page';

/**
 * Kept literal by as const, so that the computed names such as box_seat4 are checked against the
 * children that the page declares.
 */
const LEVELS = [1, 2, 3, 4, 5, 6] as const;
/** The first seat of each tier. */
const TIERS = [1, 2, 4] as const;

/** The six thrones of the war gods, with their holders or their guardians. */
@gameview('ZsdLayer', { modalClose: false })
export class ZsdLayer extends UI_zhanshendian {
  readonly sendCmd: () => void;

  constructor() {
    super();
    checkRedTipType(RedPointId.历练_武魂殿切页);
    openInfoEx(this, this.img_help);
    for (const level of LEVELS) {
      const seat = this[`box_seat${level}`];
      seat.find<Picture>('img_throne')!.skin = throneSkin(level);
      // The table needs a row for each level from 1 to 6, since titleOf takes the row apart at
      // once.
      seat.find<Picture>('img_title')!.skin = titleOf(seatAt(level)!).icon;
    }
    // Seats of one tier share their labels, so the row of the first one speaks for the rest: 2
    // also for 3, and 4 also for 5 and 6.
    for (const level of TIERS) {
      const row = seatAt(level)!;
      this[`lab_condition${level}`].text = titleOf(row).name + UIText.TEXT_ZSD_LAB_2;
      this[`lab_rank${level}`].text = format(UIText.TEXT_ZSD_LAB_3, row.condition);
    }
    // Comes last, when the parts that need no reply are already in place.
    this.sendCmd = live(this, GodWarRequest, this.showSeats);
  }

  private showSeats({ info, rank }: GodWarResponse): void {
    for (const level of LEVELS) {
      const row = seatAt(level)!;
      // Matched by id and not by position, so the order of the entries in the reply does not
      // matter.
      const entry = info.find(({ id }) => id === row.id);
      // A seat that the reply leaves out keeps what it showed before and gets no handler from this
      // reply.
      if (!entry) continue;
      const seat = this[`box_seat${level}`];
      const figure = seat.find<Skeleton>('sk_holder')!;
      // Without an occupant the seat goes by its guardian's name from the table, and the figure
      // below follows the same choice.
      seat.find<Label>('lab_name')!.text = entry.occupant?.nickname ?? row.name;
      if (entry.occupant) {
        getAvatar(figure, entry.occupant.avatar);
        figure.play('ani_stand', true);
      } else showFigure(figure, row.main);
      // Entry, row and rank are bound here, so the dialog opens with the data of this reply.
      onTap(seat, this, this.openSeat, [entry, row, rank]);
    }
  }
  private openSeat(entry: GodWarSeat, row: SeatRow, rank: number): void {
    // The outer array is the list of arguments; the inner tuple is the single argument in it.
    ServiceHub.ui.showView({
      name: UIName.UI_Name_ZsdDetail,
      args: [[entry, row, rank] as const],
      zorder: UI_ZORDER.ZORDER_3rd_UI,
    });
  }
}
