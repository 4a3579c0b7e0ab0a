import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect, useEffectEvent } from 'react';
import { useQueryPriceAlerts, useQueryPriceAlertTerms } from './queries';

/** The alert limit of a coin, once the customer has reached it. */
export function useReachedLimit(currency: string): number | undefined {
  const { data: alerts } = useQueryPriceAlerts({ currency });
  const { data: terms } = useQueryPriceAlertTerms();
  return alerts && terms && alerts.length >= terms.limit ? terms.limit : undefined;
}

export function useTellLimit() {
  const { t } = useTranslation();
  return (limit: number) => void SnackbarService.show({ description: t('snackbar.alert.limit', { limit }) });
}

/** Closes the screen of a customer who can have no more alerts for a coin. */
export function useLeaveAtLimit(currency: string, isWatching: boolean) {
  const goBack = useGoBackOrHome();
  const tellLimit = useTellLimit();
  const limit = useReachedLimit(currency);
  const leave = useEffectEvent((reached: number) => {
    tellLimit(reached);
    goBack();
  });
  useEffect(() => {
    if (isWatching && limit !== undefined) leave(limit);
  }, [isWatching, limit]);
}
