import { useNewTransaction } from 'modules/records/public';
import { navigationService } from 'packages/navigation';
import { type FetchConfig, useMoneyRequest } from 'packages/network';

const postClaim = (amount: string): FetchConfig<{ payload?: { transaction_id?: string } } | undefined> => ({
  method: 'POST',
  url: '/v2/referral-v2/claim',
  data: { amount },
});

/** Moves commission into the rupiah wallet. */
export function useMutateReferralV2Claim() {
  const noteHistory = useNewTransaction();
  return useMoneyRequest(async (amount: string) => {
    const findNew = await noteHistory({ txType: 'referral_commission', currency: 'IDR' });
    return {
      request: postClaim(amount),
      lookUp: async (ask) => {
        const record = await findNew(ask);
        return record && { payload: { transaction_id: record.transaction_id } };
      },
      showList: () => navigationService.reset('TransactionHistoryScreen'),
    };
  });
}
