import { renameToIDR } from 'modules/pro/core/public';
import { fundsMove, transferTypes } from 'modules/pro/shared/public';
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { futuresToRetail, retailToFutures, retailToPro, withinPro } from './api';
import type { OwnWallet } from './wallets';

/** The asset by its code, the amount as a plain decimal. */
export type OwnTransfer = { source: OwnWallet; destination: OwnWallet; asset: string; amount: string };

function requestOf({ source, destination, asset, amount }: OwnTransfer) {
  const payload = { amount, currency: asset };
  if (source === 'RETAIL') return destination === 'PRO' ? retailToPro(payload) : retailToFutures(payload);
  if (source === 'PERPS')
    return destination === 'PRO' ? withinPro('PRO_FROM_PERPS', payload) : futuresToRetail(payload);
  return withinPro(destination === 'PERPS' ? 'PERPS' : 'RETAIL', payload);
}

/** How the history names what goes into each wallet and out of it; it has no names for the retail wallet. */
const listsOf = {
  PRO: ['INTERNAL_WITHDRAWAL', 'INTERNAL_DEPOSIT'],
  PERPS: ['INTERNAL_WITHDRAWAL_PERPS', 'INTERNAL_DEPOSIT_PERPS'],
  RETAIL: [],
} as const;

/** Moves money between two of the customer's own wallets, once. The history of Pro tells of all of them. */
export const ownTransfer = fundsMove({
  name: 'ownTransfer',
  what: ({ asset, amount }) => i18n.t('money.transfer.label', { amount: `${asset} ${formatNumber(amount)}` }),
  request: requestOf,
  types: () => transferTypes,
  matches: ({ lists = [], ...movement }, { source, destination, asset, amount }: OwnTransfer) =>
    lists.every((list) => list === listsOf[source][0] || list === listsOf[destination][1]) &&
    renameToIDR(movement.asset) === asset &&
    bn(movement.amount).eq(amount),
  answerOf: () => ({}),
  tab: 'transfer',
  // A closing without an answer holds up no margin.
  passesEndings: true,
});
