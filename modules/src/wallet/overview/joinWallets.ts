/*
 * Turns the answers of the separate wallets into one shape, currency to holdings per product, and
 * joins them into a list of assets with totals. The two readers convert text amounts first, then
 * joinWallets merges the sources by currency code. A source that is undefined is missing, while an
 * empty one is loaded and holds nothing; totals exist only when none is missing.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import type { ProAsset, ProSymbol } from 'modules/pro/core/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { UnifiedBalances, WireHolding } from './api';

/**
 * The value type is derived from this list, so a product added here must also get an entry in the
 * values that joinWallets returns, or it won't compile.
 */
export const walletTypes = ['SPOT', 'PRO_SPOT', 'EARN', 'STAKING', 'PRO_FUTURES'] as const;
export type WalletType = (typeof walletTypes)[number];

/** An amount in units of its currency, and what it is worth. */
type Holding = { balance: Decimal; balanceInRupiah: Decimal };
type Holdings = { [Type in WalletType]?: Holding };
/** By currency. */
export type Source = Record<string, Holdings | undefined>;

/** A currency with what the customer holds of it in each wallet. */
export type UnifiedWalletAsset = {
  symbol: string;
  name: string;
  assetProperties: { color?: string; logo?: string };
  decimalPlaces: number;
  wallets: Holdings;
  /** Both undefined as long as a wallet is missing: they would be too small. */
  totalBalance: Decimal | undefined;
  totalBalanceInRupiah: Decimal | undefined;
};

export type UnifiedWallet = {
  assets: UnifiedWalletAsset[];
  /** What the wallets are worth; undefined for one that is missing. */
  values: { [Type in WalletType]: Decimal | undefined };
  /** Undefined as long as a wallet is missing. */
  total: Decimal | undefined;
};

const amountOf = (text: string | undefined) => readDecimalText(text) ?? bn(0);
/**
 * Undefined adds nothing, so callers must rule out missing wallets before they trust a sum.
 */
const sum = (amounts: (Decimal | undefined)[]) =>
  amounts.reduce<Decimal>((total, amount) => total.plus(amount ?? 0), bn(0));

export const readProSpot = (assets: Record<string, ProAsset>): Source =>
  mapValues(assets, ({ balance, notional }) => ({
    PRO_SPOT: { balance: amountOf(balance), balanceInRupiah: amountOf(notional?.total) },
  }));

export function readRetail({ wallet_balances, summary_balances }: UnifiedBalances): Source {
  // Takes the first wallet of each wanted type and adds them: 0.1 in EARN and 0.2 in LOCKED_EARN
  // give 0.3. A type that isn't found adds 0.
  const holding = (wallets: WireHolding[], ...types: WireHolding['type'][]): Holding => {
    const found = types.map((wanted) => wallets.find(({ type }) => type === wanted));
    return {
      balance: sum(found.map((wallet) => amountOf(wallet?.balance))),
      balanceInRupiah: sum(found.map((wallet) => amountOf(wallet?.balance_idr))),
    };
  };
  const entries = wallet_balances.map(({ crypto_asset, wallet_types }) => {
    const spot = holding(wallet_types, 'SPOT');
    // Can be claimed into the rupiah wallet, but isn't part of its value yet.
    if (crypto_asset === 'IDR') spot.balance = spot.balance.plus(amountOf(summary_balances?.commission_balance_idr));
    const holdings: Holdings = {
      SPOT: spot,
      EARN: holding(wallet_types, 'EARN', 'LOCKED_EARN'),
      STAKING: holding(wallet_types, 'STAKING'),
    };
    return [crypto_asset, holdings] as const;
  });
  return Object.fromEntries(entries);
}

const mapValues = <Value, Result>(record: Record<string, Value>, map: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

type Wallets = {
  proSpot: Source;
  /** Undefined when they couldn't be loaded. */
  retail: Source | undefined;
  futures: Source | undefined;
  currencies: SupportedCurrency[];
  symbols?: Pick<ProSymbol, 'symbol' | 'size_decimals'>[];
};

/** Adds up all wallets, currency by currency and product by product. */
export function joinWallets({ proSpot, retail, futures, currencies, symbols }: Wallets): UnifiedWallet {
  const sources = [proSpot, retail, futures];
  const isComplete = !sources.includes(undefined);
  const totalOf = (amounts: (Decimal | undefined)[]) => (isComplete ? sum(amounts) : undefined);

  // A currency is listed once if at least one source has a worth above 0 for it. Order follows
  // first appearance: Pro, then retail, then futures.
  const codes = new Set(sources.flatMap((source = {}) => Object.keys(source).filter((code) => isWorth(source[code]))));
  const assets = [...codes].map((symbol): UnifiedWalletAsset => {
    // The sources fill different products, so merging overwrites nothing. Sources that are missing
    // or lack the currency are skipped.
    const wallets: Holdings = Object.assign({}, ...sources.map((source) => source?.[symbol]));
    const currency = currencies.find(({ currencyGroup }) => currencyGroup === symbol);
    const pair = symbols?.find((known) => known.symbol === `${symbol}-IDR`);
    const holdings = Object.values(wallets);
    // The stricter precision wins: with a limit of 8 for the currency and 6 for its rupiah pair, 6
    // places remain. Whichever is unknown falls back to the general maximum.
    return {
      symbol,
      name: symbol === 'IDR' ? 'Rupiah' : (currency?.name ?? symbol),
      assetProperties: { color: currency?.color, logo: currency?.logo },
      decimalPlaces: Math.min(currency?.decimal_point ?? K_MAX_DP_WALLET, pair?.size_decimals ?? K_MAX_DP_WALLET),
      wallets,
      totalBalance: totalOf(holdings.map(({ balance }) => balance)),
      totalBalanceInRupiah: totalOf(holdings.map(({ balanceInRupiah }) => balanceInRupiah)),
    };
  });

  const worthIn = (type: WalletType) => sum(assets.map(({ wallets }) => wallets[type]?.balanceInRupiah));
  // The guards keep a missing wallet undefined, whereas one that is loaded but empty gives 0. The
  // Pro wallet needs none because it is required.
  return {
    assets,
    values: {
      SPOT: retail && worthIn('SPOT'),
      PRO_SPOT: worthIn('PRO_SPOT'),
      EARN: retail && worthIn('EARN'),
      STAKING: retail && worthIn('STAKING'),
      PRO_FUTURES: futures && worthIn('PRO_FUTURES'),
    },
    total: totalOf(assets.map(({ totalBalanceInRupiah }) => totalBalanceInRupiah)),
  };
}

const isWorth = (holdings: Holdings = {}) =>
  Object.values(holdings).some(({ balanceInRupiah }) => balanceInRupiah.gt(0));
