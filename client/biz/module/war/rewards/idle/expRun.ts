export interface Standing {
  level: number;
  exp: number;
}

/** The experience that a level needs; none for a level without a row. */
type NeedAt = (level: number) => number | undefined;

export const EXP_TICK = 10;
/** How long the bar runs for less than a level, and for more. */
const SHORT_RUN = 500;
const LONG_RUN = 1000;

/** Where the player stood before the gain. */
function startOf(end: Standing, gain: number, needAt: NeedAt): Standing {
  if (end.exp >= gain) return { level: end.level, exp: end.exp - gain };
  for (let level = end.level - 1, rest = gain - end.exp; ; level--) {
    const need = needAt(level);
    if (need === undefined) return { level: end.level, exp: 0 };
    if (need > rest) return { level, exp: need - rest };
    rest -= need;
  }
}

/** What the experience bar shows tick by tick, up to where the gain has brought the player. */
export function expRun(end: Standing, gain: number, needAt: NeedAt): Standing[] {
  const lastNeed = needAt(end.level);
  // At the top level there is nothing to fill.
  if (!lastNeed || gain <= 0) return [end];
  const step = Math.ceil(gain / ((gain < lastNeed ? SHORT_RUN : LONG_RUN) / EXP_TICK));
  const run: Standing[] = [];
  let { level, exp } = startOf(end, gain, needAt);
  do {
    run.push({ level, exp });
    exp += step;
    if (level < end.level && exp >= needAt(level)!) [level, exp] = [level + 1, 0];
  } while (level < end.level || exp < end.exp);
  return [...run, end];
}
