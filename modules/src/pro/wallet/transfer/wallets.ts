import {
  K_TRANSFER_PLACEHOLDER_UI_DATA,
  K_TRANSFER_PRO_PERPS_UI_DATA,
  K_TRANSFER_PRO_SPOT_UI_DATA,
  K_TRANSFER_RETAIL_UI_DATA,
} from 'modules/pro/core/public';

/** A customer's own wallets, as the exchange's products are called everywhere. */
export type OwnWallet = 'RETAIL' | 'PRO' | 'PERPS';

type Looks = {
  /** On a receipt. Names of products are the same in every language. */
  name: string;
  ui: typeof K_TRANSFER_RETAIL_UI_DATA | typeof K_TRANSFER_PRO_SPOT_UI_DATA | typeof K_TRANSFER_PRO_PERPS_UI_DATA;
  /** Keys of texts. */
  asDestination: string;
  toMarket: string;
};

export const ownWallets: Record<OwnWallet, Looks> = {
  RETAIL: {
    name: 'Dovra',
    ui: K_TRANSFER_RETAIL_UI_DATA,
    asDestination: 'pro.futures.transfer.dest_wallet.subheader.dovra',
    toMarket: 'transfer.progress.dovra.cta',
  },
  PRO: {
    name: 'Dovra Pro Spot',
    ui: K_TRANSFER_PRO_SPOT_UI_DATA,
    asDestination: 'pro.futures.transfer.dest_wallet.subheader.spot',
    toMarket: 'transfer.progress.spot.cta',
  },
  PERPS: {
    name: 'Dovra Pro Futures',
    ui: K_TRANSFER_PRO_PERPS_UI_DATA,
    asDestination: 'pro.futures.transfer.dest_wallet.subheader.futures',
    toMarket: 'transfer.progress.futures.cta',
  },
};

/** How a wallet is shown, or the place of one that nobody has chosen yet. */
export const getTransferUIData = (wallet?: OwnWallet) =>
  wallet ? ownWallets[wallet].ui : K_TRANSFER_PLACEHOLDER_UI_DATA;

export type Sides = { source?: OwnWallet; destination?: OwnWallet };

/** Choosing a wallet for one side takes it away from the other: money never moves from a wallet to itself. */
export function chooseWallet({ source, destination }: Sides, side: keyof Sides, wallet: OwnWallet): Sides {
  return side === 'source'
    ? { source: wallet, destination: destination === wallet ? undefined : destination }
    : { source: source === wallet ? undefined : source, destination: wallet };
}

const readWallet = (name: unknown): OwnWallet | undefined => {
  const wanted = String(name).toUpperCase();
  return wanted in ownWallets ? (wanted as OwnWallet) : undefined;
};

/** What a page was opened with. In a browser that is whatever stands in the address. */
export function readTransferParams({ source, destination, symbol }: { [Param in string]?: unknown } = {}) {
  const [from, to] = [readWallet(source), readWallet(destination)];
  return {
    sides: { source: from, destination: to === from ? undefined : to },
    symbol: symbol ? String(symbol).toUpperCase() : undefined,
  };
}
