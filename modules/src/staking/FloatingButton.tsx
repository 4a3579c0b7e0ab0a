/*
 * Sets two buttons of equal width side by side, the first in the default variant and the second as
 * secondary, under whatever header the page passes in. Presses go straight to the caller, so the
 * bar knows nothing of where they lead.
 */
import { Box, Button } from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import type { ReactNode } from 'react';

type Props = {
  /** Above the buttons. */
  header?: ReactNode;
  /**
   * Finished text, like the second one: the caller translates it.
   */
  firstText: string;
  onPressFirstButton: () => void;
  secondText: string;
  onPressSecondButton: () => void;
};

/** The ways on from a staking page, always in reach below its content. */
export const FloatingButton = ({ header, firstText, onPressFirstButton, secondText, onPressSecondButton }: Props) => (
  <ClearOfMessages bg="canvasPrimary" borderTopWidth={1} borderColor="outline" px="m" py="s" gap="s">
    {header}
    <Box flexDirection="row" gap="s">
      <Button containerProps={{ flex: 1 }} onPress={onPressFirstButton} testID="btn-staking-first">
        {firstText}
      </Button>
      <Button
        variant="secondary"
        containerProps={{ flex: 1 }}
        onPress={onPressSecondButton}
        testID="btn-staking-second"
      >
        {secondText}
      </Button>
    </Box>
  </ClearOfMessages>
);
