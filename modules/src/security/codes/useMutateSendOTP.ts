import { useMutation } from '@tanstack/react-query';
import { sendCode } from 'packages/network';

/** Sends the customer a fresh one-time code. */
export const useMutateSendOTP = () =>
  useMutation({
    mutationFn: ({ channel }: { channel?: string }) =>
      sendCode({ method: 'POST', url: '/v3/user/mfa/otp/send', params: { channel } }),
  });
