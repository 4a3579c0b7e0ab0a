/*
 * Gathers, for one send, the rules that its amount has to keep and the costs that come on top.
 * Four queries and an owner lookup feed it, and a part that hasn't loaded counts as zero,
 * undefined or not free, so the rules can be used from the first render.
 */
import { useQueryWalletTokenSettings } from 'modules/coins/public';
import { bn } from 'packages/utils/bn';
import { readDecimalText, readSmallestUnits } from 'packages/utils/readAmount';
import { useQuerySendLimit, useQueryStakingBenefitsFreeSend, useQueryWalletTransferFee } from '../fees/queries';
import { useAddressOwner } from '../recipient/contacts/useAddressOwner';
import type { Send } from '../routes';
import type { SendRules } from './rules';

/** What counts for this send, and what its network takes. */
export function useSendRules({ address, memo, username, walletChild }: Send) {
  const { tokenSymbol, decimal_point: decimals } = walletChild;
  const { data: settings } = useQueryWalletTokenSettings();
  const { data: limit } = useQuerySendLimit(tokenSymbol);
  const { data: transfer } = useQueryWalletTransferFee(tokenSymbol);
  const { data: free } = useQueryStakingBenefitsFreeSend();
  // With a username there is no address to look up; the name alone makes the send an inside one.
  const owner = useAddressOwner(username ? {} : { address, currency: tokenSymbol, memo });
  const isInside = Boolean(username || owner?.username);

  const fee = readSmallestUnits(transfer?.fee, decimals) ?? bn(0);
  // Takes the first rupiah entry whose percentage is above zero; one at zero or without a readable
  // percentage is passed over.
  const extraFee = transfer?.additionalFees.find(
    ({ cryptoAsset, percentage }) => cryptoAsset === 'IDR' && readDecimalText(percentage)?.gt(0),
  );
  const extra = readDecimalText(extraFee?.amountInDecimal) ?? bn(0);
  const minimum = settings?.find(({ token }) => token === tokenSymbol)?.minSendAmount;
  // The unit is the smallest step of the token: 8 decimals give 0.00000001.
  const rules: SendRules = {
    minimum: username ? '0' : minimum || '0',
    unit: bn(1).shiftedBy(-decimals),
    remaining: limit?.remaining_quota || undefined,
    grossMinimum: !username && extraFee && tokenSymbol.includes('IDR') ? fee.plus(extra) : undefined,
    isFree: !isInside && (free?.quota_left ?? 0) > 0,
  };
  return { rules, fee, extraFee: extraFee && { ...extraFee, amount: extra }, limit };
}
