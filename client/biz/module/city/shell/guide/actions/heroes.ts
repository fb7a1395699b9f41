/** Actions on heroes and on what the player owns. */
import type { HeroRecord, TaskRecord } from '../../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { taskById } from '../../../../../../core/general/lookUps';
import type { SlotHero } from '../../../../fight/formation/formatRecord';
import type { BagRecord } from '../../../../main-menu/bag/bagRecords';
import { GuideAction, type OperateMap, withCell } from './GuideAction';

export class GuideActBuzhen extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'buzhen'> = {
    item(index) {
      const view = layerIsInStage('BuZhenLayer');
      return withCell(view?.list_array, index, (hero: SlotHero, cell) => {
        // The view is told of a released pointer, which has a place on the stage. The middle of
        // the cell serves: for a cell of 100 by 80 that is its local point 50, 40, turned into
        // stage coordinates.
        const { x, y } = cell.toStage(cell.width / 2, cell.height / 2);
        view?.SelectKeyUp(hero, { stageX: x, stageY: y });
      });
    },
    // For a formation opened by a challenge, saving is also what sends the request for the fight.
    save: () => layerIsInStage('BuZhenLayer')?.saveFormat(),
    auto: () => layerIsInStage('BuZhenLayer')?.ButtonAuto(),
  };
}

export class GuideActBag extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'bag'> = {
    type: (tab) => layerIsInStage('BagLayer')?.ButtonTab(tab),
    item(index) {
      const bag = layerIsInStage('BagLayer');
      const show = (record: BagRecord) => bag?.ShowInfo(record);
      // The bag has two lists, and the index counts in the one on show. Without a bag the second
      // branch gets no list, so nothing happens and the step counts as done.
      return bag?.list_normal.visible
        ? withCell(bag.list_normal, index, show)
        : withCell(bag?.list_special, index, show);
    },
    // This acts on the view for mixing and not on the bag, so that view has to be open by then.
    mixdebris: () => layerIsInStage('JiangHunMixLayer')?.ButtonMixEx(),
  };
}

export class GuideActRoleBag extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'rolebag'> = {
    item(index) {
      const roster = layerIsInStage('RoleBagLayer');
      // The second argument names the guide's layer as the one from which the hero is opened.
      return withCell(roster?.roleArray, index, (hero: HeroRecord) => roster?.OpenRole(hero, 'NewTaskExLayer'));
    },
  };
}

/**
 * Both act on the hero whose view is open, so a step such as "rolebag|item" comes first.
 */
export class GuideActRole extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'role'> = {
    up: () => layerIsInStage('RoleLayer')?.ButtonLevelUp(),
    wear: () => layerIsInStage('RoleLayer')?.ButtonAutoEquip(),
  };
}

export class GuideActShenqi extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'shenqi'> = {
    taskget(index) {
      const view = layerIsInStage('ShenQiLayer');
      return withCell(view?.list_task, index, (task: TaskRecord) => view?.ButtonGetTask(task));
    },
    taskgo(index) {
      const view = layerIsInStage('ShenQiLayer');
      // The cell holds the player's record, but the button needs the row of the table, which is
      // found by `dataId`. If there is no such row nothing opens, and the step still counts as
      // done.
      return withCell(view?.list_task, index, ({ dataId }: TaskRecord) => {
        const row = taskById(dataId);
        if (row) view?.ButtonGoTask(row);
      });
    },
  };
}

export class GuideActGongfang extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'gongfang'> = {
    // Without the view this does nothing and still counts as done, so the view must be open before
    // the step.
    mix: () => layerIsInStage('GongFangLayer')?.ButtonMix(),
  };
}
