import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from './amounts.ts';
import type { Transaction } from './history.ts';

export type OwnWallet = 'spot' | 'pro' | 'futures';

/** How an asset moves between a customer's wallets; what is left out is open. */
export type TransferState = {
  isRetailOpen?: boolean;
  pro?: 'AVAILABLE' | 'INACTIVE' | 'MAINTENANCE';
  futures?: 'AVAILABLE' | 'MAINTENANCE';
};

/** As the retail history names them; what stays in Pro is told there alone. */
const types: Record<string, string | undefined> = {
  'spot pro': 'send_pro',
  'spot futures': 'send_perps',
  'pro spot': 'receive_pro',
  'futures spot': 'receive_perps',
};

const closed = { en: "This can't be transferred right now.", id: 'Aset ini belum bisa ditransfer.' };
const tooLittle = { en: 'Your balance is too low.', id: 'Saldo kamu kurang.' };

/** Futures are paid in one currency, and hold no other. */
export const stateOf = ({ transferStates }: Exchange, code: string): Required<TransferState> => ({
  isRetailOpen: true,
  pro: 'AVAILABLE',
  futures: code === 'USDT' ? 'AVAILABLE' : 'MAINTENANCE',
  ...transferStates[code],
});

/** Moves money between a customer's own wallets: once, on both sides. */
export function transfer(
  exchange: Exchange,
  account: Account,
  [from, to]: [OwnWallet, OwnWallet],
  code: string,
  amount: unknown,
): Transaction {
  const { code: currency, decimals } = exchange.coin(code);
  const { isRetailOpen, pro, futures } = stateOf(exchange, currency);
  const isOpen = { spot: isRetailOpen, pro: pro === 'AVAILABLE', futures: futures === 'AVAILABLE' };
  const { status, features } = exchange.proStatus as Record<string, unknown>;
  const { transfer: state = 'LIVE' } = features as { transfer?: string };
  if (!isOpen[from] || !isOpen[to] || status !== 'LIVE' || state !== 'LIVE') {
    throw new Refusal(400, 'err_transfer_closed', closed);
  }
  const units = toUnits(amount, decimals);
  if (!units) throw new Refusal(400, 'err_invalid_amount', { en: 'Check the amount.', id: 'Cek lagi jumlahnya.' });
  if (from === 'futures' && units > exchange.futures.withdrawableOf(account)) {
    throw new Refusal(400, 'err_user_balance', tooLittle);
  }
  const moved = exchange.history.add({
    account: account.id,
    type: types[`${from} ${to}`] ?? 'transfer_pro',
    paid: { currency, units, wallet: from },
    received: { currency, units, wallet: to },
  });
  exchange.futures.hasChanged(account);
  return moved;
}
