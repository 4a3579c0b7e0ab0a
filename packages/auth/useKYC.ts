import { createContext, useContext } from 'react';
import type { KYCStatus } from './types';

/** Until the provider is there, nothing is known. */
export const KYCContext = createContext<KYCStatus>({
  hasKYC: false,
  isLoading: true,
  refetch: () => undefined,
  status: '',
  statusReason: '',
  getKYCStatus: () => '',
});

export const useKYC = () => useContext(KYCContext);
