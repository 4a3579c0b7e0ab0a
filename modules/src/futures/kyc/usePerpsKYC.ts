import { createContext, useContext } from 'react';

/** The second verification, which futures need on top of the one for the exchange. */
export type PerpsKYCData = { status?: 'approved' | 'drafted' | 'pending' | 'rejected' | '' };

/** Null when it was never begun, undefined while that is not known. */
type PerpsKYC = { perpsData: PerpsKYCData | null | undefined };

export const PerpsKYCContext = createContext<PerpsKYC>({ perpsData: undefined });

export const usePerpsKYC = () => useContext(PerpsKYCContext);
