import type { EarnProduct, EarnProductCurrency } from '../api';

const ONE_WEEK_AGO = 604_800_000;

/** Listed within the last week. */
export const isNewAsset = ({ listing_date }: Pick<EarnProductCurrency, 'listing_date'>, now = Date.now()) =>
  Date.parse(listing_date ?? '') > now - ONE_WEEK_AGO;

/** What one product pays for an asset. */
export type Term = Pick<EarnProductCurrency, 'percentage' | 'is_promo' | 'is_maintenance'>;

/** An asset with its locked products. */
export type EarnLockedTokenEntry = EarnProductCurrency & { for30?: Term; for90?: Term };

const offersOf = (products: EarnProduct[], type: string) =>
  (products.find((product) => product.type === type)?.currencies ?? []).map((offer) => ({
    ...offer,
    asset_name: offer.asset_name.toUpperCase(),
  }));

export const flexibleRows = (products: EarnProduct[]): EarnProductCurrency[] => offersOf(products, 'earn');

/** One row for each asset: those that can be locked for 30 days first, then those for 90 days only. */
export function lockedRows(products: EarnProduct[]): EarnLockedTokenEntry[] {
  const [thirty, ninety] = [offersOf(products, 'locked_earn_30'), offersOf(products, 'locked_earn_90')];
  const isIn = (offers: EarnProductCurrency[], code: string) => offers.some(({ asset_name }) => asset_name === code);
  return [
    ...thirty.map((offer) => ({
      ...offer,
      for30: offer,
      for90: ninety.find(({ asset_name }) => asset_name === offer.asset_name),
    })),
    ...ninety.filter(({ asset_name }) => !isIn(thirty, asset_name)).map((offer) => ({ ...offer, for90: offer })),
  ];
}
