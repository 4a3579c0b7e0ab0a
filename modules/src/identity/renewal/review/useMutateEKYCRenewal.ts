import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useQueryUserDetail } from 'packages/account';
import { type FetchConfig, RetailQueryKeys, useFetch } from 'packages/network';
import { type IdentityDraft, readIdentityType } from '../../ekyc/draft/draft';
import { paperData } from '../../ekyc/submission/api';
import { deliver } from '../../ekyc/submission/deliver';

const renewIdentity = (draft: IdentityDraft): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/kyc-renewal',
  data: {
    payload: { kyc_data: paperData(draft, readIdentityType()), validate_address: draft.validate_address ?? true },
  },
  isLookedUp: true,
});

/** Sends the data of a verified customer anew. */
export function useMutateEKYCRenewal() {
  const queryClient = useQueryClient();
  const request = useFetch(renewIdentity);
  const { refetch } = useQueryUserDetail({ enabled: false });

  /** Once the exchange has what it wanted, it asks for nothing any more. */
  const isRenewed = async () => {
    const { data, isSuccess } = await refetch();
    return isSuccess && data !== null && !data.kyc_data?.additional_rule?.renewal_rule?.scopes?.length;
  };
  return useMutation({
    mutationFn: async (draft: IdentityDraft) => {
      const submission = await deliver(() => request(draft), isRenewed);
      if (submission === 'received') {
        // Nobody waits for these: on a bad line they may take for ever.
        for (const key of [RetailQueryKeys.KYC_QUERY_KEY, RetailQueryKeys.DEVICE_USER_QUERY_KEY]) {
          void queryClient.invalidateQueries({ queryKey: [key] });
        }
      }
      return submission;
    },
  });
}
