/*
 * Draws time frames as a grid of radio buttons and marks the one whose value equals `chosen`. It
 * keeps no state of its own: a press hands the value to `onChoose`, and the caller decides what
 * follows, such as closing the sheet around it.
 */
import type { TimeFrame } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';

/**
 * A cell takes 100 / 3 = 33.33% of the width, so five options make a row of three and one of two.
 * The space between cells is padding inside them, as a gap would push the third out of its row.
 */
const COLUMNS = 3;

type Props = { offered: readonly TimeFrame[]; chosen: string; onChoose: (timeFrame: string) => void };

/** The times that a chart's row has no room for. */
export function MoreTimeFrames({ offered, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" px="xs" pb="m" accessibilityRole="radiogroup">
      {offered.map(({ label, value }) => {
        // When the choice is not among those offered, no button is checked.
        const isChosen = value === chosen;
        return (
          <Box key={value} width={`${100 / COLUMNS}%`} p="xxs">
            <TouchableOpacity
              alignItems="center"
              justifyContent="center"
              minHeight={44}
              borderWidth={1}
              borderRadius="s"
              borderColor={isChosen ? 'productPrimary' : 'outline'}
              bg={isChosen ? 'subduedProduct' : undefined}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => onChoose(value)}
              testID={`btn-${value}`}
            >
              <Text variant="label14">{t(label)}</Text>
            </TouchableOpacity>
          </Box>
        );
      })}
    </Box>
  );
}
