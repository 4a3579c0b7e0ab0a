import { createContext, useContext } from 'react';

/** The second verification, which futures need on top of the one for the exchange. */
export type PerpsKYCData = { status?: 'approved' | 'drafted' | 'pending' | 'rejected' | '' };

export const PerpsKYCContext = createContext<{ perpsData: PerpsKYCData | null }>({ perpsData: null });

export const usePerpsKYC = () => useContext(PerpsKYCContext);
