/*
 * Shows one alert as a row with its direction, target price and frequency, and a bin that deletes
 * it without a question. The row doesn't remove itself: the mutation has the lists read again, and
 * the row goes when the new list comes without it.
 */
import { Arrow } from 'modules/coins/public';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons';
import { Box, IconButton, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import type { PriceAlert } from './api';
import { useMutateDeletePriceAlert } from './queries';

/** What an alert waits for. Its bin deletes it at once. */
export function PriceAlertItem({ alert }: { alert: PriceAlert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Each row has a mutation of its own, so a running deletion disables this bin and not those of
  // other rows.
  const { mutate: remove, isPending } = useMutateDeletePriceAlert();
  useLoadingPopup(isPending);
  // The direction picks arrow, colour and sentence together, so the three can't contradict each
  // other.
  const isRise = alert.type === 'greater_than';
  // The name of a theme colour, not its value: the marked text takes the name, while the arrow
  // needs it looked up in `colors`.
  const color = isRise ? 'alertSuccess' : 'alertDanger';
  // Alerts are created with the code in lower case, so "btc" is shown as "BTC".
  const tokenSymbol = alert.currency.toUpperCase();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={64}
      pl="m"
      pr="xs"
      py="s"
      borderBottomWidth={1}
      borderColor="outline"
      testID="price_alert_item"
    >
      <Arrow isArrowUp={isRise} color={colors[color]} width={24} height={24} />
      <Box flex={1} gap="xxxs">
        <MarkedText
          i18nKey={isRise ? 'setalert.list.goesup' : 'setalert.list.drops'}
          values={{ tokenSymbol, targetprice: readDecimalText(alert.amountIdr)?.toFormat() }}
          marks={['plain', { color }]}
        />
        <Text variant="label12" color="inkTertiary">
          {t(alert.frequency === 'all' ? 'setalert.notification.onrepeat' : 'setalert.notification.once')}
        </Text>
      </Box>
      <IconButton
        disabled={isPending}
        onPress={() => remove(alert)}
        accessibilityLabel={t('pricealert.delete.label', { tokenSymbol })}
        testID="btn-delete-coin"
      >
        <Trash width={20} height={20} color={colors.inkTertiary} />
      </IconButton>
    </Box>
  );
}
