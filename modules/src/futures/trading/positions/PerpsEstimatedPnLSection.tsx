/*
 * Turns an estimate of a close into a panel that folds. Its head shows the net result, and a press
 * adds the gross result, the total fees and the two fees with their maker or taker role. The
 * estimate is worked out elsewhere; here it is only written and coloured, with placeholders for
 * what can't be told.
 */
import { K_DEFAULT_USDT_DP, K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import type { CloseEstimate } from './closeEstimate';

/** In place of a result that isn't known. */
const NO_RESULT = '---';

type Props = { of: CloseEstimate; currency: string };

/** What closing would bring. A press shows how that comes about. */
export function PerpsEstimatedPnLSection({ of: estimate, currency }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { net, gross, totalFees, isTaker, exchangeFee, ownFee } = estimate;
  // The net result speaks for the gross result and the total fees too: if it is NaN or infinite,
  // all three give way to placeholders.
  const isKnown = net.isFinite();
  // The sign stands before the currency, so the amount is written without its own: -5 begins with
  // '-', then the currency, then 5. Zero gets a '+'. A caller can force the sign, as the total
  // fees do to read as a cost.
  const write = (amount: Decimal, sign = amount.lt(0) ? '-' : '+') =>
    `${sign}${currency} ${amount.abs().toFormat(K_DEFAULT_USDT_DP)}`;
  // Zero counts as a success, in line with its '+'.
  const color = (amount: Decimal): ColorToken => (!isKnown ? 'inkTertiary' : amount.lt(0) ? 'inkDanger' : 'inkSuccess');
  // Each fee is checked by itself, so it can be shown even while the net result is unknown. The
  // keys are the names that the translated text fills in, and must match it.
  const fee = (amount: Decimal) => ({
    'Maker/Taker': isTaker ? 'Taker' : 'Maker',
    value: amount.isFinite() ? amount.toFormat(K_DEFAULT_USDT_DP) : K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER,
  });
  return (
    <TouchableOpacity
      bg="canvasSecondary"
      borderRadius="xs"
      p="s"
      gap="xs"
      accessibilityState={{ expanded: isOpen }}
      onPress={() => setIsOpen(!isOpen)}
      testID="btn-estimated-pnl"
    >
      <Row label={t('pro.futures.confirmation.market_close.est_net_pnl.label')}>
        <Text variant="label14" fontFamily="Inter-SemiBold" color={color(net)} testID="lbl-estimated-net-pnl">
          {isKnown ? write(net) : NO_RESULT}
        </Text>
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <ChevronDown width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </Box>
      </Row>
      {isOpen && (
        <>
          <Row label={t('pro.futures.confirmation.market_close.est_pnl.label')}>
            <Text variant="label12" color={color(gross)}>
              {isKnown ? write(gross) : K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER}
            </Text>
          </Row>
          <Row label={t('pro.futures.confirmation.market_close.est_total_fees.label')}>
            <Text variant="label12" color={isKnown ? 'inkDanger' : 'inkTertiary'}>
              {isKnown ? write(totalFees, '-') : K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER}
            </Text>
          </Row>
          <Text variant="label10" color="inkSecondary" textAlign="right">
            {t('pro.futures.confirmation.market_close.cfx_taker_maker_fee.label', fee(exchangeFee))}
            {' | '}
            {t('pro.futures.confirmation.market_close.dovra_taker_maker_fee.label', fee(ownFee))}
          </Text>
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * The label takes all the free width, which pushes the children to the right edge.
 */
const Row = ({ label, children }: { label: string; children: React.ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap="xs">
    <Text variant="label12" color="inkSecondary" flex={1}>
      {label}
    </Text>
    {children}
  </Box>
);
