/*
 * Runs a table of target, source and expected result through the merge, and checks on every row
 * that both inputs stay as they were.
 */
import { deepMerge } from './deepMerge';

/**
 * A Date has a prototype of its own below that of plain objects, so it replaces `{ hour: 1 }`
 * whole.
 */
const date = new Date(0);

test.each([
  ['the source wins inside plain objects', { a: { b: 1, c: 2 } }, { a: { b: 3 } }, { a: { b: 3, c: 2 } }],
  ['a list is taken whole', { d: [1, 2] }, { d: [9] }, { d: [9] }],
  [
    'a plain object replaces any other value, and is replaced by it',
    { a: [1], b: {} },
    { a: { x: 1 }, b: 'text' },
    { a: { x: 1 }, b: 'text' },
  ],
  ['a key of one side stays', { a: 1 }, { b: { c: 1 } }, { a: 1, b: { c: 1 } }],
  ['an absent value wins as well', { a: { b: 1 } }, { a: undefined }, { a: undefined }],
  ['dates are values', { at: { hour: 1 } }, { at: date }, { at: date }],
])('%s', (_rule, target, source, merged) => {
  const before = JSON.stringify([target, source]);
  expect(deepMerge(target, source)).toEqual(merged);
  expect(JSON.stringify([target, source])).toBe(before);
});
