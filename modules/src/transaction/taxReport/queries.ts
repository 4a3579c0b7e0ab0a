import { useMutation } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { useFetch, useLoneQuery } from 'packages/network';
import { getTaxReports, postTaxReportEmail } from './api';

const TAX_REPORT_LIST_QUERY_KEY = 'transaction_tax-report_list';

/** The years that the customer can have a report of. */
export function useQueryTaxList() {
  const fetch = useFetch(getTaxReports);
  const { isLoggedIn } = useAuth();
  return useLoneQuery({
    queryKey: [TAX_REPORT_LIST_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.tax_reports,
    enabled: isLoggedIn,
  });
}

/** Has the exchange send a report to the customer's own address. */
export function useMutateSendTaxEmail() {
  const fetch = useFetch(postTaxReportEmail);
  return useMutation({ mutationFn: async (year: number) => (await fetch(year)).data.data.status });
}
