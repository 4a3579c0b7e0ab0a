import type { SwapSides } from './api';

export const sanitizePriceImpact = (text: string): string => text.replaceAll('%', '');

/** How far a swap is from the market's price, in per cent, and how loudly to say so. */
export function readPriceImpact({ price_impact_percentage, price_impact }: SwapSides = {}) {
  const priceImpact = Number(sanitizePriceImpact(price_impact_percentage ?? price_impact ?? '0'));
  const warning = priceImpact < -10 ? 'danger' : priceImpact < -5 ? 'warning' : undefined;
  return { priceImpact, warning } as const;
}
