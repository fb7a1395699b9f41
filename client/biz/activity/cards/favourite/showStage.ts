/** Fills the part `heroStage`. */

import type { ItemValue } from '../../../../../content/tables/values';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { getStarShow } from '../../../../core/general/widgets/heroLook';
import { lightTurn, scaleImg } from '../../../../core/general/widgets/motion';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import type { NodesOf } from '../../../../ui/parts/NodesOf';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { UISkin } from '../../../../ui/tables/UISkin';
import { showTimeLeft } from '../../parts/showTimeLeft';
import type { heroStage } from './heroStage';

type Stage = NodesOf<typeof heroStage>;

/** From the favourite's feet up to the words under the headline. */
const HEADROOM = 396;

const showIcon = (icon: Picture, { type, id }: ItemValue) =>
  displayComponents(icon, null, null, null, { type, id, num: 1 });

/** Once, when the page is made. The ticket is what a summon costs. */
export function setStage(stage: Stage, ticket?: ItemValue): void {
  lightTurn(stage.img_halo, 40_000);
  scaleImg(stage.ui_select, 1.12, 1.02, 700);
  stage.ani_role.on('stopped', stage, () => stage.ani_role.play('ani_stand', true));
  showTimeLeft(stage.lab_time, 0);
  if (ticket) showIcon(stage.img_value, ticket);
}

/** A newcomer enters with its skill. Without a row of that id the stage stays as it is. */
export function showFavourite(stage: Stage, heroId?: number): void {
  const hero = heroId && CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', heroId);
  if (!hero) return;
  stage.img_none.visible = false;
  for (const node of [stage.ani_role, stage.box_hero, stage.ui_select, stage.img_favourite]) node.visible = true;
  stage.lab_name.text = hero.name;
  stage.img_rolecamp.skin = UISkin.CAMP_TYPE[hero.power] ?? '';
  stage.img_favourite.skin = hero.icon;
  getStarShow(stage.img_rolestar, hero.startcs);
  if (stage.ani_role.source === hero.animation) return;
  stage.ani_role.source = hero.animation;
  stage.ani_role.play('ani_skill', false, true);
  fitFigure(stage.ani_role, HEADROOM);
}

export function showUntilCertain(stage: Stage, summons: number): void {
  stage.html_tip2.innerHTML = format(UIText.TEXT_ACT_SMKC_JIANGLIN_TIP2, summons);
}

/** How many summons a button makes, and what they cost together at the price of each. */
export function showSummon(button: Node, summons: number, each?: ItemValue): void {
  button.find<Label>('lab_text')!.text = format(UIText.TEXT_ACT_SMKC_JIANGLIN_INFO3, summons || '');
  if (!each) return;
  button.find<Label>('lab_num')!.text = String(summons * each.count);
  showIcon(button.find<Picture>('img_icon')!, each);
}

/** 2024.05.01 */
const dayOf = (time: number) => formatUnixtimestamp(time).slice(0, 10).replaceAll('-', '.');

export function showPeriod(stage: Stage, { start, end }: { start: number; end: number }): void {
  showTimeLeft(stage.lab_time, end);
  // A run ends at midnight, which is not one of its days.
  stage.lab_time2.text = `${dayOf(start)}—${dayOf(end - 1)}`;
}
