const resets: (() => void)[] = [];

/** Whoever holds static state says here how to put it back, since tests share their modules. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** The latest first, since they stand on the earlier ones. */
export function resetAll(): void {
  for (const reset of resets.toReversed()) reset();
}
