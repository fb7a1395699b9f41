/*
 * Puts one hero on the stand: camp, name, stars, type, qualification and an animated figure. The
 * constructor binds the tap and the end of an animation; after that `show` draws a hero. It
 * refreshes the texts for each hero it finds, but swaps the figure and greets only when the id
 * differs from the one kept in `dataId`. `showArrows` is independent of this and sets just the two
 * paging buttons.
 */
import { HeroTypeIcon } from '../../../../core/enums/campIcons';
import { getStarShow } from '../../../../core/general/widgets/heroLook';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { templates } from '../../../../engine/animation/templates';
import type { All } from '../../../../engine/pages/page';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { UISkin } from '../../../../ui/tables/UISkin';
import { HeroMgr } from './HeroMgr';
import type { heroStand } from './heroStand';

/** From the hero's feet up to his stars. */
const HEADROOM = 334;

/** Fills the part `heroStand`. The hero greets with its skill when it comes, and whenever it is tapped. */
export class HeroStandCtrl {
  private readonly page: All<ReturnType<typeof heroStand<[]>>>;
  private dataId = 0;

  constructor(page: HeroStandCtrl['page']) {
    this.page = page;
    page.box_figure.on('click', this, this.greet);
    // The skill is played without looping, so its end has to start the looping stand, or the
    // figure would freeze.
    page.sk_role.on('stopped', this, () => page.sk_role.play('ani_stand', true));
  }

  show(dataId: number, star: number): void {
    const { page } = this;
    const row = HeroMgr.getCfg(dataId);
    if (!row) return;
    page.img_camp_bg.skin = UISkin.CAMP_BG[row.power];
    page.img_camp.skin = UISkin.CAMP_TYPE[row.power] ?? '';
    page.lab_name.text = row.name;
    getStarShow(page.img_star, star);
    page.img_type.skin = HeroTypeIcon[row.herotype] ?? '';
    page.lab_type.text = UIText.TEXT_ROLE_INFO7[row.herotype] ?? '';
    const { qualifications = '' } = HeroMgr.getCfg(row.collectionId, 'HERO_COLLECTION') ?? {};
    page.lab_qualification.text = format(UIText.TEXT_ROLE_INFO13, qualifications);
    // A repeated call for the same hero, for example with a new star count, ends here, so the
    // greeting does not start over.
    if (dataId === this.dataId) return;
    this.dataId = dataId;
    this.setFigure(row.animation);
    this.greet();
  }

  showArrows(index: number, count: number): void {
    this.page.btn_left.visible = index > 0;
    // With 3 heroes, index 0 hides the left arrow and index 2 the right one; with a single hero
    // both are hidden.
    this.page.btn_right.visible = index < count - 1;
  }

  /** Who leafs through a hundred heroes must not keep a hundred figures. */
  private setFigure(address: string): void {
    // The old address must be read before the new one replaces it. Its template is destroyed only
    // if nobody uses it after the swap.
    const last = this.page.sk_role.source;
    this.page.sk_role.source = address;
    fitFigure(this.page.sk_role, HEADROOM);
    if (templates.get(last)?.users === 0) templates.destroy(last);
  }

  private greet(): void {
    this.page.sk_role.play('ani_skill', false, true);
  }
}
