/*
 * Runs the book tab of the hero view, from the three slots to the buttons for help, preview and
 * shop. `draw` works out the state of each slot from the hero's data, paints it and binds a tap
 * that leads to a toast, the learning dialog or the upgrade dialog. Those dialogs send their
 * requests and close. The replies are heard here, after `open` has been called, and passed on to
 * the view as a changed hero.
 */
import { ShopType } from '../../../../../../protocol/enums/shop';
import {
  StrategyForgetResponse,
  StrategyLearnResponse,
  StrategyUpgradeResponse,
} from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { UIName } from '../../../../../ui/tables/UIName';
import { openShopOf } from '../../../../common/shop/openShopOf';
import { HeroMgr } from '../HeroMgr';
import type { RoleLayer } from '../hero/RoleLayer';
import type { RoleDetail, RolePanel } from '../hero/RolePanel';
import { bookRow, showBookIcon } from './books';

const TOASTS = [
  [StrategyLearnResponse, UIText.TEXT_BINGFA_MSG1],
  [StrategyForgetResponse, UIText.TEXT_BINGFA_MSG2],
  [StrategyUpgradeResponse, UIText.TEXT_BINGFA_MSG3],
] as const;

/**
 * Lies below any star count, so a slot without an opening star would pass as open; `draw` hides it
 * by comparing `from` with this value.
 */
const NO_SLOT = -1;
/**
 * Shrinks the plus sign of an open, empty slot. The icon is anchored at its middle, so it stays
 * centred: 100 becomes 60.
 */
const PLUS_SCALE = 0.6;

interface Slot {
  pos: number;
  /** The star that opens it. */
  from: number;
  isOpen: boolean;
  /** 0 for none. */
  id: number;
}

function slotOf({ base, magicA, magicB, magicC }: RoleDetail, pos: number): Slot {
  const from = HeroMgr.getCfg(base.dataId, 'HERO_ADVANCED', 'heroid')?.magicopen[pos] ?? NO_SLOT;
  // A hero of 9 stars has a slot that opens at 10 still closed, while one that opens at exactly 9
  // is open.
  return { pos, from, isOpen: base.star >= from, id: [magicA, magicB, magicC][pos] ?? 0 };
}

/** The three book slots of the hero view. It hears the replies to what their pop-ups send. */
export class BookPanel implements RolePanel {
  private readonly view: RoleLayer;

  constructor(view: RoleLayer) {
    this.view = view;
    btnAddClick(view.btn_bookhelp, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_BINGFA));
    btnAddClick(view.btn_booklook, this, () => ServiceHub.ui.showView(UIName.UI_Name_BingFaLook));
    btnAddClick(view.btn_bookshop, this, () => openShopOf(ShopType.STRATEGY));
  }

  open(): void {
    for (const [response, toast] of TOASTS) {
      const func = (reply: StrategyLearnResponse) => {
        // A book changes values and power too.
        this.view.onHeroChanged(reply);
        ServiceHub.ui.floatTips(toast);
      };
      // The listener is registered with the view as its `thisObj`, not with this panel.
      ServiceHub.net.listenResponse(response, { thisObj: this.view, func });
    }
  }

  draw(info: RoleDetail): void {
    // The position of a child is also its slot number, the same index used for the opening stars,
    // for the three magic fields and in the requests.
    for (const [pos, scroll] of this.view.box_bookslots.children.entries()) {
      const slot = slotOf(info, pos);
      scroll.visible = slot.from !== NO_SLOT;
      FlushBook(scroll, slot);
      // The tap carries the hero and slot of this drawing, so `draw` must run again after a
      // change, or a tap would act on the old state.
      onTap(scroll, this, this.ButtonOperateBook, [info, slot]);
    }
  }

  private ButtonOperateBook({ base }: RoleDetail, { pos, from, isOpen, id }: Slot): void {
    // The lock is checked before the id, so a closed slot opens no dialog. Number and text are
    // joined, as in `10星开启`.
    if (!isOpen) ServiceHub.ui.floatTips(from + UIText.TEXT_ROLE_BINGFA_INFO3);
    else if (id) ServiceHub.ui.showView(UIName.UI_Name_BingFaChange, [base, pos, id]);
    else ServiceHub.ui.showView(UIName.UI_Name_BingFaAdd, [base, pos]);
  }
}

function FlushBook(scroll: Node, { from, isOpen, id }: Slot): void {
  // Stays undefined for a closed slot and for an open one with id 0; `isOpen` tells these two
  // apart below.
  const book = isOpen ? bookRow(id) : undefined;
  const square = scroll.find('img_book')!;
  const icon = square.find<Picture>('img_icon')!;
  scroll.find<Label>('lab_level')!.text = book ? `Lv.${book.level}` : '';
  scroll.find<Label>('lab_name')!.text = isOpen ? (book?.name ?? '') : from + UIText.TEXT_ROLE_BINGFA_INFO3;
  square.find('img_frame')!.visible = book !== undefined;
  // The scale is set back to 1 in the other cases because the same icon is redrawn when a slot
  // changes from empty to filled.
  icon.scaleX = icon.scaleY = isOpen && !book ? PLUS_SCALE : 1;
  if (book) {
    showBookIcon(square, book);
    // `showBookIcon` has already set circle and icon, which the lines below would overwrite with
    // those of a slot without a book.
    return;
  }
  square.find<Picture>('img_circle')!.skin = 'tongyong/pinzhi_ankuang.png';
  icon.skin = isOpen ? 'tongyong/img_jia.png' : 'tongyong/pingzhi_suo.png';
}
