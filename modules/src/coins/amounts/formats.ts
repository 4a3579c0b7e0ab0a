import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';

/** "Rp 1.500.000" */
export const formatRupiah = (value: string | number | Decimal) => `Rp ${formatNumber(value, 0)}`;
