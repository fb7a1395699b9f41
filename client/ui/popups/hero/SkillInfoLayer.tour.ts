/*
 * Opens skills with hero and levels, and one by id alone.
 */
import { tour } from '../../view/tour';

export default tour({
  account: 'rich',
  args: [[2140111, 2140105, 5, 1, true]],
  states: { top: { args: [[2140144, 2140110, 14, 5, true]] }, book: { args: [[5000101]] } },
});
