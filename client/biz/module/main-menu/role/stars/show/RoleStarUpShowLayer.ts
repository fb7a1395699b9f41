/*
 * Compares two snapshots of a hero and shows them side by side with the main attributes and the
 * skills gained. The constructor draws everything from its arguments, so the caller must have
 * taken the first snapshot before the change. The returned goods play no part in the drawing; they
 * are held until onClosed passes them on, which keeps the two dialogs from overlapping.
 */
import { RewardType } from '../../../../../../../protocol/enums/reward';
import type { RewardRecord } from '../../../../../../../protocol/messages';
import { getAttributeValueByType } from '../../../../../../core/general/widgets/attributes';
import { UIText } from '../../../../../../core/text/UIText';
import type { Node } from '../../../../../../engine/nodes/node';
import { ListUtil } from '../../../../../../ui/parts/layout/ListUtil';
import { playSuccess } from '../../../../../../ui/parts/progress/playSuccess';
import { showChanges } from '../../../../../../ui/parts/progress/showChanges';
import { MainAttributes } from '../../../../../../ui/popups/showAttribute';
import { showRewardLayer } from '../../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../../ui/view/gameview';
import { ItemGridCtrl } from '../../../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../HeroMgr';
import type { RoleDetail } from '../../hero/RolePanel';
import { UI_shengxingchenggong } from './RoleStarUpShowLayer.page';

type ShowArgs = readonly [before: RoleDetail, after: RoleDetail, back?: readonly RewardRecord[] | null];

/**
 * The cell must carry an ItemGridCtrl, or the call throws. Star and level come from the snapshot,
 * so the same hero can be drawn in two states.
 */
function showHero(cell: Node, { base: { dataId, star, level, platformLv } }: RoleDetail): void {
  cell.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id: dataId, star, level, platformLv }, 0);
}

/** A star or one of its orders was won. What the given heroes left behind follows when it closes. */
@gameview('RoleStarUpShowLayer')
export class RoleStarUpShowLayer extends UI_shengxingchenggong {
  private readonly back: ShowArgs[2];

  constructor([before, after, back]: ShowArgs) {
    super();
    this.back = back;
    showHero(this.item_before, before);
    showHero(this.item_after, after);
    // Names are matched to MainAttributes by place, so TEXT_ROLE_INFO9 has to list them in the
    // same order.
    const changes = MainAttributes.map((type, index) => ({
      name: UIText.TEXT_ROLE_INFO9[index]!,
      before: getAttributeValueByType(before.property, type),
      after: getAttributeValueByType(after.property, type),
    }));
    showChanges(this.list_values, changes);
    this.showSkills(before, after);
    playSuccess(this);
  }
  override onClosed(): void {
    // Passed on as it came, so showRewardLayer also gets undefined or null when nothing was
    // returned.
    showRewardLayer(this.back);
  }

  /**
   * Lists the skills that differ between the two advance rows, and shows the hint when there are
   * none. A missing row for the new state gives an empty list too.
   */
  private showSkills({ base: before }: RoleDetail, { base: after }: RoleDetail): void {
    // The rows are compared by identity below, so an unchanged star counts as such when both
    // lookups return the same object.
    const [from, to] = [HeroMgr.getAdvanceCfg(before), HeroMgr.getAdvanceCfg(after)];
    // The first three orders leave the star, and so the skills, as they are.
    const skills = to && to !== from ? HeroMgr.getSkillUpStarList(from, to) : [];
    const { list_skill: list } = this;
    // The item control gets a shallow copy, so a field it sets does not change the entry in the
    // skill list.
    list.onRender(this, (cell) => cell.img_bg.script(ItemGridCtrl)!.setData({ ...cell.dataSource }, 0)).array = skills;
    ListUtil.centerList(list, { x: list.x });
    this.lab_noskill.visible = skills.length === 0;
  }
}
