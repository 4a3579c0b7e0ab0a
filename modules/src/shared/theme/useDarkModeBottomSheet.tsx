import { useQueryHasSeenKYCReverification } from 'modules/user/kyc/public';
import { useQueryBiometricsPromptSeen } from 'packages/auth/credentials';
import { BottomSheetService } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { useIsActiveFocused } from '../controls/useIsActiveFocused';
import { checkDarkModeTime } from './checkDarkModeTime';
import { DarkModeBottomSheetContent } from './DarkModeBottomSheetContent';
import { useBottomSheetTheme } from './ThemeBottomSheetProvider';

/** Offers the dark theme once, on the first night that finds the customer on the calling screen with nothing else due. */
export function useDarkModeBottomSheet(): void {
  const { hasSwitchTheme, hasShownBottomSheet, handleCloseBottomSheet } = useBottomSheetTheme();
  const isLookedAt = useIsActiveFocused();
  const { data: hasSeenReverification } = useQueryHasSeenKYCReverification();
  const { data: hasSeenBiometrics } = useQueryBiometricsPromptSeen();

  const isDue =
    !hasSwitchTheme &&
    !hasShownBottomSheet &&
    isLookedAt &&
    hasSeenReverification === true &&
    hasSeenBiometrics === true &&
    checkDarkModeTime();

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
