import { StepSlider } from 'modules/shared/controls/StepSlider';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { memo } from 'react';
import { TRADE_FORM_TEST_LABELS } from '../testIds';

const STEP = 5;
const MARKS = [0, 25, 50, 75, 100];

type Props = {
  /** It is only shown: a value between two steps stays what it is. */
  value: number;
  /** Called when a finger, the mouse or a key moves the knob, and not when `value` changes. */
  onValueChange: (value: number) => void;
};

export const SliderWithStep = memo(function SliderWithStep({ value, onValueChange }: Props) {
  const { t } = useTranslation();
  return (
    // Nearer to the screen's edge, whoever draws the knob from 0% on Android leaves the page instead.
    <Box px="m">
      <StepSlider
        value={value}
        onValueChange={onValueChange}
        step={STEP}
        marks={MARKS}
        label={t('pro.order_form.share.label')}
      />
      <Box flexDirection="row" justifyContent="space-between">
        {MARKS.map((mark) => (
          <TouchableOpacity
            key={mark}
            minHeight={24}
            justifyContent="center"
            hitSlop={{ bottom: 8, left: 4, right: 4 }}
            onPress={() => onValueChange(mark)}
            testID={TRADE_FORM_TEST_LABELS.BTN_AMOUNT_PERCENTAGE.replace('$percentage', String(mark))}
          >
            <Text variant="label10" color={mark === value ? 'inkPrimary' : 'inkTertiary'}>
              {`${mark}%`}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
    </Box>
  );
});
