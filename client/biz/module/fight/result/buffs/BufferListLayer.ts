/*
 * Lists the heroes of both sides with their buff icons while the battle plays. The battle's
 * controller is the source: each buff event rebuilds both lists from it and passes the fresh buffs
 * on to the detail dialog, if that is open. The dialog is matched to its hero by side and row
 * number, so the rows have to keep the order of the controller's heroes.
 */
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import type { FightCtrl } from '../../ctrl/FightCtrl';
import type { Side } from '../../ctrl/roleLayout';
import type { FightBuff } from '../../stage/fighter/FightBuff';
import type { FighterEntry } from '../../stage/HeroObject';
import { showFighter, showPlayers } from '../sides';
import { UI_buffliebiao } from './BufferListLayer.page';

/**
 * What one row shows. `dir` travels with it, so that a tapped row can tell the detail dialog its
 * side.
 */
interface Holder {
  heroData: FighterEntry;
  buffList: readonly FightBuff[];
  dir: Side;
}
type Row = CellOf<BufferListLayer['list_left'], Holder>;

/** The buffs of all heroes, while their battle goes on behind it. */
@gameview('BufferListLayer')
export class BufferListLayer extends UI_buffliebiao {
  private readonly ctrl: FightCtrl;

  constructor(ctrl: FightCtrl) {
    super();
    this.ctrl = ctrl;
    showPlayers(this, ctrl.fightPlayerInfo);
    for (const list of [this.list_left, this.list_right]) list.onRender(this, this.showHolder);
    // Drawn once directly, since the event only tells of later changes.
    this.showBuffs();
    DataEvents.on(GameEvent.Event_FIGHT_BUFF, this, this.showBuffs);
  }
  /** Nobody would keep the detail up to date. */
  override onClosed(): void {
    layerIsInStage(UIName.UI_Name_BufferDetail)?.close();
  }

  /**
   * A hero for whose position the controller returns nothing keeps a row without buffs. Leaving it
   * out would shift the row numbers by which an open detail dialog finds its hero.
   */
  private holdersOf(dir: Side): Holder[] {
    return this.ctrl[`${dir}Heros`].map((heroData) => ({
      heroData,
      buffList: this.ctrl.getHeroAtPos(heroData.position)?.buffList ?? [],
      dir,
    }));
  }
  private showBuffs(): void {
    const holders = { left: this.holdersOf('left'), right: this.holdersOf('right') };
    this.list_left.array = holders.left;
    this.list_right.array = holders.right;
    const detail = layerIsInStage(UIName.UI_Name_BufferDetail);
    // A dialog opened with `left` and 1 gets the buffs of the second hero on the left. A number
    // without a row gives an empty list.
    detail?.updateBufflist(holders[detail.dir][detail.index]?.buffList ?? []);
  }
  private showHolder(row: Row): void {
    const { heroData, buffList } = row.dataSource;
    showFighter(row, heroData);
    row.list_buffs.scrollBar.hide = true;
    row.list_buffs.onRender(this, this.showIcon).array = buffList;
    // The row is passed and not its data, so a tap reads the buffs that the row holds at that
    // moment.
    btnAddClick(row.btn_detail, this, this.openDetail, [row]);
  }
  private showIcon({ img_buff, dataSource }: CellOf<Row['list_buffs'], FightBuff>): void {
    // A buff without a config still takes up a place in the strip, whereas the detail dialog
    // leaves it out.
    img_buff.skin = dataSource.config?.bufficon ?? '';
  }
  private openDetail({ index, dataSource: { dir, buffList } }: Row): void {
    const name = UIName.UI_Name_BufferDetail;
    ServiceHub.ui.showView({ name, zorder: UI_ZORDER.ZORDER_5th_UI, args: [{ dir, index, buffs: buffList }] });
  }
}
