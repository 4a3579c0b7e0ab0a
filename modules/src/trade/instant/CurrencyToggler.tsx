import type { SupportedCurrency } from 'modules/coins/public';
import { useQueryEstimationTradingPrice } from 'modules/prices/public';
import { useTranslation } from 'packages/i18n';
import { SwapVertical } from 'packages/icons';
import { IconButton, useTheme } from 'packages/tessel-ui';
import type { LimitOrderSide } from '../limitOrder/api';

export const TOGGLER_SIZE = 40;

type Props = {
  type: LimitOrderSide;
  coin: SupportedCurrency;
  /** The currency that the amount is to be typed in. */
  target: SupportedCurrency;
  onPress: (price: string) => void;
};

/** Changes the currency of an amount at the price of the moment; rests while there is none. */
export function CurrencyToggler({ type, coin, target, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: prices } = useQueryEstimationTradingPrice(coin);
  return (
    <IconButton
      width={TOGGLER_SIZE}
      height={TOGGLER_SIZE}
      bg="canvasSecondary"
      disabled={!prices}
      opacity={prices ? 1 : 0.6}
      accessibilityLabel={t('trade.currency_toggler.label', { currency: target.name })}
      onPress={() => prices && onPress(type === 'buy' ? prices.buyPrice : prices.sellPrice)}
      testID="currency-toggler"
    >
      <SwapVertical width={20} height={20} color={colors.inkPrimary} />
    </IconButton>
  );
}
