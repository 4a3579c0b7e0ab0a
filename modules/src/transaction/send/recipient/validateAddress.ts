import type { FetchConfig } from 'packages/network';

type Question = {
  address: string;
  /** Networks by their `blockchainName`. */
  blockchains: string[];
};

/** Asks on which of some networks an address exists. */
export const validateAddress = (
  payload: Question,
): FetchConfig<{ data?: { valid_blockchains?: string[] | null } }> => ({
  method: 'POST',
  url: '/v3/blockchain/address/validate',
  data: { payload },
});
