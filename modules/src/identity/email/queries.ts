/*
 * Two PUT mutations, one redeeming the code of a verification link and one asking for another
 * mail. Both switch off the snackbar on error, so whoever calls them has to report a failure.
 */
import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';

const verifyEmail = ({ oobCode }: { oobCode?: string }): FetchConfig => ({
  method: 'PUT',
  url: '/v1/users/verify-email',
  data: { payload: { oob_code: oobCode } },
  // The page itself says what became of the link.
  showSnackbarOnError: false,
});

const resendEmail = (): FetchConfig => ({
  method: 'PUT',
  url: '/v1/users/resend-verify-email',
  showSnackbarOnError: false,
});

export const useMutateVerifyEmail = () => useMutation({ mutationFn: useFetch(verifyEmail) });
export const useMutateResendEmail = () => useMutation({ mutationFn: useFetch(resendEmail) });
