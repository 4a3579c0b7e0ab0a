import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { navigationService } from 'packages/navigation';
import { refreshMoney, usePoll } from 'packages/network';
import { formatNumber } from 'packages/utils/formatAmount';
import { useEffect, useState } from 'react';
import { endOfWindow } from './paymentWindow';
import { type BCACharge, useQueryDetailDepositBca } from './queries';

const POLL_MS = 5000;

export const inRupiah = ({ amount }: BCACharge) => `Rp ${formatNumber(amount, 0)}`;

/**
 * The open deposit and the seconds that are left for it. The exchange doesn't say how a deposit has ended: one that is gone
 * within its time was paid. Only a page that the customer looks at moves on.
 */
export function useCharge({ logoUrl, isBeingCancelled }: { logoUrl: string; isBeingCancelled: boolean }) {
  const client = useQueryClient();
  const giveWay = useGiveWay();
  const isFocused = useIsFocused();
  const { data: latest, refetch, ...query } = useQueryDetailDepositBca();
  const [charge, setCharge] = useState<BCACharge>();
  if (latest && latest.amount !== charge?.amount) setCharge(latest);
  usePoll(refetch, isFocused && POLL_MS);

  const { seconds, restart } = useCountdown(0);
  const [counted, setCounted] = useState<BCACharge>();
  useEffect(() => {
    if (!charge) return;
    restart(Math.max(0, Math.ceil((endOfWindow(charge) - Date.now()) / 1000)));
    setCounted(charge);
  }, [charge, restart]);
  const isOver = counted !== undefined && counted === charge && seconds === 0;

  const isGone = latest === null;
  useEffect(() => {
    if (!isFocused || isBeingCancelled) return;
    if (charge && isOver) {
      giveWay('TopUpBCAExpiredScreen', { amountFormatted: inRupiah(charge), logoUrl });
    } else if (charge && isGone) {
      refreshMoney(client);
      void navigationService.resetToFeatureStack();
    } else if (isGone) {
      giveWay('TopupViaBCAScreen', { logoUrl });
    }
  }, [charge, client, giveWay, isBeingCancelled, isFocused, isGone, isOver, logoUrl]);

  return { ...query, refetch, data: charge, seconds };
}
