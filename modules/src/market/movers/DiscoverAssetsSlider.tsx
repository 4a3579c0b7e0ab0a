import { useTranslation } from 'packages/i18n';
import { useState } from 'react';
import type { MarketListItem } from '../list/api';
import { useMarketListDataV2 } from '../list/useMarketListDataV2';
import { MarketSlider } from './MarketSlider';

const MOST = 8;

/** Codes of a few markets, drawn by lot. */
const draw = (markets: MarketListItem[]) =>
  markets
    .map(({ currency_group }) => ({ currency_group, lot: Math.random() }))
    .sort((one, other) => one.lot - other.lot)
    .slice(0, MOST)
    .map(({ currency_group }) => currency_group);

/** Other coins to look at. Their prices go on moving; the choice stays for as long as the page is open. */
export function DiscoverAssetsSlider({ currentCurrencyGroup }: { currentCurrencyGroup: string }) {
  const { t } = useTranslation();
  const markets = useMarketListDataV2();
  const others = markets.data?.filter(({ currency_group }) => currency_group !== currentCurrencyGroup);
  const [codes, setCodes] = useState<string[]>();
  if (!codes && others) setCodes(draw(others));
  const chosen = others && codes?.flatMap((code) => others.find(({ currency_group }) => currency_group === code) ?? []);
  return (
    <MarketSlider title={t('trade.discover_assets.title')} of={{ ...markets, data: chosen }} testID="other-markets" />
  );
}
