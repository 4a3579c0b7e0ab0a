import { errorMonitor } from 'packages/platform/errorMonitor';
import { hasStoreReview } from 'packages/platform/storeReview';
import { BottomSheetService } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import type { RatingTrigger } from './api';
import { RatingSheet } from './RatingSheet';
import { useCanAskForRating } from './useCanAskForRating';

/** Asks once whether the customer likes the app, if anybody may ask them. */
export function useInAppRatingPrompt(trigger: RatingTrigger): void {
  const canAsk = useCanAskForRating(trigger);
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!canAsk || hasAsked.current) return;
    hasAsked.current = true;
    const ask = async () => {
      if (!(await hasStoreReview())) return;
      BottomSheetService.show({ renderContent: ({ close }) => <RatingSheet trigger={trigger} close={close} /> });
    };
    ask().catch((error) =>
      errorMonitor.captureMessage(`Failed to request in-app review: ${error?.message}`, { level: 'error' }),
    );
  }, [canAsk, trigger]);
}
