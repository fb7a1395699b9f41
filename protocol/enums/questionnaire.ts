import type { Values } from './values';

export const QuestionType = {
  SINGLE: 1,
  SINGLE_WITH_TEXT: 2,
  MULTIPLE: 3,
  MULTIPLE_WITH_TEXT: 4,
  TEXT: 5,
} as const;
export type QuestionType = Values<typeof QuestionType>;

/** In place of the next question, after the last. */
export const NO_MORE_QUESTIONS = -1;
export const LONGEST_ANSWER = 200;

export const isSingleChoice = (type: QuestionType) =>
  type === QuestionType.SINGLE || type === QuestionType.SINGLE_WITH_TEXT;

/** Such a question has one more option, "other". */
export const takesText = (type: QuestionType) => type !== QuestionType.SINGLE && type !== QuestionType.MULTIPLE;
