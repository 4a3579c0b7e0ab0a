/*
 * Lists the terms of the simulated plan and its totals as label and value pairs, followed by a
 * footnote with the price used. The terms come from the parameters, the totals from the summary,
 * and the first day and latest price from the two ends of the purchases. The purchases therefore
 * have to be in order of time and hold at least one entry.
 */
import { formatRupiah, type SupportedCurrency } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import type { DCASimulationParams } from '../api';
import type { DCASimulation } from '../figures';
import { useDayText } from '../useDayText';

/**
 * The wallet may be undefined, for instance while it is unknown. The plan is still shown then.
 */
type Props = { simulation: DCASimulation; params: DCASimulationParams; wallet: SupportedCurrency | undefined };

/** What was tried out, and what came of it. */
export function SimulatedPlan({ simulation: { purchases, summary }, params, wallet }: Props) {
  const { t } = useTranslation();
  const dayText = useDayText();
  const { amount, currencyGroup, interval } = params;
  // The coin's code stands in when there is no wallet, here for the symbol and in the footnote for
  // the name.
  const symbol = wallet?.currencySymbol ?? currencyGroup;
  // The start is the day of the first purchase, which need not be the start of the period asked
  // for. The interval becomes part of a translation key: "month" reads `general.month`. The total
  // of coins is formatted with the general maximum of decimals, not the coin's own number.
  return (
    <Box pt="xl">
      <Box px="m" pb="m">
        <LabelValue
          label={t('dca.simulation_detail.label.dca')}
          value={`${formatRupiah(amount)} / ${t(`general.${interval}`)}`}
          isValueBold
        />
        <LabelValue
          label={t('dca.simulation_detail.label.starting_from')}
          value={dayText(purchases[0]!.timestamp, true)}
          isValueBold
        />
        <LabelValue
          label={t('dca.simulation_detail.label.total_investment')}
          value={formatRupiah(summary.totalFiatInvested)}
          isValueBold
        />
        <LabelValue
          label={t('dca.simulation_detail.label.grand_total')}
          value={`${symbol} ${formatNumber(summary.totalAssetPurchased, K_MAX_DP_WALLET)}`}
          isValueBold
        />
        <Text variant="label12" color="inkTertiary" mt="xs">
          {t('dca.simulation_detail.label.footnote', {
            token_name: wallet?.name ?? currencyGroup,
            token_price: formatRupiah(purchases.at(-1)!.assetPrice),
            token_symbol: symbol,
          })}
        </Text>
      </Box>
      <Box height={4} bg="canvasSecondary" />
    </Box>
  );
}
