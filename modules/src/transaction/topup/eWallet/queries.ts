/*
 * Reads what an e-wallet deposit costs and the invoice of one that was started, both for logged-in
 * customers. Each hook reshapes the answer inside its query function, so the cache holds the
 * finished values.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { RetailQueryKeys, useFetch, useLoneQuery, useQuery } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { calculateDeposit, getInvoice } from './api';
import { toDeviceTime } from './toDeviceTime';

type Deposit = { amount: string; type: string; isEnabled?: boolean };

/** What a deposit of this amount costs, and what arrives of it. */
export function useQueryTopupEWalletCalculate({ amount, type, isEnabled = true }: Deposit) {
  // While a new amount is being calculated, `keepPreviousData` leaves the figures of the last one
  // in place, so they may briefly belong to another amount.
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(calculateDeposit);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_QUERY_E_WALLET_CALCULATE_QUERY_KEY, { amount, type }],
    queryFn: async () => {
      const { fee, total_amount } = (await fetch({ amount, type })).data.data;
      // A fee above the amount would leave less than nothing: a total of -500 becomes 0.
      const total = bn(total_amount);
      return { fee: fee?.amount || 0, percentage: `${fee?.percentage ?? 0}%`, total: total.gt(0) ? total : 0 };
    },
    enabled: isLoggedIn && isEnabled,
    placeholderData: keepPreviousData,
  });
}

export function useQueryTopupEWalletInvoice({ id }: { id: string }) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getInvoice);
  return useLoneQuery({
    queryKey: [RetailQueryKeys.TOP_UP_E_WALLET_DEPOSIT_CHARGE_QUERY_KEY, { id }],
    // The shift to device time belongs here, where the answer has just come in; done later, the
    // time since then would be added to the deadline. If the exchange says 12:00 and this device
    // 12:05, an end at 12:15 becomes 12:20.
    queryFn: async () => {
      const { data, headers } = await fetch(id);
      const invoice = data.data;
      return { ...invoice, expired_date: toDeviceTime(invoice.expired_date, headers.date) };
    },
    enabled: isLoggedIn,
  });
}
