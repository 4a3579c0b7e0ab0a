/*
 * Lays out a scrolling page with a title, a text, a body and a footer. The body takes the free
 * height, so on a short page the footer sits at the bottom, and on a long one it scrolls along
 * after the content. A button can be tapped while the keyboard is open without a first tap to
 * close it.
 */
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/**
 * Only the footer is required. A missing or empty title or text leaves no gap: the text drops its
 * top margin when no title stands above it.
 */
type Props = { title?: string; text?: string; children?: ReactNode; footer: ReactNode };

/** One page of a request: what it asks, and at its foot the way on. */
export const RequestPage = ({ title, text, children, footer }: Props) => (
  <ScreenContainer safeAreaTop={false}>
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1 }}
      bottomOffset={24}
    >
      <Box flex={1} p="m">
        {title ? (
          <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
            {title}
          </Text>
        ) : null}
        {text ? (
          <Text variant="label14" color="inkSecondary" mt={title ? 'xs' : 'none'}>
            {text}
          </Text>
        ) : null}
        <Box flex={1} mt="xl">
          {children}
        </Box>
        <Box mt="xl" gap="xs">
          {footer}
        </Box>
      </Box>
    </KeyboardAwareScrollView>
  </ScreenContainer>
);
