import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react';
import type { W3WHistoryItem, W3WTransactionDetail } from 'modules/web3-wallet/core/public';
import type { ReactNode } from 'react';
import { kinds, rateOf } from '../detail/kinds';
import { TransactionItem } from './TransactionItem';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
);

const blockchain = { id: 'e', name: 'Ethereum', chain_type: 'evm', is_supports_nft: true };
const usdc = { symbol: 'USDC', price: '40', blockchain };
const kopi = { symbol: 'KOPI', blockchain };
const unlimited = '115792089237316195423570985008687907853269984665640564039457584007913129639935';

const tokens = (amount: string, token = usdc as typeof kopi) => ({ tokens: [{ amount, token }] });
const swaps = { swaps: [{ in_token: usdc, out_token: kopi, in_token_amount: '2', out_token_amount: '1500' }] };
const approves = (token_amount: string) => ({ approves: [{ token_amount, token: usdc }] });
const nfts = (amount: string) => ({ nfts: [{ amount, nft: { name: 'Truntum', medias: [] } }] });

test.each<[type: string, status: string, lists: Partial<W3WHistoryItem>, text: string]>([
  ['SEND_FT', 'COMPLETED', tokens('2.5'), 'Send USDC - USDC 2,5 Rp 100'],
  ['SEND_FT', 'COMPLETED', tokens('0'), 'Send USDC - USDC 0 Rp 0'],
  ['RECEIVE_FT', 'COMPLETED', tokens('0.01'), 'Receive USDC + USDC 0,01 Rp 1'],
  ['RECEIVE_FT', 'COMPLETED', tokens('2', kopi), 'Receive KOPI + KOPI 2'],
  ['SEND_FT', 'PENDING', tokens('2'), 'Send USDC - USDC 2 Processing'],
  ['SEND_FT', 'FAILED', tokens('2'), 'Send USDC Failed'],
  ['A_LATER_ONE', 'COMPLETED', tokens('2', kopi), 'KOPI - KOPI 2'],
  ['SWAP', 'PENDING', swaps, 'Swap USDC → KOPI ~ KOPI 1.500 Processing'],
  ['SWAP', 'COMPLETED', swaps, 'Swap USDC → KOPI + KOPI 1.500 - USDC 2'],
  ['SWAP', 'CANCELLED', swaps, 'Swap USDC → KOPI Canceled'],
  ['SWAP_TOKEN_APPROVE', 'COMPLETED', approves(unlimited), 'Token permission USDC USDC Unlimited'],
  ['SWAP_TOKEN_APPROVE', 'COMPLETED', approves('5'), 'Token permission USDC USDC 5 Rp 200'],
  ['RECEIVE_NFT', 'COMPLETED', nfts('3'), 'Receive NFT Truntum + Truntum (3x)'],
  ['SEND_NFT', 'COMPLETED', nfts('1'), 'Send NFT Truntum - Truntum'],
  ['CONTRACT_CALL', 'COMPLETED', { contracts: [{ dapp: { name: 'Pasar' } }] }, 'Contract Interaction Pasar'],
  ['CONTRACT_CALL', 'COMPLETED', {}, ''],
])('%s, %s', async (transaction_type, transaction_status, lists, text) => {
  const none = { tokens: [], nfts: [], swaps: [], approves: [], contracts: [] };
  const transaction = { id: '1', transaction_type, transaction_status, created_at: '2026-08-05' };
  const { container } = render(<TransactionItem item={{ transaction, ...none, ...lists }} />, { wrapper });
  await waitFor(() => expect(textsOf(container)).toBe(text));
});

/** The texts of a page, one after the other. */
function textsOf(container: HTMLElement): string {
  const walker = document.createTreeWalker(container, NodeFilter.SHOW_TEXT);
  const texts: string[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode.textContent!);
  return texts.join(' ');
}

const record = (fields: object) => ({ transaction_id: '1', chain_type: 'evm', ...fields }) as W3WTransactionDetail;
const given = { ...usdc, name: 'USD Coin', amount: '2' };
const swap = { in_token: given, out_token: { ...kopi, name: 'Kopi', amount: '8' }, slippage: '0.5' };

test('a swap has one page on every chain, and no rate until something has come of it', async () => {
  const onEvm = record({ status: 'COMPLETED', chain_evm: { evm_swap: [swap], evm_approve: [] } });
  const onSolana = record({ status: 'COMPLETED', chain_type: 'solana', chain_sol: { sol_swap: swap } });
  const { View } = kinds.SWAP!;
  for (const of of [onEvm, onSolana]) {
    const { container, unmount } = render(<View of={of} />, { wrapper });
    await waitFor(() => expect(textsOf(container)).toContain('USD Coin Ethereum - USDC 2 - Rp 80'));
    expect(textsOf(container)).toContain('Kopi Ethereum + KOPI 8');
    expect(rateOf(of)).toBe('KOPI 1 = USDC 0,25');
    unmount();
  }
  const nothing = { ...swap, out_token: { ...swap.out_token, amount: '0' } };
  expect(rateOf(record({ chain_evm: { evm_swap: [nothing] } }))).toBeUndefined();
});
