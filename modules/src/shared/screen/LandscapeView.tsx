import { ScreenContainer } from 'packages/components';
import { Box, useTheme } from 'packages/tessel-ui';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * A page on its side, for a phone that is turned while the app stays upright. Nobody turns a laptop or a tablet for it, and
 * there it would be wider than the app's column: it stands upright.
 */
export function LandscapeView({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { spacing } = useTheme().theme;
  if (width > COLUMN_WIDTH || width > height) {
    return (
      <ScreenContainer enableFocusAwareStatusBar>
        <Box flex={1} p="m">
          {children}
        </Box>
      </ScreenContainer>
    );
  }
  // Turned clockwise, it begins below the status bar and ends above the phone's own buttons.
  const clearOfBars = { paddingLeft: Math.max(spacing.m, top), paddingRight: Math.max(spacing.m, bottom) };
  return (
    <ScreenContainer
      safeAreaTop={false}
      safeAreaBottom={false}
      enableFocusAwareStatusBar
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
    >
      <Box width={height} height={width} p="m" style={[clearOfBars, { transform: [{ rotate: '90deg' }] }]}>
        {children}
      </Box>
    </ScreenContainer>
  );
}
