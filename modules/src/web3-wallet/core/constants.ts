/** The families of chains, as the exchange names them. */
export const ChainType = { evm: 'evm', solana: 'solana' } as const;
export type ChainType = (typeof ChainType)[keyof typeof ChainType];
