/*
 * Feeds odd and proper answers to `toForm` with one fixed form and compares what is left of them.
 */
import { toForm } from './form';

test.each([
  ['a page of HTML', '<html>', []],
  ['a record in place of the list', {}, []],
  ['entries that are none', [null, 'x', []], []],
  ['a bare entry', [{}], [{ type: { name: undefined }, order: undefined, pages: [] }]],
  [
    'odd members',
    [{ type: null, order: '1', pages: { name: 'HOME' } }],
    [{ type: { name: undefined }, order: undefined, pages: [] }],
  ],
  [
    'what was expected, and more',
    [{ type: { name: 7, id: 1 }, order: 1, pages: ['HOME', null, 'EARN'], active: true }],
    [{ type: { name: '7' }, order: 1, pages: ['HOME', 'EARN'] }],
  ],
])('reads %s without a surprise', (_name, answer, read) => {
  // `toEqual` takes an undefined member for a missing one, so these rows can't tell the two apart.
  expect(toForm([{ type: { name: 'text' }, order: 'number', pages: ['text'] }], answer)).toEqual(read);
});
