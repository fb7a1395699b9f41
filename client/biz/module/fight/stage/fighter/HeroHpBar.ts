/*
 * Shows a fighter's values on the page `UI_HP`. Life comes in as a fraction, while buffs and anger
 * are read from the hero at each call, so the hero must be up to date before `changeBuf` or
 * `changeAnger` runs. The camp and element pictures stay hidden until `changeImg` chooses between
 * them.
 */
import type { CellOf } from '../../../../../engine/controls/list';
import { tweens } from '../../../../../engine/time/tweens';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { FightSkin } from '../fightSkins';
import type { HeroObject } from '../HeroObject';
import { ANGER_PIP_COUNT, ANGER_PIP_SKINS, slotIndex } from '../layout';
import type { FightBuff } from './FightBuff';
import { UI_HP } from './HeroHpBar.page';

/**
 * Each item is its own index, 0 to 5, which `renderPip` compares with the anger.
 */
const PIPS = Array.from({ length: ANGER_PIP_COUNT }, (_, pip) => pip);
/** From this anger on the layer over the pips takes its next two pictures. */
const HIGH_ANGER = 9;

/** Over a fighter: level, camp or element, life, anger and buffs. */
export class HeroHpBar extends UI_HP {
  private readonly hero: HeroObject;

  constructor(hero: HeroObject) {
    super();
    this.hero = hero;
    this.lab_name.text = `Lv.${hero.level}`;
    this.img_camp.skin = UISkin.CAMP_TYPE[hero.heroJson?.power ?? 0] ?? '';
    this.pro_hp.barSkin = hero.isLeft ? FightSkin.lifeLeft : FightSkin.lifeRight;
    this.img_bg.visible = this.img_profession.visible = this.img_camp.visible = false;
    this.lst_buf.onRender(this, this.renderBuff);
    this.lst_nuqi.onRender(this, this.renderPip);
    this.changeHp(1, false);
    this.changeBuf();
    this.changeAnger(true);
  }

  /** In the match-3 phase the element that charges this slot takes the place of the camp. */
  changeImg(sanxiao = false): void {
    if (sanxiao) this.img_profession.skin = UISkin.POS_PROPERTY_SKIN[slotIndex(this.hero.posIndex) + 1] ?? '';
    this.img_profession.visible = sanxiao;
    this.img_camp.visible = this.img_bg.visible = !sanxiao;
  }

  /** What was just lost stays to be seen for a moment. */
  changeHp(fraction: number, animated = true): void {
    this.pro_hp.value = fraction;
    // A second blow must drop the pending tween, or the rear bar would still head for the old
    // value. From 1 to 0.6 it waits 500 ms at 1, then shrinks for 500 ms.
    tweens.clearAll(this.pro_hp2);
    if (animated) tweens.to(this.pro_hp2, { value: fraction }, 500, { delay: 500 });
    else this.pro_hp2.value = fraction;
  }

  changeBuf(): void {
    this.lst_buf.array = this.hero.buffList;
  }

  changeAnger(reset = false): void {
    // The items stay the same when anger changes, so a refresh is enough to draw the pips again.
    if (reset) this.lst_nuqi.array = PIPS;
    else this.lst_nuqi.refresh();
    this.fot_anger.text = `${this.hero.curAnger}`;
    this.ani_full.visible = this.hero.curAnger >= ANGER_PIP_COUNT;
    // A glow that runs already is left alone, or every change of anger would start it over.
    if (!this.ani_full.visible) this.ani_glow.stop();
    else if (!this.ani_glow.isPlaying) this.ani_glow.play(0, true);
  }

  private renderBuff({ img_buf, dataSource: { config } }: CellOf<HeroHpBar['lst_buf'], FightBuff>): void {
    if (config) img_buf.skin = config.bufficon;
  }
  private renderPip({ img_full, img_full2 }: CellOf<HeroHpBar['lst_nuqi']>, pip: number): void {
    const anger = this.hero.curAnger;
    img_full.visible = pip < anger;
    img_full2.visible = anger >= ANGER_PIP_COUNT;
    // Anger 8 gives 7 % 6 = 1, so pips 0 and 1 take picture 1 and the rest picture 0. Anger 9
    // gives 2: pips 0 to 2 take picture 2 and the rest picture 1.
    const reached = pip <= (anger - 1) % ANGER_PIP_COUNT;
    img_full2.skin = ANGER_PIP_SKINS[Number(anger >= HIGH_ANGER) + Number(reached)]!;
  }
}
