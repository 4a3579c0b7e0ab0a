/*
 * Takes the target price, typed or picked as a step from the current price, and shows the gap
 * between the two. The text lives in the entry it is given; only the focus is kept here. Until the
 * current price is known, the steps are disabled and neither gap nor error appears.
 */
import { Arrow, type SupportedCurrency } from 'modules/coins/public';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { toPriceEntry, typePrice } from 'modules/shared/amount/priceEntry';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { LimitOrderSide } from '../api';
import { isPriceTooSoon } from './checks';
import type { LimitOrderEntry } from './useLimitOrder';

/** How far from today's price, beginning with the nearest. */
const steps = { buy: [-0.01, -0.03, -0.05, -0.1, -0.2], sell: [0.01, 0.03, 0.05, 0.1, 0.2] };

type Props = { side: LimitOrderSide; coin: SupportedCurrency; entry: LimitOrderEntry; autoFocus: boolean };

/** The price that the order waits for, and how far that is from today's. */
export function TargetPriceInput({ side, coin, entry, autoFocus }: Props) {
  const { t } = useTranslation();
  const { target, setTarget, price, currentPrice } = entry;
  const [isFocused, setIsFocused] = useState(false);
  // Judged only once the field is left, so a half-typed price raises no error. A target equal to
  // the current price is allowed on both sides.
  const isWrong = !isFocused && currentPrice !== undefined && isPriceTooSoon(side, price, bn(currentPrice));

  // With a current price of 1000000, the buyer's step of -0.05 sets 950000, and the gap then reads
  // 5% with an arrow down.
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Box flex={1}>
          <AmountInput
            currencySymbol="Rp"
            accessibilityLabel={t(`limit_${side}.target.title`)}
            testID="target-price"
            autoFocus={autoFocus}
            value={target}
            onChange={setTarget}
            read={typePrice}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
          />
        </Box>
        {currentPrice !== undefined && price.gt(0) && <Gap price={price.toFixed()} currentPrice={currentPrice} />}
      </Box>
      {isWrong && (
        <Text variant="label12" color="inkDanger" role="alert">
          {t(`limit_${side}.target.error`, { currency: coin.currencyGroup })}
        </Text>
      )}
      <Box mx={-16}>
        <PresetPercentagesButtons
          fractions={steps[side]}
          sign={side === 'sell' ? '+' : ''}
          disabled={currentPrice === undefined}
          onSelect={(step) => setTarget(toPriceEntry(bn(currentPrice!).times(bn(1).plus(step))))}
        />
      </Box>
    </>
  );
}

/**
 * Needs a known current price, as it divides by it.
 */
function Gap({ price, currentPrice }: { price: string; currentPrice: string }) {
  const { colors } = useTheme();
  // The sign picks arrow and colour, while the text shows the size alone. Halves round to the even
  // digit: 949500 against 1000000 is 5.05% and reads 5%.
  const difference = bn(price).minus(currentPrice);
  const color = difference.gt(0) ? 'alertSuccess' : 'alertDanger';
  return (
    <Box flexDirection="row" alignItems="center">
      <Arrow isArrowUp={difference.gt(0)} color={colors[color]} width={20} height={20} />
      <Text color={color} fontFamily="Inter-SemiBold">
        {`${difference.div(currentPrice).times(100).abs().dp(1, bn.ROUND_HALF_EVEN).toFormat()}%`}
      </Text>
    </Box>
  );
}
