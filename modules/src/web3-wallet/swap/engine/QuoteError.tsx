/*
 * Shows why a swap has no price, and logs the words shown. A refusal that means there is no route
 * gets a title and a translated explanation, another one is shown as it came, and without one a
 * general text stands in. The refresh button depends on the caller passing `retry`.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';
import { K_TRACKING_DOVRA_WEB3_SWAP_SHOW_ERROR } from '../events';

/** In the words of the exchange, in both languages. */
const NO_ROUTE = ['No route found', 'Rute swap tidak tersedia'];

type Props = {
  refusal?: string;
  /** Where nobody asks again by themselves. */
  retry?: () => unknown;
};

/** Why there is no price; a lost answer has no words of its own. */
export function QuoteError({ refusal, retry }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // The whole text has to match: a longer sentence that merely contains 'No route found' is shown
  // as it came.
  const hasNoRoute = refusal !== undefined && NO_ROUTE.includes(refusal);
  const message = hasNoRoute
    ? t('web3.swap.route_unavailable.error.desc')
    : (refusal ?? t('web3.swap.error_load.message'));
  // Reads the current message without being a dependency, so the effect below logs on mount and
  // not again when the message changes.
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
      {retry && (
        <TouchableOpacity alignSelf="flex-start" hitSlop={12} onPress={() => void retry()}>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('general.button.refresh')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
