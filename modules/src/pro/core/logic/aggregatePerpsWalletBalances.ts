import { bn } from 'packages/utils/bn';

type Amounts =
  | 'wallet_balance'
  | 'margin_balance'
  | 'unrealized_pnl'
  | 'available_margin'
  | 'withdrawable_margin'
  | 'order_margin'
  | 'maintenance_margin'
  | 'margin_ratio';

/** One asset of the futures wallet, as the exchange names its fields. */
export type PerpsMarginRow = { asset: string } & Partial<Record<Amounts, string | number>>;

const SETTLEMENT_ASSET = 'USDT';
const EMPTY: PerpsMarginRow = {
  asset: '',
  wallet_balance: 0,
  margin_balance: 0,
  unrealized_pnl: 0,
  available_margin: 0,
  withdrawable_margin: 0,
  order_margin: 0,
  maintenance_margin: 0,
  margin_ratio: 0,
};

/** The rows by asset, and the one that stands for the whole wallet: amounts of different assets don't add up. */
export function aggregatePerpsWalletBalances(rows: PerpsMarginRow[]) {
  const row = rows.find(({ asset }) => asset === SETTLEMENT_ASSET) ?? rows[0] ?? EMPTY;
  const amount = (name: Amounts) => bn(row[name] ?? Number.NaN);
  return {
    assets: new Map(rows.map((entry) => [entry.asset, entry])),
    total: {
      asset: row.asset,
      walletBalance: amount('wallet_balance'),
      marginBalance: amount('margin_balance'),
      unrealizedPnL: amount('unrealized_pnl'),
      availableMargin: amount('available_margin'),
      withdrawableMargin: amount('withdrawable_margin'),
      orderMargin: amount('order_margin'),
      maintenanceMargin: amount('maintenance_margin'),
      marginRatio: Number(row.margin_ratio),
    },
  };
}
