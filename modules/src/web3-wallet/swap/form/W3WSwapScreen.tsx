/*
 * Shows the swap form as a tab, with the title and the guide's button drawn in the page itself
 * instead of a navigation header. They stand inside the scroll view, so they scroll away with the
 * form. As on the other swap screen, the route's params become the form's link and the screen
 * tracks its own visit.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { Box, Text } from 'packages/tessel-ui';
import { SwapOnboardingButton } from './guide';
import { SwapForm } from './SwapForm';
import { useTrackVisitSwapScreen } from './useTrackVisitSwapScreen';

/** The tab where tokens are swapped. */
export default function W3WSwapScreen() {
  const { t, route } = useCommonProps<'W3WSwapTabScreen'>();
  useTrackVisitSwapScreen();
  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <KeyboardAwareScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={56}>
          <Text variant="h2" accessibilityRole="header">
            {t('web3.swap.page_title')}
          </Text>
          <SwapOnboardingButton />
        </Box>
        <SwapForm link={route.params} />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
