import { combineQueries, type QueryState } from 'packages/network';
import { useQueryDCAPlansAssets, useQueryDCAPurchaseLimits } from '../queries';
import { type Limits, readLimits, type Share } from './planForm';

export type PlanTerms = {
  limits: Limits;
  /** Kinds of plan that the asset offers. */
  kinds: string[];
  paymentMethod: string;
};

/**
 * What the exchange wants of a plan: nobody can go on before all of it is known. The limits are those of the shares that
 * the form starts with; what each asset needs is checked as the shares change.
 */
export function usePlanTerms(code: string | undefined, shares: Share[]): QueryState<PlanTerms> {
  const assets = shares.map(({ id, allocation }) => ({ allocation: Number(allocation), id }));
  const options = useQueryDCAPlansAssets({ name: code });
  const limits = useQueryDCAPurchaseLimits({ assets });
  const terms = combineQueries([options, limits], ({ plans, payment_methods }, limits) => ({
    limits: readLimits(limits),
    kinds: plans,
    paymentMethod: payment_methods[0]?.id,
  }));
  const { data } = terms;
  if (!data) return { ...terms, data: undefined };
  const { paymentMethod } = data;
  // A plan that nothing pays for can't be made, so an answer without a way to pay is none.
  return paymentMethod
    ? { ...terms, data: { ...data, paymentMethod } }
    : { data: undefined, isError: true, refetch: options.refetch };
}
