/*
 * Shows one rare hero full screen: its figure plays a skill, comes to rest, and a tap then closes
 * the view. initView fills the nodes, begin starts the opening, arrive follows 100 ms later, and
 * the end of the skill leads to stand, which permits closing. closeDialog hands control back to
 * the result layer, which goes on with the next hero. The view is kept after it closes, so
 * initView and onClosed must reset whatever a show has changed.
 */
import type { SummonPoolType } from '../../../../../../protocol/enums/shop';
import type { HeroSkillSlot } from '../../../../../core/general/heroes/skillSlots';
import { CheckFamous } from '../../../../../core/general/heroes/starUp';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import { templates } from '../../../../../engine/animation/templates';
import type { CellOf } from '../../../../../engine/controls/list';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import { ListUtil } from '../../../../../ui/parts/layout/ListUtil';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { gameview } from '../../../../../ui/view/gameview';
import { ItemGridCtrl } from '../../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { auraFor, clipFor, STAR_HEIGHT } from '../summonArt';
import type { DrawnHero } from './drawnHero';
import { HeroShare } from './HeroShare';
import { UI_wujiang_dh } from './SummonEffectLayer.page';

const ARRIVAL_MS = 100;
const STAR_STEP = 72;
const MIDDLE = 320;
/** The blow of a skill leads so far to the left: the light follows, and the hero stays in it. */
const LUNGE = 76;
const LUNGE_MS = 350;

/** A rare hero arrives: alone on the screen, in the light of its rank. It can be closed once it has shown its skill. */
@gameview('SummonEffectLayer', {
  manualClose: true,
  isFullScreen: true,
  keepAfterClose: true,
  showAfterLoaded: true,
  res: [STAR_HEIGHT],
})
export class SummonEffectLayer extends UI_wujiang_dh {
  /**
   * The list's place on the page. Each centring is given this x, and onClosed puts it back, so
   * that shifts don't add up from hero to hero.
   */
  private readonly skillsX = this.list_skill.x;
  private readonly share = new HeroShare(this);
  private star = 0;
  /**
   * False from initView until stand(), so a tap during the skill has no effect.
   */
  private mayClose = false;

  constructor() {
    super();
    this.img_click.on('click', this, this.closeDialog);
    this.list_skill.onRender(this, this.showSkill);
    // The end of ani_skill unlocks the view by way of stand(); without this listener a hero with a
    // figure could not be closed.
    this.ani_role.on('complete', this, this.stand);
  }

  initView([hero, mode, isNew]: readonly [hero: DrawnHero, mode: SummonPoolType, isNew: boolean]): void {
    this.star = hero.star;
    // All three are set to false, because the previous hero's show left them true.
    this.mayClose = this.lab_tip.visible = this.ani_effect.visible = false;
    this.img_new.visible = isNew;
    this.showHero(hero);
    this.list_skill.array = HeroMgr.getSkillUpStarList(HeroMgr.getAdvanceCfg(hero));
    ListUtil.centerList(this.list_skill, { x: this.skillsX });
    this.share.offer(hero.dataId, mode);
    // A hero who comes while another is shown has no opening, and without its show could never be closed.
    if (this.isOpend) this.begin();
  }
  /**
   * On the first showing initView runs before the view is open and leaves the start to this hook.
   */
  override onOpened(): void {
    this.begin();
  }
  private begin(): void {
    this.ani_enter.play();
    this.ani_effect.play(clipFor(this.star), false, true);
    SoundMgr.playEffect(Res.Sound.sound_hero_advanced);
    timers.once(ARRIVAL_MS, this, this.arrive);
  }
  override onClosed(): void {
    this.ani_enter.stop();
    this.ani_effect.stop();
    this.list_skill.x = this.skillsX;
    tweens.clearAll(this.ani_role);
    // Closing may cut the lunge or the way back short, so x is set outright for the next hero.
    this.ani_role.x = MIDDLE;
    // Who draws a hundred heroes must not keep a hundred figures.
    const figure = this.ani_role.source;
    // The name is read before the source is emptied, since the template is looked up by it
    // afterwards. It is destroyed only at zero users, so a figure still shown elsewhere stays.
    this.ani_role.source = '';
    if (templates.get(figure)?.users === 0) templates.destroy(figure);
  }

  closeDialog(): void {
    // Without the check for a parent, a second tap after closing would move the result layer on
    // twice.
    if (!this.mayClose || !this.parent) return;
    // Closes before handing on, because the result layer may ask for this same view again at once
    // for the next rare hero.
    this.close();
    const result = layerIsInStage(UIName.UI_Name_SummonShow);
    // An animated result still has to grow the hero's cell; otherwise the cell is there already
    // and the next hero follows directly.
    if (result?.isAnimated) result.ShowAniDelayComplete();
    else result?.ShowAniCompleteEx();
  }

  /**
   * A hero missing from the tables gets empty texts and no figure; arrive() then goes straight to
   * stand().
   */
  private showHero({ dataId, star }: DrawnHero): void {
    const row = HeroMgr.getCfg(dataId);
    const book = HeroMgr.getHeroCollectCfgByHeroId(dataId);
    this.ani_role.source = row?.animation ?? '';
    this.sk_aura.source = auraFor(star);
    this.lab_name.text = row?.name ?? '';
    this.img_camp.skin = UISkin.CAMP_TYPE[row?.power ?? 0] ?? '';
    this.lab_title.text = book?.skilldes ?? '';
    this.box_quality3.visible = book?.quality === 3;
    this.box_quality4.visible = book?.quality === 4;
    this.img_famous.visible = CheckFamous(dataId);
    const stars = this.img_star.children;
    for (const [index, one] of stars.entries()) one.visible = index < star;
    // Five stars make 5 * 72 = 360. The count is capped at the star nodes there are, so that the
    // width never exceeds what is visible.
    this.img_star.width = Math.min(star, stars.length) * STAR_STEP;
  }
  private showSkill({ img_bg, dataSource, index }: CellOf<SummonEffectLayer['list_skill'], HeroSkillSlot>): void {
    // The grid gets a shallow copy, so fields it sets don't end up in the list's own entry.
    img_bg.script(ItemGridCtrl)!.setData({ ...dataSource }, index);
  }

  private arrive(): void {
    this.ani_effect.visible = true;
    // A hero without a figure has nothing to wait for.
    if (!this.ani_role.source) {
      this.stand();
      return;
    }
    this.ani_role.play('ani_skill', false, true);
    // Waits 350 ms, then moves from 320 to 396 within another 350 ms, in step with the blow.
    tweens.to(this.ani_role, { x: MIDDLE + LUNGE }, LUNGE_MS, { delay: LUNGE_MS, replace: true });
  }
  private stand(): void {
    this.ani_role.play('ani_stand', true);
    // Starts from wherever the lunge has got to and takes its place if it is still running.
    tweens.to(this.ani_role, { x: MIDDLE }, LUNGE_MS, { replace: true });
    this.mayClose = this.lab_tip.visible = true;
  }
}
