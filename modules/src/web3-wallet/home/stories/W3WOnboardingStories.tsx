/*
 * Plays the pages of one story, saves after each page how far the customer has come, and at the
 * end goes to the next story or leaves. The marks in the device's store link it to the row of
 * stories: they give the page to begin with and, once this story is marked as seen, the one that
 * follows.
 */
import { useRoute } from '@react-navigation/native';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { LottieStoriesSlider } from 'modules/shared/stories/LottieStoriesSlider';
import type { RouteParams } from 'packages/navigation';
import { useState } from 'react';
import { firstPage, keptMarks, marksIn, nextStory, saveMark } from './marks';
import { useQueriesOnboardingLotties, useQueryOnboardingStories } from './queries';

/** A story fills the screen, and leads on to the next one. */
export default function W3WOnboardingStories() {
  const { stories: story, isOpened } = useRoute().params as RouteParams['W3WOnboardingStories'];
  const { data: stories = [] } = useQueryOnboardingStories();
  const films = useQueriesOnboardingLotties(story.contents);
  const giveWay = useGiveWay();
  const leave = useGoBackOrHome();
  // Read once, when the story opens: from then on the page itself changes the marks.
  const [first] = useState(() => (isOpened ? 0 : firstPage(story, marksIn(keptMarks()))));

  const finish = () => {
    saveMark(story, { opened: true });
    // The marks are read anew after the save. In a repeat, `nextStory` looks for this story among
    // the seen ones, and finds no successor if it isn't there.
    const next = nextStory(story, stories, marksIn(keptMarks()), isOpened);
    // `isOpened` is passed on unchanged, so a repeat stays among the seen stories and a first look
    // stays in the full list.
    if (next) giveWay('W3WOnboardingStories', { stories: next, isOpened });
    else leave();
  };
  return (
    <LottieStoriesSlider
      initialPage={first}
      lottieQueryData={films}
      onNextPage={(page, isLastPage) => saveMark(story, { lastOpenedIndex: page, ...(isLastPage && { opened: true }) })}
      onFinish={finish}
    />
  );
}
