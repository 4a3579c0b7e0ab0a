import type { WalletChild } from './api';

/** Networks as the exchange names them in `blockchain`: what every comparison uses, letter by letter. */
export const K_WALLET_BLOCKCHAIN_ETHEREUM = 'Ethereum';
export const K_WALLET_BLOCKCHAIN_LUNIVERSE = 'Luniverse';
export const K_WALLET_BLOCKCHAIN_BITCOIN = 'Bitcoin';
export const K_WALLET_BLOCKCHAIN_BINANCE = 'Binance';
export const K_WALLET_BLOCKCHAIN_BINANCE_BSC = 'Binance Smartchain';
export const K_WALLET_BLOCKCHAIN_DOGECOIN = 'Dogecoin';
export const K_WALLET_BLOCKCHAIN_POLKADOT = 'Polkadot';
export const K_WALLET_BLOCKCHAIN_CARDANO = 'Cardano';
export const K_WALLET_BLOCKCHAIN_RIPPLE = 'Ripple';
export const K_WALLET_BLOCKCHAIN_SOLANA = 'Solana';
export const K_WALLET_BLOCKCHAIN_TEZOS = 'Tezos';
export const K_WALLET_BLOCKCHAIN_POLYGON = 'Polygon';
export const K_WALLET_BLOCKCHAIN_AVAX = 'Avalanche C-Chain';
export const K_WALLET_BLOCKCHAIN_TERRA = 'Terra';
export const K_WALLET_BLOCKCHAIN_FANTOM = 'Fantom';
export const K_WALLET_BLOCKCHAIN_ATOM = 'Cosmos';
export const K_WALLET_BLOCKCHAIN_TRON = 'TRON';
export const K_WALLET_BLOCKCHAIN_KUSAMA = 'Kusama';
export const K_WALLET_BLOCKCHAIN_ZCASH = 'Zcash';
export const K_WALLET_BLOCKCHAIN_DASH = 'Dash';
export const K_WALLET_BLOCKCHAIN_OPTIMISM = 'Optimism';
export const K_WALLET_BLOCKCHAIN_ALGO = 'Algorand';
export const K_WALLET_BLOCKCHAIN_HEDERA = 'Hedera Hashgraph';
export const K_WALLET_BLOCKCHAIN_STELLAR = 'Stellar';
export const K_WALLET_BLOCKCHAIN_CELESTIA = 'Celestia';
export const K_WALLET_BLOCKCHAIN_TON = 'Ton Network';

/** Where one address serves many customers: a deposit or send without a memo is lost. */
export const K_WALLET_BLOCKCHAINS_REQUIRE_MEMO: readonly string[] = [
  K_WALLET_BLOCKCHAIN_BINANCE,
  K_WALLET_BLOCKCHAIN_RIPPLE,
  K_WALLET_BLOCKCHAIN_TERRA,
  K_WALLET_BLOCKCHAIN_ALGO,
  K_WALLET_BLOCKCHAIN_HEDERA,
  K_WALLET_BLOCKCHAIN_STELLAR,
  K_WALLET_BLOCKCHAIN_ATOM,
  K_WALLET_BLOCKCHAIN_CELESTIA,
  K_WALLET_BLOCKCHAIN_TON,
];

/** What a memo is called there, in every language; "Memo" where a network has no name of its own. */
export const K_BLOCKCHAIN_MEMO_NAME: Partial<Record<string, string>> = {
  [K_WALLET_BLOCKCHAIN_BINANCE]: 'Memo',
  [K_WALLET_BLOCKCHAIN_RIPPLE]: 'Destination Tag',
};

/** Whether money for somebody there can't do without a memo. */
export const isMemoRequired = ({ blockchain }: Pick<WalletChild, 'blockchain'>) =>
  K_WALLET_BLOCKCHAINS_REQUIRE_MEMO.includes(blockchain);

/** "Ethereum (ERC-20)". */
export const getNetworkLabel = ({
  blockchainName = '',
  tokenType,
}: Pick<WalletChild, 'blockchainName' | 'tokenType'>) =>
  tokenType && tokenType !== blockchainName ? `${blockchainName} (${tokenType})` : blockchainName;

/** What a currency is called on a network: there the rupiah is a token with a name of its own. */
export function getTokenNameFromWalletChild(
  walletChild?: Partial<Pick<WalletChild, 'currencyGroup' | 'tokenSymbol'>>,
): string | undefined {
  const { currencyGroup, tokenSymbol } = walletChild ?? {};
  if (currencyGroup === 'IDR') return tokenSymbol === 'IDRTB' ? 'IDRTB' : 'IDRT';
  return currencyGroup || tokenSymbol;
}
