/*
 * Checks how an event source calls its listeners: their order, their arguments, changes made while
 * an event runs, and faults. Each test builds a fresh source whose listeners write to one shared
 * list, so that list shows the exact order of calls.
 */
import { expect, test } from 'vitest';
import { EventSource } from './events';
import { onFault } from './guard';

/** A source whose listeners write down what they heard. */
function hearing() {
  const heard: string[] = [];
  const source = new EventSource();
  const ear = (name: string, then = () => {}) => {
    const owner = {
      hear(...all: unknown[]) {
        heard.push([name, ...all].join(' '));
        then();
      },
    };
    source.on('e', owner, owner.hear);
    return owner;
  };
  return { heard, source, ear };
}

test('runs listeners in order of registration, on their owners, bound arguments before the payload', () => {
  const { heard, source, ear } = hearing();
  ear('a');
  const b = ear('b');
  ear('c');
  // The same owner and method again only renews the arguments, so b keeps its place between a and
  // c.
  source.on('e', b, b.hear, [1, 2]);
  expect(source.event('e', 'x')).toBe(true);
  expect(heard).toEqual(['a x', 'b 1 2 x', 'c x']);
  expect(source.event('f')).toBe(false);
});

test('listeners may come and go while an event runs', () => {
  const { heard, source, ear } = hearing();
  ear('a', () => {
    // `c` is declared further down but is set before the first event runs.
    source.offAllCaller(c);
    if (heard.length === 1) ear('late');
  });
  source.once('e', heard, function () {
    this.push('once');
    // Raised again from inside, it is not called twice.
    source.event('e');
  });
  const c = ear('c');
  ear('d');
  source.event('e');
  // The outer event skips c, already removed, and late, added after it began. The inner one began
  // later, so it hears a, d and late before the outer one goes on to d.
  expect(heard).toEqual(['a', 'once', 'a', 'd', 'late', 'd']);
});

test('a listener that throws is told with its event and owner, and the others still hear', () => {
  const { heard, source, ear } = hearing();
  const faults: unknown[] = [];
  onFault((...fault) => faults.push(fault));
  const broken = ear('a', () => {
    throw new Error('broken');
  });
  ear('b');
  source.event('e');
  expect(heard).toEqual(['a', 'b']);
  expect(faults).toEqual([['e', broken, new Error('broken')]]);
});
