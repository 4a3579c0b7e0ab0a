/*
 * Heads a trade with its title, the coin's logo and an estimated price. One query brings both
 * prices, and `type` chooses the price together with the wording that belongs to it. `Figure`
 * receives the whole query state, along with the text for a failed estimate.
 */
import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { useQueryEstimationTradingPrice } from 'modules/prices/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { memo } from 'react';
import type { LimitOrderSide } from '../limitOrder/api';

type Props = { type: LimitOrderSide; wallet: SupportedCurrency };

/**
 * `as const` keeps the translation keys as literal types instead of plain strings.
 */
const texts = {
  buy: { title: 'trading.limit_order.buy.header', price: 'trade.label.buy_price_estimate' },
  sell: { title: 'trading.limit_order.sell.header', price: 'trade.label.sell_price_estimate' },
} as const;

/** What is traded, and what a coin costs or brings right now. */
export const EstimationPriceLabel = memo(({ type, wallet }: Props) => {
  const { t } = useTranslation();
  // Only the price line depends on this query; the title and the logo come from `wallet` and show
  // without it.
  const estimate = useQueryEstimationTradingPrice(wallet);
  return (
    <Box flexDirection="row" alignItems="center" gap="m" px="m" pt="xs">
      <Box flex={1}>
        <Text variant="h3" accessibilityRole="header">
          {t(texts[type].title, { token_name: wallet.currencyGroup })}
        </Text>
        <Figure of={estimate} failedText={t('trade.error.estimation.price')} variant="label12" color="inkTertiary">
          {({ buyPrice, sellPrice }) =>
            `${t(texts[type].price)} Rp ${formatIDRAmount(type === 'buy' ? buyPrice : sellPrice)}`
          }
        </Figure>
      </Box>
      <WalletLogo wallet={wallet} width={36} height={36} />
    </Box>
  );
});
