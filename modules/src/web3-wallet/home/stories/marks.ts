import type { W3WStory } from 'modules/web3-wallet/core/public';
import { flag, mapOf, maybe, number, readerOf, text } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';

// Both belong to the device: who has seen a story here needn't see it again after a log-out.
const K_STORAGE_WEB3_LIST_OPENED_ONBOARDING_STORIES_BY_ORDER = 'WEB3_LIST_OPENED_ONBOARDING_STORIES_BY_ORDER';
const K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_STORIES = 'WEB3_HAS_CLOSED_ONBOARDING_STORIES';

/** How far somebody has come. */
const mark = {
  id: text,
  /** True once somebody has seen the story to its end. */
  opened: flag,
  lastOpenedIndex: maybe(number),
};
type Mark = { id: string; opened: boolean; lastOpenedIndex?: number };
/** One mark for each story, by its `order`. */
type Marks = Record<string, Mark>;

const readMarks = readerOf(mapOf(mark));

export const keptMarks = () => defaultKVStore.getString(K_STORAGE_WEB3_LIST_OPENED_ONBOARDING_STORIES_BY_ORDER) ?? '{}';

export function marksIn(kept: string): Marks {
  try {
    return readMarks(JSON.parse(kept)) ?? {};
  } catch {
    return {};
  }
}

export function saveMark({ id, order }: W3WStory, change: Partial<Mark>): void {
  const marks = marksIn(keptMarks());
  const next = { ...marks, [order]: { opened: false, ...marks[order], id, ...change } };
  defaultKVStore.set(K_STORAGE_WEB3_LIST_OPENED_ONBOARDING_STORIES_BY_ORDER, JSON.stringify(next));
}

export const areStoriesHidden = () => defaultKVStore.getBoolean(K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_STORIES) === true;
export const hideStories = () => defaultKVStore.set(K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_STORIES, true);

export const isSeen = ({ order }: W3WStory, marks: Marks) => marks[order]?.opened === true;

/** What is new comes first. */
export const inOrder = (stories: W3WStory[], marks: Marks) => [
  ...stories.filter((story) => !isSeen(story, marks)),
  ...stories.filter((story) => isSeen(story, marks)),
];

/** Goes on after the last page that was shown. One that was only begun, or seen to its end, starts anew. */
export function firstPage({ order, contents }: W3WStory, marks: Marks): number {
  const { opened = false, lastOpenedIndex = 0 } = marks[order] ?? {};
  const next = lastOpenedIndex + 1;
  return opened || lastOpenedIndex < 1 || next >= contents.length ? 0 : next;
}

/** Who looks at an old story again is led through the others that they know, everybody else through the list. */
export function nextStory(story: W3WStory, stories: W3WStory[], marks: Marks, isOpened: boolean): W3WStory | undefined {
  const way = isOpened
    ? stories.filter((each) => isSeen(each, marks)).sort((one, other) => one.order - other.order)
    : stories;
  const place = way.findIndex(({ id }) => id === story.id);
  return place < 0 && isOpened ? undefined : way[place + 1];
}
