import { custodySession, isICloudUsed, K_IS_UNSUPPORTED_DEVICE, openWallets } from 'modules/web3-wallet/core/public';
import { useApproved, useVerified } from 'packages/account/useVerified';
import { useAuth } from 'packages/auth';
import { navigationService } from 'packages/navigation';
import { isAnswerLost, RetailQueryKeys, useLoneQuery } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { queryClient } from 'packages/network/query/queryClient';
import { googleDrive } from 'packages/platform/googleDrive';

export type Finding = 'open' | 'create' | 'restore' | 'unsupported';

/** What a customer needs before they can use their wallet on this device. Only an approved one can have a new wallet. */
async function look(isApproved: boolean): Promise<Finding> {
  const isWithoutGoogle = !isICloudUsed && !(await googleDrive.isAvailable());
  if (K_IS_UNSUPPORTED_DEVICE || isWithoutGoogle) return 'unsupported';
  const signIn = currentSignIn();
  const wallets = await custodySession.getWallets().catch((error) => {
    // The exchange may have wallets for approved customers only: then the page tells the others so.
    if (isApproved || isAnswerLost(error)) throw error;
    return [];
  });
  signIn.mustLast();
  if (!wallets.length) return isApproved ? 'create' : 'open';
  openWallets(wallets);
  return (await custodySession.needRecovery()) ? 'restore' : 'open';
}

const steps = ['W3WOnboardingScreen', 'W3WOnboardingCreateWalletScreen', 'W3WOnboardingCompletedScreen'] as const;
/** Whether the customer looks at a step on the way to their wallet. */
export const isOnTheWay = (): boolean => steps.some(navigationService.isInView);

/** After a wallet was made or has come back: what was found before is no longer so. */
export async function enterWallet(): Promise<void> {
  void queryClient.resetQueries({ queryKey: [RetailQueryKeys.WEB3WALLET_WALLET_LIST_QUERY_KEY] });
  // Whoever looks at something else meanwhile stays there, and gets in when they come back.
  if (isOnTheWay()) await navigationService.reset('W3WMainScreen');
}

/**
 * Whether the web3 wallet can be used. Guests and customers who never had a verified identity get in: the pages tell them
 * what is missing. Only an answer of the exchange leads to a new wallet, and only one of the keys' service to a restore.
 */
export function useWeb3Gate() {
  const { user } = useAuth();
  const { isVerified: isApproved } = useApproved(undefined);
  const { isVerified, state } = useVerified<Finding>('open');
  const query = useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_WALLET_LIST_QUERY_KEY, 'gate', user?.user_id, isApproved],
    queryFn: () => look(isApproved),
    enabled: isVerified,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const { data, isError, isFetching, refetch } = isVerified ? query : state;
  return { data, isError, isFetching, refetch, who: user?.user_id };
}
