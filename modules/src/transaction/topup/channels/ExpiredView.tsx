/*
 * Draws a card with a fixed 00:00 and a button that hands the retry to its parent. It has no timer
 * of its own, so the parent must decide when the time is over. As it is memoised, the parent's
 * handler has to stay the same function between renders, or the card renders again each time.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { memo } from 'react';

/** The time to pay is over. */
export const ExpiredView = memo(function ExpiredView(props: { handleNavigateRetryDeposit: () => void }) {
  const { t } = useTranslation();
  return (
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="m">
      <Box flexDirection="row" justifyContent="space-between" pb="s" borderBottomWidth={1} borderColor="outline">
        <Text variant="label14" color="inkSecondary">
          {t('ovo_deposit.label.waiting_payment')}
        </Text>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="inkDanger">
          00:00
        </Text>
      </Box>
      <Text variant="h3" mt="m" accessibilityRole="header">
        {t('ovo_deposit.timeout.tile')}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xxxs" mb="m">
        {t('ovo_deposit.timeout.title_description')}
      </Text>
      <Button onPress={props.handleNavigateRetryDeposit}>{t('ovo_deposit.timeout.button')}</Button>
    </Box>
  );
});
