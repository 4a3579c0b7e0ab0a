import { useQueryHasSeenKYCReverification } from 'modules/identity/public';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { DarkModeBottomSheetContent } from 'modules/shared/theme/DarkModeBottomSheetContent';
import { useBottomSheetTheme } from 'modules/shared/theme/ThemeBottomSheetProvider';
import { useIsDarkModePromptDue } from 'modules/shared/theme/useIsDarkModePromptDue';
import { BottomSheetService } from 'packages/tessel-ui';
import { useEffect } from 'react';

/** Offers the dark theme once, on the first night that finds the customer on the calling screen with nothing else due. */
export function useDarkModeBottomSheet(): void {
  const { handleCloseBottomSheet } = useBottomSheetTheme();
  const isFirstNight = useIsDarkModePromptDue();
  const isLookedAt = useIsActiveFocused();
  const { data: hasSeenReverification } = useQueryHasSeenKYCReverification();

  const isDue = isFirstNight && isLookedAt && hasSeenReverification === true;

  useEffect(() => {
    if (!isDue) return;
    void BottomSheetService.show({
      onCancelCallback: handleCloseBottomSheet,
      renderContent: ({ close }) => (
        <DarkModeBottomSheetContent
          close={() => {
            handleCloseBottomSheet();
            close();
          }}
        />
      ),
    });
  }, [isDue, handleCloseBottomSheet]);
}
