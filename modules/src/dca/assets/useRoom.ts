import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { useQueryDCAQuota } from '../queries';

const USUAL_QUOTA = 50;
const FEW = 2;

/** How many more coins the customer's plans may hold, which they are told when it gets tight. */
export function useRoom(selected: number, isInView: boolean) {
  const { t } = useTranslation();
  const { data: quota, isLoading } = useQueryDCAQuota();
  const { max_quota: most = USUAL_QUOTA, quota_left: left } = quota ?? {};
  // It may fall below the choice while that is made. As long as nobody knows it, the exchange decides.
  const rest = left === undefined ? undefined : Math.max(0, left - selected);

  useEffect(() => {
    if (!isInView || rest === undefined || rest > FEW) return;
    const description = rest
      ? t('dca.snackbar.asset_limit_max', { amount: most, count: rest })
      : t('dca.snackbar.asset_limit', { amount: 0 });
    void SnackbarService.show({ description });
  }, [isInView, rest, most, t]);

  return { isFull: rest === 0, isLoading };
}
