import { onReset } from '../../engine/base/reset';
import { storage } from '../../engine/loading/storage';
import { getClsName } from '../utils/object';

const KEY = 'orln-temp';

let known: Record<string, true> | undefined;
onReset(() => {
  known = undefined;
});

function read(): Record<string, true> {
  try {
    return JSON.parse(storage.get(KEY) ?? '{}')?.invalidObj ?? {};
  } catch {
    return {};
  }
}

/** Logs a class whose dead instances still listen: once on each device, since it would happen with every event. */
export function reportDeadListener(target: unknown): void {
  known ??= read();
  const name = getClsName((target as object).constructor) || ((target as { name?: string }).name ?? '');
  if (known[name]) return;
  known[name] = true;
  storage.set(KEY, JSON.stringify({ invalidObj: known }));
  console.error('[err]', { msg: '自定义事件派发--无效对象', data: name });
}
