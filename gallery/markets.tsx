import { QueryClientProvider } from '@tanstack/react-query';
import type { MarketListItem } from 'modules/market/list/api';
import { MarketTokenSummaryCardV2 } from 'modules/market/list/MarketTokenSummaryCardV2';
import { TopMoversSection } from 'modules/market/movers/public';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { Group, Page, say } from './parts';

ConfigInit();

const DAY_MS = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

const bitcoin: MarketListItem = {
  currency_group: 'BTC',
  currency_symbol: 'BTC',
  name: 'Bitcoin',
  color: '#C2640F',
  latest_price: 1_842_350_000,
  day: 1.86,
  week: 0,
  month: 0,
  year: 0,
  is_market_visible: true,
  is_trading_enabled: true,
  is_upcoming: false,
  earn: { interest_percentage: '1.2' },
};
const others: MarketListItem[] = [
  { ...bitcoin, currency_symbol: 'NEW', name: 'Listed yesterday', day: 0, listing_date: inDays(-1) },
  { ...bitcoin, currency_symbol: 'OFF', name: 'Switched off', day: -12.5, is_trading_enabled: false },
  { ...bitcoin, currency_symbol: 'SOON', name: 'Announced', is_upcoming: true, listing_date: inDays(3) },
  { ...bitcoin, currency_symbol: 'ODD', name: 'Without a price or a change', latest_price: undefined, day: Number.NaN },
];

/** Markets as rows of a list, and the cards of those that moved most. */
export default function Markets() {
  const [price, setPrice] = useState(bitcoin.latest_price!);
  const move = (by: number) => () => setPrice(price + by);
  return (
    <QueryClientProvider client={queryClient}>
      <Page>
        <Group title={say('Rows', 'Baris')}>
          <Box mx={-16}>
            {[{ ...bitcoin, latest_price: price }, ...others].map((market) => (
              <MarketTokenSummaryCardV2 key={market.currency_symbol} data={market} />
            ))}
          </Box>
          <Box flexDirection="row" gap="s">
            <Button variant="secondary" onPress={move(1_000_000)}>
              {say('Raise the price', 'Naikkan harga')}
            </Button>
            <Button variant="secondary" onPress={move(-1_000_000)}>
              {say('Lower it', 'Turunkan')}
            </Button>
          </Box>
        </Group>
        <Box mx={-16}>
          <TopMoversSection />
        </Box>
      </Page>
    </QueryClientProvider>
  );
}
