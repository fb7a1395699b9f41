// biome-ignore lint/suspicious/noExplicitAny: TypeScript wants exactly this of a class that is extended here
type AnyClass = new (...args: any[]) => any;
type Fields = Record<string, unknown>;

/**
 * Class decorator: instances show the fields of the record in the named field as their own. A value of the record
 * wins over the instance's, and writing goes to the record where it has the field. Members that the record inherits
 * fill only what the instance lacks.
 */
export function bindObj(field: string) {
  return <C extends AnyClass>(target: C): C => {
    const Bound = class extends target {
      // biome-ignore lint/suspicious/noExplicitAny: as above
      constructor(...args: any[]) {
        super(...args);
        const self = this as unknown as Fields;
        let record = self[field] as Fields | undefined;
        const show = () => {
          for (const key of shownKeys(self, record)) bind(self, key, () => record);
        };
        Object.defineProperty(self, field, {
          configurable: true,
          enumerable: true,
          get: () => record,
          set(value: Fields | undefined) {
            record = value;
            show();
          },
        });
        show();
      }
    };
    Object.defineProperty(Bound, 'name', { value: target.name });
    return Bound;
  };
}

const bound = Symbol('bound');

function shownKeys(self: Fields, record: Fields | undefined): string[] {
  const keys = Object.keys(record ?? {});
  let holder = record && Object.getPrototypeOf(record);
  for (; holder && holder !== Object.prototype; holder = Object.getPrototypeOf(holder)) {
    keys.push(...Object.getOwnPropertyNames(holder).filter((key) => !(key in self)));
  }
  return keys;
}

/** Wraps one property of the instance; what it was before answers where the record has nothing. */
function bind(self: Fields, key: string, record: () => Fields | undefined): void {
  const before = Object.getOwnPropertyDescriptor(self, key);
  if (before?.get && bound in before.get) return;
  let own = before && 'value' in before ? before.value : undefined;
  const inherited = !before && key in self;
  const get = () => {
    const value = record()?.[key];
    if (value !== undefined && value !== null) return value;
    if (before?.get) return before.get.call(self);
    return inherited ? Reflect.get(Object.getPrototypeOf(self), key, self) : own;
  };
  const set = (value: unknown) => {
    const target = record();
    if (target && Object.hasOwn(target, key)) target[key] = value;
    else if (before?.set) before.set.call(self, value);
    else if (inherited) Reflect.set(Object.getPrototypeOf(self), key, value, self);
    else own = value;
  };
  Object.defineProperty(self, key, {
    configurable: true,
    enumerable: true,
    get: Object.assign(get, { [bound]: true }),
    set,
  });
}
