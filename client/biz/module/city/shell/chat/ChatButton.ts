import { FuncModule } from '../../../../../../protocol/enums/funcModule';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { checkFunctionIsOpen } from '../../../../../core/general/functions';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { PointerEvent } from '../../../../../engine/input/pointer';
import type { Node } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';
import { stage } from '../../../../../engine/nodes/stage';
import { Label } from '../../../../../engine/text/label';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ChatMgr } from './ChatMgr';

const SIZE = 72;
const HEIGHT = 900;
/** How far a finger goes before it drags. */
const THRESHOLD = 10;
/** Of the bars at the top and the bottom. */
const MARGIN = 100;

/** Some hosts let the game fill the whole screen. */
const isAllScreen = () => Reflect.get(globalThis, 'allScreen') === true;

const within = (value: number, from: number, to: number) => Math.min(Math.max(value, from), to);

/** Floats over the game, can be dragged out of the way, and tells how much was said meanwhile. */
export class ChatButton extends Picture {
  private readonly img_chatRed = this.addChild(new Picture());
  private readonly lab_chat = this.addChild(new Label());
  private readonly area: Node;
  private moved = false;

  /** It lies on this node and stays within it. */
  constructor(area: Node) {
    super();
    this.area = area;
    this.name = 'btn_chat';
    this.skin = 'tongyong/m_liaotiantu.png';
    this.setSize(SIZE, SIZE);
    this.anchorX = this.anchorY = 0.5;
    this.y = HEIGHT;
    this.zOrder = UI_ZORDER.ZORDER_Main_UI;
    const { img_chatRed, lab_chat } = this;
    Object.assign(img_chatRed, { skin: 'tongyong/diban_liaotian.png', sizeGrid: '0,10,0,10', y: 4 });
    Object.assign(lab_chat, { color: '#fee2d4', fontSize: 14, y: 6 });
    this.on('down', this, this.press);
    this.on('click', this, this.open);
    area.addChild(this);
  }

  /** At the right edge, at whatever height it was left. */
  place(): void {
    const { offset, width } = this.room();
    this.x = offset + width - this.width / 2;
  }
  private room() {
    const { area } = this;
    if (!isAllScreen()) return { offset: 0, top: 0, width: area.width, height: area.height };
    const { x, y } = area.fromStage(0, 0);
    return { offset: x, top: y, width: stage.width, height: stage.height };
  }

  showRed(): void {
    this.visible = GameConfig.isCanChat === true && checkFunctionIsOpen(FuncModule.TYPE_聊天);
    const { img_chatRed, lab_chat } = this;
    img_chatRed.visible = lab_chat.visible = ChatMgr.chatRedPoint.includes(true);
    lab_chat.text = ChatMgr.getChatRedNumber();
    img_chatRed.width = Math.max(22, lab_chat.width + 8);
    // Not beyond the button, which lies at the edge of the screen.
    img_chatRed.x = this.width - img_chatRed.width;
    lab_chat.x = img_chatRed.x + (img_chatRed.width - lab_chat.width) / 2;
  }

  private press(): void {
    this.moved = false;
    stage.on('move', this, this.drag).once('up', this, this.letGo);
  }
  private letGo(): void {
    stage.off('move', this, this.drag);
  }
  private drag({ stageX, stageY }: PointerEvent): void {
    const { x, y } = this.area.fromStage(stageX, stageY);
    this.moved ||= Math.abs(x - this.x) > THRESHOLD || Math.abs(y - this.y) > THRESHOLD;
    if (!this.moved) return;
    const { offset, top, width, height } = this.room();
    const [halfWidth, halfHeight] = [this.width / 2, this.height / 2];
    this.x = within(x, offset + halfWidth, offset + width - halfWidth);
    this.y = within(y, top + MARGIN + halfHeight, top + height - MARGIN - halfHeight);
  }
  private open(): void {
    if (!this.moved && GameConfig.isCanChat) ServiceHub.ui.showView(UIName.UI_Name_Chat);
  }

  override destroy(): void {
    stage.offAllCaller(this);
    super.destroy();
  }
}
