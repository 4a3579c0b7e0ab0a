import { ScreenContainer } from 'packages/components';
import { Box } from 'packages/tessel-ui';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * A page on its side, for a phone that is turned while the app stays upright. Nobody turns a laptop or a tablet for it, and
 * there it would be wider than the app's column: it stands upright.
 */
export function LandscapeView({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  if (width > COLUMN_WIDTH || width > height) {
    return (
      <ScreenContainer enableFocusAwareStatusBar>
        <Box flex={1} p="m">
          {children}
        </Box>
      </ScreenContainer>
    );
  }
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
