/** The families of chains, as the exchange names them. */
export const ChainType = { evm: 'evm', solana: 'solana' } as const;
export type ChainType = (typeof ChainType)[keyof typeof ChainType];

/** When a wallet was made on this phone. */
export const K_STORAGE_WEB3_WALLET_CREATED_DATE = 'WEB3_WALLET_CREATED_DATE';
