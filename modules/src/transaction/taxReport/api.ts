import type { FetchConfig } from 'packages/network';

export type TaxReport = {
  year: number | string;
  /** There is one unless the exchange says "NO_DATA", or "IN_PROGRESS" while it prepares it. */
  status: string;
  /** "SPOT" for the tax report, "FUTURES" for the transactions in futures. */
  available_reports?: string[];
};

export const getTaxReports = (): FetchConfig<{ data: { tax_reports?: TaxReport[] } }> => ({
  url: '/v3/transaction/tax-report/list',
});

/** The address is good for a short while. */
export const getTaxReportAddress = (year: number): FetchConfig<{ data: { report_url?: string } }> => ({
  url: `/v3/transaction/tax-report/year/${year}/download`,
});

export const postTaxReportEmail = (year: number): FetchConfig<{ data: { status: string } }> => ({
  method: 'POST',
  url: `/v3/transaction/tax-report/year/${year}/email`,
});
