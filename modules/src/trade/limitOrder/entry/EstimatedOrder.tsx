/*
 * Shows what an order will take from the wallet, and on a press the amount before tax and the tax.
 * The figures come from one calculation by the exchange, asked for only when price and amount are
 * above zero and typing has paused. A buyer sees the rupiah with tax in the heading, a seller the
 * coins.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useDebounced } from 'packages/utils/useDebounced';
import { useState } from 'react';
import { WalletBalanceTextV2 } from '../../shared/WalletBalanceTextV2';
import { writePercentage } from '../../shared/writePercentage';
import type { LimitOrderCalculation } from '../api';
import { useQueryLimitOrderCalculate } from '../queries';
import type { LimitOrderEntry } from './useLimitOrder';

const TYPING_PAUSE_MS = 500;

/** What leaves the customer's wallet for the amount that they want to get. */
export function EstimatedOrder({ entry, coin }: { entry: LimitOrderEntry; coin: SupportedCurrency }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { side, price, amount, isRupiah } = entry.order;
  const { currencyGroup } = coin;
  // Price and amount share one text, so a change of either starts the pause again. An amount of
  // 50000 at 1000000 gives 50000 1000000.
  const wanted = `${amount.toFixed()} ${price.toFixed()}`;
  const settled = useDebounced(wanted, TYPING_PAUSE_MS);
  const isEntered = amount.gt(0) && price.gt(0);
  // While the customer types, settled lags behind wanted and the query stays off, so half-typed
  // numbers aren't sent. Both sides of the comparison are texts, as two decimal objects would
  // never be equal by identity.
  const calculation = useQueryLimitOrderCalculate({
    amount: amount.toFixed(),
    amountCurrency: isRupiah ? 'IDR' : currencyGroup,
    baseCurrency: currencyGroup,
    expectedPrice: price.toFixed(),
    quoteCurrency: 'IDR',
    side,
    enabled: isEntered && settled === wanted,
  });
  // An estimate of another amount is none of this one.
  const show = (field: 'base_amount' | 'quote_amount_with_tax' | 'quote_amount_without_tax' | 'tax_amount') => (
    <WalletBalanceTextV2
      amount={isEntered ? pick(calculation, field) : nothing}
      currencyGroup={field === 'base_amount' ? currencyGroup : 'IDR'}
      fontFamily="Inter-SemiBold"
    />
  );
  // Points to what the next press does: up to close, down to open.
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  return (
    <Box px="m" pt="s">
      <TouchableOpacity
        flexDirection="row"
        justifyContent="space-between"
        gap="s"
        hitSlop={12}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Box flexDirection="row" alignItems="center" gap="xxxs">
          <Text>{t(`trade.limit_sell.estimated_${side}.label`)}</Text>
          <Chevron width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </Box>
        {show(side === 'buy' ? 'quote_amount_with_tax' : 'base_amount')}
      </TouchableOpacity>
      {isOpen && (
        <Box bg="canvasSecondary" borderRadius="s" px="s" py="xs" mt="xs" gap="xs">
          <Box flexDirection="row" justifyContent="space-between" gap="s">
            <Text>{t(`limit_${side}.${side}_amount.label`)}</Text>
            {show('quote_amount_without_tax')}
          </Box>
          <Box flexDirection="row" justifyContent="space-between" gap="s">
            <Text>
              {t(`limit_${side}.${side}_tax.label`, { value: writePercentage(calculation.data?.tax_percentage) })}
            </Text>
            {show('tax_amount')}
          </Box>
        </Box>
      )}
    </Box>
  );
}

/** Nothing entered is truly nothing. */
const nothing = { data: '0', isError: false };

/**
 * Narrows the whole calculation to one amount but keeps the rest of the query's state, so each
 * figure can show loading or failure by itself. Without a calculation data is undefined, which
 * differs from the zero that is shown when nothing is entered.
 */
const pick = (
  { data, ...state }: QueryState<LimitOrderCalculation>,
  field: 'base_amount' | 'quote_amount_with_tax' | 'quote_amount_without_tax' | 'tax_amount',
) => ({ ...state, data: data?.[field] });
