/*
 * Draws a row with today's realized profit or loss that opens onto the sum and the chart of the
 * last days. Both parts live on one query, which runs while the row is still closed, because
 * today's amount is the last entry of the same list. Row and opened part share one failure state,
 * but only the opened part offers a retry. Hidden balances turn the amounts into bullets and drop
 * the percentage.
 */
import { getPercentageColor, getPnlPlusMinusSign } from 'modules/pro/core/public';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { usePerpsMargin } from '../margin/usage';
import { HIDDEN, PerpsRealizedPnLChart } from './PerpsRealizedPnLChart';
import { type DayOfPnL, usePerpsRealizedPnL } from './realizedPnL';

/** "+USDT 12,50"; nothing at all is "USDT 0". */
const renderPnLValue = (value: Decimal) =>
  `${getPnlPlusMinusSign(value)}USDT ${value.abs().toFormat(value.isZero() ? 0 : 2)}`;

/** What today has brought, and below it, for whoever opens it, the last seven days. */
export function PerpsRealizedPnLSection() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The chart is mounted only while open, so closing it also forgets which bar was selected.
  const [isOpen, setIsOpen] = useState(false);
  const query = usePerpsRealizedPnL();
  const { hasFailed, retry } = useRetry(query);
  // The days run from oldest to newest, so the last is today. A day without profit is a Decimal of
  // zero, which is truthy and shows as an amount, not as loading.
  const today = query.data?.at(-1)?.pnl;
  // Data goes before failure in both parts: a failed reload leaves the figures standing, and the
  // error shows only where there are none.
  return (
    <Box mx="m" mb="m" borderWidth={1} borderColor="canvasOutline" borderRadius="xs">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        minHeight={44}
        px="s"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        testID="btn-realized-pnl"
      >
        <Text variant="label12" color="inkProSecondary">
          {t('pro.futures.wallet.chart.today_realized_pnl.label')}
        </Text>
        <Box flex={1} alignItems="flex-end">
          {today ? (
            <Today pnl={today} />
          ) : (
            <Text variant="label10" color={hasFailed ? 'alertDanger' : 'inkTertiary'}>
              {hasFailed ? t('Failed to load') : 'Loading...'}
            </Text>
          )}
        </Box>
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <ChevronDown width={16} height={16} color={colors.staticLight} aria-hidden />
        </Box>
      </TouchableOpacity>
      {isOpen &&
        (query.data ? (
          <Week days={query.data} />
        ) : (
          <Box minHeight={120} alignItems="center" justifyContent="center" gap="xs" pb="s">
            {hasFailed ? (
              <>
                <Text color="alertDanger">Failed to load chart data</Text>
                <Button variant="text-button" onPress={() => void retry()} testID="btn-retry">
                  {t('section_failed_to_load.cta')}
                </Button>
              </>
            ) : (
              <LoadingCircle color={colors.staticLight} />
            )}
          </Box>
        ))}
    </Box>
  );
}

function PnL({ value }: { value: Decimal }) {
  const { isObfuscated } = useBalanceObfuscation();
  // Rounded before colour and text are chosen. An amount of 0.004 becomes 0 and reads "USDT 0";
  // unrounded, it would not count as zero and would get two decimals.
  const shown = value.dp(2);
  const color = isObfuscated ? 'inkTertiary' : getPercentageColor(shown.toNumber());
  return (
    <Text variant="label12" fontFamily="Inter-SemiBold" color={color}>
      {isObfuscated ? HIDDEN : renderPnLValue(shown)}
    </Text>
  );
}

/** With its share of the wallet, where it has one. */
function Today({ pnl }: { pnl: Decimal }) {
  const { isObfuscated } = useBalanceObfuscation();
  // May be missing while the margin loads or after it failed. The amount then stands without a
  // percentage.
  const balance = usePerpsMargin().data?.total.walletBalance;
  // A profit of 5 on a balance of 200 gives 2.5 percent. A balance of zero leads to Infinity or
  // NaN, which isFinite keeps off the screen.
  const share = balance && pnl.div(balance).times(100);
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" columnGap={4}>
      <PnL value={pnl} />
      {!isObfuscated && share?.isFinite() && !share.isZero() && (
        <Text variant="label12" color={getPercentageColor(pnl.toNumber())}>
          {`(${share.toFormat(2)}%)`}
        </Text>
      )}
    </Box>
  );
}

function Week({ days }: { days: DayOfPnL[] }) {
  const { t, i18n } = useTranslation();
  // Languages other than English get the Indonesian words. The seven is fixed text here, while the
  // number of days comes from K_PERPS_PNL_WALLET_DAYS, so the two have to change together.
  const timeframe = i18n.language === 'en' ? '7-Day' : '7-hari';
  // The sum takes the exact amounts and is rounded once, in PnL. Three days of 0.004 make 0.012
  // and show as 0.01, where rounding each day first would make 0.
  return (
    <Box px="s" pb="s">
      <Box flexDirection="row" justifyContent="space-between" gap="s" mb="s">
        <Text variant="label12" color="inkProSecondary">
          {t('pro.futures.wallet.realized_pnl.timeframe.label', { timeframe })}
        </Text>
        <PnL value={days.reduce((sum, { pnl }) => sum.plus(pnl), bn(0))} />
      </Box>
      <PerpsRealizedPnLChart days={days} />
    </Box>
  );
}
