/*
 * Shows the tax and the bourse fee of a trade as one rupiah total that unfolds into its parts. The
 * total row keeps the query state of `fees` and swaps only the data for the sum, so it can stand
 * there before the fees are known. Each unfolded part is a `Fee` row, which opens the sheet that
 * explains it.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp, HelpOutline } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { BottomSheetService, Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { type ReactNode, useState } from 'react';
import type { LimitOrderSide } from '../limitOrder/api';
import { CFXFeeBottomSheet, TaxBottomSheet } from './feeSheets';
import { WalletBalanceTextV2 } from './WalletBalanceTextV2';
import { writePercentage } from './writePercentage';

/** In rupiah. */
type TradeFees = {
  /**
   * Without an amount the tax counts as 0 in the total and gets no row.
   */
  taxAmount?: string;
  /**
   * Goes into the tax label only; the total is not calculated from it.
   */
  taxPercentage?: string | number;
  /**
   * `name` is shown as it comes, without translation.
   */
  bourseFee?: { amount: string; name: string };
};

type Props = { fees: QueryState<TradeFees>; tradeType: LimitOrderSide };

/** What tax and fee come to; a press shows each of them, and a press on one of them what it is. */
export function CollapsibleTransactionFees({ fees, tradeType }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  const { taxAmount, taxPercentage, bourseFee } = fees.data ?? {};
  // Stays undefined as long as there is no data, so unknown fees are not passed on as a total of
  // 0. Once there is data, a missing part counts as 0: a tax of 1100 and a fee of 222 make 1322,
  // the tax alone 1100.
  const sum = fees.data && bn(taxAmount || 0).plus(bourseFee?.amount || 0);

  return (
    <>
      <TouchableOpacity
        flexDirection="row"
        justifyContent="space-between"
        gap="s"
        py="xs"
        hitSlop={{ top: 4, bottom: 4 }}
        accessibilityState={{ expanded: isExpanded }}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <Box flexDirection="row" alignItems="center" gap="xxxs">
          <Text>{t('trade.detail.label.fee')}</Text>
          <Chevron width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </Box>
        <WalletBalanceTextV2 amount={{ ...fees, data: sum }} currencyGroup="IDR" isMinus />
      </TouchableOpacity>
      {isExpanded && (taxAmount || bourseFee?.amount) && (
        <Box bg="canvasSecondary" borderRadius="s" px="s" py="xxxs">
          {taxAmount && (
            <Fee
              label={t(`${tradeType}_confirmation.label.tax`, { value: writePercentage(taxPercentage) })}
              amount={taxAmount}
              explain={({ close }) => <TaxBottomSheet close={close} isBuy={tradeType === 'buy'} />}
            />
          )}
          {bourseFee?.amount && <Fee label={bourseFee.name} amount={bourseFee.amount} explain={CFXFeeBottomSheet} />}
        </Box>
      )}
    </>
  );
}

/**
 * `explain` becomes the `renderContent` of the bottom sheet, so it has to work with `close` alone.
 * The tax row wraps its sheet in a function to add `isBuy`; the sheet for the bourse fee fits as
 * it is.
 */
type FeeProps = { label: string; amount: string; explain: (sheet: { close: () => void }) => ReactNode };

/**
 * The amount is known by the time this row is drawn, so it is wrapped as a settled query state,
 * the form `WalletBalanceTextV2` takes.
 */
function Fee({ label, amount, explain }: FeeProps) {
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="s"
      minHeight={44}
      onPress={() => void BottomSheetService.show({ renderContent: explain })}
    >
      <Box flexDirection="row" alignItems="center" gap="xxxs" flexShrink={1}>
        <Text variant="label12" flexShrink={1}>
          {label}
        </Text>
        <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </Box>
      <WalletBalanceTextV2 variant="label12" amount={{ data: amount, isError: false }} currencyGroup="IDR" isMinus />
    </TouchableOpacity>
  );
}
