import { useAuth, useKYC } from 'packages/auth';
import { isAnythingHeld, useHoldings } from './holdings';

/**
 * For what only a customer with an approved identity gets, such as money and all that tells of it. It stays theirs when
 * that approval is lost. `state` stands in place of the query that the exchange is then not asked: it gives `nothing`, but
 * only once it is known who the customer is.
 */
export function useVerified<Nothing>(nothing: Nothing) {
  const { wasApproved } = useKYC();
  const approved = useApproved(nothing);
  const isUnapproved = !approved.isVerified && approved.isLoggedIn && approved.state.data !== undefined;
  // A new device doesn't remember an earlier approval: whoever holds money has had one.
  const {
    data: isHolding,
    isLoading,
    isFetching,
    isError,
    refetch,
  } = useHoldings(isAnythingHeld, isUnapproved && !wasApproved);
  if (!isUnapproved) return approved;
  if (wasApproved || isHolding) return { ...approved, isVerified: true };
  if (isHolding === false) return approved;
  return {
    ...approved,
    state: { data: undefined, isLoading, isFetching, isError, refetch: () => refetch() as unknown },
  };
}

/**
 * The same for what needs the approval at this moment, such as an address to receive money by. Who was approved on the last
 * visit need not wait until it is known again: the exchange itself knows what is theirs.
 */
export function useApproved<Nothing>(nothing: Nothing) {
  const { isLoggedIn } = useAuth();
  const { data, status, wasApproved, isLoading, isError, refetch } = useKYC();
  const isUnknown = isLoggedIn && data === undefined;
  return {
    isLoggedIn,
    isVerified: isLoggedIn && (status === 'approved' || (isUnknown && wasApproved)),
    state: {
      data: isUnknown ? undefined : nothing,
      isLoading: isUnknown && isLoading,
      isFetching: isUnknown && isLoading,
      isError: isUnknown && isError,
      refetch,
    },
  };
}
