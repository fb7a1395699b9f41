/*
 * Lets a developer type a hero's id and a size and puts that hero on the scene. Each click on the
 * add button looks the id up in the hero table and adds a `RolePreviewNode` to `box_roles`; the
 * clear button destroys all that the box holds.
 */
import { CfgTables } from '../../core/cfg/CfgTables';
import { Res } from '../../core/res/Res';
import { box, img, input, lab } from '../../engine/pages/elements';
import { Page } from '../../engine/pages/page';
import { btnGreen, btnWood } from '../../ui/parts/controls/buttons';
import { Kit } from '../../ui/tables/Kit';
import { gameArea } from '../../ui/view/gameArea';
import { RolePreviewNode } from './RolePreviewNode';

/**
 * The `const` type parameter keeps the literal name, from which the page gets its typed `input_id`
 * and `input_scale`.
 */
const field = <const N extends string>(name: N, prompt: string, x: number) =>
  img(
    '',
    { ...Kit.field, width: 200, height: 56, x, y: 40 },
    input(name, { left: 14, right: 14, top: 0, bottom: 0, fontSize: 24, color: '#522f09', prompt }),
  );

const UI_RolePreviewScene = Page(
  'dev/RolePreviewScene',
  { width: 640, centerX: 0, centerY: 0 },
  box('box_roles'),
  field('input_id', '英雄 ID', 20),
  field('input_scale', '大小', 240),
  btnGreen('btn_add', '添加', { x: 20, y: 110 }),
  btnWood('btn_clear', '清空', { x: 240, y: 110 }),
  lab('', { text: '拖动英雄可以移动', fontSize: 20, color: '#ffffff', x: 20, y: 200 }),
);

/** Any hero with its animations, several side by side. */
export class RolePreviewScene extends UI_RolePreviewScene {
  constructor() {
    super();
    this.height = gameArea().height;
    // Starts with the table's first hero, so the table must be loaded and hold at least one.
    this.input_id.text = String(CfgTables.getTable(Res.CONFIG.HERO_DATA).getArray()[0]!.id);
    this.btn_add.on('click', this, this.addRole);
    this.btn_clear.on('click', this, () => this.box_roles.destroyChildren());
  }

  private addRole(): void {
    const id = Number.parseInt(this.input_id.text, 10);
    const hero = CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(id);
    if (!hero) {
      console.warn(`无此角色 ${id}`);
      return;
    }
    // Empty, zero or unreadable input gives 1. A negative size such as -2 passes here and becomes
    // 0 in `RolePreviewNode`.
    const scale = Number(this.input_scale.text) || 1;
    this.box_roles.addChild(new RolePreviewNode(hero.animation, scale, { x: this.width / 2, y: this.height / 2 }));
  }
}
