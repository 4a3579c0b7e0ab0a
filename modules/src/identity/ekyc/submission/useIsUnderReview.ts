import { useKYC } from 'packages/auth';
import { useFetch } from 'packages/network';
import { useState } from 'react';
import { fetchKYC } from '../../api';

/** Asks whether the data that this page has sent are there. An approval from before tells nothing of them. */
export function useIsUnderReview() {
  const askForRecord = useFetch(fetchKYC);
  const { status } = useKYC();
  const [before] = useState(status);
  return async () => {
    const now = (await askForRecord()).data.payload?.status;
    return now !== before && (now === 'pending' || now === 'approved');
  };
}
