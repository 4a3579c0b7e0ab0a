import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';
import { BrazeAnalytics } from 'packages/tracking';

export type PhoneRegistration = {
  channel: string;
  countryCode?: string;
  /** "ekyc" gives the code screen the look of the verification. */
  otpType?: string;
  /** Digits only, with the country's code. */
  phoneNumber: string;
};

const registerPhoneNumber = ({ channel, countryCode, otpType, phoneNumber }: PhoneRegistration): FetchConfig => ({
  method: 'POST',
  url: '/v1/phone-number',
  data: { payload: { channel, country_code: countryCode, phone_number: phoneNumber } },
  otpType,
  resendOTP: (choice) => registerPhoneNumber({ channel: choice.channel ?? channel, phoneNumber }),
});

/** Gives the account its phone number, which a code has to prove. */
export function useMutateRegisterPhoneNumber() {
  const request = useFetch(registerPhoneNumber);
  return useMutation({
    mutationFn: async (registration: PhoneRegistration) => {
      await request(registration);
      BrazeAnalytics.setBrazePhoneNumber(registration.phoneNumber);
    },
  });
}
