import {
  coinText,
  type FeeLevel,
  getTransferGasFeeName,
  IconTransferGasFeeByLevel,
  rupiahText,
} from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, RadioButton, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';

type Props = {
  level: FeeLevel;
  /** The chain's own coin, which pays the fee. */
  symbol: string;
  cost: { totalGasFee: Decimal; fiatPrice: Decimal };
  isChosen: boolean;
  /** False where the customer can't pay it. A press is heard all the same, and can say so. */
  isOpen: boolean;
  /** Says why the customer can't pay it. */
  note?: string;
  onPress: () => void;
  testID: string;
};

/** One speed of a network, with what it costs. */
export function SpeedItem({ level, symbol, cost, isChosen, isOpen, note, onPress, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const Icon = IconTransferGasFeeByLevel[level];
  return (
    <RadioButton.Item
      status={isChosen ? 'CHECKED' : 'UNCHECKED'}
      opacity={isOpen ? 1 : 0.6}
      accessibilityState={{ checked: isChosen, disabled: !isOpen }}
      onPress={onPress}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap="s" width="100%">
        {Icon && <Icon width={24} height={24} color={colors.inkSecondary} aria-hidden />}
        <Box minWidth={64}>
          <Text variant="label14">{t(getTransferGasFeeName(level))}</Text>
          {note && (
            <Text variant="label12" color="inkDanger">
              {note}
            </Text>
          )}
        </Box>
        <Box flexShrink={1}>
          <Text variant="label14" fontFamily="Inter-Medium">{`~ ${coinText(symbol, cost.totalGasFee)}`}</Text>
          <Text variant="label12" color="inkTertiary">{`~ ${rupiahText(cost.fiatPrice)}`}</Text>
        </Box>
      </Box>
    </RadioButton.Item>
  );
}
