/*
 * Joins three conditions into one flag, and an effect shows the sheet when that flag turns true.
 */
import { useQueryHasSeenKYCReverification } from 'modules/identity/public';
import { BottomSheetService } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { useIsActiveFocused } from '../controls/useIsActiveFocused';
import { DarkModeBottomSheetContent } from './DarkModeBottomSheetContent';
import { useBottomSheetTheme } from './ThemeBottomSheetProvider';
import { useIsDarkModePromptDue } from './useIsDarkModePromptDue';

/** Offers the dark theme once, on the first night that finds the customer on the calling screen with nothing else due. */
export function useDarkModeBottomSheet(): void {
  const { handleCloseBottomSheet } = useBottomSheetTheme();
  const isFirstNight = useIsDarkModePromptDue();
  const isLookedAt = useIsActiveFocused();
  const { data: hasSeenReverification } = useQueryHasSeenKYCReverification();

  // Comparing with `true` holds the offer back while the query has no data yet, since undefined
  // would say nothing about what the customer has seen.
  const isDue = isFirstNight && isLookedAt && hasSeenReverification === true;

  useEffect(() => {
    if (!isDue) return;
    void BottomSheetService.show({
      onCancelCallback: handleCloseBottomSheet,
      renderContent: ({ close }) => (
        <DarkModeBottomSheetContent
          close={() => {
            // handleCloseBottomSheet has to run on both ways out, by cancelling and by the
            // content's own close, so it is called here as well, before the sheet goes.
            handleCloseBottomSheet();
            close();
          }}
        />
      ),
    });
  }, [isDue, handleCloseBottomSheet]);
}
