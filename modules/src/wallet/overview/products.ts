import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { WalletType } from './joinWallets';

type Product = {
  type: WalletType;
  label: string;
  color: string;
  /** Its share in per cent of the portfolio that guests see behind their invitation. */
  example: number;
};

/** The wallets in the order in which shares and values list them. */
export const products: Product[] = [
  { type: 'SPOT', label: 'overview.label.spot', color: '#0A68F4', example: 30 },
  { type: 'PRO_SPOT', label: 'home.pro_spot.value.label', color: '#0CD0FE', example: 24 },
  { type: 'EARN', label: 'overview.label.earn', color: '#00D395', example: 12 },
  { type: 'STAKING', label: 'dvq.staking.title', color: '#B13932', example: 12 },
  { type: 'PRO_FUTURES', label: 'general.label.futures', color: '#FFA009', example: 12 },
];

export const shareOf = (value: Decimal, total: Decimal) => (total.gt(0) ? value.div(total).times(100) : bn(0));

/** "12,5%"; what is there, however little, never reads "0%". */
export const formatShare = (share: Decimal) =>
  share.gt(0) && share.lt(0.01) ? '<0,01%' : `${formatNumber(share, 2)}%`;
