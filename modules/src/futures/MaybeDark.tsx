import { darkTheme, TesselUIThemeProvider } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** For what stands on surfaces that are always dark as well as on others. */
export const MaybeDark = ({ forceDark, children }: { forceDark: boolean; children: ReactNode }) =>
  forceDark ? <TesselUIThemeProvider theme={darkTheme}>{children}</TesselUIThemeProvider> : children;
