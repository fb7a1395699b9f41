// biome-ignore lint/suspicious/noExplicitAny: TypeScript wants exactly this of a class that is extended here
type AnyClass = new (...args: any[]) => any;
type Fields = Record<string, unknown>;

const records = new WeakMap<object, Fields | undefined>();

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
        const hold = (record: Fields | undefined) => {
          records.set(self, record);
          // What the instance keeps to itself stays a plain field, which is quicker.
          const own = Object.keys(self).filter((key) => !key.startsWith('_'));
          for (const key of [...Object.keys(record ?? {}), ...own]) if (key !== field) bind(self, key);
        };
        hold(self[field] as Fields | undefined);
        Object.defineProperty(self, field, {
          configurable: true,
          enumerable: true,
          get: () => records.get(self),
          set: hold,
        });
      }
    };
    Object.setPrototypeOf(Bound.prototype, new Proxy(Object.create(target.prototype), laterKeys));
    Object.defineProperty(Bound, 'name', { value: target.name });
    return Bound;
  };
}

/**
 * Answers for the keys that nobody knew when the record was given. It stands among the prototypes, not around the
 * instance: timers and listeners know their owner by identity, also those that its constructor has set.
 */
const laterKeys: ProxyHandler<object> = {
  get(inherited, key: string, self: Fields) {
    const record = records.get(self);
    const shown = record && (Object.hasOwn(record, key) || !(key in inherited)) ? record[key] : undefined;
    return shown ?? Reflect.get(inherited, key, self);
  },
  set(inherited, key: string, value, self: Fields) {
    const record = records.get(self);
    if (record && Object.hasOwn(record, key)) return Reflect.set(record, key, value);
    if (!records.has(self) || key in inherited) return Reflect.set(inherited, key, value, self);
    bind(self, key);
    return Reflect.set(self, key, value);
  },
};

const bound = Symbol('bound');

/** Wraps one property of the instance; what it was before answers where the record has nothing. */
function bind(self: Fields, key: string): void {
  const before = Object.getOwnPropertyDescriptor(self, key);
  if (before?.get && bound in before.get) return;
  let own = before && 'value' in before ? before.value : undefined;
  const inherited = !before && key in self;
  const get = () => {
    const value = records.get(self)?.[key];
    if (value !== undefined && value !== null) return value;
    if (before?.get) return before.get.call(self);
    return inherited ? Reflect.get(Object.getPrototypeOf(self), key, self) : own;
  };
  const set = (value: unknown) => {
    const target = records.get(self);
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
