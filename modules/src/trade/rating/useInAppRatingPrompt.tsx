/*
 * Registers a reminder with the prompt service that opens the rating sheet when the customer may
 * be asked. `useCanAskForRating` decides whether the question is due; where store review is
 * missing or the check for it fails, the sheet does not open.
 */
import { errorMonitor } from 'packages/platform/errorMonitor';
import { hasStoreReview } from 'packages/platform/storeReview';
import { usePrompt } from 'packages/prompts';
import { BottomSheetService } from 'packages/tessel-ui';
import { useState } from 'react';
import type { RatingTrigger } from './api';
import { RatingSheet } from './RatingSheet';
import { useCanAskForRating } from './useCanAskForRating';

/** Asks once whether the customer likes the app, if anybody may ask them. */
export function useInAppRatingPrompt(trigger: RatingTrigger): void {
  const canAsk = useCanAskForRating(trigger);
  const [hasAsked, setHasAsked] = useState(false);

  usePrompt({
    kind: 'reminder',
    isDue: canAsk && !hasAsked,
    open: async () => {
      // Set before the first await, so the prompt stops being due while the check and the sheet
      // are still under way. A failed check is not repeated by this mount either.
      setHasAsked(true);
      try {
        if (!(await hasStoreReview())) return;
      } catch (error) {
        const reason = error instanceof Error ? error.message : error;
        errorMonitor.captureMessage(`Failed to request in-app review: ${reason}`, { level: 'error' });
        return;
      }
      await BottomSheetService.show({
        renderContent: ({ close }) => <RatingSheet trigger={trigger} close={close} />,
      });
    },
  });
}
