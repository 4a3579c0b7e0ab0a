/*
 * Shows a market's funding facts above the history of its rates. The facts come from the
 * instrument and are drawn right away, while the history has a query of its own, so loading, a
 * failure or an empty answer takes the place of the lower part only. The height of the section,
 * less what the facts take, goes to `HistoryRows`, which works out how many rows fit.
 */
import { usePerpsInstrument } from 'modules/pro/core/public';
import { ChartLoader, FactRow, type More } from 'modules/pro/trade/page/public';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { FundingCountdown, fundingText } from './funding';
import { HistoryRows } from './HistoryRows';
import { useQueryPerpsFundingRates } from './queries';

/**
 * An interval of 28,800,000 ms is divided by this and written as "8h"; a missing or zero interval
 * becomes "-".
 */
const HOUR_MS = 3_600_000;
/** What stands above the history. */
const HEAD = 100;

/**
 * `sectionHeight` covers the facts as well as the history. Of 400, 400 - 100 = 300 go to
 * `HistoryRows`, which keeps 48 for its titles and the way to more, and has places for floor(252 /
 * 24) = 10 rows. `HEAD` is subtracted whatever is drawn there, so it has to grow with the facts.
 */
type Props = { symbol: string; sectionHeight: number; more: More };

/** What longs pay shorts, or the other way round: now, next, and in the last months. */
export function FundingTab({ symbol, sectionHeight, more }: Props) {
  const { t } = useTranslation();
  const { funding_rate, predicted_funding_rate, funding_interval_ms } = usePerpsInstrument(symbol);
  // The query has already sorted these newest first; nothing here sorts them again.
  const rates = useQueryPerpsFundingRates(symbol);
  return (
    <Box px="m" pt="xs">
      <Box gap="xxs" height={HEAD - 8}>
        <FactRow label={t('pro.futures.current_funding_rate.label')} testID="lbl-funding-current-rate">
          {fundingText(funding_rate)}
        </FactRow>
        <FactRow label={t('pro.futures.countdown.label')}>
          <FundingCountdown symbol={symbol} />
        </FactRow>
        <FactRow label={t('pro.futures.interval.label')} testID="lbl-funding-interval">
          {funding_interval_ms ? `${funding_interval_ms / HOUR_MS}h` : '-'}
        </FactRow>
        <FactRow label={t('pro.futures.next_funding_rate.label')} testID="lbl-funding-rate-next">
          {fundingText(predicted_funding_rate)}
        </FactRow>
      </Box>
      <Section
        of={rates}
        loading={<ChartLoader />}
        failed={(retry) => <ErrorView ctaAction={retry} />}
        empty={
          <Text color="inkSecondary" textAlign="center" m="xl">
            {t('pro.futures.funding.empty.label')}
          </Text>
        }
      >
        {(all) => (
          <HistoryRows
            title={t('pro.futures.funding_rate.column')}
            rows={all}
            height={sectionHeight - HEAD}
            more={more}
            write={({ funding_rate: rate }) => fundingText(rate)}
            testID="lbl-funding-rate"
          />
        )}
      </Section>
    </Box>
  );
}
