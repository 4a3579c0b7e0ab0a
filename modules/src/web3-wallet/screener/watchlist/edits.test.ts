/*
 * Checks that withEdits keeps the edited order, drops removed ids and puts unknown ones last.
 */
import { withEdits } from './edits';

test('what was added elsewhere while the list was edited stays in it', () => {
  const edits = { order: ['3', '1', '2'], removed: ['1'] };
  expect(withEdits(['1', '2', '3'], edits)).toEqual(['3', '2']);
  expect(withEdits(['2', '3', '4'], edits)).toEqual(['3', '2', '4']);
});
