/*
 * Lays out a market's price and its change on the left, and columns of small labelled figures on
 * the right. All values arrive as finished text, so rounding and signs are up to the caller. The
 * loader keeps the same padding around a single block, for use until there are figures.
 */
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { TRADE_HEADER_TEST_LABELS } from '../testIds';

/**
 * `label` is also the React key within a column, so two figures of one column must not share it.
 */
export type LabelledFigure = { label: string; value: string; testID?: string };

type Props = {
  price: string;
  change: string;
  /**
   * Colors the change only; the price keeps the color of its text variant.
   */
  color: ColorToken;
  /** Two by two, one column after the other. */
  others: LabelledFigure[][];
};

/** The price of a market, and how it has moved within a day. */
export const FigureRow = ({ price, change, color, others }: Props) => (
  <Box flexDirection="row" gap="m" px="m" pt="xxxs" pb="xs">
    <Box flex={1}>
      <ShrinkingText variant="h2" testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE}>
        {price}
      </ShrinkingText>
      <Text variant="label12" color={color} testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE_PERCENTAGE}>
        {change}
      </Text>
    </Box>
    <Box flexDirection="row" gap="s">
      {others.map((column, index) => (
        <Box key={index} gap="xxxs">
          {column.map((figure) => (
            <SmallFigure key={figure.label} {...figure} />
          ))}
        </Box>
      ))}
    </Box>
  </Box>
);

/** In the place of figures that are on their way. */
export const FigureRowLoader = () => (
  <Box px="m" pt="xxxs" pb="xs">
    <Placeholder>
      <PlaceholderLine height={48} />
    </Placeholder>
  </Box>
);

/**
 * `testID` sits on the value, so a test that looks it up reads the figure without its label.
 */
export const SmallFigure = ({ label, value, testID }: LabelledFigure) => (
  <Box>
    <Text variant="label10" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label10" testID={testID}>
      {value}
    </Text>
  </Box>
);
