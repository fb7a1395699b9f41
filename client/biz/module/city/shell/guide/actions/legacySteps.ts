/** What the taps do in the flows that carry no actions, by the ids of their steps. */
import { ActHubType, ActType } from '../../../../../../../protocol/enums/activity';
import { FuncModule } from '../../../../../../../protocol/enums/funcModule';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import type { GuideActionText } from '../../../../../../ui/tables/guideCodes';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../../ui/tables/UIName';
import type { BagRecord } from '../../../../main-menu/bag/bagRecords';
import { SummonMgr } from '../../../summon/SummonMgr';
import { campaign, city } from '../screens';
import { NO_DATA, withCell } from './GuideAction';
import { perform } from './GuideActionTable';

/**
 * A text is carried out by `perform`, a function is called as it is. `actionOnTaskId` tells the
 * two apart by `typeof`, and the two report lacking data differently.
 */
type Effect = GuideActionText | (() => unknown);

/** After the flow of this step the guide has a last word on the ten-pull. */
export const LAST_TEN_PULL_STEP = 2306;
/** These stay until the cell that they press has its data. */
const WAITING = [202, 20102, 601, 1201, 1802, 2001, 2802];

/**
 * Builds the effect without running it. The views are looked up at the tap, not when the table is
 * made, so a view that opened in between is found.
 */
const closes =
  (...names: UIName[]) =>
  () => {
    // They close in the order given, and one that is not on the stage is passed over. Step 802
    // thus closes the reward before the sweep beneath it in the list, and still closes the sweep
    // if the reward has already gone.
    for (const name of names) layerIsInStage(name)?.close();
  };
/**
 * When the city is absent or its button is hidden, nothing opens. The steps that use this are not
 * in `WAITING`, so the tap counts as taken all the same and the flow does not hang on a missing
 * activity.
 */
const ifShown = (button: `btn_${string}`, open: () => unknown) => () => city()?.[button]?.visible && open();

/**
 * The flag is set before the fight is asked for, so it already holds when `goFight` runs. It stays
 * set until step 411 clears it through `endMatching`.
 */
function teachMatching(): void {
  GameData.teachSanXiao = true;
  campaign()?.goFight();
}
function endMatching(): void {
  GameData.teachSanXiao = false;
}
/**
 * Sends one guided draw, and only with the summon view on the stage, since the request is handed
 * that view. Step 1002 has the same guard but goes through `perform`.
 */
function drawPlain(): void {
  const view = layerIsInStage('SummonLayer');
  if (view) SummonMgr.sendGuideGacha({ type: 1, num: 1 }, view);
}
/**
 * The first cell is only a sign that the list is filled: its record is ignored, and the button
 * acts for the whole view. The result of `withCell` must be returned, because step 20102 waits on
 * it.
 */
function placeAll() {
  const view = layerIsInStage('BuZhenLayer');
  return withCell(view?.list_array, 0, () => view?.ButtonAuto());
}
/**
 * Here the record of cell 0 is what gets shown. Step 502 is not in `WAITING`, so even without data
 * the tap is taken and the flow goes on.
 */
function showFirstShard() {
  const bag = layerIsInStage('BagLayer');
  return withCell(bag?.list_special, 0, (record: BagRecord) => bag?.ShowInfo(record));
}
/**
 * Step 2001 waits for this one. If the return were dropped, `actionOnTaskId` could not see the
 * lack of data and would move on with nothing collected.
 */
function takeFirstPackage() {
  const view = layerIsInStage('ActBCSDLayer');
  return withCell(view?.list_array, 0, (data: { id: number }) => view?.ButtonGet(data));
}
const showMatchingHelp = () =>
  ServiceHub.ui.showView({
    name: UIName.UI_Name_SanxiaoDes,
    showType: UI_SHOW_TYPE.TYPE_POPUP,
    zorder: UI_ZORDER.ZORDER_5th_UI,
  });
/**
 * The outer array is the list of arguments and the inner one a single argument, so the view
 * receives the pair of hub and activity together.
 */
const showNobleCard = () =>
  ServiceHub.ui.showView({
    name: UIName.UI_Name_ActionBg,
    args: [[ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡]],
    showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE,
    zorder: UI_ZORDER.ZORDER_1st_UI,
  });

/**
 * The first row that holds the id wins, so an id entered twice would take only its earlier effect.
 * Otherwise the order of rows is free and the headings are for the reader. A new step that presses
 * a list cell also needs its id in `WAITING` if it is to stay until the data has come.
 */
const STEPS: readonly (readonly [ids: readonly number[], effect: Effect])[] = [
  // The main menu
  [[103, 1000, 2700, 2703, 40100], 'nav|0'],
  [[200, 600, 20100], 'nav|1'],
  [[500], 'nav|2'],
  [[204, 504, 604, 700, 1204, 1702, 2600, 2803, 20104, 30100], 'nav|3'],
  [[1400], 'nav|4'],
  [[1600], 'nav|5'],
  [[1700], 'nav|6'],

  // The campaign
  [[205, 605, 900, 1100, 1703, 2100, 2601, 2804, 20105, 30101], 'war|fight'],
  [[400], teachMatching],
  [[411], endMatching],
  [[1101], showMatchingHelp],
  [[701], 'war|getboxreward'],
  [[702], closes('GuajiRewardLayer')],
  [[800], 'war|sweep'],
  [[801], 'sweep|sweep'],
  [[802], closes('GuajiRewardLayer', 'SweepLayer')],
  [[1200], () => campaign()?.openJiaofei()],
  [[1201], 'qiyu|receive@0'],
  [[1202], 'qiyu|auto'],
  [[1203], 'qiyu|dispatch'],
  [[1900], () => campaign()?.openReward()],
  [[1901], closes('RewardLayer')],
  [[2800], () => campaign()?.openDaily()],
  [[2801], 'task|type@1'],
  [[2802], 'task|taskget@0'],

  // Summons
  [[100, 1001], () => city()?.openJiusi()],
  [[101], drawPlain],
  [[1002], () => layerIsInStage('SummonLayer') && perform('zhaomu|zhaomu@2&1')],
  [[102, 1003, 2302, 2304, LAST_TEN_PULL_STEP], () => layerIsInStage('SummonShowLayer')?.closeDialog()],
  [[2300], ifShown('btn_10lian', () => city()?.open10LIAN())],
  [[2301], 'tenlian|summon@0'],
  [[2303], 'tenlian|summon@1'],
  [[2305], 'tenlian|summon@2'],

  // Heroes and goods
  [[201, 20101], () => layerIsInStage('RoleBagLayer')?.ButtonFormation()],
  [[202], 'buzhen|item@0'],
  [[203, 20103], 'buzhen|save'],
  [[20102], placeAll],
  [[1502], () => layerIsInStage('BuZhenLayer')?.onSaveBtnClick()],
  [[601], 'rolebag|item@0'],
  [[602], 'role|up'],
  [[603], 'role|wear'],
  [[501], 'bag|type@2'],
  [[502], showFirstShard],
  [[503], 'bag|mixdebris'],
  [[1701], 'shenqi|taskget@0'],
  [[2701], () => city()?.openGongfang()],
  [[2702], 'gongfang|mix'],
  [[40101], () => city()?.openXTWD()],
  [[40102], () => layerIsInStage('XianTaiWuDaoLayer')?.onBroken()],

  // Trials
  [[1300], 'arena|open'],
  [[1301], () => layerIsInStage('ArenaLayer')?.challengeAt(0)],
  [[1401], `dungeon|type@${FuncModule.TYPE_日常副本}`],
  [[1402], 'dungeon|daily@0'],
  [[1500], () => city()?.openXiulianta()],
  [[1501], 'xlt|challenge@1'],

  // Activities
  [[1800], showNobleCard],
  [[1801], 'action|type@0'],
  [[1802], 'action|check@0'],
  [[2000], ifShown('btn_bcsd', () => city()?.openBCSD())],
  [[2001], takeFirstPackage],
  [[2002], closes('ActBCSDLayer')],
  [[2200], ifShown('btn_gyxs', () => city()?.openGYXS())],
  [[2900], ifShown('btn_gyxs', () => city()?.openGYXS(102))],
  [[2400], ifShown('btn_xstz', () => city()?.openXSTZ())],
  [[2500], ifShown('btn_qtdl', () => city()?.openQTDL())],
  [[2501], 'qtdl|get'],
  [[2502], closes('ActQTDLLayer')],
];

/** False when the tap is not taken, and the step stays. */
export function actionOnTaskId(stepId: number): boolean {
  console.log('[guide]', '======> this.newTaskId:', stepId);
  // A step without a row leaves this undefined. Nothing is then called, and since the ids in
  // `WAITING` all have rows, the tap is taken.
  const effect = STEPS.find(([ids]) => ids.includes(stepId))?.[1];
  // A text lacks its data when `perform` gives undefined, a function when it returns `NO_DATA`.
  // Other results, such as the false of a hidden button, do not count as a lack.
  const lacksData = typeof effect === 'string' ? perform(effect) === undefined : effect?.() === NO_DATA;
  // Both conditions are needed. Step 202 without its cell gives true and true, so the answer is
  // false and the step stays. Step 503 with the same undefined result is not in the list, so the
  // answer is true and the guide goes on.
  return !(lacksData && WAITING.includes(stepId));
}
