/** A copy by way of JSON: functions and fields without value are dropped. */
export function deepClone<T>(value: T): T {
  return value === undefined ? value : JSON.parse(JSON.stringify(value));
}

/** Makes an object and all that hangs on it unchangeable. What is frozen already is taken to be so all through. */
export function deepFreeze<T>(object: T): T {
  if (Object.isFrozen(object)) return object;
  Object.freeze(object);
  for (const key of Reflect.ownKeys(object as object)) deepFreeze((object as Record<PropertyKey, unknown>)[key]);
  return object;
}

/** Rows of tables are frozen and shared: whoever wants to write into one takes this copy. */
export function makeObjEditable<T>(object: T): T {
  return Object.isFrozen(object) ? deepClone(object) : object;
}

interface Lifetime {
  destroyed?: boolean;
  inPool?: boolean;
  __InPool?: boolean;
}

/** False for what is missing, destroyed or parked in a pool: test it before acting on an owner later. */
export function isObjValid(object: unknown): boolean {
  if (!object) return false;
  const { destroyed, inPool, __InPool } = object as Lifetime;
  return !(Object.hasOwn(object, '$_GID') && destroyed) && !inPool && !__InPool;
}

type Named = { name?: string; __clsName?: string };

/** A short label for log lines. */
export function objInfo(object: unknown): string {
  if (typeof object === 'function') return object.name;
  if (!object || !Object.hasOwn(object, '$_GID')) return (object as object | undefined)?.constructor?.name ?? '';
  const node = object as { $_GID: number; name?: string; destroyed?: boolean };
  return `${node.name || node.constructor.name}|${node.$_GID}|${node.destroyed ?? false}`;
}

/** The name under which a view class is registered, else the class's own. */
export function getClsName(of: Named): string {
  return of.__clsName ?? of.name ?? '';
}

function findAccessor(object: object, property: string): PropertyDescriptor | undefined {
  for (let holder: object | null = object; holder; holder = Object.getPrototypeOf(holder)) {
    const found = Object.getOwnPropertyDescriptor(holder, property);
    if (found) return found.get || found.set ? found : undefined;
  }
  return undefined;
}

interface Override<T> {
  get?(value: T): T;
  /** Replaces the writing; `write` is the wrapped setter. */
  set?(value: T, write: (value: T) => void): void;
}

/** Wraps an accessor of one object, also several times over. Null when there is no such accessor. */
export function overrideProp<O extends object, K extends string & keyof O>(
  object: O,
  property: K,
  { get, set }: Override<O[K]>,
): O | null {
  const wrapped = findAccessor(object, property);
  if (!wrapped) return null;
  const write = (value: O[K]) => wrapped.set?.call(object, value);
  Object.defineProperty(object, property, {
    configurable: true,
    enumerable: true,
    get() {
      const value = wrapped.get?.call(object);
      return get ? get(value) : value;
    },
    set(value: O[K]) {
      if (value === object[property]) return;
      if (set) set(value, write);
      else write(value);
    },
  });
  return object;
}

/** Renames fields by a map of new name to old name; a value that names no field is taken as it is. */
export function renameProp(
  object: Record<string, unknown> | null | undefined,
  names: Readonly<Record<string, unknown>>,
): Record<string, unknown> | null {
  if (!object || Object.keys(object).length === 0) return null;
  const old = new Set<string>();
  for (const [name, from] of Object.entries(names)) {
    if (typeof from === 'string' && from in object) {
      object[name] = object[from];
      old.add(from);
    } else {
      object[name] = from;
    }
  }
  for (const name of old) if (!Object.hasOwn(names, name)) delete object[name];
  return object;
}

/** Empties an object that others hold on to. */
export function clearObj<T>(object: T): T | undefined {
  if (!object || typeof object !== 'object') return undefined;
  for (const key in object) delete object[key];
  return object;
}

export { bindObj } from './bindObj';
