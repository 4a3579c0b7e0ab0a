/*
 * Wraps the app's content in a view that can be photographed and lays ScreenshotSharing behind it,
 * with one ref shared between the two.
 */
import { afterFirstScreen } from 'packages/navigation/afterFirstScreen';
import { screenshots } from 'packages/platform/screenshots';
import { Box } from 'packages/tessel-ui';
import { memo, type ReactNode, useRef } from 'react';
import type { View } from 'react-native';

/**
 * The module is imported only once permission is granted; a refusal gives undefined in its place.
 */
const ScreenshotSharing = afterFirstScreen(async () =>
  (await screenshots.requestPermission()) ? import('./ScreenshotSharing') : undefined,
);

/** Offers to share each picture that the customer takes of what is inside. */
export const ScreenshotListener = memo(function ScreenshotListener({ children }: { children: ReactNode }) {
  const content = useRef<View>(null);
  return (
    <Box flex={1}>
      <ScreenshotSharing content={content} />
      <Box ref={content} collapsable={false} flex={1} bg="canvasPrimary">
        {children}
      </Box>
    </Box>
  );
});
