import { CurrencyTypes, isCurrencyType, RewardType } from '../../../../protocol/enums/reward';
import { ItemClickAction } from '../../../core/enums/popups';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { applyFunc, type Callable } from '../../../core/utils/func';
import { makeObjEditable } from '../../../core/utils/object';
import { classes } from '../../../engine/base/classes';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { Script } from '../../../engine/nodes/script';
import { itemRender } from './itemRender';
import {
  complexRender,
  costRender,
  currentyRender,
  defaultRender,
  heroRender,
  type ItemRecord,
  type ItemRender,
  skillRender,
} from './itemRenders';

type NodeNames = Readonly<Record<string, string | readonly string[]>>;

/** Shows a reward, an item, a hero, a skill or a cost in a cell of any page. */
@itemRender
export class ItemGridCtrl extends Script {
  /** Children by the names that pages give them; of several, the first that is there. */
  static readonly NODE_NAME_MAP: NodeNames = {
    bg: 'img_frame',
    frame: 'img_circle',
    imgIcon: 'img_icon',
    lblNum: 'lab_num',
    bgNum: 'bg_num',
    lblName: 'lab_name',
    lblInfo: 'lab_info',
    imgStar: 'img_star',
    imgPatch: 'img_patch',
    imgCamp: 'img_camp',
    imgRed: 'img_red',
    lblLvl: ['lab_lv', 'lab_lvl'],
  };
  static readonly renderMap: Readonly<Record<string, ItemRender>> = {
    ...Object.fromEntries(CurrencyTypes.map((type) => [type, currentyRender])),
    [RewardType.TYPE_EQUIP]: complexRender,
    [RewardType.TYPE_HERO]: heroRender,
    skill: skillRender,
    cost: costRender,
  };
  static defaultRenderFunc: ItemRender = defaultRender;
  static readonly clickActionMap: Readonly<Record<string, (record: ItemRecord) => void>> = {
    [ItemClickAction.SHOW_INFO]: (record) => SystemEvents.event(GameEvent.SHOW_ITEM_INFO, record),
  };

  /** A page may say what its cells show, such as "skill"; else the record's own type decides. */
  type = '';
  declare data: ItemRecord | undefined;
  declare idx: number | string | undefined;
  clickAction: string | Callable | null = null;

  bg: Picture | null = null;
  frame: Picture | null = null;
  imgIcon: Picture | null = null;
  lblNum: Node | null = null;
  bgNum: Node | null = null;
  lblName: Node | null = null;
  lblInfo: Node | null = null;
  imgStar: Picture | null = null;
  imgPatch: Node | null = null;
  imgCamp: Picture | null = null;
  imgRed: Node | null = null;
  lblLvl: Node | null = null;
  // of heroes and skills
  labLv: Node | null = null;
  imgStarex: Node | null = null;
  uiEffect: Node | null = null;
  labStarnum: Node | null = null;
  imgBattle: Node | null = null;
  imgNu: Node | null = null;

  override onAwake(): void {
    this.bindNode();
  }
  override onStart(): void {
    if (this.imgRed) this.imgRed.visible = false;
  }

  bindNode(names: NodeNames = ItemGridCtrl.NODE_NAME_MAP): this {
    const { owner } = this;
    for (const field in names) {
      const child = names[field]!;
      const name = typeof child === 'string' ? child : child.find((one) => owner.find(one));
      Reflect.set(this, field, (name && owner.find(name)) || null);
    }
    return this;
  }

  /** With a place and no action, a tap does nothing; without a place, the action stays as it was. */
  setData(given: ItemRecord, idx?: number | string, action?: string | Callable): void {
    if (typeof idx === 'number') this.clickAction = action ?? null;
    else if (idx !== undefined) this.clickAction = idx;
    const record = this.parseData(given);
    const render = ItemGridCtrl.renderMap[this.type || `${record.type}`] ?? this.getDefaultRender();
    render(this, record);
  }

  getDefaultRender(): ItemRender {
    return (this.imgStar ?? this.imgPatch ?? this.imgCamp) ? complexRender : ItemGridCtrl.defaultRenderFunc;
  }

  override onClick(): void {
    const { clickAction } = this;
    if (typeof clickAction === 'string') ItemGridCtrl.clickActionMap[clickAction]?.(this.data!);
    else applyFunc(clickAction);
  }

  private parseData(given: ItemRecord): ItemRecord {
    const record = makeObjEditable(given);
    if (!Object.hasOwn(record, 'id')) record.id = record.dataId;
    // Currencies have no entries to tell apart.
    if (!record.id && !isCurrencyType(record.type as number)) {
      console.warn('物品信息缺少 id');
      return record;
    }
    record.num = record.num ?? record.count ?? record.number;
    record.lvl = record.lv ?? record.lvl ?? record.level;
    return record;
  }
}

// Pages name it by its path.
classes.add('biz/common/component/ItemGridCtrl', ItemGridCtrl);
