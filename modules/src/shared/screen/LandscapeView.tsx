import { ScreenContainer } from 'packages/components';
import { Box } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/** A page on its side, for a phone that is turned while the app stays upright. */
export function LandscapeView({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <ScreenContainer
      safeAreaTop={false}
      safeAreaBottom={false}
      enableFocusAwareStatusBar
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
    >
      <Box width={height} height={width} p="m" style={{ transform: [{ rotate: '90deg' }] }}>
        {children}
      </Box>
    </ScreenContainer>
  );
}
