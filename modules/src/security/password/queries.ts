/*
 * Describes the requests that ask for a reset link and save a new password, and wraps each in a
 * mutation whose failure reaches the caller of mutateAsync.
 */
import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';

const requestResetPassword = ({ email }: { email: string }): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/password/reset',
  data: { payload: { email } },
});

/**
 * Without a code, oob_code is undefined and drops out of the JSON body.
 */
const changePassword = ({ newPassword, oobCode }: { newPassword: string; oobCode?: string }): FetchConfig => ({
  method: 'PUT',
  url: '/v3/user/password/change',
  data: { payload: { new_password: newPassword, oob_code: oobCode } },
  isLookedUp: true,
});

export const useMutateRequestResetPassword = () => useMutation({ mutationFn: useFetch(requestResetPassword) });
export const useMutateChangePassword = () => useMutation({ mutationFn: useFetch(changePassword) });
