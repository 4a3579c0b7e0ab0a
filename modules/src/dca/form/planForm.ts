import type { SupportedCurrency } from 'modules/coins/public';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { DCAPurchaseLimits, DCASchedule, DCASummary, PlanPart } from '../records';

/** One asset's part of the plan in the form. */
export type Share = {
  id: number;
  /** Per cent, as typed. */
  allocation: string;
  /** Null once it has left the catalogue. */
  asset: SupportedCurrency | null;
};

/** What the form starts with. */
export type PlanDraft = {
  /** The plan that is changed; a new one has no id yet. */
  id?: string;
  title: string;
  /** Whole rupiah, digits only; empty as long as nothing has been typed. */
  amount: string;
  shares: Share[];
  schedule: DCASchedule;
};

/** What each asset has to get from a purchase, in rupiah. */
export const K_LEAST_SHARE = 11_000;

/** As even as whole per cent can be. What is left over goes to the first ones by id. */
export function evenShares(assets: SupportedCurrency[]): Share[] {
  const part = Math.floor(100 / assets.length);
  return [...assets]
    .sort((one, other) => Number(one.currency_id) - Number(other.currency_id))
    .map((asset, place) => ({
      id: Number(asset.currency_id),
      allocation: String(place < 100 % assets.length ? part + 1 : part),
      asset,
    }));
}

/** An amount of the exchange in the field's digits. It may come with decimals: "100000.00" is a hundred thousand. */
export const toDigits = (amount: string | number | undefined): string | undefined =>
  readDecimalText(amount)?.dp(0, bn.ROUND_DOWN).toFixed();

export const draftOf = (id: string, { title, purchase_amount, assets, schedule }: DCASummary): PlanDraft => ({
  id,
  title: title || (assets[0]?.asset?.name ?? ''),
  amount: toDigits(purchase_amount) ?? '',
  shares: assets.map((share) => ({
    id: Number(share.id),
    allocation: String(share.allocation),
    asset: share.asset,
  })),
  schedule,
});

/** How many per cent an asset needs to get enough of such a purchase; none while there is no amount. */
export const leastPercentage = (amount: string): number | undefined =>
  Number(amount) ? Math.ceil((K_LEAST_SHARE / Number(amount)) * 100) : undefined;

/** The shares need not be whole rupiah, and neither need the limits that follow from them. */
export const readLimits = ({ min_amount, max_amount }: DCAPurchaseLimits) => ({
  min: readDecimalText(min_amount) ?? bn(0),
  max: readDecimalText(max_amount),
});
export type Limits = { min: Decimal; max: Decimal | undefined };

export function amountProblem(amount: string, { min, max }: Limits): 'maximum' | 'minimum' | undefined {
  if (!amount) return undefined;
  if (max && bn(amount).gt(max)) return 'maximum';
  return bn(amount).lt(min) ? 'minimum' : undefined;
}

export const totalOf = (shares: Share[]): number => shares.reduce((sum, { allocation }) => sum + Number(allocation), 0);

/** Whole per cent from what was typed; an empty field is 0. */
export const readPercentage = (typed: string): string => String(Number.parseInt(typed, 10) || 0);

/** Whether a basket can be bought as it was put together. */
export const isBasketSound = (title: string, shares: Share[], least = 0): boolean =>
  title.trim() !== '' &&
  totalOf(shares) === 100 &&
  shares.every(({ allocation }) => Number(allocation) >= Math.max(least, 1));

/** What the customer has changed since the form was opened. */
export function changesOf(before: PlanDraft, now: PlanDraft): PlanPart[] {
  const sharesOf = ({ shares }: PlanDraft) => shares.map(({ id, allocation }) => `${id}:${allocation}`).join();
  const parts: [PlanPart, boolean][] = [
    ['amount', before.amount !== now.amount],
    ['assets', sharesOf(before) !== sharesOf(now)],
    ['schedule', before.schedule !== now.schedule],
    ['title', before.title !== now.title],
  ];
  return parts.filter(([, isChanged]) => isChanged).map(([part]) => part);
}
