/*
 * Fixed data for moving money between the customer's wallets. Each wallet's entry pairs a logo and
 * a translation key with the mode that stands for it in `walletType`, so what is shown and what is
 * chosen come from one object. The test labels below are plain strings by which interface elements
 * can be found.
 */
import { K_PERPS_MODE, K_PRO_MODE, K_RETAIL_MODE } from 'packages/config/constants';
import { DovraInitialIcon } from 'packages/icons/DovraInitialIcon';
import { DovraProFutures } from 'packages/icons/DovraProFutures';
import { DovraProTrade } from 'packages/icons/DovraProTrade';
import { Wallet } from 'packages/icons/Wallet';

/** What goes into or out of the futures wallet when nothing else is known. */
export const K_DEFAULT_TRANSFER_ASSET_PERPS = 'USDT';
export const K_PRO_WALLETS = [K_PRO_MODE, K_PERPS_MODE] as const;

// The customer's own wallets, as a transfer offers them.

export const K_TRANSFER_RETAIL_UI_DATA = {
  Logo: DovraInitialIcon,
  text: 'pro.receive.dovra.label',
  walletType: K_RETAIL_MODE,
} as const;
export const K_TRANSFER_PRO_SPOT_UI_DATA = {
  Logo: DovraProTrade,
  text: 'pro.receive.pro_spot.label',
  walletType: K_PRO_MODE,
} as const;
export const K_TRANSFER_PRO_PERPS_UI_DATA = {
  Logo: DovraProFutures,
  text: 'pro.receive.pro_futures.label',
  walletType: K_PERPS_MODE,
} as const;
/**
 * Stands in while no wallet is chosen. Its `walletType` is null, so a check for null tells it from
 * the three real wallets, and it stays out of the list below.
 */
export const K_TRANSFER_PLACEHOLDER_UI_DATA = {
  Logo: Wallet,
  text: 'pro.transfer.select_wallet.label',
  walletType: null,
} as const;
/**
 * Holds the same objects as above, not copies, in the order retail, spot, futures.
 */
export const K_TRANSFER_DOVRA_WALLETS = [
  K_TRANSFER_RETAIL_UI_DATA,
  K_TRANSFER_PRO_SPOT_UI_DATA,
  K_TRANSFER_PRO_PERPS_UI_DATA,
];

/** Width of a wallet in the form. */
export const K_WIDTH_TOUCHABLE_TRANSFER_WALLET_PERCENTAGE = '90%';

/**
 * `$assetName` in `LIST_ASSET` is literal text, since the quotes are plain ones; nothing fills it
 * in here.
 */
export const K_TRANSFER_ASSET_SELECTION_TEST_LABEL = {
  ET_SEARCH: 'et-search',
  LBL_BASE_BALANCE: 'lbl-base-balance',
  LBL_QUOTE_BALANCE: 'lbl-quote-balance',
  LIST_ASSET: 'list-asset-$assetName',
} as const;
export const K_TRANSFER_BALANCE_TEST_LABEL = {
  BTN_ASSET_TF: 'btn-asset-tf',
  BTN_CHANGE: 'btn-change',
  BTN_TRANSFER: 'btn-transfer',
  ET_TF: 'et-tf',
  LBL_ACTUAL_QUOTE: 'lbl-actual-quote',
  LBL_BALANCE_TF: 'lbl-balance-tf',
  LBL_FROM: 'lbl-from',
  LBL_TO: 'lbl-to',
} as const;
export const K_TRANSFER_CONFIRM_TEST_LABEL = {
  BTN_OK: 'btn-ok',
  BTN_TRADE_ON_DOVRA: 'btn-trade-on-dovra',
  LBL_BALANCE: 'lbl-balance',
  LBL_BLOCKCHAIN_FEE: 'lbl-blockchain-fee',
  LBL_FROM: 'lbl-from',
  LBL_TO: 'lbl-to',
} as const;
