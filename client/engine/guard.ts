type Report = (place: string, owner: unknown, error: unknown) => void;

let report: Report = (place, owner, error) => console.error(`[${place}]`, owner, error);

/** Whoever has a better log than the console takes the reports over. */
export function onFault(to: Report): void {
  report = to;
}

/** Runs code that is not the engine's own: a fault is told with its place and owner, and the update goes on. */
export function guard<R>(place: string, owner: unknown, run: () => R): R | undefined {
  try {
    return run();
  } catch (error) {
    report(place, owner, error);
    return undefined;
  }
}
