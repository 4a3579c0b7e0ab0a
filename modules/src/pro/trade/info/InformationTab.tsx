/*
 * Shows the figures of a market's coin, a text about it and a disclaimer. The tab works out the
 * coin's code and name and hands them to the statistics. Figures and text come from separate
 * queries in separate sections, so one can load, fail and be retried without the other. The
 * figures and the sheet that explains them go over the same rows, which keeps the two in step.
 */
import { Widget } from 'modules/announcements/public';
import { coinFigureRows, figureText, useQueryCoinMetrics } from 'modules/market/facts/public';
import { useProStore } from 'modules/pro/core/public';
import { ReadableMarkdown } from 'modules/shared/markdown/ReadableMarkdown';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import { assetsOf } from '../page/useTradeSymbols';
import { TRADE_ABOUT_ASSET_TEST_LABELS } from '../testIds';
import { ChartLoader } from './ChartLoader';
import { useQueryMarketAbout } from './queries';

/** What the coin of a market is, and what it is worth as a whole. */
export function InformationTab({ symbolPair }: { symbolPair: string }) {
  const { t, i18n } = useTranslation();
  const { base } = assetsOf(symbolPair);
  // Falls back to the code while the properties hold no name for the coin, so titles are never
  // left without one.
  const name = useProStore(({ assetProperties }) => assetProperties.tokens?.[base]?.name) ?? base;
  // The answer is a list, of which the first entry is used. An empty list or an entry without text
  // shows nothing, which isn't treated as a failure. On Android, nestedScrollEnabled lets this
  // view scroll inside another one that scrolls.
  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={{ padding: 16, gap: 16 }}>
      <MarketStatisticsSection currency={base} tokenName={name} />
      <Section
        of={useQueryMarketAbout({ currencyGroup: base, language: i18n.language })}
        loading={<ChartLoader />}
        failed={(retry) => <ErrorView ctaAction={retry} />}
      >
        {([about]) =>
          about?.about ? (
            <Box>
              <Text fontFamily="Inter-SemiBold" testID={TRADE_ABOUT_ASSET_TEST_LABELS.LBL_INFO_TITLE}>
                {t('pro.chart.info.about.title', { token_name: name })}
              </Text>
              <ReadableMarkdown>{about.about}</ReadableMarkdown>
            </Box>
          ) : null
        }
      </Section>
      <Widget widgetName="trading_disclaimer" language={i18n.language} />
    </ScrollView>
  );
}

/**
 * The code goes into queries and amounts, the name into titles.
 */
type Coin = { currency: string; tokenName: string };

function MarketStatisticsSection({ currency, tokenName }: Coin) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const explain = () =>
    void BottomSheetService.show({
      title: t('trading.metric.token.title', { token: tokenName }),
      // The sheet gets only the code, as its texts need no figures and so no query of its own.
      renderContent: () => <MarketStatisticsBottomSheet currency={currency} />,
    });
  // The heading that opens the explanation is small, so hitSlop widens the area that reacts to a
  // touch by 12 on each side.
  return (
    <Section
      of={useQueryCoinMetrics(currency)}
      loading={<ChartLoader />}
      failed={(retry) => <ErrorView ctaAction={retry} />}
    >
      {(figures) => (
        <Box gap="xs">
          <TouchableOpacity flexDirection="row" alignItems="center" gap="xxxs" hitSlop={12} onPress={explain}>
            <Text fontFamily="Inter-SemiBold">{t('trading.metric.token.title', { token: tokenName })}</Text>
            <HelpOutline width={12} height={12} color={colors.inkSecondary} />
          </TouchableOpacity>
          {coinFigureRows.map((row) => {
            // May be empty, when there is nothing to show for this figure.
            const text = figureText(figures, row, i18n.language);
            // Rows in units carry the coin's code before the figure, the others "IDR". For "BTC" a
            // supply would start with "BTC", a value in money with "IDR". A figure without text
            // shows a bare dash, with no currency before it.
            return (
              <Box key={row.figure} flexDirection="row" justifyContent="space-between" gap="m">
                <Text variant="label12" color="inkSecondary" flexShrink={1}>
                  {t(row.label)}
                </Text>
                <Text variant="label12" fontFamily="Inter-SemiBold" textAlign="right">
                  {text ? `${row.isInUnits ? currency : 'IDR'} ${text}` : '-'}
                </Text>
              </Box>
            );
          })}
          <Text variant="label12" color="inkTertiary">
            {t('trading.metric.disclaimer')}
          </Text>
        </Box>
      )}
    </Section>
  );
}

const MarketStatisticsBottomSheet = ({ currency }: { currency: string }) => {
  // Each explanation has the key of its label with ".help" added. A new row in coinFigureRows
  // therefore needs two translations, or the sheet has no proper text for it.
  const { t } = useTranslation();
  return (
    <Box gap="m" px="m" pb="xl">
      {coinFigureRows.map(({ figure, label }) => (
        <Box key={figure}>
          <Text fontFamily="Inter-SemiBold">{t(label)}</Text>
          <Text color="inkSecondary">{t(`${label}.help`, { currency })}</Text>
        </Box>
      ))}
    </Box>
  );
};
