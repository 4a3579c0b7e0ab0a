import type { QueryState } from 'packages/network';
import { createContext, useContext } from 'react';
import type { PerpsKYCData, PerpsKYCRecord } from './record';

type PerpsKYC = {
  /** Null when it was never begun, undefined while that is not known. */
  perpsData: PerpsKYCData | null | undefined;
  /** All that the exchange knows for it; of verified customers only. */
  record: QueryState<PerpsKYCRecord>;
  /** For a press that the record decides: waits for it. Who gets nothing has been told why. */
  ask: () => Promise<PerpsKYCRecord | undefined>;
};

export const PerpsKYCContext = createContext<PerpsKYC>({
  perpsData: undefined,
  record: { data: undefined, isError: false },
  ask: async () => undefined,
});

export const usePerpsKYC = () => useContext(PerpsKYCContext);
