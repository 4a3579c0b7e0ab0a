/*
 * Builds the explanations of mark price, leverage and funding and hands them to `explain`, which
 * shows each in a bottom sheet. The openers pass translation keys rather than finished texts, so
 * they are plain functions that use no hook. Mark price and leverage come with an article to read
 * on, funding with a small table of the market's own rates instead.
 */
import { K_PERPS_LEVERAGE_LINKS, K_PERPS_MARK_PRICE_LINKS, usePerpsInstrument } from 'modules/pro/core/public';
import { FactRow } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { explain } from '../controls/explain';
import { FundingCountdown, fundingText } from '../market/funding';

export const explainMarkPrice = () =>
  explain({
    title: 'pro.futures.mark_price.bottomsheet.title',
    text: 'pro.futures.mark_price.bottomsheet.desc',
    article: { label: 'pro.futures.mark_price.bottomsheet.cta2', links: K_PERPS_MARK_PRICE_LINKS },
  });

export const explainLeverage = () =>
  explain({
    title: 'pro.futures.leverage.bottomsheet.title',
    text: 'pro.futures.leverage.bottomsheet.desc',
    article: { label: 'pro.futures.leverage.bottomsheet.cta2', links: K_PERPS_LEVERAGE_LINKS },
  });

/**
 * The element is only created here; its hooks run once the sheet draws it, so this needs no
 * component around the call.
 */
export const explainFunding = (symbol: string) =>
  explain({
    title: 'pro.futures.funding_rate.bottomsheet.title',
    text: 'pro.futures.funding_rate.bottomsheet.desc',
    detail: <FundingRates symbol={symbol} />,
  });

function FundingRates({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  // Either rate may be undefined, and `fundingText` then writes "-", so the rows keep their
  // places.
  const { funding_rate, predicted_funding_rate } = usePerpsInstrument(symbol);
  return (
    <Box gap="xs" mb="m">
      <FactRow label={t('pro.futures.countdown.label')}>
        <FundingCountdown symbol={symbol} />
      </FactRow>
      <FactRow label={t('pro.futures.current_funding_rate.label')}>{fundingText(funding_rate)}</FactRow>
      <FactRow label={t('pro.futures.next_funding_rate.label')}>{fundingText(predicted_funding_rate)}</FactRow>
    </Box>
  );
}
