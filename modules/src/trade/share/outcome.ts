import type { TradingDirection } from 'modules/records/public';
import { bn, type Decimal } from 'packages/utils/bn';

/** How a trade looks by today's price. */
export type Outcome = {
  /** Today's price is at least that of the trade. */
  isUp: boolean;
  /** Per cent between the two prices, unrounded. */
  change: Decimal;
  result: 'profit' | 'loss';
};

/** Nothing as long as one of the prices is not known. */
export function outcomeOf(
  direction: TradingDirection,
  tradePrice: string | undefined,
  currentPrice: string | number | undefined,
): Outcome | undefined {
  const [then, now] = [bn(tradePrice ?? 0), bn(currentPrice ?? 0)];
  if (!then.gt(0) || !now.gt(0)) return undefined;
  const isUp = now.gte(then);
  return {
    isUp,
    change: now.minus(then).abs().div(then).times(100),
    result: isUp === (direction === 'BUY') ? 'profit' : 'loss',
  };
}

/** By the exact change: the written one is rounded. */
export function emojiOf(direction: TradingDirection, { isUp, change }: Outcome): string {
  if (!isUp) {
    const isFar = change.gt(30);
    if (direction === 'BUY') return isFar ? '😵\u200d' : '😵\u200d💫';
    return isFar ? '🥶' : '😮\u200d💨';
  }
  const step = change.gt(100) ? 0 : change.gte(70) ? 1 : change.gte(30) ? 2 : 3;
  return (direction === 'BUY' ? ['🚀', '🎉', '🤩', '😎'] : ['😭', '😩', '😢', '😪'])[step]!;
}

type Caption = { min_percentage?: string; max_percentage?: string; text_en?: string; text_id?: string };

/** The captions for a change as it is written; the lower border belongs to the one below. */
export function captionsFor(captions: readonly Caption[], { change }: Outcome): Caption[] {
  const rounded = change.dp(2);
  return captions.filter(({ min_percentage: least, max_percentage: most }) => {
    const isBelow = !most || bn(most).isZero() || rounded.lte(most);
    return Boolean(least) && rounded.gt(least!) && isBelow;
  });
}
