/*
 * Shows what the insurance fund has held in the asset that a market is quoted in. The symbol
 * serves only to find that asset, and the query is keyed by it, so markets with the same quote
 * share one answer. The description is drawn together with the rows, so it too appears only once
 * the query has brought some.
 */
import { ChartLoader, type More, useMarketFacts } from 'modules/pro/trade/page/public';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { HistoryRows } from './HistoryRows';
import { useQueryPerpsInsurances } from './queries';

/** What stands above the history. */
const HEAD = 56;

/**
 * `sectionHeight` includes the description: of 400, 400 - 56 = 344 go to `HistoryRows`, which has
 * places for floor((344 - 48) / 24) = 12 rows.
 */
type Props = { symbol: string; sectionHeight: number; more: More };

/** What the fund has held that pays when the margin of a position was not enough. */
export function InsuranceTab({ symbol, sectionHeight, more }: Props) {
  // The description gets a fixed height of 56 - 8 = 48, and its font doesn't grow with the
  // system's setting, as larger text could run into the rows.
  const { t } = useTranslation();
  const { quote } = useMarketFacts(symbol);
  return (
    <Section
      of={useQueryPerpsInsurances(quote)}
      loading={<ChartLoader />}
      failed={(retry) => <ErrorView ctaAction={retry} />}
      empty={
        <Text color="inkSecondary" textAlign="center" m="xl">
          {t('pro.futures.insurance.empty.label')}
        </Text>
      }
    >
      {(all) => (
        <Box px="m" pt="xs">
          <Box height={HEAD - 8}>
            <Text variant="label12" color="inkSecondary" maxFontSizeMultiplier={1}>
              {t('pro.futures.insurance.tab.desc')}
            </Text>
          </Box>
          <HistoryRows
            title={t('pro.futures.usdt_balance.column')}
            rows={all}
            height={sectionHeight - HEAD}
            more={more}
            write={({ balance }) => bn(balance).toFormat(0)}
            testID="lbl-insurance-balance"
          />
        </Box>
      )}
    </Section>
  );
}
