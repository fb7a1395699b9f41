/*
 * Ties the nodes of one city building to its table row and to the levels that open it. Waking
 * looks up the child nodes and notes where the picture stands; setData then paints a row onto them
 * and may run again whenever the levels change. Whether the building is open is worked out afresh
 * at each question, from its function row, the world level and the player's level. Pointer events
 * scale the building, and a click opens the view that the row names.
 */
import type { BuildingRow } from '../../../../../content/tables/city/buildings';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Animation } from '../../../../engine/animation/animation';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { strongOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { itemRender } from '../../../common/component/itemRender';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';

const picture = (name: string) => `view_assets/maincity/${name}.png`;

/** One building of the city: its looks, its lock, and the view behind its door. */
@itemRender
export class McBuildingCtrl extends Script {
  /** How it answers a finger; the duration is in seconds. */
  static readonly TWEEN_CONFIG = { scaleBig: 1.05, duration: 0.3, easing: strongOut };

  /** Its id in the building table, which its function has too. */
  bid = 0;
  declare data: BuildingRow | undefined;
  declare idx: number | undefined;

  /**
   * Looked up by name in onAwake. A node without such a child leaves its field undefined, so each
   * use checks first.
   */
  private img: Picture | undefined;
  private ani: Animation | undefined;
  private flag: Picture | undefined;
  private lock: Node | undefined;
  private noOpen: Node | undefined;
  /** Where the page put the picture. */
  private home = { x: 0, y: 0 };

  override onAwake(): void {
    const { owner } = this;
    this.img = owner.find('img');
    this.ani = owner.find('ani');
    this.flag = owner.find('flag');
    this.lock = owner.find('img_lock');
    this.noOpen = owner.find('img_noopen');
    // Must be read before the first setData moves the picture, as each offset counts from here.
    if (this.img) this.home = { x: this.img.x, y: this.img.y };
    owner.setSize(1, 1);
  }
  override onEnable(): void {
    this.owner.on('down', this, this.grow).on('up', this, this.shrink).on('out', this, this.shrink);
  }
  override onStart(): void {
    // Those that are closed stand still until the player comes back to a new city.
    if (this.isOpen) this.ani?.play();
  }
  override onDisable(): void {
    this.owner.offAllCaller(this);
  }
  override onClick(): void {
    // A click goes by checkFunctionIsOpen and the row's modular, while the looks go by isOpen.
    // Without a function row it opens nothing.
    const row = this.functionRow;
    if (row && this.data && checkFunctionIsOpen(row.modular, true)) ServiceHub.ui.showView(this.data.func);
  }

  /**
   * What grows under the finger: the animation if there is one, else the picture. The plate and
   * the lock keep their size.
   */
  get buildingNode(): Node | undefined {
    return this.ani ?? this.img;
  }
  get isOpen(): boolean {
    // Both levels must be reached, and a missing row counts as closed. With wordlv 30 and playerlv
    // 20, a player of level 25 in a world of level 28 still finds it closed.
    const row = this.functionRow;
    return row !== undefined && !this.waitsForWorld && ServiceHub.player.info.level >= row.playerlv;
  }
  /** What a closed building waits for. */
  get noOpenStr(): string {
    const row = this.functionRow;
    if (!row || this.isOpen) return '';
    const { TEXT_FUNCTION_OPEN_LAB_2, TEXT_FUNCTION_OPEN_LAB_3 } = UIText;
    // The world's level is named first, the player's once the world has come far enough.
    return this.waitsForWorld
      ? format(TEXT_FUNCTION_OPEN_LAB_2, row.wordlv)
      : format(TEXT_FUNCTION_OPEN_LAB_3, row.playerlv);
  }

  setData({ res, offset }: BuildingRow, _index?: number): void {
    const { isOpen, img, flag, lock, noOpen } = this;
    if (img) {
      img.skin = picture(`img_building_${res}`);
      const [right = 0, down = 0] = offset;
      // Counted from home, not from the present place, so painting the same row twice does not
      // move the picture twice.
      img.x = this.home.x + right;
      img.y = this.home.y + down;
    }
    if (flag) flag.skin = picture(isOpen ? `pai_${res}` : `pai_${res}2`);
    // Nobody is called to a closed door.
    const badge = flag?.script(RedPointCtrl);
    if (badge) badge.enabled = isOpen;
    if (lock) lock.visible = !isOpen;
    if (!noOpen) return;
    noOpen.visible = !isOpen;
    const label = noOpen.find<Label>('lab_lv');
    if (label && !isOpen) label.text = this.noOpenStr;
  }

  private get functionRow() {
    return CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'id', this.bid);
  }
  private get waitsForWorld(): boolean {
    return GameData.gameData.game.worldLevel < (this.functionRow?.wordlv ?? 0);
  }

  private grow(): void {
    this.scaleTo(McBuildingCtrl.TWEEN_CONFIG.scaleBig);
  }
  private shrink(): void {
    this.scaleTo(1);
  }
  private scaleTo(scale: number): void {
    const { duration, easing } = McBuildingCtrl.TWEEN_CONFIG;
    const node = this.buildingNode;
    // The release may come while the growth still runs, and both up and out lead here, so the new
    // tween is asked to replace the old.
    if (node) tweens.to(node, { scaleX: scale, scaleY: scale }, duration * 1000, { ease: easing, replace: true });
  }
}
