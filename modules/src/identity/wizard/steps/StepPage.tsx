import { KeyboardAwareScrollView } from 'packages/components';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import type { ReactNode } from 'react';

type Props = {
  title: string;
  /** The page view, which tells nothing of what was entered. */
  event: string;
  button: string;
  onPress: () => void;
  isBusy?: boolean;
  /** Something is still to be chosen or loaded. */
  isOpen?: boolean;
  children: ReactNode;
};

/** A step below its breadcrumb: what it asks, and the way on. */
export function StepPage({ title, event, button, onPress, isBusy = false, isOpen = false, children }: Props) {
  useViewEvent(event);
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, padding: 16 }}
      footer={
        <Box px="m" py="xs">
          <Button onPress={onPress} loading={isBusy} disabled={isBusy || isOpen} testID="btn-continue">
            {button}
          </Button>
        </Box>
      }
    >
      <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5} mb="xl">
        {title}
      </Text>
      {children}
    </KeyboardAwareScrollView>
  );
}
