const resets: (() => void)[] = [];

/** Whoever holds static state says here how to put it back, since tests share their modules. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

export function resetAll(): void {
  for (const reset of resets) reset();
}
