/*
 * Renders a heading with a sum and, below it, a bordered list of lines. A line with friend data
 * opens into three levels; one without is a plain row.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Separator, Text } from 'packages/tessel-ui';
import { Fragment } from 'react';
import { CommissionPart } from '../breakdown/CommissionPart';
import { ReferralCommissionDetailMenuItem } from '../breakdown/ReferralCommissionDetailMenuItem';
import { generateRupiahAmountText, type ProductLine } from '../commission';

/**
 * Each number serves both as the level in labels and test IDs and as the place in the levels list.
 * Place 0 is left out, as it holds the customer's own trades.
 */
const levels = [1, 2, 3] as const;

/**
 * The presence of friends picks the kind of row, even when the line inside it is undefined. Its
 * two test IDs are prefixes that get the level appended.
 */
type Line = {
  label: string;
  amount?: string;
  amountTestID: string;
  /** Opens into what friends of each level have earned. */
  friends?: { line: ProductLine | undefined; amountTestID: string; countTestID: string };
};

/**
 * The amount here is finished text, whereas the one in a line is still raw and gets formatted
 * below. Labels serve as React keys, so they must differ within a section.
 */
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
  if (!friends) {
    return (
      <Box flexDirection="row" alignItems="center" gap="xs" px="m" minHeight={48}>
        <Text flex={1}>{label}</Text>
        <Text testID={amountTestID}>{generateRupiahAmountText(amount)}</Text>
      </Box>
    );
  }
  return (
    <ReferralCommissionDetailMenuItem
      title={label}
      totalAmount={generateRupiahAmountText(amount)}
      totalAmountTestID={amountTestID}
    >
      {levels.map((level) => {
        // Read by place: level 2 takes levels[2], the third entry. A missing line or a shorter
        // list gives undefined, shown as a zero amount and 0 friends.
        const earned = friends.line?.levels?.[level];
        return (
          <CommissionPart
            key={level}
            label={t(`referral_v4.commission_simulation.level${level}`)}
            amount={earned?.amount}
            amountTestID={`${friends.amountTestID}${level}`}
            note={t('referral.label.friends_invited_amount', { number: earned?.friends ?? 0 })}
            noteTestID={`${friends.countTestID}${level}`}
          />
        );
      })}
    </ReferralCommissionDetailMenuItem>
  );
}
