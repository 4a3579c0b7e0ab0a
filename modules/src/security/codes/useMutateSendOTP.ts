import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';

const sendOTP = ({ channel }: { channel?: string }): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/mfa/otp/send',
  params: { channel },
});

/** Sends the customer a fresh one-time code. */
export const useMutateSendOTP = () => useMutation({ mutationFn: useFetch(sendOTP) });
