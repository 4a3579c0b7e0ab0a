import { amount, type Formed, maybe, text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';

const amounts = {
  wallet_balance: maybe(amount),
  margin_balance: maybe(amount),
  unrealized_pnl: maybe(amount),
  available_margin: maybe(amount),
  withdrawable_margin: maybe(amount),
  order_margin: maybe(amount),
  maintenance_margin: maybe(amount),
  margin_ratio: maybe(amount),
};

/** One asset of the futures wallet, as the exchange names its fields. */
export const marginRow = { asset: text, ...amounts };
export type PerpsMarginRow = Formed<typeof marginRow>;

const SETTLEMENT_ASSET = 'USDT';
const EMPTY: PerpsMarginRow = {
  asset: '',
  wallet_balance: '0',
  margin_balance: '0',
  unrealized_pnl: '0',
  available_margin: '0',
  withdrawable_margin: '0',
  order_margin: '0',
  maintenance_margin: '0',
  margin_ratio: '0',
};

/** The rows by asset, and the one that stands for the whole wallet: amounts of different assets don't add up. */
export function aggregatePerpsWalletBalances(rows: PerpsMarginRow[]) {
  const row = rows.find(({ asset }) => asset === SETTLEMENT_ASSET) ?? rows[0] ?? EMPTY;
  const known = (name: keyof typeof amounts) => bn(row[name] ?? Number.NaN);
  return {
    assets: new Map(rows.map((entry) => [entry.asset, entry])),
    total: {
      asset: row.asset,
      walletBalance: known('wallet_balance'),
      marginBalance: known('margin_balance'),
      unrealizedPnL: known('unrealized_pnl'),
      availableMargin: known('available_margin'),
      withdrawableMargin: known('withdrawable_margin'),
      orderMargin: known('order_margin'),
      maintenanceMargin: known('maintenance_margin'),
      marginRatio: Number(row.margin_ratio),
    },
  };
}
