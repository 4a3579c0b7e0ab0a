import type { EarnProduct, EarnProductCurrency, EarnProductType } from '../api';
import { isLockedEarn, lockedDays } from '../productTypes';

/** A locked product with what it offers for one asset, if it takes that. */
export type Period = { type: EarnProductType; days: number; terms: EarnProductCurrency | undefined };

/** All locked products, in the order of the exchange. */
export const periodsOf = (products: EarnProduct[], currencyGroup: string): Period[] =>
  products
    .filter(({ type }) => isLockedEarn(type))
    .map(({ type, period, currencies }) => ({
      type,
      days: period ?? Number(lockedDays(type)),
      terms: currencies?.find(({ asset_name }) => asset_name?.toUpperCase() === currencyGroup),
    }));

export const isOpen = ({ terms }: Period) => terms !== undefined && !terms.is_maintenance;

/** The one that the customer came for, if that is open, or else the first that is. */
export const firstChoice = (periods: Period[], preferred?: EarnProductType): EarnProductType | undefined => {
  const open = periods.filter(isOpen);
  return (open.find(({ type }) => type === preferred) ?? open[0])?.type;
};
