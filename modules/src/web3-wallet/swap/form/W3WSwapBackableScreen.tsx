/*
 * Shows the swap form on a screen with a navigation header, which carries the title and the button
 * for the guide. The route's params go to the form as its link, so they decide what it starts
 * with. The visit is tracked from here, not from the form.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { SwapOnboardingButton } from './guide';
import { SwapForm } from './SwapForm';
import { useTrackVisitSwapScreen } from './useTrackVisitSwapScreen';

/**
 * Made once outside the component, so the header gets the same element on every render.
 */
const help = <SwapOnboardingButton />;

/** Swaps the token that the customer has been looking at; the way back leads there. */
export default function W3WSwapBackableScreen() {
  const { t, route } = useCommonProps<'W3WSwapBackableScreen'>();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('web3.swap.page_title'),
    headerRight: help,
  });
  useTrackVisitSwapScreen();
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 16 }}
      >
        <SwapForm link={route.params} />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
