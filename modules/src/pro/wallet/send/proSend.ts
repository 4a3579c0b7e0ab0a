/*
 * Describes a send to fundsMove: its text, its request, its types of movement, and how to
 * recognise it among movements.
 */
import { renameToIDR } from 'modules/pro/core/public';
import { fundsMove } from 'modules/pro/shared/public';
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { postSend, type SendFromPro } from './api';

/** Sends out of the Pro wallet, once. */
export const proSend = fundsMove({
  name: 'proSend',
  what: ({ asset, amount }) => i18n.t('money.send.label', { amount: `${renameToIDR(asset)} ${formatNumber(amount)}` }),
  request: postSend,
  types: ({ to }: SendFromPro) => ['username' in to ? 'OFFCHAIN_WITHDRAWAL' : 'WITHDRAWAL'],
  // Either amount may match, because postSend posts the amount for a customer but the total for an
  // address. A movement without a memo equals an empty one.
  matches: (movement, { asset, amount, total, to }) => {
    const isSameRecipient =
      'username' in to
        ? movement.username === to.username
        : movement.address === to.address && (movement.memo ?? '') === to.memo;
    return isSameRecipient && movement.asset === asset && [amount, total].some((own) => bn(own).eq(movement.amount));
  },
  // Gives a movement the same shape as the answer to postSend.
  answerOf: ({ id }) => ({ data: { withdrawal_id: id } }),
  tab: 'send-receive',
});
