import { useMutation, useQueryClient } from '@tanstack/react-query';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { defaultKVStore } from 'packages/storage';

/** Kept for the device: who hides balances in public does so for whoever logs in next. */
const K_WALLET_BALANCE_OBFUSCATED = 'balance_obfuscated';

/** Stands for each hidden character of a balance. */
export const K_UNICODE_BULLET = '•';

const queryKey = [RetailQueryKeys.WALLET_OBFUSCATED_QUERY_KEY];

/** Whether the customer hides balances; without an answer nothing may flash up. */
export function useQueryBalanceObfuscated() {
  return useQuery({
    queryKey,
    queryFn: () => defaultKVStore.getString(K_WALLET_BALANCE_OBFUSCATED) === 'true',
    gcTime: 0,
    staleTime: 0,
  });
}

export function useMutateBalanceObfuscated() {
  const client = useQueryClient();
  return useMutation({
    mutationFn: async (isHidden: boolean) => defaultKVStore.set(K_WALLET_BALANCE_OBFUSCATED, String(isHidden)),
    onSuccess: () => client.invalidateQueries({ queryKey }),
  });
}

/** For an amount among other words: gives bullets in its place while the customer hides balances. */
export function useHideAmount() {
  const { data: isHidden = true } = useQueryBalanceObfuscated();
  return (text: string) => (isHidden ? K_UNICODE_BULLET.repeat(6) : text);
}

/** For the eye beside a balance, and for whatever shows an amount without being a text. */
export function useBalanceObfuscation() {
  const { data: isObfuscated = true } = useQueryBalanceObfuscated();
  const { mutate } = useMutateBalanceObfuscated();
  return { isObfuscated, handleToggleVisibility: () => mutate(!isObfuscated) };
}
