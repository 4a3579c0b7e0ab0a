/*
 * Shows the outcome of the summary query in one of three states. A failure replaces the figures
 * with a message and a button to try again. While there is no data the figures stay empty, a
 * loading text stands in for the cost and the details button is disabled. With data, the value is
 * coloured by comparing it with the money put in.
 */
import { BalanceText, DiffPriceText, formatRupiah } from 'modules/coins/public';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { Refresh } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { Box, Button, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { DCACalculatorSummary } from '../figures';

type Props = { of: QueryState<DCACalculatorSummary>; currencyGroup: string; onPressDetails: () => void };

/** What the purchases would be worth now, beside what they cost. */
export function ResultCard({ of: summary, currencyGroup, onPressDetails }: Props) {
  const { t } = useTranslation();
  // Failure is checked before anything else in the card, so no figures are drawn beside the error
  // message.
  const { hasFailed, retry } = useRetry(summary);
  // The empty object lets both figures be undefined until there is data, and the markup below
  // tests for that.
  const { finalAssetValue, totalFiatInvested } = summary.data ?? {};
  // Compared as numbers, since the value is a string: as text, "900000" would come after
  // "1000000". Breaking even is not a loss and gets the success colour. The cost is known whenever
  // the value is, as both come from the same summary.
  const hasLost = finalAssetValue !== undefined && bn(finalAssetValue).lt(totalFiatInvested!);
  return (
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" p="m" gap="xxs" testID="dca_calculator_result">
      <Text variant="label12" color="inkSecondary">
        {t('dca.calculator.label.current_value', { token_symbol: currencyGroup })}
      </Text>
      {hasFailed ? (
        <>
          <Text variant="label14" color="inkSecondary">
            {t('section_failed_to_load.title')}
          </Text>
          <Button variant="text-button" alignSelf="flex-start" ml={-8} Icon={Refresh} onPress={() => void retry()}>
            {t('general.button.refresh')}
          </Button>
        </>
      ) : (
        <>
          <BalanceText variant="h2" color={summary.data && (hasLost ? 'alertDanger' : 'alertSuccess')}>
            {finalAssetValue && formatRupiah(finalAssetValue)}
          </BalanceText>
          <DiffPriceText currentPrice={finalAssetValue} diffPrice={totalFiatInvested} />
          <Text variant="label14" color="inkSecondary">
            {totalFiatInvested === undefined
              ? t('loading.general')
              : t('dca.calculator.label.principal_value', { principal: formatNumber(totalFiatInvested, 0) })}
          </Text>
          <Button
            variant="text-button"
            alignSelf="flex-start"
            ml={-8}
            disabled={!summary.data}
            onPress={onPressDetails}
            testID="btnSeeDetails"
          >
            {t('dca.calculator.button_details')}
          </Button>
        </>
      )}
    </Box>
  );
}
