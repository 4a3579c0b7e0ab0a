/*
 * Describes the claim request as a recorded move, with its label, currency and matching rule, and
 * offers it to screens as a hook.
 */
import { formatRupiah } from 'modules/coins/public';
import { isOfAmount, recordedMove } from 'modules/records/public';
import i18n from 'packages/i18n';
import { request, useMoneyRequest } from 'packages/network';
import { text } from 'packages/network/form';

const postClaim = (amount: string) =>
  request({
    method: 'POST',
    url: '/v2/referral-v2/claim',
    data: { amount },
    answer: { payload: { transaction_id: text } },
  });

/** Moves commission into the rupiah wallet. */
export const commissionClaim = recordedMove({
  name: 'commissionClaim',
  type: 'referral_commission',
  what: (amount) => i18n.t('money.commission.label', { amount: formatRupiah(amount) }),
  currencyGroup: () => 'IDR',
  request: postClaim,
  matches: isOfAmount,
  // Wraps the id in a payload, the shape that postClaim's answer has and the claim screen reads.
  answerOf: ({ transaction_id }) => ({ payload: { transaction_id } }),
});

export const useMutateReferralV2Claim = () => useMoneyRequest(commissionClaim);
