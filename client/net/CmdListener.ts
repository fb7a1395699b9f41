import { isObjValid, objInfo } from '../core/utils/object';
import { call } from '../engine/base/guard';

// biome-ignore lint/suspicious/noExplicitAny: runs on whatever target registered it
export type CmdCallback = (this: any, data: Uint8Array, cmd: number) => unknown;

/** How many records each target has, so that closing a view that never listened costs nothing. */
const counts = new WeakMap<object, number>();

/** One target that waits for one command. */
export class CmdListener {
  private _cmd = 0;
  private _target: object | null = null;
  private _callBack: CmdCallback | null = null;
  private _once = false;

  /** Always a fresh one: a pooled one could come back into the list during the walk that released it. */
  static getOne(cmd: number, target: object, callback: CmdCallback, once = false): CmdListener | null {
    if (!cmd || !callback) return null;
    const record = new CmdListener();
    record._cmd = cmd;
    record._target = target;
    record._callBack = callback;
    record._once = once;
    counts.set(target, CmdListener.count(target) + 1);
    return record;
  }

  static count(target: object): number {
    return counts.get(target) ?? 0;
  }

  getCmd(): number {
    return this._cmd;
  }
  getTarget(): object | null {
    return this._target;
  }
  getCallBack(): CmdCallback | null {
    return this._callBack;
  }
  getOnce(): boolean {
    return this._once;
  }

  /** False when there is nobody left to call. */
  excute(data: Uint8Array, cmd: number): boolean {
    const { _target: target, _callBack: callback } = this;
    if (target && !isObjValid(target)) {
      console.warn('[cmdObj]', '命令的执行对象无效', objInfo(target), target);
      return false;
    }
    if (!callback) return false;
    call(`command ${cmd.toString(16)}`, target, callback, [data, cmd]);
    return true;
  }

  recover(): void {
    if (this._target) counts.set(this._target, CmdListener.count(this._target) - 1);
    this._cmd = 0;
    this._target = null;
    this._callBack = null;
    this._once = false;
  }
}
