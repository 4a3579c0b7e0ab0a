import { renameToIDR } from 'modules/pro/core/public';
import {
  getFundingHistory,
  K_HISTORY_FILTER_STATUS_FAILED,
  transfersIn,
  transferTypes,
} from 'modules/pro/shared/public';
import i18n from 'packages/i18n';
import type { Ask, MoneyMove } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { futuresToRetail, retailToFutures, retailToPro, withinPro } from './api';
import type { OwnWallet } from './wallets';

export type OwnTransfer = {
  source: OwnWallet;
  destination: OwnWallet;
  /** Its code. */
  asset: string;
  /** A plain decimal. */
  amount: string;
  /** The exchange's time of the press. */
  at: number;
};

const HOUR_MS = 3_600_000;

const historyAround = async (at: number, ask: Ask) => {
  const { data } = (await ask(getFundingHistory({ from: at - HOUR_MS, to: at + HOUR_MS, type: transferTypes }))).data;
  return transfersIn(data);
};

function requestOf({ source, destination, asset, amount }: OwnTransfer) {
  const payload = { amount, currency: asset };
  if (source === 'RETAIL') return destination === 'PRO' ? retailToPro(payload) : retailToFutures(payload);
  if (source === 'PERPS')
    return destination === 'PRO' ? withinPro('PRO_FROM_PERPS', payload) : futuresToRetail(payload);
  return withinPro(destination === 'PERPS' ? 'PERPS' : 'RETAIL', payload);
}

/** Moves money between two of the customer's own wallets. All of it stands in the history of Pro, also what Pro never saw. */
export const ownTransfer: MoneyMove<OwnTransfer, object, string[]> = {
  name: 'ownTransfer',
  what: ({ asset, amount }) => i18n.t('money.transfer.label', { amount: `${asset} ${formatNumber(amount)}` }),
  note: async ({ at }, ask) => (await historyAround(at, ask)).map(({ id }) => id),
  request: requestOf,
  lookUp: async ({ asset, amount, at }, ask, known) =>
    (await historyAround(at, ask)).find(
      (entry) =>
        !known.includes(entry.id) &&
        renameToIDR(entry.asset) === asset &&
        bn(entry.amount).eq(amount) &&
        entry.status !== K_HISTORY_FILTER_STATUS_FAILED,
    ),
  list: () => ({ name: 'HistoryScreen', params: { tab: 'transfer' } }),
};
