import { request } from 'packages/network';
import { maybe, text } from 'packages/network/form';

type Question = {
  address: string;
  /** Networks by their `blockchainName`. */
  blockchains: string[];
};

/** Asks on which of some networks an address exists. */
export const validateAddress = (payload: Question) =>
  request({
    method: 'POST',
    url: '/v3/blockchain/address/validate',
    data: { payload },
    answer: { data: { valid_blockchains: maybe([text]) } },
  });
