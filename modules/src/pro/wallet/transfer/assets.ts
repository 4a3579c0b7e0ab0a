import { isIndonesianRupiah, renameRupiah } from 'modules/pro/core/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { ProTransferAsset, RetailTransferAsset } from './api';
import type { OwnWallet, Sides } from './wallets';

/** How much there is of an asset in one wallet, and what that is worth in rupiah. */
type Holding = { amount: Decimal; value?: Decimal };

/** What a customer can move between their wallets. */
export type TransferAsset = {
  symbol: string;
  name: string;
  logo?: string;
  color?: string;
  /** "NOT_AVAILABLE" for what Pro doesn't have. */
  status: 'AVAILABLE' | 'MAINTENANCE' | 'NOT_AVAILABLE';
  retail: Holding;
  /** Left out where Pro doesn't have the asset, or has it no more. */
  pro?: Holding;
  /** Rupiah for one unit. */
  price?: Decimal;
  /** Whether futures take it right now. */
  isOpenForFutures: boolean;
};

const AVAILABLE = 'AVAILABLE';
const order: TransferAsset['status'][] = [AVAILABLE, 'MAINTENANCE', 'NOT_AVAILABLE'];

function join(retail: RetailTransferAsset, pro?: ProTransferAsset): TransferAsset {
  const amount = bn(retail.spot_balance);
  const price = isIndonesianRupiah(retail.short_name) ? bn(1) : readDecimalText(retail.exchange_rate);
  const isOpen = pro?.status === AVAILABLE && retail.is_enable_transfer;
  return {
    symbol: retail.short_name,
    name: renameRupiah(retail.name ?? retail.short_name),
    logo: retail.logo,
    color: retail.color,
    status: !pro ? 'NOT_AVAILABLE' : isOpen ? AVAILABLE : 'MAINTENANCE',
    retail: { amount, value: price?.times(amount) },
    pro:
      pro && pro.status !== 'INACTIVE'
        ? { amount: bn(pro.available), value: readDecimalText(pro.notional?.value) }
        : undefined,
    price,
    isOpenForFutures: pro?.futures_status === AVAILABLE,
  };
}

/** All that can move, what is open first, and among its like what is worth most in the wallet that it would leave. */
export function transferAssets(retail: RetailTransferAsset[], pro: ProTransferAsset[], source?: OwnWallet) {
  const ofPro = new Map(pro.map((each) => [each.asset, each]));
  const worth = ({ pro, retail }: TransferAsset) => (source === 'PRO' ? pro : retail)?.value ?? bn(0);
  return retail
    .map((each) => join(each, ofPro.get(each.short_name)))
    .sort(
      (one, other) =>
        order.indexOf(one.status) - order.indexOf(other.status) || (worth(other).comparedTo(worth(one)) ?? 0),
    );
}

/** Those with a part of their code or name; Pro spot doesn't offer what it has no more. */
export function findTransferAssets(assets: TransferAsset[], keyword: string, source: OwnWallet): TransferAsset[] {
  const searched = keyword.trim().toLowerCase();
  return assets.filter(
    ({ symbol, name, pro }) =>
      (source !== 'PRO' || pro) && [symbol, name].some((text) => text.toLowerCase().includes(searched)),
  );
}

/** How much of an asset can leave one of the spot wallets. */
export const heldIn = (wallet: OwnWallet | undefined, asset: TransferAsset | undefined): Decimal =>
  (wallet === 'PRO' ? asset?.pro : asset?.retail)?.amount ?? bn(0);

/** With how many decimals an amount can be typed. */
export const decimalsOf = (symbol?: string, decimalPoint?: number) =>
  isIndonesianRupiah(symbol) ? 0 : Math.min(decimalPoint || K_MAX_DP_WALLET, K_MAX_DP_WALLET);

const touches = ({ source, destination }: Sides, ...wallets: OwnWallet[]) =>
  [source, destination].some((wallet) => wallet && wallets.includes(wallet));

/**
 * Whether the exchange is at work on this very way: on all that leads to Pro, or on what futures take of an asset. Before it
 * has told how transfers stand, nobody is turned away.
 */
export const isInMaintenance = (
  sides: Sides,
  asset: TransferAsset,
  transfers: FeatureFlagStatus = FeatureFlagStatus.LIVE,
) =>
  (transfers !== FeatureFlagStatus.LIVE && touches(sides, 'PRO', 'PERPS')) ||
  (touches(sides, 'PERPS') && !asset.isOpenForFutures);
