/** The events that come and go, as far as they cost no money. */
import { hunts, luckBoxes } from '../../content/tables/activity/hunt';
import { questions } from '../../content/tables/activity/questionnaire';
import { Item } from '../../content/tables/goods/itemIds';
import { item } from '../../content/tables/values';
import type { RequestClass } from '../../protocol/codec';
import { ActType, CanGet } from '../../protocol/enums/activity';
import { NO_MORE_QUESTIONS } from '../../protocol/enums/questionnaire';
import * as m from '../../protocol/messages';
import type { Habit, SteadyPlayer } from './SteadyPlayer';

/**
 * Spins one at a time until a request gets no answer, so the loop needs no count of its own. The
 * boxes of a type are looked at only after its last spin, when all the luck of this visit is in
 * hand.
 */
export const hunt: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_寻宝) || !me.isFirstToday('hunt')) return;
  for (const {
    type,
    getValue: [luck],
  } of hunts.rows) {
    while (await me.ask(m.ActTurnTableHandleRequest, { type, num: 1 })) me.note('hunt');
    // The luck item comes from the row's first getValue, with its count replaced by the box's
    // condition: a box with condition 50 is asked for once 50 of that item are held.
    for (const box of luckBoxes.rows)
      if (box.type === type && me.holds({ ...luck, count: box.condition }))
        await me.ask(m.ActTurnTableDrawBoxRequest, { type, boxid: box.id });
  }
};

/**
 * Any request that takes nothing but an id fits here, which lets claimOpen serve the tasks and
 * boxes of several events.
 */
type Claim = RequestClass<{ id: number }, { result: m.ResultInfo | null }>;

type Row = { id: number; canget: number; taskid?: number };

/** Tells whether anything was paid. */
async function claimOpen(me: SteadyPlayer, rows: readonly Row[], claim: Claim): Promise<boolean> {
  let isPaid = false;
  for (const { id, canget, taskid } of rows) {
    // A row that is not open costs no request. A refused claim is skipped as well, so it neither
    // counts as paid nor reaches paidTasks.
    if (canget !== CanGet.OPEN || !(await me.ask(claim, { id }))) continue;
    // Box rows without a taskid are paid but leave no trace here. The demand that every goal is
    // met reads this set.
    if (taskid) me.paidTasks.add(taskid);
    isPaid = true;
  }
  return isPaid;
}

/** Free gifts of both events. */
const WISH = { selectids: [2, 3, 4] };

export const flipCards: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_翻牌活动)) return;
  if (me.isFirstToday('wish') && (await me.ask(m.ActFlopCardWishSelectRequest, WISH))) me.note('wish');
  // Tasks and boxes come from one answer, read before any claim. A box that opens only through
  // these claims waits for the next visit.
  const { fats, fatnbs } = (await me.ask(m.ActFlopCardActiveInfoRequest))!;
  await claimOpen(me, fats, m.ActFlopCardTaskDrawRewardRequest);
  await claimOpen(me, fatnbs, m.ActFlopCardBoxDrawRewardRequest);
  while (await me.ask(m.ActFlopCardTurnRequest, { type: 1 })) me.note('spin');
  while (me.canPay(item(Item.flipToken, 1))) {
    // The step to the next board comes before the info is read, so the cards and the grand prize
    // below belong to the board that is played now.
    if (await me.ask(m.ActFlopCardNextRequest)) me.note('grand prize');
    const { fcs, fcgs, grandid } = (await me.ask(m.ActFlopCardLuckDrawInfoRequest))!;
    // A board without a grandid gets the first prize on offer before a card is turned.
    if (!grandid) await me.ask(m.ActFlopCardSelectDrawRequest, { id: fcgs[0]!.id });
    await me.ask(m.ActFlopCardLuckDrawRequest, { position: fcs.find(({ flop }) => !flop)!.position });
    me.note('flip cards');
  }
  while (me.holds(item(Item.destinyCharm, 1))) {
    await me.ask(m.ActFlopCardGachaHeroSelectRequest, { selectedIndex: 0 });
    // The return matters: a refused summon leaves the charm in the bag, and the loop would never
    // end.
    if (!(await me.ask(m.ActFlopCardGachaHeroRequest, { one: true }))) return;
    me.note('flip-card pool');
  }
};

export const summonGods: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_神魔卡池)) return;
  // Reads the board afresh at each call. Claimed tasks can open a line, and the three claims below
  // would miss that with a single reading.
  const board = async () => (await me.ask(m.ActGhostActiveTaskInfoRequest))!;
  await claimOpen(me, (await board()).activetask, m.ActGhostActiveTaskDrawRewardRequest);
  if (await claimOpen(me, (await board()).zbs, m.ActGhostActiveTaskGroupBoxDrawRewardRequest))
    me.note('line of the board');
  await claimOpen(me, (await board()).tnbs, m.ActGhostActiveTaskNumDrawRewardRequest);
  const id = (await me.ask(m.ActGhostGachaInfoRequest))!.hhs[0]!.signid;
  await me.ask(m.ActGhostGachaHeroSelectRequest, { id });
  while (await me.ask(m.ActGhostGachaHeroRequest, { id, type: 1 })) me.note('gods and demons');
  // Read after the summons, so that those just made count towards these tasks.
  const { gachatask } = (await me.ask(m.ActGhostGachaTaskInfoRequest))!;
  if (await claimOpen(me, gachatask, m.ActGhostGachaHeroTaskDrawRewardRequest)) me.note('summon task');
};

export const waterTree: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_周卡活动)) return;
  if (me.isFirstToday('wish') && (await me.ask(m.ActWeeklyCardWishSelectRequest, WISH))) me.note('wish');
  const tree = async () => (await me.ask(m.ActWeeklyCardActiveInfoRequest))!;
  await claimOpen(me, (await tree()).wcats, m.ActWeeklyCardActiveTaskDrawRewardRequest);
  while (await me.ask(m.ActWeeklyCardActiveTaskCurrencyRequest)) me.note('spirit tree');
  // Read again after the tasks and the watering, since both may have opened boxes. The check for
  // the grown tree uses this same reading, taken before the claim.
  const { wcabs } = await tree();
  await claimOpen(me, wcabs, m.ActWeeklyCardActiveBoxDrawRewardRequest);
  if (wcabs.at(-1)!.canget === CanGet.OPEN) me.note('grown tree');
  if (await me.ask(m.ActWeeklyCardTargetDrawRewardRequest)) me.note('crystal target');
  while (me.holds(item(Item.prayerCharm, 1))) {
    await me.ask(m.ActWeeklyCardGachaHeroSelectRequest, { selectedIndex: 0 });
    if (!(await me.ask(m.ActWeeklyCardGachaHeroRequest, { one: true }))) return;
    me.note('weekly-card pool');
  }
};

/** The first option of each question, and a word where there is none. */
export const answerQuestionnaire: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_问卷调查)) return;
  for (const { dataId, questionId: first } of (await me.ask(m.QuestionnairePanelRequest))!.questions) {
    // Each answer names the question that follows, and the assignment in the body moves the loop
    // on. A questionnaire that starts at NO_MORE_QUESTIONS goes straight to its reward.
    for (let questionId = first; questionId !== NO_MORE_QUESTIONS; ) {
      const said = questions.find(questionId)!.option.length > 0 ? { answer: [0] } : { text: '没有' };
      ({ questionId } = (await me.ask(m.QuestionnaireAnswerRequest, { dataId, questionId, ...said }))!);
    }
    if (await me.ask(m.QuestionnaireRewardRequest, { dataId })) me.note('questionnaire');
  }
};
