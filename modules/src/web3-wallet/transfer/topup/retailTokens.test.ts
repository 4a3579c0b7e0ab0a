/*
 * Checks how `findRetailNetwork` picks one of four networks for a wallet token, by chain and
 * address together. Each row of the table gives a token and the place of the network that it must
 * find.
 */
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { findRetailNetwork, type RetailNetwork } from './retailTokens';

const network = (explorer: string, contract_address?: string): RetailNetwork => ({
  explorer,
  contract_address,
  retail_token_group: 'USDC',
  retail_token_symbol: `USDC_${explorer}`,
  blockchain_name: undefined,
});
const networks = [
  network('optimism', '0xAb1'),
  network('ethereum', '0xAb1'),
  network('ethereum'),
  network('solana', 'Ab1'),
];

const token = (explorer: string, contract_address?: string, chain_type = 'evm') =>
  ({
    is_native_token: !contract_address,
    contract_address,
    blockchain: { blockchain_explorer_url: explorer, chain_type },
  }) as W3WToken;

test.each([
  ['an address that two chains have, in other letters', token('ethereum', '0xaB1'), 1],
  ["a chain's own coin", token('optimism'), 0],
  ['the letters of an address on Solana', token('solana', 'aB1', 'solana'), -1],
  ['another contract', token('ethereum', '0xAb2'), -1],
  ['a chain without an explorer', token('', '0xAb1'), -1],
])('the exchange finds its own token by chain and address: %s', (_, wanted, place) => {
  // A place of -1 reads `networks[-1]`, which is undefined, just what the search returns when
  // nothing fits. `toBe` wants the very same object.
  expect(findRetailNetwork(wanted, networks)).toBe(networks[place]);
});
