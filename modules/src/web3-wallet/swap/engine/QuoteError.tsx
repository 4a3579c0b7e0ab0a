import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';
import { K_TRACKING_DOVRA_WEB3_SWAP_SHOW_ERROR } from '../events';

/** In the words of the exchange, in both languages. */
const NO_ROUTE = ['No route found', 'Rute swap tidak tersedia'];

/** Why there is no price; a lost answer has no words of its own. */
export function QuoteError({ refusal }: { refusal?: string }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const hasNoRoute = refusal !== undefined && NO_ROUTE.includes(refusal);
  const message = hasNoRoute
    ? t('web3.swap.route_unavailable.error.desc')
    : (refusal ?? t('web3.swap.error_load.message'));
  const track = useEffectEvent(() => logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SHOW_ERROR, { errorText: message }));
  useEffect(() => track(), []);
  return (
    <Box p="s" gap="xxxs" borderRadius="s" bg="subduedDanger" role="alert" testID="box-swap-error">
      {hasNoRoute && (
        <Text variant="label14" fontFamily="Inter-SemiBold" color="inkDanger">
          {t('web3.swap.route_unavailable.error')}
        </Text>
      )}
      <Text variant="label14" color="inkDanger">
        {message}
      </Text>
    </Box>
  );
}
