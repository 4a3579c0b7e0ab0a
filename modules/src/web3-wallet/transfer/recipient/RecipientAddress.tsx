import { BlockiesSvg } from 'modules/web3-wallet/parts/public';
import { Box, Text } from 'packages/tessel-ui';

/** To whom it goes. The picture helps to find an address again, and proves nothing: so that stands there whole. */
export const RecipientAddress = ({ address }: { address: string }) => (
  <Box flexDirection="row" alignItems="center" gap="s" minHeight={56} px="m" py="xs">
    <Box width={32} height={32} borderRadius="full" overflow="hidden" aria-hidden>
      <BlockiesSvg address={address} />
    </Box>
    <Text flex={1} minWidth={0} variant="label14" fontFamily="IBMPlexMono-Regular" testID="lbl-recipient-address">
      {address}
    </Text>
  </Box>
);
