/** The threshold that the bar measures against: the next one up, or the highest. The rows are in falling order. */
export function damageGoal(rows: readonly { condition: number }[], damage: number): number {
  const passed = rows.findIndex(({ condition }) => damage > condition);
  return (passed < 0 ? rows.at(-1) : rows[Math.max(passed - 1, 0)])?.condition ?? 0;
}
