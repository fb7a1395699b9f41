import { tour } from '../../../../ui/view/tour';

/** The second digit of a hero's id is its camp. */
const lineUp = (...camps: number[]) => [camps.map((camp) => ({ dataId: 2040105 + camp * 100_000 }))];

export default tour({
  account: 'middle',
  args: lineUp(1, 1, 2, 2, 2, 5),
  states: { mixed: { args: lineUp(1, 2, 3, 5, 6) } },
});
