import { readDecimalText } from 'packages/utils/readAmount';
import type { DCAPlan } from './records';

const statusRank: Partial<Record<string, number>> = { active: 2, deactive: 1 };
const kindRank: Partial<Record<string, number>> = { hourly: 4, daily: 3, weekly: 2, monthly: 1 };

const rankOf = ({ status, schedule }: DCAPlan) => (statusRank[status] ?? 0) * 10 + (kindRank[schedule.plan] ?? 0);

const compareAmounts = (a: DCAPlan, b: DCAPlan) => {
  const [first, second] = [readDecimalText(a.amount), readDecimalText(b.amount)];
  return first && second ? (second.comparedTo(first) ?? 0) : 0;
};

/** Running plans first, then those that buy more often, then those that buy for more. */
export const sortDCAPlans = (plans: DCAPlan[]): DCAPlan[] =>
  [...plans].sort((a, b) => rankOf(b) - rankOf(a) || compareAmounts(a, b));
