import { Box } from 'packages/tessel-ui';
import type { WalletChild } from '../catalogue/api';
import { CachedSVG } from './CachedSVG';

/** The logo of a network; its place is kept while the drawing is on its way. */
export const NetworkLogo = ({ network, size = 24 }: { network: Pick<WalletChild, 'logo'>; size?: number }) => (
  <Box width={size} height={size} aria-hidden>
    <CachedSVG url={network.logo} width={size} height={size} />
  </Box>
);
