/*
 * Decides what a coin's order tab shows. The wallet settings come first: with no settings, or with
 * limit orders switched off, the trade history stands alone. Otherwise the tab waits for the order
 * summary to arrive or fail, then shows two pills that switch between open orders and history. The
 * count in that summary picks the first pill until one is pressed.
 */
import { type SupportedCurrency, useQueryWalletTokenSettings } from 'modules/coins/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import { Box, Pills } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_OPEN_ORDER_PILLS,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_RIWAYAT_ORDER_PILLS,
} from 'packages/tracking/events';
import { useState } from 'react';
import { TradingListPlaceholder } from '../history/TradingListPlaceholder';
import { TransactionHistoryTab } from '../history/TransactionHistoryTab';
import type { LimitOrderHistorySummary } from '../limitOrder/api';
import { useQueryLimitOrderHistorySummary } from '../limitOrder/queries';
import { OpenOrderTab } from './OpenOrderTab';

type Props = { wallet: SupportedCurrency };

/** A coin's orders that wait, and its trades that are done. */
export function MarketDetailOrderTab({ wallet }: Props) {
  const settings = useQueryWalletTokenSettings({ token: wallet.currencyGroup });
  // Asked for before the settings are known, since a hook can't sit behind a condition. A failed
  // summary doesn't block the tab: the pills then open without a count, on the history.
  const summary = useQueryLimitOrderHistorySummary(wallet.currencyGroup);
  return (
    <Section
      of={settings}
      isWide
      loading={<TradingListPlaceholder />}
      empty={<TransactionHistoryTab wallet={wallet} />}
    >
      {([own]) =>
        !own?.isLimitOrderEnabled ? (
          <TransactionHistoryTab wallet={wallet} />
        ) : summary.data || hasNoAnswer(summary) ? (
          <OrdersAndTrades wallet={wallet} summary={summary.data} />
        ) : (
          <TradingListPlaceholder />
        )
      }
    </Section>
  );
}

/**
 * Each name is at once the value of the choice and the key into events, so the two lists must keep
 * the same names.
 */
const pills = [
  { name: 'open', label: 'portfolio.open_order.pill', testID: 'btn-market-open-order' },
  { name: 'history', label: 'portfolio.order_history.pill', testID: 'btn-market-history' },
] as const;

const events = {
  open: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_OPEN_ORDER_PILLS,
  history: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_RIWAYAT_ORDER_PILLS,
};

/** Opens what there is to see, until the customer chooses. */
function OrdersAndTrades({ wallet, summary }: Props & { summary?: LimitOrderHistorySummary }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Two buys and one sell give 3; a missing summary or field counts as 0.
  const count = (summary?.open_order_buy_count ?? 0) + (summary?.open_order_sell_count ?? 0);
  // Stays undefined until a pill is pressed, so the default below can still follow a count that
  // changes. After a press the count no longer moves the customer.
  const [choice, setChosen] = useState<'open' | 'history'>();
  // The first count may be older than an order that was just placed.
  const chosen = choice ?? (count > 0 ? 'open' : 'history');
  return (
    <Box flex={1}>
      <Box flexDirection="row" gap="xs" px="m" py="s">
        {pills.map(({ name, label, testID }) => (
          <Pills
            key={name}
            selected={name === chosen}
            testID={testID}
            onPress={() => {
              // Compared before the choice is set: pressing the pill already shown logs nothing,
              // yet still fixes it as the choice.
              if (name !== chosen) logEvent(events[name]);
              setChosen(name);
            }}
          >
            {name === 'open' && count > 0 ? `${t(label)} (${count})` : t(label)}
          </Pills>
        ))}
      </Box>
      {chosen === 'open' ? <OpenOrderTab wallet={wallet} /> : <TransactionHistoryTab wallet={wallet} />}
    </Box>
  );
}
