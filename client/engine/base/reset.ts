const endings: (() => void)[] = [];
const resets: (() => void)[] = [];

/** What ends while everything else still works, as views do, which say goodbye to all that they used. */
export function beforeReset(end: () => void): void {
  endings.push(end);
}

/** Whoever holds static state says here how to put it back, since tests share their modules. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** The latest first, since they stand on the earlier ones. */
export function resetAll(): void {
  for (const step of [...endings, ...resets.toReversed()]) step();
}
