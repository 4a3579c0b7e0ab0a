import { Box, darkTheme, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

/** The head of a wallet, which is black in both themes, as the bar above it. */
export const Black = ({ children }: { children: ReactNode }) => (
  <TesselUIThemeProvider theme={darkTheme}>
    <Box bg="black">{children}</Box>
  </TesselUIThemeProvider>
);

/** A list below such a head. Whoever draws it down sees the black go on. */
export function UnderBlack({ children }: { children: (paper: ViewStyle) => ReactNode }) {
  const { colors } = useTheme();
  return (
    <Box flex={1} bg="canvasPrimary">
      <Box position="absolute" left={0} right={0} top={0} height="30%" bg="black" />
      {children({ flexGrow: 1, backgroundColor: colors.canvasPrimary })}
    </Box>
  );
}
