/*
 * Draws the panel that the practice trade shows for each step: an optional mark, an optional
 * title, the instruction, an optional second text and one button inside the blinking light. It
 * keeps no state and knows nothing of steps; the words and the press handler come in from the
 * screen, so one panel serves them all.
 */
import { Box, Button, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { BlinkingAnimation } from './Highlight';

type Props = {
  /** Above the words. */
  mark?: ReactNode;
  title?: string;
  instruction: string;
  text?: string;
  /** The way to the next step. */
  button: string;
  /**
   * Stretches the button over the panel's width; otherwise it stands at the right with at least
   * 110 of width.
   */
  isWide?: boolean;
  onPress: () => void;
};

/** Says what happens in a step, and what to do next. */
export const PerpsDemoInstruction = ({ mark, title, instruction, text, button, isWide = false, onPress }: Props) => (
  <Box bg="inkPrimary" px="m" py="s" gap="xxs" aria-live="polite" testID="card-demo-instruction">
    {mark}
    {title && (
      <Text variant="label12" color="canvasPrimary">
        {title}
      </Text>
    )}
    <Text variant="label14" fontFamily="Inter-SemiBold" color="canvasPrimary">
      {instruction}
    </Text>
    {text && (
      <Text variant="label14" color="canvasPrimary">
        {text}
      </Text>
    )}
    <Box minWidth={110} alignSelf={isWide ? 'stretch' : 'flex-end'} my="xs">
      <BlinkingAnimation>
        <Button onPress={onPress} testID="btn-demo-next">
          {button}
        </Button>
      </BlinkingAnimation>
    </Box>
  </Box>
);
