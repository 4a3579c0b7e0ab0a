/*
 * Draws each export of packages/icons under the light and the dark theme, with its name below.
 * Because the list comes from the namespace import, a new icon appears without a change here, but
 * each export has to be a component: the cast doesn't check it.
 */
import * as icons from 'packages/icons';
import { Box, darkTheme, lightTheme, TesselUIThemeProvider, Text } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** Width to height of the marks that are words. */
const wide: Record<string, number> = {
  DovraLogo: 5,
  DovraLogoSolid: 5,
  QrisText: 84 / 32,
  DownloadButtonGooglePlay: 135 / 40,
};

function Strip({ name, Drawing }: { name: string; Drawing: ComponentType<SvgProps> }) {
  // Undefined for a name that isn't in the table, which leads to three squares of 16, 24 and 32.
  // QrisText has 84 / 32 = 2.625, so it is drawn once, 63 wide and 24 high.
  const ratio = wide[name];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      height={48}
      gap="m"
      backgroundColor="canvasPrimary"
    >
      {ratio ? (
        <Drawing width={24 * ratio} height={24} />
      ) : (
        [16, 24, 32].map((size) => <Drawing key={size} width={size} height={size} />)
      )}
    </Box>
  );
}

export default function Icons() {
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs" p="xs">
      {Object.entries(icons).map(([name, Drawing]) => (
        <Box key={name} width={144}>
          {[lightTheme, darkTheme].map((theme, i) => (
            <TesselUIThemeProvider key={i} theme={theme}>
              <Strip name={name} Drawing={Drawing as ComponentType<SvgProps>} />
            </TesselUIThemeProvider>
          ))}
          <Text variant="label10" textAlign="center">
            {name}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
