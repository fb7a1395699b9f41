/**
 * Turns an error's stack text into a headline and a list of frames with numeric positions.
 */
interface StackFrame {
  method: string;
  /** The script's address. */
  cls: string;
  line: number;
  col: number;
}

/** Takes an error apart for a report. */
export function readError(error: Error): { message: string; formatStack: StackFrame[] } {
  const lines = (error.stack ?? '').split('\n').map((line) => line.trim());
  // "at run (a.js:10:5)" gives run, a.js, 10 and 5; without brackets the method stays empty, and
  // missing numbers become 0.
  const formatStack = lines
    .map((line) => /^at (?:(.+?) \()?(.*?)(?::(\d+))?(?::(\d+))?\)?$/.exec(line))
    .filter((match) => match !== null)
    .map(([, method = '', cls = '', line, col]) => ({ method, cls, line: Number(line ?? 0), col: Number(col ?? 0) }));
  return { message: lines.find((line) => /^\w*Error:/.test(line)) ?? error.message, formatStack };
}
