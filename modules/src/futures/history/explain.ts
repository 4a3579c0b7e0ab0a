/*
 * Gives each kind of trade that the exchange makes by itself a function that opens its explanation
 * through the shared `explain`.
 */
import { K_PERPS_LIQUIDATION_ACADEMY_LINK } from 'modules/pro/core/public';
import { explain } from '../trading/controls/explain';

export const explainDeleveraging = () =>
  explain({ title: 'pro.futures.adl.bottomsheet.title', text: 'pro.futures.adl.bottomsheet.desc' });

/**
 * The only one of the three that also passes an article to read on.
 */
export const explainLiquidation = () =>
  explain({
    title: 'pro.futures.liq_takeover.bottomsheet.title',
    text: 'pro.futures.liq_takeover.bottomsheet.desc',
    article: { links: K_PERPS_LIQUIDATION_ACADEMY_LINK },
  });

export const explainSettlement = () =>
  explain({
    title: 'pro.futures.early_settlement.bottomsheet.title',
    text: 'pro.futures.early_settlement.bottomsheet.desc',
  });
