/*
 * Shows logos, amounts, price changes and transactions with the components that the features
 * share. Logos come from a query, so the page is wrapped in a QueryClientProvider; the
 * transactions are built here by record from one amount and a pair of type and status. The button
 * that hides amounts acts through a shared hook, with no prop linking it to the amounts beside it.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import {
  BalanceText,
  DefaultTokenLogo,
  DiffPriceText,
  FormattedBalanceText,
  StaticIDRValueText,
  useQueryWallets,
  WalletLogoV2,
  WalletOverviewAssetLogo,
} from 'modules/coins/public';
import {
  TransactionItemExchangeText,
  TransactionItemIcon,
  TransactionItemStatusText,
  TransactionItemValueTextV2,
  type TransactionRecord,
  type TransactionStatus,
  type TransactionType,
} from 'modules/records/public';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { TradingListPlaceholder } from 'modules/trade/history/TradingListPlaceholder';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import { Box, Button, Text } from 'packages/tessel-ui';
import { Group, Page, say } from './parts';

// Runs on import, so the configuration is set up before the first render starts a query.
ConfigInit();

/**
 * A component of its own because the query hook has to run below the QueryClientProvider that
 * Money renders.
 */
function Logos() {
  // The empty array stands in while there is no data or the query fails, so map still works and
  // the two logos after it are drawn regardless.
  const { data = [] } = useQueryWallets(true);
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      {data.map(({ currencyGroup, logo, color }) => (
        <WalletLogoV2 key={currencyGroup} data={{ currency_group: currencyGroup, logo, color }} />
      ))}
      <WalletOverviewAssetLogo symbol="ABC" width={32} height={32} />
      <DefaultTokenLogo width={32} height={32} />
    </Box>
  );
}

/**
 * The hook is called inside the JSX, but on every render and without a condition, as hooks
 * require.
 */
const HideAmounts = () => (
  <Button variant="secondary" onPress={useBalanceObfuscation().handleToggleVisibility}>
    {say('Hide or show amounts', 'Sembunyikan atau tampilkan jumlah')}
  </Button>
);

/**
 * Amounts are strings of whole units. With the decimal_point of 8 in the metadata below, 12345678
 * stands for 0.12345678 BTC. The fee is 0, so total and transfer are equal.
 */
const amount = {
  currency: 'BTC',
  total_amount: '12345678',
  transfer_amount: '12345678',
  fee_amount: '0',
  additional_fees: [],
};
/**
 * The id is made of type and status, such as "receive success", and later serves as the React key,
 * so a pair may be used only once. All records share the same amount, rate and time, which leaves
 * type and status as the only differences between rows.
 */
const record = (transaction_type: TransactionType, status: TransactionStatus): TransactionRecord => ({
  transaction_id: `${transaction_type} ${status}`,
  transaction_type,
  status,
  created_at: '2026-08-05T14:05:00',
  transaction_amount: { ...amount, exchange_rate: '1842350000', exchange_currency: 'IDR' },
  currency_metadata: [
    { currency: 'BTC', currencyGroup: 'BTC', currencySymbol: 'BTC', decimal_point: 8, name: 'Bitcoin', wallets: [] },
  ],
});
/**
 * receive and send come twice with different statuses, so the effect of the status can be told
 * from that of the type.
 */
const records = [
  record('receive', 'success'),
  record('receive', 'frozen'),
  record('send', 'pending'),
  record('send', 'frozen'),
  record('send_pro', 'inprocess'),
  record('deposit', 'under_review'),
  record('withdraw', 'failed'),
  record('receive_adjustment', 'reversed'),
  record('staking_interest', 'success'),
  record('trading', 'canceled'),
  record('reward', 'success'),
  record('unstake', 'success'),
];

/**
 * The type is printed as its raw name, which shows what record each icon and status text was made
 * from. flex={1} gives the middle column the spare width and pushes the amounts to the right edge.
 */
const Transaction = ({ transaction }: { transaction: TransactionRecord }) => (
  <Box flexDirection="row" gap="s" alignItems="center">
    <TransactionItemIcon transaction={transaction} width={24} height={24} />
    <Box flex={1} gap="xxs">
      <Text fontFamily="Inter-SemiBold">{transaction.transaction_type}</Text>
      <TransactionItemStatusText transaction={transaction} />
    </Box>
    <Box alignItems="flex-end" gap="xxs">
      <TransactionItemValueTextV2 transaction={transaction} valueKey="transfer_amount" />
      <TransactionItemExchangeText transaction={transaction} isSignShown={false} variant="label12" />
    </Box>
  </Box>
);

/** Amounts as every feature shows them. The logos and prices come from the exchange on this machine. */
export default function Money() {
  // The changes compare both directions against 200: 150 is 50 or a quarter below it, 250 the same
  // distance above. The three samples with 250 differ only in their display props.
  return (
    <QueryClientProvider client={queryClient}>
      <Page>
        <Group title={say('Logos', 'Logo')}>
          <Logos />
        </Group>
        <Group title={say('Amounts', 'Jumlah')}>
          <FormattedBalanceText value="0.12345678" prefix="BTC" enableObfuscation />
          <FormattedBalanceText value="1842350000" type="IDR" prefix="Rp" variant="h2" enableObfuscation />
          <StaticIDRValueText amount="0.5" currency="BTC" enableObfuscation />
          <BalanceText />
          <BalanceText isError />
          <HideAmounts />
        </Group>
        <Group title={say('Changes', 'Perubahan')}>
          <DiffPriceText currentPrice={150} diffPrice={200} showValue />
          <DiffPriceText currentPrice={250} diffPrice={200} showValue variant="label16" />
          <DiffPriceText currentPrice={250} diffPrice={200} arrowSize={16} variant="label12" />
          <DiffPriceText currentPrice={250} diffPrice={200} enablePriceSign />
        </Group>
        <Group title={say('Transactions', 'Transaksi')}>
          {records.map((transaction) => (
            <Transaction key={transaction.transaction_id} transaction={transaction} />
          ))}
        </Group>
        <Group title={say('Trades that load', 'Trading yang dimuat')}>
          <TradingListPlaceholder />
        </Group>
      </Page>
    </QueryClientProvider>
  );
}
