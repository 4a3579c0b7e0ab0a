import { LottieStoriesSlider } from 'modules/shared/stories/LottieStoriesSlider';
import { useQueriesDCAOnboardingLotties } from './useQueriesDCAOnboardingLotties';

/** What recurring buy is, in four short films. */
export default function DCAOnboardingScreen() {
  return <LottieStoriesSlider lottieQueryData={useQueriesDCAOnboardingLotties()} />;
}
