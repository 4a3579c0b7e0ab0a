/*
 * Wraps the Pro request for another code in a mutation. Callers may add callbacks such as
 * `onSuccess`, but the type keeps them from replacing `mutationFn`.
 */
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { fetchConfigBuilder, useFetch } from 'modules/pro/core/public';

type Choice = { channel: string };

/**
 * `showSnackbarOnError` leaves the telling of a failure to the request, so `useAnotherCode` can
 * drop the error.
 */
const resendOTP = ({ channel }: Choice) =>
  fetchConfigBuilder({
    url: '/v1/fe-api/resend-otp',
    method: 'post',
    params: { channel },
    showSnackbarOnError: true,
  });

/** Sends the customer another Pro code. */
export const useMutateResendWithdrawalOTP = (
  options?: Omit<UseMutationOptions<unknown, Error, Choice>, 'mutationFn'>,
) => useMutation({ ...options, mutationFn: useFetch(resendOTP) });
