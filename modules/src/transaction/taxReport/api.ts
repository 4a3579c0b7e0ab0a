import { request } from 'packages/network';
import { type Formed, maybe, number, text } from 'packages/network/form';

const taxReport = {
  year: number,
  /** There is one unless the exchange says "NO_DATA", or "IN_PROGRESS" while it prepares it. */
  status: text,
  /** "SPOT" for the tax report, "FUTURES" for the transactions in futures. */
  available_reports: maybe([text]),
};
export type TaxReport = Formed<typeof taxReport>;

export const isInPreparation = ({ status }: TaxReport) => status === 'IN_PROGRESS';

export const getTaxReports = () =>
  request({
    url: '/v3/transaction/tax-report/list',
    answer: { data: { tax_reports: maybe([taxReport]) } },
  });

/** The address is good for a short while. */
export const getTaxReportAddress = (year: number) =>
  request({
    url: `/v3/transaction/tax-report/year/${year}/download`,
    answer: { data: { report_url: text } },
  });

export const postTaxReportEmail = (year: number) =>
  request({
    method: 'POST',
    url: `/v3/transaction/tax-report/year/${year}/email`,
    answer: { data: { status: text } },
  });
