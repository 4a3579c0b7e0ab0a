import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons';
import { Box, Separator, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { Fragment, useState } from 'react';
import { generateRupiahAmountText, type ProductLine } from '../commission';

const levels = [1, 2, 3] as const;

type Line = {
  label: string;
  amount?: string;
  amountTestID: string;
  /** Opens into what friends of each level have earned. */
  friends?: { line: ProductLine | undefined; amountTestID: string; countTestID: string };
};

type Props = { label: string; amount: string; amountTestID: string; lines: Line[] };

/** A sum, and the products that it comes from. */
export const CommissionSection = ({ label, amount, amountTestID, lines }: Props) => (
  <Box gap="s">
    <Box flexDirection="row" alignItems="center" gap="s">
      <Text variant="label16" fontFamily="Inter-SemiBold" flex={1} accessibilityRole="header">
        {label}
      </Text>
      <Text variant="label16" fontFamily="Inter-SemiBold" testID={amountTestID}>
        {amount}
      </Text>
    </Box>
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" overflow="hidden">
      {lines.map((line, index) => (
        <Fragment key={line.label}>
          {index > 0 && <Separator />}
          <CommissionLine {...line} />
        </Fragment>
      ))}
    </Box>
  </Box>
);

function CommissionLine({ label, amount, amountTestID, friends }: Line) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const row = { flexDirection: 'row', alignItems: 'center', gap: 'xs', px: 'm', minHeight: 48 } as const;
  const content = (
    <>
      <Text flex={1}>{label}</Text>
      <Text testID={amountTestID}>{generateRupiahAmountText(amount)}</Text>
    </>
  );
  if (!friends) return <Box {...row}>{content}</Box>;
  return (
    <>
      <TouchableOpacity {...row} accessibilityState={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)}>
        {content}
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
        </Box>
      </TouchableOpacity>
      {isOpen &&
        levels.map((level) => {
          const earned = friends.line?.levels?.[level];
          return (
            <Box key={level} flexDirection="row" bg="canvasSecondary" px="m" py="xs">
              <Text variant="label12" flex={1}>
                {t(`referral_v4.commission_simulation.level${level}`)}
              </Text>
              <Box alignItems="flex-end">
                <Text variant="label12" testID={`${friends.amountTestID}${level}`}>
                  {generateRupiahAmountText(earned?.amount)}
                </Text>
                <Text variant="label12" color="inkSecondary" testID={`${friends.countTestID}${level}`}>
                  {t('referral.label.friends_invited_amount', { number: earned?.friends ?? 0 })}
                </Text>
              </Box>
            </Box>
          );
        })}
    </>
  );
}
