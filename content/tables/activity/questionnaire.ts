/*
 * Holds one questionnaire and the terms on which it opens. The questions are written as short
 * tuples and numbered by their position, and each row names the id that follows it. A jump
 * overrides that order for a chosen option, and the last question ends the chain with
 * NO_MORE_QUESTIONS.
 */
import { NO_MORE_QUESTIONS, QuestionType } from '../../../protocol/enums/questionnaire';
import { Item } from '../goods/itemIds';
import { keyed } from '../table';
import { diamonds, gold, item } from '../values';

export interface QuestionRow {
  id: number;
  /** The questionnaire that it belongs to. */
  group: number;
  topic: string;
  type: QuestionType;
  option: string[];
  next: number;
  /** Who chooses one of these options goes on there instead. */
  jump: { option: number; to: number }[];
}

const { SINGLE, SINGLE_WITH_TEXT, MULTIPLE, MULTIPLE_WITH_TEXT, TEXT } = QuestionType;
const GROUP = 1;

/**
 * Options are split at each space, so no option may contain one; the text questions have none and
 * get an empty list. Jump targets are ids, that is positions from 1, and must be adjusted when a
 * question is inserted before them. Question 10 jumps to 12, past the one about opponents in the
 * arena.
 */
const ASKED: [type: QuestionType, topic: string, options?: string, jump?: QuestionRow['jump']][] = [
  [SINGLE, '你玩卡牌类游戏有多久了？', '这是第一款 不到一年 一到三年 三年以上'],
  [SINGLE_WITH_TEXT, '你是从哪里知道《六界群英》的？', '朋友推荐 视频或直播 应用商店'],
  [SINGLE, '你每天大约在六界中停留多久？', '不到半小时 半小时到一小时 一到两小时 两小时以上'],
  [SINGLE, '新手引导讲得清楚吗？', '很清楚 大致明白 有些地方没看懂 太长了'],
  [MULTIPLE, '你喜欢哪些阵营的英雄？（可多选）', '人族 妖族 仙族 异界 神界 魔界'],
  [SINGLE, '你觉得英雄的形象如何？', '非常喜欢 还不错 一般 不喜欢'],
  [SINGLE, '战斗的节奏合适吗？', '太快了 刚刚好 有点慢 我总是跳过'],
  [SINGLE, '征战关卡的难度如何？', '太简单 刚刚好 偶尔卡关 经常卡关'],
  [MULTIPLE_WITH_TEXT, '你最常玩哪些玩法？（可多选）', '征战 镇妖塔 论道会 日常副本'],
  [SINGLE, '你参加过论道会吗？', '每天都参加 偶尔参加 还没有参加过', [{ option: 2, to: 12 }]],
  [SINGLE, '论道会中遇到的对手实力如何？', '大多比我弱 旗鼓相当 大多比我强'],
  [SINGLE, '你愿意把《六界群英》推荐给朋友吗？', '已经推荐过 愿意 还不确定 不愿意'],
  [TEXT, '你最喜欢哪位英雄？为什么？'],
  [TEXT, '游戏中有哪些地方让你觉得不方便？'],
  [TEXT, '还有什么想对我们说的吗？'],
];

export const questions = keyed(
  'questionnaire',
  'id',
  ASKED.map(
    ([type, topic, options, jump = []], index): QuestionRow => ({
      id: index + 1,
      group: GROUP,
      topic,
      type,
      option: options?.split(' ') ?? [],
      next: index + 1 < ASKED.length ? index + 2 : NO_MORE_QUESTIONS,
      jump,
    }),
  ),
);

export const questionnaires = keyed('questionOpen', 'id', [
  { id: GROUP, playerlv: 20, itemValue: [diamonds(200), item(Item.superSummonToken, 1), gold(100_000)] },
]);
