import type { PerpsInstrument } from 'modules/pro/core/public';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';

/** How many times its margin a position may be worth: "25x", or "33,33x". */
export function leverageText({ initial_margin_requirement }: Partial<PerpsInstrument>): string | undefined {
  const margin = readDecimalText(initial_margin_requirement);
  return margin?.gt(0) ? `${bn(1).div(margin).dp(2).toFormat()}x` : undefined;
}

const looks = {
  pro: { borderRadius: 'xxs', variant: 'label10', px: 'xxxs' },
  retail: { borderRadius: 'xxs', variant: 'label12', px: 'xxs' },
} as const;

type Props = { of: Partial<PerpsInstrument>; variant?: keyof typeof looks };

/** The highest leverage of a futures market, where that is known. */
export function PerpsLeverageTag({ of: instrument, variant: look = 'pro' }: Props) {
  const text = leverageText(instrument);
  const { borderRadius, variant, px } = looks[look];
  return text ? (
    <Box bg="canvasSecondary" borderRadius={borderRadius} px={px}>
      <Text variant={variant} color="inkTertiary">
        {text}
      </Text>
    </Box>
  ) : null;
}
