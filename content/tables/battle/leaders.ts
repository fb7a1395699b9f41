import { formId, heroLines } from '../hero/heroLines';
import { curveAt } from './curve';

/** A great hero in the form that suits a player level. Numbers that follow each other give heroes of other camps. */
export function leaderAt(level: number, number: number): number {
  const { star } = curveAt(level);
  const lines = heroLines.filter((line) => line.rank >= 4 && line.stars[0]! <= star && star <= line.top);
  // Neighbours in the table are of one camp.
  const line = lines[(number * 13) % lines.length]!;
  return formId(line, line.stars.findLast((first) => first <= star)!);
}
