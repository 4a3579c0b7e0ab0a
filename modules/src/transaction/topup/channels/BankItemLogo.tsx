import { Box, Image } from 'packages/tessel-ui';

/** The mark of a bank or an e-wallet. */
export const BankItemLogo = ({ logoUrl, size = 32 }: { logoUrl: string; size?: number }) => (
  <Box width={size} height={size} overflow="hidden" borderRadius="xs">
    {logoUrl ? <Image source={logoUrl} width={size} height={size} contentFit="cover" /> : null}
  </Box>
);
