/*
 * Shows a minus and a plus button with a thin line between them. It knows no price and no step
 * size: each press only calls the parent's handler, which has to work out the new price and any
 * limits.
 */
import { useTranslation } from 'packages/i18n';
import { Add } from 'packages/icons/Add';
import { Substract } from 'packages/icons/Substract';
import { Box, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { TRADE_FORM_TEST_LABELS } from '../testIds';

type Props = {
  onDecrement: () => void;
  onIncrement: () => void;
  /** As tall as the field around it. */
  height?: number;
};

export function PriceStepper({ onDecrement, onIncrement, height = 44 }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const icon = { width: 16, height: 16, color: colors.inkPrimary };
  // Shared by both buttons, so they stay equally large. The hit slop adds 6 above and 6 below: at
  // the default height of 44, a touch counts over 56. `as const` keeps 'center' a literal, as the
  // style props need.
  const button = {
    width: 28,
    height,
    hitSlop: { top: 6, bottom: 6 },
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  return (
    <Box flexDirection="row" alignItems="center">
      <TouchableOpacity
        {...button}
        onPress={onDecrement}
        testID={TRADE_FORM_TEST_LABELS.BTN_DECREMENT_PRICE}
        accessibilityLabel={t('pro.order_form.lower.label')}
      >
        <Substract {...icon} />
      </TouchableOpacity>
      <Box width={1} height={16} bg="canvasOutline" />
      <TouchableOpacity
        {...button}
        onPress={onIncrement}
        testID={TRADE_FORM_TEST_LABELS.BTN_INCREMENT_PRICE}
        accessibilityLabel={t('pro.order_form.higher.label')}
      >
        <Add {...icon} />
      </TouchableOpacity>
    </Box>
  );
}
