import { pools } from '../../../../../engine/base/pools';
import type { Node } from '../../../../../engine/nodes/node';
import { FighterChildGroup, FighterZOrder } from '../layout';
import { isArt } from '../playEffect';
import { UI_hero_skill } from './SkillShow.page';

const POOL = 'SkillShow';

export interface BannerRole {
  readonly isLeft: boolean;
  readonly heroJson: { readonly icon: string; readonly skillname: string } | undefined;
}

/** The banner of a rage skill, with the caster's head and the skill's name. Event: complete, when its flame is out. */
export class SkillShow extends UI_hero_skill {
  inPool?: boolean;
  readonly group = FighterChildGroup.GROUP_SKILL;
  role: BannerRole | null = null;
  /** It stays when it has played. */
  preview = false;

  initObj(role: BannerRole): void {
    const { icon = '', skillname } = role.heroJson ?? {};
    this.role = role;
    this.zOrder = FighterZOrder.Zorder_skill;
    this.imgHead.skin = icon;
    this.img_skillname.skin = isArt(skillname) ? skillname : '';
    (role.isLeft ? this.ani2 : this.ani1).play();
    this.aniFire.on('complete', this, this.end);
    this.aniFire.play(0, false);
  }

  addTo(layer: Node): void {
    this.x = layer.width / 2;
    this.y = layer.height / 2 - 300;
    layer.addChild(this);
  }

  recover(): void {
    pools.give(this, POOL);
  }
  onRecover(): void {
    this.aniFire.offAllCaller(this);
    for (const ani of [this.ani1, this.ani2, this.aniFire]) ani.stop();
    this.offAll().removeSelf();
    this.role = null;
    this.preview = false;
  }
  /** Its layer may be destroyed; the banner goes home instead. */
  override destroy(): void {
    this.recover();
  }

  private end(): void {
    this.event('complete');
    if (!this.preview) this.recover();
  }
}

/** It plays already; `addTo` puts it on a layer. */
export function genSkillShow(role: BannerRole): SkillShow {
  return pools.takeNamed(POOL, () => new SkillShow(), role);
}
