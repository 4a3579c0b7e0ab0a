/*
 * Shows an onboarding whose content, title and completion handler all come in through the route,
 * and keeps no state.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { WalletOnboarding } from 'modules/shared/stories/WalletOnboarding';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';

/** Whatever its caller has to explain. */
export default function WalletOnboardingScreen() {
  // There is no fallback for the params: opening the screen without them makes this destructuring
  // throw.
  const { data, title, onComplete } = useCommonProps<'WalletOnboardingScreen'>().route.params;
  useNavigationHeader({ navigation: useNavigation(), title });
  return (
    <ScreenContainer safeAreaTop={false}>
      <WalletOnboarding data={data} onComplete={onComplete} />
    </ScreenContainer>
  );
}
