import { useFetch } from 'packages/network';
import { fetchKYC } from '../../api';

/** Asks whether the exchange has data of this customer to look at, or has done so. */
export function useIsUnderReview() {
  const askForRecord = useFetch(fetchKYC);
  return async () => {
    const { payload } = (await askForRecord()).data;
    return payload?.status === 'pending' || payload?.status === 'approved';
  };
}
