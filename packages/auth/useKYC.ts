import { createContext, useContext } from 'react';
import type { KYCStatus } from './types';

/** What is known of a guest, and of everybody until the provider is there. */
export const unknownKYC: KYCStatus = {
  data: undefined,
  hasKYC: false,
  isLoading: true,
  isError: false,
  refetch: () => undefined,
  status: '',
  wasApproved: false,
  statusReason: '',
  getKYCStatus: () => '',
  ask: async () => undefined,
};

export const KYCContext = createContext(unknownKYC);

export const useKYC = () => useContext(KYCContext);
