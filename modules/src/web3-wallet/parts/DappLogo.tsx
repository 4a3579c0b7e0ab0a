import { AllFeature } from 'packages/icons/AllFeature';
import { Box, Image, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** The picture that a dapp gives itself. One that can't be loaded stays replaced. */
export function DappLogo({ imageUrl, size }: { imageUrl?: string; size: number }) {
  const { colors } = useTheme();
  const [hasFailed, setHasFailed] = useState(false);
  if (imageUrl && !hasFailed) {
    return (
      <Box width={size} height={size} borderRadius="s" overflow="hidden" aria-hidden>
        <Image source={imageUrl} width={size} height={size} onError={() => setHasFailed(true)} />
      </Box>
    );
  }
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="s"
      bg="canvasSecondary"
      aria-hidden
    >
      <AllFeature width={size / 2} height={size / 2} color={colors.inkTertiary} />
    </Box>
  );
}
