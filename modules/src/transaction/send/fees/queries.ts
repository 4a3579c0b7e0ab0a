import { useAuth } from 'packages/auth';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { askFee, type FeeQuestion, getFreeSends, getSendLimit, getTransferFees } from './api';

const {
  SEND_DAILY_LIMIT_QUERY_KEY,
  SEND_STAKING_BENEFITS_QUERY_KEY,
  SEND_WALLET_FEES_QUERY_KEY,
  WALLET_TRANSFER_FEES_QUERY_KEY,
} = RetailQueryKeys;

/** What a network takes for a send; null where the exchange names nothing. */
export function useQueryWalletTransferFee(tokenSymbol: string) {
  const fetch = useFetch(getTransferFees);
  return useQuery({
    queryKey: [WALLET_TRANSFER_FEES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload.flatMap(({ wallets }) => wallets),
    select: (fees) => fees.find((entry) => entry.tokenSymbol === tokenSymbol) ?? null,
  });
}

/** How much may still leave today. */
export function useQuerySendLimit(tokenSymbol: string) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getSendLimit);
  return useQuery({
    queryKey: [SEND_DAILY_LIMIT_QUERY_KEY, tokenSymbol],
    queryFn: async () => (await fetch(tokenSymbol)).data.payload ?? {},
    enabled: isLoggedIn && tokenSymbol !== '',
    staleTime: 0,
  });
}

/** How many sends cost nothing today, for whoever stakes the exchange's token. */
export function useQueryStakingBenefitsFreeSend() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getFreeSends);
  return useQuery({
    queryKey: [SEND_STAKING_BENEFITS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload,
    enabled: isLoggedIn,
    staleTime: 0,
  });
}

/** What exactly this send costs. */
export function useQueryWalletFee(question: FeeQuestion) {
  const fetch = useFetch(askFee);
  return useQuery({
    queryKey: [SEND_WALLET_FEES_QUERY_KEY, question],
    queryFn: async () => (await fetch(question)).data.payload,
  });
}
