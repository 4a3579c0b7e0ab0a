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

/** Moves money between two of the customer's own wallets, once. The history of Pro tells of all of them. */
export const ownTransfer = fundsMove({
  name: 'ownTransfer',
  what: ({ asset, amount }) => i18n.t('money.transfer.label', { amount: `${asset} ${formatNumber(amount)}` }),
  request: requestOf,
  types: () => transferTypes,
  matches: (movement, { asset, amount }: OwnTransfer) =>
    renameToIDR(movement.asset) === asset && bn(movement.amount).eq(amount),
  answerOf: () => ({}),
  tab: 'transfer',
});
