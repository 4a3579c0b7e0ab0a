/*
 * Lists the maker and taker fee, the taxes and the order limits of one market. The fees come from
 * a query and the limits from the store, so either can be there before the other. Nothing waits
 * for them: what is missing shows as a dash, a default or zero, and is replaced when it arrives.
 */
import { useProStore } from 'modules/pro/core/public';
import { openWebViewScreen } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { MAKER_TAKER_FEE_DOVRA_ACADEMY_LINK } from '../constants';
import { FactRow, FactTitle } from './FactRow';
import { useQueryUserTradingDetail } from './queries';

/** The same in every language. */
const LIMITS = 'Limits';

/**
 * Takes a share and gives a percentage without the sign: "0.0011" becomes 0.11.
 */
const inPercent = (share: string) => bn(share).times(100).toFormat();

/** What trading costs on a market, and how large an order may be. */
export function TradingFeeRules({ close, symbol }: { close: () => void; symbol: string }) {
  const { t, i18n } = useTranslation();
  const { data } = useQueryUserTradingDetail();
  const rules = useProStore(({ reference }) => reference.symbols?.get(symbol));
  // The empty object stands in while the query loads and for a market it doesn't list. Defaults
  // replace only undefined fields, and exist for the taxes and the cfx fee alone: without data
  // these read 0.11, 0.1 and 0.02.
  const { maker_fee, taker_fee, ppn_tax = '0.0011', pph_tax = '0.001', cfx_fee = '0.0002' } = data?.[symbol] ?? {};
  // Maker and taker fee have no default, so without a readable value the row says "-%" and names
  // no fee that might not apply.
  const writeFee = (fee?: string) => `${readDecimalText(fee) ? inPercent(fee!) : '-'}%`;
  const { baseAsset: base = '', quoteAsset: quote = '' } = rules ?? {};
  // Without rules the currency is an empty string and the value 0; trim then removes the leading
  // space and leaves "0".
  const write = (currency: string, value: Decimal = bn(0)) => `${currency} ${value.toFormat()}`.trim();
  const learnMore = () => {
    // The sheet is closed before the web page opens, so that it doesn't stay on top of it.
    close();
    void openWebViewScreen(MAKER_TAKER_FEE_DOVRA_ACADEMY_LINK[i18n.language]);
  };
  return (
    <Box px="m" pb="m" gap="xs">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('trade.fees_rules.title')}
      </Text>
      <FactTitle>{t('trade.fees.label')}</FactTitle>
      <FactRow label={t('trade.fees_rules.maker_fee.label')}>{writeFee(maker_fee)}</FactRow>
      <FactRow label={t('trade.fees_rules.taker_fee.label')}>{writeFee(taker_fee)}</FactRow>
      <MarkedText
        variant="label10"
        color="inkTertiary"
        i18nKey="pro.fees_limits_cfx.tax.desc"
        values={{ value1: inPercent(ppn_tax), value2: inPercent(pph_tax), value3: inPercent(cfx_fee) }}
        marks={['plain', learnMore]}
      />
      <FactTitle>{LIMITS}</FactTitle>
      <FactRow label={t('trade.fees_rules.rules.max_size.label')}>{write(base, rules?.maxSize)}</FactRow>
      <FactRow label={t('trade.fees_rules.rules.min_size.label')}>{write(base, rules?.minSize)}</FactRow>
      <FactRow label={t('trade.fees_rules.rules.max_notional.label')}>{write(quote, rules?.maxValue)}</FactRow>
      <FactRow label={t('trade.fees_rules.rules.min_notional.label')}>{write(quote, rules?.minValue)}</FactRow>
      <FactRow label={t('trade.fees_rules.rules.min_qty.label')}>{write(base, rules?.quantityTickSize)}</FactRow>
      <FactRow label={t('trade.fees_rules.rules.min_tick.label')}>{write(quote, rules?.priceTickSize)}</FactRow>
    </Box>
  );
}
