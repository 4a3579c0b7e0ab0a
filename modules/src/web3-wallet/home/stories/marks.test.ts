/*
 * Checks the marks of stories against the real key-value functions: where a story resumes, how the
 * list is sorted and which story follows. The second test builds on what the first has stored, so
 * their order matters.
 */
import type { W3WStory } from 'modules/web3-wallet/core/public';
import { firstPage, inOrder, keptMarks, marksIn, nextStory, saveMark } from './marks';

const stories = [1, 2, 3].map(
  (order): W3WStory => ({
    id: `story-${order}`,
    order,
    title: '',
    icon: { url: '' },
    contents: Array.from({ length: 5 }, () => ({ url: '' })),
  }),
);
/**
 * Each has five pages, so the last page has index 4.
 */
const [first, second, third] = stories as [W3WStory, W3WStory, W3WStory];
const marks = () => marksIn(keptMarks());

test('a story goes on where it was left, and moves to the end once it was seen', () => {
  expect(inOrder(stories, marks())).toEqual(stories);
  saveMark(second, { lastOpenedIndex: 0 });
  expect(firstPage(second, marks())).toBe(0);
  // Page 2 was the last one shown, so the story resumes at 3; index 0 above counts as only begun.
  saveMark(second, { lastOpenedIndex: 2 });
  expect(firstPage(second, marks())).toBe(3);
  saveMark(second, { lastOpenedIndex: 4, opened: true });
  expect(firstPage(second, marks())).toBe(0);
  expect(inOrder(stories, marks())).toEqual([first, third, second]);
});

test('a new story leads through the list, an old one through those that are known', () => {
  expect(nextStory(first, stories, marks(), false)).toBe(second);
  expect(nextStory(third, stories, marks(), false)).toBeUndefined();
  // The second story is still marked as seen from the test before, and is the only one: nothing
  // follows it until the third is marked too.
  expect(nextStory(second, stories, marks(), true)).toBeUndefined();
  saveMark(third, { opened: true });
  expect(nextStory(second, stories, marks(), true)).toBe(third);
});

test('what another version has left there is no reason to fail', () => {
  for (const odd of ['', '[1]', '{"1":null}', 'true']) expect(marksIn(odd)).toEqual({});
});
