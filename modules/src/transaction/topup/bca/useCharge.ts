import { useIsFocused } from '@react-navigation/native';
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { usePoll } from 'packages/network';
import { formatNumber } from 'packages/utils/formatAmount';
import { useEffect, useState } from 'react';
import { depositState } from '../outcome/depositState';
import { useArrival } from '../outcome/useArrival';
import { tellArrival, useGoHome } from '../outcome/useGoHome';
import { exchangeNow, forgetWindow, lastCharge, windowOf } from './paymentWindow';
import { type BCACharge, useQueryDetailDepositBca } from './queries';

const POLL_MS = 5000;
/** The exchange may have seen the charge, and its money, before this device did. */
const DOUBT_MS = 3_600_000;

export const inRupiah = ({ amount }: BCACharge) => `Rp ${formatNumber(amount, 0)}`;

/** The open deposit and the seconds that are left for it. Only a page that the customer looks at moves on when it has ended. */
export function useCharge({ logoUrl, isBeingCancelled }: { logoUrl: string; isBeingCancelled: boolean }) {
  const giveWay = useGiveWay();
  const goHome = useGoHome();
  const isFocused = useIsFocused();
  const { data: latest, refetch, ...query } = useQueryDetailDepositBca();
  // Whoever comes back late wants to know of the deposit that was shown here before.
  const [last, setLast] = useState<BCACharge | undefined>(lastCharge);
  if (latest && latest !== last) setLast(latest);
  const charge = latest === undefined ? undefined : last;
  usePoll(refetch, isFocused && POLL_MS);

  const { seconds, restart } = useCountdown(0);
  const [counted, setCounted] = useState<{ amount: number; start: number }>();
  useEffect(() => {
    if (!charge) return;
    const { start, end } = windowOf(charge);
    restart(Math.max(0, Math.ceil((end - exchangeNow()) / 1000)));
    setCounted({ amount: charge.amount, start });
  }, [charge, restart]);

  const isGone = latest === null;
  const isCounted = charge !== undefined && counted?.amount === charge.amount;
  const { hasArrived } = useArrival({
    amounts: charge ? [charge.amount] : [],
    since: (counted?.start ?? 0) - DOUBT_MS,
    isDue: isGone && isCounted,
  });
  const state = isCounted ? depositState({ isAwaited: !isGone, hasArrived, isTimeOver: seconds === 0 }) : 'open';

  useEffect(() => {
    if (!isFocused || isBeingCancelled || !isGone) return;
    if (!charge) return giveWay('TopupViaBCAScreen', { logoUrl });
    if (state === 'open') return;
    forgetWindow();
    if (state === 'expired') {
      return giveWay('TopUpBCAExpiredScreen', { amountFormatted: inRupiah(charge), logoUrl });
    }
    goHome();
    if (state === 'paid') tellArrival(inRupiah(charge));
  }, [charge, giveWay, goHome, isBeingCancelled, isFocused, isGone, logoUrl, state]);

  return { ...query, refetch, data: charge, seconds };
}
