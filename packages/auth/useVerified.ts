import { useAuth } from './useAuth';
import { useKYC } from './useKYC';

/**
 * For what only a customer with an approved identity can have, such as money. `state` stands in place of the query that
 * the exchange is then not asked: it gives `nothing`, but only once it is known who the customer is. Who was approved on the
 * last visit need not wait for that: the exchange itself knows what is theirs.
 */
export function useVerified<Nothing>(nothing: Nothing) {
  const { isLoggedIn } = useAuth();
  const { data, status, wasApproved, isLoading, isError, refetch } = useKYC();
  const isUnknown = isLoggedIn && data === undefined;
  return {
    isVerified: isLoggedIn && (status === 'approved' || wasApproved),
    state: {
      data: isUnknown ? undefined : nothing,
      isLoading: isUnknown && isLoading,
      isFetching: isUnknown && isLoading,
      isError: isUnknown && isError,
      refetch,
    },
  };
}
