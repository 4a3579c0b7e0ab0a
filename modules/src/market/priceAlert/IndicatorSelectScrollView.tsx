/*
 * Offers a sideways row of percent buttons and passes the chosen step to `onSelect`. It knows no
 * prices: the parent turns the percent into a target, and disables the row while there is no price
 * to start from.
 */
import { useTranslation } from 'packages/i18n';
import { Text, TouchableHighlight } from 'packages/tessel-ui';
import { SidewaysRow } from 'packages/tessel-ui/cardRow/SidewaysRow';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * Shown from left to right in this order. Zero has five steps on either side, so opening the row
 * at its middle brings the reset button into view; an uneven list would shift it.
 */
const steps = [-20, -10, -5, -3, -1, 0, 1, 3, 5, 10, 20];

type Props = {
  /** Takes percent; 0 is the way back to today's price. */
  onSelect: (percent: number) => void;
  disabled: boolean;
};

/** Targets that are so much below or above today's price. */
export function IndicatorSelectScrollView({ onSelect, disabled }: Props) {
  const { t } = useTranslation();
  // Needed to centre the row: with content 1,000 wide and a column of 360, it scrolls to (1,000 -
  // 360) / 2 = 320.
  const width = useColumnWidth();
  const row = useRef<ScrollViewInstance>(null);
  return (
    <SidewaysRow
      ref={row}
      keyboardShouldPersistTaps="always"
      // Opens at its middle.
      onContentSizeChange={(content) => row.current?.scrollTo({ x: (content - width) / 2, animated: false })}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingVertical: 8 }}
    >
      {steps.map((step) => {
        // Negative numbers bring their own sign, so only the plus is added: 5 becomes "+5%", -5
        // becomes "-5%". Zero shows the reset text instead.
        const label = `${step > 0 ? '+' : ''}${step}%`;
        return (
          <TouchableHighlight
            key={step}
            testID={step ? `btn-${label}` : 'btn-reset'}
            alignItems="center"
            justifyContent="center"
            minWidth={56}
            minHeight={36}
            px="s"
            hitSlop={4}
            borderRadius="xxl"
            bg={step ? 'canvasSecondary' : 'productPrimary'}
            disabled={disabled}
            opacity={disabled ? 0.6 : 1}
            onPress={() => onSelect(step)}
          >
            <Text
              variant="label12"
              fontFamily="Inter-SemiBold"
              color={step > 0 ? 'alertSuccess' : step < 0 ? 'alertDanger' : 'staticLight'}
            >
              {step ? label : t('setalert.reset.cta')}
            </Text>
          </TouchableHighlight>
        );
      })}
    </SidewaysRow>
  );
}
