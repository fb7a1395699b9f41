/*
 * Pins down the edge cases of the general functions, reached through `Utils` as callers reach
 * them. Tables of input and expected text cover formatting and durations; the other tests work on
 * small objects of their own, often in steps where a later expectation depends on an earlier
 * write. The page address is the one global that is replaced.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Handler } from '../../engine/base/handler';
import { Utils } from './Utils';

// Takes the stubbed `location` away again, so that no later test sees a page.
afterEach(() => vi.unstubAllGlobals());

describe('texts', () => {
  // Each row holds the arguments of `format`, then the result. Only a one-digit {0} switches to
  // filling by position, so {10} alone stays, yet beside {0} it is filled with 10. 1.005 gives
  // 1.00 because its binary value lies just below.
  test.each([
    [['第%d次', 3.7], '第3次'],
    [['%d%%', 5], '5%%'],
    [['{0}/{1}', 4], '4/{1}'],
    [['{10}', ...Array(11).keys()], '{10}'],
    [['{0}{10}', ...Array(11).keys()], '010'],
    [['%s胜%2f', '甲', 1.005, '多'], '甲胜1.00'],
    [['%s和%s', '甲'], '甲和%s'],
    [['%d'], '%d'],
  ] as [[string, ...unknown[]], string][])('format %j', (args, text) => {
    expect(Utils.string.format(...args)).toBe(text);
  });

  // In the second row the outer pair seems to match, but the first tag inside it is a closing one,
  // so these are two pairs side by side and the text stays whole. In the third an opening tag
  // comes first, so the outer pair is real.
  test.each([
    ['<p>公告<b>一</b></p>', '公告<b>一</b>'],
    ['<p>一</p><p>二</p>', '<p>一</p><p>二</p>'],
    ['<p><p>一</p><p>二</p></p>', '<p>一</p><p>二</p>'],
    ['<p class="a">一</p>', '<p class="a">一</p>'],
    ['', ''],
  ])('the content of %j', (text, content) => {
    expect(Utils.string.parseInnerHTML(text)).toBe(content);
  });
});

test('removing places hands the elements back from the end', () => {
  const list = ['a', 'b', 'c', 'd'];
  const places = [3, 1];
  expect(Utils.array.removeIndices(list, places)).toEqual(['d', 'b']);
  // The given places come back sorted. Taking place 3 before place 1 keeps the lower one valid.
  expect([list, places]).toEqual([
    ['a', 'c'],
    [1, 3],
  ]);
  const numbers: unknown[] = [1, '2', 2];
  expect(Utils.array.removeObject(numbers, '2')).toBe(true);
  // The number 2 goes, not the text '2': both have the same value, and the last one is removed.
  expect(numbers).toEqual([1, '2']);
  expect(Utils.array.rmArrayValues(['a', 'b', 'c'], ['c', 'x', 'a'])).toEqual(['c', 'a']);
});

// Columns after the seconds: `time2Str`, `time2Str2`, `time2Str2Ex`, `time2Str3`. Half a second
// leaves no whole one, so the last three give their common zero text.
test.each([
  [59, '00:59', '00:00:59', '0分59秒', '1小时'],
  [3725.9, '62:05', '01:02:05', '1小时2分', '01小时'],
  [90061, '1501:01', '1天01:01:01', '1天1小时', '1天01小时'],
  [0.5, '00:00', '00:00:00', '00:00:00', '00:00:00'],
  [-1, '', '00:00:00', '00:00:00', '00:00:00'],
])('%f seconds', (seconds, ...texts) => {
  const { time2Str, time2Str2, time2Str2Ex, time2Str3 } = Utils.time;
  expect([time2Str, time2Str2, time2Str2Ex, time2Str3].map((write) => write(seconds))).toEqual(texts);
});

test('page parameters are typed, and each caller has a copy of its own', () => {
  // This null is not remembered, so the address stubbed next is still read.
  expect(Utils.env.getUrlParam()).toBeNull();
  // The host stays a text because it contains an IP, `a` keeps only what stands before its second
  // equals sign, `oldcity` has none and is dropped, and 12ab is read as 12.
  vi.stubGlobal('location', { href: 'http://x/?host=10.0.0.1:81&release=dev&debug=1&a=b=c&oldcity&n=12ab' });
  const params = { host: '10.0.0.1:81', release: 'dev', debug: 1, a: 'b', n: 12 };
  const first = Utils.env.getUrlParam()!;
  expect(first).toEqual(params);
  first.debug = 2;
  expect(Utils.env.getUrlParam()).toEqual(params);
});

test('every form of callback runs with its bound arguments first', () => {
  const calls: unknown[] = [];
  const owner = {};
  function func(this: unknown, ...args: unknown[]) {
    calls.push([this, ...args]);
  }
  const { applyFunc } = Utils.function;
  applyFunc(func, owner, [2]);
  // With a null owner the record's own `thisObj` is used.
  applyFunc({ func, thisObj: owner, args: [1] }, null, [2]);
  applyFunc({ func, thisObj: owner, args: [1] });
  applyFunc(new Handler(owner, func, [1]), null, [2]);
  expect(calls).toEqual([
    [owner, 2],
    [owner, 1, 2],
    [owner, 1],
    [owner, 1, 2],
  ]);
  expect(applyFunc(null)).toBeNull();
});

describe('objects', () => {
  test('renaming reads fields and takes constants', () => {
    // New name to old name. Two names may read `roleid`, since old fields are deleted only at the
    // end; `rolelevel` survives because it is also a new name; 0 names no field and is taken as
    // the value.
    const names = { roleId: 'roleid', openId: 'roleid', rolelevel: 'rolelevel', gender: 0 };
    expect(Utils.object.renameProp({ roleid: 7, rolelevel: 3, gender: '无' }, names)).toEqual({
      roleId: 7,
      openId: 7,
      rolelevel: 3,
      gender: 0,
    });
  });

  test('an accessor can be wrapped several times on one object', () => {
    class Thing {
      writes = 0;
      #x = 1;
      get x() {
        return this.#x;
      }
      set x(value: number) {
        this.writes++;
        this.#x = value;
      }
    }
    const thing = new Thing();
    Utils.object.overrideProp(thing, 'x', { get: (value) => value + 10 });
    Utils.object.overrideProp(thing, 'x', { set: (value, write) => write(value * 2) });
    thing.x = 11;
    // The getter shows 1 + 10 = 11, so writing 11 counts as no change and never reaches the
    // setter.
    expect([thing.x, thing.writes]).toEqual([11, 0]);
    thing.x = 3;
    // 3 is doubled to 6 by the outer wrapper and stored once; reading adds 10. The class itself is
    // untouched, so a new Thing still shows 1.
    expect([thing.x, thing.writes, new Thing().x]).toEqual([16, 1, 1]);
    expect(Utils.object.overrideProp(thing, 'writes', {})).toBeNull();
  });

  test('a bound record shows through its owner', () => {
    class Info {
      hp: number | null = 5;
      name = 'info';
      hit() {
        return this.hp!--;
      }
    }
    @Utils.object.bindObj('info')
    class Fighter {
      info = new Info();
      name = 'fighter';
      hp = 1;
      own = 2;
    }
    const fighter = new Fighter();
    // `hit` is found through the record's class but runs with the fighter as `this`; its write to
    // `hp` still lands in the record, 5 to 4.
    (fighter as unknown as Info).hit();
    expect([fighter.hp, fighter.name, fighter.own, Fighter.name]).toEqual([4, 'info', 2, 'Fighter']);
    fighter.hp = 9;
    fighter.own = 3;
    expect([fighter.info.hp, 'own' in fighter.info]).toEqual([9, false]);
    fighter.info = new Info();
    fighter.info.hp = null;
    // A null in the record lets the fighter's own first value, 1, show again, while `own` was
    // never in a record and keeps 3.
    expect([fighter.hp, fighter.own]).toEqual([1, 3]);
  });

  test('a bound record also shows the keys that it gains later', () => {
    class Body {
      get speed() {
        return 1;
      }
    }
    @Utils.object.bindObj('info')
    class Fighter extends Body {
      info: Record<string, number> = {};
      hp = 1;
      declare rage: number;
      declare shield: number;
    }
    const [fighter, other] = [new Fighter(), new Fighter()];
    // No record has `shield` yet, so the 1 stays with the fighter until the record gains the key
    // and its 7 wins.
    fighter.shield = 1;
    Object.assign(fighter.info, { rage: 0, hp: 5, speed: 6, shield: 7 });
    // 0 is a value and shows; only null and undefined fall through. `speed` of the record beats
    // the inherited getter.
    expect([fighter.rage, fighter.hp, fighter.speed, fighter.shield]).toEqual([0, 5, 6, 7]);
    fighter.rage = 50;
    expect([fighter.info.rage, other.rage, other.speed, other instanceof Body]).toEqual([50, undefined, 1, true]);
  });

  test('frozen rows are copied before a change', () => {
    const row = Utils.object.deepFreeze({ id: 1, cost: [{ type: 2 }] });
    // The freeze reaches the nested array too, so the push throws.
    expect(() => row.cost.push({ type: 3 })).toThrow();
    const copy = Utils.object.makeObjEditable(row);
    copy.cost[0]!.type = 3;
    expect([row.cost[0]!.type, Utils.object.makeObjEditable(copy)]).toEqual([2, copy]);
  });
});
