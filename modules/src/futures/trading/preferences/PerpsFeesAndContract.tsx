/*
 * Shows the fees and the contract rules of one futures market as rows of labels and figures. They
 * come from the market's instrument, except that the limit of an open position goes before the
 * instrument's own. Figures may be missing, and then dashes stand in their place.
 */
import {
  K_PERPS_FEE_MULTIPLIER,
  type PerpsInstrument,
  usePerpsInstrument,
  usePerpsStore,
} from 'modules/pro/core/public';
import { FactRow, FactTitle, useMarketFacts } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';

/** The same in every language: a contract without an end has no day for it. */
const NO_DATE = 'n.a';

/**
 * Decimal arithmetic keeps the noise of binary fractions out of the text, such as 0.1 × 3 giving
 * 0.30000000000000004.
 */
const inPercent = (share: string) => bn(share).times(K_PERPS_FEE_MULTIPLIER).toFormat();
/**
 * Only a missing fee becomes a dash. A fee of '0' is a real one and is written as 0%.
 */
const writeFee = (share: string | undefined) => (share === undefined ? '-' : `${inPercent(share)}%`);

/** What trading costs on a futures market, and by which rules. */
export function PerpsFeesAndContract({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const instrument = usePerpsInstrument(symbol);
  // Undefined where the customer holds nothing in this market. The row for the largest position
  // then falls back to the instrument's limit, as it does for a limit of 0.
  const riskLimit = usePerpsStore(
    ({ openPositions }) => openPositions.openPositions.find((position) => position.symbol === symbol)?.riskLimit,
  );
  const { base, quote } = useMarketFacts(symbol);
  // The number 0 counts as missing here and gives dashes, but the text '0' doesn't: with USDT it
  // is written as USDT 0.
  const write = (currency: string, value: string | number | undefined) =>
    value ? `${currency} ${bn(value).toFormat()}` : '--';
  return (
    <Box px="m" pb="m" gap="xs">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.futures.contract_fees.title')}
      </Text>
      <FactTitle>{t('trade.fees.label')}</FactTitle>
      <Fees of={instrument} />
      <FactTitle>{t('pro.futures.contract.label')}</FactTitle>
      <FactRow label={t('pro.futures.contract.max_order_size.label')}>{write(base, instrument.max_size)}</FactRow>
      <FactRow label={t('pro.futures.contract.min_order_size.label')}>{write(base, instrument.min_size)}</FactRow>
      <FactRow label={t('pro.futures.contract.max_pos.label')}>
        {write(quote, riskLimit || instrument.max_pos_limit)}
      </FactRow>
      <FactRow label={t('pro.futures.contract.min_qty_tick.label')}>
        {write(base, instrument.quantity_tick_size)}
      </FactRow>
      <FactRow label={t('pro.futures.contract.min_price_tick.label')}>
        {write(quote, instrument.price_tick_size)}
      </FactRow>
      <FactRow label={t('pro.futures.contract.settlement.label')}>{quote}</FactRow>
      <FactRow label={t('pro.futures.contract.exp_date.label')}>{NO_DATE}</FactRow>
    </Box>
  );
}

/** Where the exchange tells its partner's share apart, the customer sees both. */
function Fees({
  of: { broker_maker_fee, broker_taker_fee, cfx_maker_fee, cfx_taker_fee, ...fees },
}: {
  /**
   * Partial, since the fees may be absent; what isn't taken out by name stays in the rest, the
   * undivided maker and taker fees among it.
   */
  of: Partial<PerpsInstrument>;
}) {
  const { t } = useTranslation();
  // The split is shown only if its four parts are there. With one of them missing, the undivided
  // fees are shown instead, so that no half of a split passes for the whole. A part of '0' is a
  // text with something in it and counts as present.
  if (!broker_maker_fee || !broker_taker_fee || !cfx_maker_fee || !cfx_taker_fee) {
    const label = (kind: string) => t('pro.futures.maker_taker.fee.label', { 'Maker/Taker': kind });
    return (
      <>
        <FactRow label={label('Maker')}>{writeFee(fees.maker_fee)}</FactRow>
        <FactRow label={label('Taker')}>{writeFee(fees.taker_fee)}</FactRow>
      </>
    );
  }
  // The rows hold the broker's fees alone. The exchange's go into the sentence below them, as bare
  // numbers without the percent sign that writeFee adds.
  return (
    <>
      <FactRow label={t('trade.fees_rules.maker_fee.label')}>{writeFee(broker_maker_fee)}</FactRow>
      <FactRow label={t('trade.fees_rules.taker_fee.label')}>{writeFee(broker_taker_fee)}</FactRow>
      <Text variant="label10" color="inkTertiary">
        {t('pro.futures.fees_contract.fees.disclaimer', {
          value1: inPercent(cfx_maker_fee),
          value2: inPercent(cfx_taker_fee),
        })}
      </Text>
    </>
  );
}
