/*
 * Fills a card from two sources: the configuration row found by `dataId` gives portrait, camp and
 * name, while stars and level come from the hero itself. Each lookup has a fallback, so a card
 * that is used again does not keep the previous hero's pictures or name.
 */
import {
  getRoleColorIndex,
  getStarShow,
  type HeroLevel,
  setLabHeroLevel,
} from '../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { UISkin } from '../../tables/UISkin';

interface HeroCard {
  img_frame: Picture;
  img_hero: Picture;
  img_plate: Picture;
  img_circle: Picture;
  img_camp: Picture;
  img_star: Picture;
  lab_lv: Label;
  lab_name: Label;
}

/** Fills the part `heroCard`. */
export function showHeroCard(card: HeroCard, hero: HeroLevel & { dataId: number; star: number }): void {
  const row = ServiceHub.hero.getHeroCollectCfgByHeroId(hero.dataId);
  // One index serves three tables, so frame, circle and plate change together.
  const tier = getRoleColorIndex(hero.star);
  card.img_frame.skin = UISkin.COLOR_HERO_COLLECTION_FRAME[tier] ?? '';
  card.img_circle.skin = UISkin.COLOR_HERO_COLLECTION_CIRCLE[tier] ?? '';
  card.img_plate.skin = UISkin.COLOR_HERO_COLLECTION_FRAME2[tier] ?? '';
  card.img_hero.skin = row?.bust ?? '';
  card.img_camp.skin = UISkin.CAMP_TYPE[row?.power ?? 0] ?? '';
  card.lab_name.text = row?.name ?? '';
  getStarShow(card.img_star, hero.star);
  setLabHeroLevel(card.lab_lv, hero, { str: 'Lv.' });
}
