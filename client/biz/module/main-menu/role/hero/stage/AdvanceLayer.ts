/*
 * Compares the table row of the hero's present stage with the next one and shows the difference.
 * Gains come from both rows, the skill is one whose condition is the next stage, and the cost is
 * read from the present row. The constructor fills everything once; later just the costs are drawn
 * again, as they depend on what the player holds. The button sends the hero's code, and the reply
 * closes the layer.
 */
import type { HeroStageRow } from '../../../../../../../content/tables/hero/heroLevels';
import type { HeroStarRow } from '../../../../../../../content/tables/hero/heroStars';
import { type HeroDetail, type HeroRecord, HeroStageUpRequest } from '../../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../../core/events/SystemEvents';
import { held } from '../../../../../../core/general/holdings';
import { getPropertyShow } from '../../../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { getCostShow } from '../../../../../../core/general/widgets/costs';
import { Res } from '../../../../../../core/res/Res';
import { UIText } from '../../../../../../core/text/UIText';
import type { CellOf } from '../../../../../../engine/controls/list';
import { operation } from '../../../../../../net/operation';
import { showCost } from '../../../../../../ui/parts/goods/showCost';
import { gameview } from '../../../../../../ui/view/gameview';
import { HeroMgr } from '../../HeroMgr';
import { showStagePips, stageRowOf } from '../stages';
import { UI_jinjie } from './AdvanceLayer.page';

/** Of an attribute; without one, of the level cap. */
interface Gain {
  /**
   * Left out for the level cap, which `showGain` takes as the sign to use a fixed icon and text.
   */
  type?: number;
  count: number;
}

const ENOUGH = '#00ff00';

/** What the next stage brings and costs. The hero view hears the reply too, and shows the success. */
@gameview('AdvanceLayer')
export class AdvanceLayer extends UI_jinjie {
  constructor([{ stage }, hero]: readonly [info: HeroDetail, hero: HeroRecord]) {
    super();
    // Both rows are taken to exist, so the layer is meant for a hero that still has a stage ahead.
    const [now, next] = [stageRowOf(stage)!, stageRowOf(stage + 1)!];
    const starRow = HeroMgr.getAdvanceCfg(hero);
    showStagePips(this.list_stage, hero.dataId, stage);
    this.list_attr.onRender(this, this.showGain).array = gainsOf(now, next, starRow);
    this.showSkill(starRow, stage + 1);
    this.showCosts(now);
    // The present row is bound here, so the costs stay those of the stage the layer was opened
    // with.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showCosts, [now]);
    btnAddClick(this.btn_advance, this, this.advance, [hero.code]);
  }

  private showGain({ img_icon, lab_name, lab_value, dataSource }: CellOf<AdvanceLayer['list_attr'], Gain>): void {
    if (dataSource.type) getPropertyShow(img_icon, lab_name, dataSource.type);
    else {
      img_icon.skin = 'tongyong/img_jinjie1.png';
      lab_name.text = UIText.TEXT_ROLE_INFO18;
    }
    lab_value.text = `${dataSource.count}`;
  }

  /**
   * Looks through the star row's four skill ids, drops those of 0 or below, and takes the first
   * skill whose condition equals the coming stage. Without a star row the list is empty, which
   * counts as no skill.
   */
  private showSkill(row: HeroStarRow | undefined, stage: number): void {
    const skill = (row ? [row.skill, row.anger, row.passive1, row.passive2] : [])
      .filter((id) => id > 0)
      .map((id) => CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', id))
      .find((one) => one?.condition === stage);
    this.box_skill.visible = skill !== undefined;
    // Subtracts from the current height, so a second call without a skill would shrink the frame
    // again.
    if (!skill) this.img_frame.height -= this.box_skill.height;
    if (skill && skill.icon !== '-1') this.img_skill.skin = skill.icon;
    this.lab_skill.text = skill?.name ?? '';
  }

  /**
   * The first two entries of `itemValue` go to the two slots by position; a missing entry leaves
   * its slot untouched.
   */
  private showCosts({ itemValue }: HeroStageRow): void {
    const slots = [
      [this.img_cost1, this.lab_cost1],
      [this.img_cost2, this.lab_cost2],
    ] as const;
    for (const [index, [picture, label]] of slots.entries()) {
      const cost = itemValue[index];
      if (!cost) continue;
      showCost(picture, label, cost);
      getCostShow(label, held(cost), cost.count, true, ENOUGH);
    }
  }

  private advance(code: string): void {
    operation(HeroStageUpRequest)({ code }, this, () => this.close());
  }
}

/**
 * The cap's gain comes first and is held down by the star row's limit: with conditions 40 now and
 * 60 next and a `herolvup` of 50, the cap is 50 and the gain 10. Up to four attributes follow.
 * They are paired by index, not by type, so both rows must list them in the same order; one that
 * the present row lacks counts from 0.
 */
function gainsOf(now: HeroStageRow, next: HeroStageRow, starRow: HeroStarRow | undefined): Gain[] {
  const cap = Math.min(next.condition, starRow?.herolvup ?? next.condition);
  return [
    { count: cap - now.condition },
    ...next.attributeValue
      .slice(0, 4)
      .map(({ type, count }, index) => ({ type, count: count - (now.attributeValue[index]?.count ?? 0) })),
  ];
}
