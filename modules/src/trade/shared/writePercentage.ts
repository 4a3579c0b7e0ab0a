import { formatNumber } from 'packages/utils/formatAmount';

/** The rate of a tax. One that isn't known yet must not read as none. */
export const writePercentage = (rate?: string | number) => (rate === undefined ? '…' : formatNumber(rate));
