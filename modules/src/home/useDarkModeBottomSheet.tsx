import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { checkDarkModeTime } from 'modules/shared/theme/checkDarkModeTime';
import { DarkModeBottomSheetContent } from 'modules/shared/theme/DarkModeBottomSheetContent';
import { useBottomSheetTheme } from 'modules/shared/theme/ThemeBottomSheetProvider';
import { useQueryBiometricsPromptSeen } from 'packages/auth/credentials';
import { usePrompt } from 'packages/prompts';
import { BottomSheetService } from 'packages/tessel-ui';

/**
 * Offers the dark theme once, on the first night that finds the customer on the calling screen. It comes to nobody who has
 * never been offered to unlock by biometrics.
 */
export function useDarkModeBottomSheet(): void {
  const { hasSwitchTheme, hasShownBottomSheet, handleCloseBottomSheet } = useBottomSheetTheme();
  const { data: hasSeenBiometrics } = useQueryBiometricsPromptSeen();
  // Whoever comes back looks at the clock again.
  const isLookedAt = useIsActiveFocused();

  usePrompt({
    kind: 'offer',
    isDue: isLookedAt && hasSeenBiometrics === true && !hasSwitchTheme && !hasShownBottomSheet && checkDarkModeTime(),
    open: () =>
      BottomSheetService.show({
        onCancelCallback: handleCloseBottomSheet,
        renderContent: ({ close }) => (
          <DarkModeBottomSheetContent
            close={() => {
              handleCloseBottomSheet();
              close();
            }}
          />
        ),
      }),
  });
}
