import type { FetchConfig } from 'packages/network';
import { noonOf } from '../birthDate';
import { OPEN } from '../ekyc/submission/api';
import type { KYCValues } from './types';

/** Puts what a customer has verified again in the place of what is known. */
export const updateKYC = ({ dateOfBirth, fullName, identityNumber, identityType }: KYCValues): FetchConfig => ({
  method: 'PATCH',
  url: '/v2/kyc',
  data: {
    payload: {
      dob: dateOfBirth ? noonOf(dateOfBirth).getTime() : undefined,
      fullname: fullName,
      id_number: identityNumber ?? OPEN,
      id_type: identityType,
    },
  },
  isLookedUp: true,
});
