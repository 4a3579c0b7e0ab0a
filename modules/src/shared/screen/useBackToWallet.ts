import { useNavigation } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';

/**
 * Back to what the customer has of a coin, from an offer that followed its purchase. That page lies beneath already: put there
 * anew, it would stand in the browser's history twice, and the next step back would do nothing.
 */
export function useBackToWallet(currencyGroup: string) {
  const navigation = useNavigation();
  return () => {
    const isBeneath = navigation.getState()?.routes.at(-2)?.name === 'WalletDetailScreen';
    if (isBeneath) navigation.goBack();
    else void navigationService.resetWithHomeScreen('WalletDetailScreen', { currencyGroup });
  };
}
